/*
 * Draws in code the still pictures that the menu, the boards and the last scene show, and keeps
 * them in static fields that many props can share. Static fields get their values in the order of
 * the text, so the colours at the top have to stay above the pictures drawn with them. In a pen's
 * drawing y grows downwards, while the places of props count upwards: the basin stands on 0 and
 * its walls reach up to -178. Dry and green versions come from the same private methods, given
 * another colour, size or count, so one can take the place of the other.
 */
namespace Kelmo.Games.Videira2;

/// <summary>A sunny vineyard, what grows on its trellis, and the basin over it.</summary>
static class Pictures
{
    /// <summary>How high the grass begins in the upright pictures, and in the wide one.</summary>
    public const float Grass = -300, WideGrass = -40;

    /// <summary>
    /// How many variants Ring and Bush draw. Leaves picks one by number % Looks, so a number below
    /// 0 would fall outside the arrays.
    /// </summary>
    const int Looks = 3;

    static readonly SKColor wood = Mix(Clay, Sand, 0.3f), dry = Mix(Clay, Straw, 0.45f), water = Mix(Sky, Lake, 0.45f);

    /// <summary>The tubes that stay where they are.</summary>
    public static readonly SKColor Stone = Mix(Lilac, Silver, 0.35f);

    public static readonly Picture
        Vineyard = Land.Tall(land => DrawLand(land, Grass)),
        VineyardBeside = Land.Around(land => DrawLand(land, Grass)),
        WideVineyard = Land.Wide(land => DrawLand(land, WideGrass)),
        Trellis = Pen.Draw(pen => pen.Piece(() =>
        {
            // The posts go down to 390, which is 64 below the frame; the frame is 652 wide, so a
            // board of 630 leaves 11 free on its left and right.
            foreach (float x in new[] { -330f, 306f }) pen.Fill(Shape.Box(x, -330, 24, 720, 8), wood, 5);
            pen.Fill(Shape.Box(-326, -330, 652, 656, 26), Mix(Sand, Straw, 0.25f), 8);
        })),
        /// <summary>The trellis from close by, as large as a page's picture, and the bar between two halves of it.</summary>
        Boards = Pen.Draw(pen => pen.Mark(Shape.Box(-200, -210, 400, 420, 0), Mix(Sand, Straw, 0.25f))),
        Between = Pen.Draw(pen => pen.Mark(Shape.Box(-200, -5, 400, 10, 0), Mix(Straw, Clay, 0.4f))),
        /// <summary>Full of water; its bottom is at 0.</summary>
        Basin = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Round(26, -346, -178, 346, -178, 322, 0, -322, 0), wood, 10);
            // The inner wall, used twice: as the pale background, and as the edge at which the
            // water is cut off.
            SKPath inside = Shape.Round(18, -318, -168, 318, -168, 300, -24, -300, -24);
            pen.Mark(inside, Mix(Sky, Milk, 0.75f));
            pen.Inside(inside, () =>
            {
                // The wave runs from -330 to 330, wider than the inner wall at 318, so its ends
                // are hidden behind the wood.
                pen.Gradient(
                    Shape.Svg($"M-330 -142Q-290 -154 -250 -142T-170 -142T-90 -142T-10 -142T70 -142T150 -142T230 -142T330 -142V0H-330Z"),
                    -150, -20, Mix(Sky, Milk, 0.15f), water);
                // The same wave once more, but left open: stroking the closed shape would also
                // draw a line down the sides and along the bottom.
                pen.Stroke(Shape.Svg($"M-330 -142Q-290 -154 -250 -142T-170 -142T-90 -142T-10 -142T70 -142T150 -142T230 -142T330 -142"), Milk, 6);
            });
        }),
        /// <summary>Where the water goes out of the basin into the first tube.</summary>
        Drain = Pen.Draw(pen => pen.Inside(Shape.Box(-60, -44, 120, 50, 0), () => pen.At(0, 36, 1, () => Things.Pipe(pen, Sides.Up | Sides.Down, Stone, water: 1)))),
        Slot = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Box(-72, -72, 144, 144, 20), Mix(Clay, Sand, 0.3f));
            // Smaller than the box beneath and set lower: 7 of the dark shows above, 4 at the
            // sides and 3 below, which makes the place look sunken.
            pen.Mark(Shape.Box(-68, -65, 136, 134, 17), Mix(Linen, Milk, 0.5f));
        }),
        /// <summary>Around the place to which the water would run now.</summary>
        Next = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Box(-72, -72, 144, 144, 20), Mix(Sun, Milk, 0.62f));
            // Both strokes follow the same line, so the wider dark one keeps (17 - 11) / 2 = 3
            // visible on either side of the yellow one.
            pen.Stroke(Shape.Box(-71, -71, 142, 142, 20), Cocoa, 17);
            pen.Stroke(Shape.Box(-71, -71, 142, 142, 20), Sun, 11);
        }),
        /// <summary>Around the tube that the button turns.</summary>
        Turns = Pen.Draw(pen => Arrows(pen, Apricot)),
        Crate = Pen.Draw(pen => Wood.Box(pen, 152, 148, 26, Mix(Linen, Milk, 0.5f), 7, gleam: false)),
        Shelf = Pen.Draw(pen => Wood.Box(pen, 760, 190, 12, wood, 10, gleam: false)),
        Tag = Pen.Draw(pen => Wood.Box(pen, 62, 42, 19, Milk, 5, gleam: false)),
        Grapes = Pen.Draw(pen => DrawGrapes(pen, Mix(Plum, Denim, 0.15f))),
        DryGrapes = Pen.Draw(pen => DrawGrapes(pen, Mix(Mushroom, Sand, 0.3f))),
        DryVine = Pen.Draw(pen => DrawVine(pen, dry, isLush: false)),
        LushVine = Pen.Draw(pen => DrawVine(pen, Meadow, isLush: true)),
        Bubble = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 0, 13, 13), Clear(Milk, 0.4f));
            pen.Stroke(Shape.Oval(0, 0, 13, 13), Clear(Milk, 0.9f), 3);
            pen.Mark(Shape.Oval(-4, -5, 3, 3), Milk);
        }),
        LargeTub = Pen.Draw(pen =>
        {
            // The foam comes first, so that the tub hides its lower half.
            pen.Fill(Shape.Fluff(0, -112, 262, 26, 22), Milk, 6);
            pen.Piece(() =>
            {
                pen.Fill(Shape.Round(26, -270, -108, 270, -108, 232, 0, -232, 0), Coral, 12);
                pen.Fill(Shape.Box(-286, -122, 572, 28, 14), Rose, 6);
            });
            // Drawn after the tub, because this foam runs down over the rim.
            foreach (float x in new[] { -170f, 40f, 196f }) pen.Fill(Shape.Blob(x - 34, -104, x + 34, -104, x + 20, -70, x + 4, -44, x - 14, -66), Milk, 4);
        }),
        Tub = Pen.Draw(pen => pen.Piece(() =>
        {
            pen.Fill(Shape.Round(8, -54, -42, 54, -42, 44, 0, -44, 0), Coral, 7);
            pen.Fill(Shape.Box(-60, -50, 120, 15, 7), Rose, 4);
        })),
        /// <summary>Foam on somebody's head.</summary>
        Soap = Pen.Draw(pen => pen.Piece(() =>
        {
            foreach (var (x, y, r) in new[] { (-22f, 5f, 8f), (24f, 4f, 9f), (-7f, -3f, 11f), (11f, -2f, 9f) }) pen.Fill(Shape.Oval(x, y, r, r), Milk, 3);
        })),
        /// <summary>A mole's digging hands, on the rim of its tub.</summary>
        Paws = Pen.Draw(pen =>
        {
            foreach (int side in new[] { -1, 1 })
                pen.Piece(() =>
                {
                    // Three fingers for each hand, 8 apart; half their width, 3.5, is taken off to
                    // centre them. For side 1 they stand at 26, 34 and 42. The palm follows and
                    // covers their upper ends.
                    foreach (int finger in new[] { -1, 0, 1 }) pen.Fill(Shape.Box(side * 34 + finger * 8 - 3.5f, 2, 7, 17, 3), Milk, 2);
                    pen.Fill(Shape.Oval(side * 34, 0, 15, 11), Rose, 3);
                });
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(0, 44, 0.98f, () => Things.Pipe(pen, Sides.Left | Sides.Up, V2_TubeManager.Clay, water: 1));
            pen.At(22, -34, 1.2f, () => DrawGrapes(pen, Plum));
        });

    /// <summary>
    /// Leaves hands out the dry and the green picture of the same look, and they are laid over each
    /// other. The four dry leaves of a ring sit at 45, 135, 225 and 315 degrees, where the green
    /// ring has its leaves 1, 4, 7 and 10, so larger green leaves come to lie on the dry ones. A
    /// bush uses the same nine points for both colours.
    /// </summary>
    static readonly Picture[]
        dryLeaves = Ring(dry, 0.72f, 4), greenLeaves = Ring(Mix(Meadow, Olive, 0.2f), 1, 12),
        dryBush = Bush(dry, 0.85f), greenBush = Bush(Mix(Meadow, Olive, 0.2f), 1.1f);

    /// <summary>Around a place, or where none is; thirsty, and with water. Neighbours don't look alike.</summary>
    public static (Picture Dry, Picture Green) Leaves(int number, bool isBush) =>
        isBush ? (dryBush[number % Looks], greenBush[number % Looks]) : (dryLeaves[number % Looks], greenLeaves[number % Looks]);

    /// <summary>A tube, and arrows around it: the button's sign.</summary>
    public static void TurnSign(Pen pen)
    {
        // The tube is tilted by 30 degrees; the arrows around it stay upright.
        pen.At(0, 0, 0.28f, () => Things.Pipe(pen, Sides.Up | Sides.Down, V2_TubeManager.Clay), 30);
        pen.At(0, 0, 0.42f, () => Arrows(pen, Milk));
    }

    static void Arrows(Pen pen, SKColor colour)
    {
        // One arrow at the upper left, drawn a second time after half a turn, gives the pair; both
        // point clockwise.
        foreach (int side in new[] { 0, 180 })
            pen.At(0, 0, 1, () => pen.Piece(() =>
            {
                pen.Fill(Shape.Tube(Shape.Svg($"M-72 -26Q-66 -66 -26 -72"), 13), colour, 2);
                pen.Fill(Shape.Round(3, -30, -92, -2, -70, -30, -50), colour, 2);
            }), side);
    }

    static Picture[] Ring(SKColor colour, float size, int count) => [.. Enumerable.Range(0, Looks).Select(look => Pen.Draw(pen =>
    {
        for (int i = 0; i < count; i++)
        {
            // The half step keeps leaves off the middle of the right edge for look 0: with 4
            // leaves the first is at 45 degrees, with 12 at 15. Each further look is turned by 0.1
            // radians.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / count + look * 0.1f);
            // Dividing by the larger of the two stretches the circle to a square of 70 on each
            // side. At 45 degrees the reach is 99 and the leaf sits at (70, 70); at 15 degrees it
            // is 72.5, for (70, 19). Sine and cosine can't both be 0, so the division holds.
            float reach = 70 / MathF.Max(MathF.Abs(sin), MathF.Abs(cos));                          // along the edges of the place
            DrawLeaf(pen, cos * reach, sin * reach, size * (0.8f + (i + look) % 3 * 0.1f), Tone(colour, i + look), i * 83 + look * 40);
        }
    }))];

    static Picture[] Bush(SKColor colour, float size) => [.. Enumerable.Range(0, Looks).Select(look => Pen.Draw(pen =>
    {
        // Fixed points cover the place, and the remainder by 11 moves each up to 10 to the right,
        // differently for each look. With look 1 and i 2 it is 27 % 11 = 5, so that leaf moves
        // from 52 to 57.
        foreach (var (x, y, i) in new[] { (-48, -44, 0), (6, -52, 1), (52, -38, 2), (-54, 8, 3), (50, 16, 4), (-40, 52, 5), (12, 54, 6), (56, 56, 7), (0, 2, 8) })
            DrawLeaf(pen, x + (look * 17 + i * 5) % 11, y, size * (0.9f + (i + look) % 3 * 0.12f), Tone(colour, i + look), i * 71 + look * 50);
    }))];

    /// <summary>
    /// Even numbers keep the colour, odd ones get some yellow, so leaves drawn one after the other
    /// differ.
    /// </summary>
    static SKColor Tone(SKColor colour, int number) => number % 2 == 0 ? colour : Mix(colour, Sun, 0.22f);

    /// <summary>
    /// The remainder turns any angle from 0 up into a tilt from -40 to just under 40, so no leaf
    /// stands on its head: 206 % 80 - 40 gives 6.
    /// </summary>
    static void DrawLeaf(Pen pen, float x, float y, float size, SKColor colour, float degrees) => pen.At(x, y, size, () => pen.Piece(() =>
        pen.Fill(Shape.Round(6, 0, 26, -20, 28, -18, 12, -36, 6, -22, -8, -28, -26, -10, -20, 0, -36, 10, -20, 28, -26, 22, -8, 36, 6, 18, 12, 20, 28), colour, 5)), degrees % 80 - 40);

    static void DrawGrapes(Pen pen, SKColor colour) => pen.At(4, 46, 0.84f, () => Things.Grapes(pen, colour));

    /// <summary>
    /// Paints from back to front, so the order of the calls decides what covers what.
    /// </summary>
    static void DrawLand(Land land, float height)
    {
        // Height counts upwards from the middle of the picture, but the land counts downwards from
        // its top: -300 means 300 below the middle.
        float grass = land.Height / 2 - height, middle = land.Width / 2;
        land.DaySky();
        land.Sun(middle + 110, 80, 46);
        land.Clouds(Milk, (middle - 150, 100, 0.9f), (middle + 420, 150, 1.1f), (middle - 560, 190, 1.2f), (middle - 330, grass - 330, 1));
        land.Hill(Mix(Lilac, Milk, 0.45f), grass - 190, grass - 250, grass - 170, grass - 240, grass - 180);
        land.Hill(Mix(Mint, Meadow, 0.3f), grass - 90, grass - 130, grass - 80, grass - 140, grass - 100);
        // Starts left of the edge and runs past the right one, so no gap shows there, and one vine
        // falls on the middle: for a middle of 540 the row is -60, 90, 240, 390, 540. Their feet
        // are at grass + 8, and the meadow drawn next covers them.
        for (float x = middle % 150 - 150; x < land.Width + 150; x += 150) land.Put(Growth.Vine, Mix(Olive, Meadow, 0.4f), (x, grass + 8, 1.1f));
        land.Hill(Meadow, grass, grass - 8, grass + 4, grass - 6, grass);
        land.Grow(Mix(Meadow, Olive, 0.25f));
        land.Grain();
    }

    /// <summary>Trained along a wire over the whole width; the grass is at 0.</summary>
    static void DrawVine(Pen pen, SKColor leaf, bool isLush)
    {
        foreach (float x in new[] { -330f, 330f }) pen.Fill(Shape.Box(x - 10, -210, 20, 222, 5), wood, 4);
        pen.Fill(Shape.Tube(Shape.Svg($"M-350 -178C-240 -196 -160 -160 -60 -180S130 -162 210 -184T350 -178"), 17), Chestnut, 4);
        for (int i = 0; i < 15; i++)
        {
            // Fifteen leaves from -343 to 343. Every third step, from i = 1, also has grapes, at
            // -294, -147, 0, 147 and 294; the leaf is drawn after them and hides their stalk end.
            float x = i * 49 - 343;
            if (i % 3 == 1) pen.At(x, -84, 1, () => DrawGrapes(pen, isLush ? Plum : Mix(Mushroom, Sand, 0.3f)));
            DrawLeaf(pen, x, i % 3 * 12 - 204, isLush ? 1.5f : 1.05f, Tone(leaf, i), i * 47);
        }
    }
}
