namespace Kelmo.Games.Generics;

/// <summary>
/// Until the child's first move nothing hurts it or runs out: it may look on as long as it likes. From then on the game is honest.
/// <code>
/// var move = new FirstMove(() => rounds.IsPlaying);
/// new SceneObject("Clock") { move, new SecondClock(Tick) { Runs = () => move.IsMade &amp;&amp; rounds.IsPlaying } }
/// </code>
/// It counts for one try. The next one begins with a button of an <see cref="EndPanel"/> or with <see cref="Rounds.Play"/>, and
/// may be looked at first as well. Where a new board comes without either, the game says <c>move.IsMade = false</c>.
/// </summary>
/// <param name="isPlaying">What is pressed on the cards and pages before is no move yet.</param>
public sealed class FirstMove(Func<bool> isPlaying) : Component
{
    const int Never = 0;

    /// <summary>So many seconds without a touch, and a child hesitates.</summary>
    const float Long = 1.2f;

    /// <summary>The number of the present one.</summary>
    static readonly PerRun<int> tries = new(1);

    int madeIn, playedIn;
    float idle;

    /// <summary>
    /// While the child is <see cref="Led"/>, whoever hesitates is waited for again, until the next move. So who waits for the hand and does only
    /// what it shows doesn't lose to the clock. Not for a clock that has to be outlasted.
    /// </summary>
    public bool WaitsAgain { get; set; }

    /// <summary>The game waits for the next move of a child who is led.</summary>
    public bool IsHesitating => WaitsAgain && idle > Long && Led.Now;

    /// <summary>Something has been pressed in play: a key, or the screen anywhere. Who goes on from an earlier screen has made it there.</summary>
    public bool IsMade
    {
        get => madeIn == tries.Value;
        set => madeIn = value ? tries.Value : Never;
    }

    /// <summary>What was done in the last try is forgotten, whatever has to do with it.</summary>
    internal static void BeginTry() => tries.Value++;

    protected override void OnFrame()
    {
        idle = Input.AnythingHeld ? 0 : idle + Time.Delta;
        if (IsHesitating) IsMade = false;
        if (playedIn == tries.Value && Input.AnythingPressed) IsMade = true;      // the key that closed the card began the play
        playedIn = isPlaying() ? tries.Value : Never;
    }
}
