/*
 * Builds the opening scene and lends its path and lake to others. The MPP_GameManager is added
 * here, and the later scenes reach it through its Instance. FinalScene takes the whole Path with
 * still water, while GameScene takes only the Lake and gives it a scroller.
 */
namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>Nobody has eaten yet. Kiro has one bread.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("happy-walk", new Dress(Shift: 0, Pace: 1.14, Lead: "glock")), thanks = Sounds.Music("praise");

    public static void Build(Scene scene)
    {
        var menu = new MPP_Buttons();
        scene.Add(
            new SceneObject("Manager") { new MPP_GameManager { menuTheme = music, victoryTheme = thanks } },
            new Hill(hasJesus: false, meals: Meal.Awaited),                                 // the title stands there
            Path(),
            new Person(
                Cast.Kiro with { Stance = Pose.Hold, InRight = pen => pen.At(0, 12, 0.9f, () => Things.Loaf(pen)) },
                at: (-130, Track.Foot - 120), scale: 2.1f, facesLeft: false),
            new StartMenu(menu));
    }

    /// <summary>Sound ground from edge to edge.</summary>
    public static SceneObject Path() => new("Path")
    {
        Enumerable.Range(-5, 11).Select(i => new Prop(Pictures.Ground, at: (i * Track.TileWidth, Track.Foot))), Lake(),
    };

    /// <summary>The water below the path.</summary>
    /// <param name="movement">Left out, it lies still.</param>
    public static SceneObject Lake(MPP_BackgroundScroller? movement = null)
    {
        // Each shore picture reaches over its neighbour by the overlap at both ends, so the step
        // from one to the next is shorter than the picture. The second copy and EndlessRow use the
        // same step; if they differed, a seam or a jump would show.
        float width = Pictures.Shore.Bounds.Width - 2 * Land.Overlap;
        var lake = new SceneObject("Lake", at: (0, -576)) { new EndlessRow(width), new Prop(Pictures.Shore), new Prop(Pictures.Shore, at: (width, 0)) };
        if (movement is not null) lake.Add(movement);
        return lake;
    }
}
