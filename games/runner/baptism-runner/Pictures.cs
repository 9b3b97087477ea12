namespace Kelmo.Games.BatismoNuva;

/// <summary>John's desert at noon: white rocks, cactuses, wild bees. What stands in a lane has its foot at 0.</summary>
static class Pictures
{
    static readonly SKColor chalk = Mix(Milk, Mushroom, 0.22f), ground = Mix(Sand, Milk, 0.18f);

    public static readonly Rider Nuva = new(Animals.Ostrich, Cast.Nuva);

    public static readonly Vista Desert = new(
        Land.Wide(land =>
        {
            land.Sky(Mix(Sky, Lake, 0.15f), Mix(Sky, Milk, 0.35f), Mix(Sky, Milk, 0.75f), Milk);
            land.Sun(760, 130, 62, Milk);
            land.Grain();
        }),
        Strip(1536, land => land.Hill(Mix(Lilac, Milk, 0.45f), 330, 250, 300, 240, 320, 280)),
        Strip(2048, land =>
        {
            land.Hill(Mix(Linen, Rose, 0.22f), 360, 330, 366, 340, 356, 336);
            land.Put(Cliff, Mix(chalk, Rose, 0.18f), (330, 362, 1.25f), (1180, 364, 1.5f), (1660, 360, 0.9f));
        }),
        Strip(2560, land =>
        {
            land.Hill(Mix(Sand, Milk, 0.5f), 396, 376, 398, 380, 392, 378);
            land.Put(Cliff, chalk, (620, 400, 1.2f), (1900, 400, 1));
            land.Put(Growth.Acacia, Mix(Olive, Sand, 0.3f), (180, 396, 0.9f), (1340, 400, 1.1f));
            land.Put(Buildings.Tent, Mix(Coral, Linen, 0.3f), (420, 402, 0.8f), (1560, 402, 0.95f));
            land.Put(Buildings.Tent, Mix(Denim, Linen, 0.45f), (540, 408, 0.62f), (1700, 406, 0.72f));
            land.Put(Growth.Palm, Mix(Olive, Meadow, 0.35f), (330, 400, 0.9f), (1820, 400, 1.05f), (2420, 402, 0.85f));
            Pilgrims(land, 900, 1060, 2080);
            land.Put(Growth.Reed, Mix(Olive, Meadow, 0.3f), (2200, 404, 1), (2230, 404, 0.8f), (2262, 404, 1.1f));
        }));

