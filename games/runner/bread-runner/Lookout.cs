namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>When Kiro reaches the next hole, for the hand that helps and for the fair player.</summary>
static class Lookout
{
    const float Seen = 1.25f, Late = 0.12f, Brim = 0.55f * Track.Unit;

    /// <summary>Time to show the jump: a slow child needs most of it. The first jump, on firm ground, is right at any time.</summary>
    public static bool IsSoon => IsFirst || Ways().FirstOrDefault(float.PositiveInfinity) / Speed is > Late and < Seen;

    public static bool IsRight => IsFirst || IsInTime;

    /// <summary>A jump that begins now leads over the next hole, and not into another.</summary>
    public static bool IsInTime
    {
        get
        {
            float[] ways = [.. Ways()];
            float lands = Speed * MPP_KiroController.AirSeconds;
            return ways.Length > 0 && ways[0] + Brim < lands && !ways.Any(way => MathF.Abs(way - lands) < Brim + 0.1f * Speed);
        }
    }

    static bool IsFirst => Scenes.Find<MPP_GroundSpawner>() is { Move.IsMade: false };

    static float Speed => Track.Speed(Scenes.Find<MPP_BreadSpawner>()!.m_score);

    /// <summary>How far away the holes are, the nearest first.</summary>
    static IEnumerable<float> Ways() => (Scenes.Find<MPP_GroundSpawner>()?.Traps ?? []).Select(trap => trap.Object.WorldPosition.X - Track.KiroX).Order();
}
