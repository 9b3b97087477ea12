/*
 * Draws the night view at the top of the tree and offers it in two ways. As a scene it is a wide
 * picture with Nuva's bed and some birds set into it. As the cup it is the same picture at the
 * scale of the tree, with a fringe of leaves, and the game lowers it once the climb is won. Crown
 * paints the leaves of both, and Nest is put on top of them row by row.
 */
namespace Kelmo.Games.GraoMostarda1;

/// <summary>The top of the tree, above the clouds: a hundred nests, and in one beside the moon Nuva sleeps.</summary>
static class LastPicture
{
    /// <summary>From the back to the front: how high they lie, how many there are, how large. Together a hundred.</summary>
    static readonly (float Y, int Count, float Size)[] rows = [(496, 30, 0.3f), (532, 25, 0.4f), (578, 19, 0.54f), (636, 15, 0.72f), (706, 11, 0.96f)];

    /// <summary>
    /// Static fields are filled from top to bottom, so the colours and rows have to stand above the
    /// pictures that read them.
    /// </summary>
    static readonly SKColor leaves = Mix(Cypress, Night, 0.25f);

    static readonly SKColor[] feathers = [Milk, Clay, Mix(Sky, Milk, 0.2f), Sun, Rose];

    static readonly Vector2 bed = new(250, -60);

    static readonly Picture top = Land.Wide(land =>
    {
        Heights.Midnight(land);
        land.Moon(1000, 220, 120);
        land.Clouds(Clear(Mix(Denim, Night, 0.3f), 0.9f), (80, 470, 2), (420, 440, 1.8f), (820, 450, 1.8f), (1210, 470, 2));
        foreach (var (y, tone, bumps) in new[] { (520f, 0.45f, 11), (600, 0.3f, 10), (690, 0.15f, 9) }) Crown(land.Pen, y, Mix(leaves, Night, tone), bumps);
        for (int row = 0; row < rows.Length; row++)
            for (int i = 0; i < rows[row].Count; i++)
            {
                // Spreads a row evenly over the width of 1280. Row 0 has steps of 1280 / 30 = 42.7
                // and begins at 10.7; the quarter or three quarters of a step shifts neighbouring
                // rows against each other, and the sine keeps them from lying on a straight line.
                float x = (i + (row % 2 == 0 ? 0.25f : 0.75f)) * 1280 / rows[row].Count, y = rows[row].Y + 9 * MathF.Sin(i * 1.7f + row);
                // Steps of two through five colours meet all five before one comes again: row 0
                // goes 0, 2, 4, 1, 3.
                land.Put(Nest, Mix(feathers[(i * 2 + row) % feathers.Length], Night, 0.12f), (x, y, rows[row].Size));
            }
        land.Grain();
    }),
        fringe = Pen.Draw(pen => { foreach (var (y, tone) in new[] { (90f, 0.2f), (20, 0.1f) }) Crown(pen, y, Mix(leaves, Night, tone), 9, down: true); }),
        bedBehind = Pen.Draw(pen => pen.Fill(Shape.Oval(0, -40, 176, 44), Mix(Chestnut, Cocoa, 0.3f), 8)),
        bedInFront = Pen.Draw(pen => pen.Piece(() =>
        {
            SKPath nest = Shape.Svg($"M-182 -44Q0 20 182 -44C176 30 100 62 0 62C-100 62 -176 30 -182 -44Z");
            pen.Fill(nest, Clay, 10);
            for (int i = 0; i < 11; i++) pen.Stroke(Shape.Curve(-170 + i * 31, -16 + i % 3 * 14, -140 + i * 31, 2 + i % 2 * 18), Straw, 6, nest);
        }));

    public static void Build(Scene scene) => scene.Add(View());

    public static SceneObject View() => new("Top of the tree")
    {
        new Prop(top),
        Bed(bed, 1, new Person(Cast.Nuva, at: (-10, 0), scale: 1.5f, Gesture.Sleep)),
        new SceneObject("Owl", at: bed + new Vector2(214, -30), scale: 0.9f) { new AnimalView(Animals.Owl) },
        new SceneObject("Dove", at: (-330, -120), scale: 1) { new AnimalView(Animals.Dove with { Temper = Temper.Asleep }) },
        new SceneObject("Sparrow", at: (-150, -210), scale: 1) { new AnimalView(Animals.Sparrow with { Temper = Temper.Asleep }) },
    };

    /// <summary>A nest that is large enough for Nuva, with somebody in it.</summary>
    public static SceneObject Bed(Vector2 at, float scale, SceneObject who) =>
        new("Bed", at: at, scale: scale) { new Prop(bedBehind), who, new Prop(bedInFront) };

    /// <summary>The top of the tree as it comes down to Nuva, still without her bed.</summary>
    public static SceneObject Cup(float y) => new("Top of the tree", at: (0, y))
    {
        new SceneObject("Look", scale: Tree.Pixel) { new Prop(fringe, at: (0, -360)), new Prop(top) },
    };

    static void Crown(Pen pen, float y, SKColor leaves, int bumps, bool down = false)
    {
        // The heaps span 1400, more than the 1280 of the picture, so that no gap shows at its
        // sides. The wide picture counts x from its left edge and has its middle at 640; the
        // fringe is drawn around 0.
        float step = 1400f / bumps, middle = down ? 0 : 640;
        for (int i = 0; i <= bumps; i++)
        {
            SKPath heap = Shape.Fluff(middle - 700 + i * step, y + 14 * MathF.Sin(i * 2.1f), step * 0.72f, 84, 9);
            pen.Mark(heap, leaves);
            pen.Mark(heap.Move(-8, -10), Mix(leaves, Mint, 0.1f), heap);
        }
        // Fills the tree below the heaps; a fringe that hangs down has to stay open there.
        if (!down) pen.Mark(Shape.Box(-10, y + 20, 1300, 760, 0), leaves);
    }

    /// <summary>With a bird in it that sleeps.</summary>
    static void Nest(Pen pen, SKColor bird)
    {
        // From back to front: hollow, bird, then the rim, which hides the lower part of the bird
        // so that it sits inside.
        pen.Mark(Shape.Oval(0, -26, 42, 17), Mix(Chestnut, Night, 0.4f));
        pen.Mark(Shape.Oval(-4, -34, 30, 23), bird);
        pen.Mark(Shape.Oval(20, -46, 17, 16), bird);
        pen.Mark(Shape.Svg($"M34 -50L50 -43L34 -39Z"), Apricot);
        pen.Stroke(Shape.Curve(17, -47, 22, -43, 27, -47), Cocoa, 3.6f);
        pen.Mark(Shape.Svg($"M-56 -26Q0 -10 56 -26C52 2 28 12 0 12C-28 12 -52 2 -56 -26Z"), Mix(Clay, Chestnut, 0.3f));
        foreach (float x in new[] { -34f, -6, 22 }) pen.Stroke(Shape.Curve(x, -10, x + 20, -3), Straw, 5);
    }
}
