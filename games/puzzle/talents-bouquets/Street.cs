namespace Kelmo.Games.ParabolaTalentosKiro;

/// <summary>The wet street, its buses and who comes with them.</summary>
static class Street
{
    /// <summary>Where the wheels stand.</summary>
    public const float Road = -104;

    const float Horizon = 464;

    static readonly SKColor[] colours = [Coral, Lake, Sun];

    public static readonly AudioClip Music = Sounds.Music("happy-walk", new Dress(Shift: -1, Pace: 0.86f, Lead: "guitar"));

    /// <summary>A girl, a grandfather and a boy.</summary>
    public static readonly IReadOnlyList<Figure> Passengers = [Cast.Children[3], Cast.Grandfather with { InRight = null }, Cast.Children[0]];

    public static readonly IReadOnlyList<Picture>
        Buses = [.. colours.Select(colour => Pen.Draw(pen => DrawBus(pen, colour)))],
        /// <summary>Pale and without people, behind all that the child looks at.</summary>
        FarBuses = [.. colours.Select(colour => Ui.Hazy(Pen.Draw(pen => DrawBus(pen, colour, hasPeople: false)), Milk, 0.42f))],
        /// <summary>Upside down, as the wet road shows them. Without people: their faces would look like little monsters.</summary>
        Mirrored = [.. colours.Select(colour => Pen.Draw(pen => Upside(pen, () => DrawBus(pen, colour, hasPeople: false))))];

