namespace Kelmo.Games.OJovemRico;

/// <summary>Sends people, Grumo and stalls up the lane, and knows who is met where.</summary>
public sealed class Street : Component
{
    /// <summary>Where people come from; no coin flies farther.</summary>
    public const float Farthest = 5;

    /// <summary>Stalls come from beyond it, and all go to a place behind the child.</summary>
    const float StallsFrom = 15, Nearest = -10, Start = 3.5f, End = -5;

    /// <summary>Seconds that the first one has already walked: he is large enough to be seen at once.</summary>
    const float HeadStart = 1.5f;

    const float RowEvery = 1.5f, FirstRows = 12, FirstEnemy = 5;

    /// <summary>Where each lane begins and ends.</summary>
    static readonly (float From, float To)[] lanes = [(0, 0), (-2, -5), (2, 5)];

    static readonly float[] rows = [-15, -10, 10, 15];

    /// <summary>One for each look.</summary>
    public required Template[] m_npc, m_object;

    public required Template m_enemy;

    /// <summary>The next one who comes is Grumo.</summary>
    public bool m_spawnEnemy;

    bool peopleCome;
    int m_npcRandom;
    float nextPerson, nextRow = RowEvery, nextEnemy;

    /// <summary>All whom a coin can meet.</summary>
    public IEnumerable<SceneObject> Walkers => Object.Children.Where(it => it.Tag != "");

    /// <summary>The height of the lane on which people walk.</summary>
    public static float GroundAt(float z) => Start + (z - Farthest) * (Start - End) / (Farthest - Nearest);

    /// <summary>Where somebody is tapped on the screen.</summary>
    public static Vector2 MiddleOf(SceneObject walker) => Depth.Place(walker.Get<ApproachBehavior>().Place + new Vector3(0, Depth.PersonHigh / 2, 0));

    /// <summary>People come from now on, and Grumo in a while.</summary>
    public void Open()
    {
        (peopleCome, nextEnemy, m_spawnEnemy) = (true, FirstEnemy, false);
        SpawnNext().BeThere(HeadStart);
    }

    /// <summary>Nobody new comes; who is here walks on.</summary>
    public void Close() => peopleCome = false;

    public void Clear()
    {
        Close();
        foreach (SceneObject walker in Walkers.ToArray()) walker.Destroy();
    }

    public SceneObject? WalkerAt(Vector3 point) => Walkers.FirstOrDefault(it => it.Alive() && it.Get<ApproachBehavior>().Holds(point));

    /// <summary>What a tap on the screen meets: somebody, or else the ground or the far end of the lane.</summary>
    public (SceneObject? Walker, float Z) Seen(Vector2 screen)
    {
        const float Step = 0.3f;
        for (float z = Depth.Eye.Z + 1; z < Farthest; z += Step)
        {
            Vector3 point = Depth.PointOnPlane(screen, z);
            if (WalkerAt(point) is SceneObject walker) return (walker, z);
            if (point.Y < GroundAt(z)) return (null, z);
        }
        return (null, Farthest);
    }

    /// <summary>The nearest who has no coin yet and isn't hidden behind somebody.</summary>
    /// <param name="late">Seconds until the coin flies.</param>
    public SceneObject? NextToGive(float late = 0) => Walkers
        .Where(it => it.Find<NPCBehavior>()?.m_canCollide == true && it.Get<ApproachBehavior>() is var way && way.Place.Z < Farthest - 2 && way.IsHereIn(late))
        .OrderByDescending(it => it.Order).FirstOrDefault(it => Seen(MiddleOf(it)).Walker == it);

    /// <summary>The market is there already.</summary>
    protected override void OnCreated()
    {
        for (float ago = RowEvery; ago < FirstRows; ago += RowEvery) SpawnRow(ago);
    }

    protected override void OnFrame()
    {
        if ((nextRow -= Time.Delta) <= 0)
        {
            nextRow += RowEvery;
            SpawnRow(0);
        }
        // One from the last level may still be here.
        if (nextEnemy > 0 && (nextEnemy -= Time.Delta) <= 0) m_spawnEnemy = !Walkers.Any(it => it.Tag == "Obstacle");
        if (peopleCome && (nextPerson -= Time.Delta) <= 0) SpawnNext();
    }

    ApproachBehavior SpawnNext()
    {
        nextPerson = Chance.Between(0.75f, 1.25f);
        return SpawnNPC();
    }

    /// <summary>Never in the lane of the one before.</summary>
    ApproachBehavior SpawnNPC()
    {
        Template template = m_spawnEnemy ? m_enemy : m_npc.GetRandomItem();
        m_spawnEnemy = false;
        m_npcRandom = (m_npcRandom + Chance.Whole(1, lanes.Length)) % lanes.Length;
        var (from, to) = lanes[m_npcRandom];
        ApproachBehavior next = template.Copy(Object).Get<ApproachBehavior>();
        next.Begin(new Vector3(from, Start, Farthest), new Vector3(to, End, Nearest));
        return next;
    }

    void SpawnRow(float secondsAgo)
    {
        foreach (float x in rows)
        {
            ApproachBehavior stall = m_object.GetRandomItem().Copy(Object).Get<ApproachBehavior>();
            stall.Begin(new Vector3(x, Lane.FootOfStalls(StallsFrom), StallsFrom), new Vector3(x, End, Nearest));
            if (secondsAgo > 0) stall.BeThere(secondsAgo);
        }
    }
}
