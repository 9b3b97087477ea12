namespace Art;

/// <summary>How one layer of water moves. All lengths are in units of the screen.</summary>
/// <param name="Level">The still surface, from the middle of the screen upwards.</param>
/// <param name="Height">From trough to crest at the height of a storm.</param>
/// <param name="Length">From crest to crest.</param>
/// <param name="Pace">Units a second; below 0 it runs to the left.</param>
sealed record Waves(float Level, float Height, float Length, float Pace)
{
    float run;

    /// <summary>Calm ways between high waves and a crest close in front: what comes along them is seen from afar.</summary>
    public static IEnumerable<Waves> WithLanes(float horizon, float[] lanes)
    {
        yield return new(horizon, 46, 300, 50);
        yield return new(horizon - 24, 200, 620, -90);
        for (int i = 0; i < lanes.Length; i++) yield return new(lanes[i], 26, 400 + 50 * i, -180 - 30 * i);
        yield return new(lanes[^1] - 66, 150, 1250, -330);
    }

    /// <summary>How far the camera has gone.</summary>
    public float Shift { get; set; }

    /// <summary>No crest is higher.</summary>
    public float Highest(float heave) => Level + heave * Height * 0.58f;

    /// <summary>No trough is deeper.</summary>
    public float Lowest(float heave) => Level - heave * Height * 0.45f;

    /// <summary>A little of the movement comes from a second, longer wave, so that no two crests are alike.</summary>
    public float At(float x, float heave)
    {
        float angle = (x + Shift - run) * MathF.Tau / Length, lean = Pace < 0 ? 0.45f : -0.45f;
        float crest = (1 + MathF.Sin(angle + lean * MathF.Cos(angle))) / 2;                      // steeper where it runs to
        return Level + heave * Height * (0.75f * (crest * crest - 0.4f) + 0.13f * MathF.Sin(angle * 0.43f + Length));
    }

    /// <summary>High waves are fast; a mirror stands still.</summary>
    public void GoOn(float heave) => run += Pace * (0.35f + 0.65f * heave) * Time.Delta;
}
