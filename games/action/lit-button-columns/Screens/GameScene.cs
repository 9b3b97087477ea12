namespace Kelmo.Games.SansaoEDalila;

/// <summary>The hall with its buttons, and all panels around the play.</summary>
static class GameScene
{
    /// <summary>Where the stones come to lie at the end, one after the other: from the sides to the middle. None hits Samson, who has won.</summary>
    static readonly (float X, float Y)[] heap = [(-560, -240), (560, -250), (-390, -290), (390, -280), (-530, -80), (540, -90), (-215, -310), (220, -315)];

    public static void Build(Scene scene)
    {
        Term[] levels = Texts.Story("card"), won = Texts.Story("won");
        Term lost = Texts.All("lost.text");
        SD1_UIManager ui = null!;
        var hall = new Hall(() => ui?.Pushed ?? 0);
        Tally[] goals = [.. levels.Select(_ => LevelCard.Goal())];
        SceneObject[] buttons = [PushButton.At(-Hall.PillarX, Hall.Hands), PushButton.At(Hall.PillarX, Hall.Hands)];
        SceneObject[] rocks = [.. heap.Select((_, i) => new Prop(Pictures.Stones[i % Pictures.Stones.Length], at: (0, 900), scale: 0.95f, name: "Stone"))];
        SceneObject hearts = new("Hearts", Place.TopLeft(150, 54)), play = new("Gameplay", active: false), stones = new("Stones", active: false);
        SD1_Tutorial pages = new() { AtEnd = () => ui.ChangeModeState() };
        pages.m_panels = [new TutorialPage(pages, Texts.Get("tutorial"), new Lesson()), new Practice(pages.NextTutorialPage)];

        ui = new SD1_UIManager
        {
            historyGO = Story.Before(() => ui.ChangeModeState()),
            tutorialGO = new SceneObject("Tutorial", active: false) { pages, pages.m_panels },
            gameplayGO = play, rockGO = stones, rocks = rocks, dust = new(() => new SceneObject("Dust", scale: 1.8f) { Particles.Burst(12, 560, Pictures.Dust) }),
            levelGO = [.. levels.Select((text, level) => LevelCard.Make(level, text.Now, goals[level], () => ui.StartGame(), () => ui.SayLevel()))], goals = goals,
            victoryGO = [.. won.Select((head, level) => new EndPanel(head.Now, TextOf(level, won.Length), leave: () => ui.QuitGame(), next: () => ui.CloseVictory(), isSaid: false, shows: LastPicture.Cracked(level)))],
            defeatGO = new EndPanel(Texts.Get("lost"), lost.Now, again: () => ui.RestartGame(), leave: () => ui.QuitGame(), isSaid: false, why: LastPicture.Tired()),
            lifeDisplay = hearts, life = new(() => new Prop(Ui.Heart, name: "Heart")),
            leftCol = hall.LeftPillar, rightCol = hall.RightPillar, leftColumn = Pictures.Pillars, rightColumn = Pictures.Pillars,
            victorySound = Sounds.Effect("cheer"), defeatSound = Sounds.Effect("harp-down"), rockSound = Sounds.Effect("crash"),
            gameoverPortuguese = lost.PtVoice, gameoverEnglish = lost.EnVoice, gameoverSpanish = lost.EsVoice,
            levelAudioPortuguese = [.. levels.Select(it => it.PtVoice)], levelAudioEnglish = [.. levels.Select(it => it.EnVoice)], levelAudioSpanish = [.. levels.Select(it => it.EsVoice)],
            victoryAudioPortuguese = [.. won.Select(it => it.PtVoice)], victoryAudioEnglish = [.. won.Select(it => it.EnVoice)], victoryAudioSpanish = [.. won.Select(it => it.EsVoice)],
        };

        play.Add(new SD1_LevelController { gameButtons = [.. buttons.Select(button => button.Get<SD1_ButtonBehaviour>())] });
        play.Add([new SceneObject("Buttons") { buttons }, hearts, TopRow.Pause(ui.PauseGame), .. ui.levelGO, .. ui.victoryGO, ui.defeatGO]);
        stones.Add(heap.Select((place, i) => new SceneObject("Place", at: place) { rocks[i] }));
        SceneObject room = hall.Build();
        ui.tutorialGO.IsFarOff = stones.IsFarOff = true;
        foreach (SceneObject panel in ui.victoryGO) panel.IsFarOff = true;
        room.IsFarOff = play.IsFarOff = SD1_GameManager.instance.levelIndex == 0;                  // behind the story
        scene.Add(room, new Canvas("Game") { ui, play, ui.historyGO, ui.tutorialGO, stones, ui.MakePausePanel() });
    }

    static string TextOf(int level, int count) => level == count - 1 ? Texts.Get("all") : Texts.Get("passed") + (level + 1);
}
