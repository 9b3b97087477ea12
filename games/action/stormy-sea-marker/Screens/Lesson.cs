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

    /// <summary>The moon goes to and fro over both, and the hand presses when it shines on Jesus.</summary>
    static SceneObject Sweep()
    {
        const float Jesus = 20, Wave = -210;
        var moon = new Prop(Pictures.Marker, at: ((Jesus + Wave) / 2, Ground), scale: 0.56f);
        moon.Add(new Swing { Horizontal = (Jesus - Wave) / 2 + 20 });
        var light = new Prop(Pictures.Rings, at: (Jesus, Ground));
        SceneObject yes = new Prop(Ui.Right, at: (Jesus + 74, 70)), no = new Prop(Ui.Wrong, at: (Wave + 74, 70));
        light.Add(new EachFrame(() =>
        {
            light.Alpha = yes.Alpha = isNow() ? 1 : 0;
            no.Alpha = MathF.Abs(moon.X - Wave) < 60 ? 1 : 0;
        }));
        return new SceneObject("Sweep")
        {
            light, new Prop(Pictures.Frights[0], at: (Wave, Ground + 10), scale: 0.5f), new Person(Cast.Jesus, at: (Jesus, Ground), scale: 0.84f, Gesture.Welcome, facesLeft: true), moon, yes, no,
            new Prop(SignButton.Look(Pictures.DrawMoment, Olive), at: (268, 0), order: 2),
            new SceneObject("Hand", order: 3) { new PointingHand(new Vector2(284, -30)) { PressesWhile = isNow } },
        };

        bool isNow() => MathF.Abs(moon.X - Jesus) < 60;
    }
}
