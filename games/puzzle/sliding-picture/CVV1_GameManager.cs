namespace Kelmo.Games.CaminhoVerdadeVida1;

/// <summary>Moves the panels of one picture, and knows both ends: the picture is whole, or the candle has burnt down.</summary>
public sealed class CVV1_GameManager : PanelGame
{
    const float SlideSeconds = 0.16f, NextAfter = 2.5f, Between = 0.07f;

    /// <summary>The whole picture is seen so long before it slides apart.</summary>
    const float Seen = 1.2f;

    readonly AudioClip changePiece = Sounds.Effect("stone-slide"), knock = Sounds.Effect("knock"),
        lost = Sounds.Effect("harp-down"), win = Sounds.Effect("level-up"), clearboard = Sounds.Effect("door-open");

    public required TileBoard board;

    public required Solver Solver { get; init; }

    /// <summary>Which of the pictures it is, from 0 on.</summary>
    public required int number;

    /// <summary>How far away the picture is at first.</summary>
    public required int moves;

    /// <summary>The light where a panel is missing.</summary>
    public required SceneObject gap;

    public required SceneObject statePanel, youLosePanel, nextStageButton;

    /// <summary>The picture is whole.</summary>
    public required Action opens;

    public AudioClip? gameplayMusic;

    protected override bool ClockWaits => true;

    /// <summary>Panels can be pushed.</summary>
    public bool IsPlaying => shouldStartTimer;

    /// <summary>What is left of the candle, from 1 to 0.</summary>
    public float Left => initialTimer == 0 ? 1 : Math.Clamp(timer / initialTimer, 0, 1);

    /// <summary>The panel that isn't there.</summary>
    public Tile Missing => board.Tiles[Solver.Missing];

    public int[] Order => [.. Enumerable.Range(0, board.Tiles.Count).Select(cell => board.At(cell).Part)];

    /// <summary>Where a panel can go: towards the light, if it lies beside it.</summary>
    public Vector2 FreeWay(Tile panel) =>
        IsPlaying && Solver.Beside(panel.Cell).Contains(Missing.Cell) ? Vector2.Normalize(board.PlaceOf(Missing.Cell) - board.PlaceOf(panel.Cell)) : default;

    /// <summary>Moves a panel into the gap; all others only knock, and so does one that was merely tapped.</summary>
    public void Push(Tile panel, Vector2 way)
    {
        if (!IsPlaying) return;
        if (way != default) World.Current.Log.Write($"swipe {(way.X > 0 ? "right" : way.X < 0 ? "left" : way.Y > 0 ? "up" : "down")}");
        if (way == default || FreeWay(panel) != way)
        {
            World.Current.Log.Write("swipe error");
            knock.Play(0.5f);
            panel.Object.ShakeAngle(2, 0.25f);                        // its place may be changing still
            return;
        }
        changePiece.Play(0.5f);
        panel.Object.Position += panel.Object.Nudge;
        Exchange(panel);
        if (!board.Wrong.Any()) Win();
    }

    public void GoToScene(string name) => Scenes.Load(name);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        Led.Level = number;
        if (gameplayMusic is not null) AudioController.Instance.Play(gameplayMusic, AudioController.SoundType.Music, volume: 0.4f, loop: true);
        Run(SlideApart());
    }

    IEnumerator<Wait> SlideApart()
    {
        Missing.Object.Active = false;
        gap.Position = board.PlaceOf(Missing.Cell);
        yield return Wait.Seconds(Seen);
        foreach (int cell in Solver.GapsOnTheWayTo(Solver.Mix(moves)))
        {
            changePiece.Play(0.25f);
            Exchange(board.At(cell));
            yield return Wait.Seconds(SlideSeconds);
        }
        shouldStartTimer = true;
    }

    void Exchange(Tile panel)
    {
        board.Exchange(panel, Missing, SlideSeconds);
        gap.SlideTo(board.PlaceOf(Missing.Cell), SlideSeconds);
    }

    protected override void TimeIsUp()
    {
        lost.Play();
        World.Current.Log.Write("you lost game");
        statePanel.Active = youLosePanel.Active = true;
    }

    void Win()
    {
        shouldStartTimer = false;
        win.Play();
        clearboard.Play();
        World.Current.Log.Write("you win");
        gap.FadeTo(0, 0.5f);
        Missing.Object.Position = board.PlaceOf(Missing.Part);
        Missing.Object.Active = true;
        Missing.Object.Scale = Vector2.Zero;
        Missing.Object.ScaleTo(1, 0.4f, Ease.OutBack);
        foreach (Tile panel in board.Tiles.SkipLast(1)) panel.Object.Later(panel.Part * Between, () => panel.Object.PunchScale(new(0.07f), 0.4f, vibrato: 2));
        opens();
        Object.Later(NextAfter, () => nextStageButton.Active = true);
    }
}

public sealed class CVV1_MenuManager : PanelMenu
{
    public void GoToTutorial() => GoToSceneASync("Tutorial");

    public void GoToExit() => WayOut.ToShelf();
}

/// <summary>The door is open; a little later the way on appears.</summary>
public sealed class CVV1_VictoryManager : PanelVictory
{
    const float FinishAfter = 4;

    public required SceneObject finishButton;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        Object.Later(FinishAfter, () => finishButton.Active = true);
    }
}
