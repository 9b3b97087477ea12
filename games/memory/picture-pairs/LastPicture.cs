namespace Kelmo.Games.MesaPosta;

/// <summary>The people of the week at one table, and Kiro with them.</summary>
static class LastPicture
{
    const float WindowSize = 0.48f;

    public static void Build(Scene scene)
    {
        var table = new Supper(Gesture.Cheer);
        table.Spread(PSP1_LevelSettings.All[^1].Things);
        scene.Add(new Prop(StoryLook.Now.MildLand), new Person(Cast.Kiro, at: (0, -330), scale: 1.35f, Gesture.Cheer), table);
    }

    /// <summary>What the next level asks for, or the whole supper.</summary>
    public static SceneWindow Next(IReadOnlyList<PSP1_LevelSettings> levels, int level)
    {
        var table = new Supper();
        if (level < levels.Count) table.Expect(levels[level].Things);
        else table.Spread(levels[^1].Things);
        return EndPanel.Window(new SceneObject("Land", at: (0, 80), scale: WindowSize) { new Prop(StoryLook.Now.MildLand), table });
    }

    /// <summary>Nothing more fits: that costs one heart.</summary>
    public static Why Tipped() => new(Pictures.FullShelf,
    [
        new Prop(StoryLook.Now.MildLand, at: (0, 30), scale: 0.6f),
        new Prop(Why.Heart, at: (66, 46), scale: 0.8f) { new Sway(6) },
        new Person(Cast.Children[2], at: (204, Why.Ground), scale: 1.2f, Gesture.Oops, facesLeft: true),
    ]);

    /// <summary>The shelf was full once too often, and no heart is left.</summary>
    public static SceneObject[] Full() =>
    [
        new Prop(StoryLook.Now.MildLand, at: (0, 30), scale: 0.6f),
        new Prop(Pictures.FullShelf, at: (84, 14), scale: 0.7f) { Angle = -7 },
        new Person(Cast.Children[2] with { Mood = Mood.Sad }, at: (240, Why.Ground), scale: 1.15f, Gesture.Sit, facesLeft: true),
    ];
}
