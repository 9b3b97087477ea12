using SkiaSharp;

namespace Kelmo.Games.GenteTaBiblia;

/// <summary>The tent in its parts, and the glasses.</summary>
static class Pictures
{
    const float GlassSize = 84;

    public static readonly SKColor Shadow = Mix(Mix(Plum, Night, 0.4f), Cocoa, 0.25f), PaleShadow = Mix(Plum, Coral, 0.6f), Lamplight = Mix(Sun, Milk, 0.55f);

    static readonly SKColor dark = Mix(Night, Plum, 0.3f);

    /// <summary>Of the cloth, around the middle of the screen.</summary>
    public static readonly SKPath Wall = Shape.Svg($"M-620 210L-500 -300Q0 -230 500 -300L620 210Z");

    public static readonly Picture
        /// <summary>Of the lamp behind the cloth.</summary>
        Glow = Pen.Draw(pen =>
        {
            for (int i = 0; i < 9; i++) pen.Mark(Shape.Oval(0, 0, 530 - i * 48, 270 - i * 22), Clear(Lamplight, 0.2f));
        }),
        Rope = Pen.Draw(pen => pen.Stroke(Shape.Curve(-530, -324, -250, -293, 0, -285, 250, -293, 530, -324), Sun, 6)),
        /// <summary>Of a lantern that burns.</summary>
        Halo = Pen.Draw(pen =>
        {
            foreach (float radius in new[] { 74f, 56, 42 }) pen.Mark(Shape.Oval(0, 0, radius, radius), Clear(Sun, 0.2f));
        }),
        /// <summary>A soft corner of the tent, for whoever is tired.</summary>
        Cushions = Pen.Draw(pen =>
        {
            pen.Shadow(0, 6, 110);
            foreach (var (x, y, colour) in new[] { (0f, -26f, Lake), (-8f, -66f, Coral) })
                pen.At(x, y, 1, () =>
                {
                    SKPath cushion = Shape.Svg($"M-96 -20Q0 -34 96 -20Q84 4 98 28Q0 36 -98 28Q-84 4 -96 -20Z");
                    pen.Piece(() =>
                    {
                        pen.Fill(cushion, colour, 9);
                        foreach (float stripe in new[] { -52f, 52f }) pen.Stroke(Shape.Curve(stripe, -40, stripe * 0.94f, 4, stripe, 40), Sun, 9, cushion);
                    });
                });
        });

    public static readonly WeekPicture GameIcon = new(1, thing => Pen.Draw(pen =>
    {
        Wood.Box(pen, 200, 190, 26, Apricot, 8);
        for (int i = 0; i < 3; i++) pen.Mark(Shape.Oval(0, 0, 86 - i * 14, 82 - i * 14), Clear(Lamplight, 0.35f));
        Ui.Centred(ShadowOf(thing.Picture), 140).Draw(pen.Canvas);
    }));

    static readonly SKColor[] papers = [Sun, Coral, Mint, Apricot, Sky];

    static readonly Picture[] lit = [.. papers.Select(paper => Lamp(paper, Lamplight))], unlit = [.. papers.Select(paper => Lamp(Mix(dark, paper, 0.3f), Mix(dark, paper, 0.4f)))];

    public static Picture Lantern(int number, bool isLit) => (isLit ? lit : unlit)[number % papers.Length];

    public static Picture Cloth(SKColor colour) => Pen.Draw(pen => pen.Gradient(Wall, -300, 210, Mix(colour, Coral, 0.3f), Mix(colour, Sun, 0.5f), Mix(colour, Coral, 0.4f)));

    /// <summary>The land outside, as far as a cloth lets it through.</summary>
    public static Picture Through(Picture land) => Pen.Draw(pen => pen.Through(land,
    [
        0.7f, 0, 0, 0, 0.16f,
        0, 0.6f, 0, 0, 0.06f,
        0, 0, 0.55f, 0, 0.04f,
        0, 0, 0, 0.3f, 0,
    ]));

