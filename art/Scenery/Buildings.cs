/*
 * Paints buildings for backgrounds out of flat shapes, from the back to the front, with the ground
 * at 0 and heights negative. A method gets one or two colours and mixes shades from them, so a
 * building follows the palette of its scene. Block gives walls a light face and a dark right side,
 * Battlements and Bricks add detail, and Hole makes openings that Land.LightUp can light. Wall,
 * Arcade and Fence start at x = 0 and run to the right; the others are laid out around 0. Nothing
 * is stored.
 */
namespace Art;

/// <summary>What people built in backgrounds. The ground is at 0.</summary>
public static class Buildings
{
    public static void House(Pen pen, SKColor wall, SKColor roof, bool lit = false)
    {
        SKColor hole = lit ? Sun : Mix(Chestnut, wall, 0.1f);
        // The wall goes down to 2, a little below the ground, so that no gap shows under it.
        Block(pen, -44, -66, 88, 68, wall);
        // The roof juts out 6 on both sides and overlaps the wall's top edge, hiding its rounded
        // corners.
        pen.Mark(Shape.Box(-50, -74, 100, 14, 6), roof);
        Hole(pen, Shape.Svg($"M-20 2V-24Q-20 -38 -8 -38T4 -24V2Z"), hole);
        Hole(pen, Shape.Box(14, -46, 15, 15, 5), hole);
    }

    /// <summary>A tall house with a flat roof, an upper floor and steps.</summary>
    public static void TallHouse(Pen pen, SKColor wall, SKColor roof, bool lit = false)
    {
        SKColor hole = lit ? Sun : Mix(Chestnut, wall, 0.1f);
        Block(pen, -34, -128, 78, 130, wall);
        pen.Mark(Shape.Box(-40, -136, 90, 13, 6), roof);
        pen.Mark(Shape.Box(-34, -68, 78, 6, 2), Mix(wall, Shade(wall), 0.9f));
        Hole(pen, Shape.Svg($"M-14 2V-28Q-14 -44 0 -44T14 -28V2Z"), hole);
        foreach (float x in new[] { -20f, 12f }) Hole(pen, Shape.Svg($"M{x} -84V-100Q{x} -110 {x + 9} -110T{x + 18} -100V-84Z"), hole);
    }

    /// <summary>A house as large as wanted whose flat roof people can stand on, with shutters and a door in one colour.</summary>
    public static void FlatRoofed(Pen pen, float width, float height, SKColor wall, SKColor wood)
    {
        const float Usual = 230;
        // Doors and windows shrink with a low house but do not grow with a high one: height 115
        // gives 0.5, height 460 still 1.
        float size = MathF.Min(1, height / Usual);
        Block(pen, -width / 2, -height, width, height, wall);
        pen.Mark(Shape.Box(-width / 2 - 8, -height - 6, width + 16, 16, 6), Mix(wall, Sand, 0.35f));
        // Centres the row of windows. At full size a width of 460 has room for 4, at -162, -54, 54
        // and 162; 330 has room for 3, at -108, 0 and 108. A width of 100 gives a first place of
        // 54, beyond the limit of the loop, and so no window.
        float apart = 108 * size, first = -(MathF.Floor(width / apart) - 1) * apart / 2;
        for (float x = first; x < width / 2 - 30 * size; x += apart)
        {
            // An odd number puts one window in the middle, over the door; that one is left out.
            if (MathF.Abs(x) < 30) continue;
            Hole(pen, Shape.Box(x - 19 * size, -height + 50 * size, 38 * size, 52 * size, 18 * size), Mix(wood, Pal.Night, 0.45f));
            // At full size the shutters run from 20 to 36 on either side of the middle, just clear
            // of the window, which ends at 19.
            foreach (int side in new[] { -1, 1 }) pen.Mark(Shape.Box(x + (side * 28 - 8) * size, -height + 50 * size, 16 * size, 52 * size, 3), wood);
        }
        pen.Mark(Shape.Box(-29 * size, -104 * size, 58 * size, 104 * size, 26 * size), wood);
    }

    /// <summary>A tower with battlements, 190 high.</summary>
    public static void Tower(Pen pen, SKColor wall)
    {
        Block(pen, -32, -160, 64, 164, wall);
        // The teeth rise 13 above this y, to -189, which makes the height of the tower.
        Battlements(pen, -40, -176, 80, wall);
        Hole(pen, Shape.Svg($"M-8 -100V-118Q-8 -128 0 -128T8 -118V-100Z"), Mix(Chestnut, wall, 0.2f));
        Bricks(pen, wall, (-20, -78), (6, -60), (-16, -34), (8, -136));
    }

