namespace Kelmo.Games.Generics;

/// <summary>
/// Pairs that lie open and are found before a bar of 100 seconds is empty, level by level, with three hints for a whole game.
/// A game says how a level is laid out and what becomes of two partners:
/// <code>
/// sealed class OD1_UIController() : PairTable(LastPicture.Next, LastPicture.Alone())
/// {
///     protected override IEnumerable&lt;SceneObject&gt; Deal(int level) => ...;           // each with a PairCard
///     protected override IEnumerator&lt;Wait&gt; Join(SceneObject one, SceneObject other) { ... }
/// }
/// </code>
/// The play begins with <see cref="Begin"/>, when the child has seen how it goes. What its panels say stands in the game's texts:
/// "found" with a line for each level in "won", and "lost" with "lost.text".
/// </summary>
public abstract class PairTable : PrefixedHud
{
    public const int Seconds = 100, Hints = 3;

    const float Rise = 0.5f, Risen = 1.2f;

    readonly AudioClip picked = Sounds.Effect("pick-up"), right = Sounds.Effect("right"), wrong = Sounds.Effect("knock");
    readonly AudioClip won = Sounds.Effect("cheer"), lost = Sounds.Effect("time-up");
    readonly ProgressBar timeBar = new(Place.Top(50), width: 420, value: 1);
    readonly SceneObject gameplay = new("Gameplay", active: false);
    readonly Image levelNumber = new();
    readonly FirstMove move;
    readonly SecondClock clock;
    readonly PairPicker pairs;
    Rounds rounds = null!;

