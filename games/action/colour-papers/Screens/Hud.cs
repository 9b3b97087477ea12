/*
 * Lays out the counters, clock and hearts, and creates the OSI_UIController that runs the game,
 * with its pages, cards and panels. Buttons lead back to the controller: story to tutorial,
 * tutorial to the first card, card to play, and a won panel to the next level. Cards and end
 * panels are children of play, so they can only show once play is active.
 */
namespace Kelmo.Games.ServoImpiedoso;

/// <summary>The counters above, and everything that comes before a level and after it.</summary>
sealed class Hud : Canvas
{
    /// <summary>
    /// Chances has to equal the constant of the same name in OSI_UIController, which shows that
    /// many hearts at each level's start. HeaderTexts counts the text pairs from won.1 to won.3.
    /// </summary>
    const int Chances = 5, HeaderTexts = 3;
    const float Middle = -40, HeartsAt = 134;

    /// <summary>The hearts don't float in the sky.</summary>
    static readonly Picture plate = Pen.Draw(pen => pen.Fill(Shape.Box(-172, -33, 344, 66, 33), Milk, 5));

    readonly Label timer = new("", Plate.Style);
    readonly HeartRow hearts = new(Chances, at: Place.Top(HeartsAt, Middle - 120));
    readonly OSI_UIController ui;

    public Hud(SceneObject play, Servant servant)
    {
        ui = new()
        {
            introduction = new StoryPages(Story.Before(), StoryPictures.Before(), atEnd: Explain), tutorial = Tutorial(), gameplay = play,
            servant = servant, timer = timer, lifeDisplay = hearts,
            objective = [.. OSI_GameManager.Instance.levels.Select((level, i) => Objective.Card(i, level, Begin))],
            objectiveDisplay =
            [
                .. OSI_LevelSettings.Colours.Select(colour => new Tally(Pictures.Paper(colour), at: default, OSI_UIController.quantityToBeCollected)),
            ],
            nextLevel = [.. Enumerable.Range(1, HeaderTexts).Select(Won)],
            victory = new EndPanel(Texts.Get("victory"), Texts.Get("victory.text"), next: GoOn, shows: Forgiven.Picture()),
            defeatByTime = Lost("time", "QUE PENA! O TEMPO ACABOU!", "¡QUÉ PENA! ¡EL TIEMPO SE HA TERMINADO!", LastPicture.TooLate()),
            defeatByLife = Lost("life", "QUE PENA! SUAS CHANCES ACABARAM!", "¡QUÉ PENA! ¡TUS OPORTUNIDADES SE HAN TERMINADO!", LastPicture.Wrapped()),
        };
        play.IsFarOff = ui.tutorial.IsFarOff = true;                  // the story comes first
        play.Add(
        [
            TopRow.Pause(ui.PauseGame), TopRow.Clock(timer), new Prop(plate, at: Place.Top(HeartsAt, Middle)), hearts,
            new SceneObject("Counters", Place.Top(54, Middle)) { ui.objectiveDisplay },
        ]);
        play.Add([.. ui.objective, .. ui.nextLevel, ui.victory, ui.defeatByTime, ui.defeatByLife]);
        Add([new SceneObject("Screen") { ui }, play, ui.introduction, ui.tutorial, ui.MakePausePanel()]);
    }

    /// <summary>
    /// This method and the next two read ui only when called. While the initializer above runs, ui
    /// is still null, so passing ui.goToTutorial itself there would fail.
    /// </summary>
    void Explain() => ui.goToTutorial();

    void Begin() => ui.goToGameplay();

    void GoOn() => ui.nxtLevel();

    SceneObject Tutorial() => new("Tutorial", active: false) { new TutorialPage(Texts.Get("catch"), () => ui.goToObjective(), say: null, Lesson.Catch()) };

    EndPanel Won(int number) =>
        new(Texts.Get($"won.{number}"), Texts.Get($"won.text.{number}"), leave: () => ui.QuitGame(), next: GoOn, shows: Forgiven.Picture());

    /// <summary>In English only the title says what has ended.</summary>
    EndPanel Lost(string reason, string portuguese, string spanish, Why why)
    {
        string title = Texts.Get(reason), text = LocalizationText2021.GetCorrectTextLocalized(portuguese, " ", spanish);
        // The blank passed between the two translations comes back where neither applies, and then
        // the general text "again" fills the panel.
        if (string.IsNullOrWhiteSpace(text)) text = Texts.Get("again");
        // The panel is told not to speak, as the SpokenText inside it reads title and text
        // together after 0.6 seconds.
        return new EndPanel(title, text, again: () => ui.RestartGame(), leave: () => ui.QuitGame(), isSaid: false, why: why)
        {
            new SpokenText($"{title} {text}") { Delay = 0.6f },
        };
    }
}
