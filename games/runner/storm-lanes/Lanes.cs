namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>The three ways through the waves: 0 is the nearest, 2 the farthest.</summary>
static class Lanes
{
    public const float BoatWidth = 300;

    /// <summary>How deep boat and driftwood lie in the water, in units of the screen.</summary>
    const float Draught = 24;

    /// <summary>The still water of each, the farthest first, for a boat whose keel is at these heights.</summary>
    public static float[] Water(IEnumerable<int> keels) => [.. keels.Reverse().Select(keel => keel / GameScene.Pixel + Draught)];

    public static int Layer(int lane) => 4 - lane;
}
