namespace Kelmo.Games.CuraDeNaama1;

/// <summary>For the hand that helps, and for the fair player: on which side Kiro is safe.</summary>
static class Lookout
{
    /// <summary>Seconds in which a step aside still comes in time.</summary>
    const float Late = 0.05f;

    /// <summary>-1 is to the left, 1 to the right, as the first move too; 0 while nothing is in the way.</summary>
    public static int WayAround()
    {
        if (!CN1_GameManager.instance.IsWalking) return 0;
        if (!CN1_UIController.instance.Move.IsMade) return 1;
        Span<float> free = stackalloc float[Road.Lanes];
        free.Fill(float.MaxValue);
        foreach (SceneObject spawner in CN1_LevelController.instance.spawners)
            foreach (SceneObject thing in spawner.Children)
                if (thing.Find<CN1_ObstacleMovement>() is { IsDangerous: true } it) free[it.Lane] = MathF.Min(free[it.Lane], it.SecondsLeft);
        int here = CN1_KiroCollider.instance.Lane, best = here;
        if (free[here] == float.MaxValue) return 0;
        for (int lane = 0; lane < Road.Lanes; lane++)
            if (free[lane] > free[best] + Late || (free[lane] == free[best] && Math.Abs(lane - here) < Math.Abs(best - here))) best = lane;
        return Math.Sign(best - here);
    }
}
