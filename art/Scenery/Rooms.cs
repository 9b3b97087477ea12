/*
 * Draws eight indoor backdrops, from a plain house to the inside of the ark. Each Draw method gets
 * its own Land through Land.Wide and shares nothing with the others but the Furniture pieces and
 * the colours. They paint from the back to the front for an area of about 1280 by 720: the wall
 * and what hangs on it, then the ground, then what stands on it, and Grain at the end. Moving a
 * call therefore changes what covers what. Furniture is drawn around its own zero point, and Put
 * sets it down at a place and a scale.
 */
namespace Art;

public static partial class Scenery
{
    public static readonly Picture
        House = Land.Wide(DrawHouse),
        /// <summary>The room with the long table, lamps lit.</summary>
        UpperRoom = Land.Wide(DrawUpperRoom),
        Stable = Land.Wide(DrawStable),
        Temple = Land.Wide(DrawTemple),
        Palace = Land.Wide(DrawPalace),
        Prison = Land.Wide(DrawPrison),
        Cave = Land.Wide(DrawCave),
        /// <summary>Between decks, with stalls for the animals.</summary>
        ArkInside = Land.Wide(DrawArkInside);

    static void DrawHouse(Land land)
    {
        SKColor wall = Mix(Sand, Linen, 0.5f), wood = Mix(Clay, Linen, 0.2f);
        land.Wall(wall);
        land.Beams(wood);
        land.Put(pen => Furniture.Window(pen, wood), (250, 260, 0.85f));
        land.Put(pen => Furniture.Door(pen, Mix(Chestnut, Clay, 0.5f)), (1040, 548, 1.1f));
        land.Put(pen => Furniture.Shelf(pen, wood, Furniture.Jars), (800, 270, 1));
        // The ground follows the door and goes over its foot; the rug, the table and the pots come
        // later because they stand on it.
        land.Earth(552, Mix(Sand, Clay, 0.3f));
        land.Put(pen => Furniture.Rug(pen, Mix(Coral, Linen, 0.3f)), (640, 640, 1.1f));
        land.Put(pen => Furniture.Table(pen, wood, laid: true), (220, 596, 1));
        land.Put(pen => Furniture.Pot(pen, Clay), (60, 620, 1.3f), (1230, 630, 1.4f));
        land.Grain();
    }

    static void DrawUpperRoom(Land land)
    {
        SKColor wall = Mix(Apricot, Linen, 0.62f), wood = Mix(Clay, Brick, 0.25f);
        land.Wall(wall);
        land.Beams(Mix(Chestnut, Clay, 0.5f));
        // The side windows are smaller and 410 away from the middle one on either side. The lamps
        // below, at 430 and 850, hang in the gaps between them.
        land.Put(pen => Furniture.Window(pen, wood, Furniture.NightView), (640, 280, 0.8f), (230, 290, 0.62f), (1050, 290, 0.62f));
        land.Floor(560, wood);
        land.Put(pen => Furniture.Rug(pen, Mix(Pomegranate, Linen, 0.25f)), (640, 654, 1.9f));
        foreach (float x in new[] { 430f, 850f })
        {
            // The glow goes first, so that it lies behind the lamp and doesn't wash it out.
            land.Glow(x, 210, 190, Sun, 0.5f);
            land.Put(pen => Furniture.Lamp(pen, Mix(Brick, Sun, 0.35f)), (x, 206, 1));
        }
        land.Put(pen => Furniture.Pot(pen, Clay), (50, 640, 1.5f), (1232, 640, 1.5f));
        land.Grain();
    }

