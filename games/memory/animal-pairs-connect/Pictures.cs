/*
 * Draws the ark, its stalls, lanterns, bed and snores in code, as pictures for the scenes. The
 * static fields are filled once, from top to bottom, so the colours have to stand above the
 * pictures made of them. Floors and their darkness depend on the size of the deck and are made on
 * demand, then kept by size. The Draw methods paint parts that several pictures share or that
 * would crowd a larger one.
 */
using System.Collections.Concurrent;
using SkiaSharp;

namespace Kelmo.Games.ParesNaArca;

/// <summary>The ark from within, by the light of its lanterns, and from outside.</summary>
static class Pictures
{
    /// <summary>
    /// Side of a stall, centred on 0. The hole in it is 80 wide, which leaves a frame of 8 all
    /// round.
    /// </summary>
    const float Wall = 96;

    /// <summary>
    /// Keys are the stalls in a row and the number of rows, so levels of equal size share one
    /// picture.
    /// </summary>
    static readonly ConcurrentDictionary<(int, int), Picture> floors = new(), darkness = new();

    static readonly SKColor
        dark = Mix(Mix(Clay, Apricot, 0.4f), Plum, 0.12f), plank = Mix(Mix(Apricot, Heather, 0.3f), Linen, 0.5f),
        wood = Mix(Clay, Straw, 0.45f), inside = Mix(Night, Plum, 0.45f), straw = Mix(Straw, Sun, 0.4f),
        hull = Mix(Clay, Plum, 0.18f);

    /// <summary>Of each couple, in the order of <see cref="OD_UIController.Couples"/>; each stands out from its animals.</summary>
    static readonly SKColor[] colours =
    [
        Mix(Plum, Lilac, 0.45f), Mix(Meadow, Olive, 0.3f), Mix(Coral, Rose, 0.4f), Mix(Sun, Apricot, 0.4f), Denim,
        Mix(Lake, Mint, 0.4f), Mix(Pal.Sky, Milk, 0.2f), Pomegranate, Mix(Cypress, Lake, 0.25f), Mix(Lilac, Milk, 0.3f),
        Mix(Mint, Milk, 0.25f), Mix(Night, Denim, 0.5f), Mix(Plum, Night, 0.35f), Mix(Rose, Milk, 0.35f), Mix(Coral, Brick, 0.5f),
    ];

