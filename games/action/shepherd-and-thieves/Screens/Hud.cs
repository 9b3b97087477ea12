namespace Kelmo.Games.OBomPastor2;

/// <summary>Chances, clocks and thieves along the upper edge; the cards of a round; the two ways to lose.</summary>
sealed class Hud : Canvas
{
    public const int Chances = 5;

    const float CardWidth = 810, CardHeight = 136, FogBefore = 2;

    readonly Label title = new("", Ui.Title(40)), timeLeft = new("", Plate.Style);
    readonly Timer toRemember = new() { Stopped = true }, toFind = new() { Stopped = true };
    readonly ProgressBar timeToLook = new(at: (30, 0), width: 220);
    readonly Tally thieves = TopRow.Count(Pictures.ThiefHead);
    readonly HeartRow hearts = TopRow.Hearts(Chances);
    readonly Cover white = new();
    readonly SceneObject clocks, question, outOfTime, outOfChances;
    readonly RoundButton help;
    readonly OBP2_UIManager manager;

    public Hud() : base("Hud")
    {
        toFind.TextSink = timeLeft;
        help = new(Icon.Help, Plum, ExplainAgain, radius: 44);
        clocks = new("Game panel", active: false) { TimeToFind(), thieves };
        MemorizationCard = Card(RoundButton.Look(Icon.Eye, Sun), title, Texts.Get("look"), LetLook);
        question = Card(Pictures.WantedThief, null, Texts.Get("find"), PutQuestionAway);
        outOfTime = Lost(Texts.Get("time"), Why.Time);
        outOfChances = Lost(Texts.Get("hearts"), Why.Hearts);
        manager = new()
        {
            m_whiteTransition = white,
            m_memorizationTimer = toRemember, m_timeToLook = timeToLook, m_memorizationPopup = MemorizationCard, m_levelText = title,
            m_gameTimer = toFind, m_gamePanel = clocks, m_roundBeginPopup = question, m_thievesCountText = thieves,
            m_gameOverTimePopup = outOfTime, m_gameOverChancesPopup = outOfChances,
            m_xMarks = hearts, m_help = help,
        };
        Add(manager);
        Add(
        [
            TopRow.Pause("Game"), new SceneObject("Help", at: Place.TopLeft(60, 170)) { help }, hearts,
            TimeToLook(), clocks,
            white, MemorizationCard, question, outOfTime, outOfChances,
        ]);
    }

    public SceneObject MemorizationCard { get; }

    /// <summary>The time to remember is nearly over: one sees and hears it coming.</summary>
    public bool IsFogNear => toRemember is { Stopped: false, RemainingTime: < FogBefore };

    /// <summary>The second card asks who wasn't here. It covers nobody, so a child may answer at once.</summary>
    public bool AsksWhoIsNew => question.Active && white.Alpha == 0;

    public void PutQuestionAway() => manager.OnRoundBeginPopupClicked();

    void LetLook() => manager.OnMemorizationPopupClicked();

    void ExplainAgain() => manager.ShowTutorial();

    SceneObject TimeToLook() => new("Time to look", active: false)
    {
        toRemember,
        new SceneObject("Eye", at: Place.TopRight(170, 60)) { timeToLook, new Prop(RoundButton.Look(Icon.Eye, Sun), at: (-100, 0), scale: 0.8f) },
    };

    /// <summary>It waits for the child's first move.</summary>
    SceneObject TimeToFind()
    {
        var move = new FirstMove(() => !toFind.Stopped);
        toFind.Runs = () => move.IsMade;
        return new("Clock") { move, toFind, TopRow.Clock(timeLeft) };
    }

    EndPanel Lost(string text, Picture reason) =>
        new(Texts.Get("over"), text, again: () => manager.ResetGame(), leave: () => manager.ExitGame(), why: LastPicture.Stolen(reason));

    /// <summary>Stands above the heads, so that everybody is seen: a sign that says what to do, and the way on.</summary>
    static SceneObject Card(Picture sign, Label? title, string text, Action go) => new("Card", at: (208, 276), active: false)
    {
        new Panel(CardWidth, CardHeight), new PopIn(), new SpokenText(text) { Delay = 0.3f },
        new Prop(sign, at: (-328, 0), scale: 0.86f),
        title is null ? [] : [new SceneObject("Title", at: (0, 30)) { title }],
        new SceneObject("Text", at: (0, title is null ? 0 : -26)) { new Label(text, Ui.Reading(510, 30)) },
        new WayOn(go, at: (332, 0), radius: 46),
    };
}
