namespace Kelmo.Games.TravessiaDoJordao1;

/// <summary>The camp in the morning. The river streams by behind it, and sinks until its ground lies there.</summary>
sealed class Camp : SceneObject
{
    /// <summary>Where the feet of those stand who stand at the river.</summary>
    public const float Shore = -46;

    const float Width = 1280, Full = 50, Depth = 186;

    /// <summary>The land beyond the river fills the upper part of the screen, the camp the lower one; behind the tents they overlap.</summary>
    const float FarHigh = 440, NearHigh = 450, FarAt = 360 - FarHigh / 2, NearAt = NearHigh / 2 - 360;

    static readonly SKColor sand = Mix(Sand, Sun, 0.15f);

    static readonly Picture far = Land.Sized(Width, FarHigh, land =>
    {
        land.Sky(Sky, Mix(Sky, Milk, 0.5f), Mix(Sun, Milk, 0.6f));
        land.Sun(860, 110, 46, Sun);
        land.Clouds(Milk, (300, 110, 0.9f), (1080, 90, 0.8f));
        land.Hill(Mix(Lilac, Sky, 0.4f), 176, 140, 170, 186, 170, 130, 168);
        land.Put(Growth.Palm, Mix(Cypress, Meadow, 0.4f), (90, 204, 0.8f), (150, 206, -0.6f), (1130, 206, 0.7f), (1196, 204, -0.9f));
        land.Hill(Mix(Meadow, Mint, 0.4f), 196, 190, 198, 200, 194, 190, 198);
        land.Hill(Mix(Sand, Clay, 0.35f), 214, 210, 216, 212, 216, 210, 214);
        land.Stones(Mix(Mushroom, Linen, 0.3f),
            (110, 262, 1), (250, 318, 1.7f), (420, 250, 0.9f), (560, 330, 1.8f), (700, 268, 1.2f), (840, 330, 1.7f), (960, 254, 1), (1090, 318, 1.8f), (1210, 262, 1.1f));
        land.Put(pen => pen.At(0, 0, 0.4f, () => Things.Shell(pen)), (330, 290, 1), (780, 300, 1), (1150, 286, 1));
        land.Grain(0.6f);
    });

    static readonly Picture water = Land.Strip(land =>
    {
        land.Waves(16, 9, 128, Mix(Lake, Sky, 0.35f));
        land.Ripples(30, 190, Clear(Milk, 0.5f), count: 34);
        land.Grain(0.5f);
    }, Width, 230);

    static readonly Picture near = Land.Strip(land =>
    {
        land.Hill(Mix(Meadow, Olive, 0.25f), 108, 114, 108, 102, 108, 114);
        land.Hill(sand, 122, 128, 120, 116, 122, 128);
        land.Put(Buildings.Tent, Mix(Coral, Milk, 0.45f), (24, 206, 2), (1256, 206, 2));
        land.Put(Growth.Tuft, Meadow, (210, 200, 1), (1070, 192, 1), (640, 160, 0.8f));
        land.Stones(Mix(Sand, Clay, 0.4f), (180, 370, 1.1f), (1100, 380, 1.2f));
        land.Grain(0.7f);
    }, Width, NearHigh);

    /// <summary>All of it in one picture, for pages.</summary>
    public static readonly Picture Still = Pen.Draw(pen =>
    {
        pen.At(0, -FarAt, 1, () => far.Draw(pen.Canvas));
        pen.At(0, -Full, 1, () => water.Draw(pen.Canvas));
        pen.At(0, -NearAt, 1, () => near.Draw(pen.Canvas));
    });

    readonly Func<float> sunk;

    float level;

    /// <param name="sunk">From 0, full to the brim, to 1, dry.</param>
    public Camp(Func<float> sunk) : base("Camp", order: -10)
    {
        this.sunk = sunk;
        level = sunk();
        var river = new SceneObject("River") { new Prop(water), new Prop(water, at: (Width, 0)) };
        Add([new Prop(far, at: (0, FarAt)), river, new Prop(near, at: (0, NearAt))]);
        Add(new EachFrame(() =>
        {
            level = Smooth.Towards(level, this.sunk(), Time.Delta * 0.12f);
            river.Position = new Vector2(-(float)(Time.Now * 46 % Width), Full - level * Depth);
        }));
        Add(new SoundWhile(Sounds.Effect("river"), () => level < 0.95f) { Volume = 0.15f });
    }

    public static AudioClip Music => Sounds.Music("desert", new Dress(Shift: -2, Pace: 0.94, Lead: "harp"));

    /// <summary>Two priests have the golden chest on their shoulders, ready to go ahead into the river.</summary>
    public static SceneObject Ark(Place at, float scale = 1) => new("Ark", at, scale, order: -3)
    {
        Priest(-134), Priest(134), new Prop(Pictures.Ark, at: (0, 66), scale: 1.15f),
    };

    static Person Priest(float x) => new(Cast.Priest, at: (x, 0), also: [Gesture.Cheer]);

    public static SceneObject Fire(Place at, float scale = 1) => new("Fire", at, scale, order: -3)
    {
        new Prop(Wood), new SceneObject("Flame", at: (0, 10), scale: 1.1f) { new Flame() },
    };

    static readonly Picture Wood = Pen.Draw(pen =>
    {
        foreach (int side in new[] { -1, 1 }) pen.At(0, 0, 0.62f, () => Things.Log(pen), side * 14);
    });
}
