using Painting;
using SkiaSharp;

namespace Kelmo.Games.DrawingAdvanced;

/// <summary>What is seen in this game only.</summary>
static class Pictures
{
    static readonly SKColor wash = Mix(Milk, Linen, 0.25f), plaster = Mix(Sand, Clay, 0.35f);

    /// <summary>Where the wall can be painted, in units of the screen.</summary>
    public static readonly Area WallRoom = new(new(-640, -236), new(640, 250));

    /// <summary>All that the camera may show.</summary>
    public static readonly Picture Frame = new(_ => { }, SKRect.Create(-640, -360, 1280, 720));

    /// <summary>Whitewashed, with tiles on top and the street before it. An olive tree throws its shadow on it.</summary>
    public static readonly Picture Wall = Land.Sized(1280, 610, land =>
    {
        Pen pen = land.Pen;
        pen.Mark(Shape.Box(-2, 8, 1284, 500, 0), wash);
        for (int i = 0; i < 9; i++) pen.Mark(Shape.Oval(70 + i * 148, 90 + i * 131 % 380, 90, 26), Clear(Linen, 0.35f));
        TreeShadow(pen, 1200, 40);
        for (float x = -20; x < 1290; x += 44)
        {
            pen.Mark(Shape.Box(x, -4, 42, 24, 10), Mix(Coral, Clay, 0.4f));
            pen.Mark(Shape.Box(x + 5, 0, 12, 16, 6), Clear(Milk, 0.25f));
        }
        pen.Mark(Shape.Box(-2, 490, 1284, 130, 0), Mix(Sand, Linen, 0.3f));
        pen.Mark(Shape.Box(-2, 484, 1284, 14, 0), plaster);
        land.Grain(0.6f);
    });

    public static readonly Picture HouseWall = Pen.Draw(pen =>
    {
        pen.Line = 6;
        pen.Shadow(0, 322, 620);
        pen.Fill(Shape.Box(-520, -250, 1040, 570, 12), wash, 10);
        pen.Fill(Shape.Box(-550, -276, 1100, 44, 14), Mix(Coral, Clay, 0.4f), 8);
    });

    /// <summary>Painted stones around the picture.</summary>
    public static readonly Picture Frieze = Pen.Draw(pen =>
    {
        SKPath edge = Shape.Box(-438, -176, 876, 344, 10);
        pen.Stroke(edge, Cocoa, 20);
        pen.Stroke(edge, Straw, 12);
    });

