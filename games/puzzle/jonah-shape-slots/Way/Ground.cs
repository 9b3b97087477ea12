namespace Kelmo.Games.JonasFormas;

/// <summary>The places on Jonah's way: the harbour of Joppa early in the morning, its quay, the ground of the sea, and the beach before Nineveh.</summary>
static class Ground
{
    /// <summary>Where the ground begins, and the counter on which the arrows lie; both from the upper edge.</summary>
    const float Shore = 236, Counter = 574;

    static readonly SKColor stone = Mix(Linen, Rose, 0.3f), planks = Mix(Clay, Linen, 0.3f), dark = Mix(Night, Denim, 0.45f);

    public static readonly Picture[] All = [Land.Wide(land => Harbour(land, 0)), Land.Wide(land => Harbour(land, 1)), Land.Wide(DeepSea), Land.Wide(Beach)];

    const float DriftSpeed = 9, DriftAt = 274, DriftHigh = 170;

    static readonly Picture
        clouds = Land.Strip(land => land.Clouds(Mix(Rose, Milk, 0.55f), (210, 96, 0.8f), (560, 70, 0.6f), (980, 92, 0.75f)), 1280, DriftHigh),
        shoal = Land.Strip(land =>
        {
            foreach (var (x, y, size) in new[] { (200f, 60f, 0.3f), (262f, 84f, 0.24f), (300f, 48f, 0.26f), (900f, 90f, 0.3f), (950f, 66f, 0.22f) })
                land.Pen.At(x, y, size, () => Ui.Silhouette(Animals.OrangeFish.Standing, Mix(Sky, dark, 0.35f)).Draw(land.Pen.Canvas));
        }, 1280, DriftHigh);

    /// <summary>The place, and over it slow clouds or a shoal of fish.</summary>
    public static SceneObject Build(int level)
    {
        Picture drift = level == HJ2_LevelSettings.Sea ? shoal : clouds;
        return new SceneObject("Ground")
        {
            new Prop(All[level]),
            new SceneObject("Drift", at: (0, DriftAt)) { new EndlessRow(1280) { Speed = DriftSpeed }, new Prop(drift), new Prop(drift, at: (-1280, 0)) },
        };
    }

    static void Harbour(Land land, int place)
    {
        Morning(land);
        land.Hill(Mix(Lilac, Rose, 0.45f), 196, 170, 190, 204, 190, 176, 190);
        for (int i = 0; i < 6; i++)
            land.Put(pen => Buildings.House(pen, i % 2 == 0 ? Mix(Milk, Rose, 0.25f) : Mix(Linen, Apricot, 0.2f), Mix(Coral, Rose, 0.3f)), ((place == 0 ? 330 : 560) + i * 58, 206 - i % 2 * 6, 0.7f));
        land.Water(200, Mix(Rose, Milk, 0.4f), Mix(Lilac, Sky, 0.5f), Mix(Sky, Lake, 0.35f));
        land.Put(Buildings.Sail, Mix(Clay, Rose, 0.3f), place == 0 ? [(760, 236, 0.9f), (900, 226, -0.7f)] : [(250, 236, 0.9f), (440, 226, -0.6f), (960, 230, 0.7f)]);
        Floor(land, stone);
        land.Put(Buildings.Stall, place == 0 ? Coral : Lake, place == 0 ? [(640, 290, 1), (150, 470, 0.9f)] : [(180, 320, 1), (640, 290, 0.9f)]);
        SKColor crate = Mix(Clay, Sand, 0.3f);
        foreach (var (x, y, size) in place == 0 ? new[] { (520f, 376f, 0.62f), (580f, 386f, 0.5f), (1010f, 440f, 0.7f) } : [(240f, 400f, 0.5f), (1000f, 330f, 0.72f), (1060f, 352f, 0.5f)])
            land.Pen.At(x, y, size, () => Things.Crate(land.Pen));
        land.Put(pen => Furniture.Barrel(pen, crate), (place == 0 ? 940 : 520, 452, 0.8f));
        Ship(land.Pen, wayEnd: place == 0 ? 284 : 470);
        End(land);
    }

    /// <summary>A ship lies on the ground of the sea, and somebody has left the light on.</summary>
    static void DeepSea(Land land)
    {
        land.Backdrop(Mix(Denim, Lake, 0.4f), Mix(Denim, Night, 0.35f), Mix(Denim, Night, 0.6f), dark);
        land.Hill(Mix(dark, Lake, 0.25f), 250, 190, 230, 280, 250, 190, 220);
        land.Put(Growth.Reef, Mix(Plum, dark, 0.4f), (60, 350, 1.1f), (1240, 330, -1));
        land.Pen.At(820, 300, 1, () =>
        {
            Pen pen = land.Pen;
            pen.Mark(Shape.Box(10, -250, 16, 180, 5), Mix(Chestnut, dark, 0.5f));
            pen.Mark(Shape.Round(4, 26, -236, 120, -190, 26, -130), Mix(Linen, dark, 0.6f));
            pen.Mark(Shape.Svg($"M-230 -90Q-180 -60 -120 -66H190Q240 -70 270 -120Q262 30 150 44H-110Q-210 30 -230 -90Z"), Mix(Chestnut, dark, 0.42f));
            for (int i = 0; i < 2; i++)
                pen.Stroke(Shape.Curve(-214 + i * 14, -44 + i * 34, 0, -30 + i * 34, 240 - i * 20, -48 + i * 34), Mix(Chestnut, dark, 0.62f), 5);
            foreach (float x in new[] { -130f, -60f, 10f, 80f, 150f })
            {
                pen.Glow(x, -26, 46, Clear(Sun, 0.7f));
                pen.Mark(Shape.Oval(x, -26, 15, 15), Mix(Sun, Milk, 0.25f));
            }
        }, 9);
        land.Hill(Mix(dark, Lake, 0.18f), 330, 322, 338, 326, 336, 324, 332);
        land.Put(Growth.Seaweed, Mix(Cypress, dark, 0.3f), (40, 460, 1.2f), (600, 352, 0.8f), (1130, 380, 1), (420, 470, 0.7f));
        land.Put(Growth.Reef, Mix(Coral, dark, 0.35f), (730, 480, 0.7f), (1230, 470, -0.9f));
        foreach (var (x, y, size) in new[] { (560f, 130f, 9f), (576f, 96f, 6f), (180f, 190f, 8f), (1140f, 160f, 9f), (1150f, 120f, 6f) })
            land.Pen.Mark(Shape.Oval(x, y, size, size), Clear(Sky, 0.45f));
        End(land);
    }

