namespace Kelmo.Games.Generics;

/// <summary>
/// Endless scenery for places that the art kit's <see cref="Vistas"/> don't have: a river with reeds, red rocks, a king's hall,
/// old Athens, the inside of Noah's ark, and a cave in the earth.
/// </summary>
public static class Lands
{
    const float Long = 1536, Longer = 2048, Longest = 2560;

    public static readonly Vista
        River = new(Land.Wide(land =>
        {
            land.Sky(Sky, Mix(Sky, Milk, 0.45f), Mix(Apricot, Milk, 0.7f), Linen);
            land.Sun(980, 150, 58);
            land.Grain();
        }),
        Strip(Long, land =>
        {
            land.Hill(Mix(Sand, Rose, 0.35f), 350, 320, 350, 330, 356, 324);
            land.Put(Buildings.Pyramid, Mix(Sand, Rose, 0.2f), (420, 346, 0.8f), (560, 350, 0.5f));
            land.Put(Growth.Palm, Mix(Olive, Sand, 0.35f), (900, 340, 0.6f), (950, 344, -0.5f), (1290, 336, 0.6f));
        }),
        Strip(Longer, land =>
        {
            land.Waves(400, 8, 128, Mix(Sky, Lake, 0.4f));
            land.Put(Buildings.Sail, Mix(Clay, Linen, 0.3f), (420, 430, 0.6f), (1490, 436, -0.5f));
        }),
        Strip(Longest, land =>
        {
            land.Hill(Mix(Pal.Meadow, Sand, 0.35f), 520, 500, 524, 506, 520, 498);
            land.Put(Growth.Reed, Mix(Olive, Mint, 0.1f),
                (120, 520, 1.5f), (180, 520, 1.2f), (250, 518, 1.6f), (820, 516, 1.3f), (880, 516, 1.6f),
                (1500, 514, 1.4f), (1570, 516, 1.1f), (1640, 514, 1.6f), (2240, 510, 1.5f), (2300, 512, 1.2f));
            land.Put(Growth.Palm, Mix(Olive, Mint, 0.1f), (520, 516, 1.4f), (1930, 512, 1.5f));
            land.Put(Growth.Lily, Milk, (330, 522, 1), (1120, 520, 1.1f), (2060, 514, 1));
        })),

        /// <summary>The dry hills between Jerusalem and the Jordan: red rocks with caves, where Egypt's pyramids don't belong.</summary>
        Judea = new(Land.Wide(land =>
        {
            land.Sky(Sky, Mix(Sky, Milk, 0.45f), Mix(Apricot, Milk, 0.72f), Linen);
            land.Sun(980, 150, 58);
            land.Clouds(Milk, (260, 130, 0.8f));
            land.Grain();
        }),
        Strip(Long, land =>
        {
            land.Put(pen => Cliff(pen, Mix(Lilac, Rose, 0.62f), caves: 0), (330, 400, 0.62f), (900, 400, -0.74f), (1330, 404, 0.5f));
            land.Hill(Mix(Lilac, Rose, 0.45f), 366, 330, 360, 344, 372, 336);
        }),
        Strip(Longer, land =>
        {
            land.Put(pen => Cliff(pen, Mix(Mix(Brick, Rose, 0.4f), Linen, 0.42f), caves: 2), (380, 470, 0.86f), (1240, 474, -0.98f));
            land.Put(pen => Cliff(pen, Mix(Mix(Brick, Rose, 0.3f), Linen, 0.32f), caves: 1), (690, 480, -0.52f), (1640, 480, 0.56f));
            land.Hill(Mix(Sand, Rose, 0.24f), 452, 436, 460, 440, 456, 444);
        }),
        Strip(Longest, land =>
        {
            land.Hill(Mix(Sand, Linen, 0.2f), 528, 508, 536, 514, 530, 520);
            land.Put(Crag, Mix(Mix(Brick, Clay, 0.4f), Linen, 0.2f), (300, 540, 1.1f), (1420, 536, -1.3f), (2170, 540, 0.9f));
            land.Put(Growth.OliveTree, Mix(Olive, Sand, 0.15f), (820, 526, 1.15f), (1880, 528, 1.05f));
            land.Put(Growth.Bush, Mix(Olive, Sand, 0.3f), (470, 528, 0.5f), (1150, 530, 0.55f), (2360, 526, 0.5f));
        })),

