namespace Kelmo.Games.RuvivUvuzarovavOzozer;

/// <summary>A garden in the morning, and in it a large tomb in the rock, with light behind the stone that rolls.</summary>
static class Garden
{
    /// <summary>The foot of the tomb's door, on the screen.</summary>
    static readonly Vector2 door = new(352, -206);

    const float Large = 1.72f;

    /// <summary>So far the stone rolls until the tomb is open.</summary>
    const float Way = 150, Radius = 86;

    static readonly SKColor green = Mix(Meadow, Cypress, 0.25f), rock = Mix(Mix(Sand, Clay, 0.35f), Lilac, 0.2f), boulder = Mix(Linen, Sand, 0.35f);

    public static readonly AudioClip Music = Sounds.Music("praise", new Dress(Shift: 5, Pace: 0.92f, Lead: "harp"));

    /// <summary>The garden without its tomb, for small pictures.</summary>
    public static readonly Picture Morning = Land.Wide(land =>
    {
        DrawGround(land);
        land.Grain();
    });

    static readonly Picture
        day = Land.Wide(land =>
        {
            DrawGround(land);
            foreach (var (x, y, colour) in new[] { (60f, 330f, Coral), (110f, 470f, Sun), (50f, 610f, Rose), (700f, 690f, Coral), (1230f, 700f, Sun) })
                land.Pen.At(x, y, 0.75f, () => Things.Flower(land.Pen, colour));
            land.Put(Growth.Lily, Milk, (136, 620, 1.5f), (40, 470, 1.2f), (680, 560, 1.4f));
            land.Grain();
        }),
        wall = Pen.Draw(DrawRock),
        light = Pen.Draw(pen =>
        {
            pen.Gradient(Doorway(66, 170), -170, 0, Mix(Sun, Milk, 0.75f), Mix(Sun, Apricot, 0.2f));
            pen.Glow(0, -90, 190, Clear(Mix(Sun, Milk, 0.4f), 0.5f));
        }),
        stone = Pen.Draw(pen =>
        {
            pen.Line = 6;
            pen.Fill(Shape.Oval(0, 0, Radius, Radius), boulder, 12);
            pen.Stroke(Shape.Oval(0, 0, 56, 56), Mix(boulder, Clay, 0.3f), 7);
            foreach (var (x, y, size) in new[] { (-30f, 38f, 9f), (44, -30, 7), (-52, -26, 6), (14, -12, 10) })
                pen.Mark(Shape.Oval(x, y, size, size * 0.8f), Mix(boulder, Clay, 0.45f));
        }),
        twig = Pen.Draw(DrawTwig);

    /// <param name="progress">From 0, a shut tomb, to 1.</param>
    /// <param name="flowers">On the stone.</param>
    public static SceneObject View(Func<float> progress, SceneObject flowers) => new("Garden")
    {
        new Prop(day),
        new SceneObject("Tomb", at: door, Large)
        {
            Tomb(progress, flowers), new SceneObject("Helper", at: (0, -16)) { new Pushing(Story.Roller, () => Rolled(progress())) },
        },
    };

    /// <summary>In full day, with light in the tomb's door: it shows where the game leads.</summary>
    public static SceneObject Day() => new("Garden") { new Prop(day), new SceneObject("Tomb", at: door, Large) { Tomb(() => 0.6f) } };

    /// <summary>The rock with its door, and the stone before it; its foot is 0.</summary>
    /// <param name="flowers">On the stone.</param>
    public static SceneObject Tomb(Func<float> progress, SceneObject? flowers = null)
    {
        var shine = new Prop(light, name: "Light");
        return new("Rock")
        {
            new Prop(wall),
            shine, new EachFrame(() => shine.Alpha = MathF.Min(1, 0.4f + progress())),
            Inside(),
            new SceneObject("Stone", at: (Rolled(progress()), Radius - 4))
            {
                new Image(stone), flowers ?? new SceneObject("Bare"), new Rolling(() => Rolled(progress()), Radius),
            },
        };
    }

    /// <summary>At first it rolls further: after the first pairs light must be seen in the door.</summary>
    static float Rolled(float progress) => MathF.Pow(progress, 0.65f) * Way;

    /// <summary>Lazarus waits behind the stone; at Easter there is only light.</summary>
    static SceneObject Inside() => new("Inside", at: (0, 84))
    {
        new Clip(132, 168, 60),
        Story.IsEaster ? new SceneObject("Nobody") : new Person(Cast.LazarusInLinen with { Mood = Mood.Laugh }, at: (0, -88), scale: 0.72f, Gesture.Wave),
    };

