namespace Kelmo.Games.PreciosoPresente;

/// <summary>Chooses who is wanted next, and shows the shadow and the name.</summary>
public sealed class PiecesTutorialController : Component
{
    public required List<PuzzlePiece> m_pieces;

    /// <summary>Takes everybody in turn, so there must be room for more than one.</summary>
    public required PuzzlePiecePlace m_piecePlace;

    public required List<PuzzlePieceShadow> m_shadowSprites;
    public required Label m_shadowName;

    /// <summary>Told who is wanted now.</summary>
    public Action<PuzzlePieceShadow>? onWanted;

    public int TotalPieces => m_pieces.Count;

    /// <summary>Where a piece's shadow has its feet.</summary>
    public Vector2 PlaceOf(int piece) => m_shadowSprites.First(each => each.Id == piece).Shadow.WorldPosition;

    public void ChangePiece()
    {
        foreach (PuzzlePieceShadow each in m_shadowSprites) each.Shadow.Active = false;
        m_pieces.RemoveAll(piece => !piece.Alive());
        if (m_pieces.Count == 0) return;
        int wanted = m_pieces.GetRandomItem().PieceID;
        PuzzlePieceShadow shadow = m_shadowSprites.First(each => each.Id == wanted);
        shadow.Shadow.Active = true;
        m_piecePlace.PieceID = wanted;
        m_shadowName.Text = shadow.Name;
        onWanted?.Invoke(shadow);
    }
}
