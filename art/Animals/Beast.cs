/*
 * Draws a four-legged animal from the choices written after its kind's name, such as pelt, tail
 * and mane. DrawBody sets the order from back to front: shadow, tail, legs, then trunk, rug, head
 * and bell, so that a later layer hides the joints of an earlier one. Heights are reckoned from
 * Middle and HeadAt, lengths along the body from Half, and y grows downwards, so minus is up. The
 * pose comes from the Moment handed from method to method; a reared animal leaves this path early
 * and goes through DrawReared.
 */
namespace Art;

/// <summary>
/// Round stands first and is therefore what a Beast gets when no ears are written; None has to be
/// asked for, while Horns and Mane start from it.
/// </summary>
public enum Ears { Round, Side, Big, Point, Drooping, Long, Flop, Hanging, Leaf, Sail, None }

public enum BeastTail { Puff, Bush, Tuft, Curl, Long, Sweep, Paddle, None }

public enum Horns { None, Short, Long, Curled, Straight, Antlers, Knobs }

public enum Mane { None, Ruff, Crest, Tuft }

public enum Nose { Button, Broad, Disc, Trunk }

public enum Pelt { Plain, Wool, Patches, Dots, Spines }

/// <summary>
/// Any animal on four legs, from one plan: a bean on short legs with a big head turned to the child. What is written
/// after a kind's name makes it known: <c>new Beast { Fur = Mushroom, Ears = Ears.Long }</c> is nearly a donkey.
/// </summary>
public sealed partial record Beast : Animal
{
    /// <summary>
    /// On a woolly animal this is the fleece, and its legs take Muzzle instead. A body with spines
    /// is filled with Pattern, while its hump, neck and legs keep this colour.
    /// </summary>
    public SKColor Fur { get; init; } = Linen;
    public SKColor Muzzle { get; init; } = Milk;
    public SKColor Feet { get; init; } = Cocoa;

    /// <summary>Mane, tail end and the tuft between the ears.</summary>
    public SKColor ManeColour { get; init; } = Chestnut;

    /// <summary>Patches, dots and spines.</summary>
    public SKColor Pattern { get; init; } = Chestnut;

    /// <summary>What the animal wears on its back.</summary>
    public SKColor? Rug { get; init; }

    public Pelt Pelt { get; init; }
    public Ears Ears { get; init; }
    public BeastTail Tail { get; init; }
    public Horns Horns { get; init; }
    public Mane Mane { get; init; }
    public Nose Nose { get; init; }
    public bool Hump { get; init; }
    public bool Beard { get; init; }
    public bool Tooth { get; init; }
    public bool Whiskers { get; init; }

    /// <summary>A pale face around the eyes, as monkeys have.</summary>
    public bool Mask { get; init; }

    /// <summary>Long lashes: tells her from him.</summary>
    public bool Lashes { get; init; }

    /// <summary>A bell on a band around the neck, for the one that must be found.</summary>
    public bool Bell { get; init; }

    public float Length { get; init; } = 1;

    /// <summary>How thick the body is: seven fat cows, seven thin ones.</summary>
    public float Girth { get; init; } = 1;

    public float Legs { get; init; } = 1;
    public float LegWidth { get; init; } = 18;

    /// <summary>How far the head stands above its usual place.</summary>
    public float Neck { get; init; }

    public float HeadSize { get; init; } = 1;
    public float Snout { get; init; } = 1;
    public Badge? Badge { get; init; }

    /// <summary>It is in the air: its shadow lies elsewhere.</summary>
    public bool Jumps { get; init; }

    /// <summary>
    /// Half the length of the body, 50 for a Length of 1. Tail, patches, dots and the root of the
    /// neck hang on it, so they move along when a kind is made longer.
    /// </summary>
    float Half => 50 * Length;
    SKColor Skin => Pelt == Pelt.Wool ? Muzzle : Fur;

