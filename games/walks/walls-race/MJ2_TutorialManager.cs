namespace MuralhasDeJerico2;

/// <summary>Draws the curtain away from the road once the page has been left; then the first arrow starts the race.</summary>
public sealed class MJ2_TutorialManager : Component
{
    const float Waits = 0.7f, Fading = 0.3f;

    SceneObject fadeOutImage => Object;

    public bool IsDone { get; private set; }

    public void StartTutorialRoutine() => Object.Later(Waits, () =>
    {
        IsDone = true;
        fadeOutImage.FadeTo(0, Fading).Then(() => fadeOutImage.Active = false);
    });
}
