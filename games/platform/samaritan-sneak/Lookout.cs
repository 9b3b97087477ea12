namespace Kelmo.Games.OBomSamaritano2;

/// <summary>Knows the next shadow, and whether it is safe to run there now.</summary>
static class Lookout
{
    /// <summary>He stands inside, not just at its edge.</summary>
    const float Beyond = 1.3f, Careful = 0.25f;

    /// <summary>Where the next shadow is, or the end of the road.</summary>
    public static float Next => Scenes.FindAll<WhenTouched>().Select(it => it.Object.X)
        .Where(x => x > OBS2_GameController.Instance.m_samaritan.X + Beyond).DefaultIfEmpty(OBS2_GameController.Instance.Rightmost).Min();

    /// <summary>Steps to the next shadow, or to the end of the road; nothing while a robber would see him on the way.</summary>
    /// <param name="late">Seconds until he runs.</param>
    public static float? WayToNext(float late)
    {
        OBS2_GameController game = OBS2_GameController.Instance;
        float from = game.m_samaritan.X, to = Next, seconds = (to - from) / game.m_speed + late + Careful;
        float seen = MathF.Min(to, Road.MiddleOf(game.m_ChallengeNumber) + Road.AreaWidth / 2f);
        return Scenes.FindAll<OBS2_BadGuyBehaviour>().Where(robber => robber.Watches(game.m_ChallengeNumber)).All(IsSafe) ? to - from : null;

        bool IsSafe(OBS2_BadGuyBehaviour robber) => !robber.Faces(from) && !robber.Faces(seen) && robber.UntilTurn > seconds;
    }
}
