namespace Kelmo.Games.OBomSamaritano;

/// <summary>Where somebody waits for help: for the helping hand and the fair player.</summary>
static class Lookout
{
    /// <summary>From here the buoy reaches them.</summary>
    const float Near = 0.9f;

    public static bool IsAbove => Way is float way && MathF.Abs(way) <= Near;

    /// <summary>To the nearest one whom Kiro can reach now, to the right or left; nothing while nobody is there or he has his hands full.</summary>
    public static float? Way
    {
        get
        {
            if (GameController.Found is not GameController game || game.m_kiroScript.m_shootRoutine
                || HUDController.Found is not { m_canTouch: true }) return null;
            float kiro = game.m_kiroScript.Object.X;
            return game.River.Children.Select(it => it.Find<FloatBehavior>()).OfType<FloatBehavior>()
                .Where(it => it.IsUp && Steps.Across(it.Object.X) is > 0.02f and < 0.98f)
                .Select(it => it.Object.X - kiro).OrderBy(MathF.Abs).Select(way => (float?)way).FirstOrDefault();
        }
    }
}
