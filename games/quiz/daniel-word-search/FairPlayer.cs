namespace Kelmo.Games.DanielCovaDosLeoes2;

/// <summary>Runs a finger over one word after the other.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.FindAll<DCL_DrawLine>().Any(line => line.HasErred);

    public void Play(IHand hand)
    {
        if (Scenes.Find<DCL_GameManager>() is not { IsPlaying: true, currentBoard: DCL_WordHuntBoard board } || !hand.CanTap(board)) return;
        IReadOnlyList<Letter> next = board.Next!.Letters;
        hand.Drag(Camera.ToScreen(next[0].WorldPosition), Camera.ToScreen(next[^1].WorldPosition));
        hand.Wait(0.5f);
    }
}