    /// <summary>A city wall with battlements, as long as wanted, 96 high, from its left end.</summary>
    public static void Wall(Pen pen, SKColor wall, float length)
    {
        Block(pen, 0, -84, length, 88, wall);
        Battlements(pen, -4, -98, length + 8, wall);
        // The two remainders shift the bricks up and down, so the pattern repeats only after six
        // steps. The first pair lies at heights -62 and -30, the second at -53 and -42.
        for (int i = 0; i < length / 74; i++) Bricks(pen, wall, (14 + i * 74, -62 + i % 3 * 9), (46 + i * 74, -30 - i % 2 * 12));
    }

    /// <summary>A gate between two towers, 150 wide.</summary>
    public static void Gate(Pen pen, SKColor wall)
    {
        Block(pen, -50, -120, 100, 124, wall);
        // The towers overlap the ends of the middle wall and must follow it; the battlements and
        // the door then go in front of them.
        foreach (int side in new[] { -1, 1 }) pen.At(side * 62, 0, 0.9f, () => Tower(pen, wall));
        Battlements(pen, -40, -132, 80, wall);
        SKPath door = Shape.Svg($"M-30 4V-48Q-30 -80 0 -80T30 -48V4Z");
        pen.Mark(door, Mix(Chestnut, wall, 0.15f));
        // The bars go up to -80, where the arch is highest only in its middle, so the door's path
        // has to trim the outer two.
        foreach (float x in new[] { -15f, 0f, 15f }) pen.Stroke(Shape.Curve(x, 4, x, -80), Mix(Cocoa, Chestnut, 0.55f), 3.5f, door);
    }

    /// <summary>The temple: steps, a high white front with pillars and gold.</summary>
    public static void Temple(Pen pen, SKColor wall)
    {
        SKColor gold = Mix(Sun, wall, 0.25f);
        // Each step is 12 high but only 10 above the last, so they overlap by 2. It also draws in
        // by 12 on both sides, from 260 wide to 236 and 212.
        for (int i = 0; i < 3; i++) pen.Mark(Shape.Box(-130 + i * 12, -10 - i * 10, 260 - i * 24, 12, 2), Mix(wall, Shade(wall), 0.35f + i * 0.15f));
        Block(pen, -96, -124, 192, 96, wall);
        // The high hall comes after the low, wide one and covers its middle; both stand on the top
        // step.
        Block(pen, -62, -196, 124, 168, wall);
        pen.Mark(Shape.Box(-70, -208, 140, 15, 4), gold);
        pen.Mark(Shape.Box(-102, -132, 40, 11, 3).Plus(Shape.Box(62, -132, 40, 11, 3)), gold);
        pen.Mark(Shape.Box(-24, -132, 48, 104, 4), Mix(Chestnut, wall, 0.12f));
        pen.Mark(Shape.Box(-24, -132, 48, 14, 2), gold);
        foreach (float x in new[] { -50f, -34f, 24f, 40f })
        {
            pen.Mark(Shape.Box(x, -150, 10, 122, 3), Mix(wall, Shade(wall), 0.45f));
            // The light strip covers the left 6 of the 10 units of a pillar; the dark rest makes
            // it look round.
            pen.Mark(Shape.Box(x, -150, 6, 122, 3), Light(wall));
            pen.Mark(Shape.Box(x - 3, -156, 16, 8, 3), gold);
        }
    }

    public static void Pyramid(Pen pen, SKColor stone)
    {
        pen.Mark(Shape.Round(3, -130, 2, 0, -150, 130, 2), stone);
        // The shaded side shares the peak and the right corner with the whole but starts at 22, so
        // the edge between the sides leans.
        pen.Mark(Shape.Round(3, 22, 2, 0, -150, 130, 2), Mix(stone, Shade(stone), 0.75f));
        SKPath whole = Shape.Round(3, -130, 2, 0, -150, 130, 2);
        // The courses are drawn across the full width, 25 apart, and cut to the outline.
        for (int i = 1; i < 6; i++) pen.Mark(Shape.Box(-130, -150 + i * 25, 260, 3.4f, 1), Clear(Shade(stone), 0.3f), whole);
    }

