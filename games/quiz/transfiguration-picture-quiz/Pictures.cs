namespace Kelmo.Games.TransfiguracaoJesus2;

/// <summary>The summit in white and silver, and the cloud upon it.</summary>
static class Pictures
{
    static readonly SKColor silver = Mix(Silver, Lilac, 0.22f), snow = Mix(Milk, Sky, 0.12f);

    public static readonly AudioClip Music = Sounds.Music("praise", new Dress(Shift: 4, Pace: 0.96, Lead: "glock"));

    public static readonly Picture
        Summit = Land.Wide(land =>
        {
            land.Sky(Mix(Sky, Lilac, 0.35f), Mix(Sky, Milk, 0.5f), Milk);
            land.Glow(640, 190, 460, Mix(Sun, Milk, 0.45f), 0.95f);
            land.Rays(640, 190, 900, 0, 360, 22, Milk);
            land.Hill(Mix(Lilac, Milk, 0.5f), 330, 270, 340, 350, 340, 260, 320);
            land.Hill(silver, 400, 370, 345, 330, 345, 370, 400);
            land.Hill(snow, 590, 550, 510, 490, 510, 550, 590);
            land.Grain(0.5f);
        }),
        /// <summary>The same in full light, from close by.</summary>
        Glory = Land.Wide(land =>
        {
            land.Sky(Mix(Sun, Apricot, 0.25f), Mix(Sun, Milk, 0.4f), Milk);
            land.Glow(640, 260, 620, Milk, 1);
            land.Rays(640, 250, 1000, 0, 360, 26, Milk);
            land.Hill(Mix(Sun, Milk, 0.72f), 600, 560, 520, 505, 520, 560, 600);
            land.Grain(0.5f);
        }),
        /// <summary>Down from the summit, on which the cloud still glows.</summary>
        Path = Land.Wide(land =>
        {
            land.Sky(Mix(Sky, Lake, 0.15f), Sky, Mix(Sky, Milk, 0.6f), Milk);
            land.Glow(640, 300, 480, Mix(Sun, Milk, 0.25f), 1);
            land.Rays(640, 300, 900, 0, 360, 20, Mix(Sun, Milk, 0.5f));
            land.Hill(silver, 470, 430, 370, 330, 370, 430, 470);
            land.Clouds(Milk, (410, 350, 2), (870, 350, 2), (640, 330, 2.8f));
            SKPath near = land.Hill(Mix(Mint, Milk, 0.25f), 540, 480, 440, 420, 440, 480, 540);
            land.Road(near, 0.2f, 640, 422, 60, 600, 470, 110, 690, 560, 240, 600, 740, 520);
            land.Stones(silver, (180, 640, 1.8f), (1080, 620, 1.7f), (960, 500, 1.2f), (330, 500, 1.2f));
            land.Grow(Mix(Olive, Sky, 0.15f), pattern: 2);
            land.Grain(0.7f);
        }),
        /// <summary>Cool shade, which goes with the cloud.</summary>
        Shade = Pen.Draw(pen => pen.Mark(Shape.Box(-650, -370, 1300, 740, 0), Clear(Mix(Heather, Denim, 0.3f), 0.46f))),
        /// <summary>Fills the screen when its question is asked.</summary>
        Sheet = Pen.Draw(pen => DrawCloud(pen, 600, 306, 16, rim: 24)),
        Spark = Pen.Draw(pen => pen.Mark(Shape.Star(0, 0, 15, 0.3f, 4, 0.08f), Milk)),
        /// <summary>What the lost friends see of the mountain.</summary>
        Fog = Pen.Draw(pen =>
        {
            foreach (var (x, y, size) in new[] { (-190f, 70f, 1.2f), (60f, 96f, 1.5f), (250f, 70f, 1f), (-40f, -96f, 1f), (210f, -90f, 1.2f) })
                pen.At(x, y, size, () => pen.Mark(Shape.Fluff(0, 0, 120, 26, 11), Clear(Milk, 0.8f)));
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Fill(Shape.Star(0, -18, 96, 0.72f, 12), Sun, 7);
            pen.At(0, 62, 0.9f, () => Cast.JesusShining.Draw(pen, Pose.Welcome, shadow: false));
            pen.At(-10, 66, 0.42f, () => DrawCloud(pen, 210, 66, 10, rim: 14));
        });

    public static readonly Picture[] Puffs = [.. new[] { 9, 10, 11 }.Select(bumps => Pen.Draw(pen =>
    {
        foreach (float glow in new[] { 26f, 15 }) pen.Mark(Shape.Fluff(0, 0, 176 + glow, 112 + glow, bumps), Clear(Mix(Sun, Milk, 0.25f), 0.5f));
        DrawCloud(pen, 176, 112, bumps, rim: 16);
        new TextBlock("?", new TextStyle(120, Clear(Mix(Lilac, Plum, 0.3f), 0.8f), Weight.Bold)).Draw(pen.Canvas, 0, 0);
    }))];

    static void DrawCloud(Pen pen, float wide, float high, int bumps, float rim)
    {
        pen.Line = 5;
        SKPath cloud = Shape.Fluff(0, 0, wide, high, bumps);
        pen.Fill(cloud.Plus(Shape.Oval(0, 0, wide, high)), Milk, rim);
    }
}
