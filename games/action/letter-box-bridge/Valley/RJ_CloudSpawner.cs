namespace Kelmo.Games.RessurreicaoDeJesus;

/// <summary>Clouds drift over the sky, each at another height.</summary>
public sealed class RJ_CloudSpawner : Component
{
    const float Seconds = 20;

    public required Template cloud;

    /// <summary>To this x they drift.</summary>
    public required float point;

    /// <summary>Seconds from one to the next.</summary>
    public float minTime = 5, maxTime = 10;

    float minY, maxY;

    protected override void OnFirstFrame()
    {
        (minY, maxY) = (Object.Y - 108, Object.Y + 144);
        Run(Drift());
    }

    IEnumerator<Wait> Drift()
    {
        while (true)
        {
            yield return Wait.Seconds(Chance.Between(minTime, maxTime));
            SceneObject one = cloud.Copy(Object);
            one.Position = new Vector2(0, Chance.Between(minY, maxY) - Object.Y);
            if (Chance.Whole(0, 2) == 0) one.Scale *= new Vector2(-1, 1);
            one.SlideTo(one.Position with { X = point - Object.X }, Seconds, Ease.Linear).Then(one.Destroy);
        }
    }
}
