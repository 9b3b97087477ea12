using System.Collections;

namespace Kelmo.Games.Generics;

/// <summary>
/// For who can't read: when nothing that helps has been pressed for a while, a hand holds the first of its buttons that helps now.
/// <code>new SceneObject("Help") { new PressHere { { up, () => way.Up }, { down, () => way.Down } } }</code>
/// So it is while the child is <see cref="Led"/>. Later it only sees, after a long rest, which buttons there are: they hop. Before a jump it must
/// be so about 1.2 seconds early, else nobody sees the hand. A screen has one of these for all that can be pressed: two hands would contradict each other.
/// </summary>
/// <param name="patience">Seconds without a press until the hand comes.</param>
/// <param name="first">Seconds until its very first time, for what a child should see at once.</param>
/// <param name="rests">
/// Seconds for who has pressed something else than the hand showed: he has a plan of his own. Who has lost the level is soon shown it all the
/// same. Left out, no longer.
/// </param>
/// <param name="notices">
/// Seconds for which a button must have helped: who steers away from what comes as soon as he sees it never meets the hand. Who has lost the
/// level sees it at once. From eight years on it comes three times at most to who presses so soon that he didn't need it.
/// </param>
public sealed class PressHere(float patience = 1.2f, float? first = null, float? rests = null, float notices = 0) : Component, IEnumerable
{
    /// <summary>Looking for what helps costs more than the rest of a game, so it is done in every sixth frame only.</summary>
    const int Rest = 6;

    /// <summary>Seconds that even a quick child needs from seeing the hand to pressing.</summary>
    const float Quickest = 0.2f;

    /// <summary>Who taps twice presses the same button again within so many seconds, and still because of the hand.</summary>
    const float Twice = 0.6f;

    /// <summary>Who presses within so many seconds after the hand has come would have done so without it.</summary>
    const float OnItsWay = 0.3f;

    /// <summary>So often somebody of eight who would have done it anyway is shown how to steer away from what comes.</summary>
    const int Often = 3;

    /// <summary>So many seconds at most the hand stays away after a press of his own from who has lost.</summary>
    const float Slow = 2.5f;

    readonly List<Way> all = [];
    readonly SceneObject hand = new("Hand", active: false)
    {
        new SceneObject("Finger") { new PointingHand(default, new Vector2(0, -1)) { Drags = true } },
    };

    float wait = first ?? patience, idle, untouched, seen;
    int frames, shownTimes;
    bool needsNone, wasPressed = true;                                // what is still held when it comes was pressed for something else
    SceneObject? hopping, lastFollowed;
    Way? helpful;
    double helpfulSince;

    /// <summary>For a page before which the game stands still.</summary>
    public bool CountsInPauses { get; init; }

    /// <summary>
    /// For the only thing that leads on, such as an arrow to the next page, or "again" for who is stuck: it gives nothing away, so it is shown
    /// in all levels alike.
    /// </summary>
    public bool IsOnlyWay { get; init; }

    /// <summary>Which button it holds now; none while it isn't needed.</summary>
    public SceneObject? Shown { get; private set; }

    /// <summary>Seconds since it came there.</summary>
    public float ShownFor => Shown is null ? 0 : seen;

    /// <summary>The hand has been there long enough for somebody to follow it.</summary>
    public bool IsSeen => Shown is not null && seen > Quickest;

    /// <summary>What is held now because the hand had shown it.</summary>
    public SceneObject? Followed { get; private set; }

    /// <param name="button">What the hand points at: a button, or a place on something larger that takes fingers.</param>
    /// <param name="helps">Whether it helps to press it now.</param>
    /// <param name="isPressed">Whether the child presses it, if a look at the button doesn't tell.</param>
    /// <param name="patience">Of its own.</param>
    /// <param name="besides">Also for who goes on holding another button: he leans on a wall, and has to jump.</param>
    public void Add(SceneObject button, Func<bool> helps, Func<bool>? isPressed = null, float? patience = null, bool besides = false) =>
        all.Add(new(button, helps, isPressed, patience, besides));

