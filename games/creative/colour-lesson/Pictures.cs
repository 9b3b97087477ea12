/*
 * Draws the pictures that both parts of the game use and holds most of them in static fields, so
 * they are shared. Drawings that depend on a dye come as lists in the order of Dye.All, and a
 * dye's number is the index. VatBack, Soaked, Carpet and Door take a colour instead, and of these
 * Door alone remembers its results. The Draw methods paint on a pen that is passed in, so that
 * other pictures can contain them. Y grows downwards, and most things stand with their foot at 0.
 */
using System.Collections.Concurrent;

namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>Cloths, dyes, the vat, and Kiro in every colour.</summary>
static class Pictures
{
    /// <summary>
    /// Half the width at the rim, and the height from the foot. DyeTable uses the height to place
    /// the point where drops fall in, so a change moves that too.
    /// </summary>
    public const float VatHalf = 176, VatHeight = 190;

    /// <summary>
    /// Doors by the name of their colour, with one entry for the door that is still unknown. Two
    /// colours of the same name would share a picture.
    /// </summary>
    static readonly ConcurrentDictionary<string, Picture> doors = [];

    /// <summary>
    /// Static fields are set in the order in which they are written, so these two have to stay
    /// above the pictures that read them, such as VatFront, Gap and Front.
    /// </summary>
    static readonly SKColor wood = Mix(Clay, Chestnut, 0.3f), wall = Mix(Linen, Apricot, 0.16f);

    public static readonly Picture VatFront = Pen.Draw(pen => pen.Piece(() =>
    {
        const float x = VatHalf, y = VatHeight, rim = 62 - y;
        // The upper edge sags: its control points lie 62 below the corners, so its middle is at
        // -190 + 0.75 * 62 = -143.5. That is close to -148, where the rim oval of VatBack ends,
        // and the two pictures fit together.
        SKPath front = Shape.Svg($"M{-x} {-y}C{10 - x} {rim} {x - 10} {rim} {x} {-y}L{x - 22} -10C130 16 -130 16 {22 - x} -10Z");
        pen.Fill(front, wood, 12);
        // Seven lines for the staves, 50 apart at the top and 44 at the foot, so they lean inwards
        // with the sides.
        for (int i = -3; i <= 3; i++) pen.Stroke(Shape.Curve(i * 50, -VatHeight, i * 44, 12), Shade(wood), 4.5f, front);
        // The bands run from -190 to 190 while the vat ends at 176, so front is passed to cut them
        // off.
        foreach (float band in new[] { -34f, -VatHeight + 26 })
            pen.Stroke(Shape.Svg($"M-190 {band}Q0 {band + 52} 190 {band}"), Mix(Straw, Silver, 0.4f), 13, front);
    }));

    public static readonly Picture
        Yard = Land.Wide(DrawYard),
        /// <summary>Where a colour is still missing.</summary>
        Gap = Pen.Draw(pen =>
        {
            // DyeTable compares a slot's picture with this one to tell whether the gap is still
            // empty.
            pen.Mark(Shape.Oval(0, 0, 41, 41), Mix(wood, Cocoa, 0.55f));
            pen.Mark(Shape.Oval(0, 5, 35, 33), Mix(wood, Cocoa, 0.75f));
        }),
        EmptyPot = Pot(Mix(Clay, Cocoa, 0.65f)),
        Plus = Pen.Draw(pen => DrawPlus(pen, Milk)),
        GameIcon = Pen.Draw(pen =>
        {
            // Back before front, as in the game; VatFront has to be set by then, so it is declared
            // above.
            pen.At(0, 72, 0.78f, () =>
            {
                VatBack(SignedColour.Green.Colour).Draw(pen.Canvas);
                VatFront.Draw(pen.Canvas);
            });
            pen.At(-44, -84, 0.9f, () => DrawDrop(pen, SignedColour.Yellow));
            pen.At(44, -84, 0.9f, () => DrawDrop(pen, SignedColour.Blue));
        });

    static readonly Picture[] pots = [.. Dye.All.Select(dye => Pot(dye.Colour))];

    /// <summary>One for each dye, in its order.</summary>
    public static readonly IReadOnlyList<Picture>
        Drops = [.. Dye.All.Select(dye => Pen.Draw(pen => DrawDrop(pen, dye)))],
        Spots = [.. Dye.All.Select(dye => dye.Spot(38))],
        Cloths = [.. Dye.All.Select(dye => Pen.Draw(pen => DrawCloth(pen, dye.Colour, () => pen.Draw(dye.Sign, 0, 62, 25, dye.Ink))))];

