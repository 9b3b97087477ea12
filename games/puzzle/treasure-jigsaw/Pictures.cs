using SkiaSharp;

namespace Kelmo.Games.TesouroCeu;

/// <summary>The chest in its parts, its locks and keys, and the clouds.</summary>
static class Pictures
{
    /// <summary>Half of the chest's width, and the colours of its three locks and their keys.</summary>
    const float Half = 390;

    /// <summary>The left edges of the golden bands: at the corners, and between the locks.</summary>
    static readonly float[] bands = [-386, -152, 104, 338];

    static readonly SKColor[] metals = [Coral, Lake, Olive];

    static readonly SKColor wood = Mix(Clay, Apricot, 0.25f);

    /// <summary>On a floor of clouds, open to the sky; the hour gives it its light.</summary>
    public static readonly Picture Hall = Land.Wide(land =>
    {
        land.DaySky();
        land.Sun(905, 120, 50);
        land.Rays(640, 560, 900, 200, 340, 9);
        land.Clouds(Clear(Milk, 0.75f), (330, 150, 0.9f), (640, 90, 0.7f), (1060, 230, 0.8f));
        land.Clouds(Milk, (60, 420, 1.5f), (1230, 430, 1.5f), (90, 600, 2.6f), (440, 640, 2.8f), (800, 630, 2.7f), (1180, 610, 2.9f));
        land.Grain();
    });

    /// <summary>Its upper edge is at 0, and on both sides lies what no longer went in.</summary>
    public static readonly Picture Body = Pen.Draw(pen =>
    {
        pen.Line = 7;
        pen.Piece(() =>
        {
            SKPath front = Shape.Round(22, -Half, 0, Half, 0, Half - 16, 236, 16 - Half, 236);
            pen.Fill(front, wood, 12);
            foreach (float y in new[] { 84f, 160f }) pen.Stroke(Shape.Curve(-Half, y, -130, y + 3, 130, y - 2, Half, y), Mix(wood, Chestnut, 0.45f), 5, front);
            foreach (float x in bands) DrawBand(pen, x, 0, 236, front);
            pen.Inlay(Shape.Box(-Half, 0, 2 * Half, 24, 0), Sun, front, 6);
        });
        foreach (var (x, y, i) in new[] { (-452, 214, 0), (-398, 222, 1), (-424, 184, 2), (412, 222, 3), (462, 212, 4), (436, 182, 5), (-486, 226, 6), (500, 226, 7) })
            DrawTreasure(pen, x, y, i);
    });

    /// <summary>Its lower edge is at 0.</summary>
    public static readonly Picture Lid = Pen.Draw(pen =>
    {
        pen.Line = 7;
        pen.Piece(() =>
        {
            SKPath lid = Shape.Svg($"M-402 0V-52C-398 -140 -330 -186 -236 -186H236C330 -186 398 -140 402 -52V0Z");
            pen.Fill(lid, wood, 12);
            foreach (float y in new[] { -62f, -124f }) pen.Stroke(Shape.Curve(-402, y, -130, y - 3, 130, y + 2, 402, y), Mix(wood, Chestnut, 0.45f), 5, lid);
            foreach (float x in bands) DrawBand(pen, x, -186, 186, lid);
            pen.Inlay(Shape.Box(-402, -24, 804, 24, 0), Sun, lid, 6);
            pen.Fill(Shape.Heart(0, -98, 62), Sun, 6);                // where the treasure is, there the heart is too
        });
    });

    /// <summary>The lid seen from within, when it stands open.</summary>
    public static readonly Picture OpenLid = Pen.Draw(pen =>
    {
        pen.Line = 7;
        pen.Fill(Shape.Svg($"M-{Half} 0L-{Half + 24} -100C-{Half + 10} -180 -330 -196 -250 -196H250C330 -196 {Half + 10} -180 {Half + 24} -100L{Half} 0Z"), Sun, 12);
        pen.Mark(Shape.Svg($"M-356 0L-378 -96C-366 -156 -310 -164 -240 -164H240C310 -164 366 -156 378 -96L356 0Z"), Mix(Chestnut, Sun, 0.45f));
    });

