namespace Kelmo.Games.Generics;

/// <summary>
/// For a hand of a game's own that shows the very move. While the child is <see cref="Led"/>, it is there from the beginning until it has got on,
/// and comes back whenever that hasn't happened for a while. So nobody is left alone who was lucky once. Whoever isn't led only sees, after a long
/// rest, what there is.
/// <code>new ComesBack(hand, [button], done: () => game.Hits, runs: () => game.IsPlaying)</code>
/// </summary>
public sealed class ComesBack : SceneObject
{
    /// <summary>Seconds in which who knows how gets on, and until it comes to who has lost.</summary>
    const float Patience = 20, AfterLoss = 2;

    /// <summary>Seconds in which a child looks for the next one, after it was shown one.</summary>
    const float Looks = 12;

    /// <summary>Seconds until it comes again to who got on while it was there. Who is quicker than that goes on without it.</summary>
    const float Soon = 5;

    /// <param name="hand">An object with a <see cref="PointingHand"/>, and whatever else belongs to it.</param>
    /// <param name="things">What can be pressed, looked through anew each time.</param>
    /// <param name="done">Something that is another number once the child has got on: hits, drops, the level.</param>
    /// <param name="runs">Whether there is something to do now. While not, no hand is seen and no time passes.</param>
    public ComesBack(SceneObject hand, IEnumerable<SceneObject> things, Func<int> done, Func<bool>? runs = null) : base("Help", order: 5)
    {
        float idle = 0;
        float? wait = null;
        int? before = null;
        hand.Active = false;
        Add(hand);
        Add(new SceneObject("Things") { IdleHelp.HowToChoose(things, () => !Leads() && runs?.Invoke() != false, first: Looks, together: true) });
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
            hand.Active = isRunning && Leads() && idle >= (Led.HasLost ? AfterLoss : wait ?? First);
        }));

        bool Leads() => Led.HasLost || (Led.Now && !(ShowsOne && wait is not null));
    }

    /// <summary>Where one chooses: it shows one right thing. The next one the child finds out, unless it has lost.</summary>
    public bool ShowsOne { get; init; }

    /// <summary>Seconds for who finds it by himself.</summary>
    public float First { get; init; }
}
