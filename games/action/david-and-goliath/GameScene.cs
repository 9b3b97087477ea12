/*
 * Builds the play scene in one pass: labels and containers come first, then the controller that
 * gets them, then the pages and buttons that call the controller, and last the canvas that holds
 * them all. The end panels are made while the controller is being made, so their buttons reach it
 * through a captured variable. From then on the controller decides which container or panel is
 * seen, and fills the labels.
 */
namespace Kelmo.Games.DaviEGolias;

/// <summary>The panels around the play. What stands in a level is in <see cref="JarScenery"/> and <see cref="GoliathScenery"/>.</summary>
static class GameScene
{
    public static void Build(Scene scene)
    {
        Label time = new("", Plate.Style), lives = new("", Plate.Style), score = new("", Plate.Style);
        JarLevel[] jars = GameFiles.Here.Json<JarLevel[]>("levels.json");
        // "Level" is an empty placeholder that must stay the first child of the play: the
        // controller takes Children[0] as the current level and destroys it when it lays out a
        // real one.
        SceneObject play = new("Gameplay") { new SceneObject("Level") }, tutorial = new("Tutorial", active: false), cards = new("Cards", active: false);
        // Declared before it has a value, because the lambdas in Lost and Won capture the
        // variable. They read it at a press, when it is set; a plain ui.RestartGame there would be
        // read while it is still null.
        DG1_UIController ui = null!;
        EndPanel Lost(string term) => new(Texts.Get(term), Texts.Get(term + ".text"), again: () => ui.RestartGame(), leave: () => ui.QuitGame(), isSaid: false);
        EndPanel Won(string term, Action next) => new(Texts.Get(term), Texts.Get(term + ".text"), leave: () => ui.QuitGame(), next: next, isSaid: false);

        ui = new DG1_UIController
        {
            tutorialGO = tutorial, gameplayGO = play, popupGO = cards,
            victoryGO = Won("won", () => ui.CloseVictory()),
            defeatLifeGO = Lost("lives"), defeatTimeGO = Lost("time"),
            finalVictoryGO = Won("victory", () => ui.FinalVictory()),
            timeText = time, lifeText = lives, scoreText = score,
            levels =
            [
                new(() => JarScenery.Build(Pictures.Pasture, jars[0], hasTwoRings: false)),
                new(() => JarScenery.Build(Pictures.Brook, jars[1], hasTwoRings: true)),
                new(() => JarScenery.Build(Pictures.Camp, jars[2], hasTwoRings: true)),
                new(GoliathScenery.Build),
            ],
            gameoverSound = Sounds.Effect("harp-down"), victorySound = Sounds.Effect("cheer"),
            objectivePortuguese = Pt("objective"), objectiveEnglish = En("objective"), objectiveSpanish = Es("objective"),
            excelentPortuguese = Pt("won.text"), excelentEnglish = En("won.text"), excelentSpanish = Es("won.text"),
            victoryPortuguese = Pt("victory.text"), victoryEnglish = En("victory.text"), victorySpanish = Es("victory.text"),
            defeatTimePortuguese = Pt("time.text"), defeatTimeEnglish = En("time.text"), defeatTimeSpanish = Es("time.text"),
            defeatLifePortuguese = Pt("lives.text"), defeatLifeEnglish = En("lives.text"), defeatLifeSpanish = Es("lives.text"),
            levelAudioPortuguese = [.. LevelTerms.Select(Pt)], levelAudioEnglish = [.. LevelTerms.Select(En)], levelAudioSpanish = [.. LevelTerms.Select(Es)],
        };

        // Added after the controller exists, so ui.PauseGame can be passed directly. The buttons
        // also land behind "Level" in the list of children, which keeps it first.
        play.Add([TopRow.Pause(ui.PauseGame), new Plate(Icon.Heart, lives, at: Place.TopLeft(190, 52), width: 130), TopRow.Points(score), TopRow.Clock(time)]);
        tutorial.Add(new LessonPage(Texts.Get("objective"), ui, new Lesson()));
        cards.Add(LevelTerms.Select((term, level) => new LevelCard(level, Texts.Get(term), ui)));

        scene.Add(new Prop(Pictures.Pasture), new Canvas("Game")
        {
            ui,
            play, tutorial, cards,
            ui.victoryGO, ui.defeatLifeGO, ui.defeatTimeGO, ui.finalVictoryGO, ui.MakePausePanel(),
        });
    }

    /// <summary>
    /// Gives "level.0" to "level.3". The count must match the four entries in levels, since cards
    /// and speech are found by the number of the level.
    /// </summary>
    static IEnumerable<string> LevelTerms => Enumerable.Range(0, 4).Select(level => $"level.{level}");

    static AudioClip Pt(string term) => Sounds.Speech(Texts.All(term).Pt, Tongue.Portuguese);

    static AudioClip En(string term) => Sounds.Speech(Texts.All(term).En, Tongue.English);

    static AudioClip Es(string term) => Sounds.Speech(Texts.All(term).Es, Tongue.Spanish);
}
