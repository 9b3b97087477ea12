/*
 * Builds the closing scene: LastPicture fills it, then music and a canvas with a PartyAfter of ten
 * seconds are added.
 */
namespace Kelmo.Games.OvelhaPerdida1;

/// <summary>The last picture, and then the party.</summary>
static class VictoryScene
{
    public static void Build(Scene scene)
    {
        LastPicture.Build(scene);
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Sounds.Music("happy-walk", new Dress(Shift: -3, Pace: 0.94f, Lead: "ney"))) },
            new Canvas { new PartyAfter(seconds: 10, words: Texts.Get("after")) });
    }
}
