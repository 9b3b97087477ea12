using Kelmo.Utils;

namespace Kelmo.Games.Generics;

/// <summary>
/// Shows what to do: soon after the beginning, and again whenever the child has done nothing for a while. Who only taps
/// where something must be dragged is shown it at once. For those who can't read and have closed every panel.
/// <para>
/// A child does what it sees, so the hand tells the truth and still leaves the task to the child: see
/// <see cref="HowToDrag"/> and <see cref="HowToChoose"/>. A hand of your own only belongs where there is a single thing to do, or where it runs
/// only while the child is <see cref="Led"/>. Whoever isn't led is shown something after <see cref="Led.Rests"/> seconds, whatever is said here.
/// </para>
/// <code>
/// new SceneObject("Help", order: 5) { IdleHelp.HowToDrag(cards, slots) }
/// new SceneObject("Help", order: 5) { IdleHelp.HowToChoose(answers) }
/// new SceneObject("Help", order: 5) { new IdleHelp(() => new PointingHand(boat.WorldPosition)) }
/// </code>
/// </summary>
/// <param name="hand">Does the next thing, seen from this object; none while there is nothing to do.</param>
/// <param name="first">Seconds until the first time.</param>
/// <param name="patience">Seconds of doing nothing until every later time.</param>
public sealed class IdleHelp(Func<PointingHand?> hand, float first = 1.5f, float patience = 7) : Component
{
    const float AfterTap = 0.5f, StillATap = 40;                      // so far does a small finger slip

    /// <summary>Who has done it once, while no hand was there, knows how: so many seconds of doing nothing until it is shown again.</summary>
    const float OnceDone = 20;

    SceneObject? shown;
    Func<bool> isOver = () => false;
    float idle, wait = first;
    bool knowsHow;

    /// <summary>What is pressed now the child has found without a hand. Nothing is known of what was pressed for something else.</summary>
    bool? isOwnIdea;

    float Patience => knowsHow ? OnceDone : patience;

    /// <summary>A small child who has lost is shown it again sooner.</summary>
    float Wait => !Led.Now ? Led.Rests : Led.HasLost ? MathF.Min(wait, Led.Rests) : wait;

    /// <summary>Painted before it is needed.</summary>
    public Template Look { get; } = new(() => new SceneObject("Hand") { new PointingHand(default(Vector2)) });

    /// <summary>Whether there is something to do now. While not, no hand comes, and one that is there leaves.</summary>
    public Func<bool> Runs { get; init; } = () => true;

    /// <summary>What hops now, in place of a hand.</summary>
    public Hops? Hopping { get; private set; }

    /// <summary>Whether a finger that was just lifted has done what is shown.</summary>
    Func<Pointer, bool> IsDone { get; init; } = _ => false;

    /// <summary>Things that hop, in place of a hand.</summary>
    IEnumerable<SceneObject>? Answers { get; init; }

    bool HopTogether { get; init; }

    /// <summary>Another screen lies over it, or a panel: its dimmed ground reaches beyond the screen, where nothing else is.</summary>
    bool IsCovered => World.Current.Scenes.Loaded[^1] != Object.Scene
        || (World.Current.Input.HitAt(Camera.ToWorld(Camera.ScreenSize * 0.55f)) is SceneObject panel
            && panel.Components.OfType<Curtain>().Any() && !panel.Tree().Contains(Object));

    /// <summary>
    /// Its first move in a game is one right example, whole and slow: the likeness of a loose thing goes to its place, and the
    /// child still has to do it. From then on the hand only lifts a thing and sets it down where it was, each time another one. Whoever has lost the level
    /// is shown where each thing belongs.
    /// </summary>
    /// <param name="places">Where things belong. An example needs a place that is seen and free.</param>
    /// <param name="fits">Whether a thing belongs to a place; left out, the place knows by itself.</param>
    /// <param name="carried">What the hand carries in place of the thing's own picture: a drop without colour, say.</param>
    /// <param name="liftsLaid">When nothing is left, things are lifted that can be taken out of their places again: for a full board that isn't right.</param>
    /// <param name="leads">Whoever is led sees a right move each time, not only once: where nothing can be lost he would never get on otherwise.</param>
    public static IdleHelp HowToDrag(
        IEnumerable<SceneObject> pieces, IEnumerable<SceneObject> places, Func<bool>? runs = null, float first = 1.5f,
        Func<SceneObject, SceneObject, bool>? fits = null, Picture? carried = null, bool liftsLaid = false, bool leads = false)
    {
        IdleHelp help = null!;
        var drags = new ShownDrags(pieces, places) { Fits = fits ?? ShownDrags.Belongs, Carried = carried, LiftsLaid = liftsLaid, Leads = leads };
        return help = new IdleHelp(() => drags.Next(help.Object), first) { Runs = runs ?? (() => true), IsDone = finger => !IsTap(finger) };
    }

