using System.Collections.Concurrent;
using Kelmo.Films;

namespace Kelmo.Games.MesaPosta;

/// <summary>Shelf, table, and what lies on them.</summary>
static class Pictures
{
    static readonly SKColor
        paint = Mix(Clay, Straw, 0.45f), back = Mix(Linen, Milk, 0.5f), cloth = Mix(Milk, Rose, 0.12f), crust = Mix(Straw, Clay, 0.45f);

    static readonly string[] tumbling = ["Loaf", "Grapes", "Goblet", "Vase Coral", "Cheese"];

    static readonly ConcurrentDictionary<Picture, Picture> missing = [], helpings = [];

    public static readonly Picture
        Nothing = Pen.Draw(_ => { }),
        Plate = Pen.Draw(pen =>
        {
            pen.Line = 4;
            pen.Fill(Shape.Oval(0, 0, 66, 15), Mix(Sky, Milk, 0.5f), 4);
            pen.Mark(Shape.Oval(0, -2, 44, 8), Milk);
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
            foreach (var (thing, x, y, degrees) in new[] { (0, 112f, 74f, 40f), (3, 62, 92, -70), (2, 144, 18, 105), (1, -6, 98, 160) })
                Thing(thing, x, y, degrees);

            void Thing(int number, float x, float y, float degrees) =>
                pen.At(x, y, 1, () => Ui.Centred(Wardrobe.Picture(tumbling[number % tumbling.Length]), 52).Draw(pen.Canvas), degrees);
        }),
        Table = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Box(-660, 222, 1320, 30, 8), Clear(Plum, 0.3f));
            pen.Gradient(Shape.Box(-660, 232, 1320, 52, 10), 232, 284, Mix(cloth, Peach, 0.55f), cloth);
            pen.Gradient(Shape.Box(-660, 280, 1320, 100, 0), 280, 372, cloth, Mix(cloth, Rose, 0.4f));
            for (int i = 0; i < 34; i++) pen.Mark(Shape.Heart(i * 40 - 660, 283, 9), Coral);
        }),
        Bread = DrawLoaf(crust, Mix(Linen, Sun, 0.3f)),
        /// <summary>So many are still to come.</summary>
        Pair = Pen.Draw(pen =>
        {
            foreach (int side in new[] { -1, 1 }) pen.At(side * 24, side * 10 + 36, 0.62f, () => Bread!.Draw(pen.Canvas));
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.Line = 6;
            pen.Fill(Shape.Oval(0, 56, 108, 34), Mix(Sky, Milk, 0.5f), 8);
            pen.Mark(Shape.Oval(0, 50, 74, 20), Milk);
            pen.At(0, 62, 1.05f, () => Bread!.Draw(pen.Canvas));
        });

    /// <summary>Where the two equal things lie on a plate, from its middle, and how large.</summary>
    public const float Aside = 25, Helped = 0.82f;

    /// <summary>Two of a kind belong on each plate: one sees by the plate that two are to be found.</summary>
    public static Picture Helping(Picture thing) => helpings.GetOrAdd(thing, it => Pen.Draw(pen =>
    {
        foreach (int side in new[] { -1, 1 }) pen.At(side * Aside, 0, Helped, () => it.Draw(pen.Canvas));
    }));

    /// <summary>What isn't on the table yet: its faint likeness, so that bread is missed as bread.</summary>
    public static Picture Missing(Picture helping) => missing.GetOrAdd(helping, it => Pen.Draw(pen =>
    {
        Ui.Silhouette(it, Milk, rim: 7, Plum).Draw(pen.Canvas);
        Ui.Hazy(it, Milk, 0.5f).Draw(pen.Canvas);
    }));

    /// <summary>Boards between two posts, with a pale cloth behind them; 1220 x 330.</summary>
    static Picture DrawShelf(int rows) => Pen.Draw(pen =>
    {
        const float Width = 1220, Height = 330;
        float down = (Height - 6) / rows;
        pen.Mark(Shape.Box(20 - Width / 2, -Height / 2, Width - 40, Height, 10), Clear(back, 0.86f));
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Box(side * (Width / 2 - 26) - 13, -Height / 2 - 8, 26, Height + 30, 8), Shade(paint), 6);
        for (int row = 1; row <= rows; row++) pen.Fill(Shape.Box(-Width / 2, row * down - Height / 2 - 10, Width, 20, 10), paint, 6);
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
