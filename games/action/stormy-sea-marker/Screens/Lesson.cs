namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>When to tap. What a good stop brings, and what a bad one costs, is seen on the sea.</summary>
static class Lesson
{
    const float Ground = -84;

    public static List<SceneObject> Pages(PageTurner turner) =>
    [
        new TutorialPage(turner, Texts.Get("tap"), TutorialPage.Window(Sea(), Sweep())),
    ];

    static Prop Sea() => new(Pictures.SeaOfPlay, at: (-60, 40), scale: 0.72f);

    static Prop Moon(float x) => new(Pictures.Marker, at: (x, Ground), scale: 0.44f);

    static Prop Wave(float x) => new(Pictures.Frights[0], at: (x, Ground + 14), scale: 0.66f);

    /// <summary>The moon goes to and fro, and the hand presses when it shines on Jesus.</summary>
    static SceneObject Sweep()
    {
        const float Jesus = 10;
        var moon = Moon(-90);
        moon.Add(new Swing { Horizontal = 190 });
        return new SceneObject("Sweep")
        {
            moon, Wave(-235), new Person(Cast.Jesus, at: (Jesus, Ground), scale: 0.8f, Gesture.Welcome, facesLeft: true),
            new Prop(SignButton.Look(Pictures.DrawMoment, Olive), at: (268, 0), order: 2),
            new SceneObject("Hand", order: 3) { new PointingHand(new Vector2(284, -30)) { PressesWhile = () => MathF.Abs(moon.X - Jesus) < 60 } },
        };
    }
}