    public static readonly Picture
        Ground = LaneGround.Of(ground, land =>
        {
            land.Put(Growth.Tuft, Mix(Olive, Sand, 0.25f), LaneGround.Borders(90, 310));
            land.Put(Growth.Flower, Coral, LaneGround.Borders(150, 420, 0.9f));
            land.Put(Growth.Flower, Heather, LaneGround.Borders(330, 530, 0.8f));
            land.Stones(Mix(chalk, Sand, 0.2f), LaneGround.Borders(220, 170, 1.2f));
        }, Mix(Milk, Sand, 0.28f)),
        Cactus = Pen.Draw(pen =>
        {
            pen.At(0, 0, 1.2f, () => Things.Cactus(pen));
            pen.At(46, -132, 0.75f, () => Animals.Bee.Draw(pen));
        }),
        Rocks = Pen.Draw(pen =>
        {
            pen.At(26, 0, 1.5f, () => Things.Rock(pen));
            pen.At(-50, 6, 0.95f, () => Things.Rock(pen));
            pen.At(-8, -62, 0.8f, () => Things.Rock(pen), 10);
        }),
        Thistles = Pen.Draw(pen => pen.At(0, 0, 1.35f, () => Things.Thorns(pen))),
        NearThistle = Pen.Draw(pen =>
        {
            SKColor shade = Mix(Cypress, Plum, 0.45f);
            foreach (var (x, height) in new[] { (-42f, 56f), (4, 92), (46, 66) })
            {
                pen.Stroke(Shape.Curve(x * 0.4f, 20, x * 0.8f, -height * 0.5f, x, -height), shade, 6);
                pen.Mark(Shape.Star(x, -height - 12, 19, 0.6f, 9), Mix(Heather, Plum, 0.4f));
                pen.Mark(Shape.Oval(x, -height, 12, 11), shade);
            }
            foreach (var (x, y) in new[] { (-96f, -14f), (-70, -40), (74, -34), (104, -10) }) pen.Mark(Shape.Blob(0, 24, x * 0.6f, y * 0.9f, x, y, x * 0.5f, y * 0.2f), shade);
        }),
        NearStones = Pen.Draw(pen =>
        {
            SKColor shade = Mix(Mix(Night, Plum, 0.5f), chalk, 0.4f);
            pen.Mark(Shape.Round(26, -120, 40, -90, -34, -20, -62, 50, -40, 90, 40), shade);
            pen.Mark(Shape.Round(20, 50, 40, 74, -18, 130, -24, 170, 40), Mix(shade, Night, 0.2f));
        }),
        /// <summary>Clouds in a ring, with light from behind.</summary>
        OpenSky = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Svg($"M-150 0L150 0L250 430L-250 430Z"), 0, 430, Glow(0.8f), Glow(0));
            pen.Mark(Shape.Oval(0, 0, 235, 82), Mix(Sun, Milk, 0.45f));
            pen.Mark(Shape.Oval(0, 6, 190, 60), Mix(Sun, Milk, 0.75f));
            for (int i = 0; i < 16; i++)
            {
                float angle = i * MathF.Tau / 16;
                pen.At(272 * MathF.Cos(angle), 92 * MathF.Sin(angle), 1, () => pen.Mark(Shape.Fluff(0, 0, 64, 27, 6), Mix(Milk, Sky, i < 8 ? 0.05f : 0.22f)));
            }
        }),
        /// <summary>Rings around who stands in the river.</summary>
        Rings = Pen.Draw(pen =>
        {
            foreach (var (width, strength) in new[] { (112f, 0.95f), (160, 0.6f), (212, 0.35f) }) pen.Stroke(Shape.Oval(0, 0, width, width * 0.17f), Clear(Milk, strength), 6);
        }),
        /// <summary>It won't look. Nuva does, over its tail.</summary>
        HeadInTheSand = Pen.Draw(pen =>
        {
            Bird ostrich = Animals.Ostrich;
            pen.Shadow(0, 2, 90);
            foreach (float x in new[] { -14f, 20 }) pen.Piece(() => pen.Fill(Shape.Tube(Shape.Svg($"M{x} -66L{x} -6H{x + 16}"), 11), Sand, 4));
            pen.At(-34, -52, 0.8f, () => (Cast.Nuva with { Mood = Mood.Sad }).Draw(pen, Pose.Stand, Look.Open));
            pen.Piece(() => pen.Fill(Shape.Tube(Shape.Curve(52, -96, 96, -118, 118, -70, 116, 0), 24), Rose, 6));
            pen.Piece(() =>
            {
                pen.Fill(Shape.Blob(-112, -128, -84, -122, -58, -104, -60, -84, -96, -98), Milk, 5);
                pen.Fill(Shape.Blob(-78, -92, -30, -112, 40, -116, 74, -92, 50, -58, -10, -48, -60, -62), ostrich.Feathers, 9);
                pen.Fill(Shape.Blob(-60, -92, -10, -100, 30, -86, 0, -68, -44, -72), Milk, 5);
            });
            pen.Piece(() => pen.Fill(Shape.Blob(78, 6, 96, -16, 118, -22, 142, -14, 156, 6), ground, 5));
        }),
        GameIcon = Pen.Draw(pen =>
        {
            SKPath window = Shape.Oval(0, 0, 100, 100);
            pen.Gradient(window, -100, 60, Mix(Sky, Lake, 0.2f), Mix(Sky, Milk, 0.6f));
            pen.Inside(window, () =>
            {
                pen.Mark(Shape.Oval(0, 128, 150, 72), ground);
                pen.At(-6, 88, 0.74f, () => Nuva.Draw(pen, new Moment(0.2f, Moves: true)));
            });
            pen.Stroke(window, Cocoa, 6);
        });

    /// <summary>The farthest first.</summary>
    public static IEnumerable<Picture> Layers => [Desert.Sky, Desert.Far, Desert.Middle, Desert.Near, Ground];

    /// <summary>A drop of the Jordan, in a thirsty land.</summary>
    public static void Letter(Pen pen, string letter)
    {
        pen.Fill(Shape.Svg($"M0 -58C14 -38 50 -18 50 12A50 46 0 0 1 -50 12C-50 -18 -14 -38 0 -58Z"), Mix(Lake, Denim, 0.35f), 8);
        new TextBlock(letter, new TextStyle(66, Milk, Weight.Bold)).Draw(pen.Canvas, 0, 12);
    }

    static Picture Strip(float width, Action<Land> draw) => Land.Strip(land =>
    {
        draw(land);
        land.Grain();
    }, width);

    /// <summary>Families on their way to John; they wave to who rides past, too far off to be fetched.</summary>
    static void Pilgrims(Land land, params float[] places)
    {
        Figure[] people = [Cast.Miriam, Cast.Andrew, Cast.Kiro];
        for (int i = 0; i < places.Length; i++)
        {
            Picture family = Pen.Draw(pen =>
            {
                for (int k = 0; k < people.Length - i % 2; k++) pen.At(k * 74, k * 5, 1, () => people[(i + k) % people.Length].Draw(pen, k == 1 ? Pose.Wave : Pose.Stand));
            });
            land.Put(pen => Ui.Hazy(family, Mix(Milk, Sand, 0.35f), 0.5f).Draw(pen.Canvas), (places[i], 394, 0.44f));
        }
    }

    /// <summary>A white rock with steps.</summary>
    static void Cliff(Pen pen, SKColor colour)
    {
        SKPath rock = Shape.Round(10, -110, 4, -96, -60, -50, -66, -40, -110, 30, -116, 46, -74, 88, -66, 112, 4);
        pen.Gradient(rock, -116, 4, Mix(colour, Milk, 0.6f), colour);
        pen.Mark(Shape.Round(8, 30, -116, 46, -74, 88, -66, 112, 4, 40, 4, 20, -60), Clear(Shade(colour), 0.35f), rock);
        foreach (var (x, y, width) in new[] { (-84f, -34f, 70f), (-30, -84, 44), (-50, -14, 90) }) pen.Mark(Shape.Box(x, y, width, 7, 3), Clear(Milk, 0.6f), rock);
    }
}
