/*
 * Builds scenery from four pictures for each Vista: a wide backdrop with sky or light, then three
 * strips from far to near. Strip puts the grain on the strips, while each backdrop adds its own.
 * Trees, Houses and Ribs spread their things over a strip by index, whatever its length, and
 * MeadowWith and SeaWith each make two vistas from one recipe. The fields are set once, when the
 * class is initialised.
 */
namespace Art;

/// <summary>Endless scenery for <see cref="Panorama"/>. The lowest 200 are left to the game's own ground.</summary>
public static class Vistas
{
    /// <summary>
    /// Lengths of the far, middle and near strip, in the ratio 3 to 4 to 5. An x counts along its
    /// own strip, so a tree at 2160 fits only the longest.
    /// </summary>
    const float Long = 1536, Longer = 2048, Longest = 2560;

    /// <summary>
    /// Inside this class Meadow and Night mean these fields and hide the colours of the same name,
    /// so the drawings write Pal.Meadow and Pal.Night for the colours.
    /// </summary>
    public static readonly Vista
        Meadow = MeadowWith(houses: true),

        /// <summary>Before anybody built a house.</summary>
        WildMeadow = MeadowWith(houses: false),

        Desert = new(Land.Wide(land =>
        {
            land.Sky(Sky, Mix(Sky, Milk, 0.45f), Mix(Apricot, Milk, 0.72f), Linen);
            land.Sun(980, 150, 58);
            land.Grain();
        }),
        Strip(Long, land => land.Hill(Mix(Lilac, Rose, 0.45f), 360, 300, 350, 320, 370, 330)),
        Strip(Longer, land =>
        {
            land.Hill(Mix(Sand, Rose, 0.3f), 410, 380, 420, 370, 420, 390);
            land.Put(Buildings.Pyramid, Mix(Sand, Rose, 0.15f), (640, 412, 0.7f), (760, 416, 0.45f));
            land.Put(Buildings.Tent, Mix(Coral, Linen, 0.5f), (1440, 412, 0.6f));
            land.Put(Buildings.Tent, Mix(Lake, Linen, 0.5f), (1540, 420, 0.55f));
        }),
        Strip(Longest, land =>
        {
            land.Hill(Mix(Sand, Linen, 0.2f), 480, 450, 500, 470, 460, 500, 480);
            land.Put(Growth.Palm, Mix(Olive, Sand, 0.15f), (300, 470, 1.2f), (370, 470, -0.9f), (1500, 480, 1.1f));
            land.Put(Growth.Acacia, Mix(Olive, Sand, 0.2f), (980, 486, 1.1f), (2160, 494, 1.2f));
        })),

        Forest = new(Land.Wide(land =>
        {
            land.Sky(Mix(Mint, Sky, 0.4f), Mix(Mint, Milk, 0.35f), Mix(Linen, Mint, 0.35f));
            land.Rays(700, -160, 820, 62, 128, 6);
            land.Grain();
        }),
        Strip(Long, land => Trees(land, 400, 1.5f, Mix(Mix(Olive, Lake, 0.2f), Mint, 0.72f), 16)),
        Strip(Longer, land => Trees(land, 450, 2.1f, Mix(Olive, Mint, 0.48f), 13)),
        Strip(Longest, land => Trees(land, 520, 2.8f, Mix(Olive, Mint, 0.18f), 9))),

        Town = new(Land.Wide(land =>
        {
            land.DaySky();
            land.Sun(290, 140, 54);
            land.Clouds(Milk, (700, 130, 0.8f), (1080, 170, 0.9f));
            land.Grain();
        }),
        Strip(Long, land => land.Hill(Mix(Lilac, Sky, 0.55f), 350, 310, 360, 320, 370)),
        Strip(Longer, land => Houses(land, 440, 0.9f, 20, Sky, 0.3f)),
        Strip(Longest, land => Houses(land, 530, 1.7f, 12, Linen, 0.1f))),

