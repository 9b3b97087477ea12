namespace Kelmo.Games.HistoriaJonas2;

/// <summary>Takes one box. Then it is full, and one can walk over it.</summary>
public sealed class HJ2_HoleBehaviour : Component, IContactListener
{
    /// <summary>Until the box, which is half over it now, has arrived.</summary>
    const float Seconds = 0.14f;

    public HJ2_GameManager myGameManager = null!;

    public required Picture filledHole;

    public required AudioClip filledSound;

    /// <summary>It is full.</summary>
    public bool active;

    public void OnContactBegin(Collider other)
    {
        if (active || other.Object.Tag != HJ2_BoxBehaviour.Tag) return;
        active = true;
        Object.Later(Seconds, () => Fill(other.Object));
    }

    protected override void OnFirstFrame() => myGameManager = Scenes.Find<HJ2_GameManager>()!;

    void Fill(SceneObject box)
    {
        box.Destroy();
        Object.Find<Image>()!.Picture = filledHole;
        Object.Child("Edge")!.Destroy();
        Object.PunchScale(new Vector2(0.15f), 0.3f);
        filledSound.Play();
        myGameManager.checkList.Add(true);
        myGameManager.CheckIfGameIsOver();
    }
}
