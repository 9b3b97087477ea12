/*
 * Shows the opened present that LastPicture builds, with sparkling stars and one text that is both
 * written at the bottom and spoken after a delay of 0.3 seconds.
 */
namespace Kelmo.Games.PreciosoPresente;

/// <summary>What was in the present, with light and words.</summary>
static class FinalScene
{
    public static void Build(Scene scene) => scene.Add(new Canvas("Final")
    {
        new FinalSceneManager(),
        new SpokenText(Texts.Get("gift")) { Delay = 0.3f },
        new SceneObject("Gift") { LastPicture.OpenPresent(), new PopIn() },
        new SceneObject("Light", at: (0, 60)) { Particles.Sparkle(new Vector2(980, 480), 16, Bursts.Star) },
        new SceneObject("Words", at: Place.Bottom(122)) { new Label(Texts.Get("gift"), Ui.Title(52) with { Width = 880, Lines = 1 }), new PopIn() },
    });
}
