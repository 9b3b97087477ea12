/*
 * Draws a bird in profile, facing right. DrawBody picks one of two poses: a kind that Flies and is
 * moving gets two beating wings and neither legs nor shadow; otherwise the bird stands on its legs
 * with a folded wing. Both poses share tail, trunk and head parts, placed by Middle and HeadAt,
 * which follow from Legs and Neck. DrawFace draws the head by itself and shares DrawHeadParts with
 * the whole bird.
 */
namespace Art;

public enum Beak { Short, Hooked, Flat, Long }

public enum BirdTail { Short, Plume, Fan }

public enum Crest { None, Comb, Crown, Feather }

/// <summary>Any bird seen from its side. One that flies beats its wings when it moves, the others walk.</summary>
public sealed partial record Bird : Animal
{
    public SKColor Feathers { get; init; } = Milk;
    public SKColor Wing { get; init; } = Mix(Milk, Sky, 0.3f);

    /// <summary>The head, where it has a colour of its own.</summary>
    public SKColor? Hood { get; init; }

    public SKColor Breast { get; init; } = Milk;
    /// <summary>
    /// DrawLeg gives the legs this colour too.
    /// </summary>
    public SKColor BeakColour { get; init; } = Apricot;
    public Beak Beak { get; init; }
    public BirdTail Tail { get; init; }
    public Crest Crest { get; init; }
    public float Neck { get; init; }
    public float Legs { get; init; } = 1;
    public bool Flies { get; init; } = true;

    /// <summary>An olive twig in its beak.</summary>
    public bool Twig { get; init; }

    /// <summary>
    /// Longer legs lift the whole bird, since the feet stay near 0: Legs of 1 give -40, the stork's
    /// 3.6 give -76.4.
    /// </summary>
    float Middle => -14 * Legs - 26;
    SKPoint HeadAt => new(30 + Neck * 0.12f, Middle - 32 - Neck);

    protected override void DrawBody(Pen pen, Moment at)
    {
        bool flying = at.Moves && Flies;
        float bob = flying ? at.Swing(-5) : at.Lift(3);
        if (!flying) pen.Shadow(0, 0, 36);
        pen.At(0, bob, 1, () =>
        {
            DrawTail(pen);
            // The far wing is darker, a little smaller and turned 20 degrees further than the near
            // one, so both can be seen while they beat together.
            if (flying) pen.At(6, Middle - 12, 0.92f, () => DrawSpreadWing(pen, Shade(Wing)), 20 + at.Swing(48));
        });
        // The legs stand outside the bob: the body moves above them while the feet keep their own
        // step. They come before the trunk, which hides their tops.
        if (!flying)
        {
            DrawLeg(pen, at, 12, 0.5f);
            DrawLeg(pen, at, -6, 0);
        }
        pen.At(0, bob, 1, () =>
        {
            DrawTrunk(pen);
            if (flying) pen.At(-4, Middle - 8, 1, () => DrawSpreadWing(pen, Wing), at.Swing(48));          // never before its face
            pen.At(HeadAt.X, HeadAt.Y, 1, () => DrawHeadParts(pen, at));
            if (!flying) DrawFoldedWing(pen);
        });
    }

    internal override SKPoint SaddleAt(Moment at) => new(-12, Middle - 20 + at.Lift(3));

    /// <summary>
    /// With a Neck of 30 this lies 18 below the centre of the head, with a Neck of 0 level with it.
    /// </summary>
    internal override SKPoint NeckAt(Moment at) => new(HeadAt.X - 4, Middle - 32 - Neck * 0.4f + at.Lift(3));

    protected override void DrawFace(Pen pen, Moment at)
    {
        // Nearly the same head outline as in DrawTrunk, but around 0. DrawBody does not come
        // through here, so whoever reshapes one head has to reshape the other.
        pen.Fill(Shape.Blob(-22, 2, -16, -18, 0, -23, 16, -18, 22, 0, 14, 18, 0, 22, -16, 18), Hood ?? Feathers, 6);
        DrawHeadParts(pen, at);
    }

    void DrawTrunk(Pen pen) => pen.Piece(() =>
    {
        float y = Middle;
        SKPath body = Shape.Blob(-46, y - 12, -20, y - 24, 12, y - 28, 36, y - 14, 38, y + 8, 18, y + 25, -14, y + 25, -38, y + 8);
        // Beyond a Neck of 20 the limb is thin, 26 and 17 wide; a shorter one takes 44 and 36 and
        // melts into body and head.
        SKPath neck = Shape.Limb(16, y - 4, HeadAt.X + 4, y - 14, HeadAt.X, HeadAt.Y, Neck > 20 ? 26 : 44, Neck > 20 ? 17 : 36);
        SKPath head = Shape.Blob(
            HeadAt.X - 22, HeadAt.Y + 2, HeadAt.X - 16, HeadAt.Y - 18, HeadAt.X, HeadAt.Y - 23, HeadAt.X + 16, HeadAt.Y - 18,
            HeadAt.X + 22, HeadAt.Y, HeadAt.X + 14, HeadAt.Y + 18, HeadAt.X, HeadAt.Y + 21, HeadAt.X - 16, HeadAt.Y + 18);
        // Body, neck and head become one outline, so no edge shows between them, and breast and
        // hood can be cut to it.
        SKPath whole = body.Plus(neck).Plus(head);
        pen.Fill(whole, Feathers, 8);
        pen.Inlay(Shape.Blob(40, y - 30, 22, y - 8, 6, y + 16, 14, y + 40, 60, y + 20), Breast, whole, 5);
        // On a long neck the hood runs down over the neck, as on the ostrich; the eagle, with a
        // Neck of 0, gets it on the head alone.
        if (Hood is SKColor hood) pen.Inlay(Neck > 20 ? head.Plus(neck) : head, hood, whole, 5);
    });

