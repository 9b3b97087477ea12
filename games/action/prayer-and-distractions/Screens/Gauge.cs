namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>Hangs over the girl: a needle between a quiet heart and a noisy drum, and in its middle the clock of the last countdown.</summary>
sealed class Gauge : SceneObject
{
    /// <summary>Seconds of the last countdown.</summary>
    const float LastSeconds = 15;

    /// <summary>Between the needle's angle in the game and the top of the dial.</summary>
    const float Top = 59;

    const float Side = 81;

    public Gauge(float x, float y, float scale = 1) : base("Gauge", at: (x, y), scale)
    {
        var rest = new Image(Pictures.ClockRest) { From = FillFrom.Clockwise };
        Final = new JEO1_FinalTimer { m_image = rest, m_amount = LastSeconds };
        Spinner = new SceneObject("Needle") { new Prop(Pictures.Needle) };
        Spinner.Children[0].Angle = -Top;
        SceneObject mirrored = new("Hand") { Spinner };
        mirrored.Scale = new Vector2(-1, 1);                           // its angles grow anticlockwise; a child expects a clock's way
        Add([new Prop(Pictures.Dial), Sign(Pictures.Calm, -Side), Sign(Pictures.Noise, Side), mirrored, new Prop(Pictures.Hub)]);
        Add(new SceneObject("Final", active: false) { Final, new PopIn(), new SoundWhile(Sounds.Effect("clock"), () => true), new Prop(Pictures.ClockFace), new SceneObject("Rest") { rest } });
    }

    /// <summary>For a picture of it: degrees from the top, clockwise.</summary>
    public void Show(float degrees) => Spinner.Angle = degrees + Top;

    public SceneObject Spinner { get; }

    public JEO1_FinalTimer Final { get; }

    /// <summary>At an end of the arc; degrees from the top, clockwise.</summary>
    static Prop Sign(Picture sign, float degrees)
    {
        float angle = degrees * MathF.PI / 180, reach = Pictures.Reach;
        return new Prop(sign, at: (reach * MathF.Sin(angle), reach * MathF.Cos(angle) - 34));
    }
}