    protected override void DrawBody(Pen pen, Moment at)
    {
        if (!Jumps) pen.Shadow(4, 0, 62 * Length);
        if (IsUp)
        {
            DrawReared(pen, at);
            return;
        }
        var (up, pitch) = Leap(at);
        float breath = Does == Doing.Stand ? 0 : at.Swing(IsDown ? 1.2f : 2.2f);
        // Turns the drawing by pitch around the point (0, Middle): go to the middle of the body,
        // turn, go back by -Middle, draw. Without the way back the trunk would land at twice
        // Middle; without the way there it would turn about the ground.
        void OnBody(Action draw) => pen.At(0, up, 1, () => pen.At(0, Middle, 1, () => pen.At(0, -Middle, 1, draw), pitch));
        OnBody(() => DrawTail(pen, at));
        DrawLegs(pen, at, far: true);
        // Standing, the near legs come before the trunk, which then covers their tops. Lying down,
        // they wait until trunk and rug are there and lie in front of both.
        if (!IsDown) DrawLegs(pen, at, far: false);
        if (IsBent) DrawMeal(pen, at);
        OnBody(() =>
        {
            DrawTrunkOfBody(pen);
            if (Rug is SKColor rug) DrawRug(pen, rug);
            if (IsDown) DrawLegs(pen, at, far: false);
            pen.At(HeadAt.X, HeadAt.Y + breath, HeadSize, () => DrawFace(pen, at), IsBent ? 10 : 0);
            if (Bell) DrawBell(pen);
        });
    }

    /// <summary>
    /// A leg runs from x under the body to a foot that swings around x; later shifts it within the
    /// step, so that legs need not move together. The knee lies halfway: with x = 30 and a swing of
    /// 11 the foot is at 41 and the knee at 35.5.
    /// </summary>
    void DrawLeg(Pen pen, Moment at, float x, float later, bool far) => pen.Piece(() =>
    {
        float foot = x + at.Swing(Gallops ? 25 : 11, later), ground = -8 + at.Lift(Gallops ? 17 : 7, later);
        SKPath leg = Shape.Limb(x, Middle + 14, (x + foot) / 2, Middle + 30, foot, ground, LegWidth + 1, LegWidth - 2);
        pen.Fill(leg, far ? Shade(Skin) : Skin, 4);
        // The box is wider than the leg, 36 against about 16 at a LegWidth of 18, and is cut to
        // the leg's outline, so the foot fits at any width.
        pen.Inlay(Shape.Box(foot - LegWidth, ground - 5, LegWidth * 2, 22, 2), Feet, leg, 3);
    });

    /// <summary>
    /// Hump and neck are filled before the body, so their lower ends disappear under it. Girth
    /// works in the bean alone: fleece and spines have fixed heights of 36 and 44.
    /// </summary>
    void DrawTrunkOfBody(Pen pen) => pen.Piece(() =>
    {
        float y = Middle;
        if (Hump) pen.Fill(Shape.Svg($"M-40 {y - 10}C-30 {y - 70} 10 {y - 72} 22 {y - 10}Z"), Fur, 8);
        if (Neck > 0) DrawNeck(pen);
        SKPath body = Pelt switch
        {
            Pelt.Wool => Shape.Fluff(0, y, Half + 3, 36, 10),
            Pelt.Spines => Spiky(0, y - 4, Half + 12, 44),
            _ => Bean(y, 30 * Girth),
        };
        pen.Fill(body, Pelt == Pelt.Spines ? Pattern : Fur, 9);
        DrawPattern(pen, body);
    });

    /// <summary>
    /// Eight points around the middle, x in shares of Half and y in shares of thick, so Length and
    /// Girth stretch the body independently.
    /// </summary>
    SKPath Bean(float y, float thick) => Shape.Blob(
        -Half, y, -Half * 0.72f, y - thick * 0.9f, 0, y - thick, Half * 0.74f, y - thick * 0.94f,
        Half, y + 2, Half * 0.7f, y + thick * 0.88f, 0, y + thick, -Half * 0.7f, y + thick * 0.88f);

