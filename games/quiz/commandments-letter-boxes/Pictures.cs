using System.Collections.Concurrent;
using SkiaSharp;

namespace Kelmo.Games.DoisFundamentos2;

/// <summary>The tablets, the letters, and their boxes.</summary>
static class Pictures
{
    /// <summary>From one box to the next.</summary>
    public const float BoxStep = 102;

    /// <summary>The picture on the tablets.</summary>
    public const float Wide = 772, High = 336;

    /// <summary>A letter that a box waits for.</summary>
    public static readonly TextStyle Wanted = new(50, Clear(Milk, 0.6f), Weight.Bold);

    static readonly ConcurrentDictionary<char, Picture> stones = [];

    static readonly SKColor stone = Mix(Mix(Linen, Milk, 0.3f), Lilac, 0.2f), grey = Mix(Mushroom, Milk, 0.5f), glow = Mix(Sun, Milk, 0.3f);

    public static readonly Picture
        /// <summary>Two in one, with room for a picture and the boxes below it.</summary>
        Tablets = Pen.Draw(pen => pen.Piece(() =>
        {
            SKPath tablets = Shape.Svg($"M-414 250V-214A130 130 0 0 1 -284 -344H-44A44 44 0 0 1 0 -300A44 44 0 0 1 44 -344H284A130 130 0 0 1 414 -214V250Z");
            pen.Shadow(0, 250, 430);
            pen.Fill(tablets, stone, 14);
            pen.Stroke(Shape.Svg($"M0 40V250"), Clear(Plum, 0.3f), 6, tablets);
            foreach (var (x, y, wide) in new[] { (-330f, 226f, 34f), (190f, 232f, 40f), (-120f, 66f, 24f), (330f, 70f, 24f) })
                pen.Mark(Shape.Oval(x, y, wide, 6), Clear(Plum, 0.16f), tablets);
        })),
        /// <summary>A piece of a tablet, for the pages that explain.</summary>
        Slab = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Box(-390, -140, 780, 280, 0), -140, 140, Light(stone), stone);
            foreach (var (x, y, wide) in new[] { (-60f, 104f, 30f), (240f, 96f, 24f), (330f, -100f, 30f), (-20f, -106f, 20f) })
                pen.Mark(Shape.Oval(x, y, wide, 6), Clear(Plum, 0.16f));
        }),
        /// <summary>A letter belongs here.</summary>
        Box = Pen.Draw(pen => Things.LetterHollow(pen, Mix(stone, Linen, 0.5f))),
        /// <summary>What lies in it doesn't belong here.</summary>
        RedBox = Pen.Draw(pen => Things.LetterHollow(pen, Pomegranate)),
        /// <summary>Seen through the cloud, too.</summary>
        Light = Pen.Draw(pen =>
        {
            for (int i = 0; i < 12; i++) pen.At(0, 0, 1, () => pen.Mark(Shape.Svg($"M-9 -60L-30 -330H30L9 -60Z"), Clear(glow, 0.13f)), i * 30 + 8);
            Glow(pen, 0, 0, 250, glow);
        }),
        Dust = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 8, 7), Clear(Linen, 0.75f))),
        /// <summary>A letter that didn't belong into its box has fallen out of it, in two.</summary>
        Crumbled = Pen.Draw(pen =>
        {
            pen.At(0, -30, 1.1f, () => Things.LetterHollow(pen, Pomegranate));
            SKPath left = Shape.Svg($"M-70 -70H6L-10 -22L10 4L-8 30L4 70H-70Z"), right = Shape.Box(-70, -70, 140, 140, 0).Minus(left);
            foreach (int side in new[] { -1, 1 })
                pen.At(side * 14, 44 + side * 3, 1, () => pen.Inside(side < 0 ? left : right, () => Things.LetterStone(pen, "X")), side * 13);
            foreach (var (x, y) in new[] { (-72f, 84f), (-14f, 90f), (26f, 88f), (78f, 86f) }) pen.Fill(Shape.Oval(x, y, 11, 8), Mix(Linen, Mushroom, 0.4f), 3);
            pen.At(56, -66, 1, () => Ui.Wrong.Draw(pen.Canvas));
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(0, 96, 1.75f, () => Things.Tablets(pen));
            pen.At(44, 52, 0.9f, () => Things.LetterStone(pen, "A"), 8);
        });

    public static Picture Stone(char letter) => stones.GetOrAdd(letter, _ => Pen.Draw(pen => Things.LetterStone(pen, $"{letter}")));

    /// <summary>Where the picture is cut off.</summary>
    public static SKPath Window => Shape.Svg($"M{-Wide / 2} {High / 2}V-68A100 100 0 0 1 {100 - Wide / 2} {-High / 2}H{Wide / 2 - 100}A100 100 0 0 1 {Wide / 2} -68V{High / 2}Z");

    /// <summary>Over a part of the picture that still sleeps in the stone.</summary>
    public static Picture Asleep(float width) => Pen.Draw(pen =>
    {
        pen.Mark(Shape.Box(-width / 2 - 0.5f, -High / 2, width + 1, High, 0), Clear(grey, 0.5f));
        pen.Mark(Shape.Box(width / 2 - 2, -High / 2, 3, High, 0), Clear(Plum, 0.2f));
        foreach (var (x, y) in new[] { (-0.2f, -110f), (0.24f, -40f), (-0.1f, 60f), (0.2f, 130f) })
            pen.Mark(Shape.Oval(x * width, y, 17, 5), Clear(Plum, 0.16f));
    });

    /// <summary>A tablet from its top down.</summary>
    public static SKPath Arch(float middle, float top, float width, float height)
    {
        float left = middle - width / 2, right = middle + width / 2, half = top + height / 2, foot = top + height;
        return Shape.Box(left, top, width, height, width * 0.42f).Plus(Shape.Round(14, left, half, right, half, right, foot, left, foot));
    }

    static void Glow(Pen pen, float x, float y, float radius, SKColor colour)
    {
        SKColor[] fading = [colour, Clear(colour, colour.Alpha / 255f * 0.45f), Clear(colour, 0)];
        using SKShader shader = SKShader.CreateRadialGradient(new(x, y), radius, fading, [0, 0.35f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        pen.Canvas.DrawCircle(x, y, radius, paint);
    }
}
