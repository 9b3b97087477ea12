/*
 * Drags at most one sheaf per call to its goal, and does nothing while the level is not being
 * played.
 */
namespace Kelmo.Games.SeparandoJoioTrigo;

/// <summary>Brings each sheaf that is wanted to its place.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<SPJT1_HudController>() is { m_errorCounter: > 0 };

    public void Play(IHand hand)
    {
        if (!SPJT1_GameController.IsPlaying) return;
        // Beyond 560 on either side a sheaf is left alone, though the belt runs out to 740.
        if (Scenes.FindAll<DragPiece>().FirstOrDefault(piece => piece.canClick && MathF.Abs(piece.Object.X) < 560 && piece.Goal is not null) is DragPiece piece
            && hand.CanTap(piece.Object))
            hand.Drag(piece.Object, piece.Goal!.Object);
    }
}
