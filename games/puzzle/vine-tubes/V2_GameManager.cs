namespace Kelmo.Games.Videira2;

/// <summary>Leads from one of the two game scenes to the next. All that happens in one goes over its dispatcher.</summary>
public sealed class V2_GameManager(int level) : Component
{
    const int LevelCount = 2;

    static readonly PerRun<bool> showTutorial = new(true);

    public EventDispatcher Dispatcher { get; } = new();

    /// <summary>Who begins the scene again knows its page.</summary>
    static ref bool s_showTutorial => ref showTutorial.Value;

    public static string SceneOf(int level) => $"Game{level}";

    public static void Show(int level, bool showTutorial)
    {
        s_showTutorial = showTutorial;
        Scenes.Load(SceneOf(level));
    }

    protected override void OnCreated() => Dispatcher.Subscribe<OnEndLevel>(_ =>
    {
        if (level + 1 < LevelCount) Show(level + 1, showTutorial: true);
        else Scenes.Load("Final");
    });

    protected override void OnFirstFrame()
    {
        Led.Level = level;
        if (s_showTutorial) V2_TutorialManager.Show(level, Begin);
        else Begin();
    }

    void Begin()
    {
        s_showTutorial = false;
        Dispatcher.Emit(new OnGameBegin());
    }
}
