/*
 * Shows one layer of the sea and the foam on it. In each frame Water's Tide sets the heave and the
 * shift, then calls GoOn, which moves the waves on and makes two paths from them: an open line for
 * the crest and a closed area for the clip. Body paints the mirror and the wild water, and Foam
 * asks the same waves how high they stand under its riders. Heights count upwards in the scene but
 * downwards in paths, hence the minus signs in GoOn.
 */
namespace Art;

/// <summary>One layer of water: its pictures, cut off by the line of the waves, a pale crest and foam around what floats.</summary>
sealed class Layer : SceneObject
{
    const float Step = 44;

    readonly Water water;
    readonly Waves? nearer;
    readonly Clip clip = new(Shape.Box(-640, 0, 1280, 400, 0));
    readonly Crest crest = new();
    /// <summary>
    /// The heave of the last paths. No real heave is -1, so the first GoOn draws even a mirror.
    /// </summary>
    float drawn = -1;

    public Layer(Water water, Waves waves, Waves? nearer, float horizon, Picture still, Daylight hour, float near) : base("Layer")
    {
        (this.water, Waves, this.nearer) = (water, waves, nearer);
        // Tall enough for the worst storm: from the highest crest to the deepest floor, both at
        // heave 1.
        Picture wild = Surface.Wild(waves.Highest(1) - Floor(1), near, hour);
        Add(crest);
        Add(new SceneObject("Body")
        {
            clip, new Body(still, wild, this, horizon),
        });
        Add(new SceneObject("Foam") { Foam });
        Foam.Height = x => waves.At(x, water.Heave);
    }

    public Waves Waves { get; }

    public Foam Foam { get; } = new();

    float Heave => water.Heave;

    /// <summary>Below the troughs in front nobody sees it.</summary>
    float Floor(float heave) => nearer?.Lowest(heave) - 4 ?? -Camera.ScreenSize.Y / 2 - 40;

    /// <summary>A mirror stays as it is, and costs nothing.</summary>
    public void GoOn()
    {
        Waves.GoOn(Heave);
        // At heave 0 the line is drawn flat once and then left alone; the waves have still run on,
        // unseen.
        if (Heave == 0 && drawn == 0) return;
        drawn = Heave;
        float half = Camera.ScreenSize.X / 2 + Step, floor = -Floor(Heave);
        // On a screen 1280 wide, half is 684 and count 33, so the line ends at 746, short of the
        // area's corner at 772.
        int count = (int)(2 * half / Step) + 2;
        using var line = new SKPathBuilder();
        using var area = new SKPathBuilder();
        SKPoint At(int i) => new(i * Step - half, -Waves.At(i * Step - half, Heave));
        foreach (SKPathBuilder path in new[] { line, area })
        {
            path.MoveTo(At(0));
            for (int i = 1; i < count; i++)
            {
                SKPoint bend = At(i), next = At(i + 1);
                // Each sample is only a bend, and the curve ends half way to the next, so the
                // pieces join without a kink. The last piece therefore needs At(count).
                path.QuadTo(bend, new SKPoint((bend.X + next.X) / 2, (bend.Y + next.Y) / 2));
            }
        }
        area.LineTo(half + 2 * Step, floor);
        area.LineTo(-half, floor);
        area.Close();
        crest.Line = line.Detach();
        // Reaches full strength at heave 1/6; at 0 it is clear and Crest paints nothing.
        crest.Colour = Clear(Milk, 0.5f * MathF.Min(1, Heave * 6));
        clip.Shape = area.Detach();
    }

    /// <summary>A mirror that stands still, covered by wild water as the waves grow.</summary>
    sealed class Body(Picture still, Picture wild, Layer layer, float horizon) : Visual
    {
        public override IEnumerable<Picture> Pictures => [still, wild];

        public override SKRect Bounds => still.Bounds;

        public override void Draw(Painter painter)
        {
            // At heave 0.2 the wild water covers the mirror with 0.6; from 1/3 on it hides it, and
            // the mirror is not painted.
            float seen = MathF.Min(1, layer.Heave * 3);
            if (seen < 1) painter.Draw(still, Object, RestScale, shift: new Vector2(0, horizon));
            // Placed by its middle, so half its height comes off to bring its top to the highest
            // crest.
            if (seen > 0) painter.Draw(wild, Object, RestScale, shift: new Vector2(0, layer.Waves.Highest(layer.Heave) - wild.Size.Y / 2), opacity: seen);
            if (seen > 0 && layer.Waves.Height > 100 && layer.crest.Line is SKPath line)
                painter.Draw(line, 30, Clear(Mix(Sky, Milk, 0.4f), 0.16f * seen), Object);     // light falls through the crests
        }
    }

    sealed class Crest : Visual
    {
        public SKPath? Line { get; set; }

        public SKColor Colour { get; set; }

        public override IEnumerable<Picture> Pictures => [];

        public override SKRect Bounds => Line?.Bounds ?? default;

        public override void Draw(Painter painter)
        {
            if (Line is not null && Colour.Alpha > 0) painter.Draw(Line, 11, Colour, Object);
        }
    }
}

/// <summary>White water where something floats.</summary>
sealed class Foam : Visual
{
    static readonly Picture[] bubbles = [.. new[] { 32f, 25f, 19f }.Select(size => Pen.Draw(pen =>
    {
        pen.Mark(Shape.Oval(0, 0, size, size * 0.46f), Clear(Milk, 0.85f));
        pen.Mark(Shape.Oval(size * 0.1f, size * 0.2f, size * 0.7f, size * 0.18f), Clear(Sky, 0.4f));
    }))];

    float time;

    public List<(SceneObject Thing, float Width)> Riders { get; } = [];

    public Func<float, float> Height { get; set; } = _ => 0;

    public override IEnumerable<Picture> Pictures => bubbles;

    public override SKRect Bounds => default;

    public override void Draw(Painter painter)
    {
        foreach (var (thing, width) in Riders)
        {
            // Dead riders stay in the list until the next Put clears them out.
            if (!thing.Alive()) continue;
            // A width of 300 gives 11 bubbles, 30 apart, from -150 to 150.
            int count = (int)(width / 30);
            for (int i = 0; i <= count; i++)
            {
                float off = (i / (float)count - 0.5f) * width;
                if (thing.Y + off * MathF.Tan(thing.Angle * MathF.PI / 180) > Height(thing.X + off)) continue;      // lifted out of the water
                float x = thing.X + off + 5 * MathF.Sin(time * 1.3f + i * 2);
                // The index runs 0, 2, 1 and over again, so neighbours differ in size.
                painter.Draw(bubbles[i * 5 % 3], Object, RestScale, shift: new Vector2(x, Height(x) - 3 + 2.5f * MathF.Sin(time * 2.1f + i)));
            }
        }
    }

    protected override void OnFrame() => time += Time.Delta;
}
