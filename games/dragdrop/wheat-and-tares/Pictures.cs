/*
 * Draws the game's own pictures in code and keeps them in static fields, to be shared by its
 * scenes. Larger ones are put together from smaller ones, and the Draw methods serve several
 * pictures each, as DrawOven does for the whole, the blind, the broken and the coughing oven.
 * Static fields are filled from top to bottom, so whatever a picture is made from has to stand
 * above it. A pen's y grows downward while places in a scene grow upward, which is why EyeY
 * appears here with a minus.
 */
using SkiaSharp;

namespace Kelmo.Games.SeparandoJoioTrigo;

/// <summary>Sheaves, basket and oven, whole and broken, and the belt of planks.</summary>
static class Pictures
{
    public const float PlankHeight = 62;

    /// <summary>Where the oven's eyes are.</summary>
    public const float EyeX = 46, EyeY = 194;

    /// <summary>
    /// A picture of its own, because in a level the pupils move over BlindOven; only Oven, for
    /// still scenes, has them drawn in.
    /// </summary>
    public static readonly Picture Pupil = Pen.Draw(pen =>
    {
        pen.Mark(Shape.Oval(0, 0, 12, 14), Cocoa);
        pen.Mark(Shape.Oval(-4, -5, 4.5f, 5), Milk);
    });

    /// <summary>
    /// Kept above the pictures: a colour not yet filled in would be fully transparent.
    /// </summary>
    static readonly SKColor clay = Mix(Brick, Apricot, 0.45f), wood = Mix(Clay, Linen, 0.2f);

    /// <summary>So many ears fill the basket.</summary>
    public const int Ears = 6;

