namespace Kelmo.Tests.Games;

/// <summary>
/// Looks at how a game ends: a last picture, a story or a panel that leads on to the party has a house or something else that the
/// back key presses, from which children leave who have seen enough.
/// </summary>
sealed class WaysOut
{
    /// <summary>Seconds in which a picture may come or go, and nothing can be pressed.</summary>
    const float Changing = 4;

    const float Between = 0.1f;

    double lastSeen = Time.RealNow, lastLook;
    bool leadsOnlyOn;
    string scene = "";

    /// <summary>What is wrong with the last screen that was looked at.</summary>
    public string? Missing =>
        leadsOnlyOn ? $"\"{scene}\" leads on, and not out" : Time.RealNow - lastSeen > Changing ? $"Nothing leads out of \"{scene}\", {Time.RealNow - lastSeen:0.0} s long" : null;

    public void Look(Play play)
    {
        if (Time.RealNow - lastLook < Between) return;
        lastLook = Time.RealNow;
        scene = play.Scene;
        Button[] free = [.. Scenes.FindAll<Button>().Where(button => (IsOn(button, Key.Escape) || IsOn(button, Key.Right)) && button.IsFree)];
        if (free.Any(button => IsOn(button, Key.Escape))) (lastSeen, leadsOnlyOn) = (Time.RealNow, false);
        else if (free.Any(button => button.Object.Name == "Next")) leadsOnlyOn = true;
    }

    static bool IsOn(Button button, Key key) => button.Key == key || button.OtherKey == key;
}
