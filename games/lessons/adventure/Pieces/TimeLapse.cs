namespace Brotevo;

/// <summary>
/// Sits on a part of a level and leads to the next one: a clock turns, and Kiro stands in the same field some weeks later. Only one part is
/// open at a time. <see cref="PartsWeekManager"/> makes them.
/// </summary>
public abstract class TimeLapse : Component
{
    const float FadeOutSeconds = 2;

    /// <summary>The part that follows.</summary>
    public TimeLapse? m_nextScene;

    public required SceneObject m_KiroStartPosition, m_timer;

    /// <summary>What is told when this part is over, such as how much time has passed.</summary>
    public string m_timePassage = "";

    public AudioClip? m_timeLapse;

    /// <summary>Until the clock covers everything, and until the next part is there.</summary>
    protected virtual float FadeInSeconds => 4;

    protected virtual float HoldSeconds => 4;

    /// <summary>Whether Kiro stands still until the next part is there.</summary>
    protected virtual bool HoldsKiro => false;

    static KiroController Kiro => Scenes.Find<KiroController>()!;

    public void CallNextScene()
    {
        if (HoldsKiro) Kiro.OnNPCStartTalk();
        m_timer.Active = true;
        m_timer.Get<Animator>().Run(StartTimeLapse());                // goes on when this part is gone
    }

    /// <param name="transition">Whether time has passed; the first part is simply there.</param>
    public void StarScene(bool transition)
    {
        if (transition) m_timer.FadeTo(0, FadeOutSeconds).Then(Reveal);
        Object.Active = true;
        Kiro.Object.WorldPosition = m_KiroStartPosition.WorldPosition;
    }

    protected virtual void Leave() => Object.Active = false;

    IEnumerator<Wait> StartTimeLapse()
    {
        AudioController.Instance.Play(m_timeLapse, AudioController.SoundType.SoundEffect2D);
        HudManager.Instance.HandleStage();
        m_timer.Alpha = 0;
        Tween covers = m_timer.FadeTo(1, FadeInSeconds).Then(() =>
        {
            HudManager.Instance.HandleStage();
            m_timer.Get<Animator>().SetTrigger("timer");
        });
        yield return Wait.Seconds(HoldSeconds);
        yield return Wait.Until(() => covers.IsDone);                 // both can end at once, and the stage would hide the message
        Leave();
        HudManager.Instance.HandleMessage(m_timePassage);
        m_nextScene!.StarScene(true);
        if (HoldsKiro) Kiro.OnNPCFinishTalk();
    }

    /// <summary>Who has run ahead may be talking with somebody already.</summary>
    void Reveal()
    {
        m_timer.Active = false;
        if (Kiro.m_playerState != KiroController.PlayerStates.Talking) HudManager.Instance.HandleRunning();
    }
}
