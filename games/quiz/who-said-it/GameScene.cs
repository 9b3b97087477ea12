/*
 * Puts a round together: it draws the content, makes faces, labels and panels, and hands them all
 * to one JDP_UIController, which the buttons call back. Build runs the constructor first and then
 * All, which hangs the finished parts into the scene. People, faces and answers are tied by one
 * number, the index in content.People.
 */
namespace Kelmo.Games.QuemDisse;

/// <summary>A large bubble with what a shadow says, and below it three who lean out of their windows: whose is it?</summary>
sealed class GameScene
{
    const float WindowSize = 1.14f;

    /// <summary>
    /// Draw shuffles lines and cards but leaves People in the order of the file, so an index into
    /// it holds for the whole round.
    /// </summary>
    readonly Content content = Content.Read().Draw();
    readonly JDP_GameManager game = JDP_GameManager.Instance;
    readonly Said line = new(at: (24, 176)) { Order = 2 };
    readonly SceneObject points, audience;
    readonly JDP_UIController ui;

    GameScene()
    {
        // Both labels are shared: a plate or panel displays them, and ui holds the same objects as
        // scoreText and recordText.
        Label score = new("", Plate.Style), record = new("", Ui.Reading(440, 34));
        Picture[] faces = [.. content.People.Select(Pictures.Waiting)];
        audience = new("Audience", at: (0, -166)) { faces.Select(Face) };
        points = new Plate(Icon.Star, score, at: Place.TopRight(104, 124)) { new Tap(ShowScore) };
        points.Find<Image>()!.Touchable = true;
        ui = new()
        {
            questions = [.. content.Lines.Select(l => l.Now)],
            questionsID = [.. content.Lines.Select(l => Array.FindIndex(content.People, p => p.Figure == l.Who))],
            questionsSign = [.. content.Lines.Select(l => (l.Asked, l.Known))],
            charactersSprite = faces, wrongAnswerSprite = [.. content.People.Select(Pictures.Puzzled)], gladSprite = [.. content.People.Select(Pictures.Glad)],
            informationCards = [.. content.Cards.Select(Panels.Information)],
            tutorial = Explained(), gameplay = new("Round", active: false), questionText = line, faces = audience.Children,
            timer = new("", Plate.Style), scoreText = score, recordText = record, lifeDisplay = TopRow.Hearts(3),
            victoryBox = new EndPanel(Texts.Get("won"), Texts.Get("won.text"), next: game.congrats, shows: Panels.Glad(content.People, 0, 2, 4)),
            defeatLifeBox = Lost("lives", Why.Hearts), defeatTimeBox = Lost("time", Why.Time),
            recordBox = NewRecord(), scoreBox = Panels.Score(record),
            shineObject = new Template(() => new Prop(Pictures.Shine)), stars = new StarFlight(points), taken = Sounds.Effect("pick-up"),
            newQuestion = Sounds.Effect("pop"), skipNScore = Sounds.Effect("whoosh"), wrongAnswer = Sounds.Effect("wrong"),
            rightAnswer = Sounds.Effect("right"), informationSound = Sounds.Effect("page"), people = Sounds.Effect("crowd"),
        };
        // Only now, because Round reads ui at once for the clock, the hearts and the buttons.
        ui.gameplay.Add(Round());
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All() =>
    [
        new Prop(House.Street),
        new Canvas
        {
            ui, ui.stars, ui.gameplay,
            new SceneObject("Panels", order: 2)
            {
                ui.tutorial, ui.informationCards,
                ui.victoryBox, ui.defeatLifeBox, ui.defeatTimeBox, ui.recordBox, ui.scoreBox, ui.MakePausePanel(),
            },
        },
    ];

    SceneObject[] Round() =>
    [
        audience, line,
        new SceneObject("Cat", at: (-560, 0), scale: 0.95f) { new AnimalView(Animals.Cat) },
        new SceneObject("Bird", at: (530, 2), scale: 0.8f) { new AnimalView(Animals.Sparrow) { FacesLeft = true } },
        new Prop(Pictures.Pot, at: (-205, -352)), new Prop(Pictures.Pot, at: (205, -352)),
        TopRow.Pause(ui.PauseGame), ui.lifeDisplay, points, TopRow.Clock(ui.timer),
        new SceneObject("Say again", at: Place.TopLeft(60, 164)) { line.Voice.Button(44) },
        new SceneObject("Skip", at: Place.TopRight(66, 210)) { new RoundButton(Icon.Skip, Lake, ui.skipQuestion, 46) { Sound = null } },
        new SceneObject("Help")
        {
            IdleHelp.HowToChoose(audience.Children, runs: () => ui.Waits, first: 9, right: () => audience.Child($"Face {ui.Speaker}")),
        },
    ];

    /// <summary>
    /// The help looks the right face up by this name, and the fair player taps it by the same, so
    /// all three must change together.
    /// </summary>
    static SceneObject Face(Picture picture, int id) =>
        new($"Face {id}", scale: WindowSize, active: false) { new JDP_Character { ID = id }, new Image(picture) { Touchable = true } };

    /// <summary>
    /// The plate is made before ui, so it gets this method, which reads the field only at the tap.
    /// </summary>
    void ShowScore() => ui.showScore();

    /// <summary>
    /// Runs while ui is still being filled and its field is null; hence the lambda, here and in
    /// NewRecord, instead of the bare method.
    /// </summary>
    SceneObject Explained() => Tutorial.Build(() => ui.nextTutorialBox());

    /// <summary>
    /// One term gives two texts: "lives" is the title, "lives.text" what stands below it.
    /// </summary>
    EndPanel Lost(string term, Picture reason) =>
        new(Texts.Get(term), Texts.Get(term + ".text"), again: game.GoToGame, leave: game.GoToMenu, why: LastPicture.Closed(reason));

    EndPanel NewRecord() =>
        new(Texts.Get("record.new"), Texts.Get("time.text"), next: () => ui.closeTimeRecord(), shows: Panels.Glad(content.People, 1, 3, 6));
}
