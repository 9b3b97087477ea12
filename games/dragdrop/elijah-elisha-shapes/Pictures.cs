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
            pen.Mark(Shape.Blob(-760, 40, -400, 0, 0, -24, 400, 0, 760, 40, 700, 300, -700, 300), Mix(Mix(Plum, Coral, 0.45f), Apricot, 0.3f));
            foreach (bool right in new[] { false, true })
                pen.At(0, 0, 1, () =>
                {
                    SKPath wall = Shape.Svg($"M-700 -96C-520 -130 -400 -70 -300 -112C-226 -142 -176 -104 -190 -66C-222 -74 -226 -30 -214 24L-262 150H-700Z");
                    pen.Gradient(wall, -120, 150, Mix(Pal.Sky, Milk, 0.2f), Lake, Mix(Denim, Night, 0.3f));
                    pen.Inside(wall, () =>
                    {
                        foreach (var (x, y, size, fish) in new[] { (-560f, -6f, 0.62f, Animals.BlueFish), (-390f, 40f, 0.78f, Animals.OrangeFish), (-300f, -30f, 0.5f, Animals.BlueFish), (-480f, 96f, 0.5f, Animals.OrangeFish) })
                            pen.At(x, y, size, () => fish.Draw(pen));
                        for (int i = 0; i < 5; i++) pen.Stroke(Shape.Curve(-690, -50 + i * 42, -560, -62 + i * 42, -430, -44 + i * 42, -300, -58 + i * 42, -180, -44 + i * 42), Clear(Milk, 0.26f), 8);
                        foreach (var (x, y, size) in new[] { (-520f, -46f, 7f), (-508f, -66f, 5f), (-350f, 4f, 7f), (-338f, -18f, 5f), (-442f, 62f, 5f) }) pen.Stroke(Shape.Oval(x, y, size, size), Clear(Milk, 0.7f), 3);
                    });
                    pen.Stroke(Shape.Svg($"M-700 -96C-520 -130 -400 -70 -300 -112C-226 -142 -176 -104 -190 -66"), Milk, 22);
                    foreach (var (x, y, size) in new[] { (-190f, -66f, 20f), (-214f, -40f, 13f), (-250f, -120f, 22f), (-322f, -106f, 17f), (-470f, -96f, 19f), (-600f, -112f, 18f) }) pen.Mark(Shape.Oval(x, y, size, size), Milk);
                }, flip: right);
            SKPath bed = Shape.Blob(-760, 130, -400, 108, 0, 122, 400, 106, 760, 130, 740, 460, -740, 460);
            pen.Gradient(bed, 110, 360, Mix(Sun, Sand, 0.55f), Mix(Apricot, Sand, 0.4f), Mix(earth, Apricot, 0.5f));
            foreach (var (x, y) in new[] { (-560f, 330f), (-250f, 338f), (60f, 336f), (330f, 340f), (590f, 322f), (-90f, 138f), (250f, 140f) })
                pen.Mark(Shape.Oval(x, y, 30, 9), Clear(earth, 0.22f));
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
        /// <summary>On which horse and chariot run through the air.</summary>
        Fire = Pen.Draw(pen =>
        {
            foreach (var (x, y, size) in new[] { (-150f, 36f, 0.7f), (150f, 34f, 0.75f), (-90f, 42f, 1f), (96f, 42f, 1f), (-24f, 48f, 1.15f), (40f, 48f, 1.05f) }) pen.At(x, y, size, () => Things.Flames(pen));
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(0, 88, 1.1f, () => Things.Whirlwind(pen));
            pen.At(-46, 34, 0.75f, () => Form.Of("Triangle").Picture.Draw(pen.Canvas));
            pen.At(46, 24, 0.75f, () => Form.Of("Star").Picture.Draw(pen.Canvas));
        });

    /// <summary>From the tip upwards: bands of wind, which make a funnel when they lie on each other.</summary>
    public static readonly Picture[] Rings = [.. Enumerable.Range(0, 9).Select(i => Pen.Draw(pen =>
    {
        float lower = 16 + i * 15 + i * i * 1.3f, upper = 16 + (i + 1) * 15 + (i + 1) * (i + 1) * 1.3f, sag = 10 + i * 3.4f;
        SKPath band = Shape.Svg($"M{-upper} -34C{-upper} {sag - 30} {upper} {sag - 30} {upper} -34C{upper + 10} -10 {lower + 8} 10 {lower} 26C{lower} {26 + sag} {-lower} {26 + sag} {-lower} 26C{-lower - 8} 10 {-upper - 10} -10 {-upper} -34Z");
        SKColor wind = i % 2 == 0 ? Mix(Lilac, Milk, 0.55f) : Mix(Pal.Sky, Milk, 0.6f);
        pen.Gradient(band, -34, 40 + sag, Clear(Mix(wind, Milk, 0.5f), 0.92f), Clear(wind, 0.92f), Clear(Mix(wind, Plum, 0.35f), 0.92f));
        pen.Stroke(Shape.Curve(-lower * 0.7f, 8 + sag * 0.3f, 0, 12 + sag * 0.7f, lower * 0.8f, 4 + sag * 0.2f), Clear(Milk, 0.85f), 6, band);
    }))];

    static readonly IReadOnlyDictionary<SKColor, Picture> cloaks = new[] { Brick, Sun }.ToDictionary(colour => colour, colour => Pen.Draw(pen =>
    {
        SKPath cloak = Shape.Svg($"M10 -12C-30 -26 -52 -2 -84 -18C-104 -26 -112 -8 -122 -4C-104 14 -116 30 -104 48C-78 40 -60 66 10 58Z");
        pen.Fill(cloak, colour, 7);
        pen.Stroke(Shape.Curve(4, 16, -44, 18, -96, 14), Shade(colour), 5, cloak);
    }));

    public static Picture BlownCloak(SKColor colour) => cloaks[colour];
}
