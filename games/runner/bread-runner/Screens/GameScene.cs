/*
 * Puts together the scene of the run and ties its parts to one another. The spawner holds the
 * score; the ground, the scrolling rows and everything that passes get it through the Score
 * method, so they can ask for the present value at any time. A bread reports back through Feed,
 * which raises the score and then shows it on the hill. Build makes a new GameScene for each run,
 * and only the static templates and tables outlive it.
 */
namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>The path at the foot of the hungry hill, and all that comes along on it.</summary>
sealed class GameScene
{
    /// <summary>How fast the people glide past, the nearest row first; the ground is 1.</summary>
    static readonly float[] depths = [0.3f, 0.2f, 0.13f];

    static readonly Template crumbs = Bursts.Of(14, 300, 1, Bursts.Star, Pictures.Crumb);

    static readonly Figure[] friends = [Cast.Andrew, Cast.Philip, Cast.Peter, Cast.John];

    readonly Person person = new(Cast.Kiro, scale: 1.64f, gesture: Gesture.Idle, also: [Gesture.Run, Gesture.Jump, Gesture.Struggle], facesLeft: false);
    readonly StarBar bar = new(Place.Top(150));
    readonly EndPanel lost = LastPicture.Lost("lost", Why.Hearts), late = LastPicture.Lost("late", Why.Time);
    readonly MPP_GroundSpawner ground;
    readonly MPP_KiroController kiro;
    readonly Hill hill;
    readonly SceneObject breads, behind;
    readonly MPP_BreadSpawner spawner;

    GameScene()
    {
        // Score is handed over as a method and not as a number. It reads spawner, which is set
        // last in this constructor, so nothing may call it before the constructor is done.
        ground = new() { Score = Score };
        // Kiro needs the ground, and the hill, breads and friends below need Kiro, because Passes
        // and Scrolls hand on the kiro field as it is at that moment. Moved above this line, they
        // would be given null.
        kiro = new() { View = person.View, Ground = ground };
        hill = new((row, i) => row.Add(Scrolls(depths[i])), meals: [Meal.Awaited, Meal.Eaten]);
        breads = new("Breads", order: 5) { Passes() };
        // The friends pass at 0.8 of the share that the ground and the breads have.
        behind = new("Friends", order: -5) { Passes(0.8f) };
        spawner = new()
        {
            kiro = kiro, Along = breads, Behind = behind, barraProgresso = bar, derrota = lost, semTempo = late,
            m_breads = [MPP_BreadController.Of(Pictures.Bread, crumbs, Feed), MPP_BreadController.Of(Pictures.RoundBread, crumbs, Feed)],
            m_npcs = [.. friends.Select(friend => new Template(() => Friend(friend)))],
        };
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All() =>
    [
        hill,
        new SceneObject("Crowd") { new SoundWhile(Sounds.Effect("crowd"), () => MPP_GameManager.Instance.verifyGame()) { Volume = 0.2f } },
        behind,
        new SceneObject("Ground") { ground, Passes() },
        MenuScene.Lake(Scrolls(1)),
        breads,
        new SceneObject("Ahead", at: (Track.Ahead, Track.Foot)) { spawner, new BoxCollider(new Vector2(4, 80)) { IsSolid = false } },
        Kiro(),
        Hud.Build(kiro, bar, lost, late),
    ];

    /// <summary>
    /// The feet collider belongs to the tagged object itself, the larger one to a child with the
    /// same tag. Whoever looks for "Player" finds both, yet can tell them apart by their object.
    /// </summary>
    SceneObject Kiro() => new("Kiro", at: (Track.KiroX, Track.Foot), tag: "Player")
    {
        kiro, person,
        new BoxCollider(new Vector2(Track.FeetWidth, 12), new Vector2(0, 4)) { IsSolid = false },
        new SceneObject("Body", tag: "Player") { new BoxCollider(new Vector2(90, 190), new Vector2(0, 130)) { IsSolid = false } },
    };

    static Person Friend(Figure who) => new(who, scale: 1.35f, gesture: Gesture.Cheer, facesLeft: true, name: "Friend");

    MPP_GroundMovement Passes(float share = 1) => new(kiro, Score, share);

    MPP_BackgroundScroller Scrolls(float share) => new(kiro, Score, share);

    float Score() => spawner.m_score;

    void Feed()
    {
        // Comes first, so that the hill is given the score as it stands after this bread.
        spawner.score();
        hill.Feed(Score());
    }
}
