/*
 * With each call drags the panel that the solver names next into the gap; does nothing while the
 * game isn't playing, no cell is named or the panel can't be tapped.
 */
namespace Kelmo.Games.CaminhoVerdadeVida1;

/// <summary>Goes the shortest way to the whole picture.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (Scenes.Find<CVV1_GameManager>() is not { IsPlaying: true } game || game.Solver.Next(game.Order) is not int cell) return;
        SceneObject panel = game.board.At(cell).Object;
        if (hand.CanTap(panel)) hand.Drag(panel, game.gap);
    }
}
