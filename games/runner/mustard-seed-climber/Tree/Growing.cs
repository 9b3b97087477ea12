/*
 * Draws the wood, leaves and flowers of the tree as pictures that are made once, when the class is
 * first used. TrunkOf and Branch draw the tall pieces, Branch with the help of Leaf and Flower.
 * Both let a piece start and end at the same x and reach a little over its height, so that copies
 * stacked above each other join without a gap.
 */
namespace Kelmo.Games.GraoMostarda1;

/// <summary>The tree's wood and leaves. Each piece fits above itself.</summary>
static class Growing
{
    /// <summary>
    /// At Tree.Pixel, 720 makes 10 units and 770.4 makes 10.7. Overlap is added at both ends, so
    /// pieces set one height apart cover each other by 6.
    /// </summary>
    const float TrunkHeight = 720, BranchHeight = 770.4f, Overlap = 3;

    /// <summary>Green ones, so that they are told from the trunk.</summary>
    static readonly SKColor wood = Mix(Meadow, Olive, 0.55f);

    /// <summary>
    /// Static fields are filled in the order they are written, so the colours have to stand above
    /// the pictures drawn with them; lower down they would still be the empty default colour.
    /// </summary>
    static readonly SKColor bark = Mix(Mix(Sand, Clay, 0.3f), Plum, 0.22f), sunlit = Mix(Sand, Linen, 0.5f);

    public static readonly Picture
        Trunk = TrunkOf(bark),
        /// <summary>Grows out of it to the left, and carries who stands at 0.</summary>
        Bough = Pen.Draw(pen =>
        {
            // The leaves come before the limb, which then covers their stems.
            foreach (var (x, turn) in new[] { (-196f, -70f), (-176, 160), (-60, 170) }) pen.At(x, 10, 0.7f, () => Leaf(pen, Mix(Olive, Cypress, 0.4f)), turn);
            pen.Mark(Shape.Limb(0, 22, -90, 16, -200, 4, 46, 16), bark);
        }),
        LeftTwig = Branch(flip: false), RightTwig = Branch(flip: true);

    /// <summary>Behind whoever climbs: light enough that everybody stands out, by day, in the evening and at night.</summary>
    public static readonly Picture[] LightTrunks = [TrunkOf(sunlit), TrunkOf(Mix(sunlit, Lilac, 0.45f)), TrunkOf(Mix(sunlit, Denim, 0.6f))];

    /// <summary>
    /// The parameter hides the field of the same name, so the light trunks get grain and knots
    /// mixed from their own colour.
    /// </summary>
    static Picture TrunkOf(SKColor bark) => Pen.Draw(pen =>
    {
        float half = TrunkHeight / 2 + Overlap;
        SKPath trunk = Shape.Svg($"M-150 {-half}C-120 -220 -176 -120 -150 0S-120 240 -150 {half}H150C176 240 124 120 150 0S176 -220 150 {-half}Z");
        pen.Mark(trunk, bark);
        pen.Inside(trunk, () =>
        {
            // This lighter strip starts at -190, outside the trunk's edge, and needs pen.Inside to
            // keep it within the outline.
            pen.Mark(Shape.Box(-190, -half, 90, 2 * half, 0), Mix(bark, Linen, 0.3f));
            foreach (var (x, bend) in new[] { (-84f, 16f), (-30, -14), (34, 18), (92, -12) })
                pen.Stroke(Shape.Svg($"M{x} {-half}C{x + bend} -200 {x - bend} -100 {x} 0S{x + bend} 200 {x} {half}"), Mix(bark, Plum, 0.3f), 8);
            foreach (var (x, y) in new[] { (-60f, -190f), (70, 120) })
            {
                pen.Mark(Shape.Oval(x, y, 26, 34), Mix(bark, Plum, 0.5f));
                pen.Mark(Shape.Oval(x + 3, y + 4, 14, 20), Mix(bark, Plum, 0.8f));
            }
        });
    });

    /// <summary>It grows upwards from 0, 60 long.</summary>
    public static void Leaf(Pen pen, SKColor colour)
    {
        SKPath leaf = Shape.Svg($"M0 0C-30 -14 -30 -44 0 -64C30 -44 30 -14 0 0Z");
        pen.Fill(leaf, colour, 6);
        pen.Stroke(Shape.Svg($"M0 0V-46"), Shade(colour), 3.5f, leaf);
    }

    public static void Flower(Pen pen)
    {
        // Four petals, turned by 20, 110, 200 and 290 degrees.
        for (int i = 0; i < 4; i++) pen.At(0, 0, 1, () => pen.Mark(Shape.Oval(0, -9, 6.5f, 8), Sun), i * 90 + 20);
        pen.Mark(Shape.Oval(0, 0, 4, 4), Apricot);
    }

    /// <summary>
    /// The flip wraps the whole drawing, so the right twig mirrors leaves, light and flowers as
    /// well.
    /// </summary>
    static Picture Branch(bool flip) => Pen.Draw(pen => pen.At(0, 0, 1, () =>
    {
        const float Half = BranchHeight / 2 + Overlap;
        foreach (var (x, y, turn) in new[] { (14f, -300f, 62f), (-14, -214, -66), (16, -96, 70), (-12, 20, -58), (14, 128, 58), (-16, 236, -72), (10, 330, 64) })
            pen.At(x, y, 0.9f, () => Leaf(pen, Mix(Olive, Cypress, 0.55f)), turn);
        const float End = Half + 40;                                    // its round ends are cut off
        SKPath line = Shape.Svg($"M0 {-End}V{-Half}C0 -300 14 -240 0 -130S-14 60 0 130S10 300 0 {Half}V{End}");
        // The box cuts both tubes flat at -Half and Half, where the line is at x 0, so the next
        // piece carries on from there.
        SKPath branch = Shape.Tube(line, 40), piece = Shape.Box(-60, -Half, 120, 2 * Half, 0);
        // The wider tube is painted first, and what the narrower one leaves uncovered is the dark
        // rim.
        pen.Mark(Shape.Tube(line, 50).And(piece), Mix(wood, Cocoa, 0.62f));
        pen.Mark(branch.And(piece), wood);
        pen.Stroke(Shape.Svg($"M-9 {-Half}C-9 -300 5 -240 -9 -130S-23 60 -9 130S1 300 -9 {Half}"), Mix(wood, Mint, 0.5f), 8, branch);
        foreach (var (x, y) in new[] { (34f, -262f), (48, -246), (-40, 70), (-54, 84), (40, 290) }) pen.At(x, y, 1, () => Flower(pen));
    }, flip: flip));
}
