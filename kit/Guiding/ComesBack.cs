namespace Kelmo.Games.Generics;

/// <summary>
/// For a helping hand of a game's own: it is there from the beginning until the child has got on, and comes back whenever that
/// hasn't happened for a while. So nobody is left alone who was lucky once, and who only does what it shows is led on.
/// <code>new ComesBack(hand, done: () => game.Hits, runs: () => game.IsPlaying)</code>
/// </summary>
public sealed class ComesBack : SceneObject
{
    /// <summary>Seconds in which who knows how gets on.</summary>
    const float Patience = 20;

    /// <param name="hand">An object with a <see cref="PointingHand"/>, and whatever else belongs to it.</param>
    /// <param name="done">Something that is another number once the child has got on: hits, drops, the level.</param>
    /// <param name="runs">Whether there is something to do now. While not, no hand is seen and no time passes.</param>
    public ComesBack(SceneObject hand, Func<int> done, Func<bool>? runs = null) : base("Help", order: 5)
    {
        float idle = 0;
        float? wait = null;
        int? before = null;
        hand.Active = false;
        Add(hand);
        Add(new EachFrame(() =>
        {
            bool isRunning = runs?.Invoke() != false;
            if (isRunning)
            {
                int now = done();
                bool hasGotOn = now != (before ?? now);
                if (hasGotOn) wait = hand.Active ? Soon : Patience;
                (idle, before) = (hasGotOn ? 0 : idle + Time.Delta, now);
            }
            hand.Active = isRunning && idle >= (wait ?? First);
        }));
    }

    /// <summary>Seconds for who finds it by himself.</summary>
    public float First { get; init; }

    /// <summary>Seconds until it comes again to who got on while it was there. Who is quicker than that goes on without it.</summary>
    public float Soon { get; init; } = 5;
}