    void DrawHeadParts(Pen pen, Moment at)
    {
        DrawCrest(pen);
        // The twig goes before the beak, which covers its near end: it starts at 28, and a short
        // beak reaches 37.
        if (Twig) DrawTwig(pen);
        DrawBeak(pen);
        pen.Cheek(1, 8, 5.5f);
        pen.Eye(7, -4, 5, Temper, at.Blink);
        if (Flower) pen.FlowerInHair(-12, -18, 0.8f);
    }

    void DrawBeak(Pen pen)
    {
        switch (Beak)
        {
            case Beak.Short: pen.Fill(Shape.Round(2, 17, -8, 37, 0, 17, 7), BeakColour, 2); break;
            case Beak.Long: pen.Fill(Shape.Round(2.5f, 16, -7, 62, 4, 16, 7), BeakColour, 2); break;
            case Beak.Hooked: pen.Fill(Shape.Svg($"M16 -11C30 -14 41 -4 37 11C31 5 24 7 16 8Z"), BeakColour, 3); break;
            case Beak.Flat:
                pen.Piece(() =>
                {
                    pen.Fill(Shape.Blob(15, -5, 28, -4, 42, -2, 44, 5, 30, 9, 15, 9), BeakColour, 3);
                    pen.Stroke(Shape.Curve(20, 4, 30, 5, 39, 3), Shade(BeakColour), 3.4f);
                });
                break;
        }
        // The red lobe under the beak belongs to the comb, whatever the beak; DrawCrest draws the
        // part on top.
        if (Crest == Crest.Comb) pen.Fill(Shape.Blob(16, 8, 23, 10, 24, 20, 17, 24, 12, 17), Pomegranate, 2);
    }

    void DrawCrest(Pen pen)
    {
        switch (Crest)
        {
            case Crest.Comb: pen.Fill(Shape.Svg($"M-12 -18C-20 -34 -6 -38 -3 -29C-2 -42 12 -42 12 -29C18 -36 26 -28 17 -16Q2 -24 -12 -18Z"), Pomegranate, 3); break;
            case Crest.Feather: pen.Fill(Shape.Svg($"M-14 -14C-30 -20 -40 -14 -44 -22C-34 -34 -14 -32 2 -22Z"), Hood ?? Feathers, 3); break;
            case Crest.Crown:
                foreach (float x in new[] { -12f, 0, 12 })
                    pen.Piece(() =>
                    {
                        pen.Fill(Shape.Limb(x * 0.4f, -20, x * 0.6f, -30, x, -38, 4, 4), Feathers, 0);
                        pen.Fill(Shape.Oval(x, -41, 5.5f, 5.5f), Lake, 2);
                    });
                break;
        }
    }

    static void DrawTwig(Pen pen)
    {
        pen.Stroke(Shape.Curve(28, 1, 42, 9, 56, 6), Cypress, 5);
        foreach (var (x, y, turn) in new[] { (42f, -1f, -30f), (46f, 14f, 40f), (60f, 4f, 0f) })
            pen.At(x, y, 1, () => pen.Fill(Shape.Oval(0, 0, 9, 5), Olive, 1), turn);
    }

    /// <summary>
    /// Here later is a share of the step: 0.5 for one leg and 0 for the other set them half a step
    /// apart.
    /// </summary>
    void DrawLeg(Pen pen, Moment at, float x, float later)
    {
        float foot = x + at.Swing(9, later), ground = -2 + at.Lift(7, later);
        pen.Piece(() => pen.Fill(Shape.Tube(Shape.Svg($"M{x} {Middle + 18}L{foot} {ground}M{foot - 5} {ground}H{foot + 9}"), 5.5f), BeakColour, 1));
    }

    void DrawFoldedWing(Pen pen) => pen.Piece(() =>
    {
        float y = Middle;
        SKPath wing = Shape.Blob(18, y - 8, 2, y - 17, -24, y - 15, -56, y - 4, -40, y + 6, -18, y + 13, 6, y + 12);
        pen.Fill(wing, Wing, 5);
        pen.Stroke(Shape.Curve(-34, y + 1, -18, y + 2, -6, y - 2), Shade(Wing), 3.6f, wing);
    });

    /// <summary>A wing that reaches up and back from its shoulder at 0.</summary>
    static void DrawSpreadWing(Pen pen, SKColor colour) => pen.Fill(
        Shape.Svg($"M20 4C20 -24 4 -62 -30 -78C-40 -80 -40 -70 -36 -64C-48 -66 -50 -54 -44 -48C-54 -48 -54 -36 -46 -31C-54 -28 -50 -18 -40 -14C-28 -4 -10 10 6 12Q18 13 20 4Z"), colour, 6);
}
