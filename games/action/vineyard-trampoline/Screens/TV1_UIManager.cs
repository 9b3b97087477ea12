namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>The wanted colour, the counter, the clock, the hearts and the white end.</summary>
public sealed class TV1_UIManager : Component
{
    const float WhiteFade = 1;

    public required GrapeSpriteMap m_grapeIcons;
    public required Image m_grapeIcon;
    public required Tally m_grapeCountText;
    public required Timer m_timer;
    public required HeartRow m_xMarks;
    public required SceneObject m_whiteImage;

    /// <summary>Says the colour.</summary>
    public required SpokenText Voice { get; init; }

    static EventDispatcher Events => TV1_GameManager.Instance.Dispatcher;

    public void OnJumpInput() => Events.Emit(new OnJumpInput());

    /// <summary>Called in every frame while an arrow is held.</summary>
    public void OnHorizontalInput(float direction) => Events.Emit(new OnHorizontalInput(direction));

    protected override void OnCreated()
    {
        m_timer.Setup(null, () => Events.Emit(new OnGameEnd()));
        Events.Subscribe<OnGameStart>(start =>
        {
            (m_grapeCountText.Goal, m_grapeCountText.Count) = (start.GrapeCount, 0);
            m_timer.Reset(start.GameTime);
        });
        Events.Subscribe<OnGrapeColorChanged>(call => (m_grapeIcon.Picture, Voice.Text) = (m_grapeIcons.Map[call.Color], Texts.Get(call.Color.Signed().Term)));
        Events.Subscribe<OnGrapeCountChanged>(grapes => m_grapeCountText.Count = grapes.Count);
        Events.Subscribe<OnLifeCountChanged>(lives => m_xMarks.Show(lives.Count));
        Events.Subscribe<OnGameEnd>(_ => TurnWhite());
    }

    void TurnWhite()
    {
        m_timer.Stopped = true;                                        // else it could end the game once more
        m_whiteImage.FadeTo(1, WhiteFade).Then(() => Events.Emit(new OnGameExit()));
    }
}
