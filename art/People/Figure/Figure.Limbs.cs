/*
 * Draws arms, hands and feet from the places a Pose gives. DrawArm asks Hand for the hand's final
 * place, works out shoulder and elbow, then draws a bare arm or a sleeve and puts the hand on top.
 * DrawFeet draws a shoe for each foot and, with bare legs, the leg above it. Wide stretches x
 * throughout, and pose.Bob moves shoulders, hands and hips but not the feet, so the figure can bob
 * while it stays on the ground.
 */
namespace Art;

public sealed partial record Figure
{
    const float SleeveEnd = 15.5f;                                    // so far from the middle of the hand

    /// <summary>A big head pushes raised hands outwards, so that they stay in sight.</summary>
    SKPoint Hand(Pose pose, bool right)
    {
        SKPoint hand = right ? pose.Right : pose.Left;
        // Only hands raised beside the head are moved, judged by the pose before Wide and Bob.
        // With HeadSize 1.4 the factor is 1.3, so x = 50 becomes 65 before Wide; a head smaller
        // than 1 draws the hand inwards.
        float room = hand.Y < -92 && MathF.Abs(hand.X) > 40 ? 1 + (HeadSize - 1) * 0.75f : 1;
        return new SKPoint(hand.X * Wide * room, hand.Y + pose.Bob);
    }

    /// <summary>
    /// Expects the hand as the pose has it, not the result of Hand, whose x is already stretched.
    /// </summary>
    static bool IsAtFace(SKPoint hand) => hand.Y < -92 && MathF.Abs(hand.X) < 40;

    void DrawHand(Pen pen, SKPoint at)
    {
        pen.Fill(Shape.Oval(at.X, at.Y, 9.4f, 9), Skin, 2.5f);
        if (Spots) DrawSpots(pen, at.X, at.Y, (-3, -2.5f, 2.8f), (3.5f, 3, 2.4f));
    }

    void DrawArm(Pen pen, Pose pose, bool right)
    {
        // Seen from the side, both shoulders are near the middle.
        float side = right ? 1 : -1, aside = MathF.Max(0, pose.Turn - 0.28f);
        // Up to a Turn of 0.28 the shoulders stand 20.5 from the middle; at 1 they stand 20.5 -
        // 0.72 * 21 = 5.38 from it, both times Wide.
        SKPoint shoulder = new((side * 20.5f - side * aside * 21) * Wide, Shoulders + 7 + pose.Bob), hand = Hand(pose, right);
        if (IsAtFace(right ? pose.Right : pose.Left))                 // bent: the elbow out and down, the hand up again
        {
            SKPoint bent = new(side * 35 * Wide, Shoulders + 42 + pose.Bob);
            SKPath upper = Shape.Limb(shoulder.X, shoulder.Y, (shoulder.X + bent.X) / 2 + side * 4, shoulder.Y + 10, bent.X, bent.Y, 20, 22);
            pen.Fill(upper, ShortSleeves ? Skin : Cloth, 5);
            // From here on the elbow serves as the shoulder, so the code below draws just the
            // forearm.
            shoulder = bent;
        }
        SKPoint reach = hand - shoulder;
        bool up = hand.Y < shoulder.Y + 8 && MathF.Abs(hand.X) > 40;
        // For the right arm, a shoulder at (20, -80) and a hand at (60, -120) give an elbow at
        // (57.2, -74.8): nearly all the way out, hardly up. Otherwise the elbow lies near the
        // middle, lowered by Sag once the reach is over 70.
        SKPoint elbow = up                                            // a raised arm goes out first and then up
            ? new(shoulder.X + reach.X * 0.78f + side * 6, shoulder.Y + reach.Y * 0.12f + 10)
            : new(shoulder.X + reach.X * 0.5f + side * 5, shoulder.Y + reach.Y * 0.5f + 2 + Sag(reach));
        pen.Piece(() =>
        {
            if (ShortSleeves || Wear == Wear.Armour) DrawBareArm(pen, shoulder, elbow, hand, side);
            else DrawSleeve(pen, shoulder, elbow, hand, up);
            DrawHand(pen, hand);
            bool empty = (right ? InRight : InLeft) is null;
            // The thumb points towards the head, and only on a raised hand that holds nothing.
            if (up && empty) pen.Fill(Shape.Oval(hand.X - side * 5, hand.Y - 7, 4.2f, 5.4f), Skin, 1.5f);      // a thumb
        });
    }

    /// <summary>An arm around somebody else is long, and soft.</summary>
    static float Sag(SKPoint reach) => MathF.Max(0, reach.Length - 70) * 0.5f;

