namespace Kelmo.Games.Tavurin;

/// <summary>The two ways out of the first screen.</summary>
static class VN_Menu
{
    public const string Classes = "VN_CLASS_{0:D2}";

    /// <summary>That of this week.</summary>
    public static string Class => string.Format(null, Classes, (int)AppController.SELECTED_WEEK);

    public static void StartGame() => Scenes.Load(Class);

    public static void Exit() => WayOut.ToShelf();
}