    /// <summary>The answers hop, one after the other: any of them can be chosen, and nothing points at one.</summary>
    /// <param name="answers">Looked through anew each time, so it may be a query for those that are left.</param>
    /// <param name="together">All hop at once: where the order counts, one after the other would be a wrong one.</param>
    /// <param name="most">Only where none of them can be wrong, as with a first card: a hand taps so many, each time others.</param>
    /// <param name="right">The right one, looked for anew each time. Whoever has lost this level is shown it by a hand.</param>
    public static IdleHelp HowToChoose(
        IEnumerable<SceneObject> answers, Func<bool>? runs = null, float first = 4, bool together = false, int most = 0, Func<SceneObject?>? right = null, float patience = 7)
    {
        IdleHelp help = null!;
        return help = new IdleHelp(Hand, first, patience)
        {
            Runs = runs ?? (() => true), Answers = most == 0 ? answers : null, HopTogether = together,
            IsDone = finger => IsTap(finger) && answers.Any(answer => answer.IsActive && Room.Of(answer).Contains(finger.Position)),
        };

        PointingHand? Hand()
        {
            if (Led.HasLost && right?.Invoke() is SceneObject it) return new PointingHand(default(Vector2)) { Moving = () => [help.Object.ToOwn(Room.MiddleOf(it))] };
            List<SceneObject> some = [.. answers.Where(answer => answer.IsActive)];
            some.Shuffle();
            if (some.Count > most) some.RemoveRange(most, some.Count - most);
            if (some.Count == 0) return null;
            return new PointingHand(new Vector2[some.Count]) { Moving = () => [.. some.Select(answer => help.Object.ToOwn(Room.MiddleOf(answer)))] };
        }
    }

    /// <summary>
    /// For pairs that lie open: a hand taps any one, and once one is chosen the others hop. So it is seen that a second one is
    /// needed, and not which.
    /// </summary>
    /// <param name="left">All that can still be chosen, looked through anew each time.</param>
    /// <param name="first">What waits for its partner; none while nothing is chosen.</param>
    /// <param name="right">What belongs together, first one, then the other. Whoever has lost this level is shown it by a hand.</param>
    public static SceneObject HowToPair(IEnumerable<SceneObject> left, Func<SceneObject?> first, Func<bool> runs, Func<SceneObject?>? right = null) => new("Help", order: 5)
    {
        HowToChoose(left, () => runs() && !first().Alive(), most: 1, right: right),
        HowToChoose(left.Where(it => it != first()), () => runs() && first().Alive(), right: right),
    };

    protected override void OnFrame()
    {
        Pointer finger = Input.Pointer;
        idle = Input.AnythingHeld ? 0 : idle + Time.Delta;
        bool isAsked = finger.WentUp || idle >= Wait || shown.Alive();                       // to look what lies where takes a while
        if (Input.AnythingPressed) isOwnIdea = Runs() ? !shown.Alive() : null;
        if (!Runs() || (isAsked && IsCovered)) idle = 0;
        if (idle == 0) Hide();
        if (idle == 0 || !isAsked) return;
        if (finger.WentUp && isOwnIdea is bool isOwn && IsDone(finger))
        {
            knowsHow = isOwn;
            wait = Patience;
        }
        else if (finger.WentUp && IsTap(finger) && Patience < OnceDone && hand() is { Drags: true }) wait = AfterTap;
        bool goesOn = shown.Alive() && isOver();                      // what it showed may have left on a belt: it takes the next thing
        if (goesOn) Hide();
        if ((idle >= Wait || goesOn) && !shown.Alive()) Show();
    }

    protected override void OnDisabled() => Hide();

    void Show()
    {
        if ((Answers is null || Led.HasLost) && hand() is PointingHand next)
        {
            isOver = () => next.IsAway;
            shown = new SceneObject("Shown");
            if (next.Carried is SceneObject carried) shown.Add(carried);
            shown.Add(new SceneObject("Hand") { next });
        }
        else if (Answers is not null)
        {
            Hopping = new Hops(Answers.Where(answer => answer.IsActive), HopTogether);
            isOver = () => Hopping.IsOver;
            shown = new SceneObject("Shown") { Hopping };
        }
        else return;
        wait = Patience;
        Object.Add(shown);
    }

    static bool IsTap(Pointer finger) => Vector2.Distance(finger.PressedAt, finger.ScreenPosition) < StillATap;

    void Hide()
    {
        shown?.Destroy();
        shown = null;
        Hopping = null;
    }
}