        Night = new(Land.Wide(land =>
        {
            // The backdrop is painted in night colours and needs no InLight. The three strips are
            // pictures of their own, so each has to be tinted separately.
            land.NightSky();
            land.Stars(60, 380, pattern: 4);
            land.Moon(1000, 150, 48);
            land.Grain(0.5f);
        }),
        Strip(Long, land => land.InLight(Denim, 0.72f, () => land.Hill(Mix(Lilac, Sky, 0.55f), 380, 330, 390, 340, 400))),
        Strip(Longer, land => land.InLight(Denim, 0.72f, () =>
        {
            land.Hill(Mix(Mint, Lake, 0.2f), 430, 400, 440, 410, 430, 400);
            land.Put(Growth.Cypress, Cypress, (300, 420, 0.7f), (350, 424, 0.5f), (1290, 426, 0.7f), (1720, 426, 0.6f));
        })),
        Strip(Longest, land => land.InLight(Denim, 0.72f, () =>
        {
            land.Hill(Mix(Olive, Pal.Meadow, 0.5f), 500, 470, 510, 480, 500, 480);
            land.Put(Growth.Tree, Olive, (240, 494, 1.3f), (1180, 500, 1.2f), (1920, 500, 1.4f));
            land.Put(Growth.Bush, Olive, (700, 500, 0.8f), (1560, 506, 0.8f), (2320, 506, 0.8f));
        }))),

        Sea = SeaWith(boats: true),

        /// <summary>Before anybody sailed on it.</summary>
        WildSea = SeaWith(boats: false),

        UnderWater = new(Land.Wide(land =>
        {
            land.Backdrop(Mix(Sky, Mint, 0.35f), Mix(Sky, Lake, 0.35f), Mix(Lake, Sky, 0.2f), Mix(Lake, Denim, 0.45f));
            land.Rays(560, -160, 900, 54, 124, 6);
            land.Grain();
        }),
        Strip(Long, land => land.Hill(Mix(Lake, Denim, 0.3f), 520, 430, 540, 480, 560)),
        Strip(Longer, land =>
        {
            land.Hill(Mix(Sand, Lake, 0.6f), 590, 560, 600, 570, 590);
            land.Put(Growth.Reef, Mix(Coral, Lake, 0.45f), (300, 590, 1), (1360, 590, 1.1f));
            land.Put(Growth.Seaweed, Mix(Olive, Lake, 0.45f), (420, 596, 1), (900, 590, 1.2f), (1730, 586, 1));
        }),
        Strip(Longest, land =>
        {
            land.Hill(Mix(Sand, Lake, 0.35f), 650, 630, 656, 640, 650);
            land.Put(Growth.Seaweed, Mix(Olive, Lake, 0.2f), (200, 650, 1.5f), (1340, 656, 1.4f), (2200, 650, 1.6f));
            land.Put(Growth.Reef, Mix(Lilac, Lake, 0.15f), (680, 660, 1.2f), (1820, 656, 1.2f));
        })),

        /// <summary>Inside the big fish: ribs and a warm light.</summary>
        FishBelly = new(Land.Wide(land =>
        {
            land.Backdrop(Mix(Plum, Pal.Night, 0.3f), Mix(Plum, Pomegranate, 0.35f), Mix(Coral, Plum, 0.45f), Mix(Coral, Rose, 0.4f));
            land.Glow(640, 420, 460, Mix(Sun, Rose, 0.5f), 0.4f);
            land.Grain(0.6f);
        }),
        Strip(Long, land => Ribs(land, 9, 26, Mix(Plum, Coral, 0.4f))),
        Strip(Longer, land =>
        {
            Ribs(land, 7, 46, Mix(Plum, Rose, 0.45f));
            land.Hill(Mix(Pomegranate, Plum, 0.3f), 560, 530, 566, 540, 556);
        }),
        Strip(Longest, land =>
        {
            Ribs(land, 5, 74, Mix(Rose, Plum, 0.25f));
            land.Hill(Mix(Coral, Plum, 0.35f), 640, 616, 646, 620, 636);
        })),

