using System.Collections.Concurrent;
using SkiaSharp;

namespace Kelmo.Games.DoisFundamentos2;

/// <summary>The tablets, the letters, their boxes, and the cart.</summary>
static class Pictures
{
    /// <summary>From one box to the next.</summary>
    public const float BoxStep = 102;

    /// <summary>Each of the two tablets; the boxes go across both.</summary>
    public const float TabletWidth = 410;

    /// <summary>A letter that a box waits for.</summary>
    public static readonly TextStyle Wanted = new(50, Clear(Milk, 0.4f), Weight.Bold);

    static readonly ConcurrentDictionary<char, Picture> stones = [];

    static readonly SKColor stone = Mix(Mix(Sky, Lilac, 0.55f), Linen, 0.3f), wood = Mix(Chestnut, Plum, 0.25f), glow = Mix(Sun, Milk, 0.3f);

    public static readonly Picture
        /// <summary>The mountain on the right, where the tablets leave room for it.</summary>
        Sinai = Land.Wide(land =>
        {
            land.Sky(Denim, Sky, Linen);
            land.Hill(Mix(Lilac, Rose, 0.4f), 400, 330, 380, 400, 390, 400, 410);
            SKPath mountain = Shape.Round(20, 700, 620, 830, 430, 880, 410, 950, 270, 990, 250, 1020, 190, 1096, 200, 1130, 290, 1176, 310, 1250, 450, 1420, 620);
            SKColor rock = Mix(Brick, Plum, 0.3f);
            land.Pen.Gradient(mountain, 180, 600, Mix(rock, Sun, 0.4f), rock, Mix(rock, Plum, 0.3f));
            land.Pen.Mark(Shape.Round(14, 1020, 190, 1096, 200, 1130, 290, 1176, 310, 1250, 450, 1420, 620, 1150, 620, 1130, 460, 1070, 330), Clear(Night, 0.3f), mountain);
            foreach (var (x, y, wide) in new[] { (930f, 330f, 90f), (990f, 262f, 60f), (850f, 452f, 120f), (1010f, 420f, 90f), (930f, 510f, 110f) })
                land.Pen.Mark(Shape.Box(x, y, wide, 10, 5), Clear(Sun, 0.3f), mountain);
            land.Hill(Mix(Sand, Rose, 0.3f), 560, 560, 556, 540, 530, 526, 520);
            land.Put(Growth.Acacia, Mix(Olive, Sand, 0.15f), (1232, 566, -1.1f));
            land.Hill(Mix(Sand, Clay, 0.3f), 630, 630, 636, 630, 610, 600, 606);
            land.Put(Growth.Tuft, Mix(Olive, Sand, 0.2f), (950, 640, 1), (1240, 640, 1.2f));
            land.Stones(Mix(Sand, Clay, 0.2f), (900, 690, 1.2f), (1180, 700, 1.5f));
            land.Grain();
        }),
        /// <summary>As high as the screen; what lies below it is behind the cart.</summary>
        Tablets = Pen.Draw(pen => pen.Piece(() =>
        {
            foreach (int side in new[] { -1, 1 })
            {
                float middle = side * TabletWidth / 2;
                SKPath tablet = Arch(middle, -344, TabletWidth, 660);
                pen.Fill(tablet, stone, 16);
                pen.Stroke(Arch(middle, -322, TabletWidth - 44, 640), Clear(Plum, 0.22f), 5, tablet);
                pen.Stroke(tablet.Move(-7, 6), Clear(Mix(Sun, Apricot, 0.4f), 0.55f), 7, tablet);
                foreach (var (x, y, wide) in new[] { (-150f, 96f, 24f), (120f, 90f, 30f), (-60f, 106f, 16f), (160f, -96f, 16f), (-172f, -130f, 14f) })
                    pen.Mark(Shape.Oval(middle + x, y, wide, 5), Clear(Plum, 0.16f), tablet);
            }
        })),
        /// <summary>A piece of a tablet, for the pages that explain.</summary>
        Slab = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Box(-390, -140, 780, 280, 0), -140, 140, Light(stone), stone);
            foreach (var (x, y, wide) in new[] { (-60f, 104f, 30f), (240f, 96f, 24f), (330f, -100f, 30f), (-20f, -106f, 20f) }) pen.Mark(Shape.Oval(x, y, wide, 6), Clear(Plum, 0.16f));
        }),
        /// <summary>A letter belongs here.</summary>
        Box = Pen.Draw(pen => Things.LetterHollow(pen, Mix(stone, Linen, 0.5f))),
        /// <summary>What lies in it doesn't belong here.</summary>
        RedBox = Pen.Draw(pen => Things.LetterHollow(pen, Pomegranate)),
        Cart = Pen.Draw(pen =>
        {
            pen.Shadow(40, 112, 500);
            pen.Piece(() =>
            {
                SKPath back = Shape.Round(12, -392, -112, 402, -112, 386, 96, -376, 96);
                pen.Fill(back, wood, 8);
                for (int i = 0; i < 2; i++) pen.Stroke(Shape.Svg($"M-400 {-42 + i * 68}H410"), Clear(Cocoa, 0.4f), 5, back);
                pen.Fill(Shape.Box(-414, 82, 924, 34, 10), Mix(Clay, Plum, 0.15f), 6);
            });
        }),
        Wheel = Pen.Draw(pen => pen.At(0, 0, 1.9f, () => Things.Wheel(pen))),
        Cloud = Pen.Draw(pen =>
        {
            foreach (var (x, y, size) in new[] { (-96f, 8f, 1f), (104f, 12f, 1.1f), (0f, 30f, 1.4f) })
                pen.At(x, y, size, () => Land.Cloud(pen, Mix(Plum, Mix(Rose, Apricot, 0.6f), 0.6f)));
        }),
        /// <summary>Seen through the cloud, too.</summary>
        Light = Pen.Draw(pen =>
        {
            for (int i = 0; i < 12; i++) pen.At(0, 0, 1, () => pen.Mark(Shape.Svg($"M-9 -60L-30 -330H30L9 -60Z"), Clear(glow, 0.13f)), i * 30 + 8);
            Glow(pen, 0, 0, 250, glow);
        }),
        Dust = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 8, 7), Clear(Linen, 0.75f))),
        Hammer = Pen.Draw(pen =>
        {
            pen.Piece(() =>
            {
                pen.Fill(Shape.Box(-15, -250, 30, 330, 13), Mix(Clay, Plum, 0.2f), 8);
                pen.Fill(Shape.Round(16, -92, -300, 92, -300, 92, -212, -92, -212), Mix(Heather, Night, 0.4f), 12);
            });
        }),
        Chips = Pen.Draw(pen =>
        {
            foreach (var (x, y, size, turn) in new[] { (-90f, 10f, 1.3f, 20f), (-10f, 26f, 0.9f, -30f), (60f, 8f, 1.5f, 60f), (140f, 24f, 0.8f, 0f) })
                pen.At(x, y, size, () => pen.Fill(Shape.Round(5, -26, -6, -4, -24, 24, -12, 28, 12, -18, 16), stone, 6), turn);
        }),
        /// <summary>A letter that didn't belong into its box has fallen out of it, in two.</summary>
        Crumbled = Pen.Draw(pen =>
        {
            pen.At(0, -30, 1.1f, () => Things.LetterHollow(pen, Pomegranate));
            SKPath left = Shape.Svg($"M-70 -70H6L-10 -22L10 4L-8 30L4 70H-70Z");
            foreach (int side in new[] { -1, 1 })
                pen.At(side * 14, 44 + side * 3, 1, () => pen.Inside(side < 0 ? left : Shape.Box(-70, -70, 140, 140, 0).Minus(left), () => Things.LetterStone(pen, "X")), side * 13);
            foreach (var (x, y) in new[] { (-72f, 84f), (-14f, 90f), (26f, 88f), (78f, 86f) }) pen.Fill(Shape.Oval(x, y, 11, 8), Mix(Linen, Mushroom, 0.4f), 3);
            pen.At(56, -66, 1, () => Ui.Wrong.Draw(pen.Canvas));
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(0, 96, 1.75f, () => Things.Tablets(pen));
            pen.At(44, 52, 0.9f, () => Things.LetterStone(pen, "A"), 8);
        });

    public static Picture Stone(char letter) => stones.GetOrAdd(letter, _ => Pen.Draw(pen => Things.LetterStone(pen, $"{letter}")));

    /// <summary>A tablet from its top down.</summary>
    public static SKPath Arch(float middle, float top, float width, float height) =>
        Shape.Box(middle - width / 2, top, width, height, width * 0.42f).Plus(Shape.Round(14, middle - width / 2, top + height / 2, middle + width / 2, top + height / 2, middle + width / 2, top + height, middle - width / 2, top + height));

    static void Glow(Pen pen, float x, float y, float radius, SKColor colour)
    {
        using SKShader shader = SKShader.CreateRadialGradient(new(x, y), radius, [colour, Clear(colour, colour.Alpha / 255f * 0.45f), Clear(colour, 0)], [0, 0.35f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        pen.Canvas.DrawCircle(x, y, radius, paint);
    }
}
