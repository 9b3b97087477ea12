/*
 * Builds the choice of level: three targets, a rider who gallops in and a hint for whoever
 * hesitates. A tap on a target goes through Choose to the rider, who throws the spear and loads
 * the level. What was won before decides the rider's mood and which target the hint shows.
 */
namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>Saul gallops in, and his spear chooses the level.</summary>
sealed class SelectScene
{
    static readonly Vector2[] targets = [new(1.3f, -1.7f), new(4.1f, 0.5f), new(6.9f, 2.7f)];

    /// <summary>With each level that is won he is another man.</summary>
    static readonly Mood[] moods = [Mood.Angry, Mood.Calm, Mood.Laugh];

    /// <summary>Rider and horse are half as high as the screen.</summary>
    const float Large = 1.9f;

    readonly SceneObject[] aims;
    /// <summary>
    /// Its parent is enlarged by Large, and 1 / Large undoes that, so the held spear is as big as
    /// the flying one that replaces it.
    /// </summary>
    readonly SceneObject spear = new("Spear", at: (20, 105), scale: 1 / Large)
    {
        new Image(Pictures.Spear), new Prop(Pictures.Grip, at: (-48, 0), scale: Large),
    };
    readonly SceneObject help;
    readonly HSJ1_HorseBehaviour rider;

    SelectScene()
    {
        aims = [.. targets.Select(Target)];
        rider = new() { aimPositions = aims, Held = spear };
        // The hint points to the lowest level not yet won: with only level 1 done, to the second
        // target.
        IEnumerable<SceneObject> next = aims.Where((_, i) => !HSJ1_SelectLevelManager.IsFinished(i + 1)).Take(1);
        help = new("Help", scale: Wall.Pixel, order: 5) { IdleHelp.HowToChoose(next, runs: () => rider.CanChoose, first: 1, most: 1) };
    }

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = Wall.HalfHeight;
        scene.Add(new SelectScene().All());
    }

    SceneObject[] All() =>
    [
        new SceneObject("Music") { new BackgroundMusic(Wall.Music) },
        Wall.Land(1), new SceneObject("Stop", at: (-4.1f, Wall.Ground), tag: "SOL") { new CircleCollider(0.2f) { IsSolid = false } },
        .. aims, help, Rider(),
        new Canvas { TopRow.Home(), new SceneObject("Voice") { new SpokenText(Texts.Get("aim")) { Delay = 1 } } },
    ];

    SceneObject Target(Vector2 at, int i) => new($"Target {i + 1}", at, scale: Wall.Pixel)
    {
        new Image(Pictures.Targets[i]) { Touchable = true, ByShape = true }, new Tap(() => Choose(i + 1)), new Beckon(2.4f + 0.5f * i),
    };

    /// <summary>
    /// The mood is picked by the number of levels won, so that may be 2 at most here.
    /// </summary>
    SceneObject Rider() => new("Rider", at: (-12, Wall.Ground), order: 2)
    {
        new CircleCollider(0.2f) { IsSolid = false }, new Body { GravityScale = 0, Mass = 0.35f, Upright = true }, rider,
        new SceneObject("Look", scale: Large * Wall.Pixel) { new LivingView(new Rider(Animals.Horse, Cast.Paul with { Mood = moods[HSJ1_SelectLevelManager.Finished] })), spear },
    };

    void Choose(int level)
    {
        // Asked before the help goes, so that a tap that comes too early doesn't take the hint
        // away.
        if (!rider.CanChoose) return;
        help.Destroy();
        rider.SelectLevel(level);
    }
}
