namespace Kelmo.Games.CuraDeNaama1;

/// <summary>What lies over the road: buttons and clock, and the panels before and after each level.</summary>
static class Hud
{
    const int Levels = 3;
    const float TickSeconds = 0.6f;

    static readonly Template tick = new(() => new SceneObject("Tick", order: 500) { new PopIn(seconds: 0.2f), new Gone(TickSeconds), new Prop(Ui.Right, scale: 1.1f) });

    public static Canvas Build(CN1_KiroCollider kiro, SunOverTown sun)
    {
        Label timer = new("", Plate.Style), reached = new("", new TextStyle(34, Cocoa, Weight.Bold));
        SceneObject play = new("Gameplay", active: false), history = new("Stories", active: false), objective = new("Aims", active: false), victory = new("Victories", active: false);
        CN1_UIController ui = null!;
        ui = new CN1_UIController
        {
            historyGO = history, objectiveGO = objective, victoryGO = victory, gameplayGO = play, progressBar = sun, timer = timer,
            defeatGO = new EndPanel(Texts.Get("over"), Texts.Get("over.text"), again: () => ui.RestartGame(), leave: () => ui.QuitGame(), why: LastPicture.Dizzy(reached)),
            gameOverSound = Sounds.Effect("time-up"), victorySound = Sounds.Effect("cheer"), makePointSound = Sounds.Effect("coin"),
            Tick = tick,
            ShowReached = (passed, goal) => reached.Text = $"{passed}/{goal}",
        };
        for (int level = 0; level < Levels; level++)
        {
            history.Add(new StoryPages([Texts.All($"story.{level + 1}")], [StoryPictures.Before(level)], atEnd: () => ui.GoToObjective()) { IsFarOff = level > 0 });
            objective.Add(new SceneObject("Aim") { Ui.Dimmed(0.35f), new TutorialPage(Texts.Get($"aim.{level + 1}"), () => ui.GoToGameplay(), say: null, Lesson.Of(level)) });
            victory.Add(new EndPanel(Texts.Get("won"), Texts.Get($"won.{level + 1}"), leave: () => ui.QuitGame(), next: () => ui.CloseVictory(), shows: EndPanel.Window(StoryPictures.After(level))) { IsFarOff = true });
        }
        SceneObject left = Arrow("Left", Place.BottomLeft(100, 100), Icon.Left, kiro.GoToLeft, Key.Left, Key.A),
            right = Arrow("Right", Place.BottomRight(100, 100), Icon.Right, kiro.GoToRight, Key.Right, Key.D);
        play.Add(
        [
            TopRow.Pause(ui.PauseGame), TopRow.Clock(timer), left, right,
            new SceneObject("Help") { new PressHere(patience: 1.2f, first: 0.3f) { { left, () => Lookout.WayAround() < 0 }, { right, () => Lookout.WayAround() > 0 } } },
        ]);
        return new Canvas("Hud") { ui, play, history, objective, victory, ui.defeatGO, ui.MakePausePanel() };
    }

    sealed class Gone(float seconds) : Component
    {
        protected override void OnFirstFrame() => Object.Later(seconds, Object.Destroy);
    }

    /// <summary>One press, one step.</summary>
    static SceneObject Arrow(string name, Place at, Icon icon, Action step, Key key, Key otherKey) =>
        new(name, at) { new RoundButton(icon, Denim, step, radius: 76) { Key = key, OtherKey = otherKey, AtOnce = true, Sound = null } };
}