    public static readonly Picture
        Day = Land.Wide(land =>
        {
            land.Sky(Mix(Lilac, Sky, 0.5f), Mix(Sky, Milk, 0.4f), Mix(Apricot, Milk, 0.6f));
            land.Rainbow(860, 470, 380);
            land.Clouds(Mix(Milk, Lilac, 0.3f), (250, 110, 1), (980, 90, 1.2f));
            DrawWetRow(land, isNight: false);
            land.Grain();
        }),
        Night = Land.Wide(land =>
        {
            land.NightSky();
            land.Stars(40, 200);
            DrawWetRow(land, isNight: true);
            land.Grain();
        }),
        Roof = Pen.Draw(pen => DrawAwning(pen, 13)),
        /// <summary>Kiro's, open to the street.</summary>
        Stand = Pen.Draw(pen =>
        {
            foreach (float x in new[] { -176f, 176f }) pen.Fill(Shape.Box(x - 9, -440, 18, 440, 6), Mix(Linen, Mint, 0.3f), 4);
            pen.At(0, -424, 0.8f, () => DrawAwning(pen, 5));
        }),
        Sign = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Box(-8, -300, 16, 300, 6), Mix(Denim, Plum, 0.4f), 4);
            pen.Fill(Shape.Box(-30, -12, 60, 16, 7), Mix(Denim, Plum, 0.4f), 4);
            pen.Fill(Shape.Box(-62, -372, 124, 112, 24), Lake, 7);
            pen.At(0, -284, 0.38f, () => Things.Bus(pen, Milk));
        }),
        Counter = Pen.Draw(pen =>
        {
            SKColor wood = Mix(Olive, Mint, 0.4f);
            pen.Gradient(Shape.Box(-660, 0, 1320, 260, 0), 0, 240, wood, Mix(wood, Cypress, 0.55f));
            for (int i = 0; i < 12; i++) pen.Mark(Shape.Box(i * 112 - 630, 34, 5, 230, 2), Clear(Cypress, 0.35f));
            pen.Fill(Shape.Box(-670, -14, 1340, 40, 10), Mix(Linen, Mint, 0.25f), 6);
        }),
        Lamp = Pen.Draw(pen =>
        {
            pen.Glow(0, -432, 190, Clear(Sun, 0.6f));
            pen.Fill(Shape.Box(-9, -400, 18, 400, 6), Mix(Denim, Plum, 0.4f), 4);
            pen.Fill(Shape.Box(-24, -16, 48, 18, 6), Mix(Denim, Plum, 0.4f), 4);
            pen.Fill(Shape.Round(8, -34, -470, 34, -470, 22, -396, -22, -396), Mix(Sun, Milk, 0.45f), 5);
            pen.Fill(Shape.Svg($"M-44 -466L0 -504L44 -466Z"), Mix(Denim, Plum, 0.4f), 4);
        });

    /// <summary>Flowers for everybody: they stand in front, and are large.</summary>
    public static Prop Bucket(char flower, float x, float y = -292, float scale = 1.25f) => new(Pictures.Offers[flower], at: (x, y), scale);

    /// <summary>It has rained: now and then a drop falls from the roof, past the faces in the bus: on a cheek it would be a tear.</summary>
    public static SceneObject Drips() => new("Drips")
    {
        Enumerable.Range(0, 7).Select(i =>
        {
            var drop = new Prop(Pictures.Petal, at: (i * 165 - 553, 270), name: "Drop");
            float fall = i * 0.37f;
            drop.Add(new EachFrame(() =>
            {
                fall = (fall + Time.Delta / 2.4f) % 1;
                drop.Y = 270 - 620 * fall * fall;
                drop.Alpha = fall < 0.9f ? 1 : (1 - fall) * 10;
            }));
            return drop;
        }),
    };

    static void DrawWetRow(Land land, bool isNight)
    {
        Pen pen = land.Pen;
        SKColor[] walls = isNight
            ? [Mix(Denim, Plum, 0.4f), Mix(Denim, Plum, 0.6f)]
            : [Mix(Rose, Milk, 0.4f), Mix(Sun, Milk, 0.55f), Mix(Mint, Milk, 0.3f), Mix(Lilac, Milk, 0.4f)];
        SKColor road = isNight ? Mix(Pal.Night, Denim, 0.35f) : Mix(Sky, Lilac, 0.45f);
        Row();
        pen.Gradient(Shape.Box(-10, Horizon, 1300, 270, 0), Horizon, 720, Mix(road, Milk, isNight ? 0.05f : 0.4f), road);
        pen.Canvas.Save();
        pen.Canvas.Translate(0, Horizon * 2 + 14);
        pen.Canvas.Scale(1, -1);
        Row();
        pen.Canvas.Restore();
        pen.Mark(Shape.Box(-10, Horizon, 1300, 270, 0), Clear(road, 0.62f));
        pen.Mark(Shape.Box(-10, Horizon - 6, 1300, 20, 0), isNight ? Mix(Denim, Lilac, 0.3f) : Mix(Linen, Lilac, 0.2f));
        for (int i = 0; i < 9; i++) pen.Mark(Shape.Box(i * 157 % 1240, 506 + i * 71 % 190, 90 + i % 3 * 40, 5, 2), Clear(Milk, isNight ? 0.12f : 0.5f));

        void Row()
        {
            for (int i = 0; i < 8; i++)
            {
                float x = i * 166 - 20, height = 200 + i * 53 % 90;
                SKColor wall = walls[i % walls.Length];
                pen.Mark(Shape.Box(x, Horizon - height, 160, height, 6), wall);
                pen.Mark(Shape.Svg($"M{x - 8} {Horizon - height + 6}L{x + 80} {Horizon - height - 52}L{x + 168} {Horizon - height + 6}Z"), Mix(wall, Plum, 0.35f));
                foreach (var (dx, dy) in new[] { (28f, 36f), (94f, 36f), (28f, 112f), (94f, 112f) })
                    pen.Mark(Shape.Box(x + dx, Horizon - height + dy, 38, 50, 6), isNight ? Mix(wall, Sun, (i + (int)dx + (int)dy) % 3 == 0 ? 0.6f : 0.1f) : Mix(Lake, Milk, 0.5f));
            }
        }
    }

    static void DrawAwning(Pen pen, int stripes)
    {
        for (int i = 0; i < stripes; i++)
        {
            float x = (i - stripes / 2f) * 100;
            pen.Fill(Shape.Svg($"M{x} -20H{x + 100}V64A50 34 0 0 1 {x} 64Z"), i % 2 == 0 ? Mix(Pomegranate, Coral, 0.5f) : Milk, 7);
        }
    }

    static void Upside(Pen pen, Action draw)
    {
        pen.Canvas.Save();
        pen.Canvas.Scale(1, -1);
        draw();
        pen.Canvas.Restore();
    }

    /// <summary>As wide as the screen; the door stands at 170.</summary>
    static void DrawBus(Pen pen, SKColor colour, bool hasPeople = true)
    {
        SKColor glass = Mix(Sun, Milk, 0.65f), dark = Mix(Cocoa, Heather, 0.3f);
        pen.Mark(Shape.Box(-596, -60, 1192, 62, 20), Mix(dark, Plum, 0.3f));           // no light comes through below it
        pen.Piece(() =>
        {
            SKPath body = Shape.Svg($"M-622 -40V-300Q-622 -384 -540 -384H560Q622 -384 622 -320V-40Z");
            pen.Fill(body, colour, 14);
            pen.Stroke(Shape.Curve(-640, -138, 640, -138), Light(colour), 20, body);
            foreach (float x in new[] { -578f, -398f, -218f, -38f, 286f, 456f }) pen.Fill(Shape.Box(x, -334, x > 400 ? 130 : 150, 142, 18), glass, 5);
            pen.Fill(Shape.Box(130, -334, 132, 288, 14), Mix(colour, Plum, 0.3f), 6);
            foreach (float x in new[] { 142f, 200f }) pen.Fill(Shape.Box(x, -318, 50, 254, 10), glass, 4);
            pen.Fill(Shape.Oval(-600, -82, 18, 24), Mix(Sun, Milk, 0.3f), 4);
        });
        (float, Figure)[] people = hasPeople ? [(286, Cast.Children[1]), (-38, Cast.Grandmother), (456, Cast.Children[2])] : [];
        foreach (var (x, who) in people)
            pen.Inside(Shape.Box(x + 5, -329, x > 400 ? 120 : 140, 132, 14), () => pen.At(x + 66, -136, 1, () => who.Draw(pen, Pose.Wave)));
        foreach (float x in new[] { -410f, 430f })
        {
            pen.Fill(Shape.Oval(x, -50, 62, 62), dark, 9);
            pen.Fill(Shape.Oval(x, -50, 28, 28), Linen, 5);
        }
    }
}
