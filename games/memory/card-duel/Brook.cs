namespace Kelmo.Games.DaveDozeza2;

/// <summary>The brook in the valley of Elah at first sun: the valley lies in blue shade, the armies' ridges are lit.</summary>
static class Brook
{
    public const float DavidsSize = 1.55f, GoliathsSize = 2.2f;

    /// <summary>Their feet; where the stones come from, and where it is seen how many are missing.</summary>
    public static readonly Vector2 David = new(-548, -236), Goliath = new(492, -282), Source = new(-20, 196), Picks = new(-50, 212);

    /// <summary>It leans against Goliath's legs.</summary>
    public static readonly Vector2 Shield = new(462, -256);

    /// <summary>Of all stones.</summary>
    public static readonly Vector2 Middle = new(-84, -104);

    /// <summary>Of all stones together, and of one.</summary>
    public static readonly Vector2 Room = new(716, 480);

    static readonly Vector2 stone = new(168, 134);

    static readonly SKColor grass = Mix(Cypress, Denim, 0.22f), deep = Mix(Lake, Denim, 0.5f);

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

    public static SceneObject Reeds() => new("Reeds") { new Foreground(Front.Reeds, Corner.Left, Daylight.Dawn, size: 0.45f), new Foreground(Front.Reeds, Corner.Right, Daylight.Dawn, size: 0.55f) };

    /// <summary>Light on the water that the stream takes along.</summary>
    static SceneObject Glint(int number)
    {
        float x = number * 197 % 700 - 400, top = 130, way = 480;
        return new Prop(glint, name: "Glint")
        {
            new TweenPlayer("Drift", 9, (it, t) =>
            {
                float down = (t + number / 9f) % 1;
                it.Position = new Vector2(x * (0.35f + 0.75f * down), top - way * down);
                it.Alpha = MathF.Sin(down * MathF.PI);
            }, Ease.Linear) { PlaysWhenShown = true, Again = true },
        };
    }

    static void Draw(Land land)
    {
        land.Sky(Mix(Denim, Sky, 0.4f), Mix(Lilac, Rose, 0.5f), Mix(Apricot, Sun, 0.4f), Mix(Sun, Milk, 0.5f));
        land.Sun(1128, 150, 74);
        land.Clouds(Mix(Rose, Milk, 0.4f), (470, 96, 0.8f), (760, 130, 0.6f));
        land.Hill(Mix(Lilac, Rose, 0.3f), 190, 196, 214, 226, 210, 190, 180);
        land.Hill(Mix(Apricot, Sand, 0.4f), 120, 150, 206, 262, 268, 274, 280);
        land.Put(Buildings.Tent, Mix(Coral, Linen, 0.3f), (60, 142, 0.62f), (176, 166, 0.5f), (270, 192, 0.42f));
        land.Hill(Mix(Apricot, Clay, 0.3f), 280, 276, 268, 262, 210, 160, 130);
        land.Put(Buildings.Tent, Mix(Lake, Linen, 0.35f), (860, 226, 0.42f), (960, 196, 0.5f));
        land.Hill(grass, 266, 272, 276, 280, 278, 272, 266);
        SKPath bank = Shape.Blob(590, 262, 470, 330, 300, 420, 214, 560, 160, 780, 1040, 780, 1000, 560, 930, 420, 790, 330, 680, 262);
        land.Pen.Mark(bank.Move(-12, -6).Plus(bank.Move(12, -6)), Mix(Sand, Lilac, 0.35f));
        land.Pen.Gradient(bank, 262, 720, Mix(Sky, Apricot, 0.35f), Mix(deep, Sky, 0.3f), deep);
        land.Put(Growth.Tuft, Mix(grass, Meadow, 0.4f), (90, 420, 1.4f), (230, 360, 1.1f), (1150, 410, 1.3f), (1010, 350, 1), (40, 560, 1.7f), (130, 660, 1.8f), (1230, 600, 1.8f), (1100, 680, 1.6f), (330, 316, 0.9f), (900, 312, 0.9f));
        land.Put(Furniture.Boulder, Mix(Heather, Denim, 0.25f), (330, 410, 0.5f), (222, 600, 0.6f), (1010, 560, 0.6f));
        land.Grain();
    }
}

/// <summary>Goliath stands in front of the sun: his shadow lies on the whole brook, under the stones, and gets shorter with every hit.</summary>
sealed class GiantsShadow : SceneObject
{
    const float Shortest = 0.3f;

    static readonly Picture shadow = Ui.Silhouette(Pen.Draw(pen =>
    {
        pen.Canvas.Scale(4, 1.9f);
        pen.At(0, 0, 1, () => Cast.Goliath.Draw(pen, Pose.Hold, shadow: false), -90);
    }, new SkiaSharp.SKRect(-1100, -260, 80, 260)), Clear(Night, 0.3f));

    public GiantsShadow() : base("Shadow", Brook.Goliath + new Vector2(0, 70)) => Add(new Image(shadow));

    /// <param name="part">From 1 to 0.</param>
    public void Reach(float part) => this.ScaleTo(new Vector2(float.Lerp(Shortest, 1, part), 1), 1.2f);
}
