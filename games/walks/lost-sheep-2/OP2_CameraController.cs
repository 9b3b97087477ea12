namespace Kelmo.Games.OvelhaPerdida2;

/// <summary>The view goes with the shepherd, rests on a yard while he works there, and comes close when the sheep is found.</summary>
public sealed class OP2_CameraController : Component
{
    const float Following = 0.25f, Framing = 0.7f, FinalSize = 2;

    readonly FollowCamera view;

    public OP2_CameraController(EventDispatcher events, SceneObject shepherd, Area limits)
    {
        view = new FollowCamera(shepherd) { Limits = limits, Seconds = Following };
        events.Subscribe<OnPuzzleEnter>(it => (view.Target, view.Seconds) = (it.Puzzle.Object, Framing));
        events.Subscribe<OnPuzzleExit>(_ => (view.Target, view.Seconds) = (shepherd, Following));
        events.Subscribe<OnFinalAnimation>(_ =>
        {
            World.Current.Camera.PaintInSteps();
            (view.HalfHeight, view.Seconds) = (FinalSize, Framing);
        });
    }

    protected override void OnCreated() => Object.Add(view);
}
