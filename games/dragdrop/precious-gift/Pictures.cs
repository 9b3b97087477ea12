/*
 * Draws the game's pictures once and keeps them in static fields that the scenes share. Box,
 * ribbons and bow are pictures of their own, so that a scene can lay one over the other; Inside
 * and Front are apart so that figures can stand between them. The methods make guests and
 * decorations from a name, and silhouettes from those. In the drawings a smaller y is higher up,
 * whereas in the scenes a larger one is.
 */
namespace Kelmo.Games.PreciosoPresente;

/// <summary>The present in its parts, and the boards that the pieces lie on.</summary>
static class Pictures
{
    /// <summary>The box without its lid, from its middle.</summary>
    public const float BoxWidth = 640, BoxHeight = 320;

    const float Ribbon = 46;

    public static readonly Picture
        Box = Pen.Draw(pen =>
        {
            pen.Line = 6;
            pen.Shadow(0, BoxHeight / 2, BoxWidth * 0.54f);
            // Kept in a variable because it is needed twice: as the shape to fill and as the bound
            // for the dots.
            SKPath front = Shape.Box(-BoxWidth / 2, -BoxHeight / 2, BoxWidth, BoxHeight, 18);
            pen.Piece(() =>
            {
                pen.Fill(front, Coral, 12);
                // Odd rows are moved by half a step, 36, so their last dot has its middle at 324,
                // beyond the front's edge at 320. Passing front to Mark cuts off what sticks out.
                for (int row = 0; row < 4; row++)
                    for (int column = 0; column < 9; column++)
                        pen.Mark(Shape.Oval(-288 + column * 72 + row % 2 * 36, -118 + row * 78, 7, 7), Clear(Milk, 0.28f), front);
            });
            // Reaches from -212 to -138 and so covers the uppermost 22 of the front. It is wider
            // and higher than BoxWidth and BoxHeight tell, which leave it out.
            pen.Fill(Shape.Box(-BoxWidth / 2 - 22, -BoxHeight / 2 - 52, BoxWidth + 44, 74, 16), Mix(Coral, Pomegranate, 0.35f), 9);
        }),