    void DrawNeck(Pen pen)
    {
        SKPath neck = Shape.Limb(Half * 0.62f, Middle + 2, HeadAt.X + 10, Middle + 4, HeadAt.X, HeadAt.Y + 12, 46, 28);
        if (Mane == Mane.Crest)
            pen.Fill(Shape.Limb(Half * 0.3f, Middle - 24, HeadAt.X - 30, Middle - 18, HeadAt.X - 28, HeadAt.Y + 10, 20, 34), ManeColour, 5);
        pen.Fill(neck, Fur, 6);
        if (Pelt != Pelt.Patches || Neck < 40) return;
        // Patches climb the neck in steps of 26, beginning 20 above Middle: a Neck of 62 gets two,
        // at 20 and 46.
        for (float up = 20; up < Neck; up += 26)
            pen.Mark(Shape.Round(4, HeadAt.X - 14, Middle - up, HeadAt.X - 2, Middle - up - 9, HeadAt.X + 6, Middle - up + 3, HeadAt.X - 5, Middle - up + 11), Pattern, neck);
    }

    /// <summary>
    /// Marks are cut to the body, so a patch may run over the rump's edge. Patches and dots spread
    /// with Half; the strokes between the spines keep fixed places.
    /// </summary>
    void DrawPattern(Pen pen, SKPath body)
    {
        float y = Middle;
        if (Pelt == Pelt.Patches)
        {
            pen.Mark(Shape.Blob(-Half, y - 30, -Half * 0.5f, y - 34, -Half * 0.36f, y - 12, -Half * 0.7f, y + 2), Pattern, body);
            pen.Mark(Shape.Blob(-Half * 0.2f, y + 4, Half * 0.16f, y - 4, Half * 0.3f, y + 14, 0, y + 26), Pattern, body);
            pen.Mark(Shape.Oval(Half * 0.12f, y - 26, 12, 8), Pattern, body);
        }
        if (Pelt == Pelt.Dots)
            foreach (var (x, down) in new[] { (-0.66f, -14f), (-0.32f, -20f), (0.02f, -16f), (-0.5f, 2f), (-0.14f, 0f) })
                pen.Mark(Shape.Oval(Half * x, y + down, 4.6f, 4.2f), Pattern, body);
        if (Pelt == Pelt.Spines)
            foreach (var (x, down) in new[] { (-34f, -14f), (-12f, -24f), (10f, -16f), (-26f, 8f), (-4f, 2f) })
                pen.Stroke(Shape.Curve(x, y + down, x - 9, y + down - 7), Light(Pattern), 4, body);
    }

    /// <summary>
    /// HeadSize lowers the bell but does not enlarge it: at 1 it hangs 34 under HeadAt, at 1.5 it
    /// hangs 51.
    /// </summary>
    void DrawBell(Pen pen) => pen.At(HeadAt.X - 2, HeadAt.Y + 34 * HeadSize, 1, () =>
    {
        pen.Fill(Shape.Tube(Shape.Arc(-26, -8, 0, 14, 26, -8), 9), Pomegranate, 2);
        pen.Fill(Shape.Blob(-12, 22, -8, 6, 0, 1, 8, 6, 12, 22, 0, 25), Sun, 4);
        pen.Fill(Shape.Oval(0, 26, 4.5f, 4.5f), Clay, 1);
    });

    /// <summary>A rug with two stripes over the back, and over the hump if there is one.</summary>
    void DrawRug(Pen pen, SKColor colour) => pen.Piece(() =>
    {
        // A hump raises the rug's top. Its curve then peaks near y - 58, just over the hump's own
        // peak near y - 56, so whoever changes one height must look at the other.
        float y = Middle, top = Hump ? y - 60 : y - 36;
        SKPath rug = Shape.Svg($"M-34 {y - 34}C-26 {top - 6} 6 {top - 6} 15 {y - 34}L24 {y + 8}Q-8 {y + 20} -44 {y + 8}Z");
        pen.Fill(rug, colour, 6);
        pen.Stroke(Shape.Curve(-50, y - 6, -8, y + 6, 30, y - 6), Sun, 7, rug);
        if (Hump) pen.Stroke(Shape.Curve(-40, y - 30, -8, y - 22, 20, y - 30), Lake, 6, rug);
    });

