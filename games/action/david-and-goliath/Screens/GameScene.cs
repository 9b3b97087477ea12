/*
 * Puts together the controller, the play, the tutorial, the cards and the end panels, and hands
 * them to the scene as one canvas. The constructor makes the controller and everything it must be
 * given; All then arranges the finished objects. Buttons call the controller through lambdas,
 * since most are made before it exists. The controller opens and closes the panels and swaps the
 * level inside the play.
 */
namespace Kelmo.Games.DaviEGolias;

/// <summary>The panels around the play. What stands in a level is in <see cref="JarScenery"/> and <see cref="GoliathScenery"/>.</summary>
sealed class GameScene
{
    /// <summary>
    /// Set before the constructor body runs, so that the plates in Play and the controller share
    /// the same labels: what the controller writes appears in the top row.
    /// </summary>
    readonly Label clock = new("", Plate.Style), hearts = new("", Plate.Style), score = new("", Plate.Style);
    readonly Term objective = Texts.All("objective");
    /// <summary>
    /// Used for the cards and for levelAudio alike, so the text on a card and the speech have the
    /// same index.
    /// </summary>
    readonly Term[] levels = Texts.Story("level");
    readonly DG1_UIController ui;

    GameScene()
    {
        // While this initialiser runs, the field ui is still null. Tutorial, Play, Cards, Won and
        // Lost may therefore use it inside lambdas, but not read it at once.
        ui = new DG1_UIController
        {
            tutorialGO = Tutorial(), gameplayGO = Play(), popupGO = Cards(), levels = [.. Levels()],
            victoryGO = Won("won", next: () => ui!.CloseVictory(), LastPicture.Practised()),
            finalVictoryGO = Won("victory", next: () => ui!.FinalVictory(), LastPicture.Fallen()),
            defeatLifeGO = Lost("lives", Why.Hearts), defeatTimeGO = Lost("time", Why.Time),
            timeText = clock, lifeText = hearts, scoreText = score,
            gameoverSound = Sounds.Effect("harp-down"), victorySound = Sounds.Effect("cheer"),
            objective = objective, levelAudio = levels, excelent = Texts.All("won.text"), victory = Texts.All("victory.text"),
            defeatTime = Texts.All("time.text"), defeatLife = Texts.All("lives.text"),
        };
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All() =>
    [
        new Prop(Pictures.Pasture),
        new Canvas("Game")
        {
            ui,
            ui.gameplayGO, ui.tutorialGO, ui.popupGO,
            ui.victoryGO, ui.defeatLifeGO, ui.defeatTimeGO, ui.finalVictoryGO, new SceneObject("Panels", order: 20) { ui.MakePausePanel() },
        },
    ];

    /// <summary>
    /// "Level" has to be the first child, because the controller takes Children[0] as the current
    /// level, destroys it and puts the next one in its place.
    /// </summary>
    SceneObject Play() => new("Gameplay")
    {
        new SceneObject("Level"),
        TopRow.Pause(() => ui.PauseGame()), new Plate(Icon.Heart, hearts, at: Place.TopLeft(190, 52), width: 130), TopRow.Points(score), TopRow.Clock(clock),
    };

    SceneObject Tutorial() => new("Tutorial", active: false)
    {
        Ui.Dimmed(0.35f), new TutorialPage(objective.Now, () => ui.CloseTutorial(), () => ui.SayObjective(), new Lesson()),
    };

    /// <summary>
    /// The cards must be in the order of the levels: the controller hands these children to its
    /// rounds.
    /// </summary>
    SceneObject Cards() => new("Cards", active: false)
    {
        levels.Select((text, level) => LevelCard.Make(level, text.Now, () => ui.ClosePopup(), () => ui.SayLevel())),
    };

    EndPanel Won(string term, Action next, SceneWindow shows) =>
        new(Texts.Get(term), Texts.Get(term + ".text"), leave: () => ui.QuitGame(), next: next, isSaid: false, shows: shows);

    /// <summary>
    /// isSaid is false because the controller says the words itself when it opens the panel;
    /// otherwise they could be heard twice.
    /// </summary>
    EndPanel Lost(string term, Picture reason) =>
        new(Texts.Get(term), Texts.Get(term + ".text"), again: () => ui.RestartGame(), leave: () => ui.QuitGame(),
            isSaid: false, why: LastPicture.Missed(reason));

    /// <summary>
    /// The order is fixed by the controller, which treats index 0 as practice and 3 as Goliath and
    /// has limits for four levels.
    /// </summary>
    static Template[] Levels()
    {
        // Read once and shared by the lambdas. The file needs at least three entries, and a
        // missing one would show when its level is built, not here.
        JarLevel[] jars = GameFiles.Here.Json<JarLevel[]>("levels.json");
        return
        [
            new(() => JarScenery.Build(Pictures.Pasture, jars[0], hasTwoRings: false, Resting(Animals.Sheep, -510, 1.25f), Resting(Animals.Lamb, -170, 1.1f))),
            Later(() => JarScenery.Build(Pictures.Brook, jars[1], hasTwoRings: true,
                Resting(Animals.Sheep with { Does = Doing.Drink }, -270, 1.1f), new Prop(Pictures.Stones, at: (250, -330), scale: 0.9f))),
            Later(() => JarScenery.Build(Pictures.Camp, jars[2], hasTwoRings: true,
                new Person(Cast.FrightenedSoldier, at: (-270, -340), scale: 1.2f, Gesture.Sit), new Prop(Pictures.Fire, at: (260, -338), scale: 0.9f))),
            Later(GoliathScenery.Build),
        ];
    }

    /// <summary>Painted while the first level is played.</summary>
    static Template Later(Func<SceneObject> level) => new(() =>
    {
        SceneObject built = level();
        built.IsFarOff = true;
        return built;
    });

    static SceneObject Resting(Beast beast, float x, float size) => new("Sheep", at: (x, -344), scale: size) { new LivingView(beast), new Sway(1.2f) };
}
