/*
 * Holds the art of the game as static pictures, drawn in code and shared by levels, cards and
 * panels. The three hillsides begin with DrawSlope and add their own trees, tents or water; the
 * jars share DrawJar and the shards share Shard, so that shapes match and only colour or turn
 * differs. Drawing goes from back to front, with y growing downwards, so the order of the calls
 * decides what covers what.
 */
namespace Kelmo.Games.DaviEGolias;

/// <summary>Hillsides with walls, jars that may be hit and jars that may not, and what flies around.</summary>
static class Pictures
{
    /// <summary>
    /// Static fields are set from top to bottom, and Drops reads water while it is being set. These
    /// colours must therefore stay above the pictures, or the shard of the water jar would get an
    /// empty colour.
    /// </summary>
    static readonly SKColor stone = Mix(Sand, Mushroom, 0.35f), water = Mix(Denim, Lake, 0.3f);

    public static readonly Picture
        /// <summary>Where he meets Goliath: a green valley with a brook, and the giant's camp behind it.</summary>
        Valley = Land.Wide(land =>
        {
            land.DaySky();
            land.Clouds(Milk, (250, 190, 0.9f), (1090, 170, 0.8f), (700, 110, 0.6f));
            land.Hill(Mix(Lilac, Sky, 0.5f), 330, 350, 400, 430, 400, 340, 320);
            land.Hill(Mix(Lilac, Mint, 0.5f), 400, 420, 440, 446, 430, 400, 390);
            land.Put(Buildings.Tent, Mix(Linen, Sand, 0.3f), (1120, 436, 0.8f), (960, 440, 0.55f));
            land.Put(Buildings.Tent, Mix(Coral, Linen, 0.4f), (1030, 438, 0.7f), (1220, 436, 0.9f));
            SKPath floor = land.Hill(Meadow, 462, 446, 440, 438, 440, 440, 446);
            // The numbers go in threes, x, y and width: the brook is 20 wide at y 436 and 280 at y
            // 760, which makes it come nearer. And(floor) cuts off what would stick out over the
            // edge of the meadow.
            SKPath brook = Land.Ribbon(640, 436, 20, 700, 470, 40, 620, 520, 76, 600, 580, 120, 700, 650, 190, 660, 760, 280).And(floor);
            // The same brook moved 7 left and 5 up. The water is painted over it next, so a light
            // bank remains along one side.
            land.Pen.Mark(brook.Move(-7, -5).And(floor), Mix(Sand, Milk, 0.35f));
            land.Pen.Gradient(brook, 440, 720, Mix(Sky, Milk, 0.35f), Mix(Sky, Lake, 0.4f));
            land.Pen.Inside(brook, () => land.Ripples(460, 715, Clear(Milk, 0.6f), 40));
            land.Put(Growth.OliveTree, Mix(Olive, Mint, 0.2f), (80, 480, 1.3f), (220, 452, 0.7f));
            land.Grow(Mix(Meadow, Olive, 0.7f));
            land.Grain();
        }),
        Pasture = Land.Wide(land =>
        {
            // Comes first because it paints the sky and the hills over the whole picture; trees
            // put before it would be covered.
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
            // The bank has the same line as the brook, 10 higher at each point (612 and 622, 626
            // and 636), so a strip of sand that wide shows above the water.
            SKPath bank = land.Ridge(612, 626, 604, 628, 610, 624), brook = land.Ridge(622, 636, 614, 638, 620, 634);
            land.Pen.Mark(bank, Mix(Sand, Milk, 0.35f));
            land.Pen.Gradient(brook, 600, 720, Mix(Sky, Milk, 0.25f), Mix(Sky, Lake, 0.45f));
            land.Pen.Inside(brook, () => land.Ripples(634, 706, Clear(Milk, 0.55f), 40));
            // Covers the lower part of the water again, so the brook runs between two banks.
            land.Hill(Mix(Meadow, Sand, 0.35f), 716, 700, 706, 692, 704, 716);
            land.Grain();
        }),
        Camp = Land.Wide(land =>
        {
            DrawSlope(land, Mix(Meadow, Sand, 0.25f), Mix(Meadow, Sand, 0.12f));
            land.Put(Buildings.Tent, Mix(Linen, Sand, 0.3f), (96, 262, 1.7f), (1180, 262, 1.75f));
            land.Put(Buildings.Tent, Mix(Coral, Linen, 0.4f), (270, 236, 1.1f), (1000, 234, 1.1f));
            land.Grow(Mix(Olive, Sand, 0.1f), pattern: 3);
            land.Grain();
        }),
        Wall = Pen.Draw(DrawWall),
        Jar = Pen.Draw(pen => DrawJar(pen, Mix(Clay, Coral, 0.35f), isFull: false)),
        WaterJar = Pen.Draw(pen => DrawJar(pen, water, isFull: true)),
        Stone = Pen.Draw(DrawStone),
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

