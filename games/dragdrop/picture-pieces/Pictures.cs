using SkiaSharp;

namespace Kelmo.Games.GenteTaBiblia;

/// <summary>The tent in its parts, and the glasses.</summary>
static class Pictures
{
    const float GlassSize = 84;

    public static readonly SKColor Shadow = Mix(Plum, Cocoa, 0.62f), Lamplight = Mix(Sun, Milk, 0.5f);

    static readonly SKColor dark = Mix(Night, Plum, 0.35f);

    /// <summary>Of the cloth, around the middle of the screen.</summary>
    public static readonly SKPath Wall = Shape.Svg($"M-620 210L-500 -300Q0 -230 500 -300L620 210Z");

    public static readonly Picture
        Glow = Pen.Draw(pen =>
        {
            for (int i = 0; i < 7; i++) pen.Mark(Shape.Oval(0, 0, 470 - i * 52, 250 - i * 26), Clear(Lamplight, 0.15f));
        }),
        Rope = Pen.Draw(pen => pen.Stroke(Shape.Curve(-530, -324, -250, -293, 0, -285, 250, -293, 530, -324), Cocoa, 5)),
        GameIcon = Pen.Draw(pen =>
        {
            Wood.Box(pen, 200, 190, 26, Apricot, 8);
            for (int i = 0; i < 3; i++) pen.Mark(Shape.Oval(0, 0, 86 - i * 14, 82 - i * 14), Clear(Lamplight, 0.35f));
            pen.At(0, 0, 1, () => Ui.Centred(Ui.Silhouette(Animals.Sheep.Standing, Shadow), 140).Draw(pen.Canvas));
        });

    static readonly Picture lit = Lamp(Sun, Lamplight), unlit = Lamp(Mix(dark, Lilac, 0.4f), Mix(dark, Lilac, 0.5f));

    public static Picture Lantern(bool isLit) => isLit ? lit : unlit;

    public static Picture Cloth(SKColor colour) => Pen.Draw(pen => pen.Gradient(Wall, -300, 210, Mix(colour, Clay, 0.35f), Mix(colour, Sun, 0.45f), Mix(colour, Apricot, 0.5f)));

    /// <summary>The land outside, as far as a cloth lets it through.</summary>
    public static Picture Through(Picture land) => Pen.Draw(pen => pen.Through(land,
    [
        0.75f, 0, 0, 0, 0.1f,
        0, 0.62f, 0, 0, 0.02f,
        0, 0, 0.5f, 0, 0,
        0, 0, 0, 0.4f, 0,
    ]));

    public static Picture Threads(Weave weave) => Pen.Draw(pen =>
    {
        SKColor thread = Clear(Chestnut, 0.16f), shine = Clear(Milk, 0.16f);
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
                pen.Stroke(Shape.Round(3, [.. Enumerable.Range(0, 53).SelectMany(i => new[] { -640 + i * 25f, y + (i % 2 == 0 ? -11 : 11) }), 640, 900, -640, 900]), y == 186 ? shine : Clear(Chestnut, 0.26f), 8, Wall);
    });

    /// <summary>The dark of the tent around the cloth, its poles, and the edge of the roof.</summary>
    public static Picture Inside(SKColor colour) => Pen.Draw(pen =>
    {
        pen.Line = 5;
        pen.Mark(Shape.Box(-700, -420, 1400, 840, 0).Minus(Wall), dark);
        pen.Gradient(Shape.Box(-700, 208, 1400, 220, 0), 208, 400, Mix(dark, Clay, 0.42f), Mix(dark, Clay, 0.2f));
        foreach (float side in new[] { -1f, 1f })
        {
            pen.Mark(Shape.Svg($"M{side * 700} -400L{side * 505} -310L{side * 600} 212H{side * 700}Z"), Mix(dark, colour, 0.24f));
            pen.Fill(Shape.Tube(Shape.Svg($"M{side * 496} -330L{side * 618} 226"), 20), Mix(Clay, dark, 0.3f), 5);
        }
        SKPath roof = Shape.Build(path =>
        {
            path.MoveTo(-700, -420);
            path.LineTo(-700, -270);
            for (int i = 0; i < 10; i++) path.QuadTo(-630 + i * 140, -232, -560 + i * 140, -270);
            path.LineTo(700, -420);
            path.Close();
        });
        pen.Fill(roof, Mix(dark, colour, 0.34f), 8);
    });

    /// <summary>Both wings of the tent are tied back.</summary>
    public static Picture Open(SKColor colour) => Pen.Draw(pen =>
    {
        pen.Line = 5;
        foreach (bool right in new[] { false, true })
            pen.At(0, 0, 1, () =>
            {
                pen.Fill(Shape.Svg($"M-700 -420H-250Q-420 -250 -545 -30Q-500 160 -530 420H-700Z"), Mix(colour, dark, 0.3f), 12);
                pen.Stroke(Shape.Svg($"M-690 -30Q-600 -6 -536 -36"), Sun, 16);
            }, flip: right);
    });

    /// <summary>The rug in front, on which the glasses lie.</summary>
    public static Picture Tray(SKColor colour) => Pen.Draw(pen =>
    {
        pen.Line = 5;
        SKPath rug = Shape.Svg($"M-520 192H520L600 380H-600Z");
        pen.Fill(rug, Mix(colour, Plum, 0.5f), 9);
        pen.Stroke(Shape.Svg($"M-540 208H540"), Clear(Milk, 0.5f), 7, rug);
        pen.Stroke(Shape.Svg($"M-600 346H600"), Clear(Milk, 0.5f), 7, rug);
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
        pen.Line = 3.5f;
        pen.Stroke(Shape.Svg($"M0 -40V-22"), Cocoa, 4);
        pen.Fill(Shape.Oval(0, 0, 21, 24), paper, 4);
        pen.Mark(Shape.Oval(0, 2, 11, 14), light);
    });
}
