namespace Art;

// Backgrounds for upright screens, 720 x 1280.
public static partial class Scenery
{
    public static readonly Picture
        TallHills = Land.Tall(DrawTallHills),
        TallLake = Land.Tall(DrawTallLake),
        TallDesert = Land.Tall(DrawTallDesert),
        TallNight = Land.Tall(DrawTallNight),
        TallHeaven = Land.Tall(DrawTallHeaven),
        /// <summary>A calm room for settings, forms and everything for parents.</summary>
        TallRoom = Land.Tall(DrawTallRoom),
        TallLaboratory = Land.Tall(DrawTallLaboratory);

    static void DrawTallHills(Land land)
    {
        land.DaySky();
        land.Sun(530, 250, 62);
        land.Clouds(Milk, (190, 230, 1), (620, 440, 0.7f), (90, 420, 0.7f), (330, 560, 0.6f));
        land.Hill(FarBlue, 690, 640, 700, 660, 720);
        land.Hill(FarGreen, 750, 780, 740, 770, 730);
        land.Put(pen => Buildings.House(pen, Milk, Coral), (480, 752, 0.6f));
        land.Put(pen => Buildings.House(pen, Linen, Clay), (540, 756, 0.7f));
        land.Put(Growth.Cypress, Cypress, (430, 758, 0.55f), (594, 756, 0.6f));
        SKPath middle = land.Hill(Mix(Meadow, Mint, 0.45f), 830, 800, 850, 830, 800);
        float[] road = [540, 800, 16, 480, 850, 34, 330, 900, 60, 360, 980, 96, 460, 1060, 140, 380, 1160, 200, 300, 1330, 300];
        land.Road(middle, 0.15f, road);
        land.Put(Growth.Tree, Mix(Olive, Mint, 0.2f), (90, 860, 1.1f), (640, 850, 1));
        SKPath near = land.Hill(Meadow, 980, 950, 990, 970, 950);
        land.Road(near, 0, road);
        land.Put(Growth.Tree, Olive, (30, 1100, 2), (700, 1090, 1.9f));
        land.Grow(Mix(Meadow, Olive, 0.7f), pattern: 2);
        land.Grain();
    }

    static void DrawTallLake(Land land)
    {
        land.DaySky();
        land.Sun(190, 260, 60);
        land.Clouds(Milk, (520, 250, 1), (600, 480, 0.7f), (150, 480, 0.8f));
        land.Hill(FarBlue, 640, 590, 650, 670, 620, 650);
        land.Hill(FarGreen, 690, 680, 706, 712, 690, 680);
        land.Water(704, Mix(Sky, Milk, 0.45f), Mix(Sky, Pal.Lake, 0.25f), Mix(Pal.Lake, Sky, 0.35f));
        land.Put(Buildings.Sail, Mix(Clay, Linen, 0.2f), (500, 780, 0.8f), (190, 750, -0.5f));
        land.Beach(Sand, 1080, 1060, 1036, 1050, 1076);
        land.Stones(Sand, (180, 1200, 1.2f), (500, 1170, 1), (610, 1240, 1.4f));
        land.Put(Growth.Reed, Olive, (30, 1286, 1.9f), (84, 1292, 1.5f), (690, 1286, -1.9f), (640, 1292, -1.5f));
        land.Grain();
    }

    static void DrawTallDesert(Land land)
    {
        land.Sky(Sky, Mix(Sky, Milk, 0.45f), Mix(Apricot, Milk, 0.72f), Linen);
        land.Sun(520, 270, 64);
        land.Clouds(Milk, (180, 260, 0.9f));
        land.Hill(Mix(Lilac, Rose, 0.45f), 690, 630, 700, 660, 710);
        land.Put(Buildings.Pyramid, Mix(Sand, Rose, 0.2f), (230, 776, 1), (400, 782, 0.6f));
        land.Hill(Mix(Sand, Rose, 0.3f), 770, 790, 760, 800, 770);
        land.Hill(Mix(Sand, Linen, 0.2f), 880, 860, 900, 880, 850);
        land.Put(Growth.Palm, Mix(Olive, Sand, 0.1f), (80, 920, 1.8f), (650, 910, -1.7f));
        land.Hill(Mix(Sand, Straw, 0.45f), 1060, 1090, 1070, 1040, 1080);
        land.Put(Growth.Tuft, Mix(Olive, Sand, 0.35f), (80, 1190, 1.4f), (640, 1180, 1.4f), (560, 1250, 1.2f));
        land.Stones(Mix(Sand, Clay, 0.2f), (200, 1230, 1.4f), (420, 1170, 1), (500, 1220, 1.1f));
        land.Grain();
    }

