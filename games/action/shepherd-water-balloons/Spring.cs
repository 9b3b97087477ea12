namespace Kelmo.Games.OBomPastor1;

/// <summary>Where it all happens: a spring among rocks in the heat of noon, with a basin full of balloons and places to hide.</summary>
static class Spring
{
    static readonly SKColor rock = Mix(Sand, Mushroom, 0.3f), ground = Mix(Sand, Linen, 0.35f);

    public static readonly Picture Place = Land.Wide(land =>
    {
        land.Sky(Mix(Sky, Lake, 0.2f), Sky, Mix(Sky, Milk, 0.5f));
        land.Hill(Mix(rock, Lilac, 0.35f), 190, 150, 230, 250, 236, 160, 200);
        land.Hill(Mix(rock, Linen, 0.3f), 150, 230, 262, 270, 262, 240, 130);
        Fall(land);
        SKPath floor = land.Hill(ground, 372, 352, 366, 392, 366, 352, 372);
        Pool(land);
        land.Put(Furniture.Boulder, Mix(rock, Linen, 0.1f), (420, 412, 0.7f), (862, 410, -0.7f), (20, 520, 1.2f), (1262, 520, -1.2f));
        land.Pen.Mark(Shape.Oval(1120, 470, 330, 74), Clear(Mix(Denim, Lilac, 0.45f), 0.42f), floor);
        land.Pen.Mark(Shape.Oval(120, 470, 260, 60), Clear(Mix(Denim, Lilac, 0.45f), 0.42f), floor);
        land.Put((pen, green) => Growth.FruitTree(pen, green, Mix(Plum, Pomegranate, 0.3f)), Mix(Meadow, Olive, 0.5f), (1160, 410, 3.3f), (84, 400, 2.9f));
        land.Put(Growth.Tuft, Mix(Olive, Sand, 0.25f), (250, 640, 1.2f), (1040, 650, 1.3f), (500, 500, 0.9f), (800, 500, 0.9f));
        land.Stones(Mix(Sand, Mushroom, 0.2f), (330, 530, 1.2f), (960, 530, 1.2f), (90, 690, 1.5f), (1200, 690, 1.5f));
        land.Grain();
    });

    static readonly Picture
        glint = Pen.Draw(pen => pen.Mark(Shape.Star(0, 0, 13, 0.28f, 4), Milk)),
        bush = Pen.Draw(pen => Things.Bush(pen, Olive)),
        jars = Pen.Draw(pen =>
        {
            foreach (float x in new[] { -62f, 62f, 0f }) pen.At(x, x == 0 ? 4 : 0, 0.66f, () => Things.StoneJar(pen));
        }),
        wall = Pen.Draw(pen =>
        {
            pen.Shadow(0, 0, 100);
            Masonry(pen, 190, 66);
        }),
        trough = Pen.Draw(pen =>
        {
            pen.Shadow(0, 4, 250);
            Masonry(pen, 470, 104);
        });

    /// <summary>What a wolf hides behind; each is as high as his chest, and neighbours differ.</summary>
    public static Picture CoverAt(float x) => Math.Abs(x) switch { > 500 => jars, < 200 => wall, _ => bush };

    /// <summary>Looks out and stays there, for pictures without play.</summary>
    public static SceneObject Wolf(Picture wolf, (float X, float Y) at, float scale, float sway = 2, float seconds = 1.8f) => new("Den", at, scale)
    {
        new Prop(wolf, at: (0, Pictures.HeadHeight)) { new Sway(sway, seconds) },
        new Prop(CoverAt(at.X)),
    };

    /// <summary>The water glitters in the sun.</summary>
    public static SceneObject Glitter() => new("Glitter", at: (0, -62)) { Particles.Sparkle(new Vector2(430, 50), 5, glint) };

    /// <summary>Without balloons.</summary>
    public static Prop Bath(Place at, float scale) => new(trough, at, scale);

    /// <summary>Large in front, with more balloons than anybody can throw.</summary>
    public static SceneObject Basin(Place at) => new("Basin", at)
    {
        // With its knot up, else it would be an egg.
        from i in Enumerable.Range(0, 9)
        select new Prop(Pictures.Balloon, at: (i * 48 - 192, 166 + i % 2 * 16), scale: 1.2f) { Angle = 180 + (i * 37 % 5 - 2) * 9 },
        new Prop(trough),
    };

    /// <summary>Comes out of the rock in three steps.</summary>
    static void Fall(Land land)
    {
        SKPath water = Land.Ribbon(640, 262, 34, 646, 300, 46, 634, 340, 62, 640, 420, 92);
        land.Pen.Gradient(water, 260, 420, Mix(Sky, Milk, 0.6f), Mix(Sky, Lake, 0.3f));
        foreach (float x in new[] { -12f, 6f, 20f }) land.Pen.Stroke(Shape.Curve(640 + x, 276, 642 + x * 1.4f, 330, 640 + x * 1.6f, 390), Clear(Milk, 0.7f), 5);
    }

    static void Pool(Land land)
    {
        SKPath pool = Shape.Oval(640, 424, 250, 40);
        land.Pen.Mark(Shape.Oval(640, 426, 268, 48), Mix(rock, Linen, 0.4f));
        land.Pen.Gradient(pool, 384, 464, Mix(Sky, Milk, 0.4f), Mix(Sky, Lake, 0.5f));
        land.Pen.Inside(pool, () => land.Ripples(392, 460, Clear(Milk, 0.6f), 34));
    }

    /// <summary>A low wall with a flat top, standing on 0.</summary>
    static void Masonry(Pen pen, float width, float height)
    {
        SKColor stone = Mix(Sand, Mushroom, 0.35f), light = Mix(stone, Linen, 0.35f);
        pen.Line = 5;
        SKPath front = Shape.Box(-width / 2, -height, width, height + 4, 16);
        pen.Fill(front, stone, 8);
        for (int row = 0; row * 28 + 30 < height; row++)
            for (float x = -width / 2 + 10 - row % 2 * 26; x < width / 2; x += 56) pen.Mark(Shape.Box(x, row * 28 - height + 26, 48, 20, 7), light, front);
        pen.Fill(Shape.Box(-width / 2 - 8, -height - 6, width + 16, 22, 11), light, 4);
    }
}
