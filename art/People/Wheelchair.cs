/*
 * Draws a seated figure in a wheelchair, though the pose comes from one who stands. DrawBody
 * paints in layers: chair, upper body, bent legs, near wheel, and the arms last so that a hand can
 * lie on the wheel. While moving both hands push; at rest one waves.
 */
namespace Art;

/// <summary>Somebody who rolls along instead of walking, and waves where he has arrived: <c>new Wheelchair(Cast.Kiro).View()</c></summary>
public sealed record Wheelchair(Figure Person) : Living
{
    const float Hip = -38, Lift = 14;                                 // of somebody who stands; how much higher one sits

    protected override void DrawBody(Pen pen, Moment at)
    {
        Figure person = Person with { InLeft = null, InRight = null, HeldBehind = false };
        float push = at.Swing(9);
        Pose pose = Pose.Stand with
        {
            Left = new(-14 + push, -52),
            Right = at.Moves ? new(22 + push, -56) : Pose.Wave.Right,
            Lean = at.Moves ? 4 : 0,
            Turn = 0.5f,
            InAir = true,
            LeftIsLater = true,
        };
        pen.At(0, 0, person.Size, () => DrawChair(pen));
        pen.At(0, -Lift * person.Size, 1, () =>
        {
            // The box ends 12 below the hip, at -26 for size 1, and so cuts off the standing legs;
            // bent ones are drawn next.
            var aboveTheSeat = Shape.Box(-200, -400, 400, 400 + (Hip + 12) * person.Size, 0);
            pen.Inside(aboveTheSeat, () => person.Draw(pen, pose, at.Blink ? Look.Blink : Look.Open));
            foreach (float aside in new[] { 9f, 0 }) person.DrawNearLeg(pen, new(-12 + aside, Hip + 4), new(44 + aside, Hip + 2), new(44 + aside, 0));
        });
        // The inner move by 40 brings the hub to the turning point; without it the wheel would
        // swing around its foot.
        pen.At(-14 * person.Size, -37 * person.Size, 0.92f * person.Size, () => pen.At(0, 40, 1, () => Things.Wheel(pen)), at.Phase * 90);
        pen.At(0, -Lift * person.Size, 1, () => person.DrawLaterArms(pen, pose));
    }

    static void DrawChair(Pen pen)
    {
        pen.Shadow(6, 0, 62);
        pen.At(2, -3, 0.8f, () => Things.Wheel(pen));
        pen.At(30, 0, 0.28f, () => Things.Wheel(pen));
        pen.Fill(Shape.Tube(Shape.Svg($"M-52 -112H-38V-40H28L44 -10H64"), 8), Chestnut, 2);
        pen.Fill(Shape.Box(-46, -102, 15, 56, 6), Lake, 4);
    }
}
