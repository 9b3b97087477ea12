namespace Kelmo.Games.Generics;

/// <summary>
/// Shows before a <see cref="PairTable"/> how it goes: the cards fade in, a hand taps one couple and then another, and each is
/// joined. After 8 seconds the child may begin, or as soon as it has tapped anything; it may also see it again and again.
/// <code>new PairLesson(Texts.Get("tutorial"), begin, grid, (cow, ox), (frogShe, frog)) { Prepare = LayOut, Join = Join }</code>
/// </summary>
public sealed class PairLesson : SceneObject
{
    const float ButtonAfter = 8, Appears = 1, Rise = 0.3f, Risen = 1.2f, Rest = 3, Nod = 18;

    readonly (SceneObject One, SceneObject Other)[] couples;
    readonly SceneObject grid, start;

    /// <param name="grid">Holds all cards in their places.</param>
    /// <param name="couples">The one tapped first before the other.</param>
    public PairLesson(string words, Action begin, SceneObject grid, params (SceneObject One, SceneObject Other)[] couples) : base("Tutorial")
    {
        (this.grid, this.couples) = (grid, couples);
        var quote = new SpokenSign();
        start = new("Start", WayOn.Corner, active: false) { new PopIn(), new WayOn(GoGameplay, at: default) };
        Add(new WhenShown(() =>
        {
            quote.Show(words);
            this.Later(ButtonAfter, () => start.Active = true);
        }));
        Add(new EachFrame(AnswerTap));
        Add([grid, quote, TopRow.Home(), new GuidedHand(Show), start]);

        void GoGameplay()
        {
            Active = false;
            begin();
        }
    }

    /// <summary>Everything as it was at the beginning.</summary>
    public required Action Prepare { get; init; }

    /// <summary>Joins a couple just as the game does.</summary>
    public required Func<SceneObject, SceneObject, IEnumerator<Wait>> Join { get; init; }

    /// <summary>What else is to be seen once all couples are joined, such as what must not happen.</summary>
    public Func<IEnumerator<Wait>>? AtEnd { get; init; }

    /// <summary>Who taps wants to play, and mustn't wait for the hand.</summary>
    void AnswerTap()
    {
        if (!Input.Pointer.WentDown) return;
        start.Active = true;
        foreach (var (one, other) in couples)
            foreach (SceneObject card in new[] { one, other })
                if (Engine.Room.Of(card).Contains(Input.Pointer.Position)) card.Hop(Nod, Rise);
    }

    IEnumerator<Wait> Show(GuidedHand hand)
    {
        Prepare();
        grid.Alpha = 0;
        yield return grid.FadeTo(1, Appears);
        foreach (var (one, other) in couples)
        {
            yield return hand.Tap(one, () => one.ScaleTo(Risen, Rise));
            yield return hand.Tap(other, () => other.ScaleTo(Risen, Rise));
            hand.FadeTo(0, Rise);                                     // it doesn't stay on somebody else
            yield return this.Find<WhenShown>()!.Run(Join(one, other));
            yield return Wait.Seconds(1);
        }
        if (AtEnd is not null) yield return this.Find<WhenShown>()!.Run(AtEnd());
        yield return Wait.Seconds(Rest);
    }
}