    /// <summary>A thing as its shadow: light parts are paler, so that it can be told from others.</summary>
    public static Picture ShadowOf(Picture thing) => Pen.Draw(pen =>
    {
        const float Deepest = 0.02f, Range = 0.6f / 3;
        float[] Row(byte shadow, byte light)
        {
            float way = (light - shadow) / 255f;
            return [Range * way, Range * way, Range * way, 0, shadow / 255f + Deepest * way];
        }
        pen.Through(thing, [.. Row(Shadow.Red, PaleShadow.Red), .. Row(Shadow.Green, PaleShadow.Green), .. Row(Shadow.Blue, PaleShadow.Blue), 0, 0, 0, 1, 0]);
    });

    public static Picture Threads(Weave weave) => Pen.Draw(pen =>
    {
        SKColor thread = Clear(Coral, 0.2f), shine = Clear(Milk, 0.16f);
        if (weave == Weave.Sail)
            for (int i = 0; i < 5; i++)
            {
                float y = -190 + i * 90;
                pen.Stroke(Shape.Curve(-640, y - 26, 0, y + 22, 640, y - 26), thread, 5, Wall);
                pen.Stroke(Shape.Curve(-640, y - 18, 0, y + 30, 640, y - 18), shine, 3, Wall);
            }
        else if (weave == Weave.Curtain)
            for (int i = -6; i <= 6; i++) pen.Mark(Shape.Svg($"M{i * 80 - 14} -310L{i * 98 - 26} 220H{i * 98 + 22}L{i * 80 + 10} -310Z"), i % 2 == 0 ? thread : shine, Wall);
        else
            foreach (float y in new[] { -222f, 150f, 186f })
                pen.Stroke(Shape.Round(3, [.. Enumerable.Range(0, 53).SelectMany(i => new[] { -640 + i * 25f, y + (i % 2 == 0 ? -11 : 11) }), 640, 900, -640, 900]), y == 186 ? shine : Clear(Coral, 0.45f), 8, Wall);
    });

    /// <summary>The dark of the tent around the cloth, its poles, and the edge of the roof.</summary>
    public static Picture Inside(SKColor colour) => Pen.Draw(pen =>
    {
        pen.Line = 5;
        pen.Mark(Shape.Box(-700, -420, 1400, 840, 0).Minus(Wall), dark);
        pen.Gradient(Shape.Box(-700, 208, 1400, 220, 0), 208, 400, Mix(Plum, Coral, 0.45f), Mix(Plum, Night, 0.3f));
        foreach (float side in new[] { -1f, 1f })
        {
            SKPath wall = Shape.Svg($"M{side * 700} -400L{side * 505} -310L{side * 600} 212H{side * 700}Z");
            pen.Mark(wall, Mix(Plum, Night, 0.35f));
            pen.Stroke(Shape.Svg($"M{side * 600} -400L{side * 672} 212"), Clear(Mix(Plum, colour, 0.5f), 0.6f), 22, wall);
            pen.Fill(Shape.Tube(Shape.Svg($"M{side * 496} -330L{side * 618} 226"), 20), Straw, 5);
        }
        const int Flaps = 10;
        SKPath roof = Shape.Build(path =>
        {
            path.MoveTo(-700, -420);
            path.LineTo(-700, -270);
            for (int i = 0; i < Flaps; i++) path.QuadTo(-630 + i * 140, -232, -560 + i * 140, -270);
            path.LineTo(700, -420);
            path.Close();
        });
        pen.Piece(() =>
        {
            pen.Fill(roof, Mix(Plum, Night, 0.3f), 8);
            for (int i = 0; i < Flaps; i += 2) pen.Mark(Shape.Svg($"M{i * 140 - 700} -430H{i * 140 - 560}V-200H{i * 140 - 700}Z"), Mix(Pomegranate, Plum, 0.35f), roof);
        });
        for (int i = 0; i <= Flaps; i++) pen.At(i * 140 - 700, -262, 1, () => pen.Fill(Shape.Drop(0, 6, 11), Sun, 3));
    });