    static void DrawStable(Land land)
    {
        SKColor wood = Mix(Clay, Chestnut, 0.35f), straw = Mix(Straw, Sun, 0.3f);
        land.Pen.Gradient(Shape.Box(-2, -2, 1284, 724, 0), 0, 600, Mix(wood, Night, 0.25f), Mix(wood, Apricot, 0.25f));
        // Dark seams every 92 units split the gradient into planks, 14 of them from 0 to 1196.
        for (float x = 0; x < 1280; x += 92) land.Pen.Mark(Shape.Box(x, 0, 7, 600, 3), Clear(Shade(wood), 0.7f));
        land.Pen.Mark(Shape.Round(14, 420, 520, 420, 120, 860, 120, 860, 520), Mix(wood, Shade(wood), 0.5f));
        // Smaller than the shape before it by 24 at the sides and the top, which leaves a wooden
        // frame. It reaches 10 lower, so there is no frame at the bottom.
        SKPath opening = Shape.Round(10, 444, 530, 444, 144, 836, 144, 836, 530);
        land.Pen.Gradient(opening, 144, 520, Night, Mix(Night, Denim, 0.6f), Mix(Denim, Plum, 0.3f));
        // The clip is needed because the hill runs from 400 to 880, wider than the opening from
        // 444 to 836. The hill comes last and hides whatever light and stars fall behind it.
        land.Pen.Inside(opening, () =>
        {
            land.Stars(30, 350, pattern: 7);
            land.Pen.Mark(Shape.Star(640, 220, 44, 0.24f, 4, 0.05f), Mix(Sun, Milk, 0.5f));
            land.Glow(640, 220, 120, Sun, 0.4f);
            land.Pen.Mark(Shape.Blob(400, 480, 540, 440, 700, 470, 880, 440, 880, 560, 400, 560), Mix(Night, Cypress, 0.4f));
        });
        land.Beams(Mix(wood, Shade(wood), 0.3f));
        // The posts go over the beams but before the earth, which then covers their feet.
        foreach (float x in new[] { 130f, 1090f }) land.Pen.Mark(Shape.Box(x, 50, 46, 520, 8), Mix(wood, Linen, 0.18f));
        land.Glow(250, 230, 260, Sun, 0.45f);
        land.Put(pen => Furniture.Lamp(pen, Mix(Sun, Clay, 0.3f)), (250, 220, 1));
        land.Earth(540, Mix(straw, Clay, 0.3f));
        land.Put(Furniture.Hay, straw, (80, 600, 1.3f), (1190, 600, -1.4f));
        land.Put(Furniture.Hay, Mix(straw, Milk, 0.15f), (10, 716, 1.2f), (1270, 720, 1.2f));
        // Each place gets a tuft of three loose stalks. A stalk runs from x - 18 to x + 18 and
        // tilts by its lean: the first goes from (-48, 8) to (-12, -8).
        land.Put((pen, colour) => { foreach (var (x, y, lean) in new[] { (-30f, 0f, 8f), (0f, 9f, -7f), (34f, -2f, 6f) }) pen.Stroke(Shape.Curve(x - 18, y + lean, x + 18, y - lean), colour, 4); },
            Clear(Mix(straw, Milk, 0.3f), 0.8f), (330, 640, 1), (560, 690, 1), (760, 630, 0.9f), (950, 690, 1), (640, 590, 0.7f));
        land.Grain(0.8f);
    }

