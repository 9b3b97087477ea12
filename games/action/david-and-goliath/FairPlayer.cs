namespace Kelmo.Games.DaviEGolias;

/// <summary>Throws while a ring is on a jar that may be hit, and waits until Goliath is near.</summary>
sealed class FairPlayer : IFairPlayer
{
    /// <summary>Children need a moment between two throws.</summary>
    const float Rests = 0.7f;

    double next;

    public void Play(IHand hand)
    {
        if (hand.Scene == "Game" && DG1_GameManager.instance.GetGameState() && Time.Now > next && RingOnTarget() is string ring)
        {
            hand.Tap($"Throw {ring}");
            next = Time.Now + Rests;
        }
    }

    static string? RingOnTarget()
    {
        if (Scenes.Find<DG1_ReticleGolias>() is DG1_ReticleGolias one) return one.IsRightOver ? "Reticle" : null;
        return Scenes.FindAll<DG1_ReticleBehaviour>().FirstOrDefault(ring => ring.IsRightOver)?.Object.Name;
    }
}
