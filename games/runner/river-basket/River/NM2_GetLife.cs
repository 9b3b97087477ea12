namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>A lotus flower that gives a heart back.</summary>
public sealed class NM2_GetLife : Component, IContactListener
{
    public AudioClip? getlife;
    public required Template petals;

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Find<NM2_MoisesManager>() is null || !NM2_GameManager.instance.isPlaying) return;
        getlife.Play();
        petals.Copy(at: Object.WorldPosition);
        NM2_UIController.instance.IncreaseLife();
        Object.Destroy();
    }
}
