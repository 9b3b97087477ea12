namespace Kelmo.Games.ServoImpiedoso;

/// <summary>Taps a paper that is asked for as soon as it can be reached.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        OSI_Paper? paper = hand.Scene == "Game" ? Scenes.FindAll<OSI_Paper>().FirstOrDefault(it => it.IsWanted && hand.CanTap(it.Object)) : null;
        if (paper is not null && OSI_GameManager.Instance.isPlaying) hand.Tap(paper.Object);
    }
}