    static void DrawTemple(Land land)
    {
        SKColor stone = Mix(Milk, Sand, 0.28f), gold = Mix(Sun, Linen, 0.2f);
        land.StoneWall(stone);
        land.Pen.Mark(Shape.Box(-10, -10, 1300, 64, 0), Mix(stone, Shade(stone), 0.4f));
        land.Pen.Mark(Shape.Box(-10, 44, 1300, 18, 0), gold);
        land.Pen.Mark(Shape.Svg($"M440 560V250Q440 120 640 120T840 250V560Z"), gold);
        // The gold arch behind is larger by 22 at the sides and the top, and that strip remains as
        // its border. Change both paths together to keep it even.
        SKPath niche = Shape.Svg($"M462 560V254Q462 142 640 142T818 254V560Z");
        land.Pen.Gradient(niche, 142, 560, Mix(Plum, Rose, 0.45f), Mix(Plum, Rose, 0.62f));
        land.Pen.Inside(niche, () =>
        {
            // The folds start at 130, above the top of the niche at 142, and their corners would
            // stick out of the arch without the clip.
            for (int i = 0; i < 8; i++) land.Pen.Mark(Shape.Box(462 + i * 46, 130, 22, 440, 8), Clear(Lilac, 0.4f));
            // The remainder is multiplied first, so the stars alternate between the heights 300
            // and 390.
            for (int i = 0; i < 9; i++) land.Pen.Mark(Shape.Star(482 + i * 40, 300 + i % 2 * 90, 9, 0.4f, 4, 0.1f), Clear(Sun, 0.7f));
        });
        land.Slabs(560, Mix(stone, Sand, 0.35f));
        // Each step starts 26 further left and is 52 wider, so all of them stay centred on 640:
        // 400 + 240, 374 + 266, 348 + 292. At 19 high and 17 apart they overlap by 2.
        for (int i = 0; i < 3; i++) land.Pen.Mark(Shape.Box(400 - i * 26, 540 + i * 17, 480 + i * 52, 19, 5), Mix(stone, i % 2 == 0 ? Milk : Sand, 0.35f));
        // The outer pillars stand lower and larger, and so seem nearer. The tests repeat the
        // numbers 90 and 1190 from the list; a pillar that is moved there has to be moved here
        // too.
        foreach (float x in new[] { 90f, 290f, 990f, 1190f }) land.Put(pen => Furniture.Pillar(pen, stone, 560), (x, x is 90 or 1190 ? 640 : 590, x is 90 or 1190 ? 1.1f : 0.95f));
        foreach (float x in new[] { 390f, 890f })
        {
            land.Glow(x, 220, 130, Sun, 0.45f);
            land.Put(Furniture.Lamp, gold, (x, 226, 0.8f));
        }
        land.Grain();
    }

    static void DrawPalace(Land land)
    {
        SKColor stone = Mix(Milk, Lilac, 0.16f), gold = Mix(Sun, Linen, 0.15f), red = Mix(Pomegranate, Coral, 0.4f);
        land.Wall(Mix(Lilac, Linen, 0.5f));
        land.Put(pen => Furniture.Window(pen, gold), (360, 290, 0.8f), (920, 290, 0.8f));
        land.Pen.Mark(Shape.Box(-10, -10, 1300, 44, 0), Mix(Plum, Lilac, 0.4f));
        land.Pen.Mark(Shape.Box(-10, 26, 1300, 14, 0), gold);
        SKPath banner = Shape.Round(8, 560, 30, 720, 30, 720, 360, 640, 320, 560, 360);
        land.Pen.Mark(banner, Mix(red, Linen, 0.25f));
        // Set in by 16 at the sides but level at the top, so the darker cloth shows as a border at
        // the sides and along the notched lower end.
        land.Pen.Mark(Shape.Round(6, 576, 30, 704, 30, 704, 336, 640, 302, 576, 336), Mix(red, Linen, 0.1f));
        // The crown is 56 wide around its own zero point; at 1.5 it covers 598 to 682 and stays
        // inside the inner cloth, 576 to 704.
        land.Pen.At(640, 180, 1.5f, () => land.Pen.Mark(Shape.Round(4, -28, -14, -13, -1, 0, -24, 13, -1, 28, -14, 21, 14, -21, 14), gold));
        land.Slabs(556, Mix(Rose, Linen, 0.55f));
        // Widens from 160 at the back to 440 in front, which makes the carpet lie flat on the
        // floor. It ends at 740, below the picture, so no front edge shows.
        land.Pen.Mark(Shape.Round(4, 560, 552, 720, 552, 860, 740, 420, 740), Mix(red, Linen, 0.12f));
        // The border grows with the carpet, from 14 at the back to 24 in front.
        land.Pen.Mark(Shape.Round(4, 574, 552, 706, 552, 836, 740, 444, 740), Mix(red, Linen, 0.24f));
        foreach (float x in new[] { 170f, 1110f }) land.Put(pen => Furniture.Pillar(pen, stone, 580), (x, 600, 1));
        // Drawn after the pillars, so that the curtains hang in front of them at both edges.
        land.Put(Furniture.Curtain, Mix(red, Linen, 0.15f), (0, 36, 1.16f), (1280, 36, -1.16f));
        land.Put(pen => Furniture.Pot(pen, Mix(Lake, Linen, 0.2f)), (300, 620, 1.3f), (980, 620, 1.3f));
        land.Grain(0.7f);
    }