    /// <summary>A tower in steps that is still being built, with scaffolding on top.</summary>
    public static void StepTower(Pen pen, SKColor brick, int floors = 5)
    {
        for (int i = 0; i < floors; i++)
        {
            // Each floor is 24 narrower on both sides: half is 150, 126, 102, 78, 54. At the
            // eighth floor it would be -18, so floors must not exceed 7.
            float half = 150 - i * 24, top = -(i + 1) * 62;
            Block(pen, -half, top, half * 2, 64, Mix(brick, Linen, i * 0.05f));
            pen.Mark(Shape.Box(-half - 5, top - 4, half * 2 + 10, 11, 4), Mix(brick, Linen, 0.4f));
            // The arches are 18 wide and 40 apart. The lowest floor gets seven, from -128 to 112;
            // higher floors get fewer by themselves.
            for (float x = -half + 22; x < half - 20; x += 40)
                pen.Mark(Shape.Svg($"M{x} {top + 58}V{top + 34}Q{x} {top + 22} {x + 9} {top + 22}T{x + 18} {top + 34}V{top + 58}Z"), Mix(Chestnut, brick, 0.3f));
        }
    }

    /// <summary>Poles and boards around something unfinished, 120 high.</summary>
    public static void Scaffold(Pen pen, SKColor wood)
    {
        foreach (float x in new[] { -60f, 0f, 60f }) pen.Mark(Shape.Box(x - 4, -128, 8, 130, 3), Mix(wood, Shade(wood), 0.5f));
        foreach (float y in new[] { -42f, -90f }) pen.Mark(Shape.Box(-74, y, 148, 9, 3), wood);
        pen.Stroke(Shape.Curve(-58, -4, -2, -40), Mix(wood, Shade(wood), 0.3f), 6);
    }

    public static void Tent(Pen pen, SKColor cloth)
    {
        SKPath tent = Shape.Round(6, -84, 2, 0, -104, 84, 2);
        pen.Mark(tent, Mix(cloth, Shade(cloth), 0.5f));
        // The same shape moved 14 to the left and cut to the tent leaves a dark strip along the
        // right side.
        pen.Mark(tent.Move(-14, 0), cloth, tent);
        foreach (var (from, to) in new[] { (-64f, -44f), (44f, 64f) }) pen.Mark(Shape.Round(1, 0, -106, from, 4, to, 4), Mix(cloth, Milk, 0.5f), tent);
        pen.Mark(Shape.Round(3, -18, 4, 0, -62, 18, 4), Mix(Chestnut, cloth, 0.2f));
    }

    /// <summary>A market stall with a striped awning and baskets full of fruit.</summary>
    public static void Stall(Pen pen, SKColor awning)
    {
        SKColor wood = Mix(Clay, Linen, 0.2f);
        foreach (float x in new[] { -74f, 66f }) pen.Mark(Shape.Box(x, -120, 8, 122, 3), Mix(wood, Shade(wood), 0.6f));
        Block(pen, -84, -48, 168, 50, wood);
        SKColor[] fruits = [Coral, Sun, Meadow, Apricot];
        for (int i = 0; i < 4; i++)
        {
            // k % 3 is the column and k / 3 the row, so three fruits lie below and two on top.
            for (int k = 0; k < 5; k++) pen.Mark(Shape.Oval(-68 + i * 38 + k % 3 * 11, -56 - k / 3 * 9, 7, 7), Mix(fruits[i], Linen, 0.15f));
            // The basket comes after its fruit and hides the lower halves.
            pen.Mark(Shape.Round(3, -78 + i * 38, -52, -36 + i * 38, -52, -42 + i * 38, -34, -72 + i * 38, -34), Mix(Straw, wood, 0.3f));
        }
        for (int i = 0; i < 8; i++)
        {
            float left = -96 + i * 24;
            // The upper edge is drawn in to 0.86: the stripe that starts at -96 below starts at
            // about -83 above, so the awning seems to slope towards the viewer. Eight stripes of
            // 24 fill -96 to 96.
            pen.Mark(Shape.Svg($"M{left * 0.86f} -146H{(left + 24) * 0.86f}L{left + 24} -108Q{left + 12} -92 {left} -108Z"), i % 2 == 0 ? awning : Mix(awning, Milk, 0.8f));
        }
    }

