/*
 * Draws two figures as one picture in which their hands really meet. DrawBody empties the hands of
 * both and picks a method by Touch; that method sets the distance, bends each pose with Reach and
 * paints the two in the order in which they overlap. A target for Reach is in the measure of the
 * one who reaches, so a point of the picture has to be shifted, and mirrored for whoever is drawn
 * with flip. Arms held back by LeftIsLater are painted afterwards, over the other body.
 */
namespace Art;

/// <summary>
/// Two people who touch each other, as one picture: <c>new Pair(Cast.Father, Cast.YoungerSon, Touch.Hug).View()</c>. Any two
/// of the cast fit together. The first stands on the left, carries or kneels. In a <see cref="LivingView"/> they walk along.
/// </summary>
public sealed record Pair(Figure First, Figure Second, Touch Touch) : Living
{
    internal override float RestSeconds => Touch == Touch.Hug ? 3 : 0;

    protected override void DrawBody(Pen pen, Moment at)
    {
        // The with expression in Free makes copies, so the figures of the record itself keep what
        // they hold.
        Figure first = Free(First), second = Free(Second);
        switch (Touch)
        {
            case Touch.Hug: DrawHug(pen, first, second, at); break;
            case Touch.Kneeling: DrawKneeling(pen, first, second, at); break;
            case Touch.OnTheBack: DrawOnTheBack(pen, first, second, at); break;
            case Touch.OnTheArm: DrawOnTheArm(pen, first, second, at); break;
            // Takes HandInHand, ArmInArm and HandOnShoulder, and would also take a new kind of
            // touch without complaint.
            default: DrawSideBySide(pen, first, second, at); break;
        }
    }

    /// <summary>With empty hands: they are needed now.</summary>
    static Figure Free(Figure figure) => figure with { InLeft = null, InRight = null, HeldBehind = false };

    static Look Eyes(Moment at) => at.Blink ? Look.Blink : Look.Open;

    /// <summary>How far two heads must stand apart so that both faces are seen.</summary>
    static float Apart(Figure first, Figure second)
    {
        float side = first.HeadRadius + second.HeadRadius, higher = 1.1f * (first.HeadHeight - second.HeadHeight);
        // By Pythagoras: the more the heads differ in height, the closer they may stand. Radii of
        // 30 and 30 give 60 at equal height; with higher = 55 the difference is 575, so the lower
        // limit 3600 / 3 applies and gives about 35. That limit also keeps the root from a
        // negative number.
        return MathF.Sqrt(MathF.Max(side * side / 3, side * side - higher * higher));
    }

    /// <summary>Both arms around each other, eyes shut for joy. They sway to and fro.</summary>
    static void DrawHug(Pen pen, Figure first, Figure second, Moment at)
    {
        float apart = Apart(first, second) + 17, sway = at.Swing(3);
        // Both poses are made as if the other stood to the right. One hand goes to 0.4 of the
        // distance, the other just past the partner's middle, onto the back. The smaller size sets
        // the height, so a tall one reaches down to a child.
        Pose Of(Figure one, Figure other) => one.Reach(one.Reach(Pose.Stand with { Turn = 0.35f, Tilt = 6, LeftIsLater = true }, new(apart * 0.4f, -70 * one.Size), true),
            new(apart + 2 * other.Size, -64 * MathF.Min(other.Size, one.Size)), false);
        Pose left = Of(first, second), right = Of(second, first);
        Figure glad = second with { Mood = second.Mood == Mood.Sad ? Mood.Happy : second.Mood };
        pen.At(0, 0, 1, () =>
        {
            void First(Action<Figure, Pose> draw) => pen.At(-apart / 2, 0, 1, () => draw(first, left));
            // The flip turns the second towards the first, which is why one formula serves both
            // poses.
            void Second(Action<Figure, Pose> draw) => pen.At(apart / 2, 0, 1, () => draw(glad, right), flip: true);
            First((who, pose) => who.Draw(pen, pose, Eyes(at)));
            Second((who, pose) => who.Draw(pen, pose, Look.Blink));
            // Only now, with both bodies painted, can the arms held back lie on top; those of the
            // first end up uppermost.
            Second((who, pose) => who.DrawLaterArms(pen, pose));
            First((who, pose) => who.DrawLaterArms(pen, pose));
        }, sway);
    }

