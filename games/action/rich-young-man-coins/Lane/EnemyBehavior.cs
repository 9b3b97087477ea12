namespace Kelmo.Games.OJovemRico;

/// <summary>Grumo with his sack. A coin that meets him is gone, and as soon as he is gone himself he comes again.</summary>
public sealed class EnemyBehavior : Component
{
    const float Gloats = 0.9f;

    public required SceneObject Sneaks { get; init; }

    public required SceneObject Grabs { get; init; }

    public void Coin()
    {
        (Sneaks.Active, Grabs.Active) = (false, true);
        Grabs.PunchScale(new Vector2(0.3f), 0.4f);
        Object.CancelCalls(Sneak);
        Object.Later(Gloats, Sneak);
    }

    protected override void OnDestroyed() => GameController.Found?.Street.m_spawnEnemy = true;

    void Sneak() => (Sneaks.Active, Grabs.Active) = (true, false);
}
