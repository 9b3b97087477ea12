namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>Turns the pages; past the last one the game begins.</summary>
public sealed class TV1_TutorialManager : PageTurner
{
    /// <summary>The page turner asks for it once.</summary>
    public static void Advance() => Scenes.Load("Game");

    protected override void OnLastPanelDone() => Advance();
}
