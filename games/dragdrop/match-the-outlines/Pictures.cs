/*
 * Draws the window, its fog, the outlines and the curtain in code. The fixed pictures are static
 * fields built on the measures in Window, while Outline and Valance make a picture from the thing
 * or cloth they are given. Window's positions count upwards and the pen's downwards, so heights
 * change their sign here. The fog is drawn around the pane's own middle, the frame around the
 * screen's.
 */
namespace Kelmo.Games.AcerteAsCores;

/// <summary>The window in its parts.</summary>
static class Pictures
{
    /// <summary>
    /// Static fields are filled from top to bottom, so these colours stand above the pictures that
    /// use them.
    /// </summary>
    static readonly SKColor wood = Mix(Clay, Linen, 0.25f), ink = Mix(Lake, Denim, 0.45f);

    public static readonly Picture
        Frame = Pen.Draw(pen =>
        {
            const float Edge = 24;
            // From the pane's own middle to the screen's: -253 to 253 becomes -335 to 171, with
            // the minus because the pen counts downwards.
            SKPath pane = Window.Pane.Move(0, -Window.Middle.Y);
            pen.Mark(Shape.Box(-700, -420, 1400, 840, 0).Minus(pane), Mix(Linen, Sand, 0.35f));
            pen.Line = 5;
            SKPath frame = Shape.Box(-Window.Width / 2 - Edge, -Window.Height / 2 - Edge - Window.Middle.Y, Window.Width + 2 * Edge, Window.Height + 2 * Edge, 34).Minus(pane).ToWinding()!;
            pen.Fill(frame, wood, 9);
            pen.Fill(Shape.Box(-690, 176, 1380, 40, 12), Light(wood), 8);
            pen.Fill(Shape.Box(-660, 206, 1320, 200, 0), wood, 0);
            foreach (float y in new[] { 262f, 322f }) pen.Stroke(Shape.Curve(-660, y, -200, y + 7, 240, y - 5, 660, y + 3), Clear(Chestnut, 0.22f), 4);
        }),

        /// <summary>Both wings stand open, the sill is free.</summary>
        OpenWindow = Pen.Draw(pen =>
        {
            pen.Line = 5;
            // The left wing is drawn twice, the second time mirrored. Its glass is cut out of the
            // wood, so only the pale glass covers what lies behind.
            foreach (bool right in new[] { false, true })
                pen.At(0, 0, 1, () =>
                {
                    SKPath glass = Shape.Svg($"M-626 -330L-524 -262V186L-626 250Z");
                    pen.Mark(glass, Clear(Milk, 0.4f));
                    pen.Stroke(Shape.Svg($"M-612 -120L-536 -190M-612 -70L-536 -140"), Clear(Milk, 0.7f), 9);
                    pen.Fill(Shape.Svg($"M-650 -372L-500 -290V214L-650 290Z").Minus(glass).ToWinding()!, wood, 7);
                }, flip: right);
            pen.Fill(Shape.Box(-690, 262, 1380, 140, 10), Light(wood), 9);
        }),
        /// <summary>Bright with the sun behind it; the land shimmers through.</summary>
        Fog = Pen.Draw(pen =>
        {
            pen.Gradient(Window.Pane, -Window.Height / 2, Window.Height / 2, Mix(Milk, Pal.Sky, 0.28f), Mix(Milk, Pal.Sky, 0.14f), Mix(Milk, Mint, 0.14f));
            pen.Inside(Window.Pane, () =>
            {
                // Laid over one another: three layers up to 70, two up to 100, one up to 130, so
                // the sun fades outwards in steps.
                foreach (float radius in new[] { 130f, 100, 70 }) pen.Mark(Shape.Oval(-300, -110, radius, radius), Clear(Sun, 0.13f));
                foreach (var (top, colour) in new[] { (40f, Lilac), (64f, Lilac), (110f, Lake), (132f, Lake), (176f, Meadow), (196f, Meadow) })
                    pen.Mark(Shape.Blob(-700, top + 30, -380, top - 26, -60, top + 22, 260, top - 34, 700, top + 10, 700, 400, -700, 400), Clear(colour, 0.1f));
            });
            for (int i = 0; i < 90; i++)
            {
                // Scattered by remainders instead of chance, so the drops lie the same each time:
                // x from -550 to 549, y from -240 to 239, size from 2.5 to 6.5. Drop 1 lies at
                // (-197, -43) with size 4.5.
                float x = i * 353 % 1100 - 550, y = i * 197 % 480 - 240, size = 2.5f + i * 7 % 5;
                pen.Mark(Shape.Oval(x, y, size, size * 1.25f), Clear(Denim, 0.16f), Window.Pane);
                pen.Mark(Shape.Oval(x - size * 0.25f, y - size * 0.35f, size * 0.35f, size * 0.35f), Clear(Milk, 0.8f), Window.Pane);
            }
            foreach (var (x, y, length) in new[] { (-470f, -120f, 90f), (-350f, 60f, 130f), (388f, -180f, 150f), (498f, 20f, 100f) })
            {
                pen.Stroke(Shape.Curve(x, y, x + 3, y + length / 2, x, y + length), Clear(Denim, 0.12f), 7, Window.Pane);
                pen.Mark(Shape.Oval(x, y + length, 6, 9), Clear(Denim, 0.25f), Window.Pane);
            }
        }),
        Pot = Pen.Draw(pen => Things.FlowerPot(pen, Coral)),
        Seed = Pen.Draw(pen => Things.Seed(pen, Straw));

