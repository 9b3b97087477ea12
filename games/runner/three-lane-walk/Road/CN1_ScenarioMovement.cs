namespace Kelmo.Games.CuraDeNaama1;

/// <summary>A tree, a wall, a rock at the side of the road.</summary>
public sealed class CN1_ScenarioMovement : Approach
{
    const float Appearing = 0.3f, Leaving = 1.05f;

    protected override float From => 1 / (1 / To + 1 / Road.Far - 1 / Road.Passed);           // as long a way as that of the things on the road

    protected override float To => 1.3f;

    /// <param name="way">More than 0 for what has been there before Kiro came.</param>
    public void Come(float lane, float seconds, float way = 0)
    {
        Begin(lane, seconds, way);
        if (way > 0) return;
        Object.Alpha = 0;
        Object.FadeTo(1, Appearing);
    }

    /// <summary>What reaches over the road doesn't vanish all at once.</summary>
    protected override void OnMoved(float before)
    {
        if (Near > Leaving) Object.Alpha = (To - Near) / (To - Leaving);
    }

    protected override void OnArrived() => Object.Destroy();
}
