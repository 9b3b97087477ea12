namespace Kelmo.Games.Generics;

/// <summary>Calls once a second of game time while it runs. What is over after a second is forgotten.</summary>
public sealed class SecondClock(Action tick) : Component
{
    float passed;

    /// <summary>Asked in every frame: a clock that stands still while the game tells something.</summary>
    public Func<bool> Runs { get; init; } = () => true;

    public void Restart() => passed = 0;

    protected override void OnFrame()
    {
        if (!Runs()) return;
        passed += Time.Delta;
        if (passed < 1) return;
        passed = 0;
        tick();
    }
}

/// <summary>How clocks write the time.</summary>
public static class ClockText
{
    /// <summary>2:05</summary>
    public static string Short(float seconds) => $"{(int)seconds / 60}:{(int)seconds % 60:D2}";

    /// <summary>02:05</summary>
    public static string Long(float seconds) => $"{(int)seconds / 60:D2}:{(int)seconds % 60:D2}";
}