    public static readonly WeekPicture GameIcon = new(2, thing => Pen.Draw(pen =>
    {
        Wood.Box(pen, 200, 190, 26, wood, 8);
        pen.Mark(Shape.Box(-82, -77, 164, 154, 16), Mix(Milk, Denim, 0.25f));
        Ui.Centred(Outline(thing, 1), 136).Draw(pen.Canvas);
    }));

    /// <summary>Drawn into the fog by a finger: pale within a strong edge.</summary>
    /// <param name="scale">In which it is shown.</param>
    public static Picture Outline(Thing thing, float scale) => Pen.Draw(pen =>
    {
        // Divided by the scale so that the rim is 13 wide when shown: at 0.5 it is drawn 26 wide.
        Ui.Silhouette(thing.Picture, Mix(Milk, Pal.Sky, 0.35f), rim: 13 / scale, ink).Draw(pen.Canvas);
        Ui.Lines(thing.LineDrawing(scale), ink).Draw(pen.Canvas);
    });

    /// <summary>A short curtain along the upper edge.</summary>
    public static Picture Valance(SKColor cloth) => Pen.Draw(pen =>
    {
        const int Folds = 16;
        pen.Line = 4.5f;
        SKPath whole = Shape.Build(path =>
        {
            path.MoveTo(-680, -40);
            path.LineTo(-680, 46);
            // Each fold is 1360 / 16 = 85 wide and hangs from 46 down to 65, halfway to its
            // control point at 84.
            for (int i = 0; i < Folds; i++) path.QuadTo(-680 + (i + 0.5f) * 1360 / Folds, 84, -680 + (i + 1) * 1360f / Folds, 46);
            path.LineTo(680, -40);
            path.Close();
        });
        pen.Fill(whole, Mix(cloth, Milk, 0.2f), 7);
        // 85 and 42 belong to 16 folds and must change with Folds; the clip cuts the stripes along
        // the hem.
        for (int i = 0; i < Folds; i++) pen.Mark(Shape.Box(-680 + i * 85, -40, 42, 130, 0), Clear(Milk, 0.35f), whole);
        pen.Mark(Shape.Box(-690, 22, 1380, 12, 0), Clear(Milk, 0.5f), whole);
    });
}
