namespace Kelmo.Games.PreciosoPresente;

/// <summary>The bar from which pieces are taken.</summary>
public sealed class PieceHudController : Component
{
    public required List<PieceHudBehaviour> m_pieces;

    /// <summary>Gave out the piece in the child's hand.</summary>
    public PieceHudBehaviour? m_currentPieceClicked;

    public Action<PieceHudBehaviour>? OnPieceHudClick;

    public void Initialize()
    {
        foreach (PieceHudBehaviour counter in m_pieces) counter.Initialize(OnHudPieceClick);
    }

    public int GetTotalPieces() => m_pieces.Sum(counter => counter.Count);

    /// <summary>A piece that was still in the other hand goes back to its own counter first; so the new one is noted last.</summary>
    public void OnHudPieceClick(PieceHudBehaviour counter)
    {
        if (OnPieceHudClick is null)                                  // in the very first frame nobody gives out anything yet
        {
            counter.TakeBack();
            return;
        }
        OnPieceHudClick(counter);
        m_currentPieceClicked = counter;
    }

    /// <summary>The piece didn't fit: its counter has it again.</summary>
    public void ResetPiece()
    {
        m_currentPieceClicked?.TakeBack();
        m_currentPieceClicked = null;
    }

    protected override void OnFirstFrame() => Initialize();
}
