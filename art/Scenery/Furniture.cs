/*
 * Draws single pieces of furniture with a Pen, each around its own zero point, so that the caller
 * chooses place and size. A method builds its outline first and paints over it in layers; details
 * are often drawn too large and cut to the outline, which is passed as the last argument. Window
 * and Shelf also take a method that draws what is seen or stored in them: NightView and Meadow
 * suit the window, and Jars, Scrolls, Books and Flasks the shelf. Nothing is kept between calls.
 */
namespace Art;

/// <summary>What stands and hangs along the walls of rooms, in pale colours. Standing things have the floor at 0, hanging ones their middle.</summary>
public static class Furniture
{
    /// <summary>A window with a round top, 250 high, and what is seen through it.</summary>
    public static void Window(Pen pen, SKColor frame, Action<Pen>? view = null)
    {
        // A full circle joined with a box from its middle downwards gives the round top. The glass
        // has the same form, 18 smaller at each side, so both change together.
        pen.Mark(Shape.Box(-125, -125, 250, 250, 125).Plus(Shape.Box(-125, 0, 250, 120, 10)), frame);
        SKPath glass = Shape.Box(-107, -107, 214, 214, 107).Plus(Shape.Box(-107, 0, 214, 106, 6));
        // The colours given are those of the day; SkyNow turns them into the sky of the present
        // hour.
        pen.Gradient(glass, -110, 110, Land.SkyNow(Pal.Sky, Mix(Pal.Sky, Milk, 0.7f)));
        // The view is cut to the glass, so it may be larger than the window. It comes after the
        // sky and before the bars, which therefore stand in front of it.
        pen.Inside(glass, () => (view ?? Meadow)(pen));
        pen.Mark(Shape.Box(-6, -107, 12, 214, 4).Plus(Shape.Box(-107, 4, 214, 11, 4)), frame);
        pen.Mark(Shape.Box(-142, 112, 284, 22, 10), Mix(frame, Shade(frame), 0.4f));
    }

    /// <summary>Behind a window: night with stars.</summary>
    public static void NightView(Pen pen)
    {
        // Paints its own sky over the one from Window. The box is larger than the glass on all
        // sides and relies on the clip there.
        pen.Gradient(Shape.Box(-130, -130, 260, 260, 0), -110, 110, Night, Mix(Denim, Plum, 0.4f));
        foreach (var (x, y, size) in new[] { (-60f, -50f, 9f), (40f, -74f, 7f), (66f, -20f, 10f), (-20f, -84f, 6f), (-74f, 30f, 7f) }) pen.Mark(Shape.Star(x, y, size, 0.34f, 4, 0.06f), Milk);
    }

    /// <summary>A small plain opening in a thick wall, 90 wide.</summary>
    public static void Opening(Pen pen, SKColor wall, SKColor light)
    {
        pen.Mark(Shape.Svg($"M-52 60V-20Q-52 -66 0 -66T52 -20V60Z"), Mix(wall, Shade(wall), 0.9f));
        // The light sits off the middle: 12 of the dark wall stay visible at the left but only 4
        // at the right, which makes the wall look thick.
        pen.Mark(Shape.Svg($"M-40 60V-14Q-40 -52 4 -52T48 -14V60Z"), light);
        pen.Mark(Shape.Box(-62, 54, 124, 14, 6), Light(wall));
    }

    /// <summary>Iron bars for an opening.</summary>
    public static void Bars(Pen pen, SKColor iron)
    {
        // The bars stand around x 2 instead of 0 because the light of Opening runs from -40 to 48.
        // Draw them after it, at the same place and size.
        foreach (float x in new[] { -22f, 2f, 26f }) pen.Mark(Shape.Box(x - 4, -56, 8, 116, 4), iron);
        pen.Mark(Shape.Box(-42, -4, 92, 8, 4), iron);
    }