    IEnumerator IEnumerable.GetEnumerator() => all.GetEnumerator();

    protected override void OnCreated() => Object.Add(hand);

    protected override void OnFrame()
    {
        float passed = CountsInPauses ? Time.RealDelta : Time.Delta;
        bool isPressed = false;
        foreach (Way one in all)
        {
            bool isHeld = one.IsHeld;
            isPressed |= isHeld;
            one.Idle = isHeld ? 0 : one.Idle + passed;
        }
        if (!isPressed) Followed = null;
        else if (!wasPressed && !(idle < Twice && all.Exists(it => it.Place == lastFollowed && it.IsHeld)))
        {
            Followed = lastFollowed = IsSeen && all.Exists(it => it.Place == Shown && it.IsHeld) ? Shown : null;
            needsNone |= Shown is not null && seen < OnItsWay;
            wait = Followed is not null ? patience : Led.HasLost ? MathF.Min(rests ?? patience, Slow) : rests ?? patience;
        }
        wasPressed = isPressed;
        idle = isPressed ? 0 : idle + passed;
        untouched = Input.AnythingHeld ? 0 : untouched + passed;
        seen += passed;
        bool leads = IsOnlyWay || Led.Now;
        Show(!leads ? null : frames++ % Rest == 0 ? Helpful() : all.Exists(it => it.Place == Shown && IsDue(it)) ? Shown : null);
        if (leads || untouched == 0 || hopping?.Find<Hops>()?.IsOver == true) EndHops();
        if (!leads && untouched > Led.Rests && hopping is null) LetHop();
    }

    /// <summary>A key may take its button away before it is seen to be held, and so may a tap beside it: that was a press all the same.</summary>
    protected override void OnDisabled()
    {
        EndHops();
        if (Input.AnythingHeld || untouched == 0) idle = 0;
    }

    void Show(SceneObject? next)
    {
        if (next == Shown) return;
        if (Shown is null && notices > 0 && AppController.USER_AGE >= (int)AppConstants.Age.eight_nine && ++shownTimes > Often && needsNone)
        {
            Led.Manages();
            if (!Led.Now) return;                                     // unless he has lost
        }
        (Shown, seen) = (next, 0);
        hand.Active = next is not null;
        if (next is not null) hand.WorldPosition = next.WorldPosition;
    }

    /// <summary>The first that helps is the answer, also while it is too soon to show it. None behind a panel.</summary>
    SceneObject? Helpful()
    {
        if (!all.Exists(IsDue)) return null;
        Way? next = all.Find(it => it.IsThere && it.Helps());
        if (next != helpful) (helpful, helpfulSince) = (next, Time.Now);
        return next is not null && IsDue(next) && (Led.HasLost || Time.Now - helpfulSince >= notices) ? next.Place : null;
    }

    bool IsDue(Way one) => (one.Besides ? one.Idle : idle) > (one.Patience ?? wait);

    void LetHop()
    {
        untouched = 0;
        SceneObject[] there = [.. all.Where(it => it.IsThere).Select(it => it.Face?.Object ?? it.Place).Distinct()];
        if (there.Length > 0) Object.Add(hopping = new SceneObject("Shown") { new Hops(there, together: true) });
    }

    void EndHops()
    {
        hopping?.Destroy();
        hopping = null;
    }

    sealed class Way(SceneObject place, Func<bool> helps, Func<bool>? isPressed, float? patience, bool besides)
    {
        public SceneObject Place => place;
        public Func<bool> Helps => helps;
        public float? Patience => patience;
        public bool Besides => besides;
        public Visual? Face { get; } = place.Find<Button>() ?? place.FindAbove<Visual>();
        public float Idle { get; set; }
        public bool IsHeld => isPressed?.Invoke() ?? (Face as Button)?.IsHeld ?? Input.AnythingHeld;
        public bool IsThere => place.IsActive && Face?.IsFree != false;
    }
}
