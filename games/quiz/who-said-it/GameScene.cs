namespace Kelmo.Games.QuemDisse;

/// <summary>A line on a banner across the street, and everybody at the windows of the house behind it.</summary>
static class GameScene
{
    static readonly Vector2 windows = new(0, -84);

    public static void Build(Scene scene)
    {
        Content content = Content.Read().Draw();
        Picture[] faces = [.. content.People.Select(Pictures.Waiting)], puzzled = [.. content.People.Select(Pictures.Puzzled)];
        JDP_GameManager game = JDP_GameManager.Instance;

        Label timer = new("", Plate.Style), score = new("", Plate.Style), record = new("", Ui.Reading(440, 34));
        HeartRow hearts = TopRow.Hearts(3);
        SceneObject points = TopRow.Points(score);
        var line = new Banner(at: (0, 200));
        var audience = new SceneObject("Audience", at: windows) { Rows(), content.People.Select((_, i) => Face(faces[i], i)) };
        SceneObject tutorial = Tutorial.Build(content.Lines, faces, [.. content.People.Select(Pictures.Glad)], puzzled), play = new("Round", active: false);
        EndPanel Lost(string term, Picture reason) => new(Texts.Get(term), Texts.Get(term + ".text"), again: game.GoToGame, leave: game.GoToMenu, why: LastPicture.Closed(reason));

        var ui = new JDP_UIController
        {
            questions = [.. content.Lines.Select(l => l.Pt)],
            questionsEnglish = [.. content.Lines.Select(l => l.En)],
            questionsSpanish = [.. content.Lines.Select(l => l.Es)],
            questionsID = [.. content.Lines.Select(l => Array.FindIndex(content.People, p => p.Figure == l.Who))],
            questionsSign = [.. content.Lines.Select(l => l.Picture)],
            charactersSprite = faces, wrongAnswerSprite = puzzled, informationCards = [.. content.Cards.Select(Panels.Information)],
            tutorial = tutorial, gameplay = play, questionText = line,
            timer = timer, scoreText = score, recordText = record, lifeDisplay = hearts,
            victoryBox = new EndPanel(Texts.Get("won"), Texts.Get("won.text"), next: game.congrats, shows: Panels.Glad(content.People, 0, 2, 4)),
            defeatLifeBox = Lost("lives", Why.Hearts),
            defeatTimeBox = Lost("time", Why.Time),
            recordBox = new EndPanel(Texts.Get("record.new"), Texts.Get("time.text"), next: () => JDP_UIController.Instance.closeTimeRecord(), shows: Panels.Glad(content.People, 1, 3, 6)),
            scoreBox = Panels.Score(record),
            shineObject = new Template(() => new Prop(Pictures.Shine)), gladSprite = [.. content.People.Select(Pictures.Glad)],
            stars = new StarFlight(points), taken = Sounds.Effect("pick-up"),
            newQuestion = Sounds.Effect("pop"), skipNScore = Sounds.Effect("whoosh"), wrongAnswer = Sounds.Effect("wrong"),
            rightAnswer = Sounds.Effect("right"), informationSound = Sounds.Effect("page"), people = Sounds.Effect("crowd"),
        };
        play.Add(
        [
            line,
            audience,
            new Prop(Pictures.Lantern, at: (0, 64)) { new Sway(4, 2.4f) },
            new SceneObject("Cat", at: (0, -352), scale: 0.85f) { new AnimalView(Animals.Cat) },
            new Prop(Pictures.Pot, at: (-304, -354)), new Prop(Pictures.Pot, at: (304, -354)),
            new SceneObject("Say again", at: Place.Left(76, 196)) { line.Voice.Button(46) },
            new SceneObject("Skip", at: Place.Right(76, 196)) { new RoundButton(Icon.Skip, Lake, ui.skipQuestion, 46) { Sound = null } },
            TopRow.Pause(ui.PauseGame), hearts, points, TopRow.Clock(timer),
            new SceneObject("Score", at: Place.TopRight(432, 54)) { new RoundButton(Icon.Trophy, Plum, ui.showScore, radius: 38) { Sound = null } },
            new SceneObject("Help") { IdleHelp.HowToChoose(audience.Children, runs: () => ui.Waits, first: 9) },
        ]);
        scene.Add(
            new Prop(House.Front),
            new SceneObject("Shutters", at: windows) { Rows(), content.People.Select(_ => new Prop(House.Shut)) },         // until the play begins
            new Canvas
            {
                ui, ui.stars, play, tutorial,
                new SceneObject("Panels", order: 2) { ui.informationCards, ui.victoryBox, ui.defeatLifeBox, ui.defeatTimeBox, ui.recordBox, ui.scoreBox, ui.MakePausePanel() },
            });
    }

    static Grid Rows() => new(4, 304, 242);

    static SceneObject Face(Picture picture, int id) =>
        new($"Face {id}") { new JDP_Character { ID = id }, new Image(picture) { Touchable = true } };
}