    /// <summary>Kiro after he has come out of a vat, or walked under a cloth.</summary>
    public static readonly IReadOnlyList<Figure> Dyed = [.. Dye.All.Select(dye => Soaked(dye.Colour))];

    /// <summary>
    /// dye must be 0 to 7, else the index throws.
    /// </summary>
    public static Picture FullPot(int dye) => pots[dye];

    /// <summary>What is in it lies behind whoever sits there.</summary>
    public static Picture VatBack(SKColor dye) => Pen.Draw(pen =>
    {
        // Each call draws a new picture, so one that is needed often is better kept, as DyeTable
        // does with the plain water.
        pen.Shadow(0, 4, VatHalf + 14);
        pen.Fill(Shape.Oval(0, -VatHeight, VatHalf, 42), wood, 5);
        // Both ovals end at -154 below, but the dark one starts at -216 and the dye at -208. So
        // the shade shows as a rim of 8 at the back and thins out towards the front.
        pen.Mark(Shape.Oval(0, -VatHeight + 5, VatHalf - 17, 31), Shade(dye));
        pen.Mark(Shape.Oval(0, -VatHeight + 9, VatHalf - 20, 27), dye);
        pen.Mark(Shape.Oval(-52, -VatHeight + 1, 74, 8), Clear(Milk, 0.45f));
    });

    /// <summary>All of him has the colour, and his hair drips.</summary>
    public static Figure Soaked(SKColor dye) => Cast.Kiro with
    {
        Cloth = dye,
        Trim = Shade(dye),
        Legs = Mix(dye, Cocoa, 0.22f),
        HeadCloth = dye,
        OnHead = pen =>
        {
            // Four strands from -27 down, each 8 longer than its number: the first is 25 high and
            // ends at -2.
            foreach (var (x, length) in new[] { (-25f, 17f), (-9f, 8f), (9f, 12f), (26f, 20f) }) pen.Mark(Shape.Box(x - 4, -27, 8, length + 8, 4), dye);
        },
    };

    /// <summary>A way out of the maze, above its place; light in its colour falls out of it.</summary>
    /// <param name="colour">Left out, nobody knows yet what is behind it.</param>
    public static Picture Door(SignedColour? colour = null) => doors.GetOrAdd(colour?.Name ?? "", _ => Pen.Draw(pen =>
    {
        // Without a colour the light is as pale as the leaf, so nothing is told about the way
        // behind it.
        SKColor light = colour?.Colour ?? Milk;
        pen.Gradient(Shape.Svg($"M-41 0H41L46 76H-46Z"), 0, 76, Clear(light, 0.75f), Clear(light, 0));
        DrawDoor(pen, colour);
    }));

    /// <summary>Its foot is at 0, and it is 138 high.</summary>
    public static void DrawDoor(Pen pen, SignedColour? colour)
    {
        pen.Line = 4;
        SKColor paint = colour?.Colour ?? Milk;
        // The frame reaches 52 to each side and 138 up, the leaf 39 and 124, which leaves 13 and
        // 14 of frame around it.
        pen.Fill(Shape.Svg($"M-52 2V-86Q-52 -138 0 -138T52 -86V2Z"), Mix(Linen, Milk, 0.3f), 6);
        SKPath leaf = Shape.Svg($"M-39 0V-84Q-39 -124 0 -124T39 -84V0Z");
        pen.Fill(leaf, paint, 7);
        // Full-height lines at -20, 0 and 20; the leaf is passed to cut them where its arch is
        // lower.
        for (int i = -1; i <= 1; i++) pen.Mark(Shape.Box(i * 20 - 1.5f, -124, 3, 124, 0), Clear(Shade(paint), 0.5f), leaf);
        if (colour is null) pen.At(0, -62, 0.9f, () => Icons.Draw(pen, Icon.Help, Cocoa, Clear(Cocoa, 0)));
        else pen.Draw(colour.Sign, 0, -66, 28, colour.Ink);
    }

