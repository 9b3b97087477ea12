namespace Kelmo.Games.Generics;

/// <summary>
/// Calls things one after the other, in an order that is drawn anew each time; then the child repeats it. Judged is the
/// whole answer, when it is as long as the order.
/// <code>
/// echo = new Echo(choices: 7) { Every = 2, Call = Blow, OnTurn = ShowHand, OnJudged = isRight => ... };
/// echo.Begin(length: 3, wait: 3);
/// new Tap(() => echo.Answer(4))
/// </code>
/// </summary>
/// <param name="choices">How many things there are to call; they are told by their numbers from 0 on.</param>
public sealed class Echo(int choices) : Component
{
    readonly List<int> called = [], answered = [];
    double lastAnswer;

    /// <summary>Whether the same thing may be called twice in one order.</summary>
    public bool Repeats { get; init; } = true;

    /// <summary>Seconds from one call to the next, and from the last one to the child's turn.</summary>
    public required float Every { get; init; }

    /// <summary>Lets the thing be seen and heard.</summary>
    public required Action<int> Call { get; init; }

    /// <summary>All are called: now it's the child.</summary>
    public required Action OnTurn { get; init; }

    public required Action<bool> OnJudged { get; init; }

    /// <summary>An answer counts now.</summary>
    public bool IsListening { get; private set; }

    /// <summary>A tap on this counts now: it is the child's turn, and the tap isn't the second half of a double one.</summary>
    public bool Takes(int choice) => IsListening && !(answered.Count > 0 && answered[^1] == choice && Time.Now - lastAnswer < DoubleTap.Seconds);

    /// <summary>The order, as far as it has been called.</summary>
    public IReadOnlyList<int> Called => called;

    public IReadOnlyList<int> Answered => answered;

    /// <summary>A new order. One that is still being called ends, so that two never mix.</summary>
    /// <param name="length">At least 1; without repeats, at most as many as there are things.</param>
    /// <param name="wait">Seconds until the first call.</param>
    public void Begin(int length, float wait)
    {
        Stop();
        called.Clear();
        answered.Clear();
        Run(CallAll(Math.Clamp(length, 1, Repeats ? int.MaxValue : choices), wait));
    }

    /// <summary>Nothing more is called or judged: the time is up.</summary>
    public void Stop()
    {
        StopRoutines();
        IsListening = false;
    }

    /// <returns>Whether this was called at this place in the order; a wrong answer doesn't end the turn.</returns>
    public bool Answer(int choice)
    {
        if (!IsListening) return false;
        bool isRight = called[answered.Count] == choice;
        answered.Add(choice);
        lastAnswer = Time.Now;
        if (answered.Count == called.Count)
        {
            IsListening = false;
            OnJudged(called.SequenceEqual(answered));
        }
        return isRight;
    }

    IEnumerator<Wait> CallAll(int length, float wait)
    {
        yield return Wait.Seconds(wait);
        while (called.Count < length)
        {
            int next = Draw();
            called.Add(next);
            Call(next);
            yield return Wait.Seconds(Every);
        }
        IsListening = true;
        OnTurn();
    }

    int Draw()
    {
        if (Repeats) return Chance.Whole(0, choices);
        int[] left = [.. Enumerable.Range(0, choices).Except(called)];
        return left[Chance.Whole(0, left.Length)];
    }
}
