namespace Kelmo.Games.Casamento1;

/// <summary>What comes next, for the hand that helps and for who plays in tests.</summary>
static class Lookout
{
    const float Past = -0.1f, Late = 0.3f, Early = 0.85f, Seen = 1.5f;

    /// <summary>Time to show the jump: a slow child needs most of it.</summary>
    public static bool IsSoon => Seconds is > Late and < Seen;

    /// <summary>A jump that begins now leads over what comes next.</summary>
    public static bool IsRight => Seconds < Early;

    /// <summary>Until Kiro reaches the next thing on the road.</summary>
    public static float Seconds
    {
        get
        {
            if (Scenes.Find<PBC1_KiroController>() is not { m_currentSpeed: > 0 } kiro || PBC1_GameManager.Instance.IsOver) return float.PositiveInfinity;
            float nearest = float.PositiveInfinity;
            foreach (PBC1_Obstacle it in Scenes.FindAll<PBC1_Obstacle>())
            {
                float seconds = (it.Object.X - kiro.Object.X) / ((kiro.m_currentSpeed - it.m_moveDirection.X) * Street.Unit);
                if (it.IsDangerous && seconds > Past) nearest = MathF.Min(nearest, seconds);
            }
            return nearest;
        }
    }

    /// <summary>A window that can be tapped, the one that leaves first.</summary>
    public static PBC1_WindowSlot? Window(bool isGuest) => Scenes.FindAll<PBC1_WindowSlot>()
        .Where(slot => slot.IsWaiting && slot.Settings.Correct == isGuest && Camera.ToScreen(slot.Object.WorldPosition).X is > -320 and < 520)
        .MinBy(slot => slot.Object.WorldPosition.X);
}
