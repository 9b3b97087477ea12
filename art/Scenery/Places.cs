/*
 * Draws four wide backdrops: two rooms with machines, a table top and plain hills. Each picture
 * comes from handing a Draw method to Land.Wide, and the method paints on the Land it is given,
 * with coordinates made for an area of about 1280 by 720. Later marks cover earlier ones, so the
 * order of calls is the order of depth, from the back to the front. Grain closes each picture,
 * after everything else is in place.
 */
namespace Art;

public static partial class Scenery
{
    public static readonly Picture
        /// <summary>Where Doctor Ravevod works: a board, friendly machines and flasks.</summary>
        Laboratory = Land.Wide(DrawLaboratory),
        /// <summary>The laboratory's other side, with the gate that leads into the stories.</summary>
        TimeGate = Land.Wide(DrawTimeGate),
        /// <summary>A bare table top, for cards and puzzles.</summary>
        Table = Land.Wide(DrawTable),
        /// <summary>Calm hills in one colour, for what stands beside an upright screen.</summary>
        Sides = Land.Wide(DrawSides);

    static void DrawLaboratory(Land land)
    {
        SKColor wood = Mix(Clay, Linen, 0.25f);
        land.Wall(Mix(Mint, Lake, 0.25f));
        land.Put(pen => Furniture.Window(pen, wood), (195, 240, 0.95f));
        land.Pen.Mark(Shape.Box(500, 54, 330, 200, 18), wood);
        land.Pen.Mark(Shape.Box(514, 68, 302, 172, 10), Mix(Cypress, Lake, 0.25f));
        // Nothing clips these strokes, so their points have to stay within the inner board, 514 to
        // 816 across and 68 to 240 down.
        land.Pen.Stroke(Shape.Svg($"M545 190Q570 110 606 150T668 120M700 150H764M748 134L764 150L748 166"), Clear(Milk, 0.8f), 6);
        land.Pen.Mark(Shape.Heart(792, 204, 16), Coral);
        land.Put(pen => Furniture.Shelf(pen, wood, Furniture.Flasks), (1130, 206, 1));
        land.Put(pen => Furniture.Shelf(pen, wood, Furniture.Books), (1130, 336, 1));
        land.Put(pen => Furniture.Machine(pen, Mix(Denim, Mint, 0.25f)), (400, 560, 1));
        land.Put(pen => Furniture.Machine(pen, Mix(Plum, Mint, 0.3f)), (920, 560, -0.92f));
        // Comes after the machines, so that the floor goes over their feet at 560.
        land.Floor(556, Mix(Clay, Sand, 0.25f));
        land.Grain();
    }

    static void DrawTimeGate(Land land)
    {
        SKColor metal = Mix(Denim, Mint, 0.3f);
        land.Wall(Mix(Lilac, Sky, 0.35f));
        land.Put(pen => Furniture.Shelf(pen, Mix(Clay, Linen, 0.25f), Furniture.Flasks), (150, 270, 1));
        land.Put(pen => Furniture.Shelf(pen, Mix(Clay, Linen, 0.25f), Furniture.Scrolls), (1130, 270, 1));
        land.Glow(640, 320, 420, Mix(Sun, Milk, 0.5f), 0.6f);
        land.Pen.Mark(Shape.Oval(640, 320, 244, 244), Mix(metal, Shade(metal), 0.5f));
        land.Pen.Mark(Shape.Oval(636, 315, 236, 236), metal);
        SKColor[] rings = [Mix(Night, Denim, 0.5f), Mix(Denim, Lilac, 0.4f), Mix(Lilac, Rose, 0.5f), Mix(Rose, Sun, 0.4f), Mix(Sun, Milk, 0.6f)];
        // Each ring lies on the one before, moved by 3 and -2 and smaller by 40: 192, 152, 112,
        // 72, 32. A sixth colour would give -8, so more rings need a smaller step.
        for (int i = 0; i < rings.Length; i++) land.Pen.Mark(Shape.Oval(640 + i * 3, 320 - i * 2, 192 - i * 40, 192 - i * 40), rings[i]);
        land.Pen.Stroke(Shape.Svg($"M640 320C700 260 740 350 660 400C560 440 500 340 540 250C590 160 730 160 790 250"), Clear(Milk, 0.5f), 10);
        for (int i = 0; i < 12; i++)
        {
            float angle = i * MathF.Tau / 12;
            // The dots sit at 215 from the middle, on the metal left free between the outermost
            // ring at 192 and the rim at 236. Three colours go into twelve dots evenly, so the
            // pattern closes without a break.
            land.Pen.Mark(Shape.Oval(638 + 215 * MathF.Cos(angle), 318 + 215 * MathF.Sin(angle), 11, 11), i % 3 == 0 ? Sun : i % 3 == 1 ? Coral : Milk);
        }
        land.Put(pen => Furniture.Machine(pen, Mix(Lake, Mint, 0.3f)), (250, 566, 0.8f), (1030, 566, -0.8f));
        land.Floor(562, Mix(Clay, Sand, 0.25f));
        land.Pen.Mark(Shape.Box(410, 540, 460, 30, 12), Mix(metal, Shade(metal), 0.3f));
        // Overlaps the upper step by 8, from 562 to 570, so no gap shows between them.
        land.Pen.Mark(Shape.Box(370, 562, 540, 34, 14), metal);
        land.Grain();
    }

    static void DrawTable(Land land)
    {
        DrawTable(land, Mix(Clay, Sand, 0.45f));
        land.Grain();
    }

    /// <summary>
    /// Leaves out the grain, which the caller adds once the picture is complete.
    /// </summary>
    static void DrawTable(Land land, SKColor wood)
    {
        // Five boards of 144 fill the height of 720 exactly; another width needs another count.
        const float Board = 144;
        for (int i = 0; i < 5; i++)
        {
            SKColor board = Mix(wood, i % 2 == 0 ? Linen : Clay, 0.12f);
            // The 2 extra units reach under the next board and hide the seam.
            land.Pen.Gradient(Shape.Box(-10, i * Board, 1300, Board + 2, 0), i * Board, (i + 1) * Board, Light(board), board);
            land.Pen.Mark(Shape.Box(-10, (i + 1) * Board - 5, 1300, 6, 0), Clear(Shade(wood), 0.7f));
            // The remainder shifts the veins from board to board, starting at 30, 200, 370, 40 and
            // 210, so they don't line up.
            foreach (float y in new[] { 44f, 96f })
                land.Pen.Stroke(Shape.Curve(i * 170 % 500 + 30, i * Board + y, i * 170 % 500 + 330, i * Board + y + 8, i * 170 % 500 + 620, i * Board + y - 2), Clear(Shade(wood), 0.2f), 4);
        }
    }

    static void DrawSides(Land land)
    {
        land.Sky(Mix(Sky, Milk, 0.25f), Mix(Sky, Milk, 0.5f), Mix(Mint, Milk, 0.5f));
        land.Clouds(Clear(Milk, 0.7f), (150, 190, 1), (1120, 150, 1.1f), (60, 380, 0.7f), (1230, 340, 0.7f));
        land.Hill(Mix(Mint, Sky, 0.35f), 500, 460, 500, 520, 500, 460, 490);
        // The nearer hill is lower and greener, and has to follow the farther one to cover its
        // foot.
        land.Hill(Mix(Mint, Meadow, 0.25f), 590, 560, 600, 610, 600, 556, 580);
        land.Grain();
    }
}
