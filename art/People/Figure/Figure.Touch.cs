namespace Art;

// What a figure needs so that somebody else can stand within its arms.
public sealed partial record Figure
{
    /// <summary>Half the width of the head.</summary>
    internal float HeadRadius => 38 * HeadSize * Size;

    /// <summary>The height of the head's middle over the ground.</summary>
    internal float HeadHeight => (34 - Shoulders + 36 * (HeadSize - 1)) * Size;

    /// <summary>The pose with a hand at this place, with y downwards as seen from the feet.</summary>
    internal Pose Reach(Pose pose, SKPoint place, bool right)
    {
        SKPoint hand = SKMatrix.CreateRotationDegrees(-pose.Lean).MapPoint(new SKPoint(place.X / Size - pose.Shift.X, place.Y / Size - pose.Shift.Y));
        hand = new(hand.X / Wide, hand.Y - pose.Bob);
        return right ? pose with { Right = hand } : pose with { Left = hand };
    }

    /// <summary>The arms that were left out.</summary>
    internal void DrawLaterArms(Pen pen, Pose pose) => pen.At(pose.Shift.X * Size, pose.Shift.Y * Size, Size, () =>
    {
        if (pose.RightIsLater) DrawArm(pen, pose, true);
        if (pose.LeftIsLater) DrawArm(pen, pose, false);
    }, pose.Lean);

    /// <summary>A hand alone, where it comes out behind somebody else.</summary>
    internal void DrawHandAt(Pen pen, SKPoint place) => pen.At(place.X, place.Y, Size, () => DrawHand(pen, default));

    /// <summary>A leg around somebody's waist, from the hip to the foot, as seen from the feet.</summary>
    internal void DrawNearLeg(Pen pen, SKPoint hip, SKPoint knee, SKPoint foot) => pen.At(0, 0, Size, () => pen.Piece(() =>
    {
        pen.Fill(Shape.Limb(hip.X, hip.Y, knee.X, knee.Y, foot.X, foot.Y - 8, 24, 17), HasBareLegs ? Legs ?? Skin : Cloth, 4);
        pen.Fill(Shape.Blob(foot.X - 10, foot.Y - 4, foot.X - 8, foot.Y - 12, foot.X + 4, foot.Y - 12, foot.X + 14, foot.Y - 6, foot.X + 12, foot.Y + 2, foot.X, foot.Y + 3), Boots ?? Skin, 3);
        if (Boots is null) pen.Stroke(Shape.Curve(foot.X - 8, foot.Y + 2, foot.X + 12, foot.Y + 2), Chestnut, 4);
    }));
}
