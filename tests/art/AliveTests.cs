/*
 * Draws figures in many poses and patches of ground, and judges them by size and by colour. The
 * first test gathers pairs, beasts, riders and others in one array and measures each picture of
 * their movement and their standing. The second paints the same ground whole and in two halves,
 * and compares colours along the seam with Distance.
 */
using Art;
using SkiaSharp;

namespace Kelmo.Tests.Drawings;

public sealed class AliveTests
{
    /// <summary>Poses are put together anew for each two: a slip shows only when they are drawn.</summary>
    [Fact]
    public void Whoever_is_together_can_be_drawn_standing_and_moving()
    {
        // Each with makes a changed copy, so the shared animals stay as they are for other tests.
        Living[] all =
        [
            .. from touch in Enum.GetValues<Touch>() from second in new[] { Cast.Kiro, Cast.Goliath, Cast.BabyJesus } select new Pair(Cast.Father, second, touch),
            .. from doing in Enum.GetValues<Doing>() from beast in new[] { Animals.Sheep, Animals.Camel, Animals.Elephant } select beast with { Does = doing },
            .. from mount in new Animal[] { Animals.Donkey, Animals.Ostrich, Animals.Whale, Animals.Snail } select new Rider(mount, Cast.Nuva),
            .. from job in Enum.GetValues<Mischief>() select Animals.Grumo with { Mischief = job, Holds = Things.Crate, Wears = Things.Crown },
            new Bearer(Cast.Shepherd, Animals.LostLamb),
        ];
        // The sizes are taken in parallel, and each keeps its figure beside it, so that a failure
        // tells whose picture it was.
        Assert.All(all.AsParallel().SelectMany(one => one.Movement.Append(one.Standing).Select(picture => (one, picture.Size))), it =>
        {
            Assert.InRange(it.Size.X, 50, 500);
            Assert.InRange(it.Size.Y, 50, 500);
        });
    }

    /// <summary>The rim of a patch bends; where the next picture begins it must go on at the same height.</summary>
    [Fact]
    public void Ground_painted_in_two_stretches_looks_as_if_painted_in_one()
    {
        // Patches meet at the seam between columns 3 and 4: in row 1 there is mud at (3, 1), as 3
        // * 1 % 7 is 3, and sand at (4, 1), as 4 + 1 is 5.
        static Soil SoilAt(int x, int y) => y > 3 ? Soil.Water : (x + y) % 5 == 0 ? Soil.Sand : x * y % 7 == 3 ? Soil.Mud : Soil.Grass;
        const int Cell = (int)Above.Cell, Columns = 4, Rows = 6;
        Picture whole = Above.Ground(2 * Columns, Rows, SoilAt), left = Above.Ground(Columns, Rows, SoilAt), right = Above.Ground(Columns, Rows, SoilAt, left: Columns);
        int differing = 0, width = Columns * Cell, height = Rows * Cell;
        // Pictures have their origin in the middle. The seam is at 0 in the whole, at width / 2 in
        // the left part and at -width / 2 in the right, and colours are compared three units to
        // either side of it.
        for (int y = 2; y < height - 2; y++)
            foreach (var (part, x, inWhole) in new[] { (left, width / 2 - 3, -3), (right, 3 - width / 2, 3) })
                if (Distance(part.ColourAt(x, y - height / 2), whole.ColourAt(inWhole, y - height / 2)) > 60) differing++;
        // About two points are compared for each unit of height, so some one in eighty may differ.
        Assert.InRange(differing, 0, height / 40);                    // the grain of the paper begins anew
    }

    /// <summary>
    /// The sum over three channels, from 0 for equal colours to 765 for black and white; alpha is
    /// left out.
    /// </summary>
    static int Distance(SKColor a, SKColor b) => Math.Abs(a.Red - b.Red) + Math.Abs(a.Green - b.Green) + Math.Abs(a.Blue - b.Blue);
}
