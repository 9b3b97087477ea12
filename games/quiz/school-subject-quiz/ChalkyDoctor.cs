/*
 * Shows the doctor, who cheers at a right answer, gets a puff of chalk for a wrong one, and idles
 * again after 1.6 seconds either way.
 */
namespace Kelmo.Games.Marnova;

/// <summary>Doctor Ravevod beside his window. Each wrong answer leaves more chalk on his face.</summary>
sealed class ChalkyDoctor : Person
{
    /// <summary>
    /// Taken in this order, one for each wrong answer; after the fifth no more chalk is added.
    /// </summary>
    static readonly (float X, float Y, float Degrees)[] spots = [(-8, 128, 0), (-38, 118, 30), (20, 150, -20), (26, 116, 10), (-22, 154, 50)];

    static readonly Picture chalk = Pen.Draw(pen =>
    {
        pen.Mark(Shape.Fluff(0, 0, 12, 8, 7), Clear(Milk, 0.95f));
        foreach (var (x, y) in new[] { (-15f, -7f), (14f, -10f), (16f, 6f) }) pen.Mark(Shape.Oval(x, y, 2.5f, 2.5f), Clear(Milk, 0.9f));
    });

    /// <summary>
    /// Counts the puffs so far, and so is the index of the next spot.
    /// </summary>
    int wrong;

    public ChalkyDoctor() : base(Pictures.Doctor, at: (-524, -206), scale: 1.9f, also: [Gesture.Cheer], name: "Doctor") { }

    public void React(bool isRight)
    {
        if (isRight) View.Do(Gesture.Cheer);
        else if (wrong < spots.Length)
        {
            var (x, y, degrees) = spots[wrong++];
            Add(new Prop(chalk, at: (x, y), name: "Chalk") { Angle = degrees });
        }
        this.Later(1.6f, () => View.Do(Gesture.Idle));
    }
}
