/*
 * Paints plants close to the viewer, as static Front values made of several swaying parts. The
 * upper half chooses place, size, colour and sway; the methods below build a stalk from those
 * numbers and put blades, leaves, grains or thorns along it. Several of them have a local At that
 * turns a share of the way, 0 at the root and 1 at the tip, into a point, so that stem and growth
 * follow one curve. Scatter comes from the loop index and not from chance, because a Part draws
 * its picture once for the left and once more for the right.
 */
namespace Art;

public sealed partial class Front
{
    /// <summary>
    /// Later parts lie over earlier ones when Draw paints the whole. The palm's fronds share one
    /// root at (-30, -40) and fan out at 74, 8 and 41 degrees, with the middle one last and so on
    /// top. The ferns use negative angles, since they grow upwards from the lower edge.
    /// </summary>
    public static readonly Front
        Reeds = new(false,
            new Part(36, 30, pen => Reed(pen, 560, 60, Near(Cypress)), 1.3f), new Part(200, 40, pen => Reed(pen, 330, 70, Near(Cypress, 0.42f)), 1.7f),
            new Part(-16, 30, pen => Reed(pen, 430, 20, Near(Olive, 0.45f)), 1.5f), new Part(124, 36, pen => Reed(pen, 450, 96, Near(Olive, 0.36f)), 1.6f)),

        /// <summary>Leaves of a palm that stands beside the picture.</summary>
        PalmCrown = new(true,
            new Part(-30, -40, pen => Frond(pen, 470, 74, Near(Cypress, 0.5f), 22), 1.2f), new Part(-30, -40, pen => Frond(pen, 560, 8, Near(Cypress, 0.4f), 24), 1),
            new Part(-30, -40, pen => Frond(pen, 520, 41, Near(Olive, 0.36f), 26), 1.4f)),

        VineLeaves = new(true,
            new Part(-20, -14, pen => VineBranch(pen, 520, 130), 0.8f), new Part(60, -20, pen => Grapes(pen, 150), 1.8f), new Part(-10, -20, pen => VineBranch(pen, 240, 330), 1.2f)),

        Wheat = new(false,
            new Part(30, 40, pen => Ear(pen, 440, 40, Near(Straw, 0.3f)), 1.8f), new Part(196, 40, pen => Ear(pen, 270, 60, Near(Straw, 0.2f)), 2.2f),
            new Part(-30, 40, pen => Ear(pen, 350, 16, Near(Apricot, 0.42f)), 1.9f), new Part(92, 40, pen => Ear(pen, 380, 74, Near(Apricot, 0.36f)), 2),
            new Part(150, 40, pen => Ear(pen, 320, 40, Near(Straw, 0.26f)), 2.1f), new Part(256, 40, pen => Ear(pen, 190, 66, Near(Apricot, 0.34f)), 2.2f)),

        Ferns = new(false,
            new Part(-20, 30, pen => Frond(pen, 430, -74, Near(Cypress, 0.5f), 14), 1.3f), new Part(0, 40, pen => Frond(pen, 380, -22, Near(Cypress, 0.38f), 14), 1.5f),
            new Part(-10, 30, pen => Frond(pen, 450, -48, Near(Olive, 0.36f), 14), 1.4f)),

        Thorns = new(false,
            new Part(-40, 40, pen => Bramble(pen, 400, 340, Near(Chestnut, 0.5f)), 0.8f), new Part(-30, 50, pen => Bramble(pen, 430, 180, Near(Chestnut, 0.34f)), 1)),

        /// <summary>As high as the screen, with a branch.</summary>
        Trunk = new(false,
            new Part(40, 10, DrawTrunk), new Part(120, -640, pen => Leaves(pen, 260, 150, Near(Cypress, 0.42f)), 1.2f), new Part(-40, -680, pen => Leaves(pen, 330, 120, Near(Olive, 0.45f)), 0.9f));

