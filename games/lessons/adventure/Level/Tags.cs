namespace Brotevo;

/// <summary>By these words the things of a level know each other.</summary>
public static class Tags
{
    public const string
        OBSTACLE_TAG = "Obstacle", GROUND_TAG = "Ground", PRECIPICE_TAG = "Precipice",
        NPC_TAG = "Npc", ENEMY_TAG = "Enemy", PLAYER_TAG = "Player", SOL_TAG = "SOL";
}
