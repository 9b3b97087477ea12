namespace Kelmo.Games.Generics;

/// <summary>What becomes of a thing that was let go and found no place. What stays, stays where it can be taken again.</summary>
public enum LetGo { GoesHome, Stays, Vanishes }

/// <summary>
/// A thing that a finger carries, in front of all others. Let go, it is judged once: a <see cref="DropPlace"/> takes it or
/// refuses it, or there is none. Small fingers miss: what is nearly there counts, and a place that wants the thing comes
/// before a nearer one that doesn't. The smallest may tap the thing and then its place: see <see cref="TwoTaps"/>.
/// <code>
/// SceneObject slot = new("Slot", at: (0, 160)) { new DropPlace(piece => piece.Name == "Head"), new Image(Pictures.Slot) };
/// SceneObject card = new("Head", at: (-300, -250))
/// {
///     new Image(head) { Touchable = true }, new DragPiece { targets = [slot], onTaken = Count, onRefused = LoseHeart },
/// };
/// </code>
/// </summary>
public sealed class DragPiece : Component, IPressable, IDraggable
{
    /// <summary>Who has moved a thing less than this, in units, has only tapped it.</summary>
    public const float OnlyTapped = 25;

    /// <summary>So much larger a thing is in the hand: it comes nearer to the eye.</summary>
    const float Lifted = 1.1f;

    /// <summary>In front of everything in its scene or canvas.</summary>
    const int InFront = 500;

    const float LiftSeconds = 0.12f, ShakeSeconds = 0.35f;

    /// <summary>Objects with a <see cref="DropPlace"/>. Left out, it can go to every place on the screen.</summary>
    public IReadOnlyList<SceneObject>? targets;

    /// <summary>It was picked up; a place took it; a place refused it; there was no place; it has come home again.</summary>
    public Action? onPick, onTaken, onRefused, onMissed, onHome;

    public LetGo refused, missed;

    /// <summary>Who lets it go beside every place has made a mistake, as with a wrong place; but not who sets it down where it was.</summary>
    public bool missIsWrong;

    /// <summary>It can be taken out of its place again.</summary>
    public bool canLeave;

    /// <summary>Even if a place takes it, it goes home: the place shows by itself what it has got.</summary>
    public bool returns;

    /// <summary>Let go beside every place, it goes to the one that it touched last: for hands that let go too late.</summary>
    public bool remembers;

    /// <summary>How large it is in the hand and in its place, compared with at home.</summary>
    public float size = 1;

    /// <summary>So far from a place's middle, in units of the world, it still counts as dropped there.</summary>
    public float reach = 90;

    public float homeSeconds = 0.35f;

    /// <summary>Cleared for a piece that has found its place for good. What is in the hand then goes home.</summary>
    public bool canClick = true;

    /// <summary>Whether the game is on. When time is up, what is in the hand goes home and isn't judged. In a pause this is so by itself.</summary>
    public Func<bool> runs = () => true;

    public AudioClip? pickSound = Sounds.Effect("pick-up"), takenSound = Sounds.Effect("fits"), refusedSound = Sounds.Effect("boing");

    readonly TwoTaps taps;
    Pointer? finger;
    DropPlace? touched;
    Vector2 grip, lastScale, pressedAt;
    Vector2? restScale;
    Tween? way;
    int restOrder;
    bool isOut, wasHome;

    public DragPiece() => taps = new TwoTaps(this);

    /// <summary>Where it lay when it was picked up.</summary>
    public Vector2 Home { get; set; }

    /// <summary>The place where it lies.</summary>
    public DropPlace? Place { get; private set; }

    public bool IsHeld => finger is not null;

    /// <summary>It was tapped, and the next tap says where it goes.</summary>
    public bool IsChosen => taps.IsWaiting;

    /// <summary>A place that wants it: for a fair player, and for a hand that leads who has lost.</summary>
    public DropPlace? Goal => Places.FirstOrDefault(place => place.Wants(Object));

    /// <summary>The place that would take it if it were let go now: for places that answer to what is held over them.</summary>
    public DropPlace? Over => IsHeld ? Near(finger!.Position).FirstOrDefault(place => place.Wants(Object)) : null;

    internal bool IsOn => Time.Scale > 0 && runs();

    internal IEnumerable<DropPlace> Places => targets is null
        ? Scenes.FindAll<DropPlace>()
        : targets.Where(target => target.Alive() && target.IsActive).Select(target => target.Get<DropPlace>());

    public void OnPress(Pointer pointer)
    {
        if (canClick && !IsHeld && IsOn) Take(pointer);
    }

    /// <summary>Puts it into the child's hand: for what comes out of a stock.</summary>
    public void Take(Pointer pointer)
    {
        way?.Stop();
        wasHome = !isOut || IsChosen;
        foreach (DragPiece other in Scenes.FindAll<DragPiece>())
            if (other.IsChosen && other != this) other.GoHome();
        taps.IsWaiting = false;
        LeaveHome();
        (finger, touched, pressedAt) = (pointer, null, pointer.Position);
        grip = Object.WorldPosition - pointer.Position;
        Object.Order = restOrder + InFront;                           // not to the front of its row: a grid would set the row anew
        Resize(size * Lifted);
        pickSound.Play(0.6f);
        LeavePlace();
        onPick?.Invoke();
    }

    /// <summary>As if a finger had brought it there, from home or from another place: for letters that are typed, and places that are tapped.</summary>
    public void PutInto(DropPlace place)
    {
        LeaveHome();
        LeavePlace();
        GoTo(place);
    }

    public void OnDrag(Pointer pointer) => Follow();

