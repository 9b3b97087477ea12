namespace Kelmo.Games.Generics;

/// <summary>Who has sought for a while and found nothing is told how to see the picture from close by: two hands go apart over it.</summary>
sealed class ComeCloser : SceneObject
{
    const float After = 12, Stays = 9, Low = -300;

    readonly SceneObject hands = new("Hands", active: false) { SearchPages.Parting(-1), SearchPages.Parting(1) };
    readonly SpokenSign sign = new();
    float sought;

    public ComeCloser() : base("Come closer")
    {
        Add(hands);
        Add(sign);
        sign.Y = Low;                                                 // above is the bar
        Add(new EachFrame(Watch));
    }

    void Watch()
    {
        if (SearchGame.Found is not { m_playable: true } game) return;
        sought += Time.Delta;
        bool knows = game.m_itemsFound > 0 || Camera.HalfHeight < SearchGame.m_zoomMax;
        if (knows || sought > After + Stays) Destroy();
        else if (sought > After && !hands.Active)
        {
            hands.Active = true;
            sign.Show(Texts.Get("closer"));
        }
    }
}
