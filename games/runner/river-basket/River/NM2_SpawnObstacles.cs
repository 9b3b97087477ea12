namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>Puts things into the river ahead of the basket: animals, leaves and driftwood, sandbanks now and then, rarely a lotus.</summary>
public sealed class NM2_SpawnObstacles : Oncoming
{
    const int LotusOneIn = 15, GentleInARow = 2, GentleAtMost = 8;
    const float AfterSandbank = 5;

    /// <summary>The last two are sandbanks, of the right and of the left bank.</summary>
    public required List<Template> obstacles;

    /// <summary>
    /// Those of them that hurt nobody. One of them is the first, and then there is never a third one in a row. They come only among
    /// the first ordinary things: with them on the whole way, who doesn't look would arrive too.
    /// </summary>
    public required Template[] Gentle { get; init; }

    /// <summary>Across the river; the last two are the places of the sandbanks.</summary>
    public required List<SceneObject> spawners;

    public required Template life;

    /// <summary>Seconds between two turns.</summary>
    public float spawnTime = 3.5f;

    /// <summary>After so many ordinary things a sandbank is due.</summary>
    public int largeTerrainMin = 6;

    int largeTerrainCount;
    int spawnCounts;

    int ordinary, gentleInARow;
    bool left;

    public NM2_SpawnObstacles() => Runs = () => NM2_GameManager.instance.isPlaying && NM2_UIController.instance.Move.IsMade;

    protected override float Pause => spawnTime;

    protected override void Come()
    {
        if (largeTerrainCount > largeTerrainMin)
        {
            PutSandbankInTurn();
            spawnCounts++;
            Hold(AfterSandbank - spawnTime);
            return;
        }
        if (NM2_MoisesManager.instance.canMove && PutSomething()) Hold(AfterSandbank - spawnTime);
        spawnCounts++;
        GrowHarder();
    }

    void PutSandbankInTurn()
    {
        largeTerrainCount = 0;
        if (!NM2_MoisesManager.instance.canMove) return;
        left = !left;
        PutSandbank(left ? 1 : 2);
    }

    /// <returns>Whether it was a sandbank.</returns>
    bool PutSomething()
    {
        int lotus = Chance.Whole(0, LotusOneIn), place = Chance.Whole(0, spawners.Count), obstacle = Chance.Whole(0, obstacles.Count);
        if (lotus == 0)
        {
            Put(life, spawners[place]);
            return false;
        }
        int fromLast = spawners.Count - place;
        if (largeTerrainCount >= 3 && fromLast <= 2 && fromLast == obstacles.Count - obstacle)
        {
            PutSandbank(fromLast);
            largeTerrainCount = 0;
            return true;
        }
        Put(DrawOrdinary(), spawners[place]).Order = -1;
        largeTerrainCount++;
        return false;
    }

    Template DrawOrdinary()
    {
        Template drawn;
        do drawn = obstacles[Chance.Whole(0, obstacles.Count - 2)];
        while (Gentle.Contains(drawn) ? gentleInARow == GentleInARow || ordinary >= GentleAtMost : ordinary == 0);
        ordinary++;
        gentleInARow = Gentle.Contains(drawn) ? gentleInARow + 1 : 0;
        return drawn;
    }

    void PutSandbank(int fromLast) => Put(obstacles[^fromLast], spawners[^fromLast]).Order = -2;

    SceneObject Put(Template what, SceneObject where)
    {
        SceneObject copy = what.Copy(Along);
        copy.WorldPosition = where.WorldPosition;
        return copy;
    }

    void GrowHarder()
    {
        if (spawnCounts == 30)
        {
            spawnTime = 2;
            largeTerrainMin -= 2;
        }
        if (spawnCounts == 50) spawnTime = 1.1f;
    }
}
