using SkiaSharp;

namespace Kelmo.Games.Casamento2;

/// <summary>The king's hall on a sunny day, with arches open to the garden.</summary>
static class Pictures
{
    static readonly Picture street = Scenery.VillageStreet;

    static readonly SKColor wall = Mix(Apricot, Linen, 0.6f), gold = Mix(Sun, Apricot, 0.35f);

    public static readonly Picture
        Hall = Land.Wide(land =>
        {
            DrawWall(land);
            land.Grain(0.4f);
        }),
        /// <summary>The hall with its doors wide open, and the street outside.</summary>
        OpenHall = Land.Wide(land =>
        {
            DrawWall(land);
            land.Pen.Gradient(Shape.Box(-4, 548, 1288, 180, 0), 548, 720, Mix(gold, Clay, 0.3f), Mix(wall, Clay, 0.3f));
            SKPath door = Shape.Svg($"M410 560V300A230 230 0 0 1 870 300V560Z");
            land.Pen.Mark(Shape.Svg($"M380 560V300A260 260 0 0 1 900 300V560Z"), gold);
            land.Pen.Inside(door, () => land.Pen.At(640, 330, 0.72f, () => street.Draw(land.Pen.Canvas)));
            foreach (int side in new[] { -1, 1 })
                land.Pen.At(640 + side * 230, 0, 1, () =>
                {
                    SKPath wing = Shape.Svg($"M0 300Q40 200 130 190V604L0 560Z");
                    land.Pen.Mark(wing, Mix(Chestnut, Clay, 0.5f));
                    foreach (float x in new[] { 32f, 66, 100 }) land.Pen.Stroke(Shape.Curve(x, 180, x, 610), Clear(Cocoa, 0.3f), 5, wing);
                    land.Pen.Mark(Shape.Oval(20, 430, 9, 13), gold);
                }, flip: side < 0);
            land.Pen.Gradient(Shape.Round(2, 410, 560, 870, 560, 1010, 730, 270, 730), 560, 730, Clear(Mix(Sun, Milk, 0.4f), 0.6f), Clear(Sun, 0.1f));
            land.Grain(0.4f);
        }),
        Table = Land.Wide(land =>
        {
            land.Pen.Mark(Shape.Box(-10, 640, 1300, 100, 0), Mix(Clay, Linen, 0.2f));
            SKPath cloth = Cloth(528, 668);
            land.Pen.Mark(cloth.Move(0, 12), Clear(Cocoa, 0.25f));
            land.Pen.Gradient(cloth, 528, 680, Mix(Milk, Sun, 0.14f), Mix(Linen, Rose, 0.35f));
            land.Pen.Inside(cloth, () =>
            {
                land.Pen.Mark(Shape.Box(-10, 528, 1300, 62, 0), Mix(Milk, Sun, 0.08f));
                for (int i = 0; i < 12; i++) land.Pen.Stroke(Shape.Curve(i * 112 + 30, 596, i * 112 + 20, 640, i * 112 + 34, 690), Clear(Mix(Rose, Plum, 0.4f), 0.3f), 7);
                land.Pen.Stroke(Cloth(510, 652), Pomegranate, 9);
            });
        }),
        BackTable = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Box(-470, -6, 940, 260, 16), 0, 200, Mix(Rose, Linen, 0.35f), Mix(Rose, wall, 0.45f));
            pen.Mark(Shape.Box(-478, -10, 956, 26, 12), Mix(Milk, Rose, 0.15f));
            for (int i = 0; i < 9; i++) pen.Stroke(Shape.Curve(i * 108 - 432, 26, i * 108 - 440, 120, i * 108 - 428, 240), Clear(wall, 0.2f), 7);
        }),
        TallCake = Pen.Draw(pen =>
        {
            pen.Line = 5;
            (float Y, float Half, SKColor Colour)[] tiers = [(0, 82, Rose), (-70, 62, Linen), (-136, 44, Apricot), (-194, 28, Rose)];
            pen.Piece(() =>
            {
                foreach (var (y, half, colour) in tiers)
                {
                    SKPath tier = Shape.Box(-half, y - 74, half * 2, 74, 12);
                    pen.Fill(tier, colour, 9);
                    pen.Inlay(Shape.Svg($"""
                        M{-half} {y - 80}H{half}V{y - 46}Q{half * 0.8f} {y - 26} {half * 0.6f} {y - 46}
                        T{half * 0.2f} {y - 46}T{-half * 0.2f} {y - 46}T{-half * 0.6f} {y - 46}T{-half} {y - 46}Z
                        """), Milk, tier, 4);
                }
            });
            foreach (var (y, half, _) in tiers)
                for (int i = -1; i <= 1; i++) pen.Fill(Shape.Oval(i * half * 0.62f, y - 16, 7, 7), Pomegranate, 2);
            pen.Fill(Shape.Heart(0, -288, 22), Pomegranate, 5);
        }),
        Plate = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Oval(0, 0, 46, 13), Milk, 4);
            pen.Mark(Shape.Oval(0, -1, 30, 7), Mix(Linen, Rose, 0.4f));
        }),
        /// <summary>A golden ring, in which a whole face has room: this is a feast, and nobody is shot at.</summary>
        Aim = Pen.Draw(pen =>
        {
            foreach (var (colour, width) in new[] { (Cocoa, 21f), (Sun, 13f) }) pen.Stroke(Shape.Oval(0, 0, 102, 102), colour, width);
            pen.Stroke(Shape.Oval(0, 0, 104, 104), Mix(Sun, Milk, 0.7f), 4);
        }),
        /// <summary>For whoever has no neck of his own to tie it round.</summary>
        Scarf = Pen.Draw(pen => pen.Piece(() =>
        {
            foreach (float x in new[] { 30f, 46 }) pen.Fill(Shape.Tube(Shape.Svg($"M26 2L{x} 36"), 15), Coral, 4);
            pen.Fill(Shape.Tube(Shape.Svg($"M-48 -12Q0 20 48 -12"), 19), Coral, 5);
            pen.Fill(Shape.Oval(26, 2, 12, 11), Light(Coral), 3);
        })),
        /// <summary>What is thrown here: nobody is hurt by it.</summary>
        Tart = Pen.Draw(pen =>
        {
            pen.Piece(() =>
            {
                pen.Fill(Shape.Svg($"M-42 2H42L30 30H-30Z"), Apricot, 6);
                pen.Fill(Shape.Blob(-46, 2, -36, -16, -16, -22, 0, -38, 18, -22, 36, -16, 46, 2, 0, 12), Milk, 6);
            });
            pen.Fill(Shape.Oval(0, -36, 10, 10), Pomegranate, 3);
        }),
        /// <summary>What is left of a tart on a face.</summary>
        Cream = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Blob(-46, -6, -30, -34, 0, -28, 26, -40, 44, -10, 38, 20, 20, 12, 14, 44, 0, 18, -22, 34, -30, 12), Milk, 6);
            pen.Fill(Shape.Oval(4, -14, 9, 9), Pomegranate, 3);
        }),
        Puff = Pen.Draw(pen => pen.At(0, 0, 1.7f, () => Things.Smoke(pen))),
        GrumoHead = Pen.Draw(pen => pen.At(0, 46, 0.62f, () => Animals.Grumo.DrawHead(pen))),
        GameIcon = Pen.Draw(pen =>
        {
            SKPath window = Shape.Oval(0, 0, 100, 100);
            pen.Gradient(window, -100, 100, wall, gold);
            pen.Inside(window, () =>
            {
                pen.At(0, 66, 1.15f, () => (Animals.Grumo with { FalseBeard = true }).Draw(pen));
                pen.Mark(Shape.Box(-110, 62, 220, 60, 0), Milk);
            });
            pen.Stroke(window, Cocoa, 6);
            pen.At(2, -14, 0.71f, () => Aim!.Draw(pen.Canvas));
        });

    static SKPath Cloth(float top, float foot)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(-20, top);
        builder.LineTo(1300, top);
        builder.LineTo(1300, foot);
        for (int x = 1300; x > -20; x -= 110) builder.QuadTo(x - 55, foot + 34, x - 110, foot);
        builder.Close();
        return builder.Detach();
    }

    static void DrawWall(Land land)
    {
        land.Pen.Gradient(Shape.Box(-4, -4, 1288, 728, 0), 0, 700, wall, Mix(wall, Milk, 0.4f));
        for (int i = 0; i < 3; i++) DrawArch(land.Pen, 640 + (i - 1) * 430);
        for (int i = 0; i < 3; i++) DrawGarland(land.Pen, 640 + (i - 1) * 430);
    }

    /// <summary>Through it one sees the garden.</summary>
    static void DrawArch(Pen pen, float x) => pen.At(x, 0, 1, () =>
    {
        static SKPath Opening(float half, float top) => Shape.Svg($"M{-half} 560V{top + half}A{half} {half} 0 0 1 {half} {top + half}V560Z");
        pen.Mark(Opening(198, 72), Mix(wall, Clay, 0.3f));
        SKPath view = Opening(182, 88);
        pen.Gradient(view, 88, 420, Sky, Mix(Sky, Milk, 0.7f));
        pen.Inside(view, () =>
        {
            pen.Mark(Shape.Fluff(-70, 236, 62, 20, 7), Milk);
            pen.Mark(Shape.Oval(60, 470, 280, 120), Mix(Meadow, Sky, 0.4f));
            pen.Mark(Shape.Oval(-60, 540, 320, 130), Mix(Meadow, Linen, 0.25f));
            foreach (float side in new[] { -126f, 130f }) pen.At(side, 452, 1.5f, () => Growth.FruitTree(pen, Mix(Meadow, Olive, 0.4f), Apricot));
        });
    });

    /// <summary>Leaves and flowers from one side of an arch to the other.</summary>
    static void DrawGarland(Pen pen, float x)
    {
        const int Leaves = 14;
        for (int i = 0; i <= Leaves; i++)
        {
            float along = i * 2f / Leaves - 1;
            pen.At(x + along * 206, 196 - 44 * along * along, 1, () =>
            {
                pen.Mark(Shape.Oval(0, 0, 19, 13), i % 2 == 0 ? Meadow : Mix(Meadow, Olive, 0.5f));
                if (i % 2 == 0) pen.Draw(Badge.Flower, 0, 0, 13, i % 4 == 0 ? Coral : Milk);
            });
        }
    }
}
