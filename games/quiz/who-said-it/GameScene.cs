namespace Kelmo.Games.QuemDisse;

/// <summary>A large bubble with what a shadow says, and below it three who lean out of their windows: whose is it?</summary>
static class GameScene
{
    const float WindowSize = 1.3f;

    static readonly Vector2 windows = new(0, -162);

    public static void Build(Scene scene)
    {
        Content content = Content.Read().Draw();
        Picture[] faces = [.. content.People.Select(Pictures.Waiting)], puzzled = [.. content.People.Select(Pictures.Puzzled)];
        JDP_GameManager game = JDP_GameManager.Instance;

        Label timer = new("", Plate.Style), score = new("", Plate.Style), record = new("", Ui.Reading(440, 34));
        HeartRow hearts = TopRow.Hearts(3);
        SceneObject points = new Plate(Icon.Star, score, at: Place.TopRight(104, 124));
        var line = new Said(at: (24, 176)) { Order = 2 };
        SceneObject[] people = [.. content.People.Select((_, i) => Face(faces[i], i))];
        var audience = new SceneObject("Audience", at: windows) { people };
        SceneObject play = new("Round", active: false);
        EndPanel Lost(string term, Picture reason) => new(Texts.Get(term), Texts.Get(term + ".text"), again: game.GoToGame, leave: game.GoToMenu, why: LastPicture.Closed(reason));

        var ui = new JDP_UIController
        {
            questions = [.. content.Lines.Select(l => l.Pt)],
            questionsEnglish = [.. content.Lines.Select(l => l.En)],
            questionsSpanish = [.. content.Lines.Select(l => l.Es)],
            questionsID = [.. content.Lines.Select(l => Array.FindIndex(content.People, p => p.Figure == l.Who))],
            questionsSign = [.. content.Lines.Select(l => (l.Asked, l.Known))],
            charactersSprite = faces, wrongAnswerSprite = puzzled, informationCards = [.. content.Cards.Select(Panels.Information)],
            gameplay = play, questionText = line, faces = people,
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
        points.Find<Image>()!.Touchable = true;
        points.Add(new Tap(ui.showScore));
        play.Add(
        [
            audience, line,
            new SceneObject("Cat", at: (-560, 0), scale: 0.95f) { new AnimalView(Animals.Cat) }, new SceneObject("Bird", at: (530, 2), scale: 0.8f) { new AnimalView(Animals.Sparrow) { FacesLeft = true } },
            new Prop(Pictures.Pot, at: (-205, -352)), new Prop(Pictures.Pot, at: (205, -352)),
            new SceneObject("Say again", at: Place.TopLeft(60, 164)) { line.Voice.Button(44) },
            new SceneObject("Skip", at: Place.TopRight(66, 210)) { new RoundButton(Icon.Skip, Lake, ui.skipQuestion, 46) { Sound = null } },
            TopRow.Pause(ui.PauseGame), hearts, points, TopRow.Clock(timer),
            new SceneObject("First line", order: 5) { new IdleHelp(() => new PointingHand(people[ui.Speaker].WorldPosition), first: 3) { Runs = () => ui is { Waits: true, IsNew: true } } },
            new SceneObject("Help") { IdleHelp.HowToChoose(audience.Children, runs: () => ui is { Waits: true, IsNew: false }, first: 9) },
        ]);
        scene.Add(
            new Prop(House.Street),
            new Canvas
            {
                ui, ui.stars, play,
                new SceneObject("Panels", order: 2) { ui.informationCards, ui.victoryBox, ui.defeatLifeBox, ui.defeatTimeBox, ui.recordBox, ui.scoreBox, ui.MakePausePanel() },
            });
    }

    static SceneObject Face(Picture picture, int id) =>
        new($"Face {id}", scale: WindowSize, active: false) { new JDP_Character { ID = id }, new Image(picture) { Touchable = true } };
}