    static void Reed(Pen pen, float height, float lean, SKColor colour)
    {
        // Both sides of a blade start 15 from x at the foot and meet in one point, tip to the side
        // and high above the ground.
        void Blade(float x, float tip, float high, SKColor tone) =>
            pen.Mark(Shape.Svg($"M{x - 15} 20C{x - 20} {-high * 0.5f} {x + tip * 0.2f} {-high * 0.8f} {x + tip} {-high}C{x + tip * 0.6f} {-high * 0.66f} {x + 14} {-high * 0.4f} {x + 15} 20Z"), tone);
        // The rear blade leans against the stem and comes before it: a lean of 60 puts its tip at
        // -94. The front blade below leans with the stem, to 120, and is drawn last.
        Blade(-14, -lean * 0.9f - 40, height * 0.66f, Mix(colour, Night, 0.2f));
        Body(pen, Shape.Limb(0, 20, 0, -height * 0.5f, lean, -height, 17, 9), colour, 5);
        // The head follows the last part of the stem, from 0.83 of its height to the top, and
        // grows thicker with it: 42 for a reed of 560.
        SKPath head = Shape.Tube(Shape.Curve(lean * 0.74f, -height * 0.83f, lean * 0.88f, -height * 0.92f, lean, -height), height * 0.075f);
        Body(pen, head, Near(Chestnut, 0.34f), 9);
        Blade(10, lean * 1.5f + 30, height * 0.74f, Mix(colour, Olive, 0.12f));
    }

    /// <summary>A feathered leaf that bends down at its tip. The angle is that of its way, 0 to the right and 90 down.</summary>
    static void Frond(Pen pen, float length, float degrees, SKColor colour, float bend) => pen.At(0, 0, 1, () =>
    {
        // The frond is built lying to the right, and pen.At turns it by degrees afterwards. The
        // sine lifts its middle by 16 hundredths of the length, and bend is the drop of the tip in
        // hundredths: for 470 and 22 the tip lies at (470, 103) and the middle at about (235,
        // -49).
        SKPoint At(float t) => new(length * t, -length * 0.16f * MathF.Sin(t * MathF.PI) + length * bend / 100 * t * t);
        const int Count = 13;
        SKPath leaf = Shape.Tube(Shape.Curve([.. Enumerable.Range(0, 7).SelectMany(i => new[] { At(i / 6f).X, At(i / 6f).Y })]), length * 0.026f);
        SKPath Feather(int i, int side)
        {
            // Feathers sit from t = 0.1 to about 0.96, clear of root and tip, and are longest near
            // t = 0.41. The sine's argument must stay between 0 and pi, because Pow with a broken
            // exponent gives NaN for a negative base.
            float t = (i + 1.4f) / (Count + 1), long_ = length * 0.36f * MathF.Pow(MathF.Sin((0.16f + 0.82f * t) * MathF.PI), 0.7f), wide = length * 0.034f;
            SKPoint from = At(t);
            // Feathers stand off by 62 degrees near the root and by 28 towards the tip. The last
            // term is in radians and turns both sides along with the drooping rib.
            float turn = side * (62 - 34 * t) * MathF.PI / 180 + 0.25f * t;
            SKPoint along = new(MathF.Cos(turn), MathF.Sin(turn)), across = new(-along.Y * wide, along.X * wide);
            SKPoint tip = new(from.X + along.X * long_, from.Y + along.Y * long_ + long_ * 0.12f), middle = new(from.X + along.X * long_ * 0.45f, from.Y + along.Y * long_ * 0.45f);
            // Two curves from root to tip and back. A quadratic curve passes only halfway to its
            // control point, so the feather is about wide across, not twice that.
            return Shape.Build(b =>
            {
                b.MoveTo(from);
                b.QuadTo(middle + across, tip);
                b.QuadTo(middle - across, from);
                b.Close();
            });
        }
        // The lower, darker row goes first, then the upper one, then the rib, which covers the
        // roots of both.
        for (int i = 0; i < Count; i++) pen.Mark(Feather(i, 1), Mix(colour, Night, 0.22f));
        for (int i = 0; i < Count; i++) pen.Mark(Feather(i, -1), colour);
        pen.Mark(leaf, Mix(colour, Olive, 0.2f));
    }, degrees);

