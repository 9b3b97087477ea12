namespace Kelmo.Games.RiverCrossing;

/// <summary>What lies over the riverbed: the walk button with hearts and clock, and the panels before and after a level.</summary>
static class Hud
{
    public static Canvas Build(TRJ2_ScenarioMovement walk)
    {
        int level = TRJ2_GameManager.instance.GetLevelIndex();
        var timer = new Label("", Plate.Style);
        HeartRow hearts = TopRow.Hearts(3);
        TRJ2_UIController ui = null!;
        var tutorial = new PageTurner { AtEnd = () => ui.SkipTutorial() };
        tutorial.m_panels = Lesson.Pages(tutorial);
        ui = new TRJ2_UIController
        {
            tutorialGO = new SceneObject("Tutorial", active: false) { tutorial, tutorial.m_panels },
            gameplayGO = new SceneObject("Round", active: false),
            levelGO = LevelPanel(level, () => ui.SkipLevelText()),
            victoryGO = new EndPanel(Texts.Get($"won.{level + 1}"), Texts.Get($"won.{level + 1}.text"), next: () => ui.GoNextLevel(), shows: EndPanel.Window(Lesson.Arrived(level))),
            defeatGO = new EndPanel(Texts.Get("over"), Texts.Get("over.text"), again: () => TRJ2_GameManager.instance.RestartGame(), leave: () => TRJ2_GameManager.instance.GoToMenu(), why: LastPicture.Barefoot()),
            timer = timer, lifeDisplay = hearts, redFade = new Flash(),
            hitSound = Sounds.Effect("boing"), levelCompleteSound = Sounds.Effect("level-up"), gameOver = Sounds.Effect("harp-down"),
        };
        // Behind him: on the other side it would hide the stones that come.
        var button = new HeldButton("Walk", Place.BottomLeft(116, 116), Icon.Right, () => { }, Key.Right, Key.Space, (it, _) => new HoldSignal(it) { OnDown = walk.Walk, OnUp = walk.Stop });
        ui.gameplayGO.Add(
        [
            TopRow.Pause(ui.PauseGame), hearts, TopRow.Clock(timer), button,
            new SceneObject("Help") { new PressHere { { button, Lookout.IsWayFree } } },
        ]);
        return new Canvas("Hud") { ui, ui.gameplayGO, ui.redFade, ui.tutorialGO, ui.levelGO, ui.victoryGO, ui.defeatGO, ui.MakePausePanel() };
    }

    /// <summary>Where the way leads this time.</summary>
    static SceneObject LevelPanel(int level, Action go) => new("Level panel", active: false)
    {
        Ui.Dimmed(0.35f),
        new SceneObject("Sheet")
        {
            new PopIn(),
            new Panel(760, 470, $"{Texts.Get("level")} {level + 1}"),
            new SceneObject("Goal", at: (0, 36)) { new SceneWindow(680, 290, Lesson.Goal(level)) },
            new WayOn(go, at: (0, -200), radius: 62, Icon.Play),
        },
        TopRow.Home(),
    };
}
