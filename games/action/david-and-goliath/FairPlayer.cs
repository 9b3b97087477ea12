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
        if (Scenes.Find<DG1_GoliasController>() is DG1_GoliasController goliath)
            return goliath.Object.Scale.X > 0.55f && DG1_ReticleGolias.instance.reticleOverTarget ? "Reticle" : null;
        return Scenes.FindAll<DG1_ReticleBehaviour>().FirstOrDefault(ring => ring.IsOnJar)?.Object.Name;
    }
}
