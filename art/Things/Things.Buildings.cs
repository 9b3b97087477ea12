/*
 * Draws buildings, from a small house to a palace, each as Pen calls from back to front on a
 * ground line at y 0, with heights as negative y. Larger scenes place smaller drawings through
 * pen.At: City reuses House and Tower, and the houses on rock and sand share Cottage. DrawRoof
 * serves several of them, and the ark too. Parts that meet are made to overlap by a few units, and
 * the later one hides the joint, so moving a part or changing the order can open a gap. No method
 * keeps state; the result is what the pen has received.
 */
namespace Art;

public static partial class Things
{
    /// <summary>A small white house with a flat roof and a door in this colour.</summary>
    public static void House(Pen pen, SKColor door)
    {
        pen.Shadow(0, 0, 112);
        pen.Piece(() =>
        {
            SKPath wall = Shape.Box(-98, -148, 196, 148, 8);
            pen.Fill(wall, Linen, 9);
            foreach (var (x, y) in new[] { (-82f, -24f), (-58f, -120f), (58f, -30f), (74f, -42f) }) pen.Mark(Shape.Box(x, y, 22, 11, 5), Mix(Linen, Sand, 0.7f), wall);
            // The roof slab reaches down to -142, which is 6 below the top of the wall, so no seam
            // shows between them.
            pen.Fill(Shape.Box(-108, -164, 216, 22, 8), Clay, 5);
        });
        DrawDoor(pen, -30, 56, 92, door);
        DrawWindow(pen, 54, -86);
        foreach (float x in new[] { -74f, 0f, 74f }) pen.Fill(Shape.Oval(x, -138, 6, 6), Chestnut, 2);
    }

    /// <summary>Where Egypt is.</summary>
    public static void Pyramid(Pen pen)
    {
        const float Half = 132, High = 176, Row = 30;
        pen.Shadow(0, 0, Half + 12);
        pen.Piece(() =>
        {
            SKPath all = Shape.Round(8, -Half, 0, 0, -High, Half, 0);
            pen.Fill(all, Mix(Sand, Straw, 0.45f), 9);
            // The darker face shares the top and the right corner with the whole, and its lower
            // edge starts at x 26 rather than 0, so the pyramid is seen a little from the side.
            pen.Mark(Shape.Round(3, 26, 0, 0, -High, Half, 0), Mix(Sand, Clay, 0.55f), all);
            // Gives five lines, at heights 30, 60, 90, 120 and 150; the next would be 180, above
            // the top at 176. Each is as wide as the base and relies on the pyramid to bound it at
            // the slopes.
            for (float y = Row; y < High; y += Row) pen.Mark(Shape.Box(-Half, -y, 2 * Half, 4, 1), Clear(Clay, 0.45f), all);
        });
    }

