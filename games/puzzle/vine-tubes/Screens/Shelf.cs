namespace Kelmo.Games.Videira2;

/// <summary>What the child plays with: crates of tubes, the button that turns them; above, the one that begins the board again.</summary>
static class Shelf
{
    const float Row = -556;

    /// <summary>Where the button is that turns tubes.</summary>
    public static readonly Vector2 Turn = new(240, Row);

    public static SceneObject Build(EventDispatcher events, V2_TubeManager tubes, SceneObject hand, Func<bool> isPlaying, string scene, out Canvas canvas, out SceneObject[] stocks)
    {
        var time = new Label(ClockText.Short(V2_UIManager.m_timePerPuzzle), Plate.Style);
        var move = new FirstMove(isPlaying);
        var timer = new Timer { TextSink = time, Runs = () => move.IsMade && isPlaying() };
        (SceneObject Crate, PieceStock Stock, Label Text, Pipe Sample) straight = Crate(true, -246), curved = Crate(false, -62);
        V2_UIManager ui = null!;
        EndPanel lost = new(Texts.Get("lost"), Texts.Get("lost.time"), () => ui.OnResetClicked(), () => Scenes.Load(TopRow.Menu), why: LastPicture.NoWater());
        ui = new V2_UIManager(events, timer, isPlaying)
        {
            m_straightTubes = straight.Stock, m_curvedTubes = curved.Stock, m_straightTubeCountText = straight.Text, m_curvedTubeCountText = curved.Text,
            m_samples = [straight.Sample, curved.Sample], m_gameOverTimePanel = lost,
        };
        // Far from the button that turns, which also has an arrow round on it.
        var again = new SceneObject("Begin again", Place.TopLeft(166, 58)) { new RoundButton(Icon.Replay, Lake, () => ui.OnResetClicked(), radius: 44) };
        again.Add(new EachFrame(() => again.Deaf = !isPlaying()));
        canvas = new Canvas { new SceneObject("Time") { move, timer, ui }, TopRow.Pause(scene), again, TopRow.Clock(time), lost };
        stocks = [straight.Crate, curved.Crate];
        var shelf = new SceneObject("Shelf")
        {
            new Prop(Pictures.Shelf, at: (0, Row - 6)),
            stocks,
            new SceneObject("Turn", at: (Turn.X, Turn.Y)) { new RoundButton(Icon.Turn, Apricot, () => ui.OnClickRotateItem(), radius: 70) { Key = Key.Space, Sound = null } },
        };
        shelf.Add(new EachFrame(() => shelf.Deaf = !isPlaying()));
        return shelf;

        (SceneObject, PieceStock, Label, Pipe) Crate(bool isStraight, float x)
        {
            var stock = new PieceStock(new Template(() => tubes.Spawn(isStraight)), -1, hand);
            var text = new Label("", Plate.Style);
            Pipe sample = V2_Tube.Of(isStraight, V2_TubeManager.Clay).Pipe;
            sample.Scale = new Vector2(0.74f);
            var crate = new SceneObject(isStraight ? "Straight tubes" : "Curved tubes", at: (x, Row))
            {
                new Image(Pictures.Crate) { Touchable = true }, stock, sample, new SceneObject("Count", at: (50, -54), active: false) { new Image(Pictures.Tag), text },
            };
            return (crate, stock, text, sample);
        }
    }
}
