/*
 * Draws things that carry words or signs, such as scrolls, books, a letter and a map, together
 * with a key, a padlock, a signpost and a flag. Writing is only hinted at by rows of strokes,
 * spaced by a loop counter. Each drawing builds up from the back: sheet or cover first, then
 * lines, seals and ornaments. Scroll adds its lines to the blank DrawSheet.
 */
namespace Art;

public static partial class Things
{
    /// <summary>An open scroll; 150 x 110 between its rods are free for words.</summary>
    public static void Scroll(Pen pen)
    {
        DrawSheet(pen);
        // Lines are 24 apart, from -104 to -32. The last one stops at 10, like the end of a
        // paragraph.
        for (int i = 0; i < 4; i++) pen.Stroke(Shape.Curve(-58, -104 + i * 24, i == 3 ? 10 : 58, -104 + i * 24), Clay, 5);
    }

    public static void RolledScroll(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Box(-68, -26, 136, 14, 7), Chestnut, 3);
        pen.Fill(Shape.Box(-52, -38, 104, 38, 12), Linen, 7);
        pen.Fill(Shape.Box(-9, -41, 18, 44, 4), Pomegranate, 3);
        pen.Fill(Shape.Oval(0, -19, 11, 11), Sun, 3);
    });

    public static void Tablets(Pen pen) => pen.Piece(() =>
    {
        foreach (float x in new[] { -64f, 4f })
        {
            // x is the left edge: the two tablets cover -64 to -4 and 4 to 64. T mirrors the
            // control point before it, so the right shoulder is as round as the left without being
            // written out.
            SKPath tablet = Shape.Svg($"M{x} 0V-76Q{x} -110 {x + 30} -110T{x + 60} -76V0Z");
            pen.Fill(tablet, Mix(Linen, Sand, 0.5f), 7);
            for (int i = 0; i < 5; i++) pen.Stroke(Shape.Curve(x + 14, -78 + i * 16, x + 46, -78 + i * 16), Shade(Sand), 5);
        }
    });

    public static void Book(Pen pen, SKColor cover) => pen.Piece(() =>
    {
        pen.Fill(Shape.Box(-42, -110, 90, 110, 8), cover, 7);
        pen.Mark(Shape.Box(-38, -14, 84, 9, 4), Milk);
        pen.Stroke(Shape.Curve(-30, -106, -30, -16), Shade(cover), 4.5f);
        pen.Mark(Shape.Heart(10, -64, 17), Sun);
    });

    public static void OpenBook(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Svg($"M0 0Q-46 -14 -92 0V-72Q-46 -86 0 -70Q46 -86 92 -72V0Q46 -14 0 0Z"), Brick, 3);
        foreach (int side in new[] { -1, 1 })
        {
            // side flips each x, so one path gives both pages. They reach 82 where the cover
            // reaches 92, which leaves a margin of cover.
            pen.Fill(Shape.Svg($"M0 -8Q{side * 42} -22 {side * 82} -10V-78Q{side * 42} -92 0 -74Z"), Milk, 5);
            for (int i = 0; i < 3; i++) pen.Stroke(Shape.Curve(side * 16, -60 + i * 15, side * 42, -68 + i * 15, side * 68, -64 + i * 15), Sand, 4.5f);
        }
    });

    /// <summary>A folded letter with a seal.</summary>
    public static void Letter(Pen pen) => pen.Piece(() =>
    {
        SKPath letter = Shape.Box(-54, -70, 108, 70, 7);
        pen.Fill(letter, Linen, 6);
        pen.Stroke(Shape.Svg($"M-54 -66L0 -28L54 -66M-54 0L-18 -38M54 0L18 -38"), Sand, 5, letter);
        // The seal must follow the folds, as it hides the tip of the flap at (0, -28).
        pen.Fill(Shape.Oval(0, -30, 13, 13), Pomegranate, 4);
        pen.Mark(Shape.Heart(0, -30, 6), Rose);
    });

    public static void Key(Pen pen, SKColor colour) => pen.Piece(() =>
    {
        // The shank begins at -58, where the ring around -78 with its radius of 19 passes at -59,
        // so the two join.
        pen.Fill(Shape.Tube(Shape.Svg($"M0 -58V-6M0 -8H18M0 -24H14"), 11), colour, 3);
        pen.Fill(Shape.Tube(Shape.Oval(0, -78, 19, 19), 11), colour, 3);
    });

    public static void Padlock(Pen pen, SKColor colour)
    {
        // The shackle's legs end at -54, 6 units inside the body that is drawn over them.
        pen.Fill(Shape.Tube(Shape.Svg($"M-22 -54V-74A22 22 0 0 1 22 -74V-54"), 11), Heather, 3);
        pen.Fill(Shape.Box(-38, -60, 76, 60, 12), colour, 7);
        pen.Mark(Shape.Oval(0, -36, 8, 8).Plus(Shape.Box(-4, -34, 8, 20, 3)), Cocoa);
    }

    public static void Signpost(Pen pen)
    {
        pen.Shadow(0, 0, 32);
        pen.Fill(Shape.Box(-8, -170, 16, 170, 6), Chestnut, 3);
        pen.Fill(Shape.Round(5, -30, -156, 56, -156, 78, -136, 56, -116, -30, -116), Straw, 5);
        // This board is the upper one mirrored and 52 lower: its point goes from (78, -136) to
        // (-78, -84). Change both together.
        pen.Fill(Shape.Round(5, 30, -104, -56, -104, -78, -84, -56, -64, 30, -64), Clay, 5);
    }

    public static void Flag(Pen pen, SKColor colour)
    {
        pen.Shadow(0, 0, 22);
        pen.Fill(Shape.Box(-5, -170, 10, 170, 5), Chestnut, 3);
        pen.Fill(Shape.Oval(0, -172, 8, 8), Sun, 2);
        pen.Piece(() =>
        {
            SKPath flag = Shape.Svg($"M6 -158C34 -174 58 -142 96 -156V-98C58 -84 34 -116 6 -100Z");
            pen.Fill(flag, colour, 7);
            pen.Mark(Shape.Star(48, -127, 16), Milk, flag);
        });
    }

    /// <summary>A map with a way to a cross.</summary>
    public static void Map(Pen pen) => pen.Piece(() =>
    {
        // The upper and lower edges bend at x = -28 and 28, where the folds are drawn next.
        SKPath map = Shape.Round(5, -80, -94, -28, -106, 28, -94, 80, -106, 80, -6, 28, 6, -28, -6, -80, 6);
        pen.Fill(map, Linen, 6);
        foreach (float x in new[] { -28f, 28f }) pen.Stroke(Shape.Curve(x, -110, x, 10), Sand, 4, map);
        pen.Mark(Shape.Blob(-90, -110, -50, -90, -60, -60, -90, -56), Sky, map);
        // The way first climbs and then runs level: the dots are at (-46, -8), (-26, -24), (-6,
        // -40), (14, -40) and (34, -40), heading for the cross around (54, -68).
        for (int i = 0; i < 5; i++) pen.Mark(Shape.Oval(-46 + i * 20, -24 - MathF.Abs(2 - i) * -8 - i * 8, 4.5f, 4), Clay, map);
        pen.Stroke(Shape.Svg($"M46 -76L62 -60M62 -76L46 -60"), Pomegranate, 7);
    });

    static void DrawSheet(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Box(-76, -134, 152, 134, 5), Linen, 8);
        // At each end a thin rod comes first and a shorter roll over it, so 14 units of rod stick
        // out on both sides. The rolls also cover the sheet's edges at -134 and 0.
        foreach (float y in new[] { -144f, -6f })
        {
            pen.Fill(Shape.Box(-98, y + 3, 196, 11, 5), Chestnut, 2);
            pen.Fill(Shape.Box(-84, y - 2, 168, 20, 9), Sand, 5);
        }
    });
}