    /// <summary>
    /// The empty frame of the first one reaches 51 to each side, 3 beyond a stall's wall at 48.
    /// </summary>
    public static readonly Picture
        /// <summary>Nothing to see: so much room small fingers have.</summary>
        TouchRoom = Pen.Draw(_ => { }, frame: SKRect.Create(-51, -51, 102, 102)),
        /// <summary>Behind somebody who bars the way.</summary>
        Alarm = Pen.Draw(pen =>
        {
            // With a radius of 58 the red stands out 10 beyond each side of a stall, and the light
            // disc over it only 2.
            pen.Mark(Shape.Oval(0, 0, 58, 58), Pomegranate);
            pen.Fill(Shape.Oval(0, 0, 50, 50), Mix(Sun, Milk, 0.35f), 0);
        }),
        /// <summary>Boards between two posts, and a long pillow, behind all who sleep. As wide as the blanket; its foot is at 0 too.</summary>
        Bedstead = Pen.Draw(pen =>
        {
            pen.Line = 5;
            // The curve only reaches halfway to its control point: the boards are highest at -252,
            // not at -290. The inner panel ends at -224 by the same rule, just above the heart.
            pen.Fill(Shape.Svg($"M-280 0V-214Q0 -290 280 -214V0Z"), wood, 10);
            pen.Mark(Shape.Svg($"M-250 0V-190Q0 -258 250 -190V0Z"), Mix(wood, Plum, 0.2f));
            pen.Mark(Shape.Heart(0, -206, 20), Mix(wood, Linen, 0.45f));
            foreach (int side in new[] { -1, 1 })
            {
                // Centred on 282 and 32 wide, a post ends at 298, just within the blanket's 300.
                pen.Fill(Shape.Box(side * 282 - 16, -236, 32, 240, 8), wood, 6);
                pen.Fill(Shape.Oval(side * 282, -246, 20, 20), Mix(wood, Pal.Sun, 0.3f), 5);
            }
            // Its lower edge at -76 lies below the blanket's upper one at -104, so no gap opens
            // between them.
            pen.Fill(Shape.Box(-256, -172, 512, 96, 40), Mix(Milk, Linen, 0.3f), 10);
        }),
        /// <summary>Over all who sleep, sewn from the blankets that brought them; its foot is at 0.</summary>
        Blanket = Pen.Draw(pen =>
        {
            const float Patch = 60;
            // Plain Sky would be the picture of that name in this class, not the colour.
            SKColor[] cloths = [Pal.Sky, Mint, Rose, Pal.Sun, Lilac];
            SKPath quilt = Shape.Svg($"M-300 20V-104C-220 -140 -120 -116 -40 -110S180 -140 300 -104V20Z");
            pen.Fill(quilt, Milk, 12);
            pen.Inside(quilt, () =>
            {
                // Ten patches of 60 fill the width from -300 to 300; i % 10 is the column and i /
                // 10 the row.
                for (int i = 0; i < 30; i++)
                {
                    float x = i % 10 * Patch - 300, y = i / 10 * Patch - 92;
                    // Each row starts two cloths further on, so equal ones never touch: patch 0 is
                    // Sky, and patch 10 below it takes (10 + 2) % 5 = 2, Rose.
                    pen.Mark(Shape.Box(x + 2, y + 2, Patch - 4, Patch - 4, 8), cloths[(i + i / 10 * 2) % cloths.Length]);
                    // A row has an even number of patches, so the hearts stand in columns, one
                    // below the other.
                    pen.Mark(Shape.Heart(x + Patch / 2, y + Patch / 2, 9), Clear(Milk, i % 2 == 0 ? 0.85f : 0));
                }
            });
            // Comes after the patches, which would otherwise cover the inner half of the outline.
            pen.Stroke(quilt, Cocoa, 6);
        }),
        /// <summary>What of the blanket is still rolled up.</summary>
        Roll = Pen.Draw(pen =>
        {
            SKColor blue = new(20, 165, 255);
            pen.Fill(Shape.Box(-44, -20, 88, 40, 19), Mix(blue, Milk, 0.2f), 6);
            pen.Stroke(Shape.Oval(30, 0, 5, 9), Milk, 5);
        }),
        Snore = Pen.Draw(pen => DrawZ(pen, 1)),
        LoudSnore = Pen.Draw(pen => DrawZ(pen, 2.6f)),
        Room = Land.Wide(land =>
        {
            Pen pen = land.Pen;
            pen.Gradient(Shape.Box(-4, -4, 1290, 730, 0), 0, 720, Mix(dark, Plum, 0.22f), dark, Mix(dark, Apricot, 0.35f));
            for (int row = 0; row < 11; row++)
            {
                pen.Mark(Shape.Box(-10, 20 + row * 66, 1300, 5, 2), Clear(Plum, 0.2f));
                // Every second row is shifted by 130, nearly half of the 280 between two joints,
                // so that joints don't run on from row to row.
                for (int i = 0; i < 5; i++) pen.Mark(Shape.Box(row % 2 * 130 + i * 280 + 40, 20 + row * 66, 5, 66, 2), Clear(Plum, 0.14f));
            }
            pen.At(136, 226, 1.5f, () => DrawPorthole(pen, 0, 0));
            // The remainder hangs the lanterns unevenly: 262 % 3 = 1 gives 170, 420 gives 150 and
            // 560 gives 190.
            foreach (float x in new[] { 262f, 420f, 560f }) DrawLantern(pen, x, 150 + x % 3 * 20);
            foreach (float x in new[] { 0f, 1280f }) pen.Mark(Shape.Box(x - 18, -10, 36, 740, 8), Mix(dark, Clay, 0.4f));
            // A loop of its own after lanterns and posts, so that the light falls on them too.
            foreach (float x in new[] { 262f, 420f, 560f }) land.Glow(x, 240, 170, Sun, 0.35f);
            land.Grain(0.35f);
        }),
        Sky = Land.Wide(land =>
        {
            // Painted from far to near: the clouds can pass over stars and moon, and the water
            // covers what is below 506.
            land.NightSky();
            land.Stars(40, 300, 2);
            land.Moon(1080, 130, 46);
            land.Clouds(Clear(Mix(Lilac, Denim, 0.5f), 0.7f), (190, 150, 1.1f), (900, 210, 0.7f));
            land.Water(506, Mix(Denim, Lilac, 0.2f), Mix(Night, Denim, 0.5f), Mix(Night, Denim, 0.25f));
            land.Grain(0.5f);
        }),
        House = Pen.Draw(pen => DrawHouse(pen, Sun)),
        DarkHouse = Pen.Draw(pen => DrawHouse(pen, inside)),
        Roof = Pen.Draw(pen =>
        {
            pen.Line = 6;
            SKPath roof = Shape.Round(16, -390, 8, -312, -104, 312, -104, 390, 8);
            pen.Fill(roof, Mix(Brick, Plum, 0.2f), 10);
            // The lines are wider than the roof and are cut off at its slanting sides, which the
            // last argument sees to.
            for (int row = 1; row < 4; row++) pen.Stroke(Shape.Svg($"M-400 {row * 26 - 100}H400"), Clear(Cocoa, 0.3f), 5, roof);
        }),
        Hull = Pen.Draw(pen =>
        {
            pen.Line = 6;
            SKPath body = Shape.Svg($"M-520 -190C-500 -60 -440 10 -350 20H350C440 10 500 -60 520 -190Q0 -96 -520 -190Z");
            pen.Fill(body, hull, 14);
            for (int row = 1; row < 5; row++)
                pen.Stroke(Shape.Curve(-540, row * 40 - 186, 0, row * 40 - 140, 540, row * 40 - 186), Clear(Cocoa, 0.35f), 5, body);
        }),
        GameIcon = Pen.Draw(pen =>
        {
            foreach (int side in new[] { -1, 1 })
                pen.At(side * 74, side * 20, 1.2f, () =>
                {
                    DrawStall(pen, colours[0]);
                    pen.At(0, 0, 0.8f, () => (side < 0 ? Animals.Lion : Animals.Lioness).DrawHead(pen, blink: true));
                });
            // Starts and ends a little inside the stalls, whose upper edges are at -77.6 and -37.6
            // (20 up or down, and 1.2 * 48), so no gap shows.
            pen.Stroke(Shape.Svg($"M-74 -72V-106H74V-34"), Lake, 14);
        });

