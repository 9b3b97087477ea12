/*
 * Builds the panels and gives them to CN1_UIController, which shows and hides them. The buttons
 * lead from one to the next: the end of the story calls GoToObjective, the aim GoToGameplay, and
 * the victory CloseVictory, which goes on to the next story or, after the last level, to the end.
 * The labels for the clock and for what was reached are made once here; the controller changes
 * their text.
 */
namespace Kelmo.Games.CuraDeNaama1;

/// <summary>What lies over the road: buttons and clock, and the panels before and after each level.</summary>
sealed class Hud
{
    /// <summary>
    /// Must agree with the number of lands and with LastLevel in the controller.
    /// </summary>
    const int Levels = 3;
    const float TickSeconds = 0.6f;

    /// <summary>
    /// Its order of 500 keeps it above the road, where the order is only 100 times the near.
    /// </summary>
    static readonly Template tick = new(() => new SceneObject("Tick", order: 500)
    {
        new PopIn(seconds: 0.2f), new Gone(TickSeconds), new Prop(Ui.Right, scale: 1.1f),
    });

    readonly Label timer = new("", Plate.Style), reached = new("", new TextStyle(34, Cocoa, Weight.Bold));
    readonly CN1_KiroCollider kiro;
    readonly CN1_UIController ui;

    Hud(CN1_KiroCollider kiro, SunOverTown sun)
    {
        // Must be set before Play is called, which binds the arrows to its methods at once.
        this.kiro = kiro;
        // While the panels are being built, ui is still null. That is why their buttons call it
        // through lambdas, which read the field only when pressed; ui.PauseGame passed directly
        // would fail here.
        ui = new()
        {
            historyGO = ForEachLevel("Stories", Story), objectiveGO = ForEachLevel("Aims", Aim), victoryGO = ForEachLevel("Victories", Victory),
            gameplayGO = Play(), defeatGO = Defeat(),
            progressBar = sun, timer = timer,
            gameOverSound = Sounds.Effect("time-up"), victorySound = Sounds.Effect("cheer"), makePointSound = Sounds.Effect("coin"),
            Tick = tick,
            ShowReached = (passed, goal) => reached.Text = $"{passed}/{goal}",
        };
    }

    public static Canvas Build(CN1_KiroCollider kiro, SunOverTown sun) => new Hud(kiro, sun).All();

    Canvas All() => new("Hud") { ui, ui.gameplayGO, ui.historyGO, ui.objectiveGO, ui.victoryGO, ui.defeatGO, ui.MakePausePanel() };

    SceneObject Play()
    {
        SceneObject left = Arrow("Left", Place.BottomLeft(100, 100), Icon.Left, kiro.GoToLeft, Key.Left, Key.A);
        SceneObject right = Arrow("Right", Place.BottomRight(100, 100), Icon.Right, kiro.GoToRight, Key.Right, Key.D);
        // The help points at the same two arrow objects: at the left one while WayAround is below
        // 0, at the right one while it is above, at neither when it is 0.
        return new("Gameplay", active: false)
        {
            new SceneObject("Road") { new TapArea(4000, 4000), new Press(() => kiro.GoTowards(Input.Pointer.Position)) },
            TopRow.Pause(() => ui.PauseGame()), TopRow.Clock(timer), left, right,
            new SceneObject("Help")
            {
                new PressHere(first: 0.3f, notices: 0.8f) { { left, () => Lookout.WayAround() < 0 }, { right, () => Lookout.WayAround() > 0 } },
            },
        };
    }

    /// <summary>One press, one step.</summary>
    static SceneObject Arrow(string name, Place at, Icon icon, Action step, Key key, Key otherKey) =>
        new(name, at) { new RoundButton(icon, Denim, step, radius: 76) { Key = key, OtherKey = otherKey, AtOnce = true, Sound = null } };

    /// <summary>
    /// The child's place is the number of its level, by which the controller picks the one to show,
    /// so nothing else may be added here.
    /// </summary>
    static SceneObject ForEachLevel(string name, Func<int, SceneObject> panel) => new(name, active: false) { Enumerable.Range(0, Levels).Select(panel) };

    /// <summary>
    /// Levels count from 0 and texts from 1: level 0 reads story.1.
    /// </summary>
    SceneObject Story(int level) =>
        new StoryPages([Texts.All($"story.{level + 1}")], [StoryPictures.Before(level)], atEnd: () => ui.GoToObjective()) { IsFarOff = level > 0 };

    SceneObject Aim(int level) => new("Aim")
    {
        Ui.Dimmed(0.35f), new TutorialPage(Texts.Get($"aim.{level + 1}"), () => ui.GoToGameplay(), say: null, Lesson.Of(level)),
    };

    SceneObject Victory(int level) => new EndPanel(Texts.Get("won"), Texts.Get($"won.{level + 1}"),
        leave: () => ui.QuitGame(), next: () => ui.CloseVictory(), shows: EndPanel.Window(StoryPictures.After(level)))
    {
        IsFarOff = true,
    };

    /// <summary>
    /// There is one such panel for all levels; ShowReached fills in its numbers just before it is
    /// shown.
    /// </summary>
    SceneObject Defeat() =>
        new EndPanel(Texts.Get("over"), Texts.Get("over.text"), again: () => ui.RestartGame(), leave: () => ui.QuitGame(), why: LastPicture.Dizzy(reached));

    sealed class Gone(float seconds) : Component
    {
        protected override void OnFirstFrame() => Object.Later(seconds, Object.Destroy);
    }
}
