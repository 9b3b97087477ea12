namespace Kelmo.Games.GraoMostarda1;

/// <summary>The top of the tree, above the clouds: a hundred nests, and in one beside the moon Nuva sleeps.</summary>
static class LastPicture
{
    const int Rows = 5, InRow = 20;

    static readonly Vector2 bed = new(250, -60);

    static readonly Picture top = Land.Wide(land =>
    {
        Heights.Midnight(land);
        land.Moon(1000, 220, 120);
        land.Clouds(Clear(Mix(Denim, Night, 0.3f), 0.9f), (80, 470, 2), (420, 440, 1.8f), (820, 450, 1.8f), (1210, 470, 2));
        foreach (var (y, tone, bumps) in new[] { (520f, 0.45f, 11), (600, 0.3f, 10), (690, 0.15f, 9) }) Crown(land.Pen, y, Mix(Mix(Olive, Cypress, 0.5f), Night, tone), bumps);
        for (int row = 0; row < Rows; row++)
            for (int i = 0; i < InRow; i++)
                land.Put(Nest, ((i + (row % 2 == 0 ? 0.25f : 0.75f)) * 1280 / InRow, 500 + row * 52 + 10 * MathF.Sin(i * 1.7f + row), 0.36f + row * 0.05f));
        land.Grain();
    }),
        fringe = Pen.Draw(pen => { foreach (var (y, tone) in new[] { (90f, 0.2f), (20, 0.1f) }) Crown(pen, y, Mix(Mix(Olive, Cypress, 0.5f), Night, tone), 9, down: true); }),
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
        new SceneObject("Bed", at: bed)
        {
            new Prop(bedBehind), new Person(Cast.Nuva, at: (-10, 0), scale: 1.5f, Gesture.Sleep), new Prop(bedInFront),
            new SceneObject("Owl", at: (214, -30), scale: 0.9f) { new AnimalView(Animals.Owl) },
        },
        new SceneObject("Dove", at: (-330, -120), scale: 1) { new AnimalView(Animals.Dove with { Temper = Temper.Asleep }) },
        new SceneObject("Sparrow", at: (-150, -210), scale: 1) { new AnimalView(Animals.Sparrow with { Temper = Temper.Asleep }) },
    };

    /// <summary>The same top, as it comes down to Nuva.</summary>
    public static SceneObject Cup(float y) => new("Top of the tree", at: (0, y)) { new SceneObject("Look", scale: Tree.Pixel) { new Prop(fringe, at: (0, -360)), new Prop(top) } };

    static void Crown(Pen pen, float y, SKColor leaves, int bumps, bool down = false)
    {
        float step = 1400f / bumps, middle = down ? 0 : 640;
        for (int i = 0; i <= bumps; i++)
        {
            SKPath heap = Shape.Fluff(middle - 700 + i * step, y + 14 * MathF.Sin(i * 2.1f), step * 0.72f, 84, 9);
            pen.Mark(heap, leaves);
            pen.Mark(heap.Move(-8, -10), Mix(leaves, Mint, 0.1f), heap);
        }
        if (!down) pen.Mark(Shape.Box(-10, y + 20, 1300, 760, 0), leaves);
    }

    /// <summary>With a bird in it that has tucked in its head.</summary>
    static void Nest(Pen pen)
    {
        pen.Mark(Shape.Oval(0, -32, 30, 24), Mix(Linen, Lilac, 0.3f));
        pen.Mark(Shape.Svg($"M-50 -28Q0 -12 50 -28C48 -2 26 6 0 6C-26 6 -48 -2 -50 -28Z"), Mix(Clay, Plum, 0.3f));
        pen.Stroke(Shape.Curve(-34, -12, 0, -4, 34, -12), Mix(Straw, Plum, 0.3f), 5);
    }
}