    static void VineBranch(Pen pen, float x, float y)
    {
        pen.Stroke(Shape.Curve(0, 0, x * 0.4f, y * 0.3f, x * 0.75f, y * 0.9f, x, y), Near(Chestnut, 0.4f), 15);
        for (int i = 0; i < 7; i++)
        {
            float t = (i + 0.3f) / 7, size = 74 - i * 5;
            // The leaves keep near the stem by t and t squared, and step to either side of it in
            // turn. The angle stays between -40 and 39: the first four leaves get -40, 7, -26 and
            // 21.
            pen.At(x * t + (i % 2 == 0 ? -16 : 22), y * t * t + (i % 2 == 0 ? 34 : -4), 1, () => VineLeaf(pen, size, Near(i % 3 == 0 ? Cypress : Olive, 0.36f + i % 2 * 0.1f)), i * 47 % 80 - 40);
        }
    }

    static void VineLeaf(Pen pen, float size, SKColor colour)
    {
        SKPath leaf = Shape.Star(0, 0, size, 0.62f, 5, 0.2f);
        Body(pen, leaf, colour, size * 0.12f);
        for (int i = 0; i < 5; i++)
        {
            // Five veins, 72 degrees apart, the first pointing straight up. They end at 0.66 of
            // the size.
            float angle = i * MathF.Tau / 5 - MathF.PI / 2;
            pen.Stroke(Shape.Curve(0, 0, size * 0.66f * MathF.Cos(angle), size * 0.66f * MathF.Sin(angle)), Mix(colour, Night, 0.24f), 4.5f, leaf);
        }
    }

    static void Grapes(Pen pen, float length)
    {
        pen.Stroke(Shape.Curve(0, 0, 8, length * 0.5f, 4, length), Near(Chestnut, 0.4f), 9);
        for (int row = 0; row < 5; row++)
            for (int i = 0; i < 5 - row; i++) Body(pen, Shape.Oval(4 + (i - (4 - row) / 2f) * 36, length + row * 32, 21, 21), Near(Plum, 0.3f + (i + row) % 2 * 0.12f), 6);
        pen.At(-14, length - 26, 1, () => VineLeaf(pen, 52, Near(Olive, 0.4f)), 20);
    }

    static void Ear(Pen pen, float height, float lean, SKColor colour)
    {
        pen.Mark(Shape.Svg($"M-8 10C-20 {-height * 0.3f} -40 {-height * 0.44f} -74 {-height * 0.5f}C-30 {-height * 0.5f} 0 {-height * 0.3f} 8 10Z"), Mix(colour, Night, 0.2f));
        SKPoint At(float t) => new(lean * t * t, -height * t);
        pen.Stroke(Shape.Curve(0, 10, At(0.4f).X, At(0.4f).Y, At(0.75f).X, At(0.75f).Y, At(1).X, At(1).Y), Mix(colour, Night, 0.12f), 9);
        float grain = 15;
        for (int i = 0; i < 7; i++)
        {
            // The step shrinks as the stalk grows, so that grains keep nearly the same distance:
            // about 14.5 for a height of 440 and 13 for 190. On low stalks t passes 1, and At then
            // carries the ear on beyond the end of the stalk.
            float t = 0.7f + i * 0.048f * 330 / (height + 40), turn = lean * 0.16f;
            foreach (int side in new[] { -1, 1 })
                pen.At(At(t).X, At(t).Y, 1, () =>
                {
                    pen.Stroke(Shape.Curve(side * 12, -10, side * 34, -78), Mix(colour, Night, 0.1f), 3.6f);
                    pen.Mark(Shape.Svg($"M0 4C{side * grain * 1.5f} 0 {side * grain * 1.7f} -20 {side * grain} -34C{side * 2} -28 {side * -3} -12 0 4Z"),
                        side < 0 ? Mix(colour, Light(colour), 0.35f) : colour);
                }, turn);
        }
    }

