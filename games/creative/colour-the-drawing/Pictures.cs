namespace Kelmo.Games.ColourTheDrawing;

/// <summary>The great leaf above, the one in front, and the drops.</summary>
static class Pictures
{
    /// <summary>Of a drop, from its tip to its round end.</summary>
    public const float DropHeight = 104;

    static readonly SKColor leaf = Mix(Meadow, Cypress, 0.42f), dark = Mix(Cypress, Night, 0.25f);

    public static readonly Picture
        /// <summary>Its middle lies on the screen's upper edge.</summary>
        Roof = Pen.Draw(DrawRoof),
        /// <summary>Its middle lies on the screen's lower edge.</summary>
        Floor = Pen.Draw(pen =>
        {
            SKPath edge = Shape.Svg($"M-680 40V-62C-420 -104 -200 -92 0 -84S430 -70 680 -104V40Z");
            pen.Gradient(edge, -100, 20, Mix(dark, Cypress, 0.5f), dark);
            pen.Stroke(Shape.Svg($"M-680 -58C-420 -100 -200 -88 0 -80S430 -66 680 -100"), Clear(Meadow, 0.6f), 7);
            pen.Stroke(Shape.Svg($"M-680 -12C-300 -34 200 -30 680 -30"), Clear(Mix(Cypress, Meadow, 0.4f), 0.6f), 8);
            Wet(pen, 6, (-590, -44), (-330, -58), (-60, -46), (210, -50), (600, -66));
        }),
        /// <summary>Here somebody is still missing.</summary>
        Pad = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 37, 34), Clear(Milk, 0.72f))),
        /// <summary>A long leaf to walk on; its upper side is <see cref="EdgeAt"/>.</summary>
        Edge = Pen.Draw(pen =>
        {
            SKPath top = Shape.Curve([.. Enumerable.Range(0, 15).SelectMany(i => new[] { i * 100 - 700f, -EdgeAt(i * 100 - 700) })]);
            SKPath blade = Shape.Build(path =>
            {
                path.AddPath(top);
                path.LineTo(700, 260);
                path.LineTo(-700, 260);
                path.Close();
            });
            pen.Gradient(blade, -20, 200, Mix(leaf, Meadow, 0.4f), Mix(leaf, Cypress, 0.5f));
            pen.Stroke(top, Mix(leaf, Linen, 0.5f), 8);
            for (int i = -6; i <= 6; i++) pen.Stroke(Shape.Curve(i * 104, 12, i * 116 + 20, 90, i * 140 + 50, 200), Clear(Mix(leaf, Linen, 0.3f), 0.5f), 6, blade);
            Wet(pen, 7, (-480, 46), (-260, 30), (-60, 52), (170, 34), (360, 56), (560, 36));
        }),
        Rainbow = Pen.Draw(pen =>
        {
            SKColor[] bands = [Coral, Apricot, Sun, Meadow, Sky, Lilac];
            for (int i = 0; i < bands.Length; i++) pen.Stroke(Shape.Arc(-560 + i * 15, 0, 0, -400 + i * 15, 560 - i * 15, 0), Clear(bands[i], 0.5f), 16);
        }),
        /// <summary>Wide open for a drop.</summary>
        OpenMouth = Pen.Draw(pen =>
        {
            pen.Line = 5;
            SKPath mouth = Shape.Oval(0, 0, 34, 40);
            pen.Fill(mouth, Mix(Pomegranate, Cocoa, 0.65f), 0);
            pen.Mark(Shape.Oval(0, 30, 25, 20), Coral, mouth);
        }),
        /// <summary>For what has no face of its own.</summary>
        Eyes = Pen.Draw(pen =>
        {
            foreach (int side in new[] { -1, 1 })
            {
                pen.Mark(Shape.Oval(side * 32, -38, 10, 14), Cocoa);
                pen.Mark(Shape.Oval(side * 32 - 3, -44, 4, 5), Milk);
                pen.Mark(Shape.Oval(side * 54, -14, 12, 8), Clear(Coral, 0.45f));
            }
        }),
        Smile = Pen.Draw(pen => pen.Stroke(Shape.Svg($"M-18 -4Q0 16 18 -4"), Cocoa, 7)),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(0, 76, 1.7f, () => (Animals.Snail with { Shell = Sun }).Draw(pen));
            pen.At(-8, -74, 0.9f, () => DrawDrop(pen, SignedColour.Yellow));
        });

    /// <summary>They hang by their tips, which are at 0.</summary>
    public static readonly IReadOnlyDictionary<SignedColour, Picture> Drops = SignedColour.All.ToDictionary(
        colour => colour, colour => Pen.Draw(pen => pen.At(0, DropHeight / 2, 1, () => DrawDrop(pen, colour))));

    /// <summary>How far below the upper edge of the screen the roof ends there.</summary>
    public static float RoofAt(float x) => 158 - 40 * (x / 640) * (x / 640);

    /// <summary>How much higher than its middle the long leaf is there.</summary>
    static float EdgeAt(float x) => 18 * MathF.Cos(x / 260);

    static void DrawDrop(Pen pen, SignedColour colour)
    {
        pen.Line = 5;
        pen.Fill(Shape.Drop(0, 0, 52), colour.Colour, 9);
        pen.Draw(colour.Sign, 0, 13, 20, colour.Ink);
        pen.At(-19, 2, 1, () => pen.Mark(Shape.Oval(0, 0, 5, 11), Clear(Milk, 0.75f)), 16);
    }

    static void DrawRoof(Pen pen)
    {
        var under = new List<float>();
        for (int i = 0; i <= 16; i++) under.AddRange([-700 + i * 87.5f, RoofAt(-700 + i * 87.5f) + (i % 2 == 0 ? 3 : -5)]);
        SKPath roof = Shape.Build(path =>
        {
            path.AddPath(Shape.Curve([.. under]));
            path.LineTo(700, -60);
            path.LineTo(-700, -60);
            path.Close();
        });
        pen.Gradient(roof, 0, 165, Mix(leaf, Meadow, 0.35f), leaf);
        pen.Inside(roof, () =>
        {
            pen.Stroke(Shape.Svg($"M-700 6Q0 44 700 6"), Mix(leaf, Linen, 0.35f), 15);
            for (int i = -6; i <= 6; i++) pen.Stroke(Shape.Curve(i * 92, 22, i * 104, 90, i * 122, 170), Clear(Mix(leaf, Linen, 0.35f), 0.75f), 7);
        });
        pen.Stroke(Shape.Curve([.. under]), Mix(dark, Cypress, 0.5f), 9);
        Wet(pen, 9, (-560, 70), (-410, 116), (-250, 60), (-120, 128), (70, 74), (190, 118), (330, 66), (470, 104), (590, 52));
    }

    static void Wet(Pen pen, float size, params (float X, float Y)[] beads)
    {
        foreach (var (x, y) in beads)
        {
            pen.Mark(Shape.Oval(x, y, size * 1.2f, size), Clear(Milk, 0.5f));
            pen.Mark(Shape.Oval(x - size * 0.35f, y - size * 0.3f, size * 0.4f, size * 0.3f), Milk);
        }
    }
}
