/*
 * Plays a level by itself, one action at most for each call of Play. It keeps no state but looks
 * at the scene anew each time: an open question comes first, then the crate, then the pipes, so it
 * has to be called again and again until the level is done.
 */
namespace TransformaAguaEmVinho;

/// <summary>Answers the question, then lays pipe after pipe, turned as it is needed.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<AV_GameManager>() is { WrongAnswers: > 0 };

    public void Play(IHand hand)
    {
        if (Scenes.Find<AV_QuizController>() is AV_QuizController quiz)
        {
            if (quiz.Answers is { IsOpen: true, Right: SceneObject right } && hand.CanTap(right)) hand.Tap(right);
        }
        else if (hand.CanTap("Question crate")) hand.Tap("Question crate");
        else if (Scenes.Find<AV_GameManager>() is { IsRunning: true, m_currentPiecePlaces: { } board } && hand.CanTap("Crate LR")) LayNext(hand, board);
    }

    static void LayNext(IHand hand, AV_PuzzlePiecePlaces board)
    {
        // One stray pipe is dragged off to the jar per call, and nothing is laid before the last
        // is gone.
        if (Scenes.FindAll<DragPiece>().FirstOrDefault(pipe => pipe.IsChosen || IsInTheWay(pipe, board)) is DragPiece astray)
        {
            if (hand.CanTap(astray.Object)) hand.Drag(astray.Object, Scenes.Find("Jar")!);
            return;
        }
        if (board.Next is not AV_PuzzlePiecePlace place) return;
        Sides needs = board.Plan.Needs(place.At);
        // These two kinds are stocked to match the shortest way; the others might run out.
        AV_PieceHudBehaviour crate = hand.Find<AV_HudPieceController>().m_pieces.First(it => it.ID is PieceType.LR or PieceType.TR && it.CanBecome(needs));
        // One turn per call, until the sample opens as needed.
        if (crate.m_pieceToRotate.Open != needs) hand.Tap(crate.TurnButton);
        else if (hand.CanTap(crate.Object)) hand.Drag(crate.Object, place.Object);
    }

    /// <summary>It lies where another one belongs, or is missing elsewhere.</summary>
    static bool IsInTheWay(DragPiece pipe, AV_PuzzlePiecePlaces board) =>
        pipe.Place?.Object.Get<AV_PuzzlePiecePlace>() is AV_PuzzlePiecePlace place
        && !(board.Plan.Way.Contains(place.At) && pipe.Object.Get<AV_PuzzlePiece>().Pipe.Open.HasFlag(board.Plan.Needs(place.At)));
}
