namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>The three pages: when to tap, what a good stop brings, what a bad one costs.</summary>
static class Lesson
{
    const float Ground = -84;

    public static List<SceneObject> Pages(PageTurner turner) =>
    [
        new TutorialPage(turner, Texts.Get("tap"), TutorialPage.Window(Sea(), Sweep())),
        new TutorialPage(turner, Texts.Get("good"), TutorialPage.Window(Sea(),
            Moon(205), new Person(Cast.Jesus, at: (205, Ground), scale: 0.8f, Gesture.Welcome, facesLeft: true),
            new Person(Cast.Kiro, at: (-190, Ground), scale: 0.8f, Gesture.Walk, facesLeft: false), TutorialPage.LeadsTo((0, 0)))),
        new TutorialPage(turner, Texts.Get("bad"), TutorialPage.Window(Sea(),
            Moon(-200), Wave(-200), new Prop(Ui.LostHeart, at: (20, 10), scale: 1.8f) { new Sway(6, 2) },
            new Person(Cast.Kiro, at: (220, Ground - 50), scale: 1.2f, Gesture.Struggle), new Prop(Pictures.Wave, at: (0, -80)))),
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
            new Prop(RoundButton.Look(Icon.Hand, Olive), at: (268, 0), order: 2),
            new SceneObject("Hand", order: 3) { new PointingHand(new Vector2(268, -2)) { PressesWhile = () => MathF.Abs(moon.X - Jesus) < 60 } },
        };
    }
}
