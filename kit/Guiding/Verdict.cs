namespace Kelmo.Games.Generics;

/// <summary>
/// "Right!" or "Not yet!": a large sign, a word, and a voice that praises in another way each time and never scolds.
/// <code>
/// yield return verdict.Show(isRight);                   // goes by itself
/// verdict.Show(isRight, next: NextQuestion);            // waits for the green arrow
/// </code>
/// </summary>
public sealed class Verdict : SceneObject
{
    static readonly string[] praise = ["praise-1", "praise-2", "praise-3"], comfort = ["comfort-1", "comfort-2"];

    /// <summary>A longer word is written smaller: aside, it would leave the screen.</summary>
    const float WidestWord = 880;

    readonly SceneObject right, wrong, way;
    readonly SpokenText voice = new();
    readonly AudioClip bell = Sounds.Effect("right"), thud = Sounds.Effect("wrong");
    readonly FirstOnly left = new();
    Action? next;
    int shown;

    /// <param name="words">Under the tick and under the cross; left out, those of the kit.</param>
    public Verdict((string Right, string Wrong)? words = null) : base("Verdict", active: false)
    {
        Add(Ui.Dimmed(0.25f));
        Add(right = Sign(Icon.Check, Olive, words?.Right ?? Texts.Get("is-right")));
        Add(wrong = Sign(Icon.Close, Apricot, words?.Wrong ?? Texts.Get("not-yet")));
        Add(way = new SceneObject("Way") { new WayOn(Leave, WayOn.Corner) });
        Add(new SceneObject("Voice") { voice });
    }

    /// <summary>How long it is seen at least, when it goes by itself.</summary>
    public float Seconds { get; set; } = 2;

    /// <summary>Off where the answer itself has rung already.</summary>
    public bool RingsToo { get; init; } = true;

    /// <summary>A small sign at this place, and nothing is dimmed or kept from taps: for games that go on meanwhile.</summary>
    public Vector2 Aside
    {
        init
        {
            Remove(Get<Curtain>());
            way.Position = new(16, -24);
            PutAside(value, 0.38f);
        }
    }

    /// <summary>From the sign's middle: for a corner in which a long word has no room below it. It comes after <see cref="Aside"/>.</summary>
    public Vector2 WordAt
    {
        init
        {
            foreach (SceneObject sign in new[] { right, wrong }) sign.Child("Word")!.Position = value / sign.Scale;
        }
    }

    /// <summary>Another place and size for the sign. Nothing is dimmed, but taps still don't reach what lies behind.</summary>
    public void PutAside(Vector2 at, float scale)
    {
        Find<Curtain>()?.Colour = Clear(Cocoa, 0);
        foreach (SceneObject sign in new[] { right, wrong }) (sign.Position, sign.Scale) = (at, new Vector2(scale));
    }

    /// <returns>Over when the sign has gone and all has been said.</returns>
    /// <param name="next">Called by the arrow; without it the sign goes by itself.</param>
    public Wait Show(bool isRight, Action? next = null)
    {
        this.next = next;
        left.Reset();
        Active = true;
        (right.Active, wrong.Active, way.Active) = (isRight, !isRight, next is not null);
        if (RingsToo) (isRight ? bell : thud).Play();
        string[] words = isRight ? praise : comfort;
        voice.Text = Texts.Get(words[shown++ % words.Length]);
        if (next is null) this.Later(MathF.Max(Seconds, voice.Seconds + 0.3f), Leave);
        return Wait.Until(() => left.IsTaken);
    }

    void Leave()
    {
        if (!left.Take()) return;
        Active = false;
        next?.Invoke();
    }

    static SceneObject Sign(Icon icon, SKColor colour, string word) => new("Sign", at: (0, 30), active: false)
    {
        new PopIn(), new Prop(Ui.Seal(icon, colour, radius: 120)), new SceneObject("Word", at: (0, -190)) { new Label(word, Ui.Title(84) with { Width = WidestWord, Lines = 1 }) },
    };
}
