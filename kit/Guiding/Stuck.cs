namespace Kelmo.Games.Generics;

/// <summary>
/// For a game in which nothing can be lost: whoever hasn't got on for half a minute counts as having lost, and is led until the level is won.
/// <code>new Stuck(() => word.Boxes.Count(box => box.IsFull), runs: () => game.IsPlaying)</code>
/// </summary>
/// <param name="done">Another number as soon as the child has got on.</param>
public sealed class Stuck(Func<int> done, Func<bool> runs) : Component
{
    const float Long = 30;

    int before;
    float time;

    protected override void OnFrame()
    {
        int now = done();
        if (now != before) time = 0;
        else if (runs()) time += Time.Delta;
        before = now;
        if (time > Long) Led.Loses();
    }
}
