namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>What comes towards the boat, for the hand that helps and for the fair player.</summary>
static class Lookout
{
    const float Ahead = 1150, Beside = -330;

    /// <summary>1 when a lane up helps now, -1 when a lane down does; 0 while nothing is in the way.</summary>
    public static int WayAround()
    {
        if (JAT1_PlayerController.Found is not JAT1_PlayerController boat || !JAT1_GameController.instance.IsStormy()) return 0;
        int lane = boat.m_laneIndex;
        if (Free(boat, lane)) return 0;
        if (lane < 2 && (Free(boat, lane + 1) || lane == 0)) return 1;
        return -1;
    }

    static bool Free(JAT1_PlayerController boat, int lane)
    {
        foreach (JAT1_ObstacleScript it in Scenes.FindAll<JAT1_ObstacleScript>())
            if (it.GetLaneIndex() == lane && it.Object.Child("Obstacle") is not null && it.Object.WorldPosition.X - boat.Object.WorldPosition.X is > Beside and < Ahead) return false;
        return true;
    }
}
