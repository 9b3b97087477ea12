namespace Kelmo.Games.Generics;

/// <summary>
/// A <see cref="PrefixedHud"/> with a clock that runs down while the child plays, from its first move on. The time is up one
/// second after 0:00 was shown; that is what stays on the clock then.
/// </summary>
public abstract class TimedHud : PrefixedHud
{
    /// <summary>What is left.</summary>
    public int min, sec;

    protected abstract Label ClockLabel { get; }

    protected virtual bool ClockRuns => Manager.GetGameState();

    /// <summary>The clock stands still whenever a child who is led hesitates.</summary>
    protected virtual bool ClockWaits => false;

    /// <summary>What else may hurt the child waits for it too.</summary>
    public FirstMove Move { get; }

    protected TimedHud() => Move = new FirstMove(() => ClockRuns);

    protected abstract void OnTimeUp();

    protected void SetClock(int minutes, int seconds)
    {
        (min, sec) = (minutes, seconds);
        ClockLabel.Text = ClockText.Short(min * 60 + sec);
    }

    /// <summary>More time, or with a number below 0 less; the clock never shows less than 0:00.</summary>
    public void Gain(int seconds)
    {
        int left = Math.Max(0, min * 60 + sec + seconds);
        SetClock(left / 60, left % 60);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SetClock(min, sec);
        Move.WaitsAgain = ClockWaits;
        Object.Add(Move);
        Object.Add(new SecondClock(Tick) { Runs = () => Move.IsMade && ClockRuns });
    }

    void Tick()
    {
        if (min == 0 && sec == 0) OnTimeUp();
        else if (sec == 0) SetClock(min - 1, 59);
        else SetClock(min, sec - 1);
    }
}
