namespace Kelmo.Games.SabedoriaRavevod2;

/// <summary>What lies over both riddles: buttons, clock, tutorial and the panels of their ends.</summary>
static class Hud
{
    public static Canvas OfAnimals(SS2_CharacterManager game)
    {
        SceneObject again = Again(game, game.ReloadScene);
        Canvas hud = Common(game, SS2_CharacterManager.SceneName, again, TutorialPages.Hops, !SS2_CharacterManager.shouldDestroyTutorial,
            SS2_CharacterManager.IsLastRound
                ? new EndPanel(Texts.Get("won.1"), Texts.Get("won.1.text"), next: () => Scenes.Load(SS2_HanoiManager.SceneName), shows: TutorialPages.TowerAhead(Tower.Starts[0]))
                : new EndPanel(Texts.Get("won.1"), Texts.Get("won.1.text"), next: game.NextRound, shows: TutorialPages.AnimalsAhead()),
            Lost("lost", Why.Time, game.ReloadScene));
        hud.Add(new SceneObject("Stuck") { new PressHere { { again, () => game.IsStuck } } });
        return hud;
    }

    public static Canvas OfTower(SS2_HanoiManager game)
    {
        Canvas hud = Common(game, SS2_HanoiManager.SceneName, Again(game, game.RestartGame), TutorialPages.Discs, !SS2_HanoiManager.shouldDestroyTutorialCanvas,
            SS2_HanoiManager.IsLastRound
                ? new EndPanel(Texts.Get("won.2"), Texts.Get("won.2.text"), next: () => Scenes.Load("SabedoriaRavevod2_Victory"), shows: LastPicture.TwoWomen())
                : new EndPanel(Texts.Get("won.1"), Texts.Get("tower"), next: game.NextRound, shows: TutorialPages.TowerAhead(Tower.Starts[^1])),
            Lost("lost", Why.Time, game.RestartGame));
        game.panels.Add(game.noMovesPanel = Lost("steps", Pictures.NoSteps, game.RestartGame));
        game.rewindButton = new RoundButton(Icon.Undo, Olive, game.GetBackOneMove, radius: 44);
        hud.Add(new SceneObject("Undo", at: Place.TopLeft(378, 58)) { game.rewindButton });
        hud.Add(new SceneObject("Moves", at: Place.BottomRight(66, 32)) { new Prop(Pictures.Tag), new SceneObject("Number") { game.moveCounterText } });
        return hud;
    }

    static Canvas Common(SS2_Puzzle game, string scene, SceneObject again, Func<PageTurner, TutorialPage[]> pages, bool hasTutorial, EndPanel won, EndPanel lost)
    {
        var clock = new Label("", Plate.Style);
        game.timerText = clock;
        (game.youWinPanel, game.youLosePanel) = (won, lost);
        game.tutorialCanvas = () => Tutorial(game, pages, isOpenedAgain: true);
        game.panels = new SceneObject("Panels", order: 20) { won, lost };
        if (hasTutorial) game.panels.Add(Tutorial(game, pages, isOpenedAgain: false));
        return new Canvas("Hud")
        {
            TopRow.Pause(scene), again,
            new SceneObject("Explain", at: Place.TopLeft(272, 58)) { new RoundButton(Icon.Help, Plum, game.InstantiateTutorialCanvas, radius: 44) },
            TopRow.Clock(clock), game.panels,
        };
    }

    /// <summary>Deaf as soon as the riddle is over: until its panel comes, a tap would throw away what was solved.</summary>
    static SceneObject Again(SS2_Puzzle game, Action begin)
    {
        SceneObject again = new("Again", at: Place.TopLeft(166, 58)) { new RoundButton(Icon.Replay, Lake, begin, radius: 44) { Once = true } };
        again.Add(new EachFrame(() => again.Deaf = !game.IsPlaying));
        return again;
    }

    static EndPanel Lost(string term, Picture reason, Action again) =>
        new(Texts.Get(term), Texts.Get($"{term}.text"), again, leave: () => Scenes.Load(TopRow.Menu), why: new Why(reason, LastPicture.MonkeyOnThrone()));

    static SceneObject Tutorial(SS2_Puzzle game, Func<PageTurner, TutorialPage[]> pages, bool isOpenedAgain)
    {
        var tutorial = new PanelTutorial(game);
        var turner = new PageTurner { AtEnd = Close };
        TutorialPage[] all = pages(turner);
        turner.m_panels = [.. all];
        if (isOpenedAgain)
            foreach (TutorialPage page in all) page.LeadBack(Close);
        return new SceneObject("Tutorial") { tutorial, Ui.Dimmed(), turner, all };

        void Close()
        {
            tutorial.DestroyCanvas();
            tutorial.StartTimer();
        }
    }
}
