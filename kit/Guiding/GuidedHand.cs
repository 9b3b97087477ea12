namespace Kelmo.Games.Generics;

/// <summary>
/// A hand that plays a little while the things answer, again and again. It is added last, to lie over them:
/// <code>
/// new GuidedHand(Show)
///
/// IEnumerator&lt;Wait&gt; Show(GuidedHand hand)
/// {
///     drop.Position = home;                             // everything back to its place
///     yield return hand.Tap(cow);
///     yield return hand.Drag(drop, bowl);
/// }
/// </code>
/// </summary>
public sealed class GuidedHand : SceneObject
{
    const float Coming = 0.5f, Pressing = 0.35f, Rest = 0.7f, Fading = 0.08f, Near = 60;

    static readonly Picture free = PointingHand.Look(pressing: false), pressing = PointingHand.Look(pressing: true);

    readonly Image look = new(free);
    readonly Player player;

    public GuidedHand(Func<GuidedHand, IEnumerator<Wait>> show) : base("Hand")
    {
        Add(look);
        Add(player = new Player(this, show) { Pressed = pressing });
    }

    /// <summary>Goes there and presses once.</summary>
    public Wait Tap(SceneObject thing) => player.Run(Press(thing, () => { }));

    /// <summary>Goes there and presses once, and the thing answers.</summary>
    public Wait Tap(SceneObject thing, Action answer) => player.Run(Press(thing, answer));

    /// <summary>Takes a thing to another one and lets it go there.</summary>
    public Wait Drag(SceneObject thing, SceneObject to, float seconds = 0.9f) => player.Run(Carry(thing, to, seconds));

    IEnumerator<Wait> Press(SceneObject thing, Action answer)
    {
        yield return player.Run(GoTo(thing));
        look.Picture = pressing;
        answer();
        yield return Wait.RealSeconds(Pressing);
        look.Picture = free;
    }

    IEnumerator<Wait> Carry(SceneObject thing, SceneObject to, float seconds)
    {
        yield return player.Run(GoTo(thing));
        look.Picture = pressing;
        yield return Wait.RealSeconds(Pressing);
        thing.MoveTo(to.WorldPosition, seconds, Ease.InOutSine).InRealTime();
        yield return this.MoveTo(to.WorldPosition, seconds, Ease.InOutSine).InRealTime();
        look.Picture = free;
        yield return Wait.RealSeconds(Pressing);
    }

    /// <summary>It comes up from below, and not from thing to thing: who sees it on its way over a wrong one would take that.</summary>
    IEnumerator<Wait> GoTo(SceneObject thing)
    {
        Vector2 goal = thing.WorldPosition;
        if (Vector2.Distance(WorldPosition, goal) > Near * WorldScale)
        {
            if (Alpha > 0) yield return this.FadeTo(0, Fading).InRealTime();
            WorldPosition = goal - new Vector2(0, Near * WorldScale);
        }
        this.FadeTo(1, Fading).InRealTime();
        yield return this.MoveTo(goal, Coming, Ease.InOutSine).InRealTime();
    }

    sealed class Player(GuidedHand hand, Func<GuidedHand, IEnumerator<Wait>> show) : Component
    {
        /// <summary>Painted before the scene opens.</summary>
        public required Picture Pressed { get; init; }

        protected override void OnEnabled() => Run(Play());

        IEnumerator<Wait> Play()
        {
            while (true)
            {
                hand.Alpha = 0;
                hand.look.Picture = free;
                yield return Run(show(hand));
                yield return hand.FadeTo(0, Fading).InRealTime();
                yield return Wait.RealSeconds(Rest);
            }
        }
    }
}
