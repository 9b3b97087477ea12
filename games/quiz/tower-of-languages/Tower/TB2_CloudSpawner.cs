namespace Kelmo.Games.TorreDeBabel2;

/// <summary>Now and then a small cloud drifts past.</summary>
sealed class TB2_CloudSpawner(Template cloud, SceneObject parent, float target) : Component
{
    const float Crossing = 5;

    protected override void OnFirstFrame() => Wait();

    void Wait() => Object.Later(Chance.Between(4, 8), Spawn);

    void Spawn()
    {
        SceneObject drifting = cloud.Copy(parent);
        drifting.Position = Object.Position;
        drifting.Layer = 10;
        drifting.Change(Object.X, target, Crossing, x => (drifting.X, drifting.Alpha) = (x, 1 - x * x / (target * target)), Ease.Linear).Then(drifting.Destroy);      // it melts before the edge
        Wait();
    }
}