    /// <param name="next">What comes after so many levels.</param>
    /// <param name="late">Who is sad when the time is up.</param>
    protected PairTable(Func<int, SceneWindow> next, Why late)
    {
        levelVictory = [.. Texts.Story("won").Select((text, level) =>
            new EndPanel(Texts.Get("found"), text.Now, next: goNextLevel, shows: next(level + 1)))];
        defeat = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: RestartLevel, leave: QuitGame, why: late);
        move = new FirstMove(() => rounds.IsPlaying) { WaitsAgain = true };
        clock = new SecondClock(Tick) { Runs = () => HasClock && move.IsMade && rounds.IsPlaying };
        pairs = new PairPicker
        {
            Lift = Raise, Suit = (one, other) => Card(one).Id == Card(other).Id, Runs = () => rounds.IsPlaying,
            OnPair = Take, OnMiss = Sink, OnSettled = EndIfAllAreFound,
        };
        hint = new PairHint(Place.TopRight(60, 58), NextPair) { Left = Hints, Keeps = it => Card(it).IsPicked, Runs = () => rounds.IsPlaying };
    }

    /// <summary>One for each level.</summary>
    public readonly IReadOnlyList<EndPanel> levelVictory;

    public readonly EndPanel defeat;

    /// <summary>Without a clock a child may take all the time it needs.</summary>
    protected virtual bool HasClock => true;

    /// <summary>What is heard around the table while the child plays.</summary>
    public required AudioClip wildSource;

    /// <summary>The seconds that are left, and the cards that have been taken in this level.</summary>
    public int sec = Seconds, cardsCollected;

    public readonly PairHint hint;

    /// <summary>In the order in which they were laid out.</summary>
    public IReadOnlyList<SceneObject> cardsGame { get; private set; } = [];

    /// <summary>Two that don't belong together were taken for a pair.</summary>
    public bool HasErred { get; private set; }

    public int Level => rounds.Index;

    public SceneObject? First => pairs.First;

    /// <summary>A tap counts now.</summary>
    public bool IsFree => pairs.IsFree;

    /// <summary>Who still waits; looked through anew each time.</summary>
    public IEnumerable<SceneObject> Left
    {
        get
        {
            foreach (SceneObject card in cardsGame)
                if (card.Alive() && Card(card).IsThere) yield return card;
        }
    }

    /// <summary>What a child taps now that knows how it goes.</summary>
    public virtual SceneObject? Next => First is null ? NextPair()?.One : PartnerOf(First);

    /// <summary>Pause, bar, the level's number and hints, the panels of all ends, and the pause panel, for the game's canvas.</summary>
    public IEnumerable<SceneObject> Furniture()
    {
        gameplay.Add(
        [
            TopRow.Pause(PauseGame),
            new SceneObject("Time", active: HasClock) { timeBar, new Prop(Ui.Centred(Why.Time, 76), Place.Top(48, -252)) },
            new SceneObject("Level", at: Place.Top(50, HasClock ? 246 : 0)) { levelNumber },
            hint,
        ]);
        return [gameplay, .. levelVictory, defeat, MakePausePanel()];
    }

    /// <summary>The child knows how it goes: the first level is laid out.</summary>
    public void Begin() => gameplay.Active = true;

    public void goNextLevel() => rounds.Next();

    public void RestartLevel() => rounds.Again();

    /// <summary>From the pause: the level that is played, dealt anew, with all hints.</summary>
    public override void RestartGame()
    {
        Time.Scale = 1;
        pauseBack!.Active = false;
        hint.Left = Hints;
        rounds.Again();
    }

    public void ClickCard(SceneObject card) => pairs.Pick(card);

    /// <summary>Lays out a level, whatever is left of the last one.</summary>
    protected abstract IEnumerable<SceneObject> Deal(int level);

    /// <summary>Joins two cards with the same id. They are taken when it has ended, unless it has refused them.</summary>
    protected abstract IEnumerator<Wait> Join(SceneObject one, SceneObject other);

    /// <summary>The first card that still lies there, and its partner.</summary>
    protected virtual (SceneObject One, SceneObject Other)? NextPair() =>
        Left.FirstOrDefault() is SceneObject one && PartnerOf(one) is SceneObject other ? (one, other) : null;

    protected SceneObject? PartnerOf(SceneObject card) => Left.FirstOrDefault(other => other != card && Card(other).Id == Card(card).Id);

    /// <summary>Both sink back and can be tapped again.</summary>
    IEnumerator<Wait> Sink(SceneObject one, SceneObject other)
    {
        HasErred = true;
        wrong.Play();
        Card(one).IsPicked = Card(other).IsPicked = false;
        one.ScaleTo(1, Rise);
        yield return other.ScaleTo(1, Rise);
    }

    /// <summary>They belong together, but it can't be now: <c>yield return Refuse(one, other)</c>, and they aren't taken.</summary>
    protected Wait Refuse(SceneObject one, SceneObject other) => pairs.Run(Sink(one, other));

    protected static PairCard Card(SceneObject card) => card.Get<PairCard>();

    protected override void OnCreated()
    {
        base.OnCreated();
        rounds = new Rounds(levelVictory.Count) { Prepare = LayOut, AtEnd = Manager.GoToVictory };
        gameplay.Add(rounds);
        gameplay.Add(move);
        gameplay.Add(pairs);
        gameplay.Add(clock);
        gameplay.Add(new SoundWhile(wildSource, () => rounds.IsPlaying) { Volume = 0.3f });
    }

    void LayOut(int level)
    {
        pairs.Clear();
        clock.Restart();
        (sec, cardsCollected) = (Seconds, 0);
        timeBar.Value = 1;
        levelNumber.Picture = Ui.Badge($"{level + 1}");
        cardsGame = [.. Deal(level)];
    }

    Wait Raise(SceneObject card)
    {
        picked.Play();
        Card(card).IsPicked = true;
        return card.ScaleTo(Risen, Rise);
    }

    IEnumerator<Wait> Take(SceneObject one, SceneObject other)
    {
        right.Play();
        yield return pairs.Run(Join(one, other));
        if (!Card(one).IsPicked) yield break;                         // refused
        foreach (SceneObject card in new[] { one, other }) (Card(card).IsThere, Card(card).IsPicked, card.Active) = (false, false, false);
        cardsCollected += 2;
    }

    void EndIfAllAreFound()
    {
        if (cardsCollected >= cardsGame.Count && rounds.End(levelVictory[rounds.Index])) won.Play();
    }

    void Tick()
    {
        sec--;
        timeBar.Value = (float)sec / Seconds;
        if (sec <= 0 && rounds.End(defeat)) lost.Play();
    }
}