        Hall = new(Land.Wide(land =>
        {
            land.StoneWall(Mix(Linen, Lilac, 0.45f));
            land.Beams(Clay, 40);
            land.Grain();
        }),
        Strip(Long, land =>
        {
            land.Put(pen => Furniture.Opening(pen, Mix(Linen, Lilac, 0.35f), Sky), (260, 330, 1.3f), (772, 330, 1.3f), (1284, 330, 1.3f));
            land.Put(Furniture.Curtain, Coral, (516, 60, 0.9f), (1028, 60, 0.9f));
        }),
        Strip(Longer, land =>
        {
            land.Put(pen => Furniture.Pillar(pen, Mix(Straw, Milk, 0.45f), 520), (200, 560, 1), (712, 560, 1), (1224, 560, 1), (1736, 560, 1));
            land.Put(Furniture.Torch, Clay, (456, 330, 1), (1480, 330, 1));
        }),
        Strip(Longest, land =>
        {
            land.Hill(Mix(Coral, Plum, 0.25f), 540, 540);
            land.Put(Furniture.Pot, Lake, (400, 546, 1.1f), (1500, 546, 1.2f));
            land.Put(Growth.Palm, Olive, (400, 490, 0.6f), (1500, 486, 0.65f));
        })),

        /// <summary>Of violet wood in the shade, so that whoever runs past stands out.</summary>
        Ark = new(Land.Wide(land =>
        {
            land.Wall(Mix(Mix(Clay, Lilac, 0.62f), Linen, 0.3f));
            land.Put(Boards, (0, 0, 1));
            land.Grain();
        }),
        Strip(Long, land => land.Put(pen => Furniture.Opening(pen, Mix(Clay, Straw, 0.3f), Mix(Sky, Lake, 0.2f)), (260, 290, 1.15f), (772, 290, 1.15f), (1284, 290, 1.15f))),
        Strip(Longer, land =>
        {
            land.Put(pen => Furniture.Pillar(pen, Mix(Clay, Straw, 0.3f), 560), (200, 560, 0.8f), (712, 560, 0.8f), (1224, 560, 0.8f), (1736, 560, 0.8f));
            land.Put(Furniture.Lamp, Straw, (456, 120, 1), (1480, 120, 1));
            foreach (float x in new[] { 456f, 1480 }) land.Glow(x, 180, 230, Mix(Sun, Apricot, 0.3f), 0.5f);
        }),
        Strip(Longest, land =>
        {
            land.Put(Hammock, Coral, (1270, 330, 1));
            land.Put(Hammock, Mix(Lake, Milk, 0.2f), (2330, 330, 1));
            land.Hill(Mix(Clay, Plum, 0.3f), 540, 540);
            land.Put(Furniture.Hay, Mix(Straw, Sun, 0.4f), (300, 546, 1), (980, 546, 0.8f), (1700, 546, 1.1f));
            land.Put(Furniture.Barrel, Mix(Clay, Apricot, 0.3f), (560, 546, 1), (640, 548, 0.9f), (2100, 546, 1));
        })),

        /// <summary>Houses and columns below a rock with a temple on it.</summary>
        Athens = new(Land.Wide(land =>
        {
            land.Sky(Mix(Sky, Lake, 0.12f), Sky, Mix(Sky, Milk, 0.6f), Linen);
            land.Sun(980, 140, 52);
            land.Grain();
        }),
        Strip(Long, land =>
        {
            land.Hill(Mix(Lilac, Sky, 0.5f), 380, 350, 384, 396, 380, 346, 380);
            land.Hill(Mix(Sand, Linen, 0.35f), 452, 450, 400, 322, 316, 322, 400, 450, 452);
            land.Put(Buildings.GreekTemple, Mix(Milk, Linen, 0.4f), (768, 326, 0.95f));
            land.Put(Growth.Cypress, Mix(Cypress, Mint, 0.25f), (470, 420, 0.6f), (1080, 420, 0.6f), (1110, 430, 0.5f));
        }),
        Strip(Longer, land =>
        {
            for (int i = 0; i < 8; i++)
            {
                SKColor roof = Mix(Coral, Clay, i % 3 * 0.4f), wall = i % 2 == 0 ? Milk : Linen;
                land.Put(pen => Buildings.House(pen, wall, roof), (130 + i * 256, 500 + i % 2 * 8, 0.9f));
            }
            land.Hill(Mix(Sand, Mint, 0.35f), 512, 500, 514, 504, 512);
        }),
        Strip(Longest, land =>
        {
            land.Hill(Mix(Sand, Linen, 0.3f), 560, 552, 562, 550, 560);
            land.Put(pen => Furniture.Pillar(pen, Mix(Milk, Linen, 0.3f), 300), (300, 566, 0.9f), (470, 566, 0.9f), (1560, 566, 0.9f), (1730, 566, 0.9f));
            land.Put(Growth.OliveTree, Mix(Olive, Sand, 0.15f), (880, 570, 1.2f), (2180, 570, 1.3f));
        })),