    /// <summary>A well with a small roof.</summary>
    public static void Well(Pen pen, SKColor stone)
    {
        SKColor wood = Mix(Chestnut, stone, 0.25f);
        pen.Mark(Shape.Oval(0, 2, 62, 9), Clear(Plum, 0.22f));
        foreach (float x in new[] { -42f, 34f }) pen.Mark(Shape.Box(x, -112, 8, 76, 3), wood);
        pen.Mark(Shape.Round(5, -62, -104, -44, -136, 44, -136, 62, -104), Mix(Brick, stone, 0.25f));
        pen.Stroke(Shape.Curve(0, -104, 0, -66), Mix(Straw, stone, 0.2f), 3.4f);
        pen.Mark(Shape.Round(3, -11, -70, 11, -70, 8, -50, -8, -50), Mix(Clay, stone, 0.1f));
        // The stone ring is painted after the posts and hides their feet, which end at -36.
        Block(pen, -50, -44, 100, 46, stone);
        pen.Mark(Shape.Box(-56, -50, 112, 13, 6), Light(stone));
        Bricks(pen, stone, (-34, -28), (-4, -20), (20, -30), (-20, -10), (14, -8));
    }

    /// <summary>A fishing boat far off.</summary>
    public static void Sail(Pen pen, SKColor hull)
    {
        // Two faint bars below the hull stand for its reflection in the water.
        pen.Mark(Shape.Box(-70, 6, 150, 7, 3.5f), Clear(hull, 0.35f));
        pen.Mark(Shape.Box(-44, 22, 96, 6, 3), Clear(hull, 0.25f));
        pen.Mark(Shape.Svg($"M-78 -26Q0 -8 78 -26C74 -4 58 4 44 4H-44C-58 4 -74 -4 -78 -26Z"), hull);
        pen.Mark(Shape.Box(-4, -140, 7, 124, 3), hull);
        pen.Mark(Shape.Svg($"M7 -136C40 -110 66 -70 62 -36Q34 -28 7 -34Z"), Mix(hull, Linen, 0.75f));
        pen.Mark(Shape.Svg($"M-8 -120Q-44 -76 -50 -38Q-26 -32 -8 -36Z"), Mix(hull, Linen, 0.55f));
    }

    /// <summary>A row of round arches, 150 wide each and 260 high, from its left end.</summary>
    public static void Arcade(Pen pen, SKColor stone, int arches)
    {
        SKPath wall = Shape.Box(0, -260, arches * 150 + 30, 262, 4);
        // Between openings 120 wide stay pillars of 30: two arches make a wall of 330 with
        // openings at 30 to 150 and 180 to 300. The cut goes down to 4, past the wall's foot at 2,
        // so no sliver is left across the bottom.
        for (int i = 0; i < arches; i++) wall = wall.Minus(Shape.Svg($"M{i * 150 + 30} 4V-120Q{i * 150 + 30} -200 {i * 150 + 90} -200T{i * 150 + 150} -120V4Z"));
        // The dark copy, 9 to the right, shows through the openings as the depth of the wall.
        pen.Mark(wall.Move(9, 0), Mix(stone, Shade(stone), 0.8f));
        pen.Mark(wall, stone);
        pen.Mark(Shape.Box(-8, -274, arches * 150 + 46, 18, 5), Light(stone));
        // Runs up to and including arches, as there is one pillar more than there are arches.
        for (int i = 0; i <= arches; i++) pen.Mark(Shape.Box(i * 150 - 4, -124, 38, 11, 4), Light(stone));
    }

    /// <summary>A rock with a chamber in it, open, the round stone beside it. 300 wide.</summary>
    public static void Tomb(Pen pen, SKColor rock)
    {
        SKPath hill = Shape.Svg($"M-170 4C-176 -70 -130 -150 -50 -168C40 -186 130 -140 160 -60Q176 -24 172 4Z");
        pen.Mark(hill, Mix(rock, Shade(rock), 0.6f));
        // Moved up and left and cut to the hill, the light face leaves a shaded edge on the right.
        pen.Mark(hill.Move(-12, -6), rock, hill);
        SKPath door = Shape.Svg($"M-64 4V-66Q-64 -116 -16 -116T32 -66V4Z");
        pen.Mark(door, Mix(rock, Shade(rock), 1));
        // Smaller than the doorway by 10 at the sides and the top, so a dark frame stays around
        // the glow.
        pen.Gradient(Shape.Svg($"M-54 4V-64Q-54 -106 -16 -106T22 -64V4Z"), -106, 4, Mix(Sun, Milk, 0.6f), Mix(Sun, rock, 0.3f));
        pen.Mark(Shape.Oval(92, -46, 52, 52), Mix(rock, Shade(rock), 0.75f));
        pen.Mark(Shape.Oval(86, -50, 48, 48), Light(rock));
        pen.Mark(Shape.Oval(86, -50, 26, 26), Mix(rock, Light(rock), 0.5f));
    }

