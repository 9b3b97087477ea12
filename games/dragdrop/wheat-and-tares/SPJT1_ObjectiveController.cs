namespace Kelmo.Games.SeparandoJoioTrigo;

/// <summary>How much is wanted, and that a clock runs.</summary>
static class SPJT1_ObjectiveController
{
    public static void Build(Scene scene) => scene.Add(new Canvas
    {
        new TutorialPage(Texts.Get("objective"), LoadGame, say: null, TutorialPage.Window(
            new Prop(Pictures.Board),
            new Prop(Pictures.Basket, at: (-245, Pages.Ground), scale: 0.66f), new Prop(Pictures.Oven, at: (25, Pages.Ground), scale: 0.52f),
            new Prop(Why.Time, at: (270, -6)),
            Wanted(Pictures.Wheat, -245), Wanted(Pictures.Weeds, 25))),
    });

    static void LoadGame()
    {
        Scenes.Remove("Objective");
        SPJT1_GameController.instance.Begin();
    }

    /// <summary>So many sheaves, over the place where they go.</summary>
    static SceneObject Wanted(Picture sheaf, float x) => new("Wanted", at: (x, 82)) { new Tally(sheaf, at: default) { Count = SPJT1_HudController.Goal } };
}
