/*
 * Draws the face for a pose, a momentary look and a mood. DrawFace turns the pose into slide, a
 * sideways shift shared by the features, and near, which narrows their spacing, then paints from
 * the mask up to the glasses. Sleep or blindness keeps the eyes shut whatever the look, and
 * surprise keeps its round mouth even while talking. Offsets are measured from the head's middle,
 * with y growing downward.
 */
namespace Art;

public sealed partial record Figure
{
    /// <summary>
    /// Distance of one eye from the middle, so the pair stands 31 apart before near is applied.
    /// </summary>
    const float BetweenEyes = 15.5f;

    static readonly SKColor mouth = Mix(Cocoa, Pomegranate, 0.25f);

    /// <summary>
    /// A moustache alone doesn't count, because it leaves the mouth on bare skin.
    /// </summary>
    bool HasBeard => Beard is not (Beard.None or Beard.Moustache);

    SKColor Brows => HairColour == Silver ? Mix(Silver, Chestnut, 0.35f) : Mix(HairColour, Cocoa, 0.35f);

    void DrawFace(Pen pen, Pose pose, Look look)
    {
        // At Turn 1, near is 1 - 0.22 * 0.72, about 0.84; up to Turn 0.28 it stays 1.
        float slide = Slide(pose), near = 1 - 0.22f * MathF.Max(0, pose.Turn - 0.28f);          // turned aside, the eyes come closer
        if (Mask is SKColor mask) pen.Mark(Shape.Svg($"M-31 -5Q0 -18 31 -5Q31 14 16 14Q0 4 -16 14Q-31 14 -31 -5Z").Move(slide, 0), mask, Skull);
        foreach (int side in new[] { -1, 1 })
        {
            float x = side * BetweenEyes * near + slide;
            if (look == Look.Blink || Mood == Mood.Asleep || IsBlind) pen.Stroke(Shape.Arc(x - 7, 1, x, 9, x + 7, 1), Cocoa, 4);
            else DrawEye(pen, x, side, side > 0 ? near : 1);
            DrawBrow(pen, x + side, side);
        }
        // The nose slides 1.35 times as far as the eyes, which makes the head seem round.
        pen.Mark(Shape.Oval(slide * 1.35f, 10, 5.6f, 4.6f), Mix(Shade(Skin), Coral, 0.25f));
        if (Spots) DrawSpots(pen, slide, 0, (-29, 3, 5.5f), (-20, 13.5f, 4.2f), (-26, -10, 3.6f), (0, -6, 4.2f), (19, 13.5f, 4), (27, 4, 4.4f), (28, -9, 3.4f));
        if (Beard == Beard.Moustache) DrawMoustache(pen, slide);
        DrawMouth(pen, slide, look);
        if (Glasses) DrawGlasses(pen, slide, near);
    }

    /// <summary>Pale ones with a rim, all over: red ones on the cheeks look like good health.</summary>
    void DrawSpots(Pen pen, float x, float y, params (float X, float Y, float Radius)[] spots)
    {
        foreach (var (right, down, radius) in spots)
        {
            pen.Mark(Shape.Oval(x + right, y + down, radius + 1.2f, radius + 1), Mix(Skin, Shade(Skin), 0.8f));
            pen.Mark(Shape.Oval(x + right, y + down, radius, radius * 0.9f), Mix(Milk, Rose, 0.3f));
        }
    }

    void DrawEye(Pen pen, float x, int side, float narrow)
    {
        if (Lashes) pen.Stroke(Shape.Curve(x + side * 3.5f, -4.5f, x + side * 9.5f, -7.5f), Cocoa, 3.4f);
        pen.Mark(Shape.Oval(x, 1, 6.1f * narrow, Mood == Mood.Surprised ? 9.4f : 8.4f), Cocoa);
        // The glint follows the pen's light: a Light.X of 1 puts it 2.3 to the right.
        pen.Mark(Shape.Oval(x + pen.Light.X * 2.3f, 1 + pen.Light.Y * 4.6f, 2.5f, 2.9f), Milk);
    }

