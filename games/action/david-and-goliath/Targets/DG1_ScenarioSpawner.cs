/*
 * Copies a randomly chosen template at a steady interval and gives each copy a
 * DG1_ScenarioMovement, which carries it through two places while it shrinks, and then destroys
 * it.
 */
namespace Kelmo.Games.DaviEGolias;

/// <summary>Sends something past, again and again.</summary>
public sealed class DG1_ScenarioSpawner : Component
{
    public required List<Template> objects;

    /// <summary>Places on the way of each.</summary>
    public required Vector2 endPos1, endPos2;

    /// <summary>Seconds between two.</summary>
    public required float time_;

    protected override void OnFirstFrame() => Run(Spawn());

    IEnumerator<Wait> Spawn()
    {
        while (true)
        {
            // The wait comes first, so nothing passes until time_ seconds have gone by.
            yield return Wait.Seconds(time_);
            // Needs at least one template, or there is nothing to index.
            SceneObject copy = objects[Chance.Whole(0, objects.Count)].Copy(Object);
            copy.Add(new DG1_ScenarioMovement { endPos1 = endPos1, endPos2 = endPos2 });
        }
    }
}

/// <summary>Goes by and off into the distance.</summary>
public sealed class DG1_ScenarioMovement : Component
{
    const float HalfWay = 1.5f, FarAway = 0.1f;

    public required Vector2 endPos1, endPos2;

    protected override void OnFirstFrame()
    {
        Run(Go());
        // Lasts 2 * 1.5 = 3 seconds, as long as both legs in Go, so the object is destroyed only
        // on reaching endPos2.
        Object.ScaleTo(FarAway, 2 * HalfWay, Ease.Linear).Then(Object.Destroy);
    }

    IEnumerator<Wait> Go()
    {
        yield return Object.MoveTo(endPos1, HalfWay, Ease.Linear);
        yield return Object.MoveTo(endPos2, HalfWay, Ease.Linear);
    }
}
