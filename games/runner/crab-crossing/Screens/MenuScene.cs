namespace Kelmo.Games.RiverCrossing;

/// <summary>Kiro at the edge of the path through the river; a crab looks out of the sand and thinks about his toes.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("calm-lake", new Dress(Shift: -5, Pace: 1.14, Lead: "marimba")), victory = Sounds.Music("praise");

    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Manager")
        {
            new TRJ2_GameManager
            {
                menuTheme = music, victoryTheme = victory,
                levels = [new(GameScene.Walker, Obstacles.Few, Obstacles.Ark), new(GameScene.Walker, Obstacles.Many, Obstacles.FarBank)],
            },
        },
        new Riverbed { Position = new(0, 52), Scale = new(1.2f) },                 // so the title stands in calm water
        Riverbed.Friend(at: (330, 70)),
        new Person(Cast.Kiro, at: (-330, -270), scale: 1.75f, Gesture.Wave),
        new Prop(Pictures.Hole, at: (300, -250), scale: 1.5f),
        new SceneObject("Crab", at: (300, -255), scale: 2) { Pictures.Pincher.Moving(seconds: 0.7f) },
        new Prop(Pictures.Rim, at: (300, -250), scale: 1.5f),
        new StartMenu(new TRJ2_Menu()));
}
