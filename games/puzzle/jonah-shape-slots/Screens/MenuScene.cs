namespace Kelmo.Games.JonasFormas;

/// <summary>Jonah at the harbour, who would like to go everywhere except to Nineveh.</summary>
static class MenuScene
{
    static readonly AudioClip[] songs =
        [.. new[] { 0, 2, -4, 3 }.Select(shift => Sounds.Music("laboratory", new Dress(Shift: shift, Pace: 1.08, Lead: "whistle")))];

    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Manager") { new HJ2_GameManager { menuTheme = songs[0], levelThemeSongs = songs, victoryTheme = Sounds.Music("praise") } },
        Ground.Build(0),
        new Person(Cast.Jonah, at: (-350, -290), scale: 1.7f, Gesture.Think),
        Arrow(Way.Left, "Yellow", (-130, -240), -8), Arrow(Way.Up, "Blue", (40, -210), 5),
        Arrow(Way.Right, "Red", (210, -246), 9), Arrow(Way.Down, "Green", (372, -216), -6),
        new StartMenu(new HJ2_Menu()));

    static SceneObject Arrow(Way way, string colour, Place at, float sway) => new("Arrow", at, scale: 1.35f)
    {
        new Sway(sway, 3), new Image(Pictures.Of(new(way, colour))),
    };
}