    /// <summary>A wooden door, 260 high.</summary>
    public static void Door(Pen pen, SKColor wood)
    {
        pen.Mark(Shape.Svg($"M-92 0V-170Q-92 -270 0 -270T92 -170V0Z"), Mix(wood, Linen, 0.4f));
        SKPath door = Shape.Svg($"M-74 0V-166Q-74 -250 0 -250T74 -166V0Z");
        pen.Mark(door, wood);
        // Three lines at steps of 37 divide the 148 of the door into four equal boards. They run
        // up to -260, past its top, and are cut to its round shape.
        foreach (float x in new[] { -37f, 0f, 37f }) pen.Stroke(Shape.Curve(x, 0, x, -260), Mix(wood, Shade(wood), 0.7f), 4.5f, door);
        foreach (float y in new[] { -60f, -180f }) pen.Mark(Shape.Box(-74, y, 100, 13, 6), Mix(Cocoa, wood, 0.5f), door);
        pen.Mark(Shape.Oval(48, -110, 9, 9), Mix(Sun, wood, 0.2f));
    }

    /// <summary>A pillar with gold at both ends, as high as the room needs.</summary>
    public static void Pillar(Pen pen, SKColor stone, float height = 540)
    {
        SKColor gold = Mix(Sun, stone, 0.4f);
        pen.Mark(Shape.Box(-38, -height, 76, height, 4), Mix(stone, Shade(stone), 0.6f));
        // Narrower than the layer below, so a strip of 22 stays in shade at the right.
        pen.Mark(Shape.Box(-38, -height, 54, height, 4), stone);
        // The grooves keep 40 free at both ends for the blocks, so height has to be well over 80;
        // with 540 they run from -500 to -40.
        foreach (float x in new[] { -24f, -6f, 12f }) pen.Mark(Shape.Box(x, 40 - height, 6, height - 80, 3), Mix(stone, Shade(stone), 0.3f));
        foreach (float y in new[] { -height, -36f })
        {
            pen.Mark(Shape.Box(-52, y, 104, 38, 8), Mix(stone, Light(stone), 0.5f));
            // The test tells the top block from the foot: gold goes to the lower edge of the top
            // one, 24 down, and to the upper edge of the foot, 2 down.
            pen.Mark(Shape.Box(-52, y + (y < -40 ? 24 : 2), 104, 12, 5), gold);
        }
    }

    /// <summary>A board on the wall, 190 wide, with what stands on it.</summary>
    public static void Shelf(Pen pen, SKColor wood, Action<Pen>? load = null)
    {
        // The load comes first, so the board covers its lower edge. It has to stand on 0 and keep
        // between -95 and 95.
        load?.Invoke(pen);
        pen.Mark(Shape.Box(-95, 0, 190, 15, 6), wood);
        pen.Mark(Shape.Box(-95, 11, 190, 5, 2), Mix(wood, Shade(wood), 0.8f));
        foreach (float x in new[] { -64f, 54f }) pen.Mark(Shape.Round(2, x, 15, x + 10, 15, x + 4, 36), Mix(wood, Shade(wood), 0.5f));
    }

    /// <summary>
    /// Each jar is drawn 62 high in its own coordinates and then scaled, so the middle one is about
    /// 68 high. The stripe is wider than the jar and is cut to its curve.
    /// </summary>
    public static void Jars(Pen pen)
    {
        foreach (var (x, size, colour) in new[] { (-56f, 0.9f, Clay), (0f, 1.1f, Mix(Brick, Linen, 0.25f)), (56f, 0.8f, Straw) })
            pen.At(x, 0, size, () =>
            {
                SKPath jar = Shape.Svg($"M-11 -62H11V-52C30 -44 30 -12 12 0H-12C-30 -12 -30 -44 -11 -52Z");
                pen.Mark(jar, Mix(colour, Linen, 0.25f));
                pen.Mark(Shape.Box(-40, -32, 80, 7, 0), Mix(colour, Milk, 0.65f), jar);
            });
    }

    /// <summary>Rolled books, as they were then.</summary>
    public static void Scrolls(Pen pen)
    {
        // Three rolls below, 28 apart and so just touching, and two above in the hollows between
        // them, 24 higher. The lowest points are at 0, on the board.
        foreach (var (x, y) in new[] { (-60f, -13f), (-32f, -13f), (-4f, -13f), (-46f, -37f), (-18f, -37f) })
        {
            pen.Mark(Shape.Oval(x, y, 14, 13), Mix(Linen, Straw, 0.4f));
            pen.Mark(Shape.Oval(x, y, 7, 6.5f), Mix(Straw, Clay, 0.4f));
            pen.Mark(Shape.Oval(x, y, 3, 3), Linen);
        }
        pen.Mark(Shape.Round(4, 26, 0, 38, -58, 54, -58, 44, 0), Mix(Coral, Linen, 0.3f));
    }

