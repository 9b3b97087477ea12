namespace Art;

/// <summary>What Grumo is up to. Lifting, holding and sneaking he can have something with him: <see cref="Grumo.Holds"/>. Only who cheers is glad without a thought of mischief.</summary>
public enum Mischief { None, Lift, Hold, Push, Hug, Sneak, Climb, Sit, Lie, Cheer }

// Grumo at work: (Animals.Grumo with { Mischief = Mischief.Sneak, Holds = Things.MoneyBag }).Moving()
public sealed partial record Grumo
{
    public Mischief Mischief { get; init; }

    /// <summary>A thing that stands on its foot: over his head, in his arms or, when he sneaks, on his back.</summary>
    public Action<Pen>? Holds { get; init; }

    /// <summary>What he has on his head; its foot stands between his ears.</summary>
    public Action<Pen>? Wears { get; init; }

    /// <summary>He wears a false beard, so that nobody knows him.</summary>
    public bool FalseBeard { get; init; }

    internal override float RestSeconds => Mischief is Mischief.Sit or Mischief.Lie ? 2.6f : 0;

    internal override Living Going => Mischief is Mischief.Sit or Mischief.Lie ? this with { Mischief = Mischief.None } : this;

    bool IsSeenFromBehind => Behind || Mischief == Mischief.Climb;

    /// <summary>Where a hand is, for the right side; the left one is mirrored where both do the same.</summary>
    SKPoint HandAt(int side, Moment at)
    {
        float sway = at.Swing(4);
        return Mischief switch
        {
            Mischief.Lift => new(side * 41, -126),
            Mischief.Hold => new(side * 24, -33),
            Mischief.Push => new(side > 0 ? 82 : 72, side > 0 ? -66 : -44),
            Mischief.Hug => new(side * 88, -84 + side * sway),
            Mischief.Sneak => Holds is null ? new(side * 25 + 8, -42 + side * sway) : new(side > 0 ? 34 : -56, side > 0 ? -40 : -84),
            Mischief.Climb => new(side * 46, -116 - side * at.Swing(16)),
            Mischief.Sit => new(side * 34, -26),
            Mischief.Lie => new(side * 17, -34),
            Mischief.Cheer => new(side * 86, -100 + side * sway),
            _ => Temper == Temper.Angry ? new(side * 60, -66) : new(side * 44, -26 + side * sway),
        };
    }

    /// <summary>How far the whole body is raised, and how it leans.</summary>
    (float Up, float Lean) Bearing(Moment at) => Mischief switch
    {
        Mischief.Push => (0, 9 + at.Swing(2)),
        Mischief.Sneak => (-11 + at.Lift(5), 6 + at.Swing(3)),
        Mischief.Climb => (at.Lift(4), at.Swing(3)),
        Mischief.Sit => (7 + at.Swing(1), 0),
        Mischief.Cheer => (2 * at.Lift(9) + at.Lift(9, 0.5f), at.Swing(4)),
        _ => (at.Moves ? -3 * MathF.Abs(MathF.Cos(at.Phase * MathF.Tau)) : 0, 0),
    };

    void DrawFeet(Pen pen, Moment at)
    {
        foreach (int side in new[] { -1, 1 })
        {
            float later = side > 0 ? 0.5f : 0, x = side * 19 + at.Swing(Mischief is Mischief.Sit or Mischief.Lie or Mischief.Climb ? 0 : 7, later), y = -7 + at.Lift(8, later);
            switch (Mischief)
            {
                case Mischief.Sneak: pen.Fill(Shape.Blob(x - 8, y - 12, x + 8, y - 12, x + 13, y + 1, x + 10, y + 7, x - 4, y + 7, x - 8, y), Shade(Fur), 3); break;
                case Mischief.Climb: pen.Fill(Shape.Oval(x * 1.3f, -6 + side * at.Swing(12), 13, 11), Shade(Fur), 3); break;
                case Mischief.Sit or Mischief.Lie: break;                       // in front of the body, see DrawSoles
                default: pen.Fill(Shape.Blob(x - 15, y + 2, x - 10, y - 9, x + 6, y - 10, x + 18, y - 1, x + 14, y + 7, x - 10, y + 7), Shade(Fur), 3); break;
            }
        }
    }

    /// <summary>Who sits shows the soles.</summary>
    void DrawSoles(Pen pen)
    {
        foreach (int side in new[] { -1, 1 })
            pen.Piece(() =>
            {
                pen.Fill(Shape.Oval(side * 29, -12, 16, 18), Fur, 4);
                pen.Mark(Shape.Oval(side * 29, -9, 9, 10), Rose);
            });
    }

    void DrawArms(Pen pen, Moment at)
    {
        foreach (int side in new[] { -1, 1 })
        {
            SKPoint hand = HandAt(side, at);
            float from = side * (Mischief is Mischief.Push or Mischief.Sneak ? 40 : 47);
            pen.Fill(Shape.Limb(from, -50, (from + hand.X) / 2 + side * 10, (hand.Y - 50) / 2 + (Mischief is Mischief.Lift or Mischief.Climb ? 8 : 4), hand.X, hand.Y, 13, 17), Fur, 4);
        }
    }

    /// <summary>Things come in all sizes: he takes them as large as he can carry.</summary>
    static void DrawThing(Pen pen, Action<Pen> thing, float x, float foot, float most, float degrees = 0)
    {
        SKRect room = Pen.Draw(thing).Bounds;
        float scale = MathF.Min(1, most / MathF.Max(room.Width, room.Height));
        pen.At(x, foot, scale, () => thing(pen), degrees);
    }

    void DrawFalseBeard(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Svg($"M-30 -60C-20 -52 28 -52 38 -60C44 -34 26 -10 4 -4C-18 -10 -36 -34 -30 -60Z"), Silver, 6);
        pen.Stroke(Shape.Arc(-10, -50, 4, -43, 18, -50), Mix(Cocoa, Pomegranate, 0.25f), 4);
        foreach (var (x, y) in new[] { (-14f, -34f), (4f, -26f), (21f, -35f) }) pen.Stroke(Shape.Curve(x, y, x + (4 - x) * 0.2f, y + 12), Shade(Silver), 3.6f);
    });
}
