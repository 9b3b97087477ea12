namespace Kelmo.Games.OvelhaPerdida2;

/// <summary>
/// The view goes with the shepherd, rests on a yard while he works there, shows each plank as it falls into the bridge, and comes
/// close when the sheep is found.
/// </summary>
public sealed class OP2_CameraController : Component
{
    const float Following = 0.25f, Framing = 0.7f, FinalSize = 2;

    /// <summary>At first one sees the bridge and who waits behind it, also beside the arrows.</summary>
    static readonly Vector2 ToTheSheep = Field.ToHisMiddle + new Vector2(1.9f, 0);

    readonly FollowCamera view;

    public OP2_CameraController(EventDispatcher events, SceneObject shepherd, SceneObject bridge, Area limits)
    {
        view = new FollowCamera(shepherd) { Limits = limits, Seconds = Following, Offset = ToTheSheep };
        SceneObject target = shepherd;
        events.Subscribe<OnPuzzleEnter>(it => Show(target = it.Puzzle.Object, Framing));
        events.Subscribe<OnPuzzleExit>(_ => Show(target = shepherd, Following));
        events.Subscribe<OnPlankFalls>(it =>
        {
            Show(bridge, Framing / 2);
            Object.Later(it.Duration, () => Show(target, Framing / 2));
        });
        events.Subscribe<OnFinalAnimation>(_ =>
        {
            World.Current.Camera.PaintInSteps();
            (view.HalfHeight, view.Seconds) = (FinalSize, Framing);
        });
    }

    /// <summary>From the first plank on the way leads to all sides.</summary>
    void Show(SceneObject target, float seconds) => (view.Target, view.Seconds, view.Offset) = (target, seconds, Field.ToHisMiddle);

    protected override void OnCreated() => Object.Add(view);
}
