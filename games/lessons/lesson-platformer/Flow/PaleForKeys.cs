namespace Kelmo.Games.LessonPlatformer;

/// <summary>
/// Who plays with keys doesn't need the buttons, and wants to see what lies behind them: they are pale from the first key until a
/// finger or the mouse presses something. One that a hand shows is never pale.
/// </summary>
sealed class PaleForKeys(IReadOnlyList<SceneObject> buttons, PressHere hand) : Component
{
    const float Pale = 0.5f, PerSecond = 4;

    protected override void OnFrame()
    {
        float step = PerSecond * Time.Delta;
        foreach (SceneObject it in buttons) it.Alpha += Math.Clamp((Input.IsByFinger || IsShown(it) ? 1 : Pale) - it.Alpha, -step, step);
    }

    /// <summary>The arrows lie within their cross.</summary>
    bool IsShown(SceneObject button) => hand.Shown is SceneObject shown && (shown == button || shown.Parent == button);
}
