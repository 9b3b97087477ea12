namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>The three pages: when to tap, what a good stop brings, what a bad one costs.</summary>
static class Lesson
{
    const float Ground = -92;

    public static List<SceneObject> Pages(PageTurner turner) =>
    [
        new TutorialPage(turner, Texts.Get("tap"), TutorialPage.Window(Sea(), Sweep())),
        new TutorialPage(turner, Texts.Get("good"), TutorialPage.Window(Sea(),
            Stop(Pictures.JesusCard, -230), TutorialPage.LeadsTo((-70, 0)),
            new Person(Cast.Kiro, at: (90, Ground), scale: 1.05f, Gesture.Walk, facesLeft: false), new Person(Cast.Jesus, at: (270, Ground), scale: 1, Gesture.Welcome, facesLeft: true))),
        new TutorialPage(turner, Texts.Get("bad"), TutorialPage.Window(Sea(),
            new Person(Cast.Kiro, at: (250, Ground - 50), scale: 1.2f, Gesture.Struggle), new Prop(Pictures.Wave, at: (0, -80)),
            Stop(Pictures.ScaredCards[0], -230), TutorialPage.LeadsTo((-70, 0)), new Prop(Ui.LostHeart, at: (90, 10), scale: 1.8f) { new Sway(6, 2) })),
    ];

    static Prop Sea() => new(Pictures.Sea, at: (-60, 40), scale: 0.72f);

    static SceneObject Stop(Picture card, float x) => new("Stop", at: (x, -10)) { new Prop(card), new Prop(Pictures.Marker) };

    /// <summary>The marker goes to and fro, and the hand presses when it lies on Jesus.</summary>
    static SceneObject Sweep()
    {
        const float Jesus = -20;
        var marker = new Prop(Pictures.Marker, at: (-100, 0), order: 1) { new Swing { Horizontal = 200 } };
        return new SceneObject("Sweep", at: (0, -10))
        {
            new Prop(Pictures.ScaredCards[0], at: (-235, 0)), new Prop(Pictures.JesusCard, at: (Jesus, 0)), marker,
            new Prop(RoundButton.Look(Icon.Hand, Olive), at: (268, 10), order: 2),
            new SceneObject("Hand", order: 3) { new PointingHand(new Vector2(268, 8)) { PressesWhile = () => MathF.Abs(marker.X - Jesus) < 100 } },
        };
    }
}