    /// <summary>A couple's two stalls are painted alike, so that lion and lioness are seen to belong together.</summary>
    public static readonly Picture[] Stalls = [.. colours.Select(colour => Pen.Draw(pen => DrawStall(pen, colour)))];

    /// <summary>Of a floor with so many stalls in a row.</summary>
    public static float WidthOf(int stalls) => (stalls + 1.84f) * Floors.Step;

    /// <summary>Planks from stall to stall, with a free lane around them.</summary>
    public static Picture Floor(int width, int height) => floors.GetOrAdd((width, height), size => Pen.Draw(pen =>
    {
        const float Step = Floors.Step;
        // Adds 0.92 of a step on the left and right and 0.75 above and below the stalls, as room
        // for the free lanes. The top is that of the upper row of stalls, not of the floor.
        float wide = WidthOf(size.Item1), high = (size.Item2 + 1.5f) * Step, top = -size.Item2 * Step / 2;
        SKPath all = Shape.Box(-wide / 2, -high / 2, wide, high, 34);
        pen.Fill(all, plank, 8);
        pen.Inside(all, () =>
        {
            pen.Gradient(all, -high / 2, high / 2, Clear(Night, 0.12f), Clear(Sun, 0.1f), Clear(Apricot, 0.2f));
            for (int row = 0; row <= size.Item2; row++)
                for (int i = 0; i < 8; i++) pen.Mark(Shape.Box((i - 4) * wide / 8 + row % 2 * 40, top + (row - 0.5f) * Step, 4, Step, 2), Clear(Plum, 0.14f));
            // One line more than there are rows, so that each row has one above and one below;
            // painted last, they cover the joints.
            for (int row = 0; row <= size.Item2; row++) pen.Mark(Shape.Box(-wide / 2, top + row * Step - 5, wide, 10, 3), Mix(plank, Plum, 0.4f));
        });
    }));

    /// <summary>Over all stalls of such a floor, so that only what lies on it is seen.</summary>
    public static Picture Dark(int width, int height) => darkness.GetOrAdd((width, height), size => Pen.Draw(pen =>
    {
        // Size and corners repeat those of the floor and must change with them, or a lit rim
        // stays.
        float wide = WidthOf(size.Item1), high = (size.Item2 + 1.5f) * Floors.Step;
        pen.Mark(Shape.Box(-wide / 2, -high / 2, wide, high, 34), Clear(Night, 0.62f));
    }));

    /// <summary>In Noah's arm.</summary>
    public static void BabyMonkey(Pen pen) => pen.At(0, -10, 0.8f, () => (Animals.Monkey with { Temper = Temper.Surprised }).DrawHead(pen));

