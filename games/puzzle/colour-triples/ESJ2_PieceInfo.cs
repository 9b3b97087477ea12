namespace Kelmo.Games.SauloJesus2;

/// <summary>A pane of glass, which knows its colour and its cell.</summary>
sealed class ESJ2_PieceInfo : Component
{
    /// <summary>Its place in the lantern's list of colours.</summary>
    public required int colorInfo;

    /// <summary>From the left and from the bottom.</summary>
    public int x, y;
}
