namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>How long the friends have been on their way. A pause doesn't count.</summary>
public static class JCP_TimerController
{
    static readonly PerRun<float> startTime = new();

    public static ref float StartTime => ref startTime.Value;

    public static void Reset() => StartTime = (float)Engine.Time.Now;

    public static float Time() => (float)Engine.Time.Now - StartTime;

    public static int Minutes(float t) => (int)t / 60;

    public static string Seconds(float t) => $"{(int)t % 60:D2}";

    public static string GetTimeFormat() => ClockText.Short(Time());
}