    public static void Books(Pen pen)
    {
        SKColor[] backs = [Pomegranate, Denim, Apricot, Plum, Olive, Lake];
        // Top and height change by the same amount, so books of 62, 54 and 46 all stand on 0. With
        // steps of 24 an eighth book would reach past the end of the shelf.
        for (int i = 0; i < backs.Length; i++) pen.Mark(Shape.Box(-78 + i * 24, -62 + i % 3 * 8, 20, 62 - i % 3 * 8, 4), Mix(backs[i], Linen, 0.2f));
    }

    public static void Flasks(Pen pen)
    {
        foreach (var (x, size, colour) in new[] { (-60f, 0.9f, Coral), (2f, 0.75f, Sun), (58f, 1f, Lilac) })
            pen.At(x, 0, size, () =>
            {
                SKPath glass = Shape.Svg($"M-9 -62H9V-42C26 -38 30 -24 30 -14Q30 0 16 0H-16Q-30 0 -30 -14C-30 -24 -26 -38 -9 -42Z");
                pen.Mark(glass, Clear(Milk, 0.75f));
                // The filling is a plain box cut to the glass; its upper edge at -24 is the level
                // of the liquid.
                pen.Mark(Shape.Box(-40, -24, 80, 30, 0), colour, glass);
                pen.Mark(Shape.Oval(-12, -26, 5, 9), Clear(Milk, 0.8f), glass);
                pen.Mark(Shape.Box(-12, -70, 24, 12, 5), Clay);
            });
    }

    /// <summary>A curtain gathered at the side, 500 high, hanging from 0.</summary>
    public static void Curtain(Pen pen, SKColor cloth)
    {
        SKPath curtain = Shape.Svg($"M-10 -4H170C168 90 130 190 62 262C78 340 84 420 96 500H-10Z");
        pen.Mark(curtain, cloth);
        // Each fold is two limbs, one narrowing to 6 at the tie and one widening again below it.
        // The tie is painted last and hides the gap between them, from 256 to 264.
        foreach (var (top, low, width) in new[] { (34f, 10f, 15f), (86f, 32f, 17f), (140f, 50f, 15f) })
        {
            pen.Mark(Shape.Limb(top, -4, top - 4, 150, low, 256, width, 6), Shade(cloth), curtain);
            pen.Mark(Shape.Limb(low, 264, low + 6, 380, low + 12, 506, 6, width), Shade(cloth), curtain);
        }
        pen.Mark(Shape.Box(-14, 248, 84, 22, 9), Mix(Sun, cloth, 0.2f));
    }

    /// <summary>An oil lamp on chains, hanging from 0.</summary>
    public static void Lamp(Pen pen, SKColor metal)
    {
        // The chains meet at y -90 and the bowl begins at -4, so the given place is that of the
        // bowl. The flame is painted before the bowl, which hides its lower part.
        foreach (int side in new[] { -1, 1 }) pen.Stroke(Shape.Curve(0, -90, side * 32, 0), Mix(metal, Shade(metal), 0.5f), 3.6f);
        pen.Mark(Shape.Drop(0, -14, 14), Mix(Sun, Apricot, 0.3f));
        pen.Mark(Shape.Drop(0, -11, 7), Milk);
        pen.Mark(Shape.Svg($"M-40 -4H40C38 18 20 28 0 28S-38 18 -40 -4Z"), metal);
    }

    /// <summary>A torch in its ring at the wall.</summary>
    public static void Torch(Pen pen, SKColor wood)
    {
        pen.Mark(Shape.Drop(0, -40, 24), Mix(Apricot, Coral, 0.2f));
        pen.Mark(Shape.Drop(1, -34, 13), Sun);
        pen.Mark(Shape.Round(4, -13, -24, 13, -24, 6, 50, -6, 50), wood);
        pen.Mark(Shape.Box(-17, -4, 34, 11, 4), Mix(Cocoa, wood, 0.45f));
    }