    void DrawBareArm(Pen pen, SKPoint shoulder, SKPoint elbow, SKPoint hand, float side)
    {
        SKPoint reach = hand - shoulder;
        pen.Fill(Shape.Limb(shoulder.X, shoulder.Y, elbow.X, elbow.Y, hand.X, hand.Y, 17, 14), Skin, 4);
        if (Spots)
            foreach (var (t, aside) in new[] { (0.5f, 5f), (0.68f, -1f), (0.8f, 5f) })
                DrawSpots(pen, shoulder.X + reach.X * t, shoulder.Y + reach.Y * t, (side * aside, 0, 3.2f));
        SKPath sleeve = Shape.Limb(shoulder.X, shoulder.Y - 1, shoulder.X + reach.X * 0.15f + side * 3, shoulder.Y + reach.Y * 0.15f,
            shoulder.X + reach.X * 0.32f + side * 3, shoulder.Y + reach.Y * 0.32f, 23, 25);
        pen.Fill(sleeve, Wear == Wear.Armour ? Trim ?? Cloth : Cloth, 5);
    }

    void DrawSleeve(Pen pen, SKPoint shoulder, SKPoint elbow, SKPoint hand, bool up)
    {
        SKPoint reach = hand - shoulder;
        // The wrist stops SleeveEnd short of the hand: a reach of 62 gives part 0.75. The minimum
        // of 24 keeps the division defined when hand and shoulder coincide, and part positive.
        float length = MathF.Max(24, reach.Length), part = 1 - SleeveEnd / length;
        SKPoint wrist = new(shoulder.X + reach.X * part, shoulder.Y + reach.Y * part);
        // The sleeve ends at the wrist, so its bend is worked out again between shoulder and
        // wrist. A raised arm keeps the elbow from DrawArm.
        if (!up) elbow = new((shoulder.X + wrist.X) / 2 + MathF.Sign(shoulder.X) * 4, (shoulder.Y + wrist.Y) / 2 + Sag(reach));
        SKPath sleeve = Shape.Limb(shoulder.X, shoulder.Y, elbow.X, elbow.Y, wrist.X, wrist.Y, 21, 27);
        // The whole sleeve is painted in the trim colour first; the cloth laid over it below
        // leaves only the cuff showing.
        pen.Fill(sleeve, Trim ?? Cloth, 6);
        if (Trim is null) return;
        // The cuff is about 9 long: a length of 60.5 leaves 45 of sleeve, so t = 0.8. The clamp
        // stops it from taking over a short sleeve or vanishing on a long one.
        float t = up ? 0.9f : Math.Clamp(1 - 9 / (length - SleeveEnd), 0.6f, 0.92f), u = 1 - t;                // where the cuff begins
        SKPoint bend = new(float.Lerp(shoulder.X, elbow.X, t), float.Lerp(shoulder.Y, elbow.Y, t));
        // Cuts the quadratic curve shoulder, elbow, wrist at t: bend is the control point of the
        // first part and cuff its end, so the cloth follows the same bend as the sleeve.
        SKPoint cuff = new(u * u * shoulder.X + 2 * u * t * elbow.X + t * t * wrist.X, u * u * shoulder.Y + 2 * u * t * elbow.Y + t * t * wrist.Y);
        pen.Inlay(Shape.Limb(shoulder.X, shoulder.Y, bend.X, bend.Y, cuff.X, cuff.Y, 24, 29), Cloth, sleeve, 6);
    }

    void DrawFeet(Pen pen, Pose pose)
    {
        DrawFoot(pen, pose, pose.RightFoot);
        DrawFoot(pen, pose, pose.LeftFoot);
    }

    void DrawFoot(Pen pen, Pose pose, SKPoint foot)
    {
        // The hip moves to the middle as the figure turns: 0.9 of the foot's x up to a Turn of
        // about 0.29, 0.705 at 0.5, and 0.25 from 1 on.
        float x = foot.X * Wide, y = foot.Y, hip = x * float.Lerp(0.9f, 0.25f, Math.Clamp(pose.Turn * 1.4f - 0.4f, 0, 1));
        // From behind the shoe is symmetrical; otherwise its toe points right, whichever foot it
        // is.
        SKPath shoe = pose.Behind
            ? Shape.Blob(x - 11, y - 3, x - 10, y - 12, x, y - 14, x + 10, y - 12, x + 11, y - 3, x, y + 1)
            : Shape.Blob(x - 11, y - 3, x - 10, y - 12, x + 2, y - 14, x + 13, y - 9, x + 15, y - 2, x + 2, y + 1);
        pen.Piece(() =>
        {
            if (HasBareLegs)
                pen.Fill(Shape.Limb(hip, -50 + pose.Bob, (hip + x) / 2 + 3 * pose.Turn, -29 + y * 0.7f, x, y - 9, 18, 15), Legs ?? Skin, 4);
            pen.Fill(shoe, Boots ?? Skin, 3);
            // Leaves only this piece. The strokes below give a bare foot its sole and strap.
            if (Boots is not null) return;
            pen.Stroke(Shape.Curve(x - 10, y - 1.5f, x + (pose.Behind ? 10 : 13), y - 1.5f), Chestnut, 4.5f);
            pen.Stroke(pose.Behind ? Shape.Curve(x - 9, y - 8, x + 9, y - 8) : Shape.Curve(x + 4, y - 12, x + 7, y - 2), Chestnut, 4);
        });
    }
}
