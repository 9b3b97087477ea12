namespace Kelmo.Games.Generics;

/// <summary>
/// A board that shows what is wanted now, and says it: a colour, an animal.
/// <code>sign.Call(Pictures.Grapes(green), Texts.Get("green"));</code>
/// </summary>
public sealed class CalledSign : SceneObject
{
    const float Width = 190, Height = 128, Fade = 0.5f;

    /// <summary>Empty, to be shown in a tutorial.</summary>
    public static readonly Picture Board = Pen.Draw(pen =>
    {
        Wood.Box(pen, Width, Height, 30, Milk, 7, gleam: false);
        pen.Mark(Shape.Box(12 - Width / 2, 12 - Height / 2, Width - 24, Height - 24, 20), Mix(Linen, Milk, 0.4f));          // on blue, yellow would fade to green
        new TextBlock("?", new TextStyle(84, Mix(Sand, Milk, 0.4f), Weight.Bold)).Draw(pen.Canvas, 0, 0);
    });

    readonly SceneObject called, trace;
    readonly Image thing = new(), forgotten = new();
    readonly SpokenText voice = new();

    /// <param name="below">How far below its middle the picture's place is, for pictures that stand on their feet.</param>
    public CalledSign(Place? at = null, float below = 0) : base("Called", at ?? Place.Top(84))
    {
        Add(new Image(Board));
        Add(trace = new SceneObject("Trace", at: (0, -below)) { forgotten });
        Add(called = new SceneObject("Thing", at: (0, -below)) { thing });
        Add(voice);
    }

    /// <summary>Seconds until it fades, so that one has to remember; 0 lets it stay.</summary>
    public float FadesAfter { get; set; }

    /// <summary>Seen when it has faded, in place of a question mark: what sort of thing is to be remembered.</summary>
    public Picture? Forgotten { init => forgotten.Picture = value; }

    /// <summary>What was called last, also when it has faded.</summary>
    public Picture? Wanted => thing.Picture;

    /// <param name="word">Said aloud; left out, the picture is enough.</param>
    public void Call(Picture wanted, string word = "")
    {
        thing.Picture = wanted;
        voice.Text = word;
        called.StopTweens();
        trace.StopTweens();
        (called.Alpha, trace.Alpha) = (1, 0);
        if (FadesAfter <= 0) return;
        called.FadeTo(0, Fade).After(FadesAfter);
        trace.FadeTo(1, Fade).After(FadesAfter);
    }
}