    /// <summary>A barn with a wide door, 200 high.</summary>
    public static void Barn(Pen pen, SKColor wood)
    {
        Block(pen, -100, -120, 200, 124, wood);
        // The roof reaches down to -112 and so covers the upper edge of the walls at -120.
        pen.Mark(Shape.Round(6, -122, -112, 0, -206, 122, -112), Mix(Brick, wood, 0.25f));
        pen.Mark(Shape.Box(-46, -84, 92, 88, 6), Mix(Chestnut, wood, 0.25f));
        pen.Stroke(Shape.Svg($"M-42 -80L42 0M42 -80L-42 0"), Mix(wood, Linen, 0.5f), 7);
        pen.Mark(Shape.Oval(0, -138, 15, 15), Mix(Chestnut, wood, 0.25f));
    }

    /// <summary>A fence of two rails, 240 long, from its left end.</summary>
    public static void Fence(Pen pen, SKColor wood)
    {
        foreach (float y in new[] { -46f, -22f }) pen.Mark(Shape.Box(0, y, 240, 9, 4), wood);
        // Posts stand at 8, 62, 116, 170 and 224; the last ends at 237, still within the rails.
        for (float x = 8; x < 240; x += 54) pen.Mark(Shape.Box(x, -62, 13, 64, 5), Mix(wood, Linen, 0.25f));
    }

    /// <summary>A temple of the Greeks, 280 wide.</summary>
    public static void GreekTemple(Pen pen, SKColor marble)
    {
        for (int i = 0; i < 3; i++) pen.Mark(Shape.Box(-140 + i * 10, -8 - i * 9, 280 - i * 20, 11, 2), Mix(marble, Shade(marble), 0.5f - i * 0.15f));
        // This dark wall is what one sees between the columns, so it has to come before them.
        pen.Mark(Shape.Box(-108, -128, 216, 104, 2), Mix(marble, Shade(marble), 0.9f));
        for (int i = 0; i < 6; i++)
        {
            // Six columns, 41 apart and 26 wide, reach from -116 to 115. The light part is 17 wide
            // and leaves the right side in shade.
            pen.Mark(Shape.Box(i * 41 - 116, -128, 26, 104, 3), Mix(marble, Shade(marble), 0.35f));
            pen.Mark(Shape.Box(i * 41 - 116, -128, 17, 104, 3), marble);
        }
        pen.Mark(Shape.Box(-126, -146, 252, 20, 3), Light(marble));
        pen.Mark(Shape.Round(4, -134, -144, 0, -200, 134, -144), marble);
        pen.Mark(Shape.Round(3, -92, -150, 0, -188, 92, -150), Mix(marble, Shade(marble), 0.4f));
    }

    /// <summary>
    /// Paints the whole block dark, then a light face that leaves a strip free on the right: 24% of
    /// the width, but at most 24. A wall 50 wide gets 12, one 192 wide gets 24.
    /// </summary>
    static void Block(Pen pen, float x, float y, float width, float height, SKColor colour)
    {
        SKPath block = Shape.Box(x, y, width, height, 5);
        pen.Mark(block, Mix(colour, Shade(colour), 0.8f));
        pen.Mark(Shape.Box(x, y, width - MathF.Min(24, width * 0.24f), height, 5), colour, block);
    }

    static void Battlements(Pen pen, float x, float y, float width, SKColor wall)
    {
        pen.Mark(Shape.Box(x, y, width, 18, 3), Mix(wall, Light(wall), 0.6f));
        // At least two teeth, since the next line divides by teeth - 1. They are spread so that
        // the first and last are flush with the ends: a width of 80 gives 3 teeth, at 0, 32.5 and
        // 65, each 15 wide.
        int teeth = Math.Max(2, (int)(width / 26));
        for (int i = 0; i < teeth; i++) pen.Mark(Shape.Box(x + i * (width - 15) / (teeth - 1), y - 13, 15, 18, 3), Mix(wall, Light(wall), 0.6f));
    }

    static void Bricks(Pen pen, SKColor wall, params (float X, float Y)[] places)
    {
        foreach (var (x, y) in places) pen.Mark(Shape.Box(x, y, 20, 10, 4), Mix(wall, Shade(wall), 0.35f));
    }

    /// <summary>A door or window; after sunset a lamp burns in it.</summary>
    static void Hole(Pen pen, SKPath shape, SKColor colour)
    {
        pen.Mark(shape, colour);
        // The lamp gets the same path as the opening. Doors painted with pen.Mark directly, like
        // that of Temple, do not pass through here.
        Land.LightUp(pen, shape);
    }
}
