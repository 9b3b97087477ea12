/*
 * Leads the round in which guests are brought in one by one. Running has the next one chosen and
 * goes back to Wait, where a drop is awaited. A right drop sets Running again, or GameOverSuccess
 * after the last, which leads through a modal to the second scene.
 */
namespace Kelmo.Games.PreciosoPresente;

/// <summary>Everybody comes to the stable, one after the other.</summary>
public sealed class ObjectiveOneGameManager : BaseGameManager
{
    public required PuzzlePiecesController m_puzzlePieceController;
    public required PiecesTutorialController m_pieceTutorialController;
    public required Template m_confetiParticle;

    /// <summary>Played with each new shadow.</summary>
    public AudioClip? m_balaoKiro;

    /// <summary>Still to come.</summary>
    public int totalPieces;

    protected override void Initial()
    {
        GameState = GameStates.Wait;
        m_puzzlePieceController.OndDropWrongPieceCallback += OnDropWrongPiece;
        m_puzzlePieceController.OnDropCorrectPieceCallback += OnDropCorrectPiece;
        // Read before the first ChangePiece, which takes dead pieces out of the list that is
        // counted here.
        totalPieces = m_pieceTutorialController.TotalPieces;
        m_puzzlePieceController.SpawnPieces();
        ObjectiveModalManager.Show(ObjectiveModalManager.ModalsType.ObjectiveOne, () => GameState = GameStates.Running);
    }

    protected override void Running()
    {
        m_balaoKiro.Play();
        m_pieceTutorialController.ChangePiece();
        // Without this the state would stay Running, though one guest is to be chosen for each
        // turn.
        GameState = GameStates.Wait;
    }

    protected override void GameOverSucess()
    {
        GameState = GameStates.Wait;
        ObjectiveModalManager.Show(ObjectiveModalManager.ModalsType.ObjectiveOneCompleted, () => Scenes.Load("GameObjectiveTwo"));
    }

    void OnDropCorrectPiece(PuzzlePiece piece, PuzzlePiecePlace place)
    {
        piece.Object.DestroyNow();                                    // else it could be wanted once more
        // PlaceOf looks among the shadows, which stay listed when their piece is gone. The burst
        // is 130 above the feet.
        m_confetiParticle.Copy(at: m_pieceTutorialController.PlaceOf(piece.PieceID) + new Vector2(0, 130));
        totalPieces--;
        // With two left, a right drop gives 1 and Running; the next gives 0 and ends the round.
        GameState = totalPieces <= 0 ? GameStates.GameOverSuccess : GameStates.Running;
    }

    /// <summary>
    /// The count and the wanted guest stay the same, so the child can try again.
    /// </summary>
    void OnDropWrongPiece(PuzzlePiece piece) => m_puzzlePieceController.ResetPiecePosition();
}