    /// <summary>The dyer's house behind the maze, up from its foot.</summary>
    public static Picture Front { get; } = Pen.Draw(pen =>
    {
        SKPath front = Shape.Box(-640, -170, 1280, 172, 0);
        pen.Mark(Shape.Box(-640, 0, 1280, 16, 0), Clear(Plum, 0.22f));
        pen.Mark(front, Mix(wall, Apricot, 0.3f));
        // The remainders scatter the bricks in the same way each time: i = 4 gives x = -421 and y
        // = -122. The last one begins at 629 and would stick out past 640, so front cuts it off.
        for (int i = 0; i < 26; i++) pen.Mark(Shape.Box(-630 + i * 50 + i % 3 * 9, -150 + i * 37 % 120, 34, 10, 5), Clear(Clay, 0.2f), front);
        pen.Mark(Shape.Box(-640, -16, 1280, 18, 0), Mix(Clay, Linen, 0.3f));
    });

    /// <summary>A place of carpet, which goes on aside, or up and down, in the colour of its door.</summary>
    public static Picture Carpet(SignedColour door, bool lies, bool stands) => Pen.Draw(pen =>
    {
        SKColor colour = Mix(door.Colour, Milk, 0.45f), edge = door.Colour;
        SKPath ground = Shape.Box(-27, -27, 54, 54, 6);
        // A direction that goes on is stretched from 27 to 41 on both sides with square ends. With
        // both flags the place becomes a cross, and with neither it stays a rounded square.
        if (lies) ground = ground.Plus(Shape.Box(-41, -27, 82, 54, 0));
        if (stands) ground = ground.Plus(Shape.Box(-27, -41, 54, 82, 0));
        pen.Mark(ground, edge);
        SKPath inner = Shape.Box(-20, -20, 40, 40, 3);
        // The inner strip goes out to the same 41 as the edge, so no border is drawn across the
        // way where the carpet goes on. Along the sides 27 - 20 = 7 of the edge remains.
        if (lies) inner = inner.Plus(Shape.Box(-41, -20, 82, 40, 0));
        if (stands) inner = inner.Plus(Shape.Box(-20, -41, 40, 82, 0));
        pen.Mark(inner, colour);
        pen.Draw(door.Sign, 0, 0, 11, Shade(edge));
    });

    /// <summary>
    /// on is called last, outside the piece, so what it draws lies over the cloth and its folds.
    /// Null leaves the cloth plain.
    /// </summary>
    public static void DrawCloth(Pen pen, SKColor colour, Action? on = null)
    {
        pen.Piece(() =>
        {
            SKPath cloth = Shape.Svg($"M-46 0Q0 9 46 0L50 108Q36 121 24 110T-2 112T-27 111T-50 108Z");
            pen.Fill(cloth, colour, 8);
            foreach (float x in new[] { -25f, 24 }) pen.Stroke(Shape.Curve(x, 14, x * 1.1f, 60, x, 104), Clear(Shade(colour), 0.6f), 4, cloth);
        });
        foreach (float x in new[] { -34f, 34 }) pen.Fill(Shape.Box(x - 4, -9, 8, 20, 3), Straw, 2);
        on?.Invoke();
    }

    /// <summary>A paddle goes round in a vat: for the button that stirs.</summary>
    public static void Stir(Pen pen)
    {
        // The order puts the paddle into the vat: first the back with the liquid, then the paddle,
        // then the front. All of it is shrunk to a fifth, so the vat is 38 high.
        pen.At(0, 36, 0.2f, () =>
        {
            pen.Line = 16;
            VatBack(SignedColour.Orange.Colour).Draw(pen.Canvas);
            pen.At(0, -VatHeight + 10, 1, () => pen.Fill(Shape.Box(-15, -230, 30, 240, 14), Straw, 0), 20);
            VatFront.Draw(pen.Canvas);
        });
        // An arc that takes the long way round, leaving a gap at the top; the small triangle at
        // its end makes it an arrow.
        pen.Stroke(Shape.Svg($"M-4 -20A24 9 0 1 1 30 -17"), Milk, 6);
        pen.At(30, -13, 1, () => pen.Mark(Shape.Round(2, -9, -4, 9, -4, 0, 9), Milk), 20);
    }

    public static void DrawPlus(Pen pen, SKColor colour) => pen.Mark(Shape.Box(-22, -5, 44, 10, 5).Plus(Shape.Box(-5, -22, 10, 44, 5)), colour);

    /// <param name="dye">Left out, it is still missing.</param>
    public static void DrawDrop(Pen pen, SignedColour? dye)
    {
        // A missing dye gives a pale drop with a question mark in place of the colour's sign.
        pen.Line = 5;
        pen.Fill(Shape.Drop(0, 0, 56), dye?.Colour ?? Milk, 9);
        if (dye is null) pen.At(0, 14, 0.8f, () => Icons.Draw(pen, Icon.Help, Cocoa, Clear(Cocoa, 0)));
        else pen.Draw(dye.Sign, 0, 14, 21, dye.Ink);
    }

