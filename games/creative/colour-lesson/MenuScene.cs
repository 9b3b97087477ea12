namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>The teacher and Kiro beside the vat.</summary>
static class MenuScene
{
    static readonly (int Shift, string Lead)[] dresses = [(3, "whistle"), (5, "marimba"), (0, "musicbox"), (2, "pizzicato"), (-2, "vibes"), (4, "glock")];

    /// <summary>The songs of all levels: one tune, in another key for each; each vat has an instrument of its own, too.</summary>
    static readonly AudioClip[]
        vats = [.. dresses.Select(dress => Sounds.Music("laboratory", new Dress(dress.Shift, Pace: 0.95, dress.Lead)))],
        mazes = [.. dresses.Select(dress => Sounds.Music("laboratory", new Dress(dress.Shift, Pace: 1.02, Lead: "kalimba")))];

    public static void Build(Scene scene)
    {
        scene.Add(
            new SceneObject("Manager")
            {
                new CVV2_GameManager
                {
                    menuTheme = vats[0], levelSongs = vats, levelSongsPart2 = mazes, victoryTheme = Sounds.Music("victory"),
                    Title = Texts.All("title"),
                },
            },
            Yard.Land(),
            new SceneObject("Vat", at: (0, -330), scale: 1.25f)
            {
                new Prop(Pictures.VatBack(SignedColour.Green.Colour)),
                new Person(Pictures.Dyed[Dye.Green], at: (0, 60), scale: 1.2f, Gesture.Wave),
                new Prop(Pictures.VatFront),
            },
            new Person(Cast.DoctorRavevod, at: (-420, -320), scale: 1.9f, Gesture.Wave),
            new Person(Cast.Nuva, at: (430, -320), scale: 1.8f, Gesture.Glad),
            Yard.Jars(),
            new StartMenu(new CVV2_StartEndGame()));
    }
}