    static void DrawPrison(Land land)
    {
        SKColor stone = Mix(Mix(Heather, Mushroom, 0.5f), Linen, 0.25f), iron = Mix(Cocoa, Heather, 0.35f);
        land.StoneWall(stone, pattern: 8);
        land.Put(pen =>
        {
            // SkyNow gives a row of colours, of which this small opening needs only the first. The
            // bars follow, so that they stand before the sky.
            Furniture.Opening(pen, stone, Land.SkyNow(Mix(Sky, Milk, 0.4f))[0]);
            Furniture.Bars(pen, iron);
        }, (640, 190, 1.25f));
        // The clip keeps the rays below 272, off the window that is set at 190.
        land.Pen.Inside(Shape.Box(0, 272, 1280, 460, 0), () => land.Rays(650, -60, 860, 70, 98, 3, Mix(Sun, Milk, 0.4f)));
        land.Put(pen =>
        {
            // The door has its foot at 0 and grows upwards into negative numbers. Set at 560 with
            // scale 1.15, its arch tops out at 560 - 270 * 1.15, about 250.
            pen.Mark(Shape.Svg($"M-92 0V-170Q-92 -270 0 -270T92 -170V0Z"), Mix(stone, Shade(stone), 0.9f));
            SKPath door = Shape.Svg($"M-74 0V-166Q-74 -250 0 -250T74 -166V0Z");
            pen.Mark(door, Mix(Night, Heather, 0.35f));
            // Five bars from -69 to 69 lie evenly about the middle. Like the crossbars they are
            // longer than the opening and are given the door as their bounds.
            for (int i = 0; i < 5; i++) pen.Mark(Shape.Box(i * 32 - 69, -260, 10, 262, 4), iron, door);
            foreach (float y in new[] { -70f, -180f }) pen.Mark(Shape.Box(-80, y, 160, 10, 4), iron, door);
        }, (1060, 560, 1.15f));
        land.Glow(300, 260, 190, Apricot, 0.45f);
        land.Put(pen => Furniture.Torch(pen, Chestnut), (300, 300, 1.1f));
        land.Slabs(560, Mix(stone, Sand, 0.2f));
        land.Put(Furniture.Hay, Mix(Straw, stone, 0.2f), (150, 640, 1.2f));
        land.Grain(0.8f);
    }

    static void DrawCave(Land land)
    {
        SKColor rock = Mix(Plum, Clay, 0.45f);
        land.Pen.Gradient(Shape.Box(-2, -2, 1284, 724, 0), 0, 720, Mix(rock, Night, 0.3f), Mix(rock, Sand, 0.12f));
        SKPath mouth = Shape.Blob(640, 120, 850, 170, 930, 330, 900, 470, 870, 590, 410, 590, 380, 470, 350, 320, 440, 170);
        // A larger, lighter shape under the mouth leaves a rim of rock around it. It must come
        // before the mouth is filled, or it would cover the view.
        land.Pen.Mark(Shape.Blob(640, 84, 890, 140, 980, 330, 950, 480, 910, 620, 370, 620, 330, 480, 300, 320, 400, 140), Mix(rock, Sand, 0.35f));
        land.Pen.Gradient(mouth, 120, 520, Land.SkyNow(Sky, Mix(Sky, Milk, 0.6f), Linen));
        // The view is clipped to the mouth because the hills would otherwise run across the rock.
        // The pale far hill comes before the green one.
        land.Pen.Inside(mouth, () =>
        {
            land.Clouds(Milk, (560, 260, 0.7f), (760, 230, 0.6f));
            land.Hill(FarBlue, 400, 390, 410, 380, 400, 386, 400);
            land.Hill(Mix(Meadow, Mint, 0.4f), 450, 440, 446, 456, 450, 440, 450);
        });
        // The mouth reaches down to 590; this ground, from about 556, covers its lower end.
        land.Hill(Mix(rock, Sand, 0.4f), 560, 566, 556, 550, 556, 566, 560);
        land.Hill(Mix(rock, Sand, 0.28f), 650, 646, 640, 640, 640, 646, 650);
        // Spikes of rock with the tip a little off the middle. Every base ends above the upper
        // edge, so none seems to float: at 20 and scale 1.5 it runs from -10 down to 215.
        land.Put((pen, colour) => pen.Mark(Shape.Round(10, -40, -20, 40, -20, 6, 130), colour), Mix(rock, Sand, 0.22f),
            (70, 20, 1.5f), (200, 10, 1), (300, 0, 0.7f), (1010, 0, 0.8f), (1110, 10, 1.2f), (1230, 20, 1.6f));
        land.Put(Furniture.Boulder, Mix(rock, Sand, 0.45f), (80, 690, 1.3f), (1200, 690, -1.4f), (230, 610, 0.7f), (1060, 606, 0.6f));
        land.Grain(0.8f);
    }

