namespace Kelmo.Games.NascimentoDeMoises1;

/// <summary>Rides along before Miriam, out of sight, and lets animals come into her way as long as she runs along the river.</summary>
public sealed class NM_Spawner(NM_PlayerMovement player, SceneObject along, params Template[] enemys) : Component
{
    /// <summary>The one that comes seldom, and after which there is a rest.</summary>
    const int Rare = 4;

    const float AfterRare = 4, AfterFirst = 2, Closest = 4, Apart = 5, Ahead = 13.5f;

    public float spawnRateMin = 1.2f, spawnRateMax = 1.7f;

    public SceneObject? currentEnemy, previousEnemy;

    public int previousNumber;

    protected override void OnFirstFrame() => Run(Spawn());

    protected override void OnFrame() => Object.X = player.Object.X + Ahead;

    IEnumerator<Wait> Spawn()
    {
        while (true)
        {
            yield return Wait.Seconds(previousNumber switch { Rare => AfterRare, 0 => AfterFirst, _ => Chance.Between(spawnRateMin, spawnRateMax) });
            if (player.Pace > 0) Come();
        }
    }

    void Come()
    {
        int index = Chance.Whole(0, enemys.Length);
        if (index == Rare) index = Chance.Whole(1, enemys.Length);
        (previousEnemy, previousNumber) = (currentEnemy, index);
        currentEnemy = enemys[index].Copy(along, Object.WorldPosition);
        if (index != Rare && previousEnemy.Alive() && currentEnemy.X - previousEnemy.X < Closest) currentEnemy.X = previousEnemy.X + Apart;
    }
}
