namespace Kelmo.Games.OBomSamaritano2;

/// <summary>Knows the next shadow, and whether it is safe to run there now.</summary>
static class Lookout
{
    /// <summary>He stands inside, not just at its edge.</summary>
    const float Beyond = 1.3f, Careful = 0.25f;

    /// <summary>The hand shows the button until the first run, and only when nobody looks.</summary>
    public static bool ShowsHow =>
        OBS2_GameController.Instance is { m_ChallengeNumber: 1 } game && game.m_samaritan.X < First + Beyond && WayToNext(late: 0.3f) is > 0;

    static float First => Scenes.FindAll<WhenTouched>().Min(it => it.Object.X);

    /// <summary>Steps to the next shadow, or to the end of the road; nothing while a robber would see him on the way.</summary>
    /// <param name="late">Seconds until he runs.</param>
    public static float? WayToNext(float late)
    {
        OBS2_GameController game = OBS2_GameController.Instance;
        float from = game.m_samaritan.X;
        SceneObject? next = Scenes.FindAll<WhenTouched>().Select(it => it.Object).Where(it => it.X > from + Beyond).MinBy(it => it.X);
        float to = next?.X ?? game.Rightmost, seconds = (to - from) / game.m_speed + late + Careful;
        float seen = MathF.Min(to, Road.MiddleOf(game.m_ChallengeNumber) + Road.AreaWidth / 2f);
        return Scenes.FindAll<OBS2_BadGuyBehaviour>().Where(robber => robber.Watches(game.m_ChallengeNumber)).All(IsSafe) ? to - from : null;

        bool IsSafe(OBS2_BadGuyBehaviour robber) => !robber.Faces(from) && !robber.Faces(seen) && robber.UntilTurn > seconds;
    }
}
