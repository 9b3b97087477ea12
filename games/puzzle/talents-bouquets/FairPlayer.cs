/*
 * Plays the bouquet scene without a mistake by reading the wish itself. Each call of Play works
 * out the next button from the present state and taps it if it can be tapped, so nothing is
 * remembered between calls.
 */
namespace Kelmo.Games.ParabolaTalentosKiro;

/// <summary>Looks at the wish, part by part, and takes the same. A wrong flower can't be taken out again: then it begins anew.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => PTB_GamePlayController.Found is { Mistakes: > 0 };

    public void Play(IHand hand)
    {
        if (PTB_GamePlayController.IsPlaying && Next(PTB_GamePlayController.instance) is string button && hand.CanTap(button)) hand.Tap(button);
    }

    static string Next(PTB_GamePlayController play)
    {
        // Comes before the loop, because IsWrong below answers false for flowers.
        if (play.m_fiveFlowers.Any(flower => flower.IsWrong)) return "Begin again";
        foreach (Kind kind in Enum.GetValues<Kind>())
            if (!play.Has(kind) || IsWrong(play, kind)) return play.Open == kind ? $"{kind} {Wanted(play, kind)}" : $"Tab {kind}";
        return "Ready";
    }

    static bool IsWrong(PTB_GamePlayController play, Kind kind) => kind switch
    {
        Kind.Wrapper => play.Wrapper.IsWrong,
        Kind.Lace => play.Lace.IsWrong,
        Kind.Card => play.Message.IsWrong,
        _ => false,
    };

    /// <summary>
    /// With two flowers taken the third is wanted, which is at index 3, behind the wrapper.
    /// </summary>
    static char Wanted(PTB_GamePlayController play, Kind kind) =>
        PTB_GameController.instance.GetFlowerCode()[kind switch { Kind.Wrapper => 0, Kind.Flower => 1 + play.GetFlowerNumber(), Kind.Lace => 6, _ => 7 }];
}
