using SkiaSharp;

namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>The sea at first light, seen from above: still dark at the wreck, clear at the beach, and full of what the storm has left.</summary>
static class Sea
{
    const float TileWidth = 1280, TileHeight = 960, Width = 9000, Height = 5000;

    public static readonly SKColor Jade = Mix(Lake, Mint, 0.5f), FoamColour = Mix(Milk, Rose, 0.35f);

    static readonly SKColor deep = Mix(Jade, Mix(Lake, Denim, 0.4f), 0.5f), shallow = Mix(Jade, Mint, 0.45f);

    static readonly Picture water = new(canvas =>
    {
        var pen = new Pen(canvas);
        var chance = new Random(5);
        pen.Mark(Shape.Box(-1, -1, TileWidth + 2, TileHeight + 2, 0), Jade);
        (float X, float Y, float Size, SKColor Colour)[] depths =
        [
            (260, 210, 1.1f, deep), (900, 300, 0.8f, shallow), (520, 620, 0.9f, shallow),
            (1010, 720, 1.15f, deep), (190, 780, 0.6f, deep), (640, 130, 0.5f, shallow),
        ];
        foreach (var (x, y, size, colour) in depths)
            foreach (float ring in new[] { 1, 0.62f }) pen.Mark(Shape.Blob(Around(x, y, 210 * size * ring, 120 * size * ring)), Clear(colour, 0.42f));
        for (int i = 0; i < 46; i++)
        {
            float wide = 56 + chance.Next(80), x = 20 + chance.Next((int)(TileWidth - wide - 40)), y = 24 + i * 20, high = wide * 0.24f;
            SKColor colour = i % 3 == 0 ? FoamColour : i % 3 == 1 ? Mix(Jade, Milk, 0.45f) : Mix(Jade, Lake, 0.75f);
            pen.Mark(Shape.Svg($"M{x} {y}Q{x + wide / 2} {y - high * 1.6f} {x + wide} {y}Q{x + wide / 2} {y - high * 0.5f} {x} {y}Z"), Clear(colour, i % 3 == 0 ? 0.85f : 0.7f));
        }
        foreach (var (x, y) in new[] { (420f, 330f), (1130f, 140f), (760f, 540f), (90f, 560f), (880f, 880f) })
            pen.Mark(Shape.Star(x, y, 17, 0.3f, 4), Clear(Milk, 0.85f));
    }, new SKRect(0, 0, TileWidth, TileHeight))
    { Repeats = true };

    /// <summary>Streaks of foam with much room between them.</summary>
    static readonly Picture streaks = new(canvas =>
    {
        var pen = new Pen(canvas);
        foreach (var (x, y, size) in new[] { (230f, 200f, 1f), (930f, 620f, 1.3f), (1130f, 130f, 0.8f), (420f, 690f, 0.7f) })
        {
            for (int i = 0; i < 5; i++)
            {
                float left = x + (i * 53 % 120 - 110) * size, wide = (110 + i * 37 % 70) * size, down = y + (i - 2) * 19 * size, high = 15 * size;
                float At(float part) => left + wide * part;
                SKPath streak = Shape.Svg(
                    $"M{left} {down}Q{At(0.3f)} {down - high} {At(0.55f)} {down - high * 0.3f}T{At(1)} {down}Q{At(0.6f)} {down + high * 0.9f} {At(0.4f)} {down + high * 0.3f}T{left} {down}Z");
                pen.Mark(streak, Clear(FoamColour, 0.75f));
            }
        }
    }, new SKRect(0, 0, 1300, 850))
    { Repeats = true };

