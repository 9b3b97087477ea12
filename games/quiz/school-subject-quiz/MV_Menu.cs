namespace Kelmo.Games.Marnova;

/// <summary>The two ways out of the first screen.</summary>
static class MV_Menu
{
    /// <summary>One screen for the classes of all weeks: it is built from the week's folder.</summary>
    public const string Class = "MV_CLASS";

    public static void StartGame() => Scenes.Load(Class);

    public static void Exit() => LoadingManager.Scene.LoadPathWithRemoteContent("GameSelection");
}
