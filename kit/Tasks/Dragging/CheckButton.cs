namespace Kelmo.Games.Generics;

/// <summary>
/// One press judges everything: what is wrong gets a sign and shakes, nothing can be touched meanwhile, and then the
/// game gets the wrong ones. When nothing is wrong, it goes on. Only then a hand comes to it when the child hesitates; else the game
/// shows again how things are moved.
/// <code>
/// new CheckButton(() => places.Where(place => !place.IsRight), at: Place.BottomRight(90, 90))
/// {
///     Comes = () => places.All(place => place.IsFull),
///     OnRight = Win,
///     OnWrong = wrong => { foreach (DropPlace place in wrong) place.Clear(); },
/// }
/// </code>
/// </summary>
public sealed class CheckButton : SceneObject
{
    static readonly Template cross = new(() => new Prop(Ui.Wrong, order: 20) { new PopIn(seconds: 0.25f) });

    readonly Func<IEnumerable<Component>> wrong;
    readonly AudioClip right = Sounds.Effect("right"), mistake = Sounds.Effect("wrong");
    readonly SceneObject button, cover;
    bool isRight;

    /// <param name="wrong">What isn't as it should be just now.</param>
    public CheckButton(Func<IEnumerable<Component>> wrong, Place at = default) : base("Check", at, order: 10)
    {
        this.wrong = wrong;
        var beckon = new Beckon();
        button = new SceneObject("Button")
        {
            new PopIn(), new SceneObject("Press") { beckon, new RoundButton(Icon.Check, Olive, Judge, radius: 60) { Key = Key.Enter, Sound = null } },
        };
        cover = new SceneObject("Cover", active: false, order: 900) { new TapArea(4000, 4000) };
        button.Add(WayOn.HandFor(button, () => Beckons() && Runs() && !wrong().Any()));       // a hand never leads into a loss
        Add(button);
        Add(cover);
        Add(new EachFrame(() => (button.Active, beckon.Enabled) = ((cover.Active && !isRight) || Comes(), Beckons())));
    }

    /// <summary>When it can be pressed; left out, always.</summary>
    public Func<bool> Comes { get; init; } = () => true;

    /// <summary>When it draws the eyes to itself; left out, always. For a game that can be judged before all is done.</summary>
    public Func<bool> Beckons { get; init; } = () => true;

    /// <summary>When a press judges; meanwhile it stands there all the same. Left out, always.</summary>
    public Func<bool> Runs { get; init; } = () => true;

    /// <summary>So many seconds the wrong ones can be looked at.</summary>
    public float Looking { get; init; } = 2;

    /// <summary>Seconds after that until all have come home, else the next press would judge half of them.</summary>
    public float ComingHome { get; init; } = 0.6f;

    /// <summary>Seconds from one wrong one's sign to the next one's, each with its sound. Left out, all come at once, with a single sound.</summary>
    public float Apart { get; init; }

    /// <summary>Whether it is heard that all is right; left out, always. For a game in which that is seen at once.</summary>
    public Func<bool> Praises { get; init; } = () => true;

    /// <summary>How a wrong one shows it; left out, it shakes and gets a cross.</summary>
    public Action<Component>? Mark { get; init; }

    /// <summary>Where the cross sits on a wrong one; null for one that only shakes. Left out, in its middle.</summary>
    public Func<Component, Vector2?> CrossAt { get; init; } = _ => Vector2.Zero;

    /// <summary>At once, with all that is wrong, or nothing: for a heart that is lost, and for what has turned out right.</summary>
    public Action<IReadOnlyList<Component>>? OnJudged { get; init; }

    public Action? OnRight { get; init; }

    public Action<IReadOnlyList<Component>>? OnWrong { get; init; }

    void Judge()
    {
        if (!Runs() || Time.Scale == 0) return;                       // its cover would lie over the pause that opens in the same moment
        Component[] mistakes = [.. wrong()];
        isRight = mistakes.Length == 0;                               // then it makes room for the button that leads on
        cover.Active = true;
        this.Later(Looking + ComingHome, () => cover.Active = false);
        OnJudged?.Invoke(mistakes);
        if (isRight)
        {
            if (Praises()) right.Play();
            OnRight?.Invoke();
            return;
        }
        mistake.Play();
        foreach (var (i, it) in mistakes.Index()) Show(it, late: i * Apart);
        this.Later(Looking, () => OnWrong?.Invoke(mistakes));
    }

    void Show(Component wrong, float late)
    {
        if (late > 0) this.Later(late, () => { mistake.Play(); Sign(); });
        else Sign();

        void Sign()
        {
            if (Mark is null) Cross(wrong, Looking - late);
            else Mark(wrong);
        }
    }

    void Cross(Component wrong, float seconds)
    {
        wrong.Object.ShakePosition(8, 0.5f);
        if (CrossAt(wrong) is not { } at) return;
        SceneObject sign = cross.Copy(wrong.Object);
        sign.Position = at;
        sign.Later(seconds, sign.Destroy);
    }
}
