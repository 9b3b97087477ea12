namespace Kelmo.Games.OJovemRico;

/// <summary>The music waits while the story is told.</summary>
sealed class WhileTold : SceneObject
{
    public WhileTold() : base("While told") => Add(new Silence());

    sealed class Silence : Component
    {
        protected override void OnFirstFrame() => AudioController.Instance.Pause();

        protected override void OnDestroyed() => AudioController.Instance.Resume();
    }
}