    public void OnRelease(Pointer pointer)
    {
        if (pointer != finger) return;
        if (canClick && IsOn && !pointer.IsLost) Judge();
        else TakeBack();                                              // time was up just before the finger left, or another one has pressed pause
    }

    /// <summary>Out of its place or the child's hand, without a word.</summary>
    public void GoHome()
    {
        finger = null;
        taps.IsWaiting = false;
        LeavePlace();
        if (!isOut) return;
        canClick = true;
        Resize(1);
        Go(Object.SlideTo(Home, homeSeconds)).Then(() =>
        {
            isOut = false;
            onHome?.Invoke();
        });
    }

    /// <summary>For a fair player: drags it from where somebody has laid it wrong back to its home.</summary>
    public void TakeHome(IHand hand) => hand.Drag(Camera.ToScreen(Object.WorldPosition), Camera.ToScreen(Object.Parent!.ToWorld(Home)));

    protected override void OnCreated()
    {
        Home = Object.Position;
        Object.Add(taps);
    }

    protected override void OnFrame()
    {
        if (!IsHeld)
        {
            if (!isOut && Object.Scale == lastScale && lastScale.X != 0) restScale = lastScale;      // it may still be popping in
            lastScale = Object.Scale;
        }
        else if (!canClick || !IsOn) TakeBack();
        else if (finger!.IsDown) Follow();
        else Judge();
    }

    /// <summary>Hidden in the middle of a drag, it is found at home again.</summary>
    protected override void OnDisabled()
    {
        if (!IsHeld && !IsChosen) return;
        finger = null;
        isOut = taps.IsWaiting = false;
        (Object.Position, Object.Order, Object.Scale) = (Home, restOrder, restScale ?? Object.Scale);
    }

    void TakeBack()
    {
        Object.Order = restOrder;                                     // behind the panel that comes now
        GoHome();
    }

    void Follow()
    {
        if (!IsHeld) return;
        Object.WorldPosition = finger!.Position + grip;
        if (remembers) touched = Near(finger.Position).FirstOrDefault() ?? touched;
    }

    void Judge()
    {
        Follow();
        Vector2 at = Object.WorldPosition, tip = finger!.Position;
        finger = null;
        if (wasHome && missed == LetGo.GoesHome && TwoTaps.IsFirst(pressedAt, tip))
        {
            taps.Begin();
            return;
        }
        DropPlace[] near = Near(tip);
        if (near.Length == 0 && touched.Alive()) near = [touched];
        if (Array.Find(near, place => place.Wants(Object)) is DropPlace goal) GoTo(goal);
        else if (near.Length > 0 || (missIsWrong && !IsBackHome(at))) BeRefused(near.FirstOrDefault());
        else
        {
            End(missed);
            onMissed?.Invoke();
        }
    }

    /// <summary>It lies at home, still lifted, until somebody says where it goes.</summary>
    internal void WaitAtHome() => Go(Object.SlideTo(Home, LiftSeconds));

    internal void GoOrBeRefused(DropPlace place)
    {
        if (place.Wants(Object)) GoTo(place);
        else BeRefused(place);
    }

    /// <summary>Where it may be meant to go, the nearest first.</summary>
    DropPlace[] Near(Vector2 tip)
    {
        Vector2 at = Object.WorldPosition;
        return [.. Places.Where(place => place.IsNear(at, reach) || place.IsNear(tip, 0)).OrderBy(place => Vector2.Distance(place.Object.WorldPosition, at))];
    }

    /// <summary>Only looked at, or thought better of.</summary>
    bool IsBackHome(Vector2 at) => Vector2.Distance(at, Object.Parent?.ToWorld(Home) ?? Home) <= reach;

    void GoTo(DropPlace place)
    {
        canClick = canLeave || returns;
        takenSound.Play();
        if (returns) End(LetGo.GoesHome);
        else
        {
            Place = place;
            Resize(size);
            Go(place.room == 1 ? Object.MoveTo(place.Object.WorldPosition, LiftSeconds) : Object.Later(LiftSeconds, () => { }));
        }
        place.Take(this);
        onTaken?.Invoke();
    }

    void BeRefused(DropPlace? place)
    {
        refusedSound.Play();
        Resize(size);
        Go(Object.ShakePosition(9, ShakeSeconds)).Then(() => End(refused));
        place?.Refuse(this);
        onRefused?.Invoke();
    }

    void End(LetGo how)
    {
        Area room = Room.Of(Object);
        Vector2 seen = Camera.Area.Hold(room.Middle, room.Size);     // an upright game has no picture on both sides of it
        if (how == LetGo.GoesHome || (how == LetGo.Stays && IsUnderButton(seen))) GoHome();
        else if (how == LetGo.Vanishes) Object.Destroy();
        else
        {
            Resize(1);
            isOut = false;
            Object.Order = restOrder;
            if (seen != room.Middle) Go(Object.MoveTo(Object.WorldPosition + seen - room.Middle, LiftSeconds));
        }
    }

    static bool IsUnderButton(Vector2 point) => World.Current.Input.HitAt(point)?.FindAbove<Button>() is not null;

    void LeaveHome()
    {
        if (!isOut) (isOut, Home, restOrder) = (true, Object.Position, Object.Order);
    }

    void LeavePlace()
    {
        DropPlace? place = Place;
        Place = null;
        place?.Lose(this);
    }

    /// <summary>It stays in front until it has arrived.</summary>
    Tween Go(Tween tween)
    {
        way?.Stop();
        return way = tween.Then(() => Object.Order = restOrder);
    }

    void Resize(float to)
    {
        if (restScale is Vector2 rest) Object.ScaleTo(rest * to, LiftSeconds);
    }
}
