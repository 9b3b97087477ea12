namespace Kelmo.Games.EliasEliseu1;

/// <summary>Sky, parted river, whirlwind, road and cloaks.</summary>
static class Pictures
{
    static readonly SKColor earth = Mix(Chestnut, Plum, 0.35f), fire = Mix(Coral, Pomegranate, 0.3f);

    public static readonly Picture
        Sky = Land.Wide(land =>
        {
            land.Sky(Mix(Sun, Milk, 0.25f), Apricot, Coral, Mix(Coral, Plum, 0.5f));
            land.Rays(640, -40, 800, 20, 160, 9, Mix(Sun, Milk, 0.5f));
            land.Grain();
        }),
        Cloud = Pen.Draw(pen => pen.At(0, 0, 1.7f, () => Land.Cloud(pen, Clear(Mix(Pomegranate, Plum, 0.3f), 0.5f)))),
        River = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Blob(-760, 40, -400, 0, 0, -24, 400, 0, 760, 40, 700, 300, -700, 300), Mix(Plum, Coral, 0.3f));
            foreach (bool right in new[] { false, true })
                pen.At(0, 0, 1, () =>
                {
                    SKPath wall = Shape.Svg($"M-700 -96C-520 -130 -400 -70 -300 -112C-226 -142 -176 -104 -190 -66C-222 -74 -226 -30 -214 24L-262 150H-700Z");
                    pen.Gradient(wall, -120, 150, Mix(Pal.Sky, Apricot, 0.25f), Lake, Mix(Denim, Night, 0.6f));
                    for (int i = 0; i < 7; i++) pen.Stroke(Shape.Curve(-660 + i * 66, -70 + i % 3 * 14, -650 + i * 66, 20, -664 + i * 66, 84), Clear(Milk, 0.2f), 9, wall);
                    pen.Stroke(Shape.Svg($"M-700 -96C-520 -130 -400 -70 -300 -112C-226 -142 -176 -104 -190 -66"), Milk, 15);
                }, flip: right);
            pen.Gradient(Shape.Blob(-760, 130, -400, 108, 0, 122, 400, 106, 760, 130, 740, 460, -740, 460), 110, 360, Mix(earth, Apricot, 0.35f), earth, Mix(earth, Cocoa, 0.5f));
            foreach (var (x, y) in new[] { (-560f, 330f), (-250f, 338f), (60f, 336f), (330f, 340f), (590f, 322f), (-90f, 138f), (250f, 140f) })
                pen.Mark(Shape.Oval(x, y, 30, 9), Clear(Apricot, 0.3f));
        }),
        Reeds = Pen.Draw(pen =>
        {
            foreach (var (x, size, lean) in new[] { (-70f, 2.2f, -6f), (-30, 1.8f, -2), (14, 1.4f, 5), (52, 1, 11) }) pen.At(x, 0, size, () => Growth.Reed(pen, Mix(earth, Night, 0.45f)), degrees: lean);
        }),
        Stone = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Fill(Shape.Blob(-84, -8, -66, -68, 0, -78, 68, -68, 86, -4, 70, 66, 0, 76, -70, 66), Mix(Mushroom, Sand, 0.35f), 12);
        }),
        Light = Pen.Draw(pen =>
        {
            SKPath edge = Shape.Blob(-84, -8, -66, -68, 0, -78, 68, -68, 86, -4, 70, 66, 0, 76, -70, 66);
            pen.Stroke(edge, Clear(Sun, 0.45f), 30);
            pen.Stroke(edge, Mix(Sun, Milk, 0.4f), 12);
        }),
        Cloak = Pen.Draw(pen => Things.Cloak(pen, Brick)),
        Chariot = Pen.Draw(Things.Chariot),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(0, 88, 1.1f, () => Things.Whirlwind(pen));
            pen.At(-46, 34, 0.75f, () => Form.Of("Triangle").Picture.Draw(pen.Canvas));
            pen.At(46, 24, 0.75f, () => Form.Of("Star").Picture.Draw(pen.Canvas));
        });

    /// <summary>From the tip upwards.</summary>
    public static readonly Picture[] Rings = [.. Enumerable.Range(0, 9).Select(i => Pen.Draw(pen =>
    {
        float half = 34 + i * 27;
        pen.Mark(Shape.Oval(0, 0, half, 30), Clear(Mix(Sun, fire, i / 9f), 0.4f));
        pen.Stroke(Shape.Curve(-half, 0, -half * 0.6f, 22, 0, 30, half * 0.6f, 22, half, 0), Clear(Milk, 0.6f), 7);
    }))];

    static readonly IReadOnlyDictionary<SKColor, Picture> cloaks = new[] { Brick, Sun }.ToDictionary(colour => colour, colour => Pen.Draw(pen =>
    {
        SKPath cloak = Shape.Svg($"M10 -12C-30 -26 -52 -2 -84 -18C-104 -26 -112 -8 -122 -4C-104 14 -116 30 -104 48C-78 40 -60 66 10 58Z");
        pen.Fill(cloak, colour, 7);
        pen.Stroke(Shape.Curve(4, 16, -44, 18, -96, 14), Shade(colour), 5, cloak);
    }));

    public static Picture BlownCloak(SKColor colour) => cloaks[colour];
}