    /// <summary>A woven carpet that lies on the floor, 420 wide.</summary>
    public static void Rug(Pen pen, SKColor colour)
    {
        SKPath rug = Shape.Round(10, -180, -34, 180, -34, 225, 34, -225, 34);
        pen.Mark(rug, colour);
        pen.Mark(Shape.Round(8, -158, -25, 158, -25, 192, 24, -192, 24), Mix(colour, Linen, 0.45f));
        pen.Mark(Shape.Round(8, -142, -18, 142, -18, 172, 17, -172, 17), Mix(colour, Shade(colour), 0.25f));
        // The diamonds lean outwards like the rug's sides: their upper tips are 42 apart, their
        // middles 43 and their lower tips 44.
        for (int i = -3; i <= 3; i++) pen.Mark(Shape.Round(2, i * 42, -13, i * 43 + 15, 0, i * 44, 13, i * 43 - 15, 0), Mix(Sun, colour, 0.35f));
    }

    /// <summary>A heap of hay.</summary>
    public static void Hay(Pen pen, SKColor colour)
    {
        SKPath heap = Shape.Svg($"M-120 2C-116 -30 -84 -60 -50 -66C-20 -92 34 -86 58 -60C96 -50 118 -24 122 2Z");
        pen.Mark(heap, Mix(colour, Shade(colour), 0.4f));
        // The same outline moved up and left, in the lighter colour and cut to the heap, leaves a
        // darker rim at the right and below. Pot, Boulder and Barrel get their shade in the same
        // way.
        pen.Mark(heap.Move(-8, -9), colour, heap);
        foreach (var (x, y, lean) in new[] { (-70f, -28f, 10f), (-36f, -52f, -10f), (0f, -30f, 12f), (30f, -58f, -8f), (64f, -26f, 12f), (-10f, -68f, 8f), (88f, -12f, -8f), (-96f, -10f, 8f) })
            pen.Stroke(Shape.Curve(x - 12, y + lean, x + 12, y - lean), Light(colour), 3.8f, heap);
    }

    /// <summary>A big clay pot with a plant, 100 high.</summary>
    public static void Pot(Pen pen, SKColor clay)
    {
        pen.Mark(Shape.Oval(0, 2, 30, 6), Clear(Plum, 0.22f));
        // The leaves turn around their own foot at y -46. They come before the pot, so its rim
        // hides where they begin.
        foreach (var (x, turn) in new[] { (-14f, -36f), (14f, 34f), (-6f, -12f), (7f, 12f) })
            pen.At(x * 0.5f, -46, 1, () => pen.Mark(Shape.Svg($"M0 0C-12 -18 -10 -40 0 -54C10 -40 12 -18 0 0Z"), x > 0 ? Olive : Mix(Olive, Pal.Meadow, 0.5f)), turn);
        SKPath pot = Shape.Svg($"M-24 -50H24C32 -30 28 -10 18 0H-18C-28 -10 -32 -30 -24 -50Z");
        pen.Mark(pot, Mix(clay, Shade(clay), 0.7f));
        pen.Mark(pot.Move(-8, -3), Mix(clay, Linen, 0.12f), pot);
        pen.Mark(Shape.Box(-29, -56, 58, 11, 5), Mix(clay, Linen, 0.35f));
    }

    /// <summary>A friendly apparatus with a glass dome, lamps and a pipe, 300 high.</summary>
    public static void Machine(Pen pen, SKColor metal)
    {
        pen.Mark(Shape.Oval(0, 4, 120, 14), Clear(Plum, 0.25f));
        // Painted before the body, which covers the lower end of the pipe at (96, -60).
        pen.Stroke(Shape.Svg($"M96 -60H136V-210Q136 -250 104 -250H70"), Mix(metal, Shade(metal), 0.3f), 18);
        SKPath dome = Shape.Svg($"M-78 -84V-210C-78 -312 78 -312 78 -210V-84Z");
        pen.Mark(dome, Clear(Milk, 0.45f));
        pen.Mark(Shape.Box(-90, -150, 180, 80, 0), Clear(Mix(Lilac, Rose, 0.4f), 0.6f), dome);
        pen.Mark(Shape.Svg($"M-58 -92V-212C-58 -250 -38 -266 -24 -270C-38 -250 -40 -224 -40 -180V-92Z"), Clear(Milk, 0.65f));
        foreach (var (x, y, radius) in new[] { (20f, -176f, 9f), (-8f, -206f, 6f), (36f, -226f, 8f), (4f, -124f, 7f), (-30f, -116f, 5f) })
            pen.Mark(Shape.Oval(x, y, radius, radius), Clear(Milk, 0.75f));
        pen.Mark(Shape.Box(-34, -304, 68, 28, 11), metal);
        pen.Mark(Shape.Box(-110, -92, 220, 92, 18), Mix(metal, Shade(metal), 0.5f));
        pen.Mark(Shape.Box(-110, -92, 204, 84, 18), metal);
        SKColor[] lamps = [Coral, Sun, Pal.Meadow];
        for (int i = 0; i < lamps.Length; i++) pen.Mark(Shape.Oval(i * 36 - 78, -64, 11, 11), lamps[i]);
        pen.Mark(Shape.Box(-90, -40, 86, 12, 6), Mix(metal, Shade(metal), 0.6f));
        pen.Mark(Shape.Oval(56, -50, 28, 28), Linen);
        pen.Stroke(Shape.Curve(56, -50, 70, -64), Pomegranate, 5);
    }