    /// <summary>Of clay, as wide as its drop.</summary>
    static Picture Pot(SKColor dye) => Pen.Draw(pen =>
    {
        pen.Line = 5;
        pen.Shadow(0, 0, 62);
        pen.Fill(Shape.Svg($"M-52 -74C-74 -44 -64 -8 -40 0H40C64 -8 74 -44 52 -74Z"), Mix(Clay, Coral, 0.2f), 9);
        pen.Mark(Shape.Svg($"M-61 -44Q0 -30 61 -44L60 -30Q0 -16 -60 -30Z"), Mix(Linen, Clay, 0.2f));
        pen.Fill(Shape.Oval(0, -76, 58, 17), Mix(Clay, Linen, 0.35f), 3);
        // Only this opening takes the colour. EmptyPot is the same drawing with a dark clay tone,
        // so a pot can be swapped for it without a jump.
        pen.Mark(Shape.Oval(0, -75, 46, 11), dye);
    });

    static void DrawYard(Land land)
    {
        // Painted from far to near, as each layer covers the one before: sky, hill, wall,
        // gateways, ground, puddles.
        land.DaySky();
        land.Sun(1040, 84, 40);
        land.Clouds(Milk, (180, 120, 0.9f), (760, 90, 0.7f));
        land.Hill(Mix(Lilac, Sky, 0.4f), 300, 262, 290, 250, 296);
        Pen pen = land.Pen;
        pen.Gradient(Shape.Box(-10, 282, 1300, 180, 0), 282, 440, wall, Mix(wall, Clay, 0.25f));
        pen.Mark(Shape.Box(-10, 270, 1300, 22, 8), Mix(wall, Milk, 0.5f));
        // Remainders shift the stones so that they don't stand in rows: i = 5 lies at x = 432, y =
        // 378.
        for (int i = 0; i < 17; i++) pen.Mark(Shape.Box(20 + i * 78 + i % 2 * 22, 310 + i % 3 * 34, 46, 13, 6), Clear(Clay, 0.16f));
        foreach (float x in new[] { 210f, 1070 })
        {
            // The outer arch is 46 to each side and the dark one 34, so a frame of 12 is left.
            // Both stand at 436, where the ground begins.
            pen.Mark(Shape.Svg($"M{x - 46} 436V354Q{x - 46} 304 {x} 304T{x + 46} 354V436Z"), Mix(Plum, Cocoa, 0.2f));
            pen.Mark(Shape.Svg($"M{x - 34} 436V356Q{x - 34} 318 {x} 318T{x + 34} 356V436Z"), Mix(Plum, Night, 0.5f));
        }
        // Comes after the wall, which reaches down to 462, and covers its foot.
        land.Hill(Mix(Sand, Linen, 0.3f), 436, 430, 436, 430);
        (float X, float Y, float Wide, SignedColour Dye)[] puddles =
        [
            (190, 620, 90, SignedColour.Blue), (470, 520, 60, SignedColour.Yellow), (900, 505, 70, SignedColour.Red),
            (1120, 600, 96, SignedColour.Green), (700, 660, 60, SignedColour.Purple),
        ];
        // Half ground and half dye. The ground's tone is written out again here, so it has to be
        // changed together with the hill above.
        foreach (var (x, y, wide, dye) in puddles) DrawPuddle(pen, x, y, wide, Mix(Mix(Sand, Linen, 0.3f), dye.Colour, 0.5f));
        land.Grain();
    }

    static void DrawPuddle(Pen pen, float x, float y, float wide, SKColor colour)
    {
        // The two ovals are joined into one shape and filled once. Everything is measured in wide,
        // so a puddle of 60 has its first splash 75 to the right, 6 by 2.4 in size.
        pen.Mark(Shape.Oval(x, y, wide, wide * 0.17f).Plus(Shape.Oval(x - wide * 0.4f, y + wide * 0.12f, wide * 0.7f, wide * 0.13f)), colour);
        foreach (var (aside, down, size) in new[] { (1.25f, 0.06f, 0.1f), (-1.3f, 0, 0.07f), (0.9f, 0.26f, 0.08f) })
            pen.Mark(Shape.Oval(x + aside * wide, y + down * wide, size * wide, size * wide * 0.4f), colour);
    }
}
