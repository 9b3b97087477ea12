namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>The river from above, and what floats on it. Everything is drawn in pixels of the screen.</summary>
static class Pictures
{
    /// <summary>The height of the river's tiles, which fit onto each other at their upper and lower edge.</summary>
    public const float TileHeight = 720;

    /// <summary>From the middle of the river to its banks.</summary>
    public const float HalfRiver = 492;

    static readonly SKColor water = Mix(Lake, Sky, 0.45f), deep = Mix(Lake, Sky, 0.25f), grass = Mix(Meadow, Mint, 0.25f), sand = Mix(Sand, Linen, 0.3f);

    public static readonly Picture
        Water = Pen.Draw(pen => pen.Mark(Shape.Box(-645, -365, 1290, 730, 0), water)),
        Ripples = Pen.Draw(DrawRipples),
        Banks = Pen.Draw(pen =>
        {
            DrawBank(pen);
            pen.At(0, 0, 1, () => DrawBank(pen), flip: true);
        }),
        /// <summary>High above the water, so close that they glide past faster.</summary>
        PalmCrowns = Pen.Draw(pen =>
        {
            pen.At(-752, -250, 0.46f, () => Front.PalmCrown.Draw(pen));
            pen.At(752, 90, 0.46f, () => Front.PalmCrown.Draw(pen, atRight: true));
        }),
        PalaceSteps = Pen.Draw(DrawPalaceSteps),
        LeftSandbank = Pen.Draw(DrawSandbank),
        RightSandbank = Pen.Draw(pen => pen.At(0, 0, 1, () => DrawSandbank(pen), flip: true)),
        Basket = Pen.Draw(pen => DrawBasket(pen, Mood.Asleep)),
        LaughingBasket = Pen.Draw(pen => DrawBasket(pen, Mood.Laugh)),
        CryingBasket = Pen.Draw(pen => DrawBasket(pen, Mood.Sad)),
        BasketOnLand = Pen.Draw(pen => DrawBasket(pen, Mood.Happy, floats: false)),
        /// <summary>Half of it is black with tar already.</summary>
        TarredBasket = Pen.Draw(pen =>
        {
            DrawBasket(pen, baby: null, floats: false);
            pen.Mark(Shape.Svg($"M-57 -4C-40 4 -20 9 4 9C8 14 0 20 6 28C-2 26 -8 32 -6 37C-30 36 -50 30 -55 14Z"), Mix(Night, Cocoa, 0.6f));
            foreach (float x in new[] { -40f, -18 }) pen.Stroke(Shape.Curve(x, 8, x + 3, 14, x + 2, 22), Clear(Milk, 0.5f), 4);
        }),
        Reeds = Pen.Draw(pen => DrawReeds(pen, 0, 0)),
        Shore = Pen.Draw(pen =>
        {
            SKPath land = Shape.Svg($"M-660 130C-460 110 -220 130 -110 200S40 300 160 380H-660Z");
            pen.Mark(land.Move(16, -14), Mix(deep, Milk, 0.35f));
            pen.Mark(land, sand);
            pen.Mark(land.Move(-40, 16), grass);
            foreach (var (x, y, size) in new[] { (-560f, 210f, 1.3f), (-330, 330, 1.2f), (-130, 290, 1.1f) }) pen.At(x, y, size, () => Growth.Tuft(pen, Olive));
        }),
        Crocodile = Bathing(Animals.Crocodile with { Temper = Temper.Asleep }, 0.95f, 34, wide: 132),
        Hippo = Bathing(Animals.Hippo with { Temper = Temper.Sly }, 0.78f, 40), KindHippo = Bathing(Animals.Hippo, 0.78f, 40),
        Duck = Bathing(Animals.Duck, 0.95f, 14),
        LilyPad = Pen.Draw(pen => pen.Fill(Pad(58), Olive, 5)),
        Rock = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 12, 84, 20), Clear(Milk, 0.4f));
            pen.At(-16, 12, 1, () => Things.Rock(pen));
            pen.At(38, 16, 0.6f, () => Things.Rock(pen));
            pen.Stroke(Shape.Arc(-74, 8, 0, 28, 74, 8), Clear(Milk, 0.75f), 5);
        }),
        Log = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 16, 92, 20), Clear(Milk, 0.35f));
            pen.Fill(Shape.Box(-82, -20, 164, 40, 20), Clay, 7);
            pen.Fill(Shape.Oval(68, 0, 14, 19), Sand, 3);
            pen.Stroke(Shape.Oval(68, 0, 6, 9), Clay, 3.4f);
            pen.Stroke(Shape.Svg($"M-60 -4H-20M-6 6H34"), Chestnut, 3.6f);
        }),
        Lotus = Pen.Draw(DrawLotus),
        Petal = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 8, 13), Mix(Rose, Milk, 0.35f))),
        SmallHeart = Pen.Draw(pen => pen.Mark(Shape.Heart(0, 0, 15), Pomegranate)),
        GameIcon = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 30, 104, 46), water);
            pen.Mark(Shape.Oval(-8, 26, 80, 30), Mix(water, Milk, 0.3f));
            pen.At(0, 14, 1.15f, () => DrawBasket(pen, Mood.Asleep));
        });

    /// <summary>An animal that stands in the water up to some height over its feet.</summary>
    static Picture Bathing(Animal animal, float size, float depth, float wide = 84) => Pen.Draw(pen =>
    {
        pen.Mark(Shape.Oval(0, 8, wide * size, 17), Clear(Milk, 0.4f));
        pen.Inside(Shape.Box(-300, -400, 600, 408, 0), () => pen.At(0, depth, size, () => animal.Draw(pen)));
        pen.Stroke(Shape.Arc(-(wide - 14) * size, 6, 0, 26, (wide - 14) * size, 6), Clear(Milk, 0.75f), 5);
    });

    static void DrawBasket(Pen pen, Mood? baby, bool floats = true)
    {
        if (floats) pen.Mark(Shape.Oval(0, 30, 70, 18), Clear(Milk, 0.45f));
        pen.Piece(() => pen.Fill(Shape.Blob(-58, -8, -52, 26, 0, 38, 52, 26, 58, -8, 0, -18), Clay, 9));
        SKPath weave = Shape.Blob(-58, -8, -52, 26, 0, 38, 52, 26, 58, -8, 0, -18);
        for (int i = -3; i <= 3; i++) pen.Stroke(Shape.Curve(i * 17, -14, i * 16, 10, i * 14, 36), Brick, 3.6f, weave);
        pen.Stroke(Shape.Curve(-56, 8, 0, 20, 56, 8), Brick, 3.6f, weave);
        pen.Fill(Shape.Oval(0, -9, 58, 17), Chestnut, 0);
        if (baby is not Mood mood) return;
        pen.Piece(() => pen.Fill(Shape.Blob(-44, -8, -20, -26, 18, -24, 46, -8, 20, 6, -20, 6), Apricot, 6));
        pen.At(-18, -26, 0.62f, () => (Cast.BabyMoses with { Mood = mood }).DrawPortrait(pen));
    }

    static SKPath Pad(float radius) => Shape.Svg($"M0 6L{radius} -{radius * 0.16f}A{radius} {radius * 0.42f} 0 1 1 {radius * 0.6f} -{radius * 0.34f}Z");

    static void DrawLotus(Pen pen)
    {
        pen.Line = 4;
        foreach (float size in new[] { 84f, 68 }) pen.Mark(Shape.Oval(0, -20, size, size), Clear(Mix(Sun, Milk, 0.6f), 0.32f));       // a gift shines
        pen.Fill(Pad(50).Move(0, 12), Meadow, 5);
        foreach (var (angle, colour) in new[] { (-58f, Rose), (58f, Rose), (-30f, Mix(Rose, Milk, 0.35f)), (30f, Mix(Rose, Milk, 0.35f)), (0f, Mix(Rose, Milk, 0.65f)) })
            pen.At(0, 8, 1, () => pen.Fill(Shape.Svg($"M0 0C-18 -14 -15 -38 0 -52C15 -38 18 -14 0 0Z"), colour, 4), angle);
        pen.At(0, -58, 0.5f, () => pen.Fill(Shape.Heart(0, 0, 25), Pomegranate, 5));
    }

    /// <summary>Fish and broad waves below it, light strokes and leaves on it, the same at the upper and the lower edge.</summary>
    static void DrawRipples(Pen pen)
    {
        foreach (var (x, y, width) in new[] { (-200f, -250f, 210f), (190, -130, 240), (-110, 10, 230), (230, 150, 200), (-220, 270, 190) })
            pen.Mark(Shape.Blob(x - width, y, x - width * 0.4f, y - 26, x + width * 0.3f, y - 12,
                x + width, y + 4, x + width * 0.4f, y + 26, x - width * 0.3f, y + 16), Clear(Mix(Sky, Milk, 0.3f), 0.2f));
        foreach (var (x, y, size, turn, fish) in new (float, float, float, float, Animal)[]
            {
                (-210, -170, 0.8f, -20, Animals.OrangeFish), (-120, -120, 0.55f, -12, Animals.YellowFish), (-190, -80, 0.55f, -26, Animals.YellowFish),
                (250, 20, 0.8f, 16, Animals.BlueFish), (150, 70, 0.55f, 8, Animals.YellowFish), (-250, 190, 0.6f, 12, Animals.BlueFish),
                (60, 250, 0.75f, -14, Animals.OrangeFish),
            })
            pen.At(x, y, size, () => fish.Draw(pen), turn);
        pen.Mark(Shape.Box(-645, -361, 1290, 722, 0), Clear(water, 0.62f));                                            // they swim deep
        foreach (var (x, y, size) in new[] { (-404f, -40f, 0.7f), (-440, 0, 0.5f), (410, 270, 0.7f), (436, -290, 0.55f), (-396, 300, 0.55f) })
            pen.At(x, y, size, () => pen.Mark(Pad(58), Mix(Olive, Meadow, 0.5f)));
        foreach (var (x, y) in new[] { (-90f, -80f), (120, -120), (320, 180), (-340, 20), (10, 150), (-150, 330), (260, -320), (-30, -330) })
            pen.Mark(Shape.Star(x, y, 18, 0.26f, 4), Clear(Milk, 0.85f));
        foreach (var (x, y, width) in new[] { (-260f, -300f, 60f), (-60, -240, 44), (180, -190, 66), (300, -60, 40), (-330, -90, 48), (20, -40, 58),
            (-170, 90, 62), (240, 110, 50), (-20, 200, 46), (-300, 260, 56), (160, 290, 62) })
            pen.Stroke(Shape.Curve(x - width, y, x - width / 3, y - 7, x + width / 3, y + 5, x + width, y), Clear(Milk, 0.5f), 6);
    }

    /// <summary>The right one: a wavy edge of sand, grass, reeds and palms.</summary>
    static void DrawBank(Pen pen)
    {
        SKPath Land(float inner) => Shape.Build(b =>
        {
            b.MoveTo(660, -TileHeight / 2 - 1);
            for (int i = 0; i <= 36; i++)
            {
                float y = i * TileHeight / 36 - TileHeight / 2, turn = i * MathF.Tau / 36;
                b.LineTo(HalfRiver + inner + 16 * MathF.Sin(turn) + 9 * MathF.Sin(2 * turn + 1), y + (i == 36 ? 1 : i == 0 ? -1 : 0));
            }
            b.LineTo(660, TileHeight / 2 + 1);
            b.Close();
        });
        pen.Mark(Land(-74), Mix(water, Mix(Sky, Milk, 0.2f), 0.3f));
        PalmShadow(pen, 400, 40);
        pen.Mark(Land(-12), Mix(deep, Milk, 0.35f));
        pen.Mark(Land(0), sand);
        pen.Mark(Land(34), grass);
        pen.Mark(Land(64), Mix(grass, Meadow, 0.6f));
        void Grow(float x, float y, float size, Action<Pen, SKColor> plant, SKColor colour) => pen.At(x, y, size, () => plant(pen, colour));
        Grow(600, -120, 1.1f, Growth.Palm, Mix(Olive, Meadow, 0.4f));
        Grow(622, 190, 1, Growth.Palm, Mix(Olive, Meadow, 0.2f));
        Grow(590, 60, 0.8f, Growth.Bush, Olive);
        foreach (var (x, y, size) in new[] { (560f, -260f, 1.1f), (600, 20, 0.9f), (560, 240, 1.1f) }) Grow(x, y, size, Growth.Tuft, Olive);
        Grow(580, 330, 0.9f, Growth.Flower, Coral);
        Grow(574, -40, 0.9f, Growth.Flower, Lilac);
        foreach (var (x, y) in new[] { (502f, -160f), (518, 20), (498, 250) }) DrawReeds(pen, x, y);
    }

    /// <summary>The noon sun lays it across the water.</summary>
    static void PalmShadow(Pen pen, float x, float y) => pen.At(x, y, 1, () =>
    {
        SKPath shade = Shape.Tube(Shape.Curve(0, 0, 70, 10, 160, 0), 18);
        for (int i = 0; i < 7; i++)
        {
            var (high, wide) = MathF.SinCos(i * MathF.Tau / 7 + 0.3f);
            shade = shade.Plus(Shape.Limb(0, 0, wide * 60, high * 34 - 8, wide * 118, high * 66, 26, 4));
        }
        pen.Mark(shade, Clear(Denim, 0.2f));
    });

    /// <summary>Marble steps that lead down into the water from the right, between two palms in jars.</summary>
    static void DrawPalaceSteps(Pen pen)
    {
        SKColor marble = Mix(Milk, Linen, 0.5f);
        pen.Mark(Shape.Box(-206, -150, 420, 320, 20), Clear(Milk, 0.4f));
        for (int i = 0; i < 5; i++) pen.Fill(Shape.Box(i * 44 - 190, -140, 420, 290, 12), Mix(marble, Sand, 0.5f - i * 0.1f), 7);
        foreach (float y in new[] { -86f, 156f }) pen.At(-96, y, 1, () => Growth.Palm(pen, Mix(Olive, Meadow, 0.5f)));
        foreach (float y in new[] { -86f, 156f }) pen.At(-96, y + 34, 0.5f, () => Things.Jar(pen, Coral));
    }

    static void DrawReeds(Pen pen, float x, float y) => pen.At(x, y, 1, () =>
    {
        foreach (var (dx, height, lean) in new[] { (-14f, 62f, -6f), (0, 84, 2), (13, 58, 8) })
        {
            pen.Stroke(Shape.Curve(dx, 0, dx + lean / 2, -height / 2, dx + lean, -height), Cypress, 5);
            pen.Mark(Shape.Oval(dx + lean, -height, 6, 15), Clay);
        }
    });

    /// <summary>Reaches from the left bank into the river.</summary>
    static void DrawSandbank(Pen pen)
    {
        SKPath bar = Shape.Blob(-260, -90, -60, -96, 90, -62, 150, 0, 90, 66, -60, 96, -260, 92);
        pen.Mark(bar.Move(0, 14), Clear(Milk, 0.45f));
        pen.Piece(() => pen.Fill(bar, Sand, 9));
        pen.Mark(Shape.Blob(-240, -50, -80, -52, 10, -20, -20, 30, -130, 50, -240, 46), Mix(Sand, Meadow, 0.55f), bar);
        DrawReeds(pen, -40, 20);
        pen.At(-140, 16, 1.2f, () => Growth.Tuft(pen, Olive));
        foreach (var (x, y) in new[] { (60f, -20f), (84, 18), (40, 40) }) pen.Mark(Shape.Oval(x, y, 9, 6), Mix(Clay, Sand, 0.4f));
    }
}
