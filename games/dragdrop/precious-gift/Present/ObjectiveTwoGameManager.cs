/*
 * Runs the decorating by callbacks: a tap on a counter makes a piece, and a drop either uncovers a
 * picture or only destroys the piece. The last right drop sets GameOverSuccess, which starts the
 * ribbons. Otherwise the state rests at Wait. Initial must come first, as it joins the handlers
 * and counts the pieces.
 */
namespace Kelmo.Games.PreciosoPresente;

/// <summary>The present gets its pictures; then its ribbons come.</summary>
public sealed class ObjectiveTwoGameManager : BaseGameManager
{
    public required PuzzlePiecesController m_puzzlePieceController;
    public required PieceHudController m_piecesHudController;
    public required ObjectiveTwoEndAnimationBehaviour m_endAnimation;

    /// <summary>Still to be placed.</summary>
    public int totalPieces;

    protected override void Initial()
    {
        GameState = GameStates.Wait;
        m_puzzlePieceController.OndDropWrongPieceCallback += OnDropWrongPiece;
        // Joins the handler that the scene has set already, which runs first: the praise comes
        // before the piece is destroyed.
        m_puzzlePieceController.OnDropCorrectPieceCallback += OnDropCorrectPiece;
        m_piecesHudController.OnPieceHudClick += OnPieceHudClick;
        totalPieces = m_piecesHudController.GetTotalPieces();
        ObjectiveModalManager.Show(ObjectiveModalManager.ModalsType.ObjectiveTwo, () => GameState = GameStates.Running);
    }

    protected override void Running() => GameState = GameStates.Wait;

    protected override void GameOverSucess()
    {
        m_endAnimation.DoEndAnimation();
        GameState = GameStates.Wait;
    }

    void OnPieceHudClick(PieceHudBehaviour counter) => m_puzzlePieceController.InstantiatePiece(counter.Piece, select: true);

    void OnDropCorrectPiece(PuzzlePiece piece, PuzzlePiecePlace place)
    {
        piece.Object.Destroy();
        Image picture = place.CurrentImage!;
        // The picture was there with alpha 0, and now stands in for the destroyed piece.
        picture.Tint = picture.Tint.WithAlpha(255);
        totalPieces--;
        if (totalPieces <= 0) GameState = GameStates.GameOverSuccess;
    }

    void OnDropWrongPiece(PuzzlePiece piece)
    {
        // The spot is still open, so totalPieces stays as it is.
        m_piecesHudController.ResetPiece();
        piece.Object.Destroy();
    }
}
