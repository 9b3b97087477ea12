/*
 * Draws the game's pictures in code. GrapeSpriteMap.Of calls its drawing once for each colour, so
 * grapes, signs and cloths are looked up by GrapeColor, while the rest are single fields that the
 * scenes use directly. The baskets are drawn for each stage of filling, and Basket turns a number
 * of catches into one of them. DrawBunch and Twig hold what several pictures share.
 */
namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>Grapes, trampoline, the roof of leaves and the valley behind it.</summary>
static class Pictures
{
    /// <summary>
    /// Whoever shows a cloth stretches it by the wanted length over this one: for the trampoline 2
    /// * 305 / 100 = 6.1.
    /// </summary>
    public const float ClothLength = 100;

    const float HalfRoof = 780;

    /// <summary>So many bunches can be drawn in it.</summary>
    const int FullBasket = 10;

    /// <summary>
    /// Has to stay above the pictures that use it: static fields get their values from top to
    /// bottom, and a picture drawn at once would find no colour here yet.
    /// </summary>
    static readonly SKColor wood = Mix(Clay, Chestnut, 0.25f);

    public static readonly GrapeSpriteMap
        /// <summary>They hang from their stalk's upper end, at 0.</summary>
        Bunches = GrapeSpriteMap.Of(colour => Pen.Draw(pen => DrawBunch(pen, colour))),
        Icons = GrapeSpriteMap.Of(colour => Ui.Centred(Pen.Draw(pen => DrawBunch(pen, colour)), Tally.Sign)),
        Signs = GrapeSpriteMap.Of(colour => colour.Spot(46)),
        Cloths = GrapeSpriteMap.Of(colour => Pen.Draw(pen =>
        {
            // Three layers, each over the last: a dark rim, the colour, and a light stripe along
            // the upper edge. The left end is at 0, so that stretching moves only the right one,
            // but for the 2 that stand over.
            pen.Mark(Shape.Box(-2, -13, ClothLength + 4, 26, 6), Cocoa);
            pen.Mark(Shape.Box(-2, -9, ClothLength + 4, 18, 4), colour.Colour);
            pen.Mark(Shape.Box(-2, -9, ClothLength + 4, 6, 3), Light(colour.Colour));
        }));

