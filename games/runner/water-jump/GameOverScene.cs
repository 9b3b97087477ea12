/*
 * Shows why the game was lost and offers two ways on. Both buttons of the panel go through the one
 * controller on the canvas: again loads the play, leave loads the main scene.
 */
namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>The shark's nose has thrown Kiro into the air, and both are startled.</summary>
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
                new EndPanel(Texts.Get("over"), Texts.Get("over.text"), again: () => over.LoadScene("Game"), leave: () => over.LoadScene(WaterJump.Main), why: OffTheNose()) { Active = true },
            });
    }

    /// <summary>
    /// The lake is shrunk to half for the panel, and the figures are placed on it anew.
    /// </summary>
    static Why OffTheNose() => new(Why.Hearts,
        new Prop(Pictures.Lake, at: (0, 30), scale: 0.5f),
        new Prop(Pictures.WholeShark, at: (170, -84), scale: 0.8f),
        new Prop(Pictures.Spray, at: (92, -50)),
        new Person(Cast.Kiro, at: (84, -42), scale: 0.85f, Gesture.Struggle) { new Sway(10, 0.9f) });
}
