/*
 * Shows how a level ended and leads on from there. Build makes both panels and hands them the
 * component's LoadScene; the first frame stops the clock, reads the outcome from the controller,
 * chooses the next scene and then opens one panel.
 */
namespace Kelmo.Games.ParabolaDosTalentos1;

/// <summary>After a level: on to the next one, or the same once more.</summary>
sealed class PDT1_GameResult : Component
{
    /// <summary>The last flower is seen first.</summary>
    const float Looks = 1.1f;

    const int Levels = 3;

    readonly AudioClip party = Sounds.Effect("party"), timeUp = Sounds.Effect("time-up");

    string m_nextScene = "";

    /// <summary>For a level that was won, and for one that was lost.</summary>
    public SceneObject[] m_panels { get; set; } = [];

    public static void Build(Scene scene)
    {
        var result = new PDT1_GameResult();
        EndPanel won = new(Texts.Get("won"), Texts.Get("won.text"), next: result.LoadScene, shows: EndPanel.Window(
            [new Prop(Pictures.Board), .. Kind.All.Select(InBloom), new Person(Cast.Nuva, at: (0, -88), scale: 0.85f, Gesture.Cheer)]));
        var thirsty = new Why(Why.Time,
            new Prop(Pictures.Thirsty, at: (56, Why.Ground + 76), scale: 0.82f),
            new Person(Cast.Nuva with { Mood = Mood.Sad }, at: (238, Why.Ground), scale: 1.1f, Gesture.Sit));
        EndPanel lost = new(Texts.Get("lost"), Texts.Get("lost.text"), again: result.LoadScene,
            leave: () => Scenes.Load("ParabolaDosTalentos1Main"), why: thirsty);
        // The order counts: OnFirstFrame takes 0 for won and 1 for lost.
        result.m_panels = [won, lost];
        scene.Add(new SceneObject("Result") { result }, new Canvas { won, lost });
    }

    /// <summary>Two vases on each side of Nuva.</summary>
    static SceneObject InBloom(Kind kind) => new("Vase", at: (kind.Index * 110 - 165 + (kind.Index < 2 ? -50 : 50), -84), scale: 0.72f)
    {
        new Prop(kind.Flower, at: (0, Pictures.VaseHeight - 12)), new Prop(kind.Vase),
    };

    /// <summary>
    /// The name is chosen in OnFirstFrame, before a panel is opened there.
    /// </summary>
    public void LoadScene() => Scenes.Load(m_nextScene);

    protected override void OnFirstFrame()
    {
        PDT1_Clock.Found?.PauseTimer();
        bool hasWon = PDT1_GameController.Found?.GetPlayerWin() == true;
        // Winning level 1 gives 2 and so "Game2"; winning level 2 gives 3, which is no level any
        // more, so "Victory" follows. A lost level keeps its number. Without a controller it
        // counts as level 0, lost.
        int next = (PDT1_GameController.Found?.GetLevel() ?? 0) + (hasWon ? 1 : 0);
        m_nextScene = next < Levels ? $"Game{next}" : "Victory";
        (hasWon ? party : timeUp).Play(0.7f);
        // A lost level has no last flower to wait for, so its panel comes without delay.
        Object.Later(hasWon ? Looks : 0, () => m_panels[hasWon ? 0 : 1].Active = true);
    }
}
