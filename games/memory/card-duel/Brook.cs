namespace Kelmo.Games.DaveDozeza2;

/// <summary>The brook in the valley of Elah on a fine day. The two stand on its bank, and the stones lie in the water before them.</summary>
static class Brook
{
    public const float DavidsSize = 1.4f, GoliathsSize = 1.7f;

    /// <summary>Their feet; where the stones come from, and where it is seen how many are missing.</summary>
    public static readonly Vector2 David = new(-330, -88), Goliath = new(478, -88), Source = new(-760, -220), Picks = new(-40, 186);

    /// <summary>Goliath holds it before him.</summary>
    public static readonly Vector2 Shield = new(268, 26);

    /// <summary>Of all stones.</summary>
    public static readonly Vector2 Middle = new(0, -218);

    /// <summary>Of all stones together, and of one.</summary>
    public static readonly Vector2 Room = new(1200, 272);

    static readonly Vector2 stone = new(168, 134);

    const float Bank = 448;

    public static readonly Picture Valley = Land.Wide(Draw);

    static readonly Picture
        pool = Pen.Draw(pen => pen.Glow(0, 0, 420, Clear(Mix(Sky, Milk, 0.4f), 0.5f))),
        glint = Pen.Draw(pen => pen.Stroke(Shape.Curve(-60, 0, -30, -5, 0, 0, 30, 5, 60, 0), Clear(Milk, 0.5f), 5));

    /// <summary>Places for so many stones, as large as the room allows.</summary>
    public static (Vector2[] Places, float Size) Lay(int count)
    {
        (Vector2[] places, float size) = CardRows.Lay(count, stone, Room);
        return ([.. places.Select((place, i) => place + Middle + new Vector2(0, i % 2 * 10 - 5))], size);
    }

    public static SceneObject View() => new("Brook") { new Prop(Valley), Enumerable.Range(0, 9).Select(Glint) };

    /// <summary>Calmer, lighter water where the stones lie.</summary>
    public static SceneObject Pool()
    {
        var it = new Prop(pool, at: Middle, name: "Pool");
        it.Alpha = 0;
        return it;
    }

    /// <summary>David's own: they have come along.</summary>
    public static SceneObject Sheep() => new("Flock")
    {
        new SceneObject("Sheep", at: (-566, -66), scale: 0.95f) { new AnimalView(Animals.Sheep) },
        new SceneObject("Lamb", at: (-470, -84)) { new AnimalView(Animals.Lamb) },
    };

    /// <summary>Light on the water that the stream takes along.</summary>
    static SceneObject Glint(int number)
    {
        float y = -120 - number * 71 % 230;
        return new Prop(glint, name: "Glint")
        {
            new TweenPlayer("Drift", 11, (it, t) =>
            {
                float along = (t + number / 9f) % 1;
                it.Position = new Vector2(1400 * along - 700, y);
                it.Alpha = MathF.Sin(along * MathF.PI);
            }, Ease.Linear) { PlaysWhenShown = true, Again = true },
        };
    }

    static void Draw(Land land)
    {
        Pen pen = land.Pen;
        land.DaySky();
        land.Sun(120, 190, 50);
        land.Clouds(Milk, (470, 130, 0.8f), (760, 90, 1), (1000, 170, 0.7f));
        land.Hill(Mix(Lilac, Sky, 0.35f), 270, 236, 262, 230, 258, 226, 262);
        land.Hill(Mix(Mint, Meadow, 0.3f), 290, 262, 284, 300, 296, 262, 276);
        land.Put(Buildings.Tent, Mix(Coral, Linen, 0.15f), (410, 306, 0.85f), (500, 308, 0.65f));
        land.Put(Buildings.Tent, Mix(Lake, Linen, 0.2f), (690, 306, 0.75f), (770, 304, 0.6f));
        pen.Gradient(land.Ridge(302, 296, 304, 298, 304, 298, 302), 296, Bank, Mix(Meadow, Mint, 0.35f), Mix(Meadow, Olive, 0.1f));
        land.Put(Growth.Tree, Olive, (60, 330, 0.9f));
        foreach (var (x, y, colour) in new[] { (480f, 420f, Sun), (530f, 404f, Coral), (590f, 426f, Rose), (700f, 410f, Sun), (40f, 430f, Milk), (1240f, 426f, Coral) })
            pen.At(x, y, 0.5f, () => Things.Flower(pen, colour));
        pen.Mark(Shape.Box(-10, Bank - 8, 1300, 26, 10), Mix(Sand, Sun, 0.2f));
        pen.Gradient(Shape.Svg($"M-10 {Bank + 12}Q320 {Bank - 2} 640 {Bank + 12}T1290 {Bank + 12}V730H-10Z"), Bank, 720, Mix(Sky, Milk, 0.2f), Mix(Sky, Lake, 0.45f), Mix(Lake, Sky, 0.25f));
        land.Grain();
    }
}
