namespace Kelmo.Games.DanielNaCova;

/// <summary>A street in Babylon at noon: a wall of blue glazed bricks with gold edges, and lions in it.</summary>
static class Street
{
    /// <summary>Where the wall ends and the pavement begins.</summary>
    public const float Ground = -214;

    public const float LionSize = 1.22f;

    static readonly SKColor blue = Mix(Denim, Lake, 0.35f), gold = Mix(Sun, Apricot, 0.2f);

    /// <summary>The lions' feet; those on the right walk to the left.</summary>
    static readonly Vector2[] lions = [new(-606, -196), new(-206, -196), new(206, -196), new(606, -196)];

    static readonly Picture pavement = Land.Wide(land =>
    {
        const float Top = 360 - Ground;
        land.Pen.Gradient(Shape.Box(0, Top, 1280, 720 - Top, 0), Top, 720, Mix(Sand, Linen, 0.3f), Mix(Sand, Clay, 0.3f));
        land.Pen.Inside(Shape.Box(0, Top, 1280, 720 - Top, 0), () =>
        {
            foreach (float y in new[] { Top + 46, Top + 106 }) land.Pen.Stroke(Shape.Curve(0, y, 1280, y), Clear(Clay, 0.45f), 4);
            for (int i = -7; i <= 7; i++) land.Pen.Stroke(Shape.Curve(640 + i * 96, Top, 640 + i * 134, 730), Clear(Clay, 0.45f), 4);
        });
        land.Pen.Mark(Shape.Box(0, Top - 8, 1280, 14, 0), Mix(gold, Clay, 0.4f));
    });

    static readonly Picture full = Bricks(withLions: true), empty = Bricks(withLions: false);

    /// <summary>A piece of the wall, for small windows into the game.</summary>
    public static readonly Picture Bare = Material.Bricks.Of(Pen.Draw(pen => pen.Gradient(Shape.Box(-390, -140, 780, 280, 0), -140, 140, Mix(blue, Sky, 0.3f), blue)));

    /// <summary>The wall with its lions, whose heads follow what is watched.</summary>
    public static SceneObject Build(Func<Vector2?> watched) => new("Street")
    {
        new Prop(full), new Prop(pavement),
        lions.Select(feet => BrickLion.Head(feet, LionSize, flip: feet.X > 0, watched)),
    };

    /// <summary>The lions have left: only their shapes are still there.</summary>
    public static SceneObject WithoutLions() => new("Street") { new Prop(empty), new Prop(pavement) };

    static Picture Bricks(bool withLions) => Material.Bricks.Of(Land.Wide(land =>
    {
        Pen pen = land.Pen;
        pen.Gradient(Shape.Box(0, 0, 1280, 720, 0), 0, 640, Mix(blue, Sky, 0.25f), blue);
        foreach (float y in new[] { 16f, 556 }) pen.Mark(Shape.Box(0, y, 1280, 16, 0), gold);
        foreach (Vector2 feet in lions)
            pen.At(640 + feet.X, 360 - feet.Y, LionSize, () =>
            {
                if (withLions) BrickLion.DrawBody(pen);
                else Ui.Silhouette(Pen.Draw(Whole), Mix(blue, Night, 0.65f)).Draw(pen.Canvas);
            }, flip: feet.X > 0);
    }));

    static void Whole(Pen pen)
    {
        BrickLion.DrawBody(pen);
        pen.At(56, -98, 1, () => BrickLion.DrawHead(pen, 0));
    }
}