    static void DrawArkInside(Land land)
    {
        SKColor wood = Mix(Clay, Sand, 0.3f);
        land.Pen.Gradient(Shape.Box(-2, -2, 1284, 724, 0), 0, 600, Mix(wood, Shade(wood), 0.35f), wood);
        for (int row = 0; row < 8; row++)
        {
            land.Pen.Mark(Shape.Box(-10, 60 + row * 66, 1300, 6, 2), Clear(Shade(wood), 0.65f));
            // Odd rows shift by 170, about half a plank, so the joints are staggered: 90, 440, 790
            // in one row and 260, 610, 960 in the next.
            for (int i = 0; i < 4; i++) land.Pen.Mark(Shape.Box(row % 2 * 170 + i * 350 + 90, 60 + row * 66, 6, 66, 2), Clear(Shade(wood), 0.45f));
        }
        land.Beams(Mix(wood, Chestnut, 0.35f));
        // The last argument draws the view, a sea from 20 downwards and a cloud over it, in the
        // window's own coordinates. Its pen hides the outer one of the same name.
        land.Put(pen => Furniture.Window(pen, Mix(wood, Linen, 0.4f), pen =>
        {
            pen.Gradient(Shape.Box(-130, 20, 260, 120, 0), 20, 120, Mix(Sky, Lake, 0.4f), Lake);
            pen.Mark(Shape.Svg($"M-80 -30C-98 -30 -98 -54 -74 -54C-68 -76 -32 -74 -28 -54C-6 -58 -2 -30 -20 -30Z"), Milk);
        }), (640, 260, 0.72f));
        foreach (float x in new[] { 60f, 400f, 840f, 1180f }) land.Pen.Mark(Shape.Box(x, 60, 40, 530, 6), Mix(wood, Linen, 0.25f));
        // The rails fit exactly between the posts, which are 40 wide: 60 + 40 to 400, and 840 + 40
        // to 1180. Moving a post means moving its rails. The middle stays open.
        foreach (float x in new[] { 100f, 880f })
            foreach (float y in new[] { 410f, 480f }) land.Pen.Mark(Shape.Box(x, y, 300, 22, 8), Mix(wood, Linen, 0.36f));
        land.Put(Furniture.Hay, Mix(Straw, Sun, 0.25f), (250, 566, 0.9f), (1030, 566, -0.9f));
        land.Floor(562, wood);
        land.Put(pen => Furniture.Barrel(pen, Mix(wood, Clay, 0.4f)), (50, 650, 1.2f), (1226, 650, 1.2f));
        // This hay follows the floor and lies in front on it, while the hay in the stalls came
        // before and has its foot covered.
        land.Put(Furniture.Hay, Mix(Straw, Sun, 0.25f), (180, 700, 0.6f), (1110, 704, 0.6f));
        land.Grain();
    }
}
