namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>Saul gallops in, and his spear chooses the level.</summary>
static class SelectScene
{
    static readonly Vector2[] targets = [new(1.3f, -1.7f), new(4.1f, 0.5f), new(6.9f, 2.7f)];

    /// <summary>With each level that is won he is another man.</summary>
    static readonly Mood[] moods = [Mood.Angry, Mood.Calm, Mood.Laugh];

    /// <summary>Rider and horse are half as high as the screen.</summary>
    const float Large = 1.9f;

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = Wall.HalfHeight;
        HSJ1_HorseBehaviour rider = null!;
        SceneObject help = null!;
        SceneObject[] aims = [.. targets.Select((at, i) => new SceneObject($"Target {i + 1}", at, scale: Wall.Pixel)
        {
            new Image(Pictures.Targets[i]) { Touchable = true, ByShape = true }, new Tap(() => Choose(i + 1)), new Beckon(2.4f + 0.5f * i),
        })];
        IEnumerable<SceneObject> next = aims.Where((_, i) => !HSJ1_SelectLevelManager.IsFinished(i + 1)).Take(1);
        help = new SceneObject("Help", scale: Wall.Pixel, order: 5) { IdleHelp.HowToChoose(next, runs: () => rider.CanChoose, first: 1, most: 1) };
        SceneObject spear = new("Spear", at: (20, 105), scale: 1 / Large) { new Image(Pictures.Spear) };
        rider = new HSJ1_HorseBehaviour { aimPositions = aims, Held = spear };
        SceneObject stop = new("Stop", at: (-4.1f, Wall.Ground), tag: "SOL") { new CircleCollider(0.2f) { IsSolid = false } };
        scene.Add(new SceneObject("Music") { new BackgroundMusic(Wall.Music) }, Wall.Land(1), stop);
        scene.Add(aims);
        scene.Add(help);
        scene.Add(
            new SceneObject("Rider", at: (-12, Wall.Ground), order: 2)
            {
                new CircleCollider(0.2f) { IsSolid = false }, new Body { GravityScale = 0, Mass = 0.35f, Upright = true }, rider,
                new SceneObject("Look", scale: Large * Wall.Pixel) { new LivingView(new Rider(Animals.Horse, Cast.Paul with { Mood = moods[HSJ1_SelectLevelManager.Finished] })), spear },
            },
            new Canvas { TopRow.Home(), new SceneObject("Voice") { new SpokenText(Texts.Get("aim")) { Delay = 1 } } });

        void Choose(int level)
        {
            if (!rider.CanChoose) return;
            help.Destroy();
            rider.SelectLevel(level);
        }
    }
}
