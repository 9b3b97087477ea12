namespace Kelmo.Games.DoisFundamentos;

/// <summary>Each of the two men on his ground.</summary>
static class MenuScene
{
    static readonly AudioClip calm = Sounds.Music("calm-lake", new Dress(Shift: 1, Pace: 0.95f)),
        storm = Sounds.Music("storm", new Dress(Shift: 1, Pace: 0.95f)), victory = Sounds.Music("praise");

    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Manager") { new DF1_GameManager { menuTheme = calm, gameTheme = storm, victoryTheme = victory, victoryScene = "Storm" } },
        new Prop(Bay.Fine),
        Bay.Palm(() => 0.15f, x: -560, size: 0.7f),
        new Person(Cast.FoolishBuilder, at: (Bay.SandX, Bay.Ground - 40), scale: 1.6f, Gesture.Wave),
        new Person(Cast.WiseBuilder, at: (Bay.RockX, Bay.Ground - 20), scale: 1.6f),
        new Prop(Pictures.Planks, at: (-540, Bay.Ground - 50), scale: 1.2f),
        new Prop(Pictures.Bricks, at: (545, Bay.Ground - 30), scale: 1.2f),
        Bay.Surf(() => 0.12f),
        new StartMenu(new DF1_StartEndGame()));
}
