namespace Kelmo.Games.GraoMostarda2;

/// <summary>How the gorge is measured: ten units are the height of the screen.</summary>
static class Gorge
{
    public const float Pixel = 1 / 72f;

    /// <summary>From the middle to its walls, and as far as Kiro can go.</summary>
    public const float Wall = 4.2f, Narrow = Wall - 0.35f;

    /// <summary>A log is so long, and its middle is so far from that of the gorge.</summary>
    public const float LogLength = 4.7f, LogMiddle = 1.85f;

    /// <summary>The lowest log, and the water into which one falls from there.</summary>
    public const float Lowest = -2.6f, Pool = -4.7f;

    /// <summary>How much higher a log lies that asks for one, two or three leaves.</summary>
    static readonly float[] steps = [0, 2.2f, 4.4f, 7];

    public static float Step(int leaves) => steps[leaves];
}
