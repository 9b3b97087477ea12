namespace Kelmo.Games.DaviEGolias;

/// <summary>Hillsides with walls, jars that may be hit and jars that may not, and what flies around.</summary>
static class Pictures
{
    static readonly SKColor stone = Mix(Sand, Mushroom, 0.35f), water = Mix(Denim, Lake, 0.3f);

    public static readonly Picture
        /// <summary>Where he meets Goliath: early in the morning, with the sun behind the giant.</summary>
        Valley = Scenery.RockyValley.In(Daylight.Dawn),
        Pasture = Land.Wide(land =>
        {
            DrawSlope(land, Mix(Meadow, Mint, 0.35f), Meadow);
            land.Put(Growth.OliveTree, Mix(Olive, Mint, 0.2f), (60, 250, 1), (1210, 246, -1.1f), (1090, 214, 0.6f));
            land.Grow(Mix(Meadow, Olive, 0.7f));
            land.Grain();
        }),
        Brook = Land.Wide(land =>
        {
            DrawSlope(land, Mix(Meadow, Sand, 0.5f), Mix(Meadow, Sand, 0.3f));
            land.Put(Growth.Acacia, Mix(Olive, Sand, 0.15f), (90, 240, 1), (1190, 236, -1.1f));
            land.Put(Furniture.Boulder, Mix(Clay, Linen, 0.4f), (40, 700, 1.2f), (1250, 700, -1.2f));
            land.Grow(Mix(Olive, Sand, 0.2f), pattern: 2);
            SKPath bank = land.Ridge(612, 626, 604, 628, 610, 624), brook = land.Ridge(622, 636, 614, 638, 620, 634);
            land.Pen.Mark(bank, Mix(Sand, Milk, 0.35f));
            land.Pen.Gradient(brook, 600, 720, Mix(Sky, Milk, 0.25f), Mix(Sky, Lake, 0.45f));
            land.Pen.Inside(brook, () => land.Ripples(634, 706, Clear(Milk, 0.55f), 40));
            land.Hill(Mix(Meadow, Sand, 0.35f), 716, 700, 706, 692, 704, 716);
            land.Grain();
        }),
        Camp = Land.Wide(land =>
        {
            DrawSlope(land, Mix(Meadow, Apricot, 0.35f), Mix(Meadow, Apricot, 0.2f), isEvening: true);
            land.Put(Buildings.Tent, Mix(Linen, Sand, 0.3f), (96, 262, 1.7f), (1180, 262, 1.75f));
            land.Put(Buildings.Tent, Mix(Coral, Linen, 0.4f), (270, 236, 1.1f), (1000, 234, 1.1f));
            land.Grow(Mix(Olive, Sand, 0.1f), pattern: 3);
            land.Grain();
        }),
        Wall = Pen.Draw(DrawWall),
        Jar = Pen.Draw(pen => DrawJar(pen, Mix(Clay, Coral, 0.35f), isFull: false)),
        WaterJar = Pen.Draw(pen => DrawJar(pen, water, isFull: true)),
        Stone = Pen.Draw(pen => pen.Fill(Shape.Oval(0, 0, 11, 9.5f), Heather, 3)),
        Swish = Pen.Draw(pen =>
        {
            pen.Stroke(Shape.Oval(0, 0, 58, 17), Clear(Milk, 0.55f), 7);
            pen.Stroke(Shape.Oval(0, 0, 58, 17), Clear(Sun, 0.5f), 3.4f);
        }),
        /// <summary>Falls before Goliath's feet, towards David.</summary>
        GiantsShadow = Pen.Draw(pen => pen.Mark(Shape.Blob(-70, -4, -10, -14, 70, -4, 150, 40, 260, 74, 372, 92, 380, 132, 300, 140, 170, 104, 40, 60), Clear(Mix(Denim, Plum, 0.6f), 0.42f))),
        Stones = Pen.Draw(Things.FiveStones),
        Fire = Pen.Draw(Things.Campfire),
        Dust = Pen.Draw(pen => pen.At(0, 0, 0.55f, () => Things.Smoke(pen))),
        Spear = Pen.Draw(pen => pen.At(0, 0, 1.16f, () => Held.Spear(pen))),
        Flash = Pen.Draw(pen => pen.Fill(Shape.Star(0, 0, 46, 0.5f, 9, 0.1f), Sun, 7)),
        Dizzy = Pen.Draw(pen => Ui.DrawStar(pen, 15)),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(44, 78, 0.74f, () => Cast.Goliath.Draw(pen, Pose.Hold));
            pen.At(-48, 80, 0.8f, () => Cast.David.Draw(pen, Pose.Wave));
        });

    public static readonly Picture[]
        Shards = [.. new[] { 0f, 40, 100, 200 }.Select(turn => Shard(Mix(Clay, Coral, 0.35f), turn))],
        Drops = [Pen.Draw(pen => pen.Fill(Shape.Drop(0, 0, 13), Sky, 3)), Pen.Draw(pen => pen.Fill(Shape.Drop(0, 0, 8), Sky, 2)), Shard(water, 60)];

    /// <summary>A ring with a sign of its own, dull or shining.</summary>
    public static Picture Ring(SKColor colour, bool isRound, bool shines) => Pen.Draw(pen => pen.At(0, 0, 1.3f, () =>
    {
        SKPath Frame(float radius) => isRound ? Shape.Oval(0, 0, radius, radius) : Shape.Box(-radius, -radius, 2 * radius, 2 * radius, radius * 0.42f);
        if (shines)
        {
            pen.Stroke(Frame(70), Clear(Sun, 0.4f), 12);
            pen.Stroke(Frame(62), Sun, 8);
        }
        pen.Stroke(Frame(50), Cocoa, 18);
        pen.Stroke(Frame(50), shines ? Light(colour) : colour, 11);
        foreach (var (x, y) in new[] { (0f, -1f), (1, 0), (0, 1), (-1, 0) })
        {
            SKPath mark = Shape.Curve(x * 34, y * 34, x * 52, y * 52);
            pen.Stroke(mark, Cocoa, 15);
            pen.Stroke(mark, Milk, 7);
        }
    }));

    static Picture Shard(SKColor colour, float turn) =>
        Pen.Draw(pen => pen.At(0, 0, 1, () => pen.Fill(Shape.Round(3, -13, -8, 10, -12, 14, 8, -6, 12), colour, 4), turn));

    /// <summary>A hillside that fills the screen up to the upper buttons; three walls will stand on it.</summary>
    static void DrawSlope(Land land, SKColor far, SKColor near, bool isEvening = false)
    {
        if (isEvening) land.Sky(Mix(Denim, Lilac, 0.55f), Mix(Lilac, Rose, 0.5f), Mix(Apricot, Milk, 0.45f));
        else land.DaySky();
        land.Clouds(isEvening ? Mix(Milk, Rose, 0.4f) : Milk, (420, 90, 0.7f), (860, 70, 0.8f));
        land.Hill(Mix(Lilac, Sky, isEvening ? 0.2f : 0.55f), 190, 150, 180, 140, 170, 150, 180);
        land.Hill(Mix(far, Linen, 0.25f), 230, 210, 216, 226, 214, 208, 224);
        land.Hill(Mix(far, near, 0.4f), 350, 340, 336, 340, 336, 340, 350);
        land.Hill(near, 480, 470, 462, 462, 462, 470, 480);
    }

    /// <summary>Field stones laid on each other, without mortar. The upper edge is at 0.</summary>
    static void DrawWall(Pen pen)
    {
        pen.Mark(Shape.Oval(0, 96, 590, 15), Clear(Plum, 0.2f));
        pen.Mark(Shape.Box(-574, 6, 1148, 90, 18), Mix(stone, Shade(stone), 0.9f));
        for (int row = 0; row < 3; row++)
        {
            float x = -578 + row % 2 * 28;
            for (int i = 0; x < 520; i++)
            {
                float width = 62 + 34 * ((i * 7 + row * 3) % 5) / 4f, y = 64 - 31 * row - (row == 2 ? 4 * (i % 3 % 2) : 0);
                SKPath block = Shape.Box(x, y, MathF.Min(width, 578 - x), 31, 13);
                pen.Mark(block, Mix(stone, Shade(stone), 0.35f));
                pen.Mark(block.Move(-3, -4).And(block), Mix(stone, Linen, 0.2f + 0.12f * ((i + row) % 3)));
                x += width + 4;
            }
        }
    }

    /// <summary>Its middle is at 0, since rings and stones fly there.</summary>
    static void DrawJar(Pen pen, SKColor colour, bool isFull) => pen.At(0, 62, 1.36f, () =>
    {
        Things.Jar(pen, colour);
        if (!isFull) return;
        pen.Mark(Shape.Oval(0, -34, 21, 21), Milk);
        pen.Mark(Shape.Drop(0, -34, 15), water);
    });
}
