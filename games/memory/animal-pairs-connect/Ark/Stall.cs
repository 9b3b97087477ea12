namespace Kelmo.Games.ParesNaArca;

/// <summary>A stall with a lantern, and somebody in it who can't sleep.</summary>
sealed class Stall : SceneObject
{
    const float Head = 92;

    readonly SceneObject frame, guest;

    /// <param name="place">Column and row, counted from the lower left one.</param>
    public Stall(int id, Animal animal, Vector2 place, Action<SceneObject>? tap = null) : base($"Animal {id}", at: (place.X, place.Y))
    {
        (Place, Animal, frame) = (place, animal, new Prop(Pictures.Stalls[OD_UIController.CoupleOf(animal)], name: "Frame"));
        Add(new PairCard(id));
        Add(new Image(Pictures.TouchRoom) { Touchable = tap is not null });
        if (tap is not null) Add(new Press(() => tap(this)) { OnRelease = () => Pull(tap) });
        Add([frame, guest = new SceneObject("Guest", at: (0, -3)) { new HeadView(animal, Head) }]);
    }

    public Vector2 Place { get; }

    public Animal Animal { get; }

    /// <summary>Who may stand in its way, as <see cref="WayTable"/> counts them.</summary>
    public IReadOnlyList<Stall> Obstacles { get; set; } = [];

    public bool IsGone => guest.Alpha == 0;

    public bool IsThere => guest.Alpha == 1;

    /// <summary>Who draws a line from one to another means these two.</summary>
    void Pull(Action<SceneObject> tap)
    {
        Vector2 finger = Input.Pointer.Position;
        if (!IsThere || Room.Of(this).Contains(finger)) return;
        if (Parent!.Children.FirstOrDefault(other => other != this && other.Active && Room.Of(other).Contains(finger)) is SceneObject to) tap(to);
    }

    /// <summary>The stall opens, or is shut again.</summary>
    public void Open(bool open) => frame.Alpha = open ? 0 : 1;

    public Wait Leave() => guest.FadeTo(0, 1, Ease.Linear);

    /// <summary>The stall is shut and its guest is in it, as before anybody left.</summary>
    public void Reset() => (frame.Alpha, guest.Alpha, Scale) = (1, 1, Vector2.One);
}