    void DrawBrow(Pen pen, float x, int side)
    {
        // Larger numbers are lower. Angry puts the inner end at 5 - 14.5 = -9.5 and the outer at
        // -16.5, slanting down to the nose. Sly changes only the brow on the right; the left one
        // falls to the default.
        var (inner, outer) = Mood switch
        {
            Mood.Angry => (5f, -2f),
            Mood.Sad => (-4.5f, 2.5f),
            Mood.Sly when side > 0 => (4f, -2f),
            Mood.Surprised => (-5f, -5f),
            _ => (0f, 1f),
        };
        SKPath brow = Shape.Arc(x - side * 7.5f, inner - 14.5f, x, (inner + outer) / 2 - 19.5f, x + side * 7.5f, outer - 14.5f);
        pen.Stroke(brow, Brows, Old ? 6 : 4.4f);
    }

    void DrawMouth(Pen pen, float x, Look look)
    {
        // Any beard, moustache included, pushes the mouth down by 2.5.
        float y = Beard == Beard.None ? 20 : 22.5f;
        if (Mood == Mood.Surprised) pen.Mark(Shape.Oval(x, y + 3, 5.5f, 7), mouth);
        else if (look == Look.Talk || Mood == Mood.Laugh) DrawOpenMouth(pen, x, y, look == Look.Talk && Mood != Mood.Laugh ? 8 : 10, isGlad: Mood is not (Mood.Sad or Mood.Angry));
        else DrawClosedMouth(pen, x, y);
    }

    /// <summary>Who isn't glad doesn't smile while he talks either.</summary>
    static void DrawOpenMouth(Pen pen, float x, float y, float half, bool isGlad)
    {
        SKPath open = (isGlad
            ? Shape.Svg($"M{-half} -1Q0 2 {half} -1Q{half * 0.8f} 10 0 10Q{half * -0.8f} 10 {-half} -1Z")
            : Shape.Svg($"M{-half} 9Q{half * -0.8f} -1 0 -1Q{half * 0.8f} -1 {half} 9Q0 6 {-half} 9Z")).Move(x, y);
        pen.Mark(open, mouth);
        pen.Mark(Shape.Oval(x, y + 10, half * 0.7f, 4), Coral, open);
    }

    void DrawClosedMouth(Pen pen, float x, float y)
    {
        // Positive bend drops the middle below the corners, a smile; negative raises it. Sad at y
        // = 20 has corners at 23 and the middle at 14, and Sly lifts the right corner by 3.
        float bend = Mood switch { Mood.Sad => -9, Mood.Angry => -6, Mood.Calm => 6, Mood.Asleep => 4, _ => 11 };
        float half = Mood == Mood.Calm ? 7 : 9.5f, left = bend < 0 ? y + 3 : y, right = Mood == Mood.Sly ? left - 3 : left;
        pen.Stroke(Shape.Arc(x - half, left, x, left + bend, x + half, right), HasBeard && pen.Colouring is null ? Mix(Milk, Rose, 0.7f) : Cocoa, 4);       // a page to colour has dark lines only
    }

    void DrawMoustache(Pen pen, float x) => pen.Mark(Shape.Svg($"""
        M{x} 13.5C{x - 8} 11 {x - 18} 14 {x - 22} 22C{x - 12} 22 {x - 6} 22 {x} 18
        C{x + 6} 22 {x + 12} 22 {x + 22} 22C{x + 18} 14 {x + 8} 11 {x} 13.5Z
        """), HairColour);

    static void DrawGlasses(Pen pen, float slide, float near)
    {
        // Lenses use the same centres as the eyes, so they stay on them as the head turns.
        foreach (int side in new[] { -1, 1 })
        {
            SKPath lens = Shape.Oval(side * BetweenEyes * near + slide, 1, 12.5f * near, 12.5f);
            pen.Mark(lens, Clear(Sky, 0.28f));
            pen.Stroke(lens, Plum, 4);
        }
        pen.Stroke(Shape.Curve(slide - 3, 0, slide, -1.5f, slide + 3, 0), Plum, 4);
    }
}
