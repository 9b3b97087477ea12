namespace Kelmo.Games.Generics;

/// <summary>Counts the stars of a play and outlives it, for the last screen. The newest one takes the place of all others.</summary>
public class LaneStarCounter : Component
{
    static readonly PerRun<LaneStarCounter?> newest = new();

    public static LaneStarCounter? instance => newest.Value;

    public int starCount { get; private set; }

    public void AddStarCount() => starCount++;

    public int GetStarCount() => starCount;

    protected override void OnCreated()
    {
        if (newest.Value.Alive()) newest.Value.Object.Destroy();
        newest.Value = this;
        World.Current.Scenes.Keep(Object);
    }
}
