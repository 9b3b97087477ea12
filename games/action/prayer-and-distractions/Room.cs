using SkiaSharp;

namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>The girl's room at night: a door, toys on a shelf, the moon behind the window, a bed, one candle.</summary>
static class Room
{
    public const float DoorX = -512, FloorY = -132;

    static readonly SKColor wood = Mix(Clay, Rose, 0.4f), night = Mix(Denim, Plum, 0.35f);

    public static readonly Picture
        ByCandle = Land.Wide(land => Draw(land, isLit: true)),
        ByMoon = Land.Wide(land => Draw(land, isLit: false));

    static void Draw(Land land, bool isLit)
    {
        land.InLight(night, isLit ? 0.42f : 0.72f, () =>
        {
            land.Wall(Mix(Sky, Lilac, 0.5f));
            land.Put(pen => Furniture.Shelf(pen, wood, Furniture.Books), (300, 262, 0.9f));
            land.Floor(492, wood);
            land.Put(pen => Furniture.Rug(pen, Mix(Coral, Linen, 0.2f)), (640, 660, 1.35f));
            if (isLit) DrawBed(land);
        });
        land.Put(pen => Furniture.Window(pen, Mix(wood, Linen, 0.2f), view =>
        {
            Furniture.NightView(view);
            view.Mark(Shape.Oval(34, -30, 34, 34), Mix(Sun, Milk, 0.7f));
        }), (1126, 292, 0.84f));
        if (isLit) land.Glow(640, 520, 460, Mix(Sun, Apricot, 0.4f), 0.62f);
        else land.Pen.Gradient(Shape.Round(30, 1030, 290, 1210, 400, 820, 730, 200, 730), 290, 730, Clear(Milk, 0.2f), Clear(Milk, 0.06f));
        land.Grain(0.4f);
    }

    /// <summary>Along the wall below the window.</summary>
    static void DrawBed(Land land)
    {
        SKColor cover = Mix(Lilac, Coral, 0.3f);
        land.Pen.Mark(Shape.Box(1226, 380, 60, 240, 16), wood);
        land.Pen.Mark(Shape.Box(836, 470, 34, 140, 12), wood);
        land.Pen.Mark(Shape.Box(850, 540, 400, 46, 8), Mix(wood, Shade(wood), 0.5f));
        land.Pen.Mark(Shape.Box(862, 496, 372, 56, 20), Milk);
        land.Pen.Mark(Shape.Blob(1112, 470, 1170, 452, 1228, 466, 1226, 502, 1116, 506), Mix(Milk, Linen, 0.5f));
        SKPath blanket = Shape.Svg($"M858 500Q980 478 1096 494V574Q980 590 858 576Z");
        land.Pen.Mark(blanket, cover);
        for (int i = 0; i < 8; i++) land.Pen.Mark(Shape.Star(886 + i % 4 * 62 + i / 4 * 30, 514 + i / 4 * 38, 12), Mix(cover, Sun, 0.6f), blanket);
        DrawTeddy(land.Pen, 1064, 560);
    }

    /// <summary>He sits on her bed and has fallen asleep.</summary>
    static void DrawTeddy(Pen pen, float x, float y) => pen.At(x, y, 0.9f, () =>
    {
        SKColor fur = Mix(Apricot, Clay, 0.35f), light = Mix(fur, Milk, 0.5f);
        pen.Mark(Shape.Oval(0, -38, 40, 40), fur);
        pen.Mark(Shape.Oval(0, -32, 24, 26), light);
        foreach (int side in new[] { -1, 1 })
        {
            pen.Mark(Shape.Oval(side * 32, -124, 17, 17), fur);
            pen.Mark(Shape.Oval(side * 32, -124, 9, 9), light);
            pen.Mark(Shape.Oval(side * 42, -46, 13, 22), Mix(fur, Clay, 0.3f));
            pen.Mark(Shape.Oval(side * 30, -6, 22, 16), Mix(fur, Clay, 0.3f));
        }
        pen.Mark(Shape.Oval(0, -96, 46, 40), fur);
        pen.Mark(Shape.Oval(0, -82, 20, 15), light);
        pen.Mark(Shape.Oval(0, -90, 7, 5), Cocoa);
        foreach (int side in new[] { -1, 1 })
        {
            pen.Stroke(Shape.Arc(side * 22 - 8, -102, side * 22, -96, side * 22 + 8, -102), Cocoa, 4);
            pen.Mark(Shape.Blob(0, -58, side * 24, -70, side * 26, -48), Coral);
        }
    });
}