        /// <summary>Among the roots: blue dusk between the rocks, and crystals that shine.</summary>
        Cave = new(Land.Wide(land =>
        {
            land.Backdrop(Mix(Denim, Plum, 0.6f), Mix(Denim, Plum, 0.35f), Mix(Lake, Lilac, 0.45f), Mix(Sky, Lilac, 0.45f));
            land.Glow(640, 420, 460, Mix(Sky, Milk, 0.4f), 0.4f);
            land.Grain(0.6f);
        }),
        Strip(Long, land =>
        {
            land.Put(Roots, Mix(Denim, Plum, 0.55f), (180, -10, 1.1f), (620, -10, 0.8f), (1010, -10, 1.2f), (1360, -10, 0.9f));
            land.Hill(Mix(Denim, Lilac, 0.45f), 470, 380, 450, 350, 440, 400);
        }),
        Strip(Longer, land =>
        {
            land.Put(Roots, Mix(Clay, Plum, 0.5f), (420, -10, 1.5f), (1180, -10, 1.2f), (1750, -10, 1.6f));
            land.Put(Crystals, Mix(Sky, Mint, 0.4f), (640, 520, 1), (1500, 516, 1.2f));
            land.Hill(Mix(Denim, Plum, 0.5f), 540, 490, 530, 470, 520, 500);
            foreach (float x in new[] { 640f, 1500 }) land.Glow(x, 460, 130, Mix(Sky, Mint, 0.4f), 0.55f);
        }),
        Strip(Longest, land =>
        {
            land.Put(Boulder, Mix(Heather, Plum, 0.35f), (460, 606, 1.2f), (1480, 600, 1.4f), (2200, 606, 1.1f));
            land.Put(Crystals, Mix(Lilac, Milk, 0.3f), (980, 590, 0.9f), (1960, 590, 0.8f));
            land.Put(Toadstool, Coral, (250, 586, 0.9f), (300, 590, 0.6f), (1240, 588, 1), (1760, 588, 0.7f));
            land.Hill(Mix(Heather, Plum, 0.55f), 596, 566, 600, 570, 598, 574);
            foreach (float x in new[] { 980f, 1960 }) land.Glow(x, 540, 100, Mix(Lilac, Milk, 0.3f), 0.5f);
        }));

    /// <summary>A rock with a flat top and straight walls, in bands of lighter and darker stone.</summary>
    static void Cliff(Pen pen, SKColor colour, int caves)
    {
        SKPath rock = Shape.Round(20, -260, 40, -226, -96, -180, -120, -166, -214, -96, -250, 64, -244, 96, -176, 168, -150, 190, -70, 262, 40);
        SKColor dark = Mix(colour, Shade(colour), 0.5f);
        pen.Gradient(rock, -250, 40, Mix(colour, Light(colour), 0.5f), colour);
        pen.Mark(Shape.Round(16, 20, -260, 70, -250, 100, -176, 172, -150, 194, -70, 270, 50, 60, 50, 84, -90, 34, -170), Clear(dark, 0.6f), rock);
        foreach (var (y, thick) in new[] { (-206f, 9f), (-150f, 15f), (-92f, 10f), (-40f, 14f) })
            pen.Stroke(Shape.Curve(-280, y + 8, -120, y - 5, 30, y + 7, 280, y - 4), Clear(dark, 0.4f), thick, rock);
        foreach (var (x, y, size) in new[] { (-74f, 0f, 1f), (-30f, -108f, 0.5f) }.Take(caves))
            pen.At(x, y, size, () =>
            {
                pen.Mark(Shape.Svg($"M-54 8C-60 -40 -40 -84 2 -86C44 -84 62 -44 56 8Z"), Mix(colour, Light(colour), 0.7f));
                pen.Mark(Shape.Svg($"M-42 8C-48 -34 -32 -70 4 -72C38 -70 50 -36 44 8Z"), Mix(dark, Plum, 0.55f));
            });
    }

    /// <summary>Broken rocks that lean on each other.</summary>
    static void Crag(Pen pen, SKColor colour)
    {
        SKPath back = Shape.Round(14, -70, 10, -58, -84, -14, -128, 30, -110, 58, 10), front = Shape.Round(12, 4, 10, 22, -52, 64, -74, 104, -44, 122, 10);
        foreach (var (rock, tone) in new[] { (back, colour), (front, Mix(colour, Light(colour), 0.3f)) })
        {
            pen.Mark(rock, Mix(tone, Shade(tone), 0.5f));
            pen.Mark(rock.Move(-13, -5), tone, rock);
        }
    }