    void DrawSideBySide(Pen pen, Figure first, Figure second, Moment at)
    {
        // Hand in hand they need room for the arms between them. The smaller size gives a height
        // for the hands that suits both.
        float apart = Touch == Touch.HandInHand ? first.HeadRadius + second.HeadRadius + 24 : Apart(first, second) + 4, low = MathF.Min(first.Size, second.Size);
        Pose Step(float later) => at.Moves ? Pose.Walk((at.Phase + later) % 1) : Pose.Stand;
        // The second walks half a cycle later, so they do not step in time.
        Pose left = Step(0), right = Step(0.5f);
        SKPoint hand = Touch switch                                   // of the first, as seen from the middle
        {
            Touch.HandInHand => new(first.HeadRadius - second.HeadRadius + at.Swing(3), -54 * low),
            Touch.ArmInArm => new(apart / 2 - 17 * second.Size, -76 * second.Size),
            _ => new(apart / 2 + 24 * second.Size, -86 * second.Size),
        };
        // The first stands at -apart / 2, so a point seen from the middle lies apart / 2 further
        // right for them; for the second it is the other way round.
        left = first.Reach(left, new(hand.X + apart / 2, hand.Y), true);
        if (Touch == Touch.HandInHand) right = second.Reach(right, new(hand.X - apart / 2 + 3, hand.Y), false);
        if (Touch == Touch.ArmInArm) right = right with { Left = new(4, -72) };
        pen.At(-apart / 2, 0, 1, () => first.Draw(pen, left, Eyes(at)));
        pen.At(apart / 2, 0, 1, () => second.Draw(pen, right, Eyes(at)));
        // The second has just been painted over this hand, so it is drawn once more on top.
        first.DrawHandAt(pen, hand);
    }

    static void DrawKneeling(Pen pen, Figure first, Figure second, Moment at)
    {
        float apart = first.HeadRadius + second.HeadRadius + 22;
        Pose knees = Pose.Kneel with { Tilt = 3, Lean = 0, Shift = default }, stands = Pose.Stand with { Turn = 0.5f, Tilt = 3 };
        // Half the distance is the middle of the picture for both, since the second is flipped.
        SKPoint hands = new(apart / 2, -66 * second.Size);
        knees = first.Reach(first.Reach(knees, hands, true), new(hands.X - 6, hands.Y + 12), false);
        stands = second.Reach(second.Reach(stands, hands, true), new(hands.X - 4, hands.Y + 10), false);
        pen.At(apart / 2, 0, 1, () => second.Draw(pen, stands, Eyes(at)), flip: true);
        pen.At(-apart / 2, 0, 1, () => first.Draw(pen, knees, Eyes(at)));
    }

    static void DrawOnTheBack(Pen pen, Figure first, Figure second, Moment at)
    {
        Pose walks = (at.Moves ? Pose.Walk(at.Phase) : Pose.Stand with { Turn = Pose.Aside }) with { Lean = 7, LeftIsLater = true };
        // Taking off the bob lets the rider move with every step. With both sizes 1 and no bob, up
        // is 60; a rider of size 0.5 sits at 67, to make up for shorter legs.
        float x = -47 * first.Size, up = 74 * first.Size - 14 * second.Size - walks.Bob * first.Size;
        walks = first.Reach(walks, new(-14 * first.Size, -52 * first.Size), false);
        // The target is the point (18, -84) on a carrier of size 1, minus the rider's own place.
        Pose holds = second.Reach(Pose.Stand with { Turn = 0.7f, Lean = 4, InAir = true, LeftIsLater = true }, new(-x + 18 * first.Size, up - 84 * first.Size), false);
        void Rider(Action draw) => pen.At(x, -up, 1, draw);
        // Four layers: rider, carrier, the rider's near leg and arms, and last the carrier's arm
        // that holds them.
        Rider(() => second.Draw(pen, holds, Eyes(at)));
        first.Draw(pen, walks, Eyes(at));
        Rider(() =>
        {
            second.DrawNearLeg(pen, new(-2, -34), new(24, -34), new(38, -8));
            second.DrawLaterArms(pen, holds);
        });
        first.DrawLaterArms(pen, walks);
    }

    static void DrawOnTheArm(Pen pen, Figure first, Figure second, Moment at)
    {
        Pose walks = (at.Moves ? Pose.Walk(at.Phase) : Pose.Stand) with { Tilt = -4 };
        float x = 0.95f * (first.HeadRadius + second.HeadRadius), up = 52 * first.Size - walks.Bob * first.Size;
        walks = first.Reach(walks, new(x, 9 - up), true);
        // The one carried is flipped, so x - 12 to their front is 12 right of the carrier's
        // middle, at shoulder height.
        Pose sits = second.Reach(Pose.Sit with { Turn = 0.2f, Tilt = 5, InAir = true }, new(x - 12, up - 84 * first.Size), true);
        first.Draw(pen, walks, Eyes(at));
        pen.At(x, -up, 1, () => second.Draw(pen, sits, Eyes(at), shadow: false), flip: true);
    }
}
