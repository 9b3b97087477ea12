using SkiaSharp;

namespace Kelmo.Games.ParesDeAnimais;

/// <summary>The waterhole, and the gaps in its grass.</summary>
static class Pictures
{
    /// <summary>From the picture's upper edge down to the water.</summary>
    const float Near = 622, Far = 512;

    static readonly SKColor
        tip = Mix(Sun, Straw, 0.45f), blade = Mix(Meadow, Straw, 0.5f), root = Mix(Olive, Clay, 0.3f),
        dark = Mix(Olive, Chestnut, 0.62f), sand = Mix(Sand, Apricot, 0.25f);

    public static readonly Picture
        Waterhole = Land.Wide(land => DrawLand(land, Near)),
        /// <summary>The waterhole from further back, with more water.</summary>
        Evening = Land.Wide(land => DrawLand(land, Far)),
        Dusk = Waterhole.In(Daylight.Night),
        /// <summary>Somebody has bent the grass aside.</summary>
        Hole = Pen.Draw(pen =>
        {
            for (int i = 0; i < 7; i++) DrawPair(pen, 40 + i * 4, 58, 1.62f - i * 0.06f, 8 + i * 9, Tone(i));
            pen.Mark(Shape.Svg($"M-56 58C-76 8 -52 -56 -8 -68Q4 -72 14 -66C54 -52 76 8 56 58Z"), dark);
            for (int i = 0; i < 8; i++) DrawPair(pen, 50 + i % 3 * 5, 60 - i, 1.5f - i * 0.12f, 2 + i * 9, Tone(i + 1));
        }),
        /// <summary>Grass in front of the chin of whoever looks out of the hole.</summary>
        Tuft = Pen.Draw(pen =>
        {
            for (int i = 0; i < 13; i++)
                pen.At(i * 9 - 54, 70 - MathF.Abs(i - 6), 0.5f + MathF.Abs(i - 6) * 0.06f + i * 5 % 4 * 0.05f, () => DrawBlade(pen, Tone(i)), (i - 6) * 5 + i * 11 % 5 * 4 - 8);
        }),
        /// <summary>Nothing to see: so much room small fingers have.</summary>
        TouchRoom = Pen.Draw(_ => { }, frame: SKRect.Create(-72, -62, 144, 124)),
        /// <summary>Where two are expected: the prints of four paws.</summary>
        Hollow = Pen.Draw(pen =>
        {
            foreach (int side in new[] { -1, 1 })
            {
                pen.Mark(Shape.Oval(side * 50, -12, 46, 13), Mix(sand, Clay, 0.5f));
                pen.Mark(Shape.Oval(side * 50, -10, 40, 9), Mix(sand, Clay, 0.75f));
            }
            foreach (var (x, y) in new[] { (-66f, -15f), (-34, -7), (34, -7), (66, -15) }) pen.Draw(Badge.Paw, x, y, 12, Mix(Clay, Chestnut, 0.55f));
        }),
        Heart = Pen.Draw(pen => pen.Fill(Shape.Heart(0, 0, 26), Coral, 5)),
        LilyPads = Pen.Draw(pen =>
        {
            foreach (var (x, y, size) in new[] { (0f, 0f, 1f), (84f, 16f, 0.7f) })
                pen.At(x, y, size, () =>
                {
                    pen.Mark(Shape.Svg($"M6 -2L52 -13C70 16 -58 24 -56 0C-54 -20 20 -24 38 -17Z"), Mix(Cypress, Lake, 0.2f));
                    pen.Mark(Shape.Svg($"M6 -5L50 -16C66 10 -54 18 -54 -3C-52 -22 20 -26 36 -20Z"), Mix(Meadow, Olive, 0.35f));
                });
            SKPath petal = Shape.Svg($"M0 4C-16 -10 -10 -32 0 -42C10 -32 16 -10 0 4Z");
            foreach (int turn in new[] { -62, 62, -32, 32, 0 })
                pen.At(-18, -12, 0.6f, () => pen.Mark(petal, turn == 0 ? Mix(Rose, Milk, 0.5f) : Rose), turn);
        }),
        Ark = Pen.Draw(Things.Ark),
        GameIcon = Pen.Draw(pen =>
        {
            foreach (int side in new[] { -1, 1 })
            {
                pen.At(side * 50, side * 5, 1.3f, () => (side < 0 ? Animals.Lion : Animals.Lioness).DrawHead(pen));
                pen.At(side * 50, 4 + side * 5, 0.94f, () => Tuft.Draw(pen.Canvas));
            }
            pen.At(0, -76, 0.9f, () => Heart!.Draw(pen.Canvas));
        });

