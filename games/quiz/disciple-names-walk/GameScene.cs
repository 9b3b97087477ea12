namespace Kelmo.Games.DiscipulosDeJesusEigthNine;

/// <summary>The shore with all twelve, each at what he is going to leave there.</summary>
sealed class GameScene
{
    /// <summary>A step of the way, and how large people are.</summary>
    public const float Unit = 100, Size = 1.1f;

    /// <summary>Less, and Jesus would meet two at once.</summary>
    const float Apart = 4 * Unit;

    /// <summary>He is nearly with the first friend: who waits for something to tap needn't wait long.</summary>
    const float FirstSteps = 1.5f * Unit;

    public static readonly AudioClip Music = Sounds.Music("happy-walk", new Dress(Pace: 0.95, Lead: "flute"));

    readonly JesusBehaviour jesus = new(new(FirstSteps, Shore.Ground));
    readonly SceneObject panel = new("Panel", order: 950) { new Parallax(1) }, tip;
    readonly GameManagerEigthNine game;

    GameScene()
    {
        tip = Tip();
        game = new(jesus, panel, tip);
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All() =>
    [
        new("Music") { new BackgroundMusic(Music) },
        .. Shore.Build(mist: () => 1 - game.m_discipulosFound / 9f, passes: () => jesus.IsWalking),
        new("Birds", order: -600) { new Parallax(1), Bird(-760, 190, 0.5f, 16), Bird(-900, 250, 0.38f, 22) },
        .. Disciples.All.Select((friend, i) => Waits(i, Leaves.Of(i, new((i + 1) * Apart + 104, Shore.Ground + 30)))),
        .. Disciples.All.Select((friend, i) => Waits(i, Friend(friend, i))),
        jesus, panel, Follower(),
        new("Help", order: 960) { IdleHelp.HowToDrag(game.LooseLetters, game.Boxes, () => game.IsPlaying), new Stuck(() => game.Found, () => game.IsPlaying) },
        new Canvas { new SceneObject("Game") { game }, TopRow.Pause("Game"), tip },
    ];

    SceneObject Tip() => new("Tip", at: Place.TopRight(60, 58), active: false)
    {
        new Beckon(4), new RoundButton(Icon.Bulb, Plum, () => game.OnTipClick(), radius: 44),
    };

    /// <summary>The longer the row behind Jesus, the more of it is seen.</summary>
    SceneObject Follower()
    {
        var camera = new FollowCamera(jesus) { KeepsHeight = true };
        return new("Camera") { camera, new EachFrame(() => camera.Offset = new Vector2(170 - 45 * jesus.m_discipulosAdded, 0)) };
    }

    /// <summary>Two friends are seen from the start; the others are painted while the child spells.</summary>
    static SceneObject Waits(int number, SceneObject it)
    {
        foreach (SceneObject part in it.Tree()) part.IsFarOff = number > 1;
        return it;
    }

    SceneObject Friend(GamePieceTip friend, int number)
    {
        var view = new FigureView(friend.Figure) { FacesLeft = true, Also = [Gesture.Walk, Gesture.Cheer, Gesture.Hop, Gesture.Oops, DiscipuloBehaviour.Asks] };
        var look = new SceneObject("Look", scale: Size) { view, new Strides(view) };
        var movment = new PaperMovment(look) { maxY = number * 5 % 4 * 7, duration = 0.24f + number * 7 % 5 * 0.07f, sway = number * 3 % 5 * 2.4f };
        return new SceneObject("Friend", at: ((number + 1) * Apart, Shore.Ground))
        {
            look, movment,
            new DiscipuloBehaviour(friend, view, movment) { DiscipuloCallback = game.OnDiscipuloFound },
            new BoxCollider(new Vector2(220, 200), new Vector2(0, 100)) { IsSolid = false },
        };
    }

    static SceneObject Bird(float from, float y, float size, float seconds) => new("Bird", at: (from, y), scale: size)
    {
        new AnimalView(Animals.Seagull), new BirdBehaviour { X = -from, Speed = seconds },
    };
}
