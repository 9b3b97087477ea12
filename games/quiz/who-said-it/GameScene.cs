namespace Kelmo.Games.QuemDisse;

/// <summary>The line above, the faces below.</summary>
static class GameScene
{
    public static void Build(Scene scene)
    {
        Content content = Content.Read();
        Picture[] faces = [.. content.People.Select(Pictures.Card)], puzzled = [.. content.People.Select(Pictures.WrongCard)];
        JDP_GameManager game = JDP_GameManager.Instance;

        Label timer = new("", Plate.Style), score = new("", Plate.Style), record = new("", Ui.Reading(440, 34));
        HeartRow hearts = TopRow.Hearts(3);
        SceneObject points = TopRow.Points(score);
        var line = new Talk(at: (0, 178), width: 700);
        var audience = new SceneObject("Audience", at: (0, -132)) { new Grid(4, 215, 208), content.People.Select((_, i) => Face(faces[i], i)) };
        SceneObject tutorial = Tutorial(faces), play = new("Round", active: false);
        EndPanel Lost(string term) => new(Texts.Get(term), Texts.Get(term + ".text"), again: game.GoToGame, leave: game.GoToMenu);

        var ui = new JDP_UIController
        {
            questions = [.. content.Lines.Select(l => l.Pt)],
            questionsEnglish = [.. content.Lines.Select(l => l.En)],
            questionsSpanish = [.. content.Lines.Select(l => l.Es)],
            questionsID = [.. content.Lines.Select(l => Array.FindIndex(content.People, p => p.Figure == l.Who))],
            charactersSprite = faces, wrongAnswerSprite = puzzled, informationCards = [.. content.Cards.Select(Panels.Information)],
            tutorial = tutorial, gameplay = play, questionText = line,
            timer = timer, scoreText = score, recordText = record, lifeDisplay = hearts,
            victoryBox = new EndPanel(Texts.Get("won"), Texts.Get("won.text"), next: game.congrats),
            defeatLifeBox = Lost("lives"),
            defeatTimeBox = Lost("time"),
            recordBox = new EndPanel(Texts.Get("record.new"), Texts.Get("time.text"), next: () => JDP_UIController.Instance.closeTimeRecord()),
            scoreBox = Panels.Score(record),
            shineObject = new Template(() => new Prop(Pictures.Shine)), gladSprite = [.. content.People.Select(Pictures.GladCard)],
            stars = new StarFlight(points), taken = Sounds.Effect("pick-up"),
            newQuestion = Sounds.Effect("pop"), skipNScore = Sounds.Effect("whoosh"), wrongAnswer = Sounds.Effect("wrong"),
            rightAnswer = Sounds.Effect("right"), informationSound = Sounds.Effect("page"), people = Sounds.Effect("crowd"),
        };
        play.Add(
        [
            line,
            audience,
            new SceneObject("Say again", at: Place.Left(80, 178)) { line.Voice.Button(46) },
            new SceneObject("Skip", at: Place.Right(80, 178)) { new RoundButton(Icon.Replay, Lake, ui.skipQuestion, 46) { Sound = null } },
            TopRow.Pause(ui.PauseGame), hearts, points, TopRow.Clock(timer),
            new SceneObject("Score", at: Place.TopRight(432, 54)) { new RoundButton(Icon.Trophy, Plum, ui.showScore, radius: 38) { Sound = null } },
            new SceneObject("Help") { IdleHelp.HowToChoose(audience.Children, runs: () => ui.Waits, first: 9) },
        ]);
        scene.Add(
            new Prop(Scenery.Hills),
            new Canvas { ui, ui.stars, play, tutorial, ui.informationCards, ui.victoryBox, ui.defeatLifeBox, ui.defeatTimeBox, ui.recordBox, ui.scoreBox, ui.MakePausePanel() });
    }

    static SceneObject Face(Picture picture, int id) =>
        new($"Face {id}") { new JDP_Character { ID = id }, new Image(picture) { Touchable = true } };

    static SceneObject Tutorial(Picture[] faces)
    {
        var tutorial = new JDP_Tutorial();
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("listen"), new Prop(RoundButton.Look(Icon.Ear, Plum), at: (-110, -10)), new SpeechBubble("...", at: (90, 0), tail: Tail.DownLeft)),
            new TutorialPage(tutorial, Texts.Get("tap"),
                new Prop(faces[0], at: (-210, 0), scale: 0.9f), new Prop(faces[1], scale: 0.9f), new Prop(faces[4], at: (210, 0), scale: 0.9f),
                new SceneObject("Hand") { new PointingHand(new Vector2(0, -10)) }),
            new TutorialPage(tutorial, Texts.Get("skip"), new Prop(RoundButton.Look(Icon.Replay, Lake, radius: 64))),
        ];
        return new SceneObject("Tutorial") { tutorial, tutorial.m_panels };
    }
}
