namespace Kelmo.Games.OJovemRico;

/// <summary>The music waits as long as this scene is open.</summary>
sealed class PausedMusic : Component
{
    protected override void OnFirstFrame() => AudioController.Instance.Pause();

    protected override void OnDestroyed() => AudioController.Instance.Resume();
}
