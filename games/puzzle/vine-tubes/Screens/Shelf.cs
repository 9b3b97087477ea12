namespace Kelmo.Games.Videira2;

/// <summary>What the child plays with: crates of tubes, the button that turns them; above, the one that begins the board again.</summary>
sealed class Shelf
{
    const float Row = -556;

    /// <summary>Where the button is that turns tubes.</summary>
    public static readonly Vector2 Turn = new(240, Row);

    public static readonly Picture TurnLook = SignButton.Look(Pictures.TurnSign, Sun);

    readonly Func<bool> isPlaying;
    readonly Label time = new(ClockText.Short(V2_UIManager.m_timePerPuzzle), Plate.Style);
    readonly FirstMove move;
    readonly Timer timer;
    readonly Crate straight, curved;
    readonly V2_UIManager ui;

    public Shelf(EventDispatcher events, V2_TubeManager tubes, SceneObject hand, Func<bool> isPlaying)
    {
        this.isPlaying = isPlaying;
        move = new(isPlaying) { WaitsAgain = true };
        timer = new() { TextSink = time, Runs = () => move.IsMade && isPlaying() };
        events.Subscribe<OnBeginLevel>(_ => move.IsMade = false);     // each board may be looked at first
        straight = new("Straight tubes", isStraight: true, at: (-246, Row), tubes, hand);
        curved = new("Curved tubes", isStraight: false, at: (-62, Row), tubes, hand);
        ui = new(events, timer, isPlaying)
        {
            m_straightTubes = straight.Stock, m_straightTubeCountText = straight.Count,
            m_curvedTubes = curved.Stock, m_curvedTubeCountText = curved.Count,
            m_samples = [straight.Sample, curved.Sample], m_gameOverTimePanel = Lost(),
        };
    }

    public SceneObject[] Crates => [straight, curved];

    public SceneObject All()
    {
        var shelf = new SceneObject("Shelf")
        {
            new Prop(Pictures.Shelf, at: (0, Row - 6)), Crates,
            new SceneObject("Turn", at: (Turn.X, Turn.Y))
            {
                new SignButton(Pictures.TurnSign, Sun, () => ui.OnClickRotateItem(), radius: 70) { Key = Key.Space, Sound = null },
            },
        };
        shelf.Add(new EachFrame(() => shelf.Deaf = !isPlaying()));
        return shelf;
    }

    /// <param name="scene">The one that the pause begins again.</param>
    public SceneObject[] Above(string scene) => [new("Time") { move, timer, ui }, TopRow.Pause(scene), Again(), TopRow.Clock(time), ui.m_gameOverTimePanel];

    /// <summary>Far from the button that turns, which also has an arrow round on it.</summary>
    SceneObject Again()
    {
        var again = new SceneObject("Begin again", Place.TopLeft(166, 58)) { new RoundButton(Icon.Replay, Lake, ui.OnResetClicked, radius: 44) };
        again.Add(new EachFrame(() => again.Deaf = !isPlaying()));
        return again;
    }

    EndPanel Lost() => new(Texts.Get("lost"), Texts.Get("lost.time"), () => ui.OnResetClicked(), () => Scenes.Load(TopRow.Menu), why: LastPicture.NoWater());

    /// <summary>A stock of one kind, and how many are left in it.</summary>
    sealed class Crate : SceneObject
    {
        public Crate(string name, bool isStraight, Place at, V2_TubeManager tubes, SceneObject hand) : base(name, at)
        {
            Stock = new(new Template(() => tubes.Spawn(isStraight)), -1, hand);
            Sample = V2_Tube.Of(isStraight, V2_TubeManager.Clay).Pipe;
            Sample.Scale = new Vector2(0.74f);
            Add(new Image(Pictures.Crate) { Touchable = true });
            Add(Stock);
            Add(Sample);
            Add(new SceneObject("Count", at: (50, -54), active: false) { new Image(Pictures.Tag), Count });
        }

        public PieceStock Stock { get; }

        public Label Count { get; } = new("", Plate.Style);

        /// <summary>It turns with the tube on the board.</summary>
        public Pipe Sample { get; }
    }
}
