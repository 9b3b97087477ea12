namespace Kelmo.Games.RiverCrossing;

/// <summary>For the hand that helps, and for the fair player: whether he can go on without meeting anything that is awake.</summary>
static class Lookout
{
    /// <summary>From the middle of a hole as far as one touches who lives there.</summary>
    public const float Reach = 100;

    /// <summary>The distance at which one waits, and the seconds one is earlier than needed.</summary>
    const float Waits = 90, Spare = 0.35f;

    public static bool IsWayFree()
    {
        TRJ2_GameManager game = TRJ2_GameManager.instance;
        if (!game.GetGameState()) return false;
        float here = TRJ2_LevelController.instance.GetCharacter().WorldPosition.X, speed = Scenes.Find<TRJ2_ScenarioMovement>()!.speed;
        foreach (TRJ2_ObstacleBehaviour it in Scenes.FindAll<TRJ2_ObstacleBehaviour>())
        {
            float way = it.Object.WorldPosition.X - here;
            if (it.isFinal || way < -Reach || way > Reach + Waits) continue;
            if (way > Reach - 10 && (it.active || it.Left < (way + Reach) / speed + Spare)) return false;
        }
        return true;
    }
}
