namespace Kelmo.Games.SeparandoJoioTrigo;

/// <summary>The pages of a level; past the last one comes what is to be reached.</summary>
public sealed class SPJT1_TutorialController : PageTurner
{
    protected override void OnLastPanelDone() => Pages.Follow("Tutorial", next: "Objective");
}

/// <summary>A page that came by itself lies under the finger that meant the one before: that press doesn't count for it.</summary>
sealed class WakesUp : Component
{
    const float Seconds = 0.6f;

    protected override void OnEnabled()
    {
        Object.Deaf = true;
        Object.Later(Seconds, () => Object.Deaf = false);
    }
}

/// <summary>Leads on when a page has been read aloud and looked at.</summary>
sealed class TurnsByItself(Action goOn) : Component
{
    const float Looks = 1.4f;

    float seen;

    protected override void OnEnabled() => seen = 0;

    protected override void OnFrame()
    {
        if (Object.Find<SpokenText>() is { IsSpeaking: true }) seen = 0;
        float before = seen;
        seen += Time.Delta;
        if (before < Looks && seen >= Looks) goOn();
    }
}
