namespace Kelmo.Games.DeusDesconhecido2;

/// <summary>The painter stands before his wall, on which heads and bodies are mixed up.</summary>
static class MenuScene
{
    /// <summary>The tune climbs with every second painting.</summary>
    static readonly AudioClip[] songs =
        [.. Painting.All.Select((_, i) => Sounds.Music("quiz-show", new Dress(Shift: i / 2 * 2 - 2, Pace: 0.88, Lead: "guitar")))];

    static readonly Picture[] pieces = PictureParts.Cut(Painting.All[0].Whole, Painting.Columns, Painting.All[0].Rows, rim: 5);

    static readonly AudioClip whole = Sounds.Music("praise");

    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Manager") { new DD2_GameManager { menuTheme = songs[0], levelSongs = songs, victoryTheme = whole } },
        Colonnade.Build(),
        Loose(1, (-300, 20), 3), Loose(3, (-300, -190), -2), Loose(0, (300, 20), -3), Loose(4, (300, -190), 2),
        Painter.Build((0, Colonnade.Ground + 22), 1.5f, out _),
        new StartMenu(new DD2_StartEndGame()));

    /// <summary>A piece that hangs there all wrong.</summary>
    static SceneObject Loose(int part, Place at, float sway) => new SceneObject("Loose", at, scale: 0.74f) { new Sway(sway, 3), new Image(pieces[part]) };
}
