namespace Kelmo.Games.QuemDisse;

/// <summary>The line above, eight faces below.</summary>
static class GameScene
{
    const int InARow = 4;

    public static void Build(Scene scene)
    {
        Content content = Content.Read();
        Picture[] faces = [.. content.People.Select(Pictures.Card)], puzzled = [.. content.People.Select(Pictures.WrongCard)];
        JDP_GameManager game = JDP_GameManager.Instance;

        Label timer = new("", Plate.Style), score = new("", Plate.Style), record = new("", Ui.Reading(440, 34));
        var hearts = new HeartRow(3, at: Place.TopLeft(140, 54));
        var bubble = new SpeechBubble("", at: (0, 178), Tail.None, width: 700);
        var voice = new SpokenText();
        var tutorial = new JDP_Tutorial();
        SceneObject pages = new("Tutorial"), play = new("Play", active: false);
        SceneObject[] cards = [.. content.Cards.Select(card => Information(card))];
        EndPanel Box(string term) => new(Texts.Get(term), Texts.Get(term + ".text"), again: game.GoToGame, leave: game.GoToMenu);

        var ui = new JDP_UIController
        {
            questions = [.. content.Lines.Select(l => l.Pt)],
            questionsEnglish = [.. content.Lines.Select(l => l.En)],
            questionsSpanish = [.. content.Lines.Select(l => l.Es)],
            questionsID = [.. content.Lines.Select(l => Array.FindIndex(content.People, p => p.Figure == l.Who))],
            charactersSprite = faces, wrongAnswerSprite = puzzled, informationCards = cards,
            tutorial = pages, gameplay = play, questionText = bubble, voice = voice,
            timer = timer, scoreText = score, recordText = record, lifeDisplay = hearts,
            victoryBox = new EndPanel(Texts.Get("won"), Texts.Get("won.text"), next: game.congrats),
            defeatLifeBox = Box("lives"),
            defeatTimeBox = Box("time"),
            recordBox = new EndPanel(Texts.Get("record.new"), Texts.Get("time.text"), next: () => JDP_UIController.Instance.closeTimeRecord()),
            scoreBox = Score(record),
            shineObject = new Template(() => new Prop(Pictures.Shine)),
            newQuestion = Sounds.Effect("pop"), skipNScore = Sounds.Effect("whoosh"), wrongAnswer = Sounds.Effect("wrong"),
            rightAnswer = Sounds.Effect("right"), informationSound = Sounds.Effect("page"), people = Sounds.Effect("crowd"),
        };
        tutorial.m_panels =
        [
            new TutorialPage(Texts.Get("listen"), tutorial.nextTutorialBox, null, new SpeechBubble("...", tail: Tail.DownLeft), new SceneObject("Ear", at: (-200, -10)) { new RoundButton(Icon.Ear, Plum, () => { }, 54) { Touchable = false } }),
            new TutorialPage(Texts.Get("tap"), tutorial.nextTutorialBox, tutorial.LastPanel,
                new Prop(faces[0], at: (-210, 0), scale: 0.9f), new Prop(faces[1], scale: 0.9f), new Prop(faces[4], at: (210, 0), scale: 0.9f),
                new SceneObject("Hand") { new PointingHand(new Vector2(0, -10)) }),
            new TutorialPage(Texts.Get("skip"), tutorial.nextTutorialBox, tutorial.LastPanel, new SceneObject("Skip") { new RoundButton(Icon.Replay, Lake, () => { }, 64) { Touchable = false } }),
        ];
        pages.Add(tutorial);
        pages.Add(tutorial.m_panels);

        play.Add(bubble);
        play.Add(content.People.Select((_, i) => Face(faces[i], i)));
        play.Add(new SceneObject("Say again", at: Place.Left(80, 178)) { voice.Button(46) });
        play.Add(new SceneObject("Skip", at: Place.Right(80, 178)) { new RoundButton(Icon.Replay, Lake, ui.skipQuestion, 46) { Sound = null } });
        play.Add(new SceneObject("Pause", at: Place.TopLeft(60, 56)) { new RoundButton(Icon.Pause, Apricot, ui.PauseGame, radius: 42) { Key = Key.Escape } });
        play.Add(hearts);
        play.Add(new Plate(Icon.Star, score, at: Place.TopRight(290, 52)));
        play.Add(new Plate(Icon.Clock, timer, at: Place.TopRight(104, 52)));
        play.Add(new SceneObject("Score", at: Place.TopRight(432, 54)) { new RoundButton(Icon.Trophy, Plum, ui.showScore, radius: 38) { Sound = null } });

        scene.Add(
            new Prop(Scenery.Hills),
            new Canvas { ui, voice, play, pages, cards, ui.victoryBox, ui.defeatLifeBox, ui.defeatTimeBox, ui.recordBox, ui.scoreBox, ui.MakePausePanel() });
    }

    static SceneObject Face(Picture picture, int id)
    {
        float x = (id % InARow - (InARow - 1) / 2f) * 215, y = id < InARow ? -28 : -236;
        return new SceneObject($"Face {id}", at: (x, y)) { new JDP_Character { ID = id }, new Image(picture) { Touchable = true } };
    }

    static SceneObject Score(Label record) => new("Score box", active: false)
    {
        new Curtain(Clear(Cocoa, 0.4f)) { Touchable = true },
        new Panel(560, 360),
        new PopIn(seconds: 0.3f),
        new SceneObject("Star", at: (0, 70), scale: 1.5f) { new Image(Pen.Draw(pen => Ui.DrawStar(pen, 46))), new Sway(5) },
        new SceneObject("Record", at: (0, -30)) { record },
        new SceneObject("Go on", at: Place.Bottom(30)) { new RoundButton(Icon.Play, Olive, () => JDP_UIController.Instance.showScore(), radius: 56) { Key = Key.Escape, Sound = null } },
    };

    static SceneObject Information(InformationCard card) => new("Information", active: false)
    {
        new Curtain(Clear(Cocoa, 0.4f)) { Touchable = true },
        new Panel(760, 440, card.Title.Now, Lake),
        new PopIn(),
        new SpokenText(card.Text.Now),
        new SceneObject("Portrait", at: (-240, 10), scale: 1.5f) { new Image(Content.FigureOf(card.Figure).Portrait()) },
        new SceneObject("Text", at: (120, 20)) { new Label(card.Text.Now, Ui.Reading(420, 32)) },
        new SceneObject("Next", at: Place.BottomRight(60, 12)) { new RoundButton(Icon.Next, Olive, () => JDP_UIController.Instance.closeBox(), radius: 56) { Key = Key.Right, Once = true } },
    };
}