    /// <summary>What lies in the chest, seen over its edge.</summary>
    public static readonly Picture Gold = Pen.Draw(pen =>
    {
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 13 - row % 2; i++) DrawTreasure(pen, (i - 6 + row % 2 * 0.5f) * 56, row * 22 - 44 + i * 37 % 11, i * 5 + row * 3);
    });

    /// <summary>Light that rises out of the chest. Its foot is at 0.</summary>
    public static readonly Picture Light = Pen.Draw(pen =>
    {
        pen.Gradient(Shape.Round(4, -Half, 0, -Half - 190, -400, Half + 190, -400, Half, 0), -400, 0, Clear(Sun, 0), Clear(Mix(Sun, Milk, 0.3f), 0.9f));
        for (int i = -4; i <= 4; i++)
            pen.Gradient(Shape.Round(4, i * 80 - 18, 0, i * 140 - 50, -470, i * 140 + 50, -470, i * 80 + 18, 0), -470, 0, Clear(Milk, 0), Clear(Milk, 0.55f));
    });

    /// <summary>It also comes out between lid and body, over both of them.</summary>
    public static readonly Picture Crack = Pen.Draw(pen =>
    {
        const float High = 88;
        SKColor bright = Mix(Sun, Milk, 0.75f);
        pen.Gradient(Shape.Box(-Half, -High, 2 * Half, High, 0), -High, 0, Clear(Sun, 0), Clear(Sun, 0.35f), bright);
        pen.Gradient(Shape.Box(-Half, 0, 2 * Half, High, 0), 0, High, bright, Clear(Sun, 0.35f), Clear(Sun, 0));
    });

    public static readonly Picture Halo = Pen.Draw(pen =>
    {
        for (int ring = 0; ring < 6; ring++) pen.Mark(Shape.Oval(0, 0, 170 - ring * 16, 170 - ring * 16), Clear(Mix(Sun, Milk, 0.35f), 0.2f));
    });

    public static readonly Picture GameIcon = Pen.Draw(pen =>
    {
        pen.At(0, 78, 1.15f, () => Things.TreasureChest(pen));
        pen.At(44, 0, 0.85f, () => Things.Key(pen, Coral), 40);
        pen.Fill(Shape.Box(-92, 28, 74, 66, 7).Plus(Shape.Oval(-10, 61, 15, 15)).Plus(Shape.Oval(-55, 20, 15, 15)), Lake, 6);
    });

    /// <summary>Flies up where a piece sank into the cloud.</summary>
    public static readonly Picture Puff = Pen.Draw(pen =>
    {
        pen.Mark(Shape.Oval(0, 2, 17, 15), Mix(Milk, Lilac, 0.4f));
        pen.Mark(Shape.Oval(0, 0, 16, 14), Milk);
    });

    /// <summary>Half of the screen under clouds, at each hour.</summary>
    public static readonly IReadOnlyDictionary<Daylight, Picture> CloudBank = AtEachHour(colour =>
        Cloud(Mix(colour, colour == Milk ? Sky : Lilac, 0.5f), 860, 780, (-260, -190, 2), (60, -240, 1.3f), (-80, 20, 1.7f), (90, 130, 1.1f), (-250, 250, 1.6f), (30, 300, 1.6f)));

    /// <summary>Here the loose pieces lie.</summary>
    public static readonly IReadOnlyDictionary<Daylight, Picture> CloudTable = AtEachHour(colour => Cloud(colour, 350, 340));

    /// <summary>The picture is put together in it.</summary>
    public static readonly Picture Frame = Pen.Draw(pen =>
        DrawFrame(pen, SKRect.Create(-StoryPicture.Size.X / 2, -StoryPicture.Size.Y / 2, StoryPicture.Size.X, StoryPicture.Size.Y)));

    /// <summary>A padlock 160 wide, hanging from 0.</summary>
    public static Picture Padlock(GameStage stage, bool open = false) => Pen.Draw(pen => pen.At(0, 205, 2.1f, () =>
    {
        if (open) pen.At(30, 0, 1, () => pen.Fill(Shape.Tube(Shape.Svg($"M-22 -56V-92A22 22 0 0 1 22 -92V-84"), 11), Heather, 3), 14);
        SKColor metal = metals[(int)stage - 1];
        if (!open) Things.Padlock(pen, metal);
        else
        {
            pen.Fill(Shape.Box(-38, -60, 76, 60, 12), metal, 7);
            pen.Mark(Shape.Oval(0, -36, 8, 8).Plus(Shape.Box(-4, -34, 8, 20, 3)), Cocoa);
        }
    }));

    /// <summary>What shines out through the keyhole of the lock whose turn it is.</summary>
    public static readonly Picture Keyhole = Pen.Draw(pen => pen.At(0, 205, 2.1f, () =>
    {
        SKColor bright = Mix(Sun, Milk, 0.55f);
        pen.Gradient(Shape.Round(2, -6, -40, 6, -40, 46, 44, -46, 44), -40, 44, Clear(bright, 0.85f), Clear(Sun, 0));
        for (int ring = 4; ring > 0; ring--) pen.Mark(Shape.Oval(0, -30, 6 + ring * 4, 8 + ring * 5), Clear(bright, 0.22f));
        pen.Mark(Shape.Oval(0, -36, 8, 8).Plus(Shape.Box(-4, -34, 8, 20, 3)), Mix(bright, Milk, 0.5f));
    }));

    /// <summary>Calm ground for the words about the key.</summary>
    public static readonly Picture Banner = Pen.Draw(pen =>
    {
        pen.Line = 6;
        pen.Fill(Shape.Box(-372, -50, 744, 100, 50), Olive, 8);
    });

    /// <summary>The key to it, hanging from 0.</summary>
    public static Picture KeyTo(GameStage stage) => Pen.Draw(pen => pen.At(0, 204, 2.15f, () => Things.Key(pen, metals[(int)stage - 1])));

    /// <summary>Where a lock hung, one can look in: there shines what the child has put together.</summary>
    public static Picture Hatch(Picture story) => Pen.Draw(pen =>
    {
        const float Radius = 92;
        pen.Line = 6;
        pen.Fill(Shape.Oval(0, 0, Radius + 14, Radius + 14), Sun, 7);
        SKPath hole = Shape.Oval(0, 0, Radius, Radius);
        pen.Inside(hole, () => pen.At(0, 0, 2.15f * Radius / StoryPicture.Size.Y, () => story.Draw(pen.Canvas)));
        pen.Stroke(hole, Clear(Cocoa, 0.4f), 5);
    });

    /// <summary>A picture that is whole.</summary>
    public static Picture Framed(Picture story) => Pen.Draw(pen =>
    {
        SKRect room = story.Bounds;
        DrawFrame(pen, room);
        story.Draw(pen.Canvas);
        pen.Stroke(Shape.Box(room.Left, room.Top, room.Width, room.Height, 2), Clear(Cocoa, 0.4f), 4);
    });

    /// <summary>The picture in so many pieces, a little apart: to choose how many.</summary>
    public static Picture InPieces(Picture story, int side)
    {
        const float Gap = 54;
        float apart = 1 + Gap * (side - 1) / StoryPicture.Size.Y;
        SKRect[] places = PictureParts.Places(story, side, side);
        Picture[] pieces = KnobbedParts.Cut(story, side, side);
        Vector2 room = StoryPicture.Size * apart;
        return Pen.Draw(pen =>
        {
            for (int i = 0; i < pieces.Length; i++) pen.At(places[i].MidX * apart, places[i].MidY * apart, 1, () => pieces[i].Draw(pen.Canvas));
        }, SKRect.Create(-room.X / 2, -room.Y / 2, room.X, room.Y));
    }

    static void DrawFrame(Pen pen, SKRect room)
    {
        pen.Line = 6;
        pen.Fill(Shape.Box(room.Left - 16, room.Top - 16, room.Width + 32, room.Height + 32, 18), Sun, 7);
    }

    static Dictionary<Daylight, Picture> AtEachHour(Func<SKColor, Picture> draw) => Enum.GetValues<Daylight>().ToDictionary(hour => hour, hour => draw(hour switch
    {
        Daylight.Dawn => Mix(Rose, Milk, 0.62f),
        Daylight.Evening => Mix(Mix(Coral, Lilac, 0.5f), Milk, 0.5f),
        _ => Milk,
    }));

    static void DrawBand(Pen pen, float x, float top, float height, SKPath within)
    {
        pen.Inlay(Shape.Box(x, top, 48, height, 0), Mix(Sun, Straw, 0.4f), within, 6);
        for (float y = top + 48; y < top + height - 20; y += 58) pen.Mark(Shape.Oval(x + 24, y, 7, 7), Mix(Straw, Chestnut, 0.4f));
    }

    /// <summary>A coin, or now and then a jewel.</summary>
    static void DrawTreasure(Pen pen, float x, float y, int number) => pen.At(x, y, 0.9f, () =>
    {
        if (number % 4 == 2) pen.Fill(Shape.Round(5, -26, -8, -13, -26, 13, -26, 26, -8, 0, 26), metals[number / 4 % 3], 6);
        else Things.Coin(pen);
    }, number * 31 % 40 - 20);

    /// <summary>A box with round bumps all along its edge.</summary>
    /// <param name="within">Paler clouds in it: x, y and size.</param>
    static Picture Cloud(SKColor colour, float width, float height, params (float X, float Y, float Size)[] within) => Pen.Draw(pen =>
    {
        const float Apart = 92, Thick = 12;
        foreach (var (shift, tone) in new[] { (Thick, within.Length == 0 ? Mix(colour, Lilac, 0.35f) : colour), (0, colour) })
        {
            var chance = new Random(7);
            pen.Mark(Shape.Box(-width / 2, shift - height / 2, width, height, 60), tone);
            foreach (int side in new[] { -1, 1 })
            {
                for (float along = 0; along < width; along += Apart) Bump(along - width / 2, side * (height / 2 - 18));
                for (float along = 0; along < height; along += Apart) Bump(side * (width / 2 - 18), along - height / 2);
            }

            void Bump(float x, float y)
            {
                float radius = 50 + chance.Next(26);
                pen.Mark(Shape.Oval(x, y + shift, radius * 1.15f, radius), tone);
            }
        }
        foreach (var (x, y, size) in within) pen.At(x, y, size, () => Land.Cloud(pen, Mix(colour, Milk, 0.7f)));
    });
}