        Clouds = new(Land.Wide(land =>
        {
            land.Sky(Mix(Sky, Lake, 0.15f), Sky, Mix(Sky, Milk, 0.5f), Mix(Sky, Milk, 0.8f));
            land.Sun(1000, 140, 54);
            land.Grain();
        }),
        Strip(Long, land => land.Clouds(Clear(Milk, 0.5f), (160, 200, 0.6f), (600, 330, 0.7f), (990, 160, 0.6f), (1350, 390, 0.7f))),
        Strip(Longer, land => land.Clouds(Clear(Milk, 0.75f), (300, 420, 1.1f), (880, 240, 1), (1450, 470, 1.1f), (1900, 220, 0.9f))),
        Strip(Longest, land => land.Clouds(Milk, (360, 660, 2), (1000, 700, 2.2f), (1660, 650, 1.9f), (2300, 700, 2.1f))));

    /// <summary>
    /// Adds the grain after the drawing has run, so a strip drawing leaves it out. The drawing
    /// helpers read the length back from land.Width.
    /// </summary>
    static Picture Strip(float width, Action<Land> draw) => Land.Strip(land =>
    {
        draw(land);
        land.Grain();
    }, width);

    /// <summary>Bent beams from the ceiling to the floor.</summary>
    static void Ribs(Land land, int count, float thick, SKColor colour)
    {
        // Each beam stands in the middle of an equal share: five on 2560 are 512 apart, the first
        // at 256. With a count of 0 the loop does not run, so nothing is divided by it.
        for (int i = 0; i < count; i++)
        {
            float x = (i + 0.5f) * land.Width / count;
            land.Put((pen, tone) =>
            {
                pen.Stroke(Shape.Curve(-thick * 2, -40, thick * 0.9f, 200, thick, 420, -thick, 760), Shade(tone), thick);
                // This stroke is 0.7 as wide and lies a fifth of the thickness further left, so
                // the shaded one stays visible on the right. At a thickness of 46 that edge is
                // about 16 wide.
                pen.Stroke(Shape.Curve(-thick * 2.2f, -40, thick * 0.7f, 200, thick * 0.8f, 420, -thick * 1.2f, 760), tone, thick * 0.7f);
            }, colour, (x, 0, 1));
        }
    }

    static void Trees(Land land, float y, float size, SKColor colour, int count)
    {
        // Remainders of the index scatter the trees by a fixed rule. The shift goes 0, 0.18, 0.36,
        // 0.09, 0.27 of a share, the foot 0, 14, 7 below y, and the size gains up to 0.24. Tree 1
        // of 16 on 1536 stands at 1.68 times 96, about x 161. Even the largest shift keeps the
        // middle of a tree within its own share.
        for (int i = 0; i < count; i++) land.Put(Growth.Tree, colour, ((i + 0.5f + i * 7 % 5 * 0.09f) * land.Width / count, y + i * 5 % 3 * 7, size + i * 5 % 4 * 0.08f));
        // Painted after the trees to hide their feet, which lie up to 14 below y.
        land.Hill(Mix(colour, Pal.Meadow, 0.3f), y, y - 7, y + 3, y - 5);
    }