    /// <summary>Hangs into the picture, close in front of us.</summary>
    public static SceneObject Blossom() => new("Blossom", at: Place.Top(-6, -60)) { new Prop(twig) { new Sway(1.5f, 3.4f) } };

    static SKPath Doorway(float half, float high) => Shape.Svg($"M{-half} 2V{half - high}Q{-half} {-high} 0 {-high}T{half} {half - high}V2Z");

    static void DrawGround(Land land)
    {
        land.Sky(Mix(Sky, Lilac, 0.3f), Mix(Rose, Milk, 0.5f), Mix(Sun, Milk, 0.6f));
        land.Sun(250, 92, 44);
        land.Hill(Mix(Lilac, Sky, 0.4f), 110, 84, 100, 70, 92, 80, 110);
        land.Put(Growth.Cypress, Mix(Cypress, Lilac, 0.25f), (150, 132, 0.7f), (620, 130, 0.75f), (690, 134, 0.55f));
        land.Hill(green, 130, 118, 126, 112, 120, 112, 120);
        land.Pen.Gradient(land.Ridge(142, 132, 138, 126, 134, 126, 134), 126, 720, Mix(green, Sun, 0.2f), Mix(green, Cypress, 0.35f));
        for (int i = 0; i < 60; i++)
            land.Put(Growth.Tuft, Mix(green, i % 2 == 0 ? Cypress : Mint, 0.35f), (i * 389 % 1290, 165 + i * i * 53 % 560, 1.1f + i % 3 * 0.4f));
    }

    static void DrawRock(Pen pen)
    {
        SKPath hill = Shape.Svg($"M-176 14C-196 -70 -176 -180 -96 -232C-20 -280 120 -286 226 -236C310 -196 352 -90 346 14Z");
        SKColor dark = Mix(rock, Shade(rock), 0.9f);
        pen.Mark(hill, dark);
        pen.Mark(hill.Move(14, 12), rock, hill);
        foreach (var (x, y, width) in new[] { (-140f, -120f, 60f), (110, -150, 80), (-60, -220, 90), (120, -60, 60), (-150, -40, 46) })
            pen.Mark(Shape.Box(x, y, width, 9, 4), Clear(dark, 0.6f), hill);
        pen.Mark(Doorway(82, 190), dark);
        pen.Mark(Doorway(66, 170), Mix(Cocoa, Night, 0.5f));
        pen.Mark(Shape.Box(-100, -2, 440, 18, 8), Mix(rock, Shade(rock), 0.5f));                       // the groove in which the stone rolls
        foreach (float x in new[] { -168f, -132f }) pen.At(x, 14, 0.8f, () => Growth.Tuft(pen, green));
    }

    /// <summary>Almond blossom: it comes before the leaves.</summary>
    static void DrawTwig(Pen pen)
    {
        SKColor bark = Mix(Chestnut, Night, 0.3f);
        pen.Mark(Shape.Limb(-380, 70, -120, 10, 260, -16, 12, 30), bark);
        pen.Mark(Shape.Limb(-250, 44, -290, 0, -360, -14, 7, 13), bark);
        pen.Mark(Shape.Limb(60, 4, -20, 50, -70, 62, 6, 14), bark);
        (float, float, float)[] blossoms =
        [
            (-384, 70, 1), (-340, 54, 1.25f), (-296, 34, 0.9f), (-356, -12, 1.1f), (-300, 4, 0.9f), (-220, 36, 1.2f), (-160, 18, 0.9f),
            (-70, 62, 1.2f), (-30, 48, 0.9f), (-96, 14, 1.1f), (20, 10, 1), (90, -8, 1.25f), (160, 2, 0.95f), (214, -16, 1.15f),
        ];
        foreach (var (x, y, size) in blossoms) pen.At(x, y, size, () => DrawBlossom(pen), degrees: x);
    }

    /// <summary>Of an almond tree, 50 wide.</summary>
    public static void DrawBlossom(Pen pen)
    {
        for (int i = 0; i < 5; i++)
            pen.At(0, 0, 1, () => pen.Mark(Shape.Oval(0, -13, 9.5f, 12), i % 2 == 0 ? Mix(Rose, Milk, 0.6f) : Mix(Rose, Milk, 0.35f)), i * 72);
        pen.Mark(Shape.Oval(0, 0, 6, 6), Mix(Pomegranate, Rose, 0.4f));
    }
}
