/*
 * Makes at most one gesture per call, chosen afresh from what the scenes hold at that moment, so
 * it has to be called again and again, as the tests do. An open panel is tapped away before
 * anything else; then the scene's name decides between bringing a guest and decorating the
 * present.
 */
namespace Kelmo.Games.PreciosoPresente;

/// <summary>Brings everything to its place and pulls the ribbons.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (Scenes.Find<ObjectiveModalManager>() is not null) hand.Tap(default(Vector2));
        else if (hand.Scene == "GameObjectiveOne") BringWhoIsWanted(hand);
        else if (hand.Scene == "GameObjectiveTwo") Decorate(hand);
    }

    static void BringWhoIsWanted(IHand hand)
    {
        PuzzlePiecePlace stable = hand.Find<PuzzlePiecePlace>();
        if (Scenes.FindAll<PuzzlePiece>().FirstOrDefault(piece => piece.PieceID == stable.PieceID) is PuzzlePiece wanted && hand.CanTap(wanted.Object))
            hand.Drag(wanted.Object, stable.Object);
    }

    static void Decorate(IHand hand)
    {
        // Ribbons go before pieces. A free place leads to its counter, since its PieceID is the
        // index in m_pieces.
        if (Scenes.FindAll<FitaBehaviour>().FirstOrDefault(ribbon => ribbon.CanClick && !ribbon.IsAlreadyAnimated && hand.CanTap(ribbon.Object))
            is FitaBehaviour ribbon) hand.Tap(ribbon.Object);
        else if (Scenes.FindAll<PuzzlePiecePlace>().FirstOrDefault(place => !place.AlreadyHadAPieceDropped) is PuzzlePiecePlace free
            && hand.Find<PieceHudController>().m_pieces[free.PieceID].Object is SceneObject counter && hand.CanTap(counter)) hand.Drag(counter, free.Object);
    }
}