    static readonly Picture
        barrel = Afloat(66, pen => pen.At(0, -6, 1.05f, () => Above.Barrel.Draw(pen.Canvas), 24)),
        oar = Afloat(100, pen => pen.At(0, 0, 1, () => pen.Piece(() =>
        {
            pen.Fill(Shape.Box(-110, -6, 160, 12, 6), Mix(Clay, Sand, 0.4f), 3);
            pen.Fill(Shape.Round(9, 40, -8, 66, -19, 118, -16, 118, 16, 66, 19, 40, 8), Coral, 5);
        }), -18)),
        buoy = Afloat(54, pen =>
        {
            pen.Piece(() => pen.Fill(Shape.Oval(0, 0, 42, 36).Minus(Shape.Oval(0, 0, 19, 15)), Mix(Straw, Sand, 0.4f), 5));
            for (int i = 0; i < 10; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 10);
                pen.Stroke(Shape.Curve(cos * 23, sin * 19, cos * 36 + 4, sin * 31 + 4), Clay, 4);
            }
        });

    static readonly Picture[] fish = [.. new[] { Sun, Apricot, Coral }.Select(colour => Pen.Draw(pen =>
    {
        pen.Mark(Shape.Svg($"M34 0C16 -17 -10 -14 -24 -3L-44 -15L-38 0L-44 15L-24 3C-10 14 16 17 34 0Z"), Mix(colour, Jade, 0.3f));
        pen.Mark(Shape.Svg($"M18 0C8 -6 -8 -5 -18 0C-8 5 8 6 18 0Z"), Mix(colour, Jade, 0.05f));
    }))];

    /// <summary>Where there is neither a plank nor a way to one; in lengths.</summary>
    static readonly (Picture What, float X, float Y)[] drifts =
    [
        (barrel, 1.4f, 3.9f), (buoy, -1.6f, -1.6f), (oar, 9.4f, 1.5f), (barrel, 9.3f, 4.7f), (buoy, 11.7f, 3.1f), (barrel, 18, 1), (oar, 16.3f, 4.5f), (buoy, 20.8f, 4.4f), (barrel, 23.5f, 2.4f),
        (oar, 26.5f, 1.5f), (buoy, 27.4f, 4.8f), (barrel, 13, -2.2f), (oar, 3, -2.6f), (barrel, 19.5f, 8.6f), (buoy, 25.4f, -2.6f),
    ];

    static readonly (float X, float Y, bool Left)[] shoals =
    [
        (0.7f, -2.9f, false), (5.3f, 4.2f, true), (11.4f, 5.2f, false), (14.6f, 7.7f, true), (20.8f, 1.8f, false), (26.4f, 7.8f, true), (17, -2.9f, true),
    ];

    public static Wallpaper Water() => new(water, Width, Height) { Speed = new(-9, 5) };

    /// <summary>Foam from the storm drifts over the water, and below the planks.</summary>
    public static Wallpaper Foam() => new(streaks, Width, Height) { Speed = new(-26, 9) };

    /// <summary>Barrels, oars and cork rings from the ship.</summary>
    public static SceneObject Flotsam() => new("Flotsam") { drifts.Select(it => Drifting(it.What, Wreck.At(it.X, it.Y))) };

    static SceneObject Drifting(Picture what, Vector2 at, float scale = 1) => new("Drifting", at, scale) { new Image(what), new Sway(4, 3.4f) };

    /// <summary>What floats nearest to the wreck.</summary>
    public static SceneObject Barrel(Vector2 at, float scale) => Drifting(barrel, at, scale);

    /// <summary>Small fish below the surface, which swim to and fro.</summary>
    public static SceneObject Fish() => new("Fish") { shoals.Select(it => Shoal(Wreck.At(it.X, it.Y), it.Left)) };

    static SceneObject Shoal(Vector2 at, bool left)
    {
        const float Far = 90, Seconds = 9;
        var shoal = new SceneObject("Shoal", at) { Scale = new Vector2(left ? -1 : 1, 1) };
        foreach (var (i, x, y) in new[] { (0, 60f, 4f), (1, 4f, 36f), (2, -8f, -30f), (1, -66f, 8f), (0, -78f, -46f) })
            shoal.Add(new Prop(fish[i], at: (x, y)));
        float begin = at.X * 0.01f;
        shoal.Add(new EachFrame(() => shoal.Position = at + new Vector2(Far, Far / 4) * MathF.Sin(begin + (float)(Time.Now / Seconds % 1) * MathF.Tau)));
        return shoal;
    }

    static float[] Around(float x, float y, float wide, float high) => [.. Enumerable.Range(0, 9).SelectMany(i =>
    {
        (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 9);
        float far = i % 2 == 0 ? 1 : 0.82f;
        return new[] { x + cos * wide * far, y + sin * high * far };
    })];

    /// <summary>A ring of foam where it lies in the water.</summary>
    static Picture Afloat(float wide, Action<Pen> draw) => Pen.Draw(pen =>
    {
        pen.Mark(Shape.Oval(0, 14, wide * 1.15f, wide * 0.56f), Clear(FoamColour, 0.6f));
        pen.Mark(Shape.Oval(0, 14, wide * 0.98f, wide * 0.44f), Mix(Jade, Lake, 0.6f));
        draw(pen);
    });
}
