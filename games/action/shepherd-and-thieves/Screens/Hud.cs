using Kelmo.Games.Generics;

namespace Kelmo.Games.OBomPastor2;

/// <summary>Chances, clocks and thieves along the upper edge; the cards of a round; the two ways to lose.</summary>
sealed class Hud : Canvas
{
    public const int Chances = 5;

    const float CardWidth = 810, CardHeight = 136, FogBefore = 2;

    readonly OBP2_UIManager manager = null!;                          // the buttons ask for it when they are pressed

    public Hud() : base("Hud")
    {
        Label playing = new("", Plate.Style), title = new("", Ui.Title(40));
        Timer toRemember = new() { Stopped = true }, toFind = new() { TextSink = playing, Stopped = true };
        var move = new FirstMove(() => !toFind.Stopped);
        toFind.Runs = () => move.IsMade;
        var thieves = TopRow.Count(Pictures.ThiefHead);
        HeartRow hearts = TopRow.Hearts(Chances);
        var help = new RoundButton(Icon.Help, Plum, () => manager.ShowTutorial(), radius: 44);
        var white = new Cover();
        var looking = new ProgressBar(at: (30, 0), width: 220);
        MemorizationCard = Card(RoundButton.Look(Icon.Eye, Sun), title, Texts.Get("look"), () => manager.OnMemorizationPopupClicked());
        SceneObject find = Card(Pictures.WantedThief, null, Texts.Get("find"), () => manager.OnRoundBeginPopupClicked());
        var outOfTime = new EndPanel(Texts.Get("over"), Texts.Get("time"), again: () => manager.ResetGame(), leave: () => manager.ExitGame(), why: LastPicture.Stolen(Why.Time));
        var outOfChances = new EndPanel(Texts.Get("over"), Texts.Get("hearts"), again: () => manager.ResetGame(), leave: () => manager.ExitGame(), why: LastPicture.Stolen(Why.Hearts));
        var panel = new SceneObject("Game panel", active: false) { new SceneObject("Clock") { move, toFind, TopRow.Clock(playing) }, thieves };
        Add(manager = new OBP2_UIManager
        {
            m_whiteTransition = white,
            m_memorizationTimer = toRemember,
            m_timeToLook = looking,
            m_gameTimer = toFind,
            m_gamePanel = panel,
            m_memorizationPopup = MemorizationCard,
            m_roundBeginPopup = find,
            m_gameOverTimePopup = outOfTime,
            m_gameOverChancesPopup = outOfChances,
            m_levelText = title,
            m_thievesCountText = thieves,
            m_xMarks = hearts,
            m_help = help,
        });
        Add(TopRow.Pause("Game"));
        Add(new SceneObject("Help", at: Place.TopLeft(60, 170)) { help });
        Add(hearts);
        Add(new SceneObject("Time to look", active: false) { toRemember, new SceneObject("Eye", at: Place.TopRight(170, 60)) { looking, new Prop(RoundButton.Look(Icon.Eye, Sun), at: (-100, 0), scale: 0.8f) } });
        foreach (SceneObject part in new[] { panel, white, MemorizationCard, find, outOfTime, outOfChances }) Add(part);
    }

    public SceneObject MemorizationCard { get; }

    /// <summary>The time to remember is nearly over: one sees and hears it coming.</summary>
    public bool IsFogNear => manager.m_memorizationTimer is { Stopped: false, RemainingTime: < FogBefore };

    /// <summary>The second card asks who wasn't here. It covers nobody, so a child may answer at once.</summary>
    public bool AsksWhoIsNew => manager.m_roundBeginPopup.Active && manager.m_whiteTransition.Alpha == 0;

    public void PutQuestionAway() => manager.OnRoundBeginPopupClicked();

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
