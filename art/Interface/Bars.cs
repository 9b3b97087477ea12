namespace Art;

/// <summary>A bar that fills up: how far the child has come, how much time is left.</summary>
public sealed class ProgressBar : SceneObject
{
    const float Edge = 4;

    readonly SceneObject filling;
    readonly float way;
    float value;

    public ProgressBar(Place at = default, float width = 300, float height = 38, SKColor? colour = null, float value = 0) : base("Progress", at)
    {
        way = width - 2 * Edge;
        filling = new Prop(Pen.Draw(pen => DrawFilling(pen, width, height, colour ?? Sun)), name: "Filling");
        Add(new Image(Pen.Draw(pen => Wood.Box(pen, width, height, height / 2, Mix(Cocoa, Plum, 0.25f), 0, gleam: false))));
        Add(new SceneObject("Inside") { new Clip(way, height - 2 * Edge, radius: height / 2 - Edge), filling });
        Value = value;
    }

    /// <summary>From 0 to 1.</summary>
    public float Value
    {
        get => value;
        set
        {
            this.value = Math.Clamp(value, 0, 1);
            filling.X = (this.value - 1) * way;                       // it comes out of the left end, so that its tip stays round
        }
    }

    internal static void DrawFilling(Pen pen, float width, float height, SKColor colour)
    {
        SKPath bar = Shape.Box(4 - width / 2, 4 - height / 2, width - 8, height - 8, height / 2 - 4);
        pen.Inlay(bar, colour, bar, 4);
        pen.Mark(Shape.Box(14 - width / 2, 8 - height / 2, width - 28, height * 0.13f, 3), Clear(Milk, 0.55f), bar);
    }
}

/// <summary>A slider for sound, size and speed, with a knob large enough for a small finger.</summary>
public sealed class ToySlider(Action<float> onChange, float value = 0, float track = 320, SKColor? colour = null) : Slider(track, onChange, value)
{
    const float Height = 26, Knob = 30;

    readonly Picture bar = Pen.Draw(pen => Wood.Box(pen, track + Height, Height, Height / 2, Mix(Cocoa, Plum, 0.25f), 0, gleam: false));
    readonly Image filling = new(Pen.Draw(pen => ProgressBar.DrawFilling(pen, track + Height, Height, colour ?? Sun)));
    readonly SceneObject knob = new("Knob")
    {
        new Image(Pen.Draw(pen => Wood.Block(pen, inner => Shape.Oval(0, 0, Knob - inner, Knob - inner), Milk, 6))),
    };

    public override IEnumerable<Picture> Pictures => [bar];

    /// <summary>Higher than the bar, so that a finger beside the knob still moves it.</summary>
    public override SKRect Bounds => SKRect.Create(-Track / 2 - Knob, -Knob - 6, Track + 2 * Knob, 2 * Knob + 12);

    public override void Draw(Painter painter) => painter.Draw(bar, Object, RestScale);

    protected override void OnCreated()
    {
        Object.Add(new SceneObject("Filling") { filling });
        Object.Add(knob);
        Follow();
    }

    protected override void OnFrame() => Follow();

    void Follow()
    {
        knob.X = KnobX;
        filling.Fill = (KnobX + (Track + Height) / 2) / (Track + Height);
    }
}