    /// <summary>Both wings of the tent are tied back.</summary>
    public static Picture Open(SKColor colour) => Pen.Draw(pen =>
    {
        pen.Line = 5;
        foreach (bool right in new[] { false, true })
            pen.At(0, 0, 1, () =>
            {
                SKPath wing = Shape.Svg($"M-700 -420H-250Q-420 -250 -545 -30Q-500 160 -530 420H-700Z");
                pen.Piece(() =>
                {
                    pen.Fill(wing, Mix(colour, Coral, 0.3f), 12);
                    foreach (float x in new[] { 0f, 1, 2 })
                        pen.Mark(Shape.Svg($"M{-600 + x * 130} -430Q{-640 + x * 60} -220 {-660 + x * 40} -30Q{-650 + x * 40} 200 {-670 + x * 50} 430H{-650 + x * 50}Q{-630 + x * 40} 200 {-640 + x * 40} -30Q{-600 + x * 70} -220 {-540 + x * 130} -430Z"), Clear(Milk, 0.4f), wing);
                });
                pen.Fill(Shape.Tube(Shape.Svg($"M-690 -30Q-600 -6 -536 -36"), 20), Sun, 4);
            }, flip: right);
    });

    /// <summary>The carpet in front, on which the glasses lie.</summary>
    public static Picture Tray(SKColor colour) => Pen.Draw(pen =>
    {
        pen.Line = 5;
        SKPath rug = Shape.Svg($"M-520 192H520L600 380H-600Z");
        SKColor strong = Mix(Pomegranate, Plum, 0.25f), border = Mix(colour, Sun, 0.35f);
        pen.Piece(() =>
        {
            pen.Fill(rug, strong, 9);
            pen.Mark(Shape.Svg($"M-540 192H540V216H-540Z"), border, rug);
            pen.Mark(Shape.Svg($"M-620 338H620V366H-620Z"), border, rug);
            for (int i = -7; i <= 7; i++)
            {
                pen.Mark(Shape.Round(2, i * 74, 194, i * 74 + 13, 204, i * 74, 214, i * 74 - 13, 204), Lake, rug);
                pen.Mark(Shape.Round(3, i * 84, 240, i * 84 + 30, 278, i * 84, 316, i * 84 - 30, 278), Clear(Sun, 0.3f), rug);
            }
        });
    });

    /// <summary>A round glass in a wooden ring, with somebody painted on it.</summary>
    public static Picture Glass(Picture picture) => Pen.Draw(pen =>
    {
        pen.Line = 4.5f;
        pen.Fill(Shape.Oval(0, 0, GlassSize, GlassSize), Clay, 7);
        pen.Mark(Shape.Oval(0, 0, GlassSize - 12, GlassSize - 12), Mix(Milk, Sky, 0.2f));
        Ui.Centred(picture, 122).Draw(pen.Canvas);
        pen.Stroke(Shape.Arc(-58, -26, -46, -48, -24, -60), Clear(Milk, 0.8f), 7);
    });

    static Picture Lamp(SKColor paper, SKColor light) => Pen.Draw(pen =>
    {
        pen.Line = 4;
        pen.Stroke(Shape.Svg($"M0 -46V-26"), Cocoa, 5);
        SKPath globe = Shape.Oval(0, 4, 31, 33);
        pen.Piece(() =>
        {
            pen.Fill(globe, paper, 5);
            pen.Mark(Shape.Oval(0, 8, 15, 20), light);
            foreach (float y in new[] { -10f, 20f }) pen.Stroke(Shape.Curve(-32, y, 0, y + 6, 32, y), Clear(Cocoa, 0.22f), 4, globe);
            pen.Fill(Shape.Box(-13, -32, 26, 9, 4), Clay, 2);
        });
    });
}
