namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>
/// The sizes of the run. Tiles and speeds are counted in units of which a tile has 2.3; one is so small on the screen that
/// at full speed a hole is seen a second and a quarter before Kiro is there.
/// </summary>
static class Track
{
    public const float Unit = 48, TileWidth = 2.3f * Unit;

    /// <summary>Where Kiro runs, and the edge behind which everything new appears.</summary>
    public const float KiroX = -252, Foot = -340, Ahead = 450;

    /// <summary>Only the middle of a false tile gives way, and only Kiro's feet feel it.</summary>
    public const float TrapWidth = 1.3f * Unit, FeetWidth = 0.2f * Unit;

    /// <summary>Units a second; the score is 1 when all are fed.</summary>
    public static float Speed(float score) => (score + 1) * 2 * 2.5f * Unit;
}
