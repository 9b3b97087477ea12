namespace Kelmo.Games.SeparandoJoioTrigo;

/// <summary>The panels after a level.</summary>
static class SPJT1_GameAfterController
{
    static readonly PerRun<bool> isTimeUp = new(false);

    /// <summary>Why the level was lost: the time was up, or else there were too many mistakes.</summary>
    public static bool IsTimeUp { get => isTimeUp.Value; set => isTimeUp.Value = value; }

    public static void Won(Scene scene)
    {
        int next = SPJT1_GameController.Level;
        Show(scene, "party", new EndPanel(Texts.Get("won"), Texts.Get("won.text"), next: () => LoadLevelPreview(next), shows: AllSorted()));
    }

    /// <summary>Kiro has looked into the oven: soot on his cheeks, a weed behind his ear.</summary>
    public static void Lost(Scene scene)
    {
        var why = new Why(IsTimeUp ? Why.Time : Pictures.Coughing, Pictures.SootyKiro);
        int level = SPJT1_GameController.Level;
        Show(scene, "time-up", new EndPanel(Texts.Get("lost"), Texts.Get(IsTimeUp ? "lost.time" : "lost.mixed"),
            again: () => LoadGame(level), leave: () => Scenes.Load("SeparandoJoioTrigoMain"), why: why));
    }

    /// <summary>Opens a level, for the first time or once more.</summary>
    static void LoadGame(int level) => Scenes.Load(SPJT1_GameController.SceneOf(level));

    /// <summary>The next level, which begins with its pages, or the last words.</summary>
    static void LoadLevelPreview(int next)
    {
        if (next > SPJT1_GameController.Levels) Scenes.Load("Frase");
        else LoadGame(next);
    }

    /// <summary>Wheat here, weeds there, and somebody who is glad about it.</summary>
    static SceneWindow AllSorted() => EndPanel.Window(
        new Prop(Pictures.Board), new Prop(Pictures.Basket, at: (-185, -84), scale: 0.72f), new Prop(Pictures.Oven, at: (185, -84), scale: 0.58f),
        new Person(Yard.Owner, at: (0, -88), scale: 0.8f, Gesture.Cheer));

    static void Show(Scene scene, string sound, EndPanel panel)
    {
        panel.Active = true;
        scene.Add(new SceneObject("Sound") { new PlayAtStart(Sounds.Effect(sound)) }, new Canvas { panel });
    }
}
