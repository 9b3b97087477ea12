/*
 * Shows the hill with everybody fed, Kiro cheering at its foot, and the way on, which leads
 * through the same buttons object that is added to the scene.
 */
namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>The whole hill eats, row by row up to Jesus.</summary>
static class FinalScene
{
    public static void Build(Scene scene)
    {
        var buttons = new MPP_Buttons();
        var hill = new Hill();
        scene.Add(
            hill,
            MenuScene.Path(),
            new Person(Cast.Kiro, at: (-130, Track.Foot), scale: 1.9f, Gesture.Cheer),
            new SceneObject("Meal") { buttons, new SoundWhile(Sounds.Effect("crowd"), () => true) { Volume = 0.4f } },
            new Canvas { new WayOn(buttons.congratsScene, WayOn.Corner), new SceneObject("Voice") { new SpokenText(Texts.Get("fed")) } });
        // 1 means the whole hill, so no row is left waiting.
        hill.Feed(1);
    }
}