    /// <summary>A rock that lies about, 180 wide.</summary>
    public static void Boulder(Pen pen, SKColor rock)
    {
        SKPath stone = Shape.Blob(-90, 4, -80, -50, -20, -86, 50, -70, 92, -20, 84, 6);
        pen.Mark(stone, Mix(rock, Shade(rock), 0.6f));
        pen.Mark(stone.Move(-12, -8), rock, stone);
    }

    /// <summary>A barrel, 96 high.</summary>
    public static void Barrel(Pen pen, SKColor wood)
    {
        pen.Mark(Shape.Oval(0, 2, 46, 8), Clear(Plum, 0.22f));
        SKPath barrel = Shape.Svg($"M-32 0C-44 -30 -44 -66 -32 -96H32C44 -66 44 -30 32 0Z");
        pen.Mark(barrel, Mix(wood, Shade(wood), 0.75f));
        // Moved only sideways, so the shade runs down the right side without a dark edge below.
        pen.Mark(barrel.Move(-10, 0), Mix(wood, Shade(wood), 0.15f), barrel);
        foreach (float y in new[] { -80f, -24f }) pen.Mark(Shape.Box(-50, y, 100, 10, 3), Mix(Cocoa, wood, 0.5f), barrel);
        pen.Mark(Shape.Oval(0, -96, 32, 7), Mix(wood, Linen, 0.4f));
    }

    /// <summary>A low table, 300 wide, with bread and a jug if wanted.</summary>
    public static void Table(Pen pen, SKColor wood, bool laid = false)
    {
        foreach (float x in new[] { -130f, 112f }) pen.Mark(Shape.Box(x, -70, 18, 72, 4), Mix(wood, Shade(wood), 0.6f));
        if (laid)
        {
            // Jug and loaves end at -86, just below the table's upper edge at -88. The board
            // therefore has to be painted after them, and it covers the tops of the legs too.
            pen.Mark(Shape.Svg($"M-14 -146H14V-132C32 -122 32 -98 18 -86H-18C-32 -98 -32 -122 -14 -132Z"), Mix(Clay, Linen, 0.25f));
            foreach (float x in new[] { -84f, 74f }) pen.Mark(Shape.Svg($"M{x - 34} -86C{x - 32} -110 {x + 32} -110 {x + 34} -86Z"), Mix(Straw, Linen, 0.25f));
        }
        pen.Mark(Shape.Box(-156, -88, 312, 24, 9), wood);
        pen.Mark(Shape.Box(-156, -72, 312, 9, 4), Mix(wood, Shade(wood), 0.6f));
    }

    /// <summary>
    /// What Window shows when no view is given: a cloud and two hills, without a sky because Window
    /// has painted it already. In this class the name Meadow means this method, so the colour is
    /// written Pal.Meadow.
    /// </summary>
    static void Meadow(Pen pen)
    {
        pen.Mark(Shape.Svg($"M-80 -30C-98 -30 -98 -54 -74 -54C-68 -76 -32 -74 -28 -54C-6 -58 -2 -30 -20 -30Z"), Milk);
        pen.Mark(Shape.Oval(-60, 130, 130, 70), Mix(Pal.Meadow, Mint, 0.4f));
        pen.Mark(Shape.Oval(100, 130, 110, 56), Mix(Olive, Mint, 0.4f));
    }
}
