namespace Kelmo.Games.JesusAcalmaATempestade2;

/// <summary>When the next danger reaches Kiro, for the hand that helps and for the fair player.</summary>
static class Lookout
{
    const float Past = -0.2f, Early = 1.25f, Late = 0.3f, Together = 0.4f;

    /// <summary>The first jump is right at any time.</summary>
    public static bool IsSoon => IsFirst || IsInTime;

    /// <summary>Who presses now comes over what is next.</summary>
    public static bool IsInTime => Seconds is > Late and < Early;

    public static bool IsFirst => JAT2_GameController.Found is { m_pause: false, Move.IsMade: false };

    /// <summary>Two close together count as one, with its middle between them.</summary>
    public static float Seconds
    {
        get
        {
            if (JAT2_GameController.Found is not JAT2_GameController game || game.GetPause()) return float.PositiveInfinity;
            float here = game.m_player.Object.WorldPosition.X;
            float[] all = [.. Scenes.FindAll<JAT2_ObstacleBehavior>().Where(it => it.IsDangerous)
                .Select(it => (it.Object.WorldPosition.X - here) / game.GetGameSpeed()).Where(seconds => seconds > Past).Order()];
            return all.Length == 0 ? float.PositiveInfinity : all.TakeWhile(seconds => seconds < all[0] + Together).Average();
        }
    }
}
