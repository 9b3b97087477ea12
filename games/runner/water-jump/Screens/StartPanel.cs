namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>A hand presses the button, Kiro jumps, and the barrel floats by below him.</summary>
static class StartPanel
{
    public static Canvas Build(JAA1_GameController game)
    {
        var canvas = new Canvas("Start");
        canvas.Add(new TutorialPage(Texts.Get("jump"), () => game.PlayGame(canvas), say: null,
            JumpLesson.With(Pictures.Barrel, size: 0.5f, new Prop(Pictures.Lake, at: (0, 60), scale: 0.62f))));
        return canvas;
    }
}
