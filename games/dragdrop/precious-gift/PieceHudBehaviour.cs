namespace Kelmo.Games.PreciosoPresente;

/// <summary>A stock of equal pieces. A press gives one out, as long as there are any.</summary>
public sealed class PieceHudBehaviour : Component
{
    public required int HowMany;
    public required Template Piece;
    public required Label m_howManyText;

    public int m_howManyPiecesRemaining;

    Action<PieceHudBehaviour>? m_onClickCallback;

    public int GetTotalPieces => HowMany;

    public void Initialize(Action<PieceHudBehaviour> callback)
    {
        m_onClickCallback = callback;
        m_howManyPiecesRemaining = HowMany;
        UpdateHowManyText();
    }

    public void UpdateHowManyText()
    {
        m_howManyText.Text = $"{m_howManyPiecesRemaining}/{HowMany}";
        Object.Alpha = ThereIsPiece() ? 1 : 0.45f;
    }

    public void OnClick()
    {
        if (m_onClickCallback is null || !ThereIsPiece()) return;
        m_howManyPiecesRemaining--;
        UpdateHowManyText();
        m_onClickCallback(this);
    }

    public bool ThereIsPiece() => m_howManyPiecesRemaining > 0;

    public void AddPiece()
    {
        m_howManyPiecesRemaining++;
        UpdateHowManyText();
    }
}
