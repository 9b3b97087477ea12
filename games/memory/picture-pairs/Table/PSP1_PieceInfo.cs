namespace Kelmo.Games.MesaPosta;

/// <summary>What lies in a place of the shelf.</summary>
public sealed class PSP1_PieceInfo : Component
{
    /// <summary>0 when the place is free; else its thing belongs to this place at the table, counted from 1.</summary>
    public int pieceOrder;
}
