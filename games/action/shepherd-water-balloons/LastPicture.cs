namespace Kelmo.Games.OBomPastor1;

/// <summary>How the game ends: the wet wolves shake themselves, and now the shepherd is wet. Or they have taken the sheep's bath.</summary>
static class LastPicture
{
    static readonly Picture towel = Pen.Draw(pen =>
    {
        pen.Line = 5;
        pen.Fill(Shape.Svg($"M-46 6C-50 -34 -24 -50 4 -50C34 -50 50 -30 46 6C30 -10 -30 -10 -46 6Z"), Milk, 6);
        pen.Fill(Shape.Fluff(16, -52, 22, 15, 7), Milk, 4);
    });

    public static void Build(Scene scene) => scene.Add(AtTheSpring());

    /// <summary>Without the words, also for the score that comes before.</summary>
    public static SceneObject[] AtTheSpring() =>
    [
        new Prop(Spring.Place),
        Soaked(WolfColor.Purple, -530, -130, 1.05f), Soaked(WolfColor.Green, -290, -70, 0.95f),
        Soaked(WolfColor.Pink, 290, -70, 0.95f), Soaked(WolfColor.Yellow, 530, -130, 1.05f),
        new Person(Cast.Shepherd with { Mood = Mood.Laugh }, at: (0, -320), scale: 1.75f, Gesture.Welcome),
        new SceneObject("Rain of drops", at: (0, 20)) { Particles.Sparkle(new Vector2(760, 260), 22, Bursts.Drop) },
        Happy(-190, 1.15f), Happy(-370, 1.25f), Happy(200, 1.15f), Happy(370, 1.2f),
    ];

    /// <summary>With towels round their heads; the sheep wait for it in a line.</summary>
    public static Why Bathing() => new(Why.Hearts,
        new Prop(Spring.Place, at: (0, 60), scale: 0.6f),
        Bather(WolfColor.Purple, 34), Bather(WolfColor.Yellow, 150),
        Spring.Bath(at: (96, Why.Ground - 6), scale: 0.56f),
        new SceneObject("Sheep", at: (258, Why.Ground - 4), scale: 0.7f) { (Animals.Sheep with { Temper = Temper.Sad }).View(flip: true) });

    /// <summary>Not so sly any more, and shakes himself.</summary>
    static SceneObject Soaked(WolfColor color, float x, float y, float size) =>
        Spring.Wolf(Pictures.WetWolves.Map[color], (x, y), size, sway: 7, seconds: 0.28f);

    static SceneObject Bather(WolfColor color, float x) => new("Wolf", at: (x, -16), scale: 1)
    {
        new Sway(2), new Prop(Pictures.WolfHeads.Map[color]), new Prop(towel, at: (0, 36)),
    };

    /// <summary>All look at the shepherd.</summary>
    static SceneObject Happy(float x, float size) => new("Sheep", at: (x, -320), scale: size) { Animals.Sheep.View(flip: x > 0), new Sway(3, 0.8f) };
}
