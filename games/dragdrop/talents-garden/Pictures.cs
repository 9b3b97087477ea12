/*
 * Draws the garden's pictures in code: fixed ones are static fields, while those that depend on a
 * colour and a shape are made by methods. Both lean on the same private helpers for seeds, vases,
 * heads and domes, so a change there shows in the game, its icon and the finished scenery alike.
 * Inside a picture y grows downwards, so a vase stands on 0 and its rim is at -VaseHeight, whereas
 * the scenes that place the pictures count upwards. What is drawn later covers what came before,
 * which makes the order of the strokes matter.
 */
using SkiaSharp;

namespace Kelmo.Games.ParabolaDosTalentos1;

/// <summary>The roof over the town, vases, flowers and seeds.</summary>
static class Pictures
{
    /// <summary>From a vase's foot to its rim.</summary>
    public const float VaseHeight = 134;

    /// <summary>From the rim to the middle of an open flower.</summary>
    public const float StemHeight = 74;

    /// <summary>
    /// Static fields are set from top to bottom, so these stay above the pictures: a drawing that
    /// ran during that setup would otherwise find them unset.
    /// </summary>
    static readonly SKColor wall = Mix(Linen, Rose, 0.3f), wood = Mix(Clay, Linen, 0.25f);

    public static readonly Picture
        Town = Land.Wide(land =>
        {
            land.Sky(Mix(Sky, Milk, 0.15f), Mix(Sky, Milk, 0.55f), Mix(Rose, Milk, 0.55f), Mix(Apricot, Milk, 0.6f));
            land.Sun(250, 176, 50);
            land.Clouds(Mix(Milk, Rose, 0.15f), (520, 150, 0.8f), (1050, 170, 0.9f));
            land.Water(226, Mix(Apricot, Milk, 0.6f), Mix(Sky, Milk, 0.2f), Mix(Sky, Lake, 0.45f));
            land.Put(Buildings.Sail, Mix(Clay, Linen, 0.1f), (560, 272, 0.6f), (820, 256, -0.42f));
            // The houses come before the wall, whose top at 388 hides their feet: a house at 420
            // reaches below that line at each size.
            for (int i = 0; i < 9; i++)
            {
                SKColor stone = Mix(i % 2 == 0 ? Milk : Linen, Rose, 0.18f);
                // The remainder scatters the sizes the same way at each drawing: i = 1 gives 37 %
                // 5 = 2 and so 1.24, i = 2 gives 4 and so 1.48, i = 5 gives 0 and so 1.
                float size = 1 + i * 37 % 5 * 0.12f;
                land.Put(pen => DrawDome(pen, stone, i % 3 == 1 ? Mix(Coral, Linen, 0.3f) : Mix(Lake, Sky, 0.45f)), (30 + i * 152, 420, size));
            }
            land.Put(Growth.Cypress, Mix(Cypress, Mint, 0.25f), (118, 410, 0.9f), (890, 410, 0.85f));
            land.Pen.Gradient(Shape.Box(-10, 388, 1300, 350, 0), 388, 720, Mix(wall, Milk, 0.3f), wall, Mix(wall, Clay, 0.35f));
            land.Pen.Mark(Shape.Box(-10, 372, 1300, 24, 8), Mix(wall, Milk, 0.6f));
            // Stones in three rows, at 418, 452 and 486, each one 106 further right than the last.
            for (int i = 0; i < 13; i++) land.Pen.Mark(Shape.Box(i * 106 - 20, 418 + i % 3 * 34, 66, 20, 8), Clear(Clay, 0.16f));
            // Slanting bands that widen on the way down, from 34 at the top to 60 at the bottom.
            for (int i = 0; i < 8; i++) land.Pen.Mark(Shape.Svg($"M{i * 180} 560L{i * 180 + 130} 730H{i * 180 + 190}L{i * 180 + 34} 560Z"), Clear(Plum, 0.09f));
            land.Grain();
        }),
        /// <summary>Nothing to see: so much room small fingers have at a vase and its plant.</summary>
        TouchRoom = Pen.Draw(_ => { }, frame: SKRect.Create(-74, -230, 148, 250)),
        /// <summary>What a vase stands on while it rides.</summary>
        Plank = Pen.Draw(pen =>
        {
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Oval(side * 44, 22, 13, 13), Mix(Silver, Heather, 0.35f), 3);
            pen.Fill(Shape.Box(-72, -2, 144, 18, 7), wood, 4);
        }),
        Rail = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Box(-660, 0, 1320, 24, 0), 0, 24, Mix(Chestnut, Clay, 0.4f), Mix(Chestnut, Plum, 0.3f));
            pen.Mark(Shape.Box(-660, 0, 1320, 6, 0), Mix(Clay, Linen, 0.4f));
        }),
        Sprout = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Svg($"M0 -34C-6 -58 -32 -64 -46 -54C-38 -36 -18 -28 0 -34Z"), Meadow, 4);
            pen.Fill(Shape.Svg($"M0 -34C8 -62 34 -70 48 -62C42 -42 20 -30 0 -34Z"), Meadow, 4);
            // The stem comes last, to cover the point at (0, -34) where both leaves meet.
            pen.Fill(Shape.Tube(Shape.Svg($"M0 8Q4 -14 0 -34"), 8), Olive, 2);
        }),
        /// <summary>Over a sprout that is thirsty.</summary>
        Thirst = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Oval(0, 0, 29, 29), Milk, 4);
            pen.Fill(Shape.Drop(0, 2, 16), Mix(Sky, Lake, 0.4f), 3);
        }),
        /// <summary>Two paws that rub its eyes.</summary>
        Paws = Pen.Draw(pen =>
        {
            foreach (float x in new[] { 12f, 26f }) pen.Fill(Shape.Limb(x - 4, 16, x, 8, x, -2, 7, 9), Cocoa, 1);
        }),
        Bud = Pen.Draw(pen => pen.Fill(Shape.Oval(0, 0, 7, 8), Meadow, 2)),
        Thirsty = Pen.Draw(pen =>
        {
            for (int i = 0; i < 2; i++)
            {
                // Takes kinds 0 and 2, so that two different vase and flower shapes stand side by
                // side.
                Kind kind = Kind.All[i * 2];
                float x = i * 120 - 60;
                pen.At(x, 92, 0.72f, () => DrawVase(pen, kind.Colour, kind.Index));
                // The stem starts at the rim: a vase at 92 with scale 0.72 ends at 92 - 134 *
                // 0.72, about -4.5. It bends over and down to the head, which hangs turned by 150
                // degrees.
                pen.Fill(Shape.Tube(Shape.Svg($"M{x} -6C{x} -64 {x + 50} -58 {x + 46} -10"), 8), Mix(Olive, Straw, 0.4f), 2);
                pen.At(x + 44, 14, 0.74f, () => DrawHead(pen, kind.Colour, kind.Index, Mix(kind.Colour.Colour, Mushroom, 0.35f)), 150);
            }
            pen.At(-34, -92, 1.15f, () => Held.WateringCan(pen), 38);
            pen.Fill(Shape.Drop(28, -38, 9), Sky, 2);
        }),
        Jungle = Pen.Draw(pen =>
        {
            for (int row = 0; row < 4; row++)
                for (int i = 0; i < 13; i++)
                {
                    // Stepping by 3 within four kinds keeps neighbours in a row different: row 0
                    // runs 0, 3, 2, 1, and each further row starts one kind later.
                    Kind kind = Kind.All[(i * 3 + row) % 4];
                    // Odd rows shift by 54, half the spacing of 108, to fill the gaps of the row
                    // above. The outer columns stand up to 78 higher than the middle, and the
                    // remainder roughens the line: row 2, i = 1 gives x = -542 and y = 168 - 130 -
                    // 65 + 29 = 2.
                    float x = i * 108 - 650 + row % 2 * 54, y = row * 84 - 130 - MathF.Abs(i - 6) * 13 + i * 29 % 30;
                    pen.Fill(Shape.Blob(x - 60, y + 40, x, y + 20, x + 62, y + 44, x, y + 120), row % 2 == 0 ? Olive : Mix(Cypress, Meadow, 0.4f), 7);
                    pen.At(x, y, 1.2f, () => DrawHead(pen, kind.Colour, kind.Index, kind.Colour.Colour), i * 17 % 30 - 15);
                }
        }),
        /// <summary>They grow up a post of the trellis.</summary>
        Climbers = Pen.Draw(pen =>
        {
            SKPath stem = Shape.Curve(0, 370, 24, 250, -18, 130, 20, 10, -12, -90, 4, -190);
            pen.Stroke(stem, Mix(Cypress, Plum, 0.2f), 10);
            // Even leaves sit left of the stem and are turned by 200 degrees to point away from
            // it; odd ones sit right and point right. They climb from 350 to -150 in steps of 50.
            for (int i = 0; i < 11; i++)
                pen.At(i % 2 * 26 - 13, 350 - i * 50, 1, () => pen.Mark(Shape.Blob(0, 0, 24, -22, 58, -16, 34, 10), Mix(i % 3 == 0 ? Olive : Cypress, Plum, 0.15f)), i % 2 == 0 ? 200 : -10);
            for (int i = 0; i < 5; i++)
            {
                // Gives kinds 0, 3, 2, 1, 0 from the bottom up, so no two heads in succession are
                // alike.
                Kind kind = Kind.All[i * 3 % 4];
                pen.At(i % 2 * 30 - 15, 320 - i * 118, 0.72f, () => DrawHead(pen, kind.Colour, kind.Index, Mix(kind.Colour.Colour, Plum, 0.18f)), i * 40);
            }
        }),
        Door = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Svg($"M-150 330V-90C-150 -190 -80 -230 0 -230S150 -190 150 -90V330Z"), Mix(wall, Milk, 0.4f), 10);
            pen.Mark(Shape.Svg($"M-112 330V-84C-112 -160 -60 -192 0 -192S112 -160 112 -84V330Z"), Mix(Chestnut, Night, 0.45f));
            pen.Fill(Shape.Svg($"M112 330V-84L204 -120V330Z"), Mix(Lake, Denim, 0.3f), 8);
        }),
        Board = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Box(-390, -136, 780, 272, 0), -130, 130, Mix(Sky, Milk, 0.45f), Mix(Rose, Milk, 0.6f));
            // The strip begins at 92, so that vases which the tutorials put at -112 in scene
            // units, 112 here, stand on it.
            pen.Mark(Shape.Box(-390, 92, 780, 60, 0), wall);
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(0, 96, 1.05f, () => DrawVase(pen, SignedColour.Red, 0));
            pen.At(0, -52, 1.25f, () => DrawHead(pen, SignedColour.Red, 0, SignedColour.Red.Colour));
        });

    public static Picture Seed(SignedColour colour) => Pen.Draw(pen => DrawSeed(pen, colour));

    public static Picture Vase(SignedColour colour, int shape) => Pen.Draw(pen => DrawVase(pen, colour, shape));

    public static Picture Head(SignedColour colour, int shape) => Pen.Draw(pen => DrawHead(pen, colour, shape, colour.Colour));

    public static Picture Flower(SignedColour colour, int shape) => Pen.Draw(pen =>
    {
        // The stem must end at -StemHeight: the bee and the counted flower are placed by the same
        // constant and would miss the head if this differed.
        pen.Fill(Shape.Tube(Shape.Svg($"M0 12Q5 -28 0 {-StemHeight}"), 9), Olive, 2);
        pen.Fill(Shape.Svg($"M2 -4C10 -30 36 -34 46 -24C36 -6 18 2 2 -4Z"), Meadow, 4);
        pen.At(0, -StemHeight, 1, () => DrawHead(pen, colour, shape, colour.Colour));
    });

    /// <summary>Seeds to take from; on its front is what grows from them.</summary>
    public static Picture Jar(SignedColour colour, int shape) => Pen.Draw(pen =>
    {
        // Seeds first: the jar's front starts at -34 and hides their lower ends, so they seem to
        // stick out of it.
        foreach (var (x, y) in new[] { (-62f, -44f), (62f, -44f), (-22f, -56f), (24f, -56f) }) pen.At(x, y, 0.7f, () => DrawSeed(pen, colour));
        pen.Fill(Shape.Round(16, -112, -34, 112, -34, 98, 62, -98, 62), wood, 8);
        pen.At(-48, 13, 0.74f, () => DrawHead(pen, colour, shape, colour.Colour));
        pen.Fill(Shape.Box(2, -12, 78, 50, 16), Milk, 3);
    });

    /// <summary>A window box for the flowers that have grown.</summary>
    public static Picture Box(SignedColour colour) => Pen.Draw(pen =>
    {
        pen.Fill(Shape.Box(-102, 0, 204, 42, 12), Milk, 5);
        // Its centre at 21 is the middle of the box and level with the score box's number, which
        // sits at -21 in scene units.
        pen.At(-78, 21, 1, () => colour.Spot(15).Draw(pen.Canvas));
    });

    static void DrawSeed(Pen pen, SignedColour colour)
    {
        pen.Fill(Shape.Blob(0, -42, 30, -12, 28, 24, 0, 38, -28, 24, -30, -12), colour.Colour, 7);
        // The sign is drawn on seeds, vases and heads alike, so a match can be found without
        // telling the colours apart.
        pen.Draw(colour.Sign, 0, 6, 17, colour.Ink);
    }

    /// <summary>A pot, an amphora, a bowl on a foot and a box: their rims are equally high.</summary>
    static void DrawVase(Pen pen, SignedColour colour, int shape)
    {
        pen.Shadow(0, 0, 60);
        // The amphora's handles go before its body, which covers their ends.
        if (shape == 1) foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Tube(Shape.Svg($"M{side * 32} -112C{side * 78} -118 {side * 74} -70 {side * 50} -62"), 10), colour.Colour, 2);
        pen.Piece(() =>
        {
            // The bodies end between -120 and -124, and the rim, from -134 to -112, covers that
            // difference. Plants and seeds can therefore use one height for all shapes. An index
            // other than 0, 1 or 2 gives the box.
            pen.Fill(shape switch
            {
                0 => Shape.Round(10, -56, -120, 56, -120, 40, 0, -40, 0),
                1 => Shape.Svg($"M-34 -124C-30 -100 -58 -88 -58 -56C-58 -26 -34 -14 -30 0H30C34 -14 58 -26 58 -56C58 -88 30 -100 34 -124Z"),
                2 => Shape.Svg($"M-64 -120C-62 -66 -40 -36 -14 -32L-30 0H30L14 -32C40 -36 62 -66 64 -120Z"),
                _ => Shape.Box(-52, -122, 104, 122, 12),
            }, colour.Colour, 9);
            // The amphora's neck is only 34 to each side, so it gets a narrower rim; 66 still
            // overlaps the bowl, the widest of the others at 64.
            float rim = shape == 1 ? 42 : 66;
            pen.Fill(Shape.Box(-rim, -VaseHeight, rim * 2, 22, 9), Light(colour.Colour), 4);
        });
        // The bowl narrows to its foot at -32, so its sign sits higher, where there is room.
        pen.Draw(colour.Sign, 0, shape == 2 ? -76 : -58, 24, colour.Ink);
    }

    /// <summary>Hearts, points, a ring of rays, or a cup.</summary>
    static void DrawHead(Pen pen, SignedColour colour, int shape, SKColor petals)
    {
        pen.Piece(() =>
        {
            // The turns close the circle: 5 hearts by 72 degrees, 12 rays by 30. Petals have their
            // own colour parameter so that a head can be faded while its sign keeps the colour's
            // ink.
            if (shape == 0) for (int i = 0; i < 5; i++) pen.At(0, 0, 1, () => pen.Fill(Shape.Heart(0, -24, 17), petals, 4), i * 72);
            else if (shape == 1) pen.Fill(Shape.Star(0, 0, 46, 0.5f, 6, 0.12f), petals, 6);
            else if (shape == 2) for (int i = 0; i < 12; i++) pen.At(0, 0, 1, () => pen.Fill(Shape.Oval(0, -28, 8, 16), petals, 3), i * 30);
            else pen.Fill(Shape.Svg($"M-40 -40L-18 -22L0 -46L18 -22L40 -40C48 4 30 36 0 38S-48 4 -40 -40Z"), petals, 7);
        });
        if (shape != 3) pen.Fill(Shape.Oval(0, 0, 17, 17), Mix(Sun, Milk, 0.35f), 3);
        // The cup has no light middle, so its sign is larger and in the ink that belongs to the
        // colour; on the others it must fit the disc of radius 17.
        pen.Draw(colour.Sign, 0, shape == 3 ? 4 : 0, shape == 3 ? 15 : 10, shape == 3 ? colour.Ink : Cocoa);
    }

    static void DrawDome(Pen pen, SKColor stone, SKColor dome)
    {
        // The dome reaches down to -96, 4 below the top of the walls, so no gap shows between
        // them.
        pen.Mark(Shape.Svg($"M-44 -96C-44 -142 -22 -152 0 -160C22 -152 44 -142 44 -96Z"), dome);
        pen.Mark(Shape.Svg($"M-30 -100C-30 -134 -16 -144 -4 -150C-14 -134 -16 -118 -14 -100Z"), Clear(Milk, 0.35f));
        pen.Mark(Shape.Box(-64, -100, 128, 130, 4), stone);
        pen.Mark(Shape.Box(32, -100, 32, 130, 4), Clear(Plum, 0.1f));
        foreach (float x in new[] { -32f, 12f }) pen.Mark(Shape.Svg($"M{x - 10} -44V-66A10 10 0 0 1 {x + 10} -66V-44Z"), Mix(Lilac, Plum, 0.35f));
    }
}
