namespace Kelmo.Games.Generics;

/// <summary>
/// What a child has heard since it came from the game's menu. Stories and explanations that come by themselves when a lost game
/// begins anew leave themselves out; whoever asks for them gets them as ever.
/// </summary>
static class Told
{
    static readonly PerRun<HashSet<string>> told = new(() => []);
    static readonly PerRun<(Scene? Scene, int Presses)> again = new();

    static int Presses => World.Current.Input.Presses;

    static string Here => Scenes.Active.Name + ": ";

    /// <summary>Nobody has pressed anything since the game began anew, with its scene or by the button of a panel.</summary>
    static bool HasJustBegun => Presses == 0 || again.Value == (Scenes.Active, Presses);

    /// <summary>The menu is there: a new child may sit before it.</summary>
    public static void Forget() => told.Value.Clear();

    /// <summary>The child has led on from it.</summary>
    public static void Note(string words) => told.Value.Add(Here + words);

    /// <summary>Whether something that comes up in play is still to be explained. Whoever asks explains it, so the next answer is no.</summary>
    public static bool IsNew(string words) => told.Value.Add(words);

    /// <summary>A lost round is tried again in the same scene.</summary>
    public static void BeginAgain() => again.Value = (Scenes.Active, Presses);

    public static bool IsKnown(string words) =>
        told.Value.Contains(Here + words) && HasJustBegun && !(World.Current.Scenes.Game is SceneList game && GameShelf.Find(game.Owner)?.TellsAgain == true);
}
