/*
 * Draws Grumo from back to front, in coordinates where the ground is y 0 and upwards is negative.
 * DrawBody settles the shadow and the flattening, then DrawUpright lays tail, feet, ears, fur,
 * face, things and arms over one another, so the order of its calls decides what hides what.
 * DrawFace draws the head alone with the same ears, forelock and features, so a change to those
 * shows in both pictures. Mischief picks the pose and what is done with Holds, while Temper shapes
 * the eyes and mouth.
 */
namespace Art;

/// <summary>
/// Grumo, the small rascal who gets in the way in many games: a ball of fur with sleepy, sly eyes and one tooth. He is
/// never frightening. Each colour has its own badge, so that no colour has to be told from another.
/// </summary>
public sealed partial record Grumo(SKColor Fur, Badge Badge) : Animal
{
    /// <summary>Seen from behind, walking away from the child.</summary>
    public bool Behind { get; init; }

    protected override void DrawBody(Pen pen, Moment at)
    {
        // A climber is off the ground and gets no shadow; lying down widens it from 46 to 66 to
        // suit the flattened body.
        if (Mischief != Mischief.Climb) pen.Shadow(0, 0, Mischief == Mischief.Lie ? 66 : 46);
        if (Mischief == Mischief.Lie)
            pen.At(0, 0, 1, () =>                                     // flat as dough, and breathing
            {
                // Scaling is about the ground point, so he sinks towards y 0 instead of floating.
                // This swing still comes from the live moment; the one passed on below has Moves
                // off, so that only the breathing is left.
                pen.Canvas.Scale(1.15f, 0.74f + at.Swing(0.015f));
                DrawUpright(pen, at with { Moves = false });
            });
        else DrawUpright(pen, at);
    }

    void DrawUpright(Pen pen, Moment at)
    {
        float sway = at.Swing(4);
        // Bearing lifts and tilts only what is drawn inside the At below. The feet, and the tail
        // in front view, are drawn outside it and keep their place.
        var (up, lean) = Bearing(at);
        // From the front the tail comes first and the body covers its root; from behind it is
        // drawn after the fur instead, and so lies on top.
        if (!IsSeenFromBehind) DrawTail(pen, sway);
        DrawFeet(pen, at);
        pen.At(0, up, 1, () =>
        {
            // A sneaking Grumo hides the thing behind his back, so it has to be drawn before ears
            // and fur.
            if (Mischief == Mischief.Sneak && Holds is not null) DrawThing(pen, Holds, -58, -44, 92, -14);
            DrawEars(pen);
            pen.Piece(() =>
            {
                pen.Fill(BodyOutline, Fur, 9);
                if (!IsSeenFromBehind) pen.Inlay(Shape.Blob(-22, -22, -14, -38, 3, -42, 20, -38, 27, -22, 16, -8, -10, -8), Light(Fur), BodyOutline, 4);
            });
            DrawForelock(pen);
            if (IsSeenFromBehind) DrawTail(pen, sway);
            else DrawFront(pen, at);
            if (Wears is not null) DrawThing(pen, Wears, 0, -100, 110);
            if (Mischief is Mischief.Sit) DrawSoles(pen);
            // The pattern takes in both Hold and Sit before the && applies, so neither pose draws
            // anything when Holds is null.
            if (Mischief is Mischief.Hold or Mischief.Sit && Holds is not null) DrawThing(pen, Holds, 2, -12, 74);
            if (Mischief == Mischief.Lift && Holds is not null) DrawThing(pen, Holds, 0, -128, 130);
            // Arms come last, so that they lie over whatever he holds or wears.
            DrawArms(pen, at);
        }, lean);
    }

    /// <summary>
    /// The head keeps its full-body coordinates, so the shared methods fit, and is moved down by
    /// 66: its outline from -117 to -30 lands at -51 to 36, round the origin.
    /// </summary>
    protected override void DrawFace(Pen pen, Moment at) => pen.At(0, 66, 1, () =>
    {
        DrawEars(pen);
        pen.Fill(Shape.Blob(-52, -62, -48, -92, -26, -112, 0, -117, 26, -112, 48, -92, 52, -62, 38, -38, 0, -30, -38, -38), Fur, 8);
        DrawForelock(pen);
        DrawFeatures(pen, at);
    });

    /// <summary>A pear of fur with tufts at the cheeks.</summary>
    static SKPath BodyOutline => Shape.Svg($"""
        M0 -117C36 -117 50 -92 50 -74L62 -66L52 -58L60 -48L50 -42
        C52 -16 32 -4 0 -4C-32 -4 -52 -16 -50 -42
        L-60 -48L-52 -58L-62 -66L-50 -74C-50 -92 -36 -117 0 -117Z
        """);

    void DrawFront(Pen pen, Moment at)
    {
        pen.Draw(Badge, 3, -23, 9, Mix(Fur, Cocoa, 0.25f));
        DrawFeatures(pen, at);
        if (FalseBeard) DrawFalseBeard(pen);
    }

