namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>The three ways through the waves: 0 is the nearest, 2 the farthest.</summary>
static class Lanes
{
    public const float BoatWidth = 300;

    /// <summary>The height of the boat's keel.</summary>
    public static readonly int[] Keels = [-430, -310, -220];

    /// <summary>How deep boat and driftwood lie in the water, in units of the screen.</summary>
    const float Draught = 24;

    /// <summary>The still water of each, the farthest first.</summary>
    public static float[] Water => [.. Keels.Reverse().Select(keel => keel / GameScene.Pixel + Draught)];

    /// <summary>Of the sea.</summary>
    public static int Layer(int lane) => 4 - lane;
}
