namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>What comes towards the boat, for the hand that helps and for the fair player.</summary>
static class Lookout
{
    /// <summary>How far ahead something counts that is in the boat's own lane, and in the lane that it could go to.</summary>
    const float Ahead = 1200, Near = 650, Beside = -330;

    /// <summary>1 when a lane up helps now, or any as a first move, -1 when a lane down does; 0 while nothing is in the way.</summary>
    public static int WayAround()
    {
        if (JAT1_HudController.Found is { Move.IsMade: false }) return 1;
        if (JAT1_PlayerController.Found is not JAT1_PlayerController boat || !JAT1_GameController.instance.IsStormy() || IsFree(boat, 0, Ahead)) return 0;
        return IsFree(boat, 1, Near) ? 1 : IsFree(boat, -1, Near) ? -1 : 0;
    }

    static bool IsFree(JAT1_PlayerController boat, int way, float ahead)
    {
        int lane = boat.m_laneIndex + way;
        return lane is >= 0 and <= 2 && !Scenes.FindAll<JAT1_ObstacleScript>().Any(it =>
            it.GetLaneIndex() == lane && it.IsDangerous && it.Object.WorldPosition.X - boat.Object.WorldPosition.X is var x && x > Beside && x < ahead);
    }
}
