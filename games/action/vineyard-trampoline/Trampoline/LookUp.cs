namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>
/// On a strong jump leaves fly where the worker breaks through the roof, and the view widens: one sees him, the whole valley, and
/// still the cloth where he will land.
/// </summary>
sealed class LookUp(SceneObject worker) : Component
{
    const float From = Pergola.Mat + 110, To = Pergola.Mat + 460, Through = Pergola.Mat + 250;

    /// <summary>The middle of the view and half its height, from the trampoline and from on high.</summary>
    const float High = 138, Half = 360, Wide = 428;

    static readonly Template leaves = Bursts.Of(7, 330, 0.8f, Pictures.Leaf);

    bool isOut;

    protected override void OnCreated() => World.Current.Camera.PaintInSteps();

    protected override void OnAfterFrame()
    {
        float way = Math.Clamp((worker.Y - From) / (To - From), 0, 1), wider = way * way * (3 - 2 * way);
        Camera.Position = new Vector2(0, High * wider);
        Camera.HalfHeight = float.Lerp(Half, Wide, wider);
        bool wasOut = isOut;
        isOut = worker.Y > Through;
        if (isOut && !wasOut) leaves.Copy(at: worker.WorldPosition);
    }
}
