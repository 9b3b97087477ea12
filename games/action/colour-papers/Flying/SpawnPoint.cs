namespace Kelmo.Games.ServoImpiedoso;

/// <summary>Beside the screen: from here something flies across every few seconds, as long as the child plays.</summary>
public abstract class SpawnPoint : Component
{
    /// <summary>Seconds between two, and for the way across.</summary>
    public required float minTime, maxTime, timeToCross;

    /// <summary>Where it can fly to, beyond the other edge.</summary>
    public required Vector2[] destinations;

    /// <summary>Under which everything flies.</summary>
    public required SceneObject parent;

    protected static OSI_UIController Ui => OSI_UIController.Instance;

    protected static OSI_GameManager Game => OSI_GameManager.Instance;

    protected override void OnFirstFrame() => Run(Cycle());

    /// <summary>The wait of this level, as a part of the usual one.</summary>
    protected virtual float Pace => 1;

    /// <summary>Before the wait: which kinds there are this time.</summary>
    protected virtual void Prepare() { }

    /// <summary>After it; null when nothing comes this time.</summary>
    protected abstract Template? Choose();

    /// <param name="flown">From here to where it goes.</param>
    protected virtual void Turn(SceneObject flyer, Vector2 flown) { }

    /// <summary>The first one of a level comes early: nobody waits before an empty sky.</summary>
    IEnumerator<Wait> Cycle()
    {
        while (true)
        {
            bool isFirst = !Game.isPlaying;
            if (isFirst) yield return Wait.Until(() => Game.isPlaying);
            Prepare();
            yield return Wait.Seconds(Pace * (isFirst ? Chance.Between(0, minTime) : Chance.Between(minTime, maxTime)));
            if (Game.isPlaying && Choose() is Template kind) Release(kind);
        }
    }

    void Release(Template kind)
    {
        Vector2 from = Object.WorldPosition, to = destinations.GetRandomItem();
        SceneObject flyer = kind.Copy(parent, from);
        // Behind what is asked for: where both meet, that one is tapped.
        if (flyer.Find<OSI_Paper>() is not { IsWanted: true }) flyer.Index = 0;
        Turn(flyer, to - from);
        flyer.MoveTo(to, timeToCross).Then(flyer.Destroy);
    }
}