        /// <summary>The opened present from close by, with 0 in the middle of its upper edge: what is behind those who stand in it, and what is before them.</summary>
        Inside = Pen.Draw(pen =>
        {
            pen.Line = 6;
            pen.Fill(Shape.Round(10, -430, -64, 430, -64, 466, 20, -466, 20), Mix(Pomegranate, Cocoa, 0.35f), 8);
            // One flap drawn twice: side turns the sign of each x, so left and right mirror each
            // other.
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Round(10, side * 430, -64, side * 560, -128, side * 606, -52, side * 466, 16), Mix(Coral, Milk, 0.22f), 8);
        }),
        Front = Pen.Draw(pen =>
        {
            pen.Line = 6;
            SKPath front = Shape.Box(-470, 0, 940, 260, 16);
            pen.Fill(front, Coral, 12);
            // The remainder by 13 is the column and the whole quotient the row: dot 12 ends the
            // first row at 432, 86, and dot 25 the second at 468, 136, where front trims it at
            // 470.
            for (int i = 0; i < 26; i++) pen.Mark(Shape.Oval(-432 + i % 13 * 72 + i / 13 * 36, 86 + i / 13 * 50, 8, 8), Clear(Milk, 0.28f), front);
            pen.Fill(Shape.Box(-34, 0, 68, 260, 6), Sun, 8);
            pen.Fill(Shape.Round(12, -474, -6, 474, -6, 496, 46, -496, 46), Mix(Coral, Milk, 0.22f), 8);
        }),

        /// <summary>Falls on who is wanted.</summary>
        StarLight = Pen.Draw(pen =>
        {
            // The beam widens from 52 at the top to 184 at the floor and grows denser on its way
            // down, from 0.05 to 0.5.
            pen.Gradient(Shape.Round(4, -26, -340, 26, -340, 92, 0, -92, 0), -340, 0, Clear(Sun, 0.05f), Clear(Sun, 0.5f));
            pen.Mark(Shape.Oval(0, 0, 92, 15), Clear(Sun, 0.55f));
        }),
        Upright = Pen.Draw(pen => pen.Fill(Shape.Box(-Ribbon / 2, -BoxHeight / 2 - 54, Ribbon, BoxHeight + 54, 6), Sun, 8)),
        Across = Pen.Draw(pen => pen.Fill(Shape.Box(-BoxWidth / 2 - 4, -Ribbon / 2, BoxWidth + 8, Ribbon, 6), Sun, 8)),
        Bow = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Piece(() =>
            {
                foreach (int side in new[] { -1, 1 })
                {
                    pen.Fill(Shape.Round(6, side * 8, 0, side * 84, 66, side * 50, 76, side * 44, 104, side * -4, 18), Mix(Sun, Apricot, 0.4f), 6);
                    pen.Fill(Shape.Blob(0, 0, side * 46, -64, side * 122, -62, side * 128, 8, side * 62, 30), Sun, 10);
                }
            });
            // The knot comes last, to cover the place where loops and ends meet.
            pen.Fill(Shape.Oval(0, -6, 30, 28), Mix(Sun, Apricot, 0.25f), 6);
        }),

        /// <summary>What the present stands in.</summary>
        Straw = Pen.Draw(pen =>
        {
            pen.Line = 5;
            SKPath heap = Shape.Fluff(0, 150, 450, 164, 26);
            pen.Fill(heap, Mix(Pal.Straw, Clay, 0.15f), 8);
            for (int i = 0; i < 90; i++)
            {
                // Scatters the straws by remainders instead of chance, so the heap looks the same
                // each time it is drawn. Straw 1 gets x -263, y 51 and lean -22. As 157 and 840
                // share no factor, no two of the 90 have the same x; heap bounds those near the
                // rim.
                float x = i * 157 % 840 - 420, y = 14 + i * 37 % 230, lean = i * 53 % 50 - 25;
                pen.Stroke(Shape.Curve(x - 24, y - lean * 0.4f, x, y, x + 24, y + lean * 0.4f), Mix(Sun, Milk, i % 3 * 0.25f), 5, heap);
            }
        }),

        /// <summary>Where the guests wait.</summary>
        Shelf = Pen.Draw(pen => Wood.Box(pen, 1240, 170, 30, Linen, 8, gleam: false)),

        /// <summary>Calm ground for the game's name, on two ropes.</summary>
        TitleBoard = Pen.Draw(pen =>
        {
            // The ropes come first, so that the board is painted over their lower ends.
            foreach (int side in new[] { -1, 1 }) pen.Stroke(Shape.Svg($"M{side * 380} -160V-50"), Sand, 9);
            Wood.Box(pen, 940, 140, 26, Chestnut, 9, gleam: false);
        }),
        Counter = Pen.Draw(pen => Wood.Box(pen, 190, 150, 28, Milk, 8, gleam: false)),
        Sign = Pen.Draw(pen => Wood.Box(pen, 340, 84, 40, Milk, 7, gleam: false)),
        Child = Pen.Draw(Things.ChildInManger),
        Glow = Pen.Draw(pen =>
        {
            // Five ovals, each smaller than the one before, lie on one another: the rim has one
            // layer of 0.13, the middle all five, which add up to about 0.5. So the light fades
            // outwards without a gradient.
            for (int ring = 0; ring < 5; ring++) pen.Mark(Shape.Oval(0, 0, 300 - ring * 45, 140 - ring * 21), Clear(Sun, 0.13f));
        }),
        Dot = Pen.Draw(pen => { pen.Line = 3; pen.Fill(Shape.Oval(0, 0, 8, 8), Coral, 2); }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(0, 84, 1.9f, () => Things.Gift(pen, Coral));
            pen.At(0, 20, 0.9f, () => Things.Heart(pen, Milk));
        });

    public static Picture Piece(string look) => Ui.Centred(Named.Picture(look));

    /// <summary>
    /// The fixed size makes all decorations alike in scale, and a hole made from such a picture
    /// fits the piece.
    /// </summary>
    public static Picture Decoration(string look) => Ui.Centred(Named.Picture(look), size: 96);

    /// <summary>
    /// Made from the piece's own picture, so the outline is that of the guest who belongs there.
    /// </summary>
    public static Picture ShadowOf(Picture piece) => Ui.Silhouette(piece, Mix(Plum, Cocoa, 0.5f), rim: 6);

    /// <summary>Where a decoration belongs on the box.</summary>
    public static Picture HoleFor(Picture piece) => Ui.Silhouette(piece, Mix(Pomegranate, Cocoa, 0.5f), rim: 4);
}
