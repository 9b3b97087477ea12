namespace Kelmo.Games.Tavurin;

/// <summary>The two ways out of the first screen.</summary>
static class VN_Menu
{
    /// <summary>One screen for the questions of all weeks: it is built from the week's folder.</summary>
    public const string Class = "VN_CLASS";

    public static void StartGame() => Scenes.Load(Class);

    public static void Exit() => LoadingManager.Scene.Load("GameSelection");
}