    /// <summary>
    /// Wheat and Weeds come first, since the small and the called ones are made from them at once.
    /// </summary>
    public static readonly Picture
        Wheat = Pen.Draw(pen => pen.At(0, 0, 1.12f, () => Things.Sheaf(pen))),
        Weeds = Pen.Draw(DrawWeeds),
        SmallWheat = Ui.Centred(Wheat, 62), SmallWeeds = Ui.Centred(Weeds, 62),
        CalledWheat = Ui.Centred(Wheat, 104), CalledWeeds = Ui.Centred(Weeds, 104),
        Basket = DrawBasket(Ears),
        BrokenBasket = Pen.Draw(pen =>
        {
            // The spilled ears are drawn before the basket, which lies over them, turned by 158
            // degrees and so almost upside down.
            foreach (var (x, turn) in new[] { (-120f, -80f), (110f, 74f), (60f, 100f) }) pen.At(x, -8, 0.8f, () => Things.Wheat(pen), turn);
            pen.At(0, -30, 1.6f, () => Things.Basket(pen), 158);
        }),
        Oven = Pen.Draw(pen =>
        {
            DrawOven(pen, isWell: true);
            foreach (int side in new[] { -1, 1 }) pen.At(side * EyeX, -EyeY, 1, () => Pupil!.Draw(pen.Canvas));
        }),
        /// <summary>Its eyes are still empty.</summary>
        BlindOven = Pen.Draw(pen => DrawOven(pen, isWell: true)),
        BrokenOven = Pen.Draw(pen => DrawOven(pen, isWell: false)),
        Coughing = Pen.Draw(pen => pen.At(0, 96, 0.66f, () => DrawOven(pen, isWell: false))),
        SmokeRing = Pen.Draw(pen =>
        {
            // The wide grey stroke goes first; the lighter one, 12 instead of 20 and 2 higher,
            // leaves it showing as a rim.
            pen.Stroke(Shape.Oval(0, 0, 44, 17), Clear(Mushroom, 0.8f), 20);
            pen.Stroke(Shape.Oval(0, -2, 44, 17), Mix(Silver, Milk, 0.5f), 12);
        }),
        /// <summary>A disc that runs empty around the hammer.</summary>
        EmptyRepairClock = Pen.Draw(pen => pen.Fill(Shape.Oval(0, 0, 62, 62), Milk, 5)),
        RepairClock = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 54, 54), Sun)),
        Hammer = Pen.Draw(pen => pen.At(-4, 4, 1, () => pen.Piece(() =>
        {
            pen.Line = 4;
            // The handle reaches up to -20 and the head down to -12, so the head, drawn second,
            // covers the joint.
            pen.Fill(Shape.Box(-6, -20, 12, 62, 5), Clay, 3);
            pen.Fill(Shape.Box(-28, -38, 56, 26, 7), Mix(Denim, Silver, 0.5f), 4);
        }), 32)),
        Planks = new(canvas => DrawPlank(new Pen(canvas)), frame: SKRect.Create(0, -PlankHeight / 2, 74, PlankHeight)) { Repeats = true },
        Board = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Box(-390, -136, 780, 272, 0), -130, 130, Mix(Sun, Linen, 0.65f), Mix(Apricot, Linen, 0.55f));
            pen.Mark(Shape.Box(-390, 92, 780, 60, 0), Mix(Clay, Linen, 0.35f));
        }),
        Mountain = Pen.Draw(DrawMountain),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(-36, 76, 0.95f, () => Things.Sheaf(pen), -6);
            pen.At(46, 80, 0.72f, () => DrawWeeds(pen), 8);
        });

    /// <summary>
    /// A changed copy; Cast.Kiro himself stays clean.
    /// </summary>
    public static readonly Figure SootyKiro = Cast.Kiro with
    {
        OnHead = pen =>
        {
            foreach (var (x, y, size) in new[] { (-26f, 16f, 9f), (25f, 20f, 8f), (5f, -14f, 6f), (-8f, 28f, 5f) }) pen.Mark(Shape.Oval(x, y, size * 1.3f, size), Clear(Cocoa, 0.5f));
            pen.At(46, 8, 0.34f, () => DrawWeeds(pen), 24);
        },
    };

    /// <summary>For a level, in which it fills: the picture for each number of ears.</summary>
    public static readonly Picture[] Baskets = [.. Enumerable.Range(0, Ears + 1).Select(DrawBasket)];

    /// <summary>
    /// Works for 0 to 6 ears; with 0 the basket is empty.
    /// </summary>
    static Picture DrawBasket(int ears) => Pen.Draw(pen => pen.At(0, 0, 1.75f, () => Things.FullBasket(pen, () =>
    {
        // The list says which ears come first, the sorting which are drawn first: the outer ones,
        // so that the middle one stands in front. With 3 ears it takes 0, -2 and 2 and draws -2,
        // 2, 0, at x -34, 22 and -6, leaning by -26, 18 and -4.
        foreach (int i in new[] { 0, -2, 2, -1, 1, 3 }.Take(ears).OrderByDescending(Math.Abs)) pen.At(i * 14 - 6, -34, 0.55f, () => Things.Wheat(pen), i * 11 - 4);
    })));

    /// <summary>Dark curls, all thorns: nobody takes them for flowers.</summary>
    static void DrawWeeds(Pen pen)
    {
        SKColor dark = Mix(Denim, Cocoa, 0.5f), thorn = Mix(Rose, Mushroom, 0.45f);
        pen.Shadow(0, 0, 46);
        pen.Piece(() =>
        {
            pen.Line = 4;
            foreach (FormattableString way in (FormattableString[])
            [
                $"M-12 -20C-30 -70 -70 -60 -84 -84C-100 -118 -60 -132 -54 -104", $"M12 -20C30 -70 70 -60 84 -84C100 -118 60 -132 54 -104",
                $"M-6 -20C-26 -90 -50 -120 -26 -152C0 -176 18 -140 -4 -130", $"M8 -20C30 -80 12 -110 34 -140C56 -166 72 -130 52 -124",
            ])
            {
                SKPath curl = Shape.Svg(way);
                using var along = new SKPathMeasure(curl);
                // A thorn every 22 along the curl, the first at 26 to leave the root bare.
                for (float at = 26; at < along.Length; at += 22)
                {
                    along.GetPositionAndTangent(at, out SKPoint place, out SKPoint ahead);
                    // Thorns change sides: 26 / 22 gives 1, which is odd, so -1; the next, at 48,
                    // gives 2, so 1.
                    float side = (int)(at / 22) % 2 == 0 ? 1 : -1;
                    // A point seen from the curl: forth along its direction, out_ at a right angle
                    // to it, on the side just chosen.
                    SKPoint Off(float forth, float out_) => new(place.X + ahead.X * forth - ahead.Y * out_ * side, place.Y + ahead.Y * forth + ahead.X * out_ * side);
                    // The foot of the thorn is 18 wide, and its tip stands 23 out, leaning 2
                    // forward.
                    SKPoint a = Off(-9, 4), b = Off(2, 23), c = Off(9, 4);
                    pen.Fill(Shape.Round(1, a.X, a.Y, b.X, b.Y, c.X, c.Y), thorn, 3);
                }
                // Drawn after its thorns, to cover their feet; the stalk comes last of all and
                // covers the roots of the four curls.
                pen.Fill(Shape.Tube(curl, 17), dark, 4);
            }
            pen.Fill(Shape.Svg($"M-30 0L-22 -52Q0 -62 22 -52L30 0Z"), dark, 5);
        });
    }

    /// <summary>Its door is a mouth. When it got something wrong it coughs.</summary>
    static void DrawOven(Pen pen, bool isWell)
    {
        pen.Line = 5;
        pen.Shadow(0, 0, 150);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Box(52, -282, 48, 80, 10), Mix(clay, Plum, 0.15f), 6);
            pen.Fill(Shape.Svg($"M-146 0C-158 -160 -96 -250 0 -250S158 -160 146 0Z"), clay, 14);
            pen.Fill(Shape.Box(-160, -22, 320, 28, 10), Mushroom, 6);
        });
        // Used twice: filled as the dark opening, and then as the limit for glow and flames.
        SKPath mouth = Shape.Svg($"M-92 -24V-74C-92 -128 -52 -150 0 -150S92 -128 92 -74V-24Z");
        pen.Fill(mouth, Mix(Cocoa, Plum, 0.3f), 0);
        foreach (int side in new[] { -1, 1 })
        {
            // White ovals without pupils when it is well, otherwise two angles that point to the
            // nose, like eyes pressed shut.
            if (isWell) pen.Fill(Shape.Oval(side * EyeX, -EyeY, 25, 27), Milk, 4);
            else pen.Stroke(Shape.Svg($"M{side * 60} -200L{side * 34} -188L{side * 60} -176"), Cocoa, 7);
            pen.Mark(Shape.Oval(side * 88, -162, 17, 11), Clear(Pomegranate, 0.35f));
        }
        if (isWell) pen.Inside(mouth, () =>
        {
            // The glow is 100 to either side and the mouth only 92, so it has to be drawn inside
            // the mouth.
            pen.Mark(Shape.Oval(0, -18, 100, 60), Clear(Apricot, 0.5f));
            // The largest flame is last in the list, so it stands in front of the other two.
            foreach (var (x, size) in new[] { (-46f, 0.8f), (48f, 0.75f), (0f, 1.05f) }) pen.At(x, -22, size, () => Things.Flames(pen));
        });
        else
        {
            foreach (var (y, turn) in new[] { (-118f, 5f), (-58f, -4f) })      // nailed up: nothing can be put in
                pen.At(0, y, 1, () =>
                {
                    pen.Fill(Shape.Box(-112, -15, 224, 30, 5), wood, 6);
                    foreach (int side in new[] { -1, 1 }) pen.Mark(Shape.Oval(side * 96, 0, 5, 5), Cocoa);
                }, turn);
            DrawSmoke(pen);
        }
    }

    static void DrawSmoke(Pen pen)
    {
        // Three clouds come from around the door, the fourth from the chimney.
        foreach (var (x, y, size) in new[] { (-70f, -40f, 1f), (60f, -50f, 1.1f), (0f, -90f, 1.15f), (90f, -270f, 0.9f) }) pen.At(x, y, size, () => Things.Smoke(pen));
    }

    static void DrawPlank(Pen pen)
    {
        // The dark ground runs from -2 to 76, past both edges of the frame of 74, so no light seam
        // shows where the picture repeats. The board on it leaves 3 free on either side, which
        // makes a dark gap of 6 between planks.
        pen.Mark(Shape.Box(-2, -PlankHeight / 2, 78, PlankHeight, 0), Mix(Cocoa, Chestnut, 0.4f));
        pen.Gradient(Shape.Box(3, -PlankHeight / 2, 68, 40, 6), -PlankHeight / 2, 10, Mix(wood, Milk, 0.35f), wood);
        pen.Mark(Shape.Box(3, 12, 68, 14, 5), Mix(wood, Chestnut, 0.5f));
        foreach (int x in new[] { 14, 60 }) pen.Mark(Shape.Oval(x, -12, 3.5f, 3.5f), Clear(Cocoa, 0.6f));
    }

    static void DrawMountain(Pen pen)
    {
        const int Rows = 7;
        // A plain heap behind the sheaves, so that the gaps between them do not show the land.
        pen.Mark(Shape.Svg($"M-430 10L-50 -400Q0 -440 50 -400L430 10Z"), Mix(Straw, Clay, 0.3f));
        // From the top down, so that each lower row stands in front of the one above. Row 0 has
        // one sheaf at -360, row 6 has seven at 0, from -336 to 336: 28 in all. The lean looks
        // random but is the same each time and stays within -8 and 8: row 2, i 1 gives 83 % 17 - 8
        // = 7.
        for (int row = 0; row < Rows; row++)
            for (int i = 0; i <= row; i++)
                pen.At((i - row / 2f) * 112, (row - Rows + 1) * 60, 1.15f, () => Things.Sheaf(pen), (i * 37 + row * 23) % 17 - 8);
    }
}