    public static readonly Picture Pot = Pen.Draw(pen =>
    {
        pen.Shadow(0, 50, 52);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Round(12, -48, -34, 48, -34, 38, 50, -38, 50), Mix(Clay, Apricot, 0.3f), 8);
            pen.Fill(Shape.Oval(0, -34, 52, 17), Mix(Clay, Apricot, 0.5f), 4);
        });
    });

    /// <summary>White: it takes the colour in use.</summary>
    public static readonly Picture Paint = Pen.Draw(pen =>
    {
        SKPath paint = Shape.Blob(-42, -34, -20, -44, 20, -44, 42, -34, 36, -24, 30, 4, 20, 6, 16, -18, -6, -20, -14, -6, -24, -8, -26, -22);
        pen.Mark(paint, SKColors.White);
        pen.Mark(Shape.Oval(-14, -36, 13, 3.5f), new SKColor(255, 255, 255));
    });

    public static readonly Picture BrushInPot = Pen.Draw(pen => pen.At(10, -38, 1, () =>
    {
        pen.Fill(Shape.Box(-5, -62, 11, 58, 5), Straw, 3);
    }, degrees: 24));

    public static readonly Picture Drop = Pen.Draw(pen => pen.Mark(Shape.Drop(0, 0, 16), SKColors.White));

    public static readonly Picture Palette = Pen.Draw(pen => Wood.Box(pen, 660, 400, 50, Honey, 9));

    /// <summary>All colours: from light to dark, and below them those of skin, wood and stone.</summary>
    public static readonly Picture Colours = new(canvas =>
    {
        SKColor[] hues = [Pomegranate, Coral, Apricot, Sun, Meadow, Olive, Cypress, Lake, Sky, Denim, Plum, Lilac, Rose];
        SKColor[] earths = [Milk, Peach, Honey, Almond, Walnut, Chestnut, Cocoa, Mushroom, Silver];
        using var clip = new SKRoundRect(SKRect.Create(-300, -170, 600, 340), 34);
        canvas.ClipRoundRect(clip, SKClipOperation.Intersect, antialias: false);
        Band(canvas, SKRect.Create(-300, -170, 600, 258), hues);
        using (SKShader light = SKShader.CreateLinearGradient(new(0, -170), new(0, 88), [Clear(Milk, 0.75f), Clear(Milk, 0), Clear(Night, 0), Clear(Night, 0.55f)], [0, 0.42f, 0.6f, 1], SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { Shader = light }) canvas.DrawRect(SKRect.Create(-300, -170, 600, 258), paint);
        Band(canvas, SKRect.Create(-300, 88, 600, 82), earths);
    }, SKRect.Create(-300, -170, 600, 340));

    public static readonly Picture Words = Pen.Draw(pen => new TextBlock("Aa", Ui.Title(60)).Draw(pen.Canvas, 0, 0));

    /// <summary>Around the tool in use.</summary>
    public static readonly Picture InUse = Pen.Draw(pen => pen.Stroke(Shape.Oval(0, 3, 53, 53), Sun, 9));

    public static readonly Picture CatBody = Pen.Draw(pen =>
    {
        pen.Shadow(0, -2, 66);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Blob(-34, -84, 0, -94, 34, -84, 50, -30, 44, -2, 0, 2, -44, -2, -50, -30), Apricot, 8);
            pen.Fill(Shape.Oval(-18, -6, 16, 11), Milk, 3);
            pen.Fill(Shape.Oval(18, -6, 16, 11), Milk, 3);
        });
        pen.Mark(Shape.Oval(0, -46, 21, 28), Milk);
    });

    public static readonly Picture CatTail = Pen.Draw(pen => pen.Fill(Shape.Tube(Shape.Curve(34, -12, 72, -22, 80, -58, 66, -80), 17), Apricot, 4));

    /// <summary>The cat before a wall that is full of colours.</summary>
    public static readonly Picture GameIcon = Pen.Draw(pen =>
    {
        pen.Fill(Shape.Box(-104, -92, 208, 176, 16), wash, 5);
        (float Y, SKColor Colour)[] bows = [(0, Pomegranate), (17, Sun), (34, Meadow), (51, Denim)];
        foreach (var (y, colour) in bows) pen.Stroke(Shape.Curve(-86 + y * 0.5f, 6 + y * 0.4f, -20, -76 + y, 60, -60 + y, 88, -20 + y), colour, 17);
        pen.At(-38, 92, 0.92f, () =>
        {
            CatTail.Draw(pen.Canvas);
            CatBody.Draw(pen.Canvas);
            pen.At(4, -104, 1.1f, () => Animals.Cat.DrawHead(pen), degrees: -8);
        });
        pen.At(62, 52, 0.85f, () =>
        {
            Pot.Draw(pen.Canvas);
            Tinted.Draw(pen, Paint, Pomegranate);
            BrushInPot.Draw(pen.Canvas);
        });
    });

    /// <summary>How wide a stroke is.</summary>
    public static Picture Dot(float width) => Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, width / 2, width / 2), Chestnut));

    static void Band(SKCanvas canvas, SKRect room, SKColor[] colours)
    {
        using SKShader shader = SKShader.CreateLinearGradient(new(room.Left + 20, 0), new(room.Right - 20, 0), colours, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(room, paint);
    }

    /// <summary>A twig with long leaves, as the sun paints it.</summary>
    static void TreeShadow(Pen pen, float x, float y)
    {
        SKColor shadow = Clear(Plum, 0.12f);
        pen.Stroke(Shape.Curve(x + 120, y - 30, x - 60, y + 30, x - 250, y + 50), shadow, 9);
        for (int i = 0; i < 9; i++)
            foreach (int side in new[] { -1, 1 })
                pen.At(x + 50 - i * 34, y + 2 + i * 5.4f, 1, () => pen.Mark(Shape.Oval(0, side * 40, 11, 31), shadow), degrees: 8 + side * 32);
    }
}
