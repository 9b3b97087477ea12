namespace Kelmo.Games.BatismoNuva;

/// <summary>John's desert at noon: white rocks, cactuses, wild bees. What stands in a lane has its foot at 0.</summary>
static class Pictures
{
    static readonly SKColor chalk = Mix(Milk, Mushroom, 0.22f), ground = Mix(Sand, Milk, 0.35f);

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
            land.Put(Growth.Reed, Mix(Olive, Meadow, 0.3f), (2200, 404, 1), (2230, 404, 0.8f), (2262, 404, 1.1f));
        }));

    public static readonly Picture
        Ground = LaneGround.Of(ground, land =>
        {
            land.Put(Growth.Tuft, Mix(Olive, Sand, 0.25f), LaneGround.Borders(90, 310));
            land.Stones(Mix(chalk, Sand, 0.2f), LaneGround.Borders(220, 170, 1.2f));
        }, Mix(Milk, Sand, 0.28f)),
        Cactus = Pen.Draw(pen => pen.At(0, 0, 1.12f, () => Things.Cactus(pen))),
        Rocks = Pen.Draw(pen =>
        {
            pen.At(26, 0, 1.5f, () => Things.Rock(pen));
            pen.At(-50, 6, 0.95f, () => Things.Rock(pen));
            pen.At(10, -76, 1.1f, () => Animals.Lizard.Draw(pen));
        }),
        Hives = Pen.Draw(pen => pen.At(0, 0, 1.35f, () => Things.Thorns(pen))),
        /// <summary>Clouds in a ring, with light from behind.</summary>
        OpenSky = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Svg($"M-130 0L130 0L210 420L-210 420Z"), 0, 420, Glow(0.75f), Glow(0));
            pen.Mark(Shape.Oval(0, 0, 210, 84), Glow(0.9f));
            for (int i = 0; i < 12; i++)
            {
                float angle = i * MathF.Tau / 12;
                pen.At(250 * MathF.Cos(angle), 96 * MathF.Sin(angle), 1, () => pen.Mark(Shape.Fluff(0, 0, 88, 42, 7), Mix(Milk, Sky, i < 7 ? 0.14f : 0.03f)));
            }
        }),
        /// <summary>Around his knees.</summary>
        Water = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Blob(-150, -62, -60, -70, 60, -70, 150, -62, 175, 20, 0, 50, -175, 20), Mix(Sky, Lake, 0.32f));
            foreach (var (y, width) in new[] { (-58f, 110f), (-34, 150), (-8, 120) }) pen.Stroke(Shape.Curve(-width, y, -width / 3, y - 7, width / 3, y + 5, width, y - 2), Clear(Milk, 0.8f), 6);
        }),
        HeadInTheSand = Pen.Draw(pen =>
        {
            pen.At(-6, 0, 1.05f, () => Cast.Nuva.Draw(pen, Pose.Stand, Look.Open));
            pen.At(0, 0, 1, () => Animals.Ostrich.Draw(pen));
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

    public static SceneObject[] Bees() => [];

    static Picture Strip(float width, Action<Land> draw) => Land.Strip(land =>
    {
        draw(land);
        land.Grain();
    }, width);

    /// <summary>A white rock with steps.</summary>
    static void Cliff(Pen pen, SKColor colour)
    {
        SKPath rock = Shape.Round(10, -110, 4, -96, -60, -50, -66, -40, -110, 30, -116, 46, -74, 88, -66, 112, 4);
        pen.Gradient(rock, -116, 4, Mix(colour, Milk, 0.6f), colour);
        pen.Mark(Shape.Round(8, 30, -116, 46, -74, 88, -66, 112, 4, 40, 4, 20, -60), Clear(Shade(colour), 0.35f), rock);
        foreach (var (x, y, width) in new[] { (-84f, -34f, 70f), (-30, -84, 44), (-50, -14, 90) }) pen.Mark(Shape.Box(x, y, width, 7, 3), Clear(Milk, 0.6f), rock);
    }
}
