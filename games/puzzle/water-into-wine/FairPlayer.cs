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
        foreach ((int X, int Y) at in board.Plan.Way)
        {
            AV_PuzzlePiecePlace place = board.m_piecesPlaces.First(it => it.At == at);
            Sides needs = board.Plan.Needs(at);
            if (place.CurrentPiece is not null) continue;
            PieceType kind = needs is (Sides.Left | Sides.Right) or (Sides.Up | Sides.Down) ? PieceType.LR : PieceType.TR;
            AV_PieceHudBehaviour crate = hand.Find<AV_HudPieceController>().m_pieces.First(it => it.ID == kind);
            if (crate.m_pieceToRotate.Open == needs) hand.Drag(crate.Object, place.Object);
            else hand.Tap(crate.TurnButton);
            return;
        }
    }
}
