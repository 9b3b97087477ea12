namespace Kelmo.Games.Generics;

/// <summary>Looks for one thing after the other, and needs a moment for each.</summary>
public sealed class SearchPlayer : IFairPlayer
{
    const float Looking = 1;

    public bool? HasErred => SearchGame.Found is { IsLost: true };

    public void Play(IHand hand)
    {
        if (SearchGame.Found is not { m_playable: true } game || game.m_picture.Sought.FirstOrDefault(it => !it.IsFound) is not Inhabitant next) return;
        hand.Wait(Looking);
        hand.Tap(() => Camera.ToScreen(next.Middle));
    }
}
