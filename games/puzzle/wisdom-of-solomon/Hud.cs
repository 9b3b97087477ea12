namespace Kelmo.Games.SabedoriaRavevod2;

/// <summary>What lies over both riddles: buttons, clock, tutorial and the panels of their ends.</summary>
static class Hud
{
    /// <param name="isNew">The tutorial comes first.</param>
    public static SceneObject[] Common(SS2_Puzzle game, string scene, SceneObject again, bool isNew)
    {
        game.panels.Add([game.youWinPanel, game.youLosePanel]);
        if (isNew) game.panels.Add(Tutorial(game, isOpenedAgain: false));
        return
        [
            TopRow.Pause(scene), again,
            new("Explain", at: Place.TopLeft(272, 58)) { new RoundButton(Icon.Help, Plum, game.InstantiateTutorialCanvas, radius: 44) },
            TopRow.Clock(game.timerText!), game.panels,
        ];
    }

    /// <summary>Deaf as soon as the riddle is over: until its panel comes, a tap would throw away what was solved.</summary>
    public static SceneObject Again(SS2_Puzzle game, Action begin)
    {
        SceneObject again = new("Again", at: Place.TopLeft(166, 58)) { new RoundButton(Icon.Replay, Lake, begin, radius: 44) { Once = true } };
        again.Add(new EachFrame(() => again.Deaf = !game.IsPlaying));
        return again;
    }

    public static EndPanel Lost(string term, Picture reason, Action again) =>
        new(Texts.Get(term), Texts.Get($"{term}.text"), again, leave: () => Scenes.Load(TopRow.Menu), why: new Why(reason, LastPicture.MonkeyOnThrone()));

    /// <param name="isOpenedAgain">By somebody who is in the middle of the game.</param>
    public static SceneObject Tutorial(SS2_Puzzle game, bool isOpenedAgain)
    {
        var tutorial = new SS2_CanvasController(game);
        var turner = new PageTurner { AtEnd = Close };
        TutorialPage[] pages = game.tutorialCanvas(turner);
        turner.m_panels = [.. pages];
        if (isOpenedAgain)
            foreach (TutorialPage page in pages) page.LeadBack(Close);
        return new SceneObject("Tutorial") { tutorial, Ui.Dimmed(), turner, pages };

        void Close()
        {
            tutorial.DestroyCanvas();
            tutorial.StartTimer();
        }
    }
}