    /// <summary>Long planks that lie on each other, with their grain and nails.</summary>
    static void Boards(Pen pen)
    {
        const int Rows = 9, High = 66, Long = 640;
        SKColor dark = Clear(Plum, 0.3f), grain = Clear(Plum, 0.12f);
        for (int row = 0; row < Rows; row++)
        {
            float y = 40 + row * High;
            if (row % 2 == 0) pen.Mark(Shape.Box(-10, y, 1300, High, 0), Clear(Plum, 0.07f));
            pen.Mark(Shape.Box(-10, y, 1300, 5, 2), dark);
            for (int i = 0; i < 5; i++)
            {
                float x = i * 290 + row * 127 % 250;
                pen.Stroke(Shape.Curve(x, y + 24, x + 90, y + 20, x + 190, y + 27), grain, 4);
                pen.Stroke(Shape.Curve(x + 60, y + 46, x + 130, y + 50, x + 230, y + 44), grain, 4);
            }
            for (float x = row * 263 % Long; x < 1290; x += Long)
            {
                pen.Mark(Shape.Box(x, y, 5, High, 2), dark);
                foreach (int side in new[] { -14, 18 }) pen.Mark(Shape.Oval(x + side, y + High / 2f, 4, 4), dark);
            }
        }
    }

    static void Hammock(Pen pen, SKColor cloth)
    {
        foreach (int side in new[] { -1, 1 }) pen.Stroke(Shape.Curve(side * 190, -130, side * 150, -50, side * 112, 0), Mix(Straw, Clay, 0.3f), 6);
        pen.Mark(Shape.Svg($"M-120 -8C-70 90 70 90 120 -8C70 26 -70 26 -120 -8Z"), cloth);
        pen.Mark(Shape.Svg($"M-120 -8C-70 50 70 50 120 -8C70 26 -70 26 -120 -8Z"), Mix(cloth, Milk, 0.3f));
    }

    /// <summary>Hang from the ceiling.</summary>
    static void Roots(Pen pen, SKColor colour)
    {
        pen.Stroke(Shape.Curve(0, 0, 14, 90, -22, 170, 8, 260), colour, 16);
        pen.Stroke(Shape.Curve(-46, 0, -50, 60, -84, 110, -70, 170), colour, 11);
        pen.Stroke(Shape.Curve(40, 0, 62, 50, 48, 110, 78, 150), colour, 9);
        pen.Stroke(Shape.Curve(2, 110, 26, 140, 30, 160, 46, 196), colour, 7);
    }

    static void Boulder(Pen pen, SKColor colour)
    {
        pen.Mark(Shape.Svg($"M-110 10C-120 -40 -80 -86 -20 -90C50 -96 108 -54 112 10Z"), colour);
        pen.Mark(Shape.Svg($"M-78 -30C-66 -62 -30 -76 6 -74C-20 -62 -50 -50 -60 -24Z"), Clear(Milk, 0.12f));
    }

    /// <summary>Three that lean apart, each with a light and a dark side.</summary>
    static void Crystals(Pen pen, SKColor colour)
    {
        pen.Mark(Shape.Oval(0, -46, 110, 84), Clear(colour, 0.16f));
        foreach (var (x, high, wide, turn) in new[] { (-26f, 82f, 17f, -24f), (28f, 70f, 15f, 26f), (0f, 124f, 21f, 2f) })
            pen.At(x, 10, 1, () =>
            {
                pen.Mark(Shape.Round(3, -wide, 0, -wide, -high * 0.72f, 0, -high, wide, -high * 0.72f, wide, 0), colour);
                pen.Mark(Shape.Round(3, -wide, 0, -wide, -high * 0.72f, 0, -high, 2, 0), Mix(colour, Milk, 0.45f));
            }, turn);
    }

    static void Toadstool(Pen pen, SKColor colour)
    {
        pen.Mark(Shape.Svg($"M-11 10C-8 -20 -8 -30 -9 -48H9C8 -30 8 -20 12 10Z"), Mix(Linen, Lilac, 0.2f));
        pen.Mark(Shape.Svg($"M-46 -44C-42 -92 42 -92 46 -44Q0 -34 -46 -44Z"), colour);
        foreach (var (x, y, size) in new[] { (-20f, -58f, 7f), (6f, -70f, 8f), (26f, -54f, 6f) }) pen.Mark(Shape.Oval(x, y, size, size * 0.8f), Mix(Milk, colour, 0.15f));
    }

    static Picture Strip(float width, Action<Land> draw) => Land.Strip(land =>
    {
        draw(land);
        land.Grain();
    }, width);
}
