namespace Kelmo.Games.Generics;

/// <summary>
/// Shows with a hand what to do: soon after the beginning, and again whenever the child has done nothing for a while. Who
/// only taps where something must be dragged is shown it at once. For those who can't read and have closed every panel.
/// <para>
/// Where something can be wrong, the hand shows how, and never what: <see cref="HowToDrag"/> and <see cref="HowToChoose"/>.
/// </para>
/// <code>
/// new SceneObject("Help", order: 5) { IdleHelp.HowToDrag(cards, slots) }
/// new SceneObject("Help", order: 5) { new IdleHelp(() => new PointingHand(boat.WorldPosition)) }
/// </code>
/// </summary>
/// <param name="hand">Does the next thing, seen from this object; none while there is nothing to do.</param>
/// <param name="first">Seconds until the first time.</param>
/// <param name="patience">Seconds of doing nothing until every later time.</param>
public sealed class IdleHelp(Func<PointingHand?> hand, float first = 1.5f, float patience = 7) : Component
{
    const float AfterTap = 0.5f, StillATap = 12;

    /// <summary>Who has done it once knows how: so many seconds of doing nothing until the hand comes again.</summary>
    const float OnceDone = 20;

    SceneObject? shown;
    PointingHand? showing;
    float idle, wait = first;

    /// <summary>Painted before it is needed.</summary>
    public Template Look { get; } = new(() => new SceneObject("Hand") { new PointingHand(default(Vector2)) });

    /// <summary>Whether there is something to do now. While not, no hand comes, and one that is there leaves.</summary>
    public Func<bool> Runs { get; init; } = () => true;

    /// <summary>Whether a finger that was just lifted has done what the hand shows.</summary>
    Func<Pointer, bool> IsDone { get; init; } = _ => false;

    /// <summary>Another screen lies over it, or a panel: its dimmed ground reaches beyond the screen, where nothing else is.</summary>
    bool IsCovered => World.Current.Scenes.Loaded[^1] != Object.Scene
        || (World.Current.Input.HitAt(Camera.ToWorld(Camera.ScreenSize * 0.55f)) is SceneObject panel && panel.Components.OfType<Curtain>().Any() && !panel.Tree().Contains(Object));

    /// <summary>
    /// Carries the likeness of one loose thing after the other towards the places, but onto none of them. Only if there is a single place does
    /// the hand go there.
    /// </summary>
    public static IdleHelp HowToDrag(IEnumerable<SceneObject> pieces, IEnumerable<SceneObject> places, Func<bool>? runs = null, float first = 1.5f)
    {
        int times = 0;
        return HowTo(first, runs, finger => !IsTap(finger), help =>
        {
            SceneObject[] loose = [.. pieces.Where(IsLoose)], goals = [.. places.Where(IsThere)];
            if (loose.Length == 0 || goals.Length == 0) return null;
            SceneObject piece = loose[times++ % loose.Length];
            Vector2 goal = goals.Length == 1 ? MiddleOf(goals[0]) : Beside(goals, MiddleOf(piece));
            Image? look = piece.Tree().SelectMany(part => part.Components.OfType<Image>()).LastOrDefault(image => image.VisibleAlpha > 0);      // on a card, what it shows
            return new PointingHand(new Vector2[2]) { Drags = true, Carried = LikenessOf(look, help.Object), Moving = () => [help.Object.ToOwn(look?.Middle ?? MiddleOf(piece)), help.Object.ToOwn(goal)] };
        });
    }

    /// <summary>Taps along the answers: each of them can be chosen.</summary>
    /// <param name="answers">Looked through anew each time, so it may be a query for those that are left.</param>
    /// <param name="most">Of more answers than this the hand taps some, each time others.</param>
    public static IdleHelp HowToChoose(IEnumerable<SceneObject> answers, Func<bool>? runs = null, float first = 4, int most = 4)
    {
        int times = 0;
        return HowTo(first, runs, finger => IsTap(finger) && answers.Any(answer => IsThere(answer) && Room.Of(answer).Contains(finger.Position)), help =>
        {
            SceneObject[] all = [.. answers.Where(IsThere)];
            if (all.Length == 0) return null;
            int begin = all.Length > most ? times++ * most : 0;
            SceneObject[] some = [.. Enumerable.Range(0, Math.Min(most, all.Length)).Select(i => all[(begin + i) % all.Length])];
            return new PointingHand(new Vector2[some.Length]) { Moving = () => [.. some.Select(answer => help.Object.ToOwn(MiddleOf(answer)))] };
        });
    }

    protected override void OnFrame()
    {
        Pointer finger = Input.Pointer;
        idle = Input.AnythingHeld ? 0 : idle + Time.Delta;
        bool isAsked = finger.WentUp || idle >= wait || shown.Alive();                       // to look what lies where takes a while
        if (!Runs() || (isAsked && IsCovered)) idle = 0;
        if (idle == 0) Hide();
        if (idle == 0 || !isAsked) return;
        if (finger.WentUp && IsDone(finger)) (wait, patience) = (OnceDone, OnceDone);
        else if (finger.WentUp && IsTap(finger) && patience < OnceDone && hand() is { Drags: true }) wait = AfterTap;
        bool isOver = shown.Alive() && showing!.IsAway;               // what it showed may have left on a belt: it takes the next thing
        if (isOver) Hide();
        if ((idle < wait && !isOver) || shown.Alive() || hand() is not PointingHand next) return;
        (wait, showing) = (patience, next);
        shown = new SceneObject("Shown");
        if (next.Carried is SceneObject carried) shown.Add(carried);
        shown.Add(new SceneObject("Hand") { next });
        Object.Add(shown);
    }

    static IdleHelp HowTo(float first, Func<bool>? runs, Func<Pointer, bool> isDone, Func<IdleHelp, PointingHand?> hand)
    {
        IdleHelp help = null!;
        return help = new IdleHelp(() => hand(help), first) { Runs = runs ?? (() => true), IsDone = isDone };
    }

    static bool IsTap(Pointer finger) => Vector2.Distance(finger.PressedAt, finger.ScreenPosition) < StillATap;

    static bool IsThere(SceneObject it) => it.Alive() && it.IsActive;

    static bool IsLoose(SceneObject it) => IsThere(it) && it.Find<DragPiece>() is null or { Place: null, canClick: true };

    static Vector2 MiddleOf(SceneObject it) => it.Find<Visual>()?.Middle ?? it.WorldPosition;

    /// <summary>What the hand carries, while the piece itself stays for the child.</summary>
    static Prop? LikenessOf(Image? look, SceneObject parent) =>
        look?.Picture is Picture picture ? new Prop(picture, scale: look.Object.WorldScale / parent.WorldScale, flip: look.Flip, name: "Likeness") : null;

    /// <summary>Free ground on the way to the middle of all places, so that none of them seems to be the answer or is covered.</summary>
    static Vector2 Beside(SceneObject[] places, Vector2 from)
    {
        Area[] rooms = [.. places.Select(place => Room.Of(place))];
        Vector2 middle = rooms.Aggregate(Vector2.Zero, (sum, room) => sum + room.Middle) / rooms.Length;
        for (float way = 0.75f; way > 0.3f; way -= 0.05f)
        {
            Vector2 point = Vector2.Lerp(from, middle, way);
            if (!rooms.Any(room => room.Contains(point))) return point;
        }
        return Vector2.Lerp(from, middle, 0.3f);
    }

    void Hide()
    {
        shown?.Destroy();
        shown = null;
    }
}
