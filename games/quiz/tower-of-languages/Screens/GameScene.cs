/*
 * Puts the playing screen together and wires its two controllers to each other. The level is made
 * first and asks the UI for the word number and for leave to listen through small functions; the
 * UI holds the level itself. Build makes both in the constructor, and All then places everything
 * in the scene. Buttons and tutorial pages lead back to methods of the UI.
 */
namespace Kelmo.Games.TorreDeBabel2;

/// <summary>Above the sentence and its question, in the middle three floors with a child and its balloon each, below the child who asks, and the word book.</summary>
sealed class GameScene
{
    static readonly Template cloud = new(() => new Prop(Pictures.SmallCloud));

    /// <summary>
    /// The level works on the very tower and clouds that All puts in the scene.
    /// </summary>
    readonly SceneObject tower = new("Tower") { new SceneObject("Foot"), new Prop(Pictures.Section, at: (0, Pictures.Foot)) }, clouds = Heights.Build();
    /// <summary>
    /// One voice for question, asker and book, so that hushing it silences them all.
    /// </summary>
    readonly SpokenText voice = new();
    readonly TB2_LevelController level;
    readonly TB2_UIController ui;

    GameScene()
    {
        // Word and Listens are handed over as methods because ui is still null here; they may be
        // called only after the constructor has set it.
        level = new(tower, clouds, Word) { Listens = Listens };
        // Needs the level to exist already, since the book and the tutorial pages take its word
        // lists. The pages' own callbacks read ui only when they are tapped.
        ui = new()
        {
            Level = level, Voice = voice,
            Asked = new(at: (0, 432)), Asker = new(at: new(-236, -628), voice) { OnTapped = AskAgain }, Book = new(level.Lists, voice, at: (90, -488)),
            quote = new("", new TextStyle(36, Milk, Weight.SemiBold) { Width = 690, Height = 78 }),
            lifeDisplay = TopRow.Hearts(3), confirmButton = Confirm(), Verdict = new Verdict { RingsToo = false, Aside = new(232, -376) },
            intro = Story(), tutorial1 = Choose(), tutorial2 = LookUp(), defeat = Lost(),
        };
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    /// <summary>
    /// The UI only holds its labels, panels and buttons; one that is missing from this list never
    /// enters the scene.
    /// </summary>
    SceneObject[] All() =>
    [
        clouds, new SceneObject("Small clouds", at: (-290, -60)) { new TB2_CloudSpawner(cloud, clouds, target: 290) },
        tower, Heights.NearClouds(y: -400),
        new Canvas
        {
            new Prop(Pictures.Dusk, at: Place.Top(0)), new SceneObject("Quote", at: (0, 494)) { ui.quote }, ui.Asked,
            TopRow.Pause(() => ui.PauseGame()), ui.lifeDisplay, SayAgain(),
            ui.Asker, ui.Book, ui.confirmButton,
            new SceneObject("Help", order: 5)
            {
                IdleHelp.HowToChoose(Choices(), runs: () => level.CanChoose, first: 8, right: () => ui.NextStep),
            },
            new SceneObject("Game") { voice, ui, level },
            ui.Verdict, ui.intro, ui.tutorial1, ui.tutorial2, ui.defeat, ui.MakePausePanel(),
        },
    ];

    int Word() => ui.wordIndex;

    bool Listens() => ui.Listens;

    void AskAgain() => ui.SayQuestion();

    SceneObject Story() => Tutorial.Story(() => ui.CloseIntro());

    SceneObject Choose() => Tutorial.Choose(level.Lists, () => ui.CloseTutorial1());

    SceneObject LookUp() => Tutorial.LookUp(level.Lists, () => ui.CloseTutorial2());

    EndPanel Lost() =>
        new(Texts.Get("almost"), Texts.Get("lost"), again: () => ui.RestartGame(), leave: () => ui.QuitGame(), why: new Why(Why.Hearts, Pictures.Misunderstood()));

    /// <summary>
    /// Hidden until ConfirmAppear shows it. The inner name Press is the one that FairPlayer taps.
    /// </summary>
    SceneObject Confirm() => new("Confirm", active: false)
    {
        new PopIn(seconds: 0.3f),
        new SceneObject("Press") { new Beckon(), new RoundButton(Icon.Down, Olive, () => ui.ConfirmWord(), radius: 62) { Key = Key.Enter, Sound = null } },
    };

    SceneObject SayAgain() => new("Say again", at: Place.TopRight(60, 58)) { new RoundButton(Icon.Sound, Plum, AskAgain, radius: 44) { Sound = null } };

    /// <summary>The newest balloons, and once one is chosen, right or wrong, the arrow that sends it down.</summary>
    IEnumerable<SceneObject> Choices()
    {
        // The arrow is looked at anew on each walk through the choices, so the help follows the
        // state of the game.
        foreach (SceneObject it in ui.confirmButton.Active ? [ui.confirmButton] : level.Balloons.Select(balloon => balloon.Object)) yield return it;
    }
}
