namespace Kelmo.Games.RiverCrossing;

/// <summary>Out of sight behind him: what comes here has been passed, and in the first level the next one may come.</summary>
public sealed class TRJ2_ObstacleDestroyer : Component, IContactListener
{
    public void OnContactBegin(Collider other)
    {
        if (other.Object.Find<TRJ2_ObstacleBehaviour>() is null) return;
        if (TRJ2_GameManager.instance.GetLevelIndex() == 0) TRJ2_LevelController.instance.CreateObstacle();
        other.Object.Destroy();
    }
}
