namespace Kelmo.Games.Marnova;

/// <summary>The two ways out of the first screen.</summary>
static class MV_Menu
{
    public const string Classes = "MV_CLASS_{0}";

    /// <summary>That of this week.</summary>
    public static string Class => string.Format(null, Classes, (int)AppController.SELECTED_WEEK);

    public static void StartGame() => Scenes.Load(Class);

    public static void Exit() => LoadingManager.Scene.LoadPathWithRemoteContent("GameSelection");
}
