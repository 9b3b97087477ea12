namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>What only this sea has. Things that float stand with their keel at 0.</summary>
static class Pictures
{
    /// <summary>Of what touches the water.</summary>
    public const float ObstacleWidth = 150;

    public static readonly Picture
        Rock = Pen.Draw(pen => pen.At(0, 12, 2.1f, () => Things.Rock(pen))),
        Log = Pen.Draw(pen => pen.At(0, -22, 1.5f, () => Things.Log(pen), degrees: -5)),
        Barrel = Pen.Draw(pen => pen.At(0, 16, 1.4f, () => Things.Barrel(pen), degrees: 14)),
        /// <summary>A small wave that breaks: thin curls and bubbles, else it would be taken for ice.</summary>
        Foam = Pen.Draw(pen =>
        {
            foreach (var (x, y, wide) in new[] { (-38f, 0f, 46f), (40, -2, 50), (2, -14, 54), (0, 12, 60) })
                pen.Stroke(Shape.Arc(x - wide, y + 6, x, y - 12, x + wide, y + 6), Clear(Milk, 0.85f), 6);
            foreach (var (x, y, size) in new[] { (-84f, -12f, 6f), (-52, -20, 4), (58, -22, 5), (92, -10, 7), (12, -30, 5), (-18, 2, 5), (36, 6, 4) })
                pen.Mark(Shape.Oval(x, y, size, size), Clear(Milk, 0.85f));
        }),
        /// <summary>A wave far off that tips over.</summary>
        Crest = Pen.Draw(pen =>
        {
            pen.Stroke(Shape.Curve(-74, 12, -34, -4, 6, -14, 44, -8, 60, 8), Clear(Milk, 0.8f), 7);
            pen.Stroke(Shape.Curve(-30, 14, 6, 2, 38, 10), Clear(Milk, 0.55f), 5);
        }),
        /// <summary>Where Jesus is, the storm can't darken the sky.</summary>
        Light = Pen.Draw(pen => pen.Glow(0, 0, 330, Mix(Sun, Milk, 0.3f))),
        /// <summary>The light comes from there, so whatever floats in a lane throws its shadow ahead: it reaches Kiro first.</summary>
        Shadow = Pen.Draw(pen => pen.Gradient(Shape.Round(20, -1500, -4, 0, -26, 60, 4, 0, 34, -1500, 26), -26, 34, Clear(Night, 0.6f), Clear(Night, 0.45f))),
        /// <summary>In front of a boat that stands on no water of its own.</summary>
        Wake = Pen.Draw(pen => { foreach (float x in new[] { -90f, 0, 90 }) pen.At(x, 0, 1, () => DrawFoam(pen)); }),
        Shore = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Blob(-320, 4, -180, -46, 40, -64, 220, -40, 330, 4, 0, 20), Mix(Night, Cypress, 0.5f));
            foreach (var (x, y, size) in new[] { (-110f, -44f, 0.8f), (10, -54, 1), (120, -44, 0.8f) })
                pen.At(x, y, size, () => Buildings.House(pen, Mix(Denim, Linen, 0.4f), Mix(Night, Brick, 0.5f), lit: true));
            pen.At(200, -30, 0.8f, () => Growth.Palm(pen, Mix(Night, Cypress, 0.7f)));
        }),
        Stars = Pen.Draw(pen => DrawStars(pen, 0.95f)),
        StarsInTheWater = Pen.Draw(pen => pen.At(0, 0, 1, () => DrawStars(pen, 0.55f))),
        /// <summary>A boat that lies keel up.</summary>
        Capsized = Pen.Draw(pen => pen.Piece(() =>
        {
            SKPath hull = Shape.Svg($"M-190 6C-176 -60 -120 -92 0 -94C120 -92 176 -60 190 6Z");
            pen.Fill(hull, Clay, 10);
            foreach (float y in new[] { -62f, -34, -6 }) pen.Stroke(Shape.Arc(-200, y + 46, 0, y - 26, 200, y + 46), Shade(Clay), 5, hull);
            pen.Fill(Shape.Box(-150, -101, 300, 14, 7), Straw, 3);
        })),
        GameIcon = Pen.Draw(pen =>
        {
            SKPath window = Shape.Oval(0, 0, 100, 100);
            pen.Gradient(window, -100, 40, Mix(Night, Cocoa, 0.2f), Mix(Night, Denim, 0.6f));
            pen.Inside(window, () =>
            {
                foreach (var (x, y, size) in new[] { (-52f, -50f, 14f), (44, -80, 9), (66, -40, 12), (-76, -6, 9) })
                    pen.Mark(Shape.Star(x, y, size, 0.4f, 4, 0.1f), Sun);
                pen.At(-4, 46, 0.42f, () => Things.Boat(pen));
                pen.Mark(Shape.Box(-110, 34, 220, 90, 0), Mix(Denim, Night, 0.4f));
                foreach (var (x, y, size) in new[] { (-52f, 62f, 11f), (58, 66, 10), (6, 82, 8) })
                    pen.Mark(Shape.Star(x, y, size, 0.4f, 4, 0.1f), Clear(Sun, 0.7f));
                pen.Stroke(Shape.Curve(-100, 36, -40, 32, 40, 38, 100, 34), Clear(Milk, 0.7f), 6);
            });
            pen.Stroke(window, Cocoa, 6);
        });

    /// <summary>Flat white water, a little higher in the middle.</summary>
    static void DrawFoam(Pen pen)
    {
        foreach (var (x, y, size) in new[] { (-62f, 2f, 22f), (64, 2, 20), (-36, -3, 30), (38, -3, 32), (0, -7, 36) })
        {
            pen.Mark(Shape.Oval(x, y + 4, size, size * 0.44f), Clear(Mix(Sky, Milk, 0.3f), 0.8f));
            pen.Mark(Shape.Oval(x - 2, y, size * 0.9f, size * 0.34f), Clear(Milk, 0.9f));
        }
    }

    static void DrawStars(Pen pen, float strength)
    {
        foreach (var (x, y, size) in new[] { (-560f, 40f, 20f), (-430, -20, 14), (-300, 60, 24), (-190, -30, 15), (-90, 50, 13),
            (120, -10, 22), (230, 66, 14), (350, 0, 25), (470, 56, 15), (580, -24, 20) })
            pen.Mark(Shape.Star(x, y, size, 0.3f, 4, 0.06f), Clear(Mix(Sun, Milk, 0.6f), strength));
    }
}
