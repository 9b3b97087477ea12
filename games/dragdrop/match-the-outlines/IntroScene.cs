/*
 * Puts the intro together and lets timing drive it. The controller waits for the silence plus the
 * length of the spoken sentence, then activates whiteOut and loads the level when its fade has
 * ended.
 */
namespace Kelmo.Games.AcerteAsCores;

/// <summary>Kiro wonders who lives outside, and wipes a corner of the pane.</summary>
static class IntroScene
{
    /// <summary>Seconds before the question.</summary>
    const float Silence = 0.3f;

    public static void Build(Scene scene)
    {
        // Three wipes divide the pane into left, right and middle. Only the first is made here, so
        // the left side clears and the rest stays misty.
        var fog = new Fog(level: 0, wipes: 3);
        var whiteOut = new SceneObject("White", active: false, order: 10) { new Curtain(Milk), new FadeToWhite { timeToFade = 0.5f } };
        var voice = new SpokenText(Texts.Get("intro")) { Delay = Silence };
        scene.Add(
            new SceneObject("Intro")
            {
                new IntroController("03_Level_01") { whiteOut = whiteOut, introAnimTime = Silence + voice.Seconds },
                new BackgroundMusic(Week.Music), voice,
            },
            fog,
            Window.Frame(0),
            new Person(Cast.Kiro, at: (400, -430), scale: 2.6f, Gesture.Point, facesLeft: true),
            new Canvas
            {
                new SceneObject("Words", at: (-190, -262)) { new Label(Texts.Get("intro"), Ui.Title(52) with { Width = 760, Lines = 2 }) },
                whiteOut,
            });
        fog.Later(0.7f, fog.Wipe);
    }
}
