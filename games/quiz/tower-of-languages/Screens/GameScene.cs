namespace Kelmo.Games.TorreDeBabel2;

/// <summary>Above the sentence and its question, in the middle three floors with a builder each, below the word book.</summary>
static class GameScene
{
    static readonly Template cloud = new(() => new Prop(Pictures.SmallCloud));

    public static void Build(Scene scene)
    {
        TB2_UIController ui = null!;
        var tower = new SceneObject("Tower") { new SceneObject("Foot"), new Prop(Pictures.Section, at: (0, Pictures.Foot)) };
        SceneObject clouds = Heights.Build();
        var level = new TB2_LevelController(tower, clouds, () => ui.wordIndex) { Listens = () => ui.Listens };
        var question = new Question(at: (0, 384), sayAgain: () => ui.SayQuestion());
        var book = new WordBook(level.Lists, closedAt: (-232, -530)) { Wanted = () => (ui.wordIndex, Words.Wanted(ui.wordIndex)), OnOpened = isOpen => question.Order = isOpen ? 1 : 0 };
        var quote = new Label("", new TextStyle(36, Milk, Weight.SemiBold) { Width = 630, Height = 78 });
        var hearts = TopRow.Hearts(3);
        var confirm = new SceneObject("Confirm", at: (232, -534), active: false) { new PopIn(seconds: 0.3f), new SceneObject("Press") { new Beckon(), new RoundButton(Icon.Check, Olive, () => ui.ConfirmWord(), radius: 72) { Key = Key.Enter, Sound = null } } };
        (SceneObject intro, SceneObject look, SceneObject choose) = Tutorial.Build(() => ui.CloseIntro(), () => ui.CloseTutorial1(), () => ui.CloseTutorial2());
        ui = new TB2_UIController
        {
            Level = level, Asked = question, quote = quote, lifeDisplay = hearts, Book = book, confirmButton = confirm, intro = intro, tutorial1 = look, tutorial2 = choose,
            Verdict = new Verdict { RingsToo = false, Aside = new(20, -520) },
            defeat = new EndPanel(Texts.Get("almost"), Texts.Get("lost"), again: () => ui.RestartGame(), leave: () => ui.QuitGame(), why: new Why(Why.Hearts, Pictures.Misunderstood())),
        };
        scene.Add(
            clouds,
            new SceneObject("Small clouds", at: (-520, -60)) { new TB2_CloudSpawner(cloud, clouds, target: 520) },
            tower,
            Heights.NearClouds(),
            Heights.Ropes(),
            new SceneObject("Help", order: 5) { IdleHelp.HowToChoose(NewestRow(), runs: () => level.CanChoose && !confirm.Active && !book.Open.Active && !book.Invites, first: 8) },
            new Canvas
            {
                new Prop(Pictures.Banner, at: (0, 500)), new SceneObject("Quote", at: (0, 500)) { quote }, question,
                TopRow.Pause(() => ui.PauseGame()), hearts, book.Closed, confirm,
                new SceneObject("How to look up", order: 5) { new IdleHelp(() => new PointingHand(book.Closed.WorldPosition), first: 2) { Runs = () => level.CanChoose && !confirm.Active && !book.Open.Active && book.Invites } },
                new SceneObject("Game") { ui, level }, ui.Verdict, book.Open, intro, look, choose, ui.defeat, ui.MakePausePanel(),
            });

        IEnumerable<SceneObject> NewestRow() { foreach (TB2_Balloon balloon in level.Balloons) yield return balloon.Object; }
    }
}
