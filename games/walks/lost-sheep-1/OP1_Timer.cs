namespace Kelmo.Games.OvelhaPerdida1;

/// <summary>The countdown of the stage that is open.</summary>
public static class OP1_Timer
{
    static readonly PerRun<float> left = new(0);

    /// <summary>Seconds; never below 0.</summary>
    public static float RemainingTime => left.Value;

    public static void ResetTimer(float seconds) => left.Value = seconds;

    /// <summary>It runs only as long as it is asked to: not before the first step, and not behind a panel.</summary>
    public static void Run() => left.Value = MathF.Max(0, RemainingTime - Time.Delta);

    /// <summary>Minutes and seconds, as "1 : 30".</summary>
    public static string GetTimeFormat() => $"{(int)RemainingTime / 60} : {(int)RemainingTime % 60:D2}";
}
