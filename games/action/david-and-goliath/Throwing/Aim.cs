namespace Kelmo.Games.DaviEGolias;

/// <summary>A ring and its button. They have one form and one colour, and turn gold in the same moment: now!</summary>
sealed class Aim
{
    public static readonly Aim Round = new(Coral, isRound: true), Square = new(Plum, isRound: false);

    readonly SKColor colour;
    readonly bool isRound;

    Aim(SKColor colour, bool isRound)
    {
        (this.colour, this.isRound) = (colour, isRound);
        (Ring, GoldenRing, Trace) = (Pen.Draw(pen => DrawRing(pen, colour)), Pen.Draw(DrawGoldenRing), Pen.Draw(pen => pen.Stroke(Frame(62), Milk, 7)));
        (Button, GoldenButton) = (
            new ToyLook((pen, down) => DrawButton(pen, down, isGolden: false)),
            new ToyLook((pen, down) => DrawButton(pen, down, isGolden: true)));
    }

    /// <summary>About as large as a jar.</summary>
    public Picture Ring { get; }

    public Picture GoldenRing { get; }

    /// <summary>What it leaves behind where it has been.</summary>
    public Picture Trace { get; }

    public ToyLook Button { get; }

    public ToyLook GoldenButton { get; }

    SKPath Frame(float radius) => isRound ? Shape.Oval(0, 0, radius, radius) : Shape.Box(-radius, -radius, 2 * radius, 2 * radius, radius * 0.42f);

    void DrawGoldenRing(Pen pen)
    {
        pen.Stroke(Frame(66), Clear(Sun, 0.45f), 38);
        DrawRing(pen, Sun);
    }

    void DrawRing(Pen pen, SKColor tone)
    {
        pen.Stroke(Frame(64), Cocoa, 23);
        pen.Stroke(Frame(64), tone, 13);
        foreach (var (x, y) in new[] { (0f, -1f), (1, 0), (0, 1), (-1, 0) })
        {
            SKPath mark = Shape.Curve(x * 56, y * 56, x * 78, y * 78);
            pen.Stroke(mark, Cocoa, 17);
            pen.Stroke(mark, Milk, 8);
        }
    }

    void DrawButton(Pen pen, bool down, bool isGolden)
    {
        const float Radius = 112, Lip = 19;
        float sunk = down ? Lip * 0.75f : 0;
        if (isGolden) pen.Stroke(Frame(Radius + 4), Clear(Sun, 0.5f), 34);
        pen.Mark(Shape.Oval(0, Radius * 1.06f + Lip * 0.8f, Radius * 0.92f, Radius * 0.18f), Clear(Plum, 0.25f));
        pen.At(0, sunk, 1, () =>
        {
            Wood.Block(pen, inner => Frame(Radius - inner), isGolden ? Sun : colour, Lip - sunk, line: 8);
            pen.At(0, 0, 1.06f, () => DrawRing(pen, Linen));
            pen.At(0, 0, 3.2f, () => Pictures.DrawStone(pen));
        });
    }
}

/// <summary>The large button that throws. It answers at once.</summary>
sealed class ThrowButton(Aim aim, Action fire, Func<bool> isNow) : ToyButton(fire, aim.Button)
{
    public override IEnumerable<Picture> Pictures => [.. base.Pictures, aim.GoldenButton.Up, aim.GoldenButton.Pressed];

    public override void Draw(Painter painter)
    {
        if (isNow()) painter.Draw(IsDown ? aim.GoldenButton.Pressed : aim.GoldenButton.Up, Object, RestScale);
        else base.Draw(painter);
    }
}

/// <summary>How a ring looks: golden while it is on something, and pale rings follow it, so that one sees that it moves by itself.</summary>
sealed class AimView(Aim aim, Func<bool> isNow) : Component
{
    const float Apart = 58;

    /// <summary>They belong behind the ring.</summary>
    public SceneObject[] Traces { get; } = [.. new[] { 0.22f, 0.42f, 0.65f }.Select(alpha => new Prop(aim.Trace, name: "Trace") { Alpha = alpha })];

    protected override void OnCreated()
    {
        foreach (SceneObject trace in Traces) trace.WorldPosition = Object.WorldPosition;
    }

    /// <summary>Like beads on a cord: each is pulled along by the one before it.</summary>
    protected override void OnAfterFrame()
    {
        Get<Image>().Picture = isNow() ? aim.GoldenRing : aim.Ring;
        SceneObject ahead = Object;
        foreach (SceneObject trace in Traces.Reverse())
        {
            Vector2 cord = trace.WorldPosition - ahead.WorldPosition;
            float length = Apart * Object.Scale.X;
            if (cord.Length() > length) trace.WorldPosition = ahead.WorldPosition + cord * (length / cord.Length());
            trace.Scale = Object.Scale;
            trace.Active = Object.Alpha == 1;
            ahead = trace;
        }
    }
}
