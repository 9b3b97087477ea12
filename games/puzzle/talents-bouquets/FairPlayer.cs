namespace Kelmo.Games.ParabolaTalentosKiro;

/// <summary>Looks at the wish, part by part, and takes the same.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => PTB_GamePlayController.Found is { Mistakes: > 0 };

    public void Play(IHand hand)
    {
        if (!PTB_GamePlayController.IsPlaying) return;
        PTB_GamePlayController play = PTB_GamePlayController.instance;
        if (play.IsFull)
        {
            hand.Tap("Ready");
            return;
        }
        Kind kind = Enum.GetValues<Kind>().First(it => !play.Has(it));
        string wish = PTB_GameController.instance.GetFlowerCode();
        char part = wish[kind switch { Kind.Wrapper => 0, Kind.Flower => 1 + play.GetFlowerNumber(), Kind.Lace => 6, _ => 7 }];
        hand.Tap(play.Open == kind ? $"{kind} {part}" : $"Tab {kind}");
    }
}
