/*
 * Builds the screen after a lost game: a stormy sea under rain of constant full strength, and on
 * the canvas a panel that either loads "Game" again or leaves for the main scene.
 */
namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>The boat lies keel up, and it rains. Jesus is there, with a hand on Kiro's shoulder.</summary>
static class GameOverScene
{
    public static void Build(Scene scene)
    {
        // One instance serves twice: as a component of the canvas and as the target of the panel's
        // replay button.
        var over = new JAT1_GameOverController();
        scene.Add(
            new Prop(Scenery.StormySea), Weather.Rain(() => 1),
            new Canvas
            {
                over,
                new EndPanel(Texts.Get("over"), Texts.Get("over.text"),
                    again: over.Replay, leave: () => Scenes.Load(StormLanes.Main), why: Capsized()) { Active = true },
            });
    }

    static Why Capsized() => new(Why.Hearts,
        new Prop(Scenery.StormySea, at: (0, 80), scale: 0.55f),
        new SceneObject("Jesus and Kiro", at: (150, -84), scale: 0.9f) { new Pair(Cast.Jesus, Cast.Kiro, Touch.HandOnShoulder).View() },
        new Prop(Pictures.Capsized, at: (150, -130), scale: 0.95f));
}