    /// <summary>
    /// Everything is centred on 0, and glow and straw are clipped to the hole, so the frame stays
    /// clear of them.
    /// </summary>
    static void DrawStall(Pen pen, SKColor colour)
    {
        pen.Fill(Shape.Box(-Wall / 2, -Wall / 2, Wall, Wall, 16), Mix(colour, Cocoa, 0.3f), 5);
        SKPath hole = Shape.Box(-40, -40, 80, 80, 12);
        pen.Gradient(hole, -40, 40, colour, Mix(colour, Night, 0.22f));
        pen.Inside(hole, () =>
        {
            pen.Glow(-34, -26, 50, Clear(Sun, 0.5f));
            // Blades stand 9 apart with their feet at 42, just below the hole's edge at 40, where
            // the clip hides them. The lean runs through -24, -12, 0, 12 and 24, as i * 31 % 5
            // equals i % 5.
            for (int i = 0; i < 11; i++)
                pen.At(i * 9 - 45, 42, 1, () => pen.Mark(Shape.Svg($"M-5 2L1 -20L6 2Z"), i % 2 == 0 ? straw : Mix(straw, Clay, 0.3f)), i * 31 % 5 * 12 - 24);
        });
        // The little lamp hangs from the frame at -44, above the hole, so it is drawn outside the
        // clip.
        pen.Line = 2.4f;
        pen.Stroke(Shape.Svg($"M-34 -44V-34"), Cocoa, 3);
        pen.Fill(Shape.Box(-41, -35, 14, 18, 5), Sun, 2);
    }

    /// <summary>
    /// The same sign twice, first dark and 5 wider: the rim is 2.5 on each side at any size, as
    /// with 10 under 5 or 18 under 13.
    /// </summary>
    static void DrawZ(Pen pen, float size)
    {
        pen.Stroke(Shape.Svg($"M{-9 * size} {-10 * size}H{9 * size}L{-9 * size} {10 * size}H{9 * size}"), Cocoa, 5 * size + 5);
        pen.Stroke(Shape.Svg($"M{-9 * size} {-10 * size}H{9 * size}L{-9 * size} {10 * size}H{9 * size}"), Milk, 5 * size);
    }

    /// <summary>Hangs from the ceiling.</summary>
    static void DrawLantern(Pen pen, float x, float y)
    {
        // The cord ends at y, and all else hangs below it. The flame comes after the glass to be
        // seen, and before the base, which covers its foot.
        pen.Line = 5;
        pen.Stroke(Shape.Svg($"M{x} -10V{y}"), Cocoa, 6);
        pen.Fill(Shape.Round(6, x - 38, y + 26, x, y - 8, x + 38, y + 26), Chestnut, 5);
        pen.Fill(Shape.Box(x - 28, y + 26, 56, 70, 10), Mix(Sun, Milk, 0.55f), 6);
        pen.At(x, y + 92, 0.5f, () => Things.Flames(pen));
        pen.Fill(Shape.Box(x - 34, y + 92, 68, 16, 7), Chestnut, 4);
    }

    static void DrawPorthole(Pen pen, float x, float y)
    {
        SKPath glass = Shape.Oval(x, y, 48, 48);
        pen.Mark(Shape.Oval(x, y, 60, 60), Mix(wood, Plum, 0.2f));
        pen.Gradient(glass, y - 48, y + 48, Night, Mix(Denim, Night, 0.3f));
        pen.Inside(glass, () =>
        {
            // The remainder scatters the raindrops without chance, so the picture is the same each
            // time: they start 0, 41, 12 and 53 below the top.
            for (int i = 0; i < 12; i++) pen.Stroke(Shape.Svg($"M{x - 50 + i * 9} {y - 50 + i * 41 % 70}l-6 22"), Clear(Pal.Sky, 0.7f), 4);
        });
    }

    /// <summary>
    /// Only the light in the windows differs between the two houses, so one can take the other's
    /// place without a shift.
    /// </summary>
    static void DrawHouse(Pen pen, SKColor light)
    {
        pen.Line = 6;
        SKPath house = Shape.Box(-300, -276, 600, 200, 10);
        pen.Fill(house, Mix(wood, Plum, 0.12f), 10);
        for (int i = 0; i < 5; i++)
        {
            // Five windows of 92 with gaps of 20 leave 30 free at either end of the wall.
            pen.Fill(Shape.Box(i * 112 - 270, -240, 92, 96, 34), Mix(wood, Linen, 0.3f), 4);
            pen.Mark(Shape.Box(i * 112 - 262, -232, 76, 82, 28), light);
        }
    }
}
