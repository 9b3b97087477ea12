namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>Costs the basket a heart when they touch, and goes under; a sandbank stays.</summary>
public sealed class NM2_LooseLife : Component, IContactListener
{
    public AudioClip? hit, water;
    public required Template splash;

    public void OnContactBegin(Collider other) => Touch(other);

    public void OnContactStay(Collider other) => Touch(other);

    protected override void OnFirstFrame()
    {
        if (Object.Find<AudioSource>() is AudioSource call) Run(CallAgainAndAgain(call));
    }

    void Touch(Collider other)
    {
        if (other.Object.Find<NM2_MoisesManager>() is not NM2_MoisesManager basket) return;
        if (!NM2_GameManager.instance.isPlaying) return;
        if (!basket.isImortal)
        {
            hit.Play();
            water.Play();
            splash.Copy(at: (Object.WorldPosition + basket.Object.WorldPosition) / 2);
            NM2_UIController.instance.DecreaseLife();
            basket.SetRespawn();
        }
        basket.SetMove(false);
        if (Object.Find<NM2_ScenarioInformation>() is null) Object.Destroy();
    }

    /// <summary>Not behind the panel of a lost game.</summary>
    static IEnumerator<Wait> CallAgainAndAgain(AudioSource call)
    {
        while (true)
        {
            if (NM2_GameManager.instance.isPlaying) call.Play();
            yield return Wait.Seconds(3);
        }
    }
}
