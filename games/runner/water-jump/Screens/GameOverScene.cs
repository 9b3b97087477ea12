namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>Kiro has fallen into the water, right before the shark, and both are startled.</summary>
static class GameOverScene
{
    public static void Build(Scene scene)
    {
        var over = new JAA1_GameOverController();
        scene.Add(
            new Prop(Pictures.Lake),
            new Canvas
            {
                over,
                new EndPanel(
                    Texts.Get("over"), Texts.Get("over.text"),
                    again: () => over.LoadScene("Game"), leave: () => over.LoadScene(WaterJump.Main),
                    why: InTheWater()) { Active = true },
            });
    }

    static Why InTheWater() => new(Why.Hearts,
        new Prop(Pictures.Lake, at: (0, 30), scale: 0.5f),
        new Prop(Pictures.WholeShark, at: (196, -46), scale: 0.7f),
        new Person(Cast.Kiro, at: (24, -170), scale: 1.05f, Gesture.Struggle),
        new Prop(Pictures.Spray, at: (24, -86)));
}
