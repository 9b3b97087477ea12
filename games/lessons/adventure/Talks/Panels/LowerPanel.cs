namespace Brotevo;

/// <summary>Lies at the lower edge while Kiro runs, comes up for a question, and hides while somebody speaks.</summary>
/// <param name="raised">Its height during a question, as <see cref="BaseHudBehaviour"/> counts it.</param>
/// <param name="hidden">Below the screen.</param>
/// <param name="comesInSeconds">So long it comes back when the talk is over.</param>
public abstract class LowerPanel(float raised, float hidden, float comesInSeconds = Manager.TIME_HUD_ANIM) : BaseHudBehaviour
{
    public override void HandleRunningMode()
    {
        Object.Active = true;
        base.HandleRunningMode();
        Slide(RunningHeight, comesInSeconds);
    }

    public override void HandleQuizMode()
    {
        base.HandleQuizMode();
        Slide(raised);
    }

    public override void HandleIntroductionMode() => Hide(base.HandleIntroductionMode);

    public override void HandleConversation() => Hide(base.HandleConversation);

    public override void HandleQuizThemeMode() => Hide(base.HandleQuizThemeMode);

    public override void HandleCinematicMode() => Hide(base.HandleCinematicMode);

    void Hide(Action mode)
    {
        mode();
        Slide(hidden);
    }
}