    static void DrawTallNight(Land land)
    {
        land.NightSky();
        land.Stars(54, 760, pattern: 5);
        land.Moon(520, 280, 56);
        land.Clouds(Clear(Mix(Lilac, Denim, 0.5f), 0.5f), (180, 420, 0.9f), (560, 600, 0.8f));
        land.InLight(Denim, 0.72f, () =>
        {
            land.Hill(FarBlue, 800, 750, 810, 770, 820);
            land.Hill(FarGreen, 880, 860, 890, 850, 880);
            land.Put(Growth.Cypress, Cypress, (120, 890, 0.9f), (170, 894, 0.7f), (620, 880, 0.9f));
            land.Hill(Mix(Olive, Meadow, 0.5f), 1030, 1000, 1040, 1010, 1030);
            land.Put(Growth.Tree, Olive, (40, 1130, 1.9f), (690, 1120, 1.8f));
            land.Grow(Olive, pattern: 3);
        });
        land.Grain(0.5f);
    }

    static void DrawTallHeaven(Land land)
    {
        land.Sky(Mix(Sky, Pal.Lake, 0.15f), Sky, Mix(Sky, Milk, 0.45f), Mix(Rose, Milk, 0.6f), Milk);
        land.Rays(360, 230, 1100, 20, 160, 9);
        land.Sun(360, 230, 66);
        land.Clouds(Clear(Milk, 0.6f), (130, 440, 0.8f), (610, 480, 0.9f));
        land.Clouds(Mix(Milk, Rose, 0.12f), (60, 760, 1.5f), (680, 820, 1.5f));
        for (int row = 0; row < 3; row++)
        {
            SKColor white = Mix(Milk, Mix(Sky, Lilac, 0.25f), 0.42f - row * 0.19f);
            float y = 1070 + row * 84;
            for (int i = -1; i < 5; i++) land.Pen.Mark(Shape.Oval(i * 190 + row * 80, y + i % 2 * 16, 130, 70 + i * i % 3 * 9), white);
            land.Pen.Mark(Shape.Box(-10, y, 740, 300, 0), white);
        }
        land.Grain();
    }

    static void DrawTallRoom(Land land)
    {
        land.Wall(Mix(Mint, Sky, 0.3f));
        land.Put(pen => Furniture.Window(pen, Mix(Clay, Linen, 0.4f)), (360, 290, 0.9f));
        land.Floor(1110, Mix(Clay, Sand, 0.35f));
        land.Put(pen => Furniture.Pot(pen, Clay), (70, 1190, 1.9f), (650, 1190, 1.9f));
        land.Grain();
    }

    static void DrawTallLaboratory(Land land)
    {
        SKColor wood = Mix(Clay, Linen, 0.25f);
        land.Wall(Mix(Mint, Pal.Lake, 0.25f));
        land.Put(pen => Furniture.Window(pen, wood), (200, 330, 0.9f));
        land.Put(pen => Furniture.Shelf(pen, wood, Furniture.Flasks), (560, 330, 1.1f));
        land.Put(pen => Furniture.Shelf(pen, wood, Furniture.Books), (560, 480, 1.1f));
        land.Put(pen => Furniture.Machine(pen, Mix(Denim, Mint, 0.25f)), (140, 1010, 1.2f));
        land.Put(pen => Furniture.Machine(pen, Mix(Plum, Mint, 0.3f)), (590, 1010, -1.1f));
        land.Floor(1006, Mix(Clay, Sand, 0.25f));
        land.Grain();
    }
}
