namespace Kelmo.Games.Videira1.Game2;

/// <summary>Begins the second half, and leads out of it. All that happens in it goes over its dispatcher.</summary>
sealed class VR1_GameManager : Component
{
    public const string SceneToRestart = "VR1_Game2", SceneToQuit = "VR1_Menu";

    const float m_timeOnFinalVine = 2.5f;

    public EventDispatcher Dispatcher { get; } = new();

    protected override void OnCreated()
    {
        Led.Level = 1;
        Dispatcher.Subscribe<OnRestartGame>(_ => Scenes.Load(SceneToRestart));
        Dispatcher.Subscribe<OnCloseGame>(_ => Scenes.Load(SceneToQuit));
        Dispatcher.Subscribe<OnGameEnd>(_ => Object.Later(m_timeOnFinalVine, () => CongratulationsController.Show("GameSelection")));
        Object.Later(1, () => Dispatcher.Emit(new OnGameStart()));
    }
}