    static void Beach(Land land)
    {
        Morning(land);
        land.Hill(Mix(Lilac, Rose, 0.4f), 190, 150, 180, 200, 180, 150, 160);
        SKColor wall = Mix(Denim, Lilac, 0.55f);
        land.Put(pen => Buildings.Wall(pen, wall, 460), (900, 250, 0.9f));
        land.Put(Buildings.Tower, wall, (700, 250, 1.1f), (1100, 250, 1.1f), (800, 244, 0.9f), (1000, 244, 0.9f));
        land.Put(Buildings.Gate, Mix(wall, Plum, 0.12f), (900, 252, 0.9f));
        Floor(land, Mix(Sand, Apricot, 0.2f));
        land.Put(Growth.Palm, Mix(Cypress, Olive, 0.5f), (90, 250, 1), (1230, 330, -1.3f), (420, 262, 0.8f));
        land.Pen.Mark(Shape.Blob(-40, 380, 60, 392, 110, 430, 90, 480, -40, 490), Mix(Sky, Lake, 0.35f));
        land.Stones(Mix(Sand, Clay, 0.35f), (330, 440, 1), (760, 452, 1.1f), (1010, 420, 0.9f), (560, 300, 0.8f));
        End(land);
    }

    static void Morning(Land land)
    {
        land.Sky(Mix(Lilac, Sky, 0.45f), Mix(Rose, Lilac, 0.25f), Mix(Rose, Milk, 0.35f), Mix(Apricot, Milk, 0.5f));
        land.Sun(960, 120, 42, Mix(Sun, Milk, 0.4f));
    }

    static void Floor(Land land, SKColor colour)
    {
        land.Pen.Gradient(Shape.Box(-10, Shore, 1300, 300, 0), Shore, 500, Mix(colour, Milk, 0.35f), colour);
        land.Pen.Mark(Shape.Box(-10, Shore - 6, 1300, 12, 5), Mix(colour, Plum, 0.25f));
        for (int i = 0; i < 14; i++)
            land.Pen.Mark(Shape.Box(i * 97 - 30 + i % 2 * 24, Shore + 30 + i * 53 % 180, 58, 15, 7), Clear(Mix(colour, Plum, 0.4f), 0.2f));
    }

    /// <summary>The ship waits at the right, a sailor looks out, and a plank leads up from where Jonah's way ends.</summary>
    static void Ship(Pen pen, float wayEnd)
    {
        const float X = 1120, Y = 250;
        pen.At(X, Y, 1.12f, () => Things.Ship(pen));
        SKPath window = Shape.Oval(X, Y - 48, 27, 27);
        pen.Fill(window, Mix(Night, Cocoa, 0.4f), 5);
        pen.Inside(window, () => pen.At(X, Y - 43, 0.47f, () => Cast.Sailor.DrawPortrait(pen)));
        pen.Stroke(window, Sun, 6);
        pen.Fill(Shape.Box(X - 14, Y - 14, 68, wayEnd - Y + 14, 6), Mix(Clay, Sand, 0.3f), 5);
        for (float y = Y; y < wayEnd - 14; y += 22) pen.Mark(Shape.Box(X - 4, y, 48, 5, 2), Mix(Clay, Chestnut, 0.4f));
    }

    static void End(Land land)
    {
        land.Pen.Mark(Shape.Box(-10, Counter - 8, 1300, 14, 4), Clear(Plum, 0.25f));
        for (int i = 0; i < 2; i++)
            land.Pen.Gradient(Shape.Box(-10, Counter + i * 126, 1300, 126, 0), Counter + i * 126, Counter + 126 + i * 126, Mix(planks, Milk, 0.2f), planks);
        foreach (float y in new[] { Counter, Counter + 126 }) land.Pen.Mark(Shape.Box(-10, y, 1300, 6, 0), Mix(planks, Chestnut, 0.5f));
        foreach (float x in new[] { 190f, 700f, 1120f }) land.Pen.Mark(Shape.Box(x, Counter + 6, 5, 120, 0), Mix(planks, Chestnut, 0.35f));
        land.Grain(0.8f);
    }
}
