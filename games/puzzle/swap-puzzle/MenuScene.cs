namespace Kelmo.Games.DeusDesconhecido2;

/// <summary>The painter stands before his wall, and somebody comes by who sees neither him nor the columns.</summary>
static class MenuScene
{
    /// <summary>The tune climbs with every second painting.</summary>
    static readonly AudioClip[] songs = [.. Paintings.All.Select((_, i) => Sounds.Music("quiz-show", new Dress(Shift: i / 2 * 2 - 2, Pace: 0.88, Lead: "guitar")))];

    static readonly Picture[] pieces = PictureParts.Cut(Material.Plaster.Of(Paintings.All[2]), Paintings.Columns, Paintings.Rows, rim: 5);

    static readonly AudioClip whole = Sounds.Music("praise");

    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Manager") { new DD2_GameManager { menuTheme = songs[0], levelSongs = songs, victoryTheme = whole } },
        Colonnade.Build(out SceneObject left, out SceneObject right),
        Loose(4, (-240, -30), 5), Loose(2, (262, -30), -5),
        Painter.Build((30, Colonnade.Ground + 22), 1.5f, out _),
        Reader.Build(1.5f, from: -780, to: 780, left, right),
        new Prop(Pictures.Pots, at: (-200, -420)), new Prop(Pictures.MorePots, at: (400, -430)),
        new StartMenu(new DD2_StartEndGame()));

    /// <summary>A piece that hangs there all wrong.</summary>
    static SceneObject Loose(int part, Place at, float sway) => new SceneObject("Loose", at, scale: 0.9f) { new Sway(sway, 3), new Image(pieces[part]) };
}
