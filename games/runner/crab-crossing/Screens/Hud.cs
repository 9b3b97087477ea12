/*
 * Builds the canvas over the riverbed and wires its buttons to TRJ2_UIController. The private
 * constructor makes the panels and hands them to the controller, which later switches them on and
 * off; All then puts them into the canvas. The clock label and the heart row are shared: Round
 * shows them, the controller writes to them.
 */
namespace Kelmo.Games.RiverCrossing;

/// <summary>What lies over the riverbed: the walk button with hearts and clock, and the panels before and after a level.</summary>
sealed class Hud
{
    readonly int level = TRJ2_GameManager.instance.GetLevelIndex();
    readonly Label timer = new("", Plate.Style);
    readonly HeartRow hearts = TopRow.Hearts(3);
    readonly TRJ2_UIController ui;

    /// <summary>
    /// The panel methods run while this initializer is still being evaluated, so ui is null in
    /// them. They may use it only inside lambdas that run after a press; a method group such as
    /// ui.SkipTutorial would be bound at once and throw.
    /// </summary>
    Hud(TRJ2_ScenarioMovement walk) => ui = new()
    {
        tutorialGO = Tutorial(), gameplayGO = Round(walk), levelGO = LevelPanel(), victoryGO = Won(), defeatGO = Lost(),
        timer = timer, lifeDisplay = hearts, redFade = new Flash(),
        hitSound = Sounds.Effect("boing"), levelCompleteSound = Sounds.Effect("level-up"), gameOver = Sounds.Effect("harp-down"),
    };

    public static Canvas Build(TRJ2_ScenarioMovement walk) => new Hud(walk).All();

    Canvas All() => new("Hud") { ui, ui.gameplayGO, ui.redFade, ui.tutorialGO, ui.levelGO, ui.victoryGO, ui.defeatGO, ui.MakePausePanel() };

    SceneObject Tutorial()
    {
        var tutorial = new PageTurner { AtEnd = () => ui.SkipTutorial() };
        tutorial.m_panels = Lesson.Pages(tutorial);
        return new("Tutorial", active: false) { tutorial, tutorial.m_panels };
    }

    /// <summary>
    /// Pressing goes through walk.Walk, which does nothing unless the game is being played; letting
    /// go clears the move state in any case. LostWay likewise gets the walker only during play, and
    /// null behind a panel.
    /// </summary>
    SceneObject Round(TRJ2_ScenarioMovement walk)
    {
        // Behind him: on the other side it would hide the stones that come.
        var button = new HeldButton("Walk", Place.BottomLeft(116, 116), Icon.Right, () => { }, Key.Right, Key.Space,
            (it, _) => new HoldSignal(it) { OnDown = walk.Walk, OnUp = walk.Stop });
        return new("Round", active: false)
        {
            TopRow.Pause(() => ui.PauseGame()), hearts, TopRow.Clock(timer), button,
            new SceneObject("Help")
            {
                new PressHere(patience: 0.4f, notices: 0.4f) { { button, Lookout.IsWayFree } },
                new LostWay(() => TRJ2_GameManager.instance.GetGameState() ? TRJ2_LevelController.instance.GetCharacter() : null),
            },
        };
    }

    /// <summary>Where the way leads this time.</summary>
    SceneObject LevelPanel() => new("Level panel", active: false)
    {
        Ui.Dimmed(0.35f),
        new SceneObject("Sheet")
        {
            new PopIn(),
            new Panel(760, 470, $"{Texts.Get("level")} {level + 1}"),
            new SceneObject("Goal", at: (0, 36)) { new SceneWindow(680, 290, Lesson.Goal(level)) },
            new WayOn(() => ui.SkipLevelText(), at: (0, -200), radius: 62, Icon.Play),
        },
        TopRow.Home(),
    };

    /// <summary>
    /// Levels count from 0 and the texts from 1: level 0 reads "won.1" and "won.1.text".
    /// </summary>
    EndPanel Won() =>
        new(Texts.Get($"won.{level + 1}"), Texts.Get($"won.{level + 1}.text"), next: () => ui.GoNextLevel(), shows: EndPanel.Window(Lesson.Arrived(level)));

    static EndPanel Lost()
    {
        TRJ2_GameManager game = TRJ2_GameManager.instance;
        return new(Texts.Get("over"), Texts.Get("over.text"), again: game.RestartGame, leave: game.GoToMenu, why: LastPicture.Barefoot());
    }
}