    /// <summary>
    /// The colour air is mixed into ground, walls, roofs and cypresses with the weight distance, so
    /// a row fades as it recedes: 0.3 for the far houses of the town, 0.1 for the near ones.
    /// </summary>
    static void Houses(Land land, float y, float size, int count, SKColor air, float distance)
    {
        SKColor[] walls = [Milk, Linen, Mix(Linen, Rose, 0.3f), Mix(Sand, Milk, 0.5f)], roofs = [Coral, Clay, Brick];
        land.Hill(Mix(Mix(Sand, Linen, 0.4f), air, distance), y - 12, y - 16, y - 12);
        for (int i = 0; i < count; i++)
        {
            SKColor wall = Mix(walls[i % walls.Length], air, distance), roof = Mix(roofs[i % roofs.Length], air, distance);
            float x = (i + 0.5f) * land.Width / count;
            // The order of the tests matters: index 10 passes both and becomes a tall house, while
            // 3 and 17 become cypresses. Roofs also go by the remainder of three, so tall houses
            // get the second roof, Clay.
            if (i % 3 == 1) land.Put(pen => Buildings.TallHouse(pen, wall, roof), (x, y, size));
            else if (i % 7 == 3) land.Put(Growth.Cypress, Mix(Cypress, air, distance), (x, y, size));
            else land.Put(pen => Buildings.House(pen, wall, roof), (x, y, size * 1.1f));
        }
    }

    /// <summary>
    /// The flag is read only in the middle strip. Everything else is common to both meadows,
    /// cypresses included, so a change here alters the two alike.
    /// </summary>
    static Vista MeadowWith(bool houses) => new(Land.Wide(land =>
    {
        land.DaySky();
        land.Sun(1000, 140, 54);
        land.Clouds(Milk, (240, 160, 1), (620, 120, 0.7f));
        land.Grain();
    }),
    Strip(Long, land => land.Hill(Mix(Lilac, Sky, 0.55f), 340, 290, 350, 300, 360, 310)),
    Strip(Longer, land =>
    {
        land.Hill(Mix(Mint, Lake, 0.2f), 400, 360, 410, 380, 420, 370, 390);
        if (houses)
        {
            land.Put(pen => Buildings.House(pen, Milk, Coral), (360, 376, 0.55f), (1310, 390, 0.55f));
            land.Put(pen => Buildings.House(pen, Linen, Clay), (420, 376, 0.65f));
        }
        land.Put(Growth.Cypress, Cypress, (310, 376, 0.5f), (1370, 386, 0.55f), (1410, 384, 0.45f));
        land.Put(Growth.Tree, Mix(Olive, Mint, 0.4f), (820, 404, 0.7f), (1760, 388, 0.7f));
    }),
    Strip(Longest, land =>
    {
        land.Hill(Mix(Pal.Meadow, Mint, 0.4f), 480, 450, 470, 500, 480, 456, 476, 500);
        land.Put(Growth.Tree, Mix(Olive, Mint, 0.15f), (200, 480, 1.2f), (460, 476, 0.9f), (1240, 494, 1.3f), (2010, 480, 1));
        land.Put(Growth.Bush, Mix(Olive, Mint, 0.15f), (800, 496, 0.7f), (1640, 480, 0.8f), (2350, 506, 0.7f));
    }));

    /// <summary>
    /// From far to near the waves lie lower, at 440, 510 and 590, and their other numbers and the
    /// weight of Lake grow, which brings the water closer.
    /// </summary>
    static Vista SeaWith(bool boats) => new(Land.Wide(land =>
    {
        land.DaySky();
        land.Sun(1000, 140, 54);
        land.Clouds(Milk, (240, 160, 1), (620, 120, 0.7f));
        land.Water(400, Mix(Sky, Milk, 0.4f), Mix(Sky, Lake, 0.3f));
        land.Grain();
    }),
    Strip(Long, land =>
    {
        // The boats go before the waves of their strip, so a crest that reaches them passes in
        // front.
        if (boats) land.Put(Buildings.Sail, Mix(Clay, Linen, 0.3f), (520, 420, 0.5f), (1210, 424, -0.4f));
        land.Waves(440, 10, 128, Mix(Sky, Lake, 0.4f));
    }),
    Strip(Longer, land => land.Waves(510, 16, 170, Mix(Sky, Lake, 0.56f))),
    Strip(Longest, land => land.Waves(590, 24, 256, Mix(Sky, Lake, 0.74f))));
}
