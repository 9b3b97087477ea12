namespace Kelmo;

/// <summary>Small hands tap twice and mean it once. What a game makes of the second tap is its own affair.</summary>
public static class DoubleTap
{
    /// <summary>So long after a tap, another one on the same thing is its echo.</summary>
    public const float Seconds = 0.4f;
}