    /// <summary>
    /// The root sits 6 inside the rear end of the body, which is drawn later and covers it. The wag
    /// is added to points towards the tip, so the root stays put; a Puff does not wag.
    /// </summary>
    void DrawTail(Pen pen, Moment at)
    {
        float x = -Half + 6, y = Middle - 6, wag = at.Swing(5);
        switch (Tail)
        {
            case BeastTail.Puff: pen.Fill(Shape.Oval(x - 8, y, 13, 12), Pelt == Pelt.Wool ? Fur : Muzzle); break;
            case BeastTail.Bush:
                pen.Piece(() =>
                {
                    SKPath tail = Shape.Svg($"""
                        M{x + 10} {y + 8}C{x - 14} {y + 22} {x - 48} {y + 14} {x - 50} {y - 14 + wag}
                        Q{x - 51} {y - 32 + wag} {x - 40} {y - 44 + wag}Q{x - 36} {y - 34} {x - 26} {y - 32}
                        C{x - 8} {y - 30} {x + 2} {y - 20} {x + 12} {y - 12}Z
                        """);
                    pen.Fill(tail, Fur, 7);
                    pen.Inlay(Shape.Blob(x - 70, y - 20, x - 45, y - 18, x - 30, y - 26, x - 14, y - 30, x - 30, y - 60, x - 70, y - 50), Muzzle, tail, 4);
                });
                break;
            case BeastTail.Tuft:
                pen.Piece(() =>
                {
                    pen.Fill(Shape.Limb(x + 6, y, x - 20, y - 4, x - 19 + wag, y + 24, 9, 7), Fur, 2);
                    pen.Fill(Shape.Blob(x - 20 + wag, y + 16, x - 10 + wag, y + 30, x - 19 + wag, y + 44, x - 29 + wag, y + 30), ManeColour, 4);
                });
                break;
            case BeastTail.Curl:
                pen.Piece(() => pen.Fill(Shape.Tube(Shape.Svg($"""
                    M{x + 4} {y}C{x - 20} {y + 8} {x - 24} {y - 16} {x - 12} {y - 14}
                    C{x - 2} {y - 12} {x - 12} {y + 4} {x - 26} {y - 2}
                    """), 6.5f), Fur, 2));
                break;
            case BeastTail.Sweep:
                pen.Fill(Shape.Blob(x + 8, y - 8, x - 14, y - 16, x - 32, y + 4, x - 30 + wag, y + 34,
                    x - 36 + wag, y + 56, x - 14 + wag, y + 44, x - 8, y + 14), ManeColour, 6);
                break;
            case BeastTail.Paddle:
                pen.Piece(() =>
                {
                    SKPath tail = Shape.Blob(x + 10, y + 14, x - 20, y + 2, x - 58, y - 8 + wag, x - 66, y + 10 + wag, x - 50, y + 26 + wag, x - 16, y + 28);
                    pen.Fill(tail, ManeColour, 6);
                    for (int i = 0; i < 3; i++) pen.Stroke(Shape.Curve(x - 22 - i * 14, y - 10, x - 30 - i * 14, y + 36), Shade(ManeColour), 4, tail);
                });
                break;
            case BeastTail.Long:
                pen.Piece(() => pen.Fill(Shape.Tube(Shape.Svg($"""
                    M{x + 8} {y + 4}C{x - 20} {y + 10} {x - 38} {y - 6} {x - 30 + wag} {y - 34}
                    Q{x - 26 + wag} {y - 50} {x - 14 + wag} {y - 46}
                    """), 11), Fur, 3));
                break;
        }
    }

    /// <summary>
    /// Thirty points, 12 degrees apart, lie in turn at 1.12 and 0.8 of the radius, which makes
    /// fifteen spikes. With an xRadius of 62 the tips reach 69.4 and the hollows 49.6. The list is
    /// flat, x before y, as Shape.Round takes it.
    /// </summary>
    static SKPath Spiky(float x, float y, float xRadius, float yRadius)
    {
        const int Spines = 15;
        return Shape.Round(2, [.. Enumerable.Range(0, Spines * 2).SelectMany(i =>
        {
            float angle = i * MathF.PI / Spines, reach = i % 2 == 0 ? 1.12f : 0.8f;
            return new[] { x + xRadius * reach * MathF.Cos(angle), y + yRadius * reach * MathF.Sin(angle) };
        })]);
    }
}
