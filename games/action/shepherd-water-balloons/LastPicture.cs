namespace Kelmo.Games.OBomPastor1;

/// <summary>How the game ends: the wet wolves shake themselves, and now the shepherd is wet. Or they have taken the sheep's bath.</summary>
static class LastPicture
{
    static readonly Picture
        Basin = Pen.Draw(pen =>
        {
            SKColor stone = Mix(Sand, Mushroom, 0.35f);
            pen.Line = 6;
            pen.Fill(Shape.Box(-150, -64, 300, 72, 22), stone, 8);
            for (int i = 0; i < 5; i++) pen.Mark(Shape.Box(i * 56 - 136, i % 2 * 22 - 46, 46, 18, 8), Mix(stone, Linen, 0.35f));
            pen.Fill(Shape.Box(-160, -78, 320, 24, 12), Mix(stone, Linen, 0.3f), 4);
        }),
        Towel = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Fill(Shape.Svg($"M-46 6C-50 -34 -24 -50 4 -50C34 -50 50 -30 46 6C30 -10 -30 -10 -46 6Z"), Milk, 6);
            pen.Fill(Shape.Fluff(16, -52, 22, 15, 7), Milk, 4);
        });

    public static void Build(Scene scene) => scene.Add(Meadow());

    /// <summary>Without the words, also for the score that comes before.</summary>
    public static SceneObject[] Meadow() =>
    [
        new Prop(Scenery.RoadWithWell),
        Soaked(WolfColor.Purple, -500, -120, 0.9f), Soaked(WolfColor.Green, -250, -100, 0.8f), Soaked(WolfColor.Pink, 250, -100, 0.8f), Soaked(WolfColor.Yellow, 500, -120, 0.9f),
        new Person(Cast.Shepherd with { Mood = Mood.Laugh }, at: (0, -320), scale: 1.75f, Gesture.Welcome),
        new SceneObject("Rain of drops", at: (0, 20)) { Particles.Sparkle(new Vector2(760, 260), 22, Bursts.Drop) },
        Happy(-190, 1.15f), Happy(-370, 1.25f), Happy(200, 1.15f), Happy(370, 1.2f),
    ];

    /// <summary>With towels round their heads; the sheep wait for it in a line.</summary>
    public static Why Bathing() => new(Why.Hearts,
        new Prop(Scenery.RoadWithWell, at: (0, 40), scale: 0.7f),
        Bather(WolfColor.Purple, 56), Bather(WolfColor.Yellow, 146),
        new Prop(Basin, at: (100, Why.Ground), scale: 0.8f),
        new SceneObject("Sheep", at: (264, Why.Ground - 4), scale: 0.6f) { (Animals.Sheep with { Temper = Temper.Sad }).View(flip: true) });

    /// <summary>Not so sly any more, and shakes himself.</summary>
    static SceneObject Soaked(WolfColor color, float x, float y, float size) => new("Bush", at: (x, y), scale: size)
    {
        new Prop(Pictures.WetWolves.Map[color], at: (0, Pictures.HeadHeight)) { new Sway(7, 0.28f) },
        new Prop(Pictures.Bush),
    };

    static SceneObject Bather(WolfColor color, float x) => new("Wolf", at: (x, -12), scale: 0.8f) { new Sway(2), new Prop(Pictures.WolfHeads.Map[color]), new Prop(Towel, at: (0, 36)) };

    /// <summary>All look at the shepherd.</summary>
    static SceneObject Happy(float x, float size) => new("Sheep", at: (x, -320), scale: size) { Animals.Sheep.View(flip: x > 0), new Sway(3, 0.8f) };
}
