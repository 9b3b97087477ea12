namespace MuralhasDeJerico2;

/// <summary>Draws the curtain away from the road; then the first arrow starts the race.</summary>
public sealed class MJ2_TutorialManager : Component
{
    const float Fading = 0.7f;

    SceneObject fadeOutImage => Object;

    public bool IsDone { get; private set; }

    public void StartTutorialRoutine() => fadeOutImage.FadeTo(0, Fading).Then(() => (fadeOutImage.Active, IsDone) = (false, true));

    protected override void OnFirstFrame() => StartTutorialRoutine();
}