    /// <summary>Wide open, with the sky behind it.</summary>
    public static void Window(Pen pen)
    {
        pen.Piece(() =>
        {
            pen.Fill(Shape.Box(-74, -176, 148, 160, 10), Mix(Linen, Sand, 0.4f), 9);
            pen.Fill(Shape.Box(-52, -156, 104, 128, 6), Sky, 5);
            pen.Fill(Shape.Box(-86, -26, 172, 24, 8), Clay, 6);
        });
        // The hinged edge is 138 high and the outer edge 170, which makes the shutters look as if
        // they swing towards the viewer.
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Round(4, side * 74, -168, side * 122, -186, side * 122, -16, side * 74, -30), Denim, 6);
    }

    /// <summary>Stands firm on a rock, with a red roof.</summary>
    public static void HouseOnRock(Pen pen)
    {
        pen.Shadow(0, 0, 150);
        pen.Piece(() =>
        {
            SKPath ground = Shape.Round(18, -146, 0, -130, -62, -70, -78, 60, -76, 124, -60, 148, 0);
            pen.Fill(ground, rock, 9);
            pen.Stroke(Shape.Curve(-110, -44, -74, -54, -40, -46), Light(rock), 6, ground);
        });
        // The foot stands at -72, a little below the rock's top at about -77. As the cottage comes
        // after the rock, it stands on the stone and does not float above it.
        pen.At(0, -72, 0.86f, () => Cottage(pen));
    }

    /// <summary>It leans already.</summary>
    public static void HouseOnSand(Pen pen)
    {
        pen.Shadow(0, 0, 150);
        // Here the cottage comes before the ground, the reverse of HouseOnRock. Its foot at -34
        // lies below the top of the sand, at about -40, so the sand buries the tilted lower edge.
        pen.At(4, -34, 0.86f, () => Cottage(pen), -7);
        pen.Piece(() =>
        {
            SKPath ground = Shape.Svg($"M-150 0C-130 -40 -80 -52 -30 -40C20 -30 70 -52 110 -42Q140 -30 150 0Z");
            pen.Fill(ground, Mix(Sand, Straw, 0.3f), 9);
            foreach (var (x, y) in new[] { (-96f, -16f), (-60f, -30f), (-20f, -14f), (24f, -20f), (66f, -30f), (104f, -14f) }) pen.Mark(Shape.Oval(x, y, 5, 3.4f), Clay, ground);
        });
    }

    /// <summary>
    /// Draws no shadow of its own: both callers cast a wider one for the whole scene, and a second
    /// would be shrunk and tilted with the house.
    /// </summary>
    public static void Cottage(Pen pen)
    {
        // The chimney comes first, so that the roof covers its lower part. The ridge is at -184
        // and the chimney's top at -204, so 20 of it stays in sight.
        pen.Fill(Shape.Box(42, -204, 24, 54, 4), Brick, 4);
        pen.Fill(Shape.Box(-82, -114, 164, 114, 6), Milk, 9);
        DrawRoof(pen, -106, 108, 60, 78, Coral);
        DrawDoor(pen, -26, 46, 76, Denim);
        DrawWindow(pen, 42, -62);
    }

    /// <summary>The inn to which the hurt man was brought; a lamp burns over its door.</summary>
    public static void Inn(Pen pen)
    {
        pen.Shadow(0, 0, 130);
        pen.Fill(Shape.Box(-112, -196, 224, 196, 8), Linen, 9);
        DrawRoof(pen, -188, 138, 92, 62, Brick);
        foreach (float x in new[] { -70f, 0f, 70f }) DrawWindow(pen, x, -146);
        DrawWindow(pen, -66, -58);
        DrawDoor(pen, 6, 60, 96, Olive);
        // One path makes both the arm from the wall and the short hanger at x 88. The hanger ends
        // at -96, inside the sign that starts at -98, so the two join.
        Rod(pen, $"M54 -108H96M88 -108V-96", Chestnut, 6);
        pen.Piece(() =>                                               // the sign: a bed
        {
            pen.Fill(Shape.Box(62, -98, 54, 40, 7), Straw, 4);
            pen.Stroke(Shape.Svg($"M72 -88V-68M72 -74H106V-68"), Chestnut, 5);
            pen.Mark(Shape.Oval(82, -80, 6, 4), Milk);
        });
    }

    /// <summary>A barn for the harvest.</summary>
    public static void Barn(Pen pen)
    {
        pen.Shadow(0, 0, 130);
        // The trailing numbers are heights for the seams, 38 apart. Stable passes the same four.
        pen.Piece(() => Planks(pen, Shape.Round(5, -108, 0, -108, -118, -70, -178, 0, -206, 70, -178, 108, -118, 108, 0), Brick, -150, -112, -74, -36));
        // The roof is only a thick line along the top of the wall, set 6 to 8 outside its corners;
        // at a width of 17 it still covers the wall's edge.
        pen.Fill(Shape.Tube(Shape.Svg($"M-122 -112L-76 -184L0 -214L76 -184L122 -112"), 17), Chestnut, 4);
        pen.Fill(Shape.Oval(0, -150, 19, 19), Sun, 4);
        pen.Piece(() =>
        {
            SKPath door = Shape.Box(-46, -92, 92, 92, 4);
            pen.Fill(door, Clay, 5);
            // The cross runs exactly from corner to corner, so its thick ends would stick out if
            // the door did not bound them.
            pen.Stroke(Shape.Svg($"M-46 -92L46 0M46 -92L-46 0M0 -92V0"), Linen, 7, door);
        });
    }

    /// <summary>A small city on a hill.</summary>
    public static void City(Pen pen)
    {
        // The houses go in before the tower, the tower before the middle house, and the hill last.
        // The middle house stands at -40 and the hill's crest is at -54, so the hill hides its
        // foot, and that house in turn hides the foot of the tower at -92.
        foreach (var (x, y, size) in new[] { (-82f, -46f, 0.42f), (84f, -44f, 0.42f), (-34f, -76f, 0.46f), (40f, -74f, 0.46f) }) pen.At(x, y, size, () => House(pen, x < 0 ? Lake : Clay));
        pen.At(2, -92, 0.5f, () => Tower(pen));
        pen.At(0, -40, 0.44f, () => House(pen, Olive));
        pen.Piece(() =>
        {
            SKPath hill = Shape.Svg($"M-160 0C-130 -34 -70 -54 0 -54C70 -54 130 -34 160 0Z");
            pen.Fill(hill, Meadow, 8);
            foreach (var (x, y) in new[] { (-80f, -18f), (0f, -32f), (70f, -14f) }) pen.Mark(Shape.Oval(x, y, 14, 5), Leaf(Meadow), hill);
        });
    }

    public static void Tent(Pen pen)
    {
        pen.Shadow(0, 0, 120);
        pen.Piece(() =>
        {
            SKPath tent = Shape.Round(6, -124, 0, -14, -150, 14, -150, 124, 0);
            pen.Fill(tent, Linen, 9);
            // The step of 2 gives -3, -1, 1 and 3, four wedges centred on x -108, -36, 36 and 108
            // at the ground. As these are odd numbers, a test for even and odd could not alternate
            // the colours, so two of them are named. The wedges start above the tent and end below
            // it, and the tent bounds them.
            for (int i = -3; i <= 3; i += 2) pen.Mark(Shape.Svg($"M0 -156L{i * 36 - 17} 4H{i * 36 + 17}Z"), i is -3 or 1 ? Coral : Lake, tent);
            // Comes after the stripes, because the dark opening must cover the inner ones.
            pen.Mark(Shape.Svg($"M0 -104C-8 -60 -26 -20 -38 4H38C26 -20 8 -60 0 -104Z"), Mix(Cocoa, Plum, 0.3f), tent);
        });
        pen.Fill(Shape.Box(-6, -172, 12, 28, 5), Chestnut, 2);
    }

    /// <summary>An open stable of wood with straw on its roof.</summary>
    public static void Stable(Pen pen)
    {
        pen.Shadow(0, 0, 150);
        pen.Piece(() => Planks(pen, Shape.Round(4, -116, 0, -116, -150, 0, -214, 116, -150, 116, 0), Chestnut, -150, -112, -74, -36));
        foreach (float x in new[] { -128f, 110f }) pen.Fill(Shape.Box(x, -160, 18, 160, 6), Clay, 4);
        pen.Fill(Shape.Blob(-110, 2, -70, -24, -20, -14, 30, -22, 80, -12, 110, 2), Sun, 6);
        pen.Piece(() =>
        {
            // The points run along the outer slope and back along the inner one, so this is a bent
            // band and the stable stays open beneath it.
            SKPath roof = Shape.Round(9, -160, -140, 0, -236, 160, -140, 148, -122, 0, -208, -148, -122);
            pen.Fill(roof, Straw, 7);
            foreach (int side in new[] { -1, 1 })
                foreach (float x in new[] { 26f, 62f, 98f, 132f }) pen.Stroke(Shape.Curve(side * x, -232 + x * 0.6f, side * (x + 4), -196 + x * 0.6f), Shade(Straw), 4, roof);
        });
    }

    public static void Well(Pen pen)
    {
        pen.Shadow(0, 0, 92);
        foreach (float x in new[] { -70f, 56f }) pen.Fill(Shape.Box(x, -190, 14, 130, 5), Chestnut, 3);
        pen.Fill(Shape.Box(-62, -166, 124, 13, 6), Clay, 3);
        // The dark opening comes before the rope and bucket, which hang in front of it, and the
        // stone front comes later to hide the opening's near edge and the feet of the posts.
        pen.Fill(Shape.Oval(0, -76, 68, 15), Night, 0);
        // The rope ends at -112, inside the bucket whose top is at -116, so it seems tied on.
        pen.Stroke(Shape.Curve(0, -158, 0, -112), Straw, 5.5f);
        pen.Piece(() =>
        {
            SKPath bucket = Shape.Svg($"M-19 -116H19L14 -82H-14Z");
            pen.Fill(bucket, Clay, 5);
            pen.Stroke(Shape.Curve(-22, -104, 22, -104), Chestnut, 5, bucket);
        });
        pen.Piece(() =>
        {
            Stones(pen, Shape.Svg($"M-76 -78Q0 -46 76 -78L70 -8Q0 14 -70 -8Z"));
            pen.Fill(Shape.Svg($"M-82 -82Q0 -48 82 -82V-66Q0 -32 -82 -66Z"), Linen, 5);
        });
        DrawRoof(pen, -182, 98, 60, 54, Brick);
    }

    public static void Tower(Pen pen)
    {
        pen.Shadow(0, 0, 66);
        pen.Piece(() =>
        {
            Stones(pen, Shape.Round(5, -56, 0, -48, -196, 48, -196, 56, 0));
            // Three battlements, each 24 wide with gaps of 26, in one path. Its lower edge at -190
            // overlaps the stones, which end at -196.
            pen.Fill(Shape.Svg($"M-62 -232H-38V-216H-12V-232H12V-216H38V-232H62V-190H-62Z"), Straw, 6);
        });
        pen.Fill(Shape.Svg($"M-13 -110V-138Q-13 -152 0 -152Q13 -152 13 -138V-110Z"), Night, 0);
        DrawDoor(pen, 0, 40, 62, Clay);
    }

    /// <summary>A tower that is still being built.</summary>
    public static void UnfinishedTower(Pen pen)
    {
        pen.Shadow(0, 0, 110);
        // Each storey is 72 high, 8 narrower on each side at its top, and the next leaves a ledge
        // of 14: the first ends at half width 92 and the second starts at 78. The third starts at
        // -138 though the second ends at -144, so it overlaps by 6.
        foreach (var (half, y) in new[] { (100f, 0f), (78f, -72f), (56f, -138f) })
            pen.Piece(() => Stones(pen, Shape.Round(6, -half, y, -half + 8, y - 72, half - 8, y - 72, half, y), 36, 24));
        pen.Piece(() => Stones(pen, Shape.Round(4, -36, -206, -36, -248, -4, -248, -4, -230, 22, -230, 22, -206), 30, 22));
        // Each opening is an arch 26 wide and 42 high, built up from the middle of its foot. The
        // upper ones start 6 above the foot of their storey.
        foreach (var (x, y) in new[] { (0f, 0f), (-48f, -78f), (48f, -78f), (0f, -144f) })
            pen.Fill(Shape.Svg($"M{x - 13} {y}V{y - 28}Q{x - 13} {y - 42} {x} {y - 42}Q{x + 13} {y - 42} {x + 13} {y - 28}V{y}Z"), Night, 0);
        pen.At(84, 0, 1, () => Ladder(pen), 12);
    }

    public static void Temple(Pen pen)
    {
        pen.Shadow(0, 0, 150);
        // The columns come first, so that the floor covers their feet by 2 and the beam under the
        // gable can cover their upper ends.
        foreach (float x in new[] { -104f, -52f, 0f, 52f, 104f }) pen.At(x, -22, 0.72f, () => Column(pen));
        pen.Piece(() =>
        {
            pen.Fill(Shape.Box(-148, -24, 296, 24, 6), Linen, 5);
            pen.Stroke(Shape.Curve(-140, -12, 140, -12), Sand, 4);
        });
        pen.Piece(() =>
        {
            pen.Fill(Shape.Round(8, -146, -172, 0, -244, 146, -172), Linen, 8);
            pen.Fill(Shape.Box(-140, -178, 280, 24, 6), Sun, 5);
            pen.Mark(Shape.Oval(0, -200, 15, 15), Sun);
        });
    }

    /// <summary>A palace with domes of gold.</summary>
    public static void Palace(Pen pen)
    {
        pen.Shadow(0, 0, 150);
        foreach (float x in new[] { -112f, 112f })
        {
            // Each dome ends in a flat edge at -168, and the wall drawn after it starts at -170
            // and hides that edge.
            pen.Fill(Shape.Svg($"M{x - 34} -168C{x - 38} -206 {x - 8} -212 {x} -230C{x + 8} -212 {x + 38} -206 {x + 34} -168Z"), Sun, 6);
            pen.Fill(Shape.Box(x - 32, -170, 64, 170, 6), Linen, 7);
            pen.Fill(Shape.Svg($"M{x - 12} -100V-126Q{x} -146 {x + 12} -126V-100Z"), Lake, 2);
        }
        pen.Fill(Shape.Svg($"M-62 -178C-72 -240 -14 -246 0 -278C14 -246 72 -240 62 -178Z"), Sun, 9);
        // The middle building reaches to x 84 and the wings start at 80, so it must follow them to
        // cover the joint.
        pen.Fill(Shape.Box(-84, -180, 168, 180, 8), Milk, 9);
        foreach (float x in new[] { -52f, 52f }) pen.Fill(Shape.Svg($"M{x - 13} -104V-134Q{x} -156 {x + 13} -134V-104Z"), Lake, 2);
        DrawDoor(pen, 0, 60, 96, Pomegranate);
    }

    /// <summary>A stall with an awning; what is sold lies on it.</summary>
    public static void MarketStall(Pen pen)
    {
        pen.Shadow(0, 0, 110);
        foreach (float x in new[] { -92f, 80f }) pen.Fill(Shape.Box(x, -170, 12, 170, 5), Chestnut, 3);
        // The fruit stands at -70 and the counter, drawn next, starts at -74, so the fruit seems
        // to lie behind its front edge.
        foreach (var (x, colour) in new[] { (-56f, Apricot), (-20f, Pomegranate), (18f, Apricot), (54f, Meadow) }) pen.At(x, -70, 0.6f, () => Fruit(pen, colour));
        pen.Piece(() => Planks(pen, Shape.Box(-104, -74, 208, 74, 6), Clay, -48, -24));
        pen.Piece(() =>
        {
            SKPath awning = Shape.Svg($"M-92 -206H92L116 -156Q100 -134 78 -152Q58 -134 39 -152Q20 -134 0 -152Q-20 -134 -39 -152Q-58 -134 -78 -152Q-100 -134 -116 -156Z");
            pen.Fill(awning, Milk, 7);
            // The stripes widen from 32 to 40 and spread from 31 to 39 a step, as the awning
            // flares downwards. They start 4 above it and end below its scallops, and it bounds
            // them.
            foreach (int i in new[] { -2, 0, 2 }) pen.Mark(Shape.Svg($"M{i * 31 - 16} -210H{i * 31 + 16}L{i * 39 + 20} -130H{i * 39 - 20}Z"), Coral, awning);
        });
    }

    /// <summary>
    /// The eaves are a y value, while half and ridge are half widths at the bottom and top. The
    /// height is subtracted, as up is negative: the cottage's eaves of -106 with height 78 put the
    /// ridge at -184. The two lines of tiles then fall at about -132.5 and -159; they have the full
    /// width of the eaves, and the roof bounds them.
    /// </summary>
    static void DrawRoof(Pen pen, float eaves, float half, float ridge, float height, SKColor colour) => pen.Piece(() =>
    {
        SKPath roof = Shape.Round(9, -half, eaves, -ridge, eaves - height, ridge, eaves - height, half, eaves);
        pen.Fill(roof, colour, 8);
        foreach (float part in new[] { 0.34f, 0.68f }) pen.Stroke(Shape.Curve(-half, eaves - height * part, half, eaves - height * part), Shade(colour), 4.5f, roof);
    });
}
