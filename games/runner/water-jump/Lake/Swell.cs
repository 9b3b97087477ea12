namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>The lake heaves as a whole, in one beat. The screen counts ten units from its lower to its upper edge.</summary>
static class Swell
{
    /// <summary>One unit of the art kit.</summary>
    public const float Pixel = 1 / 72f;

    public const float Height = 0.2f;

    /// <summary>The still surface on which Kiro walks, and his middle above it.</summary>
    public const float Surface = -2.75f, Middle = -1.6f;

    public static float Beat => (float)Math.Cos(Time.Now);

    /// <summary>The height of Kiro's middle while he rides the waves.</summary>
    public static float Now => Height * Beat + Middle;
}
