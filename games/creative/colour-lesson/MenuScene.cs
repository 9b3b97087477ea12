namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>The teacher and Kiro beside the vat.</summary>
static class MenuScene
{
    static readonly AudioClip
        vat = Sounds.Music("laboratory", new Dress(Shift: 3, Pace: 0.95, Lead: "whistle")),
        maze = Sounds.Music("laboratory", new Dress(Shift: 3, Pace: 1.02, Lead: "kalimba"));

    public static void Build(Scene scene)
    {
        scene.Add(
            new SceneObject("Manager")
            {
                new CVV2_GameManager
                {
                    menuTheme = vat, levelSong = vat, levelSongPart2 = maze, victoryTheme = Sounds.Music("victory"),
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
