namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>When to tap, what a good stop brings, and what a bad one costs.</summary>
static class Lesson
{
    const float Ground = -84, KirosGround = -112;

    /// <summary>Seconds until a page shows it again, and when the moon has stopped.</summary>
    const float Whole = 4, Stopped = 1;

    public static List<SceneObject> Pages(PageTurner turner) =>
    [
        new TutorialPage(turner, Texts.Get("tap"), TutorialPage.Window(Sea(), Sweep())),
        new TutorialPage(turner, Texts.Get("good"), TutorialPage.Window(Sea(), Step())),
        new TutorialPage(turner, Texts.Get("bad"), TutorialPage.Window(Sea(), Sinking())),
    ];

    static Prop Sea() => new(Pictures.SeaOfPlay, at: (-60, 40), scale: 0.72f);

    static Person Jesus(float x) => new(Cast.Jesus, at: (x, Ground), scale: 0.84f, Gesture.Welcome, facesLeft: true);

    static Prop Moon(float x) => new(Pictures.Marker, at: (x, Ground), scale: 0.56f);

    static Prop Wave(float x) => new(Pictures.Frights[0], at: (x, Ground + 10), scale: 0.5f);

    /// <summary>The moon goes to and fro over both, and the hand presses when it shines on Jesus.</summary>
    static SceneObject Sweep()
    {
        const float JesusAt = 20, WaveAt = -210;
        Prop moon = Moon((JesusAt + WaveAt) / 2), light = new(Pictures.Rings, at: (JesusAt, Ground));
        moon.Add(new Swing { Horizontal = (JesusAt - WaveAt) / 2 + 20 });
        SceneObject yes = new Prop(Ui.Right, at: (JesusAt + 74, 70)), no = new Prop(Ui.Wrong, at: (WaveAt + 74, 70));
        var hand = new SceneObject("Hand", order: 3) { new PointingHand(new Vector2(284, -30)) { PressesWhile = isNow } };
        light.Add(new EachFrame(() =>
        {
            light.Alpha = yes.Alpha = hand.Alpha = isNow() ? 1 : 0;     // beside the cross it would forbid the button
            no.Alpha = MathF.Abs(moon.X - WaveAt) < 60 ? 1 : 0;
        }));
        return new SceneObject("Sweep")
        {
            light, Wave(WaveAt), Jesus(JesusAt), moon, yes, no,
            new Prop(SignButton.Look(Pictures.DrawMoment, Olive), at: (268, 0), order: 2),
            hand,
        };

        bool isNow() => MathF.Abs(moon.X - JesusAt) < 60;
    }

    /// <summary>The moon comes to rest on Jesus, and Kiro walks a step towards him.</summary>
    static SceneObject Step()
    {
        const float JesusAt = 190, From = -250, To = -60;
        Prop moon = Moon(JesusAt), light = new(Pictures.Rings, at: (JesusAt, Ground)), yes = new(Ui.Right, at: (JesusAt + 84, 70));
        var kiro = new FigureView(Cast.Kiro) { Also = Strides.All };
        var boy = new SceneObject("Kiro", at: (From, KirosGround), scale: 0.9f) { kiro, new Strides(kiro) };
        return new SceneObject("Step")
        {
            light, Jesus(JesusAt), moon, yes, boy,
            Again(since =>
            {
                moon.X = JesusAt + 130 * MathF.Max(0, Stopped - since);
                light.Alpha = yes.Alpha = since > Stopped ? 1 : 0;
                boy.X = float.Lerp(From, To, Math.Clamp((since - Stopped) / 1.6f, 0, 1));
            }),
        };
    }

    /// <summary>It comes to rest on the wave: Kiro sinks a little, and a heart breaks.</summary>
    static SceneObject Sinking()
    {
        const float WaveAt = 60, Deep = 70;
        Prop moon = Moon(WaveAt), heart = new(Ui.Heart, at: (270, 10), scale: 2.2f), broken = new(Ui.LostHeart, at: (270, 10), scale: 2.2f);
        var boy = new Person(Cast.Kiro with { Mood = Mood.Surprised }, at: (-190, KirosGround), scale: 0.9f, facesLeft: false);
        return new SceneObject("Sinking")
        {
            Wave(WaveAt), moon, new Prop(Ui.Wrong, at: (WaveAt + 84, 70)), boy, new Prop(Pictures.Wave, at: (0, KirosGround)), heart, broken,
            Again(since =>
            {
                moon.X = WaveAt + 130 * MathF.Max(0, Stopped - since);
                boy.Y = KirosGround - Deep * Math.Clamp((since - Stopped) / 0.6f, 0, 1);
                (heart.Alpha, broken.Alpha) = since > Stopped + 0.4f ? (0, 1) : (1, 0);
            }),
        };
    }

    /// <param name="show">How it looks so many seconds after its beginning.</param>
    static SceneObject Again(Action<float> show)
    {
        float since = 0;
        return new("Again and again") { new EachFrame(() => show(since = (since + Time.Delta) % Whole)) };
    }
}
