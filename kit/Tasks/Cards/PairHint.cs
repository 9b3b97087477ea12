namespace Kelmo.Games.Generics;

/// <summary>
/// A button that shows two things which belong together: both swell once, and a hand taps each. The button rests while they
/// swell, and a hint is spent when they are seen at full size. Where there is nothing to show, none is.
/// <code>new PairHint(at, NextPair) { Left = 3 }</code>
/// </summary>
public sealed class PairHint : SceneObject
{
    const float Seconds = 0.5f, Swollen = 1.2f, Radius = 44, HandSeconds = 3;

    /// <summary>It touches a thing at its right edge, so that its face is seen.</summary>
    static readonly Vector2 aside = new(0.42f, -0.12f);

    readonly AudioClip sound = Sounds.Effect("harp-up");
    readonly Func<(SceneObject One, SceneObject Other)?> next;
    readonly RoundButton button;
    readonly Image badge = new();
    Picture[] numbers = [];
    SceneObject[] fingers = [];
    int? left;

    /// <param name="next">Two partners, if there are any.</param>
    public PairHint(Place at, Func<(SceneObject One, SceneObject Other)?> next) : base("Hint", at)
    {
        this.next = next;
        Add(button = new RoundButton(Icon.Bulb, Plum, Show, Radius) { Sound = null });
        Add(new SceneObject("Left", at: (-36, -30)) { badge });
    }

    /// <summary>How many there are still; without a number they never run out.</summary>
    public int? Left
    {
        get => left;
        set
        {
            if (value >= numbers.Length) numbers = [.. Enumerable.Range(0, value.Value + 1).Select(number => Ui.Badge($"{number}"))];
            left = value;
            badge.Picture = value is int number ? numbers[number] : null;
            button.Interactable = value != 0;
        }
    }

    /// <summary>What is picked keeps its size.</summary>
    public Func<SceneObject, bool> Keeps { get; init; } = _ => false;

    public Func<bool> Runs { get; init; } = () => true;

    void Show()
    {
        if (!Runs()) return;
        sound.Play();
        if (next() is not var (one, other)) return;
        button.Interactable = false;
        Swell(one);
        Swell(other).Then(() => Left--);
        this.Later(Seconds, () => button.Interactable = left != 0);
        foreach (SceneObject finger in fingers) finger.Destroy();      // who asks again at once sees only the new pair
        fingers = [Point(one), Point(other)];
    }

    /// <summary>Who still looks at the bulb while they swell finds them by the hands. What is picked needs none.</summary>
    SceneObject Point(SceneObject it)
    {
        Area room = Room.Of(it);
        var finger = new SceneObject("Finger", order: 5) { new PointingHand(ToOwn(room.Middle + room.Size * aside)) };
        finger.Add(new EachFrame(() =>
        {
            if (!it.Alive() || !it.IsActive || Keeps(it)) finger.Destroy();
        }));
        finger.Later(HandSeconds, finger.Destroy);
        Add(finger);
        return finger;
    }

    Tween Swell(SceneObject it) => it.ScaleTo(Swollen, Seconds).Then(() =>
    {
        if (!Keeps(it)) it.ScaleTo(1, Seconds);
    });
}
