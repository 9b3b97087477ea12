/*
 * Shows the end of a lost try: a panel over the lake with a small picture that gives the reason.
 * Its two buttons go through one JAA1_GameOverController, either back to "Game" or to the menu.
 */
namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>Kiro has fallen into the water, and Jesus holds him.</summary>
static class GameOverScene
{
    public static void Build(Scene scene)
    {
        // Needed before the panel, since both button callbacks capture it.
        var over = new JAA1_GameOverController();
        scene.Add(
            new Prop(Pictures.Lake),
            new Canvas
            {
                over,
                new EndPanel(
                    Texts.Get("over"), Texts.Get("over.text"),
                    again: () => over.LoadScene("Game"), leave: () => over.LoadScene(WaterJump.Main),
                    why: Caught()) { Active = true },
            });
    }

    static Why Caught() => new(Why.Hearts,
        new Prop(Pictures.Lake, at: (0, 30), scale: 0.5f),
        new SceneObject("Jesus and Kiro", at: (150, -98), scale: 0.95f) { new Pair(Cast.Jesus, Cast.Kiro, Touch.Hug).View() },
        new Prop(Pictures.Spray, at: (150, -92)));
}
