namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>Before each try: a hand presses the button, and Kiro jumps over a barrel on his way to Jesus in the light.</summary>
static class StartPanel
{
    static readonly Picture barrel = Pen.Draw(Things.Barrel);

    public static SceneObject Before(JAA1_GameController game)
    {
        var canvas = new Canvas("Start");
        canvas.Add(new TutorialPage(Texts.Get("jump"), () => game.PlayGame(canvas), say: null, JumpLesson.With(barrel, size: 0.75f, Lake())));
        return canvas;
    }

    static SceneObject[] Lake() =>
    [
        new Prop(Pictures.Lake, at: (0, 60), scale: 0.62f),
        new Prop(Pictures.Morning, at: (270, 20), scale: 0.3f),
        new Person(Cast.Jesus, at: (270, -40), scale: 0.55f, Gesture.Welcome, facesLeft: true), new Prop(Pictures.Foam, at: (270, -40), scale: 0.4f),
    ];
}
