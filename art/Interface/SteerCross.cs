namespace Art;

/// <summary>The ways that a <see cref="SteerCross"/> knows.</summary>
public enum Steers
{
    /// <summary>Up, down, left or right.</summary>
    FourWays,

    /// <summary>Up, down, left, right, and slanting between two arrows.</summary>
    EightWays,

    /// <summary>Any direction: a knob in place of the arrows.</summary>
    AnyWay,

    /// <summary>Left or right.</summary>
    Aside,

    /// <summary>Up or down.</summary>
    Upright,
}

/// <summary>
/// Arrows for one thumb, which may slide from one to the next; the arrow keys do the same. It tells the way in every frame:
/// <code>
/// var cross = new SteerCross();
/// new Canvas { new SceneObject("Cross", at: SteerCross.Corner) { cross } };
/// hero.Position += cross.Way * speed * Time.Delta;
/// </code>
/// </summary>
public sealed class SteerCross(Steers steers = Steers.FourWays) : Joystick(Reach)
{
    const float Reach = 90;

    /// <summary>A thumb that rests on the middle goes nowhere.</summary>
    const float Rest = 0.3f;

    /// <summary>Between two arrows is what is this much nearer to both than to one.</summary>
    const float Slanting = 0.414f;

    /// <summary>Where all of it is seen, and no thumb has to stretch.</summary>
    public static readonly Place Corner = Place.BottomLeft(166, 162);

    /// <summary>The knob and what it lies on, for a page that explains it.</summary>
    public static readonly Picture KnobLook = Pen.Draw(DrawKnob), KnobPlate = Pen.Draw(pen => DrawPlate(pen, Steers.AnyWay));

    readonly float radius = steers is Steers.Aside or Steers.Upright ? 72 : 54;
    readonly Picture plate = Pen.Draw(pen => DrawPlate(pen, steers));
    (Vector2 Way, Picture Up, Picture Down)[] arrows = [];
    Vector2 pushed;

    /// <summary>1 long, or nothing: (1, 0) is to the right, (0, 1) up. With a knob it may be shorter.</summary>
    public Vector2 Way { get; private set; }

    public override IEnumerable<Picture> Pictures => steers == Steers.AnyWay ? [plate, KnobLook] : [plate, .. Arrows.SelectMany(it => new[] { it.Up, it.Down })];

    public override SKRect Bounds => plate.Bounds;

    /// <summary>Where an arrow is, within the cross, for a hand that shows it: <c>SteerCross.ArrowAt(Vector2.UnitX)</c></summary>
    public static Vector2 ArrowAt(Vector2 way) => way * Reach;

    public override void Draw(Painter painter)
    {
        painter.Draw(plate, Object, RestScale);
        if (steers == Steers.AnyWay) painter.Draw(KnobLook, Object, RestScale, shift: Knob);
        else foreach (var (way, up, down) in Arrows) painter.Draw(Vector2.Dot(way, Way) > 0.5f ? down : up, Object, RestScale, shift: ArrowAt(way));
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        pushed = Way = default;
    }

    protected override void OnFrame()
    {
        if (Direction == pushed) return;
        pushed = Direction;
        Way = pushed.Length() < Rest ? default : steers == Steers.AnyWay ? pushed : Snapped(pushed, Vector2.Abs(pushed));
    }

    /// <summary>Of two keys the newer one counts.</summary>
    Vector2 Snapped(Vector2 to, Vector2 size)
    {
        var slanting = new Vector2(MathF.Sign(to.X), MathF.Sign(to.Y));
        if (steers == Steers.EightWays && MathF.Min(size.X, size.Y) > Slanting * MathF.Max(size.X, size.Y)) return Vector2.Normalize(slanting);
        bool isAside = size.X > size.Y || (size.X == size.Y && Way.X == 0);
        return steers == Steers.Aside || (isAside && steers != Steers.Upright) ? slanting with { Y = 0 } : slanting with { X = 0 };
    }

    (Vector2 Way, Picture Up, Picture Down)[] Arrows
    {
        get
        {
            if (arrows.Length > 0) return arrows;
            (Vector2 Way, Icon Icon)[] all = [(new(-1, 0), Icon.Left), (new(1, 0), Icon.Right), (new(0, 1), Icon.Up), (new(0, -1), Icon.Down)];
            return arrows =
            [
                .. all.Where(it => (steers != Steers.Aside || it.Way.Y == 0) && (steers != Steers.Upright || it.Way.X == 0))
                    .Select(it => (it.Way, RoundButton.Look(it.Icon, Denim, radius), RoundButton.Look(it.Icon, Denim, radius, down: true))),
            ];
        }
    }

    /// <summary>Holds the arrows together, so that a finger sees where it can slide.</summary>
    static void DrawPlate(Pen pen, Steers steers)
    {
        const float Rim = 64, Strap = 34;
        float wide = steers == Steers.Upright ? 76 : Reach + Rim, high = steers == Steers.Aside ? 76 : Reach + Rim;
        SKPath plate = Shape.Box(-wide, -high, 2 * wide, 2 * high, MathF.Min(wide, high));
        if (steers is Steers.Aside or Steers.Upright)
        {
            pen.Mark(plate, Clear(Milk, 0));                          // takes fingers; two arrows hide all but a strap between them
            plate = Shape.Box(-Strap, -Strap, 2 * Strap, 2 * Strap, 0);
        }
        pen.Mark(plate, Clear(Milk, 0.34f));
        pen.Stroke(plate, Clear(Milk, 0.5f), 4);
        for (int i = 0; steers == Steers.AnyWay && i < 4; i++)
            pen.At(0, 0, 1, () => pen.Mark(Shape.Round(7, -20, -116, 0, -140, 20, -116), Clear(Denim, 0.75f)), i * 90);
    }

    static void DrawKnob(Pen pen) => Wood.Block(pen, inner => Shape.Oval(0, 0, 58 - inner, 58 - inner), Denim, 9);
}
