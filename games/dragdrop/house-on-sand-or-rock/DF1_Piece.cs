namespace Kelmo.Games.DoisFundamentos;

/// <summary>A part of the house that a finger carries. It lies there smaller than it is in the house.</summary>
public sealed class DF1_Piece(int number) : Component
{
    /// <summary>Its number, and that of its place.</summary>
    public int value => number;

    public bool canClick => Object.Get<DragPiece>().canClick;
}
