namespace Kelmo.Games.ServoImpiedoso;

/// <summary>Lets coins roll onto the carpets, one after the other, and now and then a big one. The first one waits for the child.</summary>
public sealed class PSI_CoinSpawner : Component
{
    public required Template coin, bigCoin;

    /// <summary>Seconds from one coin to the next.</summary>
    public float minTimeCoinSpawn = 1, maxTimeCoinSpawn = 1.6f;

    /// <summary>In one game; and after so many small ones a big one is due.</summary>
    public int maxBigCoins = 3, maxCoinsToBigCoin = 12;

    /// <summary>So far from Kiro the first one lies: it shows him where to go.</summary>
    const float FirstStep = 150;

    int bigCoins, coinsSinceLastBigCoin;
    bool canSpawn = true, hasBegun;

    protected override void OnFrame()
    {
        if (!canSpawn || !PSI_GameManager.instance.isPlaying || hasBegun && !PSI_UIController.Instance.Move.IsMade) return;
        canSpawn = false;
        bool isBig = bigCoins < maxBigCoins && (Chance.Whole(0, 20) == 0 || coinsSinceLastBigCoin >= maxCoinsToBigCoin);
        bigCoins += isBig ? 1 : 0;
        coinsSinceLastBigCoin = isBig ? 0 : coinsSinceLastBigCoin + 1;
        Area on = hasBegun ? Hall.Coins : Hall.FirstCoin;
        Vector2 place;
        do place = new Vector2(Chance.Between(on.Least.X, on.Most.X), Chance.Between(on.Least.Y, on.Most.Y));
        while (!hasBegun && Vector2.Distance(place, Hall.Start) < FirstStep);
        (isBig ? bigCoin : coin).Copy(Object, at: place);
        hasBegun = true;
        Object.Later(Chance.Between(minTimeCoinSpawn, maxTimeCoinSpawn), () => canSpawn = true);
    }
}

/// <summary>A coin lies there for a while, then it fades away.</summary>
public sealed class PSI_TimerCoin(float seconds) : Component
{
    /// <summary>It fades in this part of the time for which it lay there.</summary>
    const float Fading = 1 / 1.5f;

    protected override void OnFirstFrame() => Run(Fade());

    IEnumerator<Wait> Fade()
    {
        yield return Wait.Until(() => PSI_UIController.Instance.Move.IsMade);
        yield return Wait.Seconds(seconds);
        yield return Object.FadeTo(0, seconds * Fading, Ease.Linear);
        Object.Destroy();
    }
}
