namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>When the next danger reaches Kiro, for the hand that helps and for the fair player.</summary>
static class Lookout
{
    const float Speed = 4, Past = -0.2f, Early = 1.35f, Late = 0.3f;

    /// <summary>The first jump is right at any time.</summary>
    public static bool IsSoon => IsFirst || IsInTime;

    /// <summary>Who presses now comes over what is next.</summary>
    public static bool IsInTime => Seconds is > Late and < Early;

    public static bool IsFirst => JAA1_HudController.Found is { Move.IsMade: false };

    public static float Seconds
    {
        get
        {
            if (JAA1_PlayerScript.Found is not JAA1_PlayerScript kiro || !JAA1_GameController.instance.GetPlayable()) return float.PositiveInfinity;
            float here = kiro.Object.WorldPosition.X;
            return Scenes.FindAll<JAA1_ObstacleScript>().Where(it => it.IsDangerous)
                .Select(it => (it.Object.Find<Engine.Physics.Collider>()!.Bounds.Middle.X - here) / Speed)
                .Where(seconds => seconds > Past).DefaultIfEmpty(float.PositiveInfinity).Min();
        }
    }
}