    static void Bramble(Pen pen, float x, float height, SKColor colour)
    {
        // An arch: highest at t = 0.63, then down again to about 0.6 of the height at the far end.
        SKPoint At(float t) => new(x * t, -height * MathF.Sin(t * 2.5f));
        SKPath stem = Shape.Tube(Shape.Curve([.. Enumerable.Range(0, 9).SelectMany(i => new[] { At(i / 8f).X, At(i / 8f).Y })]), 24);
        for (int i = 1; i < 12; i++)
        {
            // A second point slightly further on gives the direction of the stem here, so a thorn
            // can stand across it. Every other thorn is turned by 180 degrees to the opposite
            // side.
            SKPoint from = At(i / 12f), ahead = At(i / 12f + 0.02f);
            float turn = MathF.Atan2(ahead.Y - from.Y, ahead.X - from.X) * 180 / MathF.PI;
            pen.At(from.X, from.Y, 1, () => pen.Mark(Shape.Round(4, -15, -8, 20, -46, 13, -8), colour), turn + (i % 2 == 0 ? 180 : 0));
        }
        // The stem comes after the thorns and hides their bases, which lie only 8 from its middle.
        Body(pen, stem, colour, 6);
        foreach (var (t, turn) in new[] { (0.3f, -60f), (0.52f, 30f), (0.72f, -10f) })
            pen.At(At(t).X, At(t).Y - 20, 1, () => Leaf(pen, 78, Near(Cypress, 0.46f)), turn);
    }

    static void Leaf(Pen pen, float length, SKColor colour)
    {
        // The stalk is at (0, 0) and the tip at (length, 0), so callers place a leaf by its stalk
        // and turn it around that point.
        SKPath leaf = Shape.Svg($"M0 0C{length * 0.2f} {-length * 0.42f} {length * 0.7f} {-length * 0.4f} {length} 0C{length * 0.7f} {length * 0.3f} {length * 0.2f} {length * 0.32f} 0 0Z");
        Body(pen, leaf, colour, length * 0.08f);
        pen.Stroke(Shape.Curve(0, 0, length * 0.8f, -2), Mix(colour, Night, 0.24f), 4, leaf);
    }

    static void Leaves(Pen pen, float x, float y, SKColor colour)
    {
        pen.Stroke(Shape.Curve(-60, 0, x * 0.5f, y * 0.2f, x, y), Near(Chestnut, 0.42f), 13);
        // Leaves shrink from 110 to 86. Even ones point down from 66 degrees and odd ones start at
        // -13, and both angles close in on each other towards the tip.
        for (int i = 0; i < 9; i++)
            pen.At(x * i / 9f, y * i * i / 90f, 1, () => Leaf(pen, 110 - i * 3, i % 2 == 0 ? colour : Mix(colour, Olive, 0.16f)), i % 2 == 0 ? 66 - i * 3 : -18 + i * 5);
    }

    static void DrawTrunk(Pen pen)
    {
        SKColor bark = Near(Chestnut, 0.36f);
        // The foot spreads to 190 on both sides and goes 20 below the base line, so that the edge
        // of the screen cuts it.
        SKPath trunk = Shape.Svg($"M-190 20C-120 -20 -104 -110 -100 -230C-98 -420 -104 -560 -120 -760H92C74 -560 70 -400 78 -240C84 -120 110 -30 190 20Z");
        Body(pen, trunk, bark, 26);
        foreach (var (x, y, length) in new[] { (-60f, -700f, 180f), (20f, -640f, 230f), (-30f, -450f, 200f), (44f, -330f, 170f), (-66f, -250f, 150f), (0f, -170f, 130f) })
            pen.Stroke(Shape.Curve(x, y, x + 9, y + length * 0.5f, x - 4, y + length), Mix(bark, Night, 0.3f), 9, trunk);
        pen.Mark(Shape.Oval(-14, -520, 26, 36), Mix(bark, Night, 0.4f));
    }
}
