namespace Kelmo.Games.TorreDeBabel2;

/// <summary>Above the sentence and its question, in the middle three floors with a child and its balloon each, below the child who asks, and the word book.</summary>
static class GameScene
{
    static readonly Template cloud = new(() => new Prop(Pictures.SmallCloud));

    public static void Build(Scene scene)
    {
        TB2_UIController ui = null!;
        var tower = new SceneObject("Tower") { new SceneObject("Foot"), new Prop(Pictures.Section, at: (0, Pictures.Foot)) };
        SceneObject clouds = Heights.Build();
        var level = new TB2_LevelController(tower, clouds, () => ui.wordIndex) { Listens = () => ui.Listens };
        var question = new Question(at: (0, 432));
        var asker = new Asker(level.Lists, at: new(-236, -628));
        var book = new WordBook(level.Lists, at: (116, -488)) { Wanted = () => ui.wordIndex };
        var quote = new Label("", new TextStyle(36, Milk, Weight.SemiBold) { Width = 690, Height = 78 });
        var hearts = TopRow.Hearts(3);
        var confirm = new SceneObject("Confirm", active: false) { new PopIn(seconds: 0.3f), new SceneObject("Press") { new Beckon(), new RoundButton(Icon.Down, Olive, () => ui.ConfirmWord(), radius: 62) { Key = Key.Enter, Sound = null } } };
        SceneObject intro = Tutorial.Build(() => ui.CloseIntro());
        ui = new TB2_UIController
        {
            Level = level, Asked = question, Asker = asker, quote = quote, lifeDisplay = hearts, Book = book, confirmButton = confirm, intro = intro,
            Verdict = new Verdict { RingsToo = false, Aside = new(60, -500) },
            defeat = new EndPanel(Texts.Get("almost"), Texts.Get("lost"), again: () => ui.RestartGame(), leave: () => ui.QuitGame(), why: new Why(Why.Hearts, Pictures.Misunderstood())),
        };
        scene.Add(
            clouds,
            new SceneObject("Small clouds", at: (-290, -60)) { new TB2_CloudSpawner(cloud, clouds, target: 290) },
            tower,
            Heights.NearClouds(y: -400),
            new Canvas
            {
                new Prop(Pictures.Dusk, at: Place.Top(0)), new SceneObject("Quote", at: (0, 494)) { quote }, question,
                TopRow.Pause(() => ui.PauseGame()), hearts, new SceneObject("Say again", at: Place.TopRight(60, 58)) { new RoundButton(Icon.Sound, Plum, () => ui.SayQuestion(), radius: 44) { Sound = null } },
                asker, book, confirm,
                new SceneObject("First balloon", order: 5) { new IdleHelp(() => new PointingHand(level.Balloons.First(it => it.Word == ui.Expected).Object.WorldPosition), first: 3, patience: 5) { Runs = () => Waits() && IsFirst() } },
                new SceneObject("Help", order: 5) { IdleHelp.HowToChoose(NewestRow(), runs: () => Waits() && !IsFirst(), first: 8) },
                new SceneObject("Game") { ui, level }, ui.Verdict, intro, ui.defeat, ui.MakePausePanel(),
            });

        bool Waits() => level.CanChoose && !confirm.Active;

        bool IsFirst() => ui.wordIndex == 0 && ui.lives == 3;         // one right example

        IEnumerable<SceneObject> NewestRow() { foreach (TB2_Balloon balloon in level.Balloons) yield return balloon.Object; }
    }
}