    /// <summary>
    /// Others pick shards by index, such as Shards[3] on the panel between levels, so keep order
    /// and count.
    /// </summary>
    public static readonly Picture[]
        Shards = [.. new[] { 0f, 40, 100, 200 }.Select(turn => Shard(Mix(Clay, Coral, 0.35f), turn))],
        Drops = [Pen.Draw(pen => pen.Fill(Shape.Drop(0, 0, 13), Sky, 3)), Pen.Draw(pen => pen.Fill(Shape.Drop(0, 0, 8), Sky, 2)), Shard(water, 60)];

    public static void DrawStone(Pen pen) => pen.Fill(Shape.Oval(0, 0, 11, 9.5f), Heather, 3);

    /// <summary>
    /// One four-cornered outline for all; turn rotates it around 0, so that a few pieces look
    /// different.
    /// </summary>
    static Picture Shard(SKColor colour, float turn) =>
        Pen.Draw(pen => pen.At(0, 0, 1, () => pen.Fill(Shape.Round(3, -13, -8, 10, -12, 14, 8, -6, 12), colour, 4), turn));

    /// <summary>A hillside that fills the screen up to the upper buttons; two walls will stand on it.</summary>
    static void DrawSlope(Land land, SKColor far, SKColor near)
    {
        land.DaySky();
        land.Clouds(Milk, (420, 90, 0.7f), (860, 70, 0.8f));
        land.Hill(Mix(Lilac, Sky, 0.55f), 190, 150, 180, 140, 170, 150, 180);
        land.Hill(Mix(far, Linen, 0.25f), 230, 210, 216, 226, 214, 208, 224);
        land.Hill(Mix(far, near, 0.4f), 350, 340, 336, 340, 336, 340, 350);
        land.Hill(near, 480, 470, 462, 462, 462, 470, 480);
    }

    /// <summary>Field stones laid on each other, without mortar. The upper edge is at 0.</summary>
    static void DrawWall(Pen pen)
    {
        pen.Mark(Shape.Oval(0, 96, 590, 15), Clear(Plum, 0.2f));
        // The dark ground behind the stones, seen in the gaps of 4 between them.
        pen.Mark(Shape.Box(-574, 6, 1148, 90, 18), Mix(stone, Shade(stone), 0.9f));
        for (int row = 0; row < 3; row++)
        {
            // The middle row starts 28 further right, at -550 instead of -578, so that its joints
            // do not stand in line with those of the rows above and below.
            float x = -578 + row % 2 * 28;
            // The row ends by x, and i just feeds the pattern. The last stone starts before 540,
            // so it keeps at least 38 up to the limit of 578.
            for (int i = 0; x < 540; i++)
            {
                // The remainder is 0 to 4, which gives widths from 62 to 96: stone 1 of row 0 has
                // 7 % 5 = 2, so 79. Rows go from the bottom up, at y 64, 33 and 2, and each third
                // stone of the top row is lifted by 4, to -2. Nothing is random, so the wall comes
                // out the same each time.
                float width = 62 + 34 * ((i * 7 + row * 3) % 5) / 4f, y = 64 - 31 * row - (row == 2 ? 4 * (i % 3 % 2) : 0);
                SKPath block = Shape.Box(x, y, MathF.Min(width, 578 - x), 31, 13);
                pen.Mark(block, Mix(stone, Shade(stone), 0.35f));
                // A lighter copy moved up and left and cut to the stone, which leaves a darker
                // edge at the right and below.
                pen.Mark(block.Move(-3, -4).And(block), Mix(stone, Linen, 0.2f + 0.12f * ((i + row) % 3)));
                x += width + 4;
            }
        }
    }

    /// <summary>Its middle is at 0, since rings and stones fly there.</summary>
    static void DrawJar(Pen pen, SKColor colour, bool isFull) => pen.At(0, 62, 1.36f, () =>
    {
        Things.Jar(pen, colour);
        // The clay jar ends here; the sign that follows tells the child which jar must stay whole.
        if (!isFull) return;
        // In the scaled drawing -34 comes to 62 - 34 * 1.36, about 16 below the middle. The disc
        // goes first, since the drop has the colour of the jar and would not show without it.
        pen.Mark(Shape.Oval(0, -34, 21, 21), Milk);
        pen.Mark(Shape.Drop(0, -34, 15), water);
    });
}