    static SKColor Tone(int number) => number % 3 == 0 ? blade : number % 3 == 1 ? tip : Mix(blade, root, 0.45f);

    /// <summary>One to each side, which lean away from each other.</summary>
    static void DrawPair(Pen pen, float x, float y, float size, float lean, SKColor colour)
    {
        foreach (int side in new[] { -1, 1 }) pen.At(side * x, y, size, () => DrawBlade(pen, colour), side * lean);
    }

    /// <summary>Its root is at 0, it is 66 high.</summary>
    static void DrawBlade(Pen pen, SKColor colour) => pen.Mark(Shape.Svg($"M-6 2C-7 -24 -2 -46 5 -66C9 -44 10 -22 6 2Z"), colour);

    static void DrawLand(Land land, float bank)
    {
        Pen pen = land.Pen;
        land.Sky(Mix(Apricot, Rose, 0.5f), Mix(Sun, Apricot, 0.4f), Mix(Sun, Milk, 0.4f));
        land.Sun(960, 92, 44);
        land.Hill(Mix(Lilac, Apricot, 0.5f), 120, 100, 116, 96, 112);
        land.Put(Growth.Acacia, Mix(Olive, Apricot, 0.35f), (140, 136, 0.85f), (1160, 138, 0.95f), (730, 130, 0.5f));
        DrawGrass(land, bank);
        pen.Mark(land.Ridge(bank - 44, bank - 38, bank - 46, bank - 40, bank - 46), Mix(sand, Clay, 0.35f));
        pen.Mark(land.Ridge(bank - 36, bank - 31, bank - 38, bank - 32, bank - 38), sand);
        SKPath water = land.Ridge(bank + 2, bank + 7, bank, bank + 6, bank + 1);
        pen.Mark(water.Move(0, -5), Mix(Milk, Sun, 0.3f));
        pen.Gradient(water, bank, 730, Mix(Sun, Apricot, 0.35f), Mix(Apricot, Lake, 0.45f), Mix(Lake, Plum, 0.25f));
        pen.Inside(water, () => land.Ripples(bank + 20, 720, Clear(Milk, 0.3f), count: 22));
        land.Put(it => LilyPads!.Draw(it.Canvas), (250, 696, 0.9f), (890, 704, -0.8f));
        land.Grain();
    }

    /// <summary>Row before row, the nearer the darker at its feet.</summary>
    static void DrawGrass(Land land, float bank)
    {
        const int Rows = 8;
        Pen pen = land.Pen;
        var chance = new Random(3);
        float step = (bank - 176) / (Rows - 1);
        for (int row = 0; row < Rows; row++)
        {
            float y = 170 + row * step, near = row / (Rows - 1f);
            SKColor colour = Mix(Mix(tip, blade, 0.25f), Mix(blade, Olive, 0.3f), near);
            for (float x = -10; x < 1300; x += 17)
            {
                SKColor tone = Mix(colour, chance.Next(3) == 0 ? tip : root, 0.12f + 0.3f * chance.NextSingle());
                pen.At(x + chance.Next(9), y + 26 + chance.Next(12), 1.15f + 0.35f * chance.NextSingle(), () => DrawBlade(pen, tone), chance.Next(-16, 17));
            }
            pen.Gradient(Shape.Box(-10, y + 14, 1300, step + 40, 0), y + 14, y + step + 20, Clear(Mix(colour, root, 0.22f), 0), Mix(colour, root, 0.3f));
        }
    }
}