    public static readonly Picture
        Drop = Pen.Draw(pen => pen.Mark(Shape.Drop(0, 0, 10), Mix(Plum, Pomegranate, 0.35f))),
        Leaf = Pen.Draw(pen => Things.VineLeaf(pen)),
        Bud = Pen.Draw(pen =>
        {
            foreach (var (x, y) in new[] { (-7f, 16f), (7f, 16f), (0f, 27f) }) pen.Fill(Shape.Oval(x, y, 7, 7), Mix(Meadow, Linen, 0.35f), 2);
        }),
        Gleam = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 62, 72), Clear(Mix(Sun, Milk, 0.6f), 0.55f))),
        /// <summary>As red as the button for a strong jump.</summary>
        UpArrow = Pen.Draw(pen => pen.Fill(Shape.Round(8, 0, -40, 66, 14, 66, 44, 0, -8, -66, 44, -66, 14), Coral, 5)),
        LongTwig = Twig(125), ShortTwig = Twig(32),
        Frame = Pen.Draw(pen =>
        {
            pen.Shadow(0, 92, Pergola.HalfMat);
            pen.Fill(Shape.Tube(Shape.Curve(20 - Pergola.HalfMat, 62, Pergola.HalfMat - 20, 62), 16), Shade(wood), 5);
            // At each side the darker leg, which slants inwards by 52, comes first, so that the
            // nearly upright one covers its top.
            foreach (int side in new[] { -1, 1 })
            {
                pen.Fill(Shape.Tube(Shape.Curve(side * Pergola.HalfMat, 0, side * (Pergola.HalfMat - 52), 92), 18), Shade(wood), 5);
                pen.Fill(Shape.Tube(Shape.Curve(side * Pergola.HalfMat, -4, side * (Pergola.HalfMat - 4), 92), 20), wood, 5);
            }
        }),
        Post = Pen.Draw(pen => pen.Piece(() =>
        {
            SKPath post = Shape.Box(-27, -560, 54, 580, 8);
            pen.Fill(post, Mix(wood, Cocoa, 0.25f), 12);
            foreach (int x in new[] { -9, 11 }) pen.Stroke(Shape.Curve(x, -540, x + 5, -300, x - 3, 0), Mix(wood, Cocoa, 0.45f), 4, post);
            // Leaves change sides on the way up, from -60 to -494. The remainder spreads their
            // turns between -45 and 44, uneven to the eye but the same at each start.
            for (int i = 0; i < 8; i++) pen.At(i % 2 == 0 ? -24 : 24, -60 - i * 62, 1.1f, () => Things.VineLeaf(pen), i * 53 % 90 - 45);
        })),
        Roof = Pen.Draw(pen =>
        {
            SKColor leaves = Mix(Olive, Cypress, 0.7f);
            pen.Fill(Shape.Box(-HalfRoof, -100, HalfRoof * 2, 98, 0), leaves, 0);
            // The 68 leaves go from -780 to 761. The sine keeps them between -86 and -14, inside
            // the band, and i % 3 gives them three shades in turn.
            for (int i = 0; i < 68; i++)
                pen.At(i * 23 - HalfRoof, -50 + 36 * MathF.Sin(i * 2.4f), 1, () => pen.Mark(Shape.Star(0, 0, 30, 0.62f, 5, 0.2f), Mix(leaves, Meadow, 0.16f + i % 3 * 0.12f)), i * 47 % 72);
            // Two rows of lighter leaves hide the band's straight upper and lower edges.
            foreach (int y in new[] { -100, -4 })
                for (int i = 0; i < 40; i++)
                    pen.At(i * 40 - HalfRoof + y % 3 * 9, y + 7 * MathF.Sin(i * 2.4f), 1, () =>
                        pen.Mark(Shape.Star(0, 0, 34, 0.66f, 5, 0.2f), Mix(leaves, Meadow, 0.3f + i % 3 * 0.12f)), i * 53 % 110 - 55);
        }),
        Spots = Pen.Draw(pen =>
        {
            // The remainders scatter the spots without chance, within -650 to 649 across and -160
            // to 359 down. Spot 4, for example: 1508 % 1300 - 650 = -442 and 844 % 520 - 160 =
            // 164.
            for (int i = 0; i < 30; i++)
                pen.Mark(Shape.Oval(i * 377 % 1300 - 650, i * 211 % 520 - 160, 18 + i * 7 % 24, 11 + i * 5 % 14), Clear(Mix(Sun, Milk, 0.4f), 0.3f));
        }),
        /// <summary>The alley under the leaves, open at its end.</summary>
        Alley = Land.Wide(land =>
        {
            land.Backdrop(Mix(Sun, Linen, 0.55f), Mix(Sun, Milk, 0.7f), Mix(Apricot, Linen, 0.7f));
            land.Glow(640, 330, 420, Mix(Sun, Milk, 0.6f), 0.75f);
            land.Hill(Mix(Mint, Lilac, 0.25f), 356, 340, 350, 362, 352, 338, 350);
            land.Hill(Mix(Meadow, Mint, 0.7f), 398, 392, 400, 404, 400, 392, 396);
            land.Hill(Mix(Sand, Mint, 0.5f), 452, 446, 450, 454, 450, 446, 452);
            land.Put(Growth.Vine, Mix(Olive, Mint, 0.55f), [.. Enumerable.Range(0, 18).Select(i => (i * 76f, 452f, 0.66f))]);
            land.Hill(Mix(Sand, Mint, 0.3f), 520, 512, 518, 522, 518, 512, 520);
            // From far to near, in pairs round the middle at 640: the vines stand 300, 430 and 560
            // away, grow from 1.5 to 3 and lose their pale mint, which gives the alley its depth.
            for (int row = 0; row < 3; row++)
                foreach (int side in new[] { -1, 1 })
                {
                    float away = 300 + row * 130, size = 1.5f + row * 0.75f;
                    land.Put(Growth.Vine, Mix(Olive, Mint, 0.42f - row * 0.1f), (640 + side * away, 500 + row * 56, size));
                }
            land.Rays(640, -220, 900, 55, 125, 6, Mix(Sun, Milk, 0.5f));
            land.Stones(Sand, (470, 610, 1), (800, 600, 0.9f));
            land.Grain();
        }),
        Valley = Land.Wide(land =>
        {
            land.DaySky();
            land.Sun(1000, 190, 54);
            land.Clouds(Milk, (210, 210, 1.1f), (560, 150, 0.8f), (860, 250, 0.7f));
            land.Hill(Mix(Denim, Lilac, 0.55f), 340, 290, 330, 360, 320, 280, 330);
            land.Hill(Mix(Meadow, Mint, 0.6f), 390, 350, 370, 400, 370, 345, 380);
            land.Put(Buildings.Tower, Mix(Linen, Sand, 0.4f), (330, 384, 0.7f));
            land.Hill(Mix(Meadow, Mint, 0.3f), 430, 410, 430, 440, 420, 400, 420);
            // Far rows first, so that nearer ones cover them. Each row starts 30 further right,
            // has wider gaps (62, 74, 86) and larger, darker vines, so the rows don't line up.
            for (int row = 0; row < 3; row++)
                for (float x = 20 + row * 30; x < 1290; x += 62 + row * 12) land.Put(Growth.Vine, Mix(Olive, Mint, 0.3f - row * 0.1f), (x, 462 + row * 34, 0.42f + row * 0.12f));
            land.Grain();
        }),
        GameIcon = Pen.Draw(pen =>
        {
            // The cloth sags from 82 at its ends to 104 in the middle, under the worker, who is
            // drawn last and so stands in front.
            pen.Fill(Shape.Tube(Shape.Curve(-104, 82, -50, 98, 0, 104, 50, 98, 104, 82), 20), Plum, 5);
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Tube(Shape.Curve(side * 104, 78, side * 96, 140), 18), wood, 5);
            pen.At(66, -128, 0.78f, () => DrawBunch(pen, SignedColour.Purple));
            pen.At(-14, 92, 1.05f, () => Pergola.Worker.Draw(pen, Pose.Rise, shadow: false));
        });

    /// <summary>From empty to full.</summary>
    static readonly Picture[] baskets = [.. Enumerable.Range(0, FullBasket + 1).Select(count => Pen.Draw(pen => Things.FullBasket(pen, () =>
    {
        // Five to a row, the second row 26 higher and 12 to the right. Bunch 7 is the third of the
        // second row: x = 50 - 50 + 12 = 12, y = -22 - 26 - 8 = -56. Its colour is 21 % 4 = 1,
        // Pink; i * 3 % 4 goes through all four colours.
        for (int i = 0; i < count; i++)
            pen.At(i % 5 * 25 - 50 + i / 5 * 12, -22 - i / 5 * 26 - i % 2 * 8, 0.5f, () => Things.Grapes(pen, ((GrapeColor)(i * 3 % 4)).Signed().Colour), i % 5 * 10 - 20);
    })))];

    /// <summary>
    /// Rounds up, so the first catch already shows. If Goal were 20, 1 would give 29 / 20 = 1 and
    /// 19 would give 209 / 20 = 10, the full basket. The clamp keeps further catches at full and
    /// the index within the array.
    /// </summary>
    public static Picture Basket(int caught) => baskets[(Math.Clamp(caught, 0, TV1_GameManager.Goal) * FullBasket + TV1_GameManager.Goal - 1) / TV1_GameManager.Goal];

    static void DrawBunch(Pen pen, SignedColour colour)
    {
        pen.At(0, 122, 1, () => Things.Grapes(pen, colour.Colour));
        // After the grapes, so that the sign lies on them.
        pen.At(0, 56, 1, () => colour.Spot(21).Draw(pen.Canvas));
    }

    /// <summary>Hangs down from the roof to 0.</summary>
    static Picture Twig(float length) => Pen.Draw(pen =>
    {
        pen.Stroke(Shape.Curve(4, -length, -7, -length * 0.6f, 7, -length * 0.3f, 0, 6), Chestnut, 8);
        // The sign of the remainder follows y, so it is 0 or negative here. A twig of 125 gets
        // leaves at -95 (remainder -3, right) and -53 (remainder -1, left); one of 32 would start
        // at -2 and gets none.
        for (float y = -length + 30; y < -14; y += 42) pen.At(y % 4 < -1 ? 16 : -16, y, 0.6f, () => Things.VineLeaf(pen), y * 3);
    });
}
