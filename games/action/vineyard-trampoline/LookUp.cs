namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>On a strong jump the view rises with the worker, until his head is over the leaves and one sees the whole valley.</summary>
sealed class LookUp(SceneObject worker) : Component
{
    const float From = Pergola.Mat + 110, To = Pergola.Mat + 525, High = 260;

    protected override void OnAfterFrame()
    {
        float way = Math.Clamp((worker.Y - From) / (To - From), 0, 1);
        Camera.Position = new Vector2(0, High * way * way * (3 - 2 * way));
    }
}
