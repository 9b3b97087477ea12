namespace Kelmo.Games.Generics;

/// <summary>
/// For a game in which nothing can be lost: whoever hasn't got on for long counts as having lost, and is <see cref="Led"/> until the level is won.
/// <code>new Stuck(() => word.Boxes.Count(box => box.IsFull), runs: () => game.IsPlaying)</code>
/// </summary>
/// <param name="done">Another number as soon as the child has got on.</param>
/// <param name="runs">Whether there is something to do now.</param>
public class Stuck(Func<int> done, Func<bool> runs) : Component
{
    /// <summary>By then the child has seen so often what there is.</summary>
    const int Shown = 3;

    int before;
    float time;

    /// <summary>Seconds without getting on, where it takes longer than a few hands, as with who searches.</summary>
    public float? After { get; init; }

    protected override void OnFrame()
    {
        int now = done();
        if (now != before || Led.HasLost) time = 0;
        else if (runs()) time += Time.Delta;
        before = now;
        if (time > (After ?? Shown * Led.Rests)) Led.Loses();
    }
}
