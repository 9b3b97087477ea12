namespace Kelmo.Games.HistoriaJonas2;

/// <summary>What lies over a land: arrows, clock, the way to begin it again, the tutorial and the panels of both ends.</summary>
static class Hud
{
    /// <param name="level">The scene that the pause can begin again.</param>
    public static Canvas Build(HJ2_GameManager game, string level, bool hasTutorial)
    {
        var clock = new Label("", Plate.Style);
        game.timerText = clock;
        game.youWinPanel = new EndPanel(Texts.Get("won"), Texts.Get("won.text"), next: game.GoToNextScene, shows: Pictures.Arrived());
        game.youLosePanel = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: game.ClickRestartButton, leave: game.ReturnMenu,
            why: new Why(Why.Time, Pictures.Asleep()));
        game.stateCanvas = new SceneObject("State", active: false) { game.youWinPanel, game.youLosePanel };

        var cross = new SteerCross();
        var steering = new SceneObject("Cross", at: SteerCross.Corner) { cross, new HJ2_ButtonsManager(cross) };
        SceneObject again = new("Again", at: Place.TopLeft(166, 58)) { new RoundButton(Icon.Replay, Lake, game.ClickRestartButton, radius: 44) { Once = true } };
        var hud = new Canvas("Hud")
        {
            steering, Arrows.HowTo(steering, WayToGo), again,
            new SceneObject("Stuck") { new PressHere { { again, () => Scenes.Find<BoxYard>()!.IsStuck } } },
            TopRow.Pause(level), TopRow.Clock(clock),
        };
        if (hasTutorial) hud.Add(game.tutorialCanvas = Tutorial(game));
        hud.Add(game.stateCanvas);
        return hud;
    }

    /// <summary>From Jonah to the nearest box: there he has something to do. At last to the way out.</summary>
    static Vector2 WayToGo()
    {
        Vector2 jonah = Scenes.Find<HJ2_PlayerBehaviour>()!.Object.WorldPosition;
        SceneObject goal = Scenes.Find<BoxYard>()!.Boxes.MinBy(box => Vector2.Distance(box.WorldPosition, jonah)) ?? Scenes.Find("Way out")!;
        return goal.WorldPosition - jonah;
    }

    static SceneObject Tutorial(HJ2_GameManager game)
    {
        SceneObject canvas = null!;
        var tutorial = new PageTurner
        {
            AtEnd = () =>
            {
                canvas.Destroy();
                game.InitTimer();
            },
        };
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("push"), TutorialPictures.Push()),
            new TutorialPage(tutorial, Texts.Get("gate"), TutorialPictures.Gate()),
            new TutorialPage(tutorial, Texts.Get("stuck"), TutorialPictures.Stuck()),
        ];
        return canvas = new SceneObject("Tutorial") { Ui.Dimmed(), tutorial, tutorial.m_panels };
    }
}
