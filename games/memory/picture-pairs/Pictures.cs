using System.Collections.Concurrent;
using Kelmo.Films;
using SkiaSharp;

namespace Kelmo.Games.MesaPosta;

/// <summary>The kitchen in the red light of its oven: shelf, table, and the bread.</summary>
static class Pictures
{
    static readonly SKColor
        wall = Mix(Plum, Coral, 0.45f), clay = Mix(Clay, Coral, 0.35f), paint = Mix(Lake, Milk, 0.3f), back = Mix(Milk, Sky, 0.35f), cloth = Mix(Milk, Rose, 0.12f), crust = Mix(Straw, Clay, 0.45f);

    static readonly string[] tumbling = ["Loaf", "Grapes", "Goblet", "Vase Coral", "Cheese"];

    static readonly ConcurrentDictionary<Picture, Picture> missing = [];

    public static readonly Picture
        Nothing = Pen.Draw(_ => { }),
        /// <summary>Evening in the door on the left, and on the right the glow.</summary>
        Kitchen = Land.Wide(land =>
        {
            Pen pen = land.Pen;
            land.Wall(wall);
            land.Beams(Mix(Chestnut, Plum, 0.4f), 40);
            land.Put(it => Furniture.Window(it, Mix(Clay, Plum, 0.25f), Furniture.NightView), (180, 300, 1.5f));
            land.Put(it => Furniture.Shelf(it, Mix(Clay, Plum, 0.2f), Furniture.Jars), (760, 250, 1.3f));
            land.Glow(1130, 420, 620, Apricot, 0.75f);
            land.Glow(1130, 420, 300, Sun, 0.5f);
            land.Grain();
        }),
        Shelf = DrawShelf(rows: 3),
        /// <summary>As large, for the large things of the lesson.</summary>
        LowShelf = DrawShelf(rows: 2),
        /// <summary>It tips, and what was on it tumbles down.</summary>
        FullShelf = Pen.Draw(pen =>
        {
            const float Across = 56, Down = 62;
            pen.Line = 6;
            pen.At(0, -14, 1, () =>
            {
                pen.Fill(Shape.Box(-2 * Across - 10, -Down - 8, 4 * Across + 20, 2 * Down + 16, 12), paint, 6);
                for (int row = 0; row < 2; row++)
                {
                    pen.Mark(Shape.Box(-2 * Across, (row - 1) * Down + 2, 4 * Across, Down - 8, 4), back);
                    for (int i = 0; i < 4 - row; i++) Thing(i + row * 2, (i - 1.5f) * Across, (row - 0.5f) * Down - 1, 0);
                }
            }, 15);
            foreach (var (thing, x, y, degrees) in new[] { (0, 112f, 74f, 40f), (3, 62, 92, -70), (2, 144, 18, 105), (1, -6, 98, 160) }) Thing(thing, x, y, degrees);

            void Thing(int number, float x, float y, float degrees) => pen.At(x, y, 1, () => Ui.Centred(Wardrobe.Picture(tumbling[number % tumbling.Length]), 52).Draw(pen.Canvas), degrees);
        }),
        Table = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Box(-660, 222, 1320, 30, 8), Clear(Plum, 0.3f));
            pen.Gradient(Shape.Box(-660, 232, 1320, 52, 10), 232, 284, Mix(cloth, Peach, 0.55f), cloth);
            pen.Gradient(Shape.Box(-660, 280, 1320, 100, 0), 280, 372, cloth, Mix(cloth, Rose, 0.4f));
            for (int i = 0; i < 34; i++) pen.Mark(Shape.Heart(i * 40 - 660, 283, 9), Coral);
        }),
        Oven = Pen.Draw(pen =>
        {
            pen.Line = 0;
            pen.Mark(Shape.Svg($"M-150 330V-80C-150 -220 -90 -300 0 -300S150 -220 150 -80V330Z"), Mix(clay, Shade(clay), 0.7f));
            pen.Mark(Shape.Svg($"M-140 330V-80C-140 -214 -84 -290 -6 -290S132 -214 132 -80V330Z"), clay);
            for (int i = 0; i < 9; i++) pen.Mark(Shape.Box(i * 97 % 230 - 130, i * 61 % 190 - 230, 44, 15, 7), Clear(Light(clay), 0.55f));
            pen.Mark(Shape.Svg($"M-122 64V-40C-122 -130 -60 -170 0 -170S122 -130 122 -40V64Z"), Mix(clay, Linen, 0.5f));
            SKPath mouth = Shape.Svg($"M-104 50V-36C-104 -116 -52 -150 0 -150S104 -116 104 -36V50Z");
            pen.Gradient(mouth, -150, 50, Mix(Cocoa, Plum, 0.3f), Mix(Pomegranate, Apricot, 0.5f));
        }),
        Sill = Pen.Draw(pen => pen.Mark(Shape.Box(-130, 44, 260, 26, 10), Mix(clay, Linen, 0.65f))),
        Dough = DrawLoaf(Mix(Milk, Peach, 0.4f), Mix(Peach, Sand, 0.5f)),
        Bread = DrawLoaf(crust, Mix(Linen, Sun, 0.3f)),
        /// <summary>So many are still to come.</summary>
        Pair = Pen.Draw(pen =>
        {
            foreach (int side in new[] { -1, 1 }) pen.At(side * 24, side * 10 + 36, 0.62f, () => Bread!.Draw(pen.Canvas));
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.Line = 7;
            pen.Fill(Shape.Svg($"M-150 104V-50C-150 -170 -90 -222 0 -222S150 -170 150 -50V104Z"), clay, 10);
            pen.Fill(Shape.Svg($"M-116 62V-36C-116 -122 -58 -164 0 -164S116 -122 116 -36V62Z"), Mix(Pomegranate, Cocoa, 0.45f), 6);
            pen.At(0, 58, 1.15f, () => Bread!.Draw(pen.Canvas));
        });

    /// <summary>What isn't on the table yet: its faint likeness, so that bread is missed as bread.</summary>
    public static Picture Missing(Picture thing) => missing.GetOrAdd(thing, it => Pen.Draw(pen =>
    {
        Ui.Silhouette(it, Milk, rim: 7, Plum).Draw(pen.Canvas);
        Ui.Hazy(it, Milk, 0.5f).Draw(pen.Canvas);
    }));

    /// <summary>976 x 322 with its frame.</summary>
    static Picture DrawShelf(int rows) => Pen.Draw(pen =>
    {
        const float Width = 976, Height = 322;
        float down = 300f / rows;
        pen.Fill(Shape.Box(-Width / 2, -Height / 2, Width, Height, 16), paint, 8);
        for (int row = 0; row < rows; row++)
        {
            float y = row * down - 149;
            pen.Mark(Shape.Box(14 - Width / 2, y, Width - 28, down - 10, 8), back);
            pen.Mark(Shape.Box(14 - Width / 2, y, Width - 28, 14, 6), Mix(back, Lake, 0.35f));
            pen.Mark(Shape.Box(14 - Width / 2, y + down - 16, Width - 28, 8, 4), Light(paint));
        }
    });

    /// <summary>It rests on the ground.</summary>
    static Picture DrawLoaf(SKColor colour, SKColor cut) => Pen.Draw(pen =>
    {
        pen.Line = 5;
        SKPath loaf = Shape.Svg($"M-84 -18C-100 -72 -60 -112 0 -112S100 -72 84 -18Q80 0 0 0T-84 -18Z");
        pen.Fill(loaf, colour, 10);
        foreach (int i in new[] { -1, 0, 1 }) pen.Stroke(Shape.Curve(i * 40 - 14, -86, i * 40 + 2, -70, i * 40 + 8, -46), cut, 10, loaf);
    });
}
