namespace Kelmo.Games.Videira1.Game1;

/// <summary>Begins the first half, and leads out of it. All that happens in it goes over its dispatcher.</summary>
sealed class VR1_GameManager : Component
{
    public const string SceneToRestart = "VR1_Game1", SceneToClose = "VR1_Menu";

    public EventDispatcher Dispatcher { get; } = new();

    protected override void OnCreated()
    {
        Dispatcher.Subscribe<OnRestartGame>(_ => Scenes.Load(SceneToRestart));
        Dispatcher.Subscribe<OnCloseGame>(_ => Scenes.Load(SceneToClose));
        Object.Later(1, () => Dispatcher.Emit(new OnGameStart()));
    }
}