    /// <summary>
    /// Cheer is tested before Temper, so a sad Grumo who cheers still laughs. Sad, Surprised and
    /// Angry take the common mouth, and the rest get the crooked smile with the tooth laid over it.
    /// </summary>
    void DrawFeatures(Pen pen, Moment at)
    {
        pen.Cheek(-27, -62, 8);
        pen.Cheek(34, -62, 8);
        // The face is centred on x 4, not 0, which puts the eyes at -13 and 21.
        foreach (int side in new[] { -1, 1 }) DrawEye(pen, at, 4 + side * 17, -80, side);
        pen.Fill(Shape.Oval(4, -67, 9, 7.5f), Coral, 3);
        if (Mischief == Mischief.Cheer)
        {
            DrawLaugh(pen);
            return;
        }
        if (Temper is Temper.Sad or Temper.Surprised or Temper.Angry)
        {
            pen.Mouth(4, Temper == Temper.Surprised ? -55 : -48, 24, Temper, 4);
            return;
        }
        pen.Stroke(Shape.Svg($"M-16 -55Q6 -42 28 -60"), Cocoa, 4);
        pen.Mark(Shape.Round(2, 10, -51, 20, -54, 17, -43), Milk);
    }

    static void DrawLaugh(Pen pen)
    {
        SKPath mouth = Shape.Svg($"M-20 -57Q4 -50 28 -57C28 -26 -20 -26 -20 -57Z");
        pen.Mark(mouth, Mix(Cocoa, Pomegranate, 0.25f));
        // The tongue's oval reaches down to y -24 but the mouth only to about -34, so the mouth's
        // outline goes along to bound it.
        pen.Mark(Shape.Oval(4, -32, 13, 8), Coral, mouth);
        pen.Mark(Shape.Round(2, 9, -58, 19, -58, 15, -46), Milk, mouth);
    }

    /// <summary>Big pale eyes under heavy lids; wide open when he laughs.</summary>
    void DrawEye(Pen pen, Moment at, float x, float y, int side)
    {
        if (at.Blink || Temper == Temper.Asleep)
        {
            pen.Stroke(Shape.Arc(x - 10, y, x, y + 9, x + 10, y), Cocoa, 4);
            return;
        }
        SKPath eye = Shape.Oval(x, y, 13, 14);
        // This oval is 2.5 larger each way than the eye and goes underneath, leaving a thin rim.
        pen.Mark(Shape.Oval(x, y, 15.5f, 16.5f), Pal.Line(Fur));
        pen.Mark(eye, Milk);
        pen.Mark(Shape.Oval(x + 3, y + 3, 6, 7.5f), Cocoa, eye);
        pen.Mark(Shape.Oval(x + 1, y, 2.4f, 2.8f), Milk, eye);
        if (Temper is Temper.Surprised || Mischief == Mischief.Cheer) return;
        // Heights of the lid's edge at the nose side and the outer side, measured from the eye's
        // centre, with positive lower. Angry gives 4 and -11, a slope down to the nose; Sad gives
        // -11 and 1, the other way.
        float inner = Temper switch { Temper.Angry => 4, Temper.Sad => -11, _ => -2 }, outer = Temper switch { Temper.Angry => -11, Temper.Sad => 1, _ => -5 };
        // Multiplying by side keeps inner next to the nose: the right eye at x 21 has its inner
        // corner at 3, the left one at -13 has it at 5.
        pen.Mark(Shape.Round(1, x - side * 18, y - 20, x + side * 18, y - 20, x + side * 18, y + outer, x - side * 18, y + inner), Shade(Fur), eye);
        pen.Stroke(Shape.Curve(x - side * 14, y + inner, x + side * 14, y + outer), Pal.Line(Fur), 4);
    }

    void DrawEars(Pen pen)
    {
        foreach (int side in new[] { -1, 1 })
            pen.Piece(() =>
            {
                pen.Fill(Shape.Blob(side * 34, -80, side * 42, -108, side * 72, -118, side * 74, -96, side * 56, -74), Fur, 5);
                if (!IsSeenFromBehind) pen.Mark(Shape.Blob(side * 44, -84, side * 50, -100, side * 66, -108, side * 66, -96, side * 54, -82), Rose);
            });
    }

    void DrawForelock(Pen pen) => pen.Fill(Shape.Svg($"M-14 -110C-16 -128 2 -144 22 -134C10 -132 10 -126 16 -122C24 -122 26 -116 22 -108Q4 -116 -14 -110Z"), Mix(Fur, Cocoa, 0.3f), 4);

    void DrawTail(Pen pen, float sway) => pen.Piece(() =>
    {
        // From behind the tail is drawn half as far out, with its tip at -35 instead of -70. Sway
        // moves only the outer points, so the root stays put and the tuft follows the tip.
        float side = IsSeenFromBehind ? 0.5f : 1;
        pen.Fill(Shape.Tube(Shape.Svg($"M{-20 * side} -20C{-66 * side} -6 {-82 * side + sway} -28 {-70 * side + sway} -48"), 9), Fur, 2);
        pen.Fill(Shape.Fluff(-70 * side + sway, -54, 12, 11, 6), Mix(Fur, Cocoa, 0.3f), 4);
    });
}
