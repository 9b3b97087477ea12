namespace Kelmo.Games.Videira2;

/// <summary>Leads from one of the two game scenes to the next. All that happens in one goes over its dispatcher.</summary>
public sealed class V2_GameManager(int level) : Component
{
    const int LevelCount = 2;

    public EventDispatcher Dispatcher { get; } = new();

    public static string SceneOf(int level) => $"Game{level}";

    public static void Show(int level) => Scenes.Load(SceneOf(level));

    protected override void OnCreated() => Dispatcher.Subscribe<OnEndLevel>(_ =>
    {
        if (level + 1 < LevelCount) Show(level + 1);
        else Scenes.Load("Final");
    });

    protected override void OnFirstFrame() => Dispatcher.Emit(new OnGameBegin());
}
