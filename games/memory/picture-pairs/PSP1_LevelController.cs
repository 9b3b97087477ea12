namespace Kelmo.Games.MesaPosta;

/// <summary>Fills the shelf pair by pair, and judges what the child taps.</summary>
sealed class PSP1_LevelController : Component
{
    const float BeforeFirst = 1.5f, Every = 1.7f, Rise = 0.3f, Risen = 1.1f, Judging = 0.5f;

    /// <summary>So many pairs come before the child's first move, and no more.</summary>
    const int AtFirst = 5;

    /// <summary>While so many things lie there, nothing more comes in the first level, nor in one that was lost as long as all that is taken is right.</summary>
    const int Crowded = 24;

    readonly AudioClip rightPair = Sounds.Effect("right"), wrongPair = Sounds.Effect("knock"), picked = Sounds.Effect("pick-up"), comes = Sounds.Effect("drop");
    readonly Func<bool> isPlaying;
    readonly FirstMove move;
    readonly PairPicker pairs;

    /// <summary>The pairs that are still to come, and those that have: where they belong at the table.</summary>
    readonly List<int> orders = [], oldOrders = [];

    PSP1_LevelSettings level = null!;
    bool isServing;

    public PSP1_LevelController(Func<bool> isPlaying)
    {
        this.isPlaying = isPlaying;
        move = new FirstMove(isPlaying);
        pairs = new PairPicker
        {
            Lift = Lift, Suit = (one, other) => Shelf.OrderOf(one) == Shelf.OrderOf(other), OnPair = Serve, OnMiss = PutBack, Runs = isPlaying,
        };
        Shelf = new Shelf(pairs.Pick);
    }

    public Shelf Shelf { get; }

    public required Supper Table { get; init; }

    /// <summary>Something comes, and no place is free.</summary>
    public required Action OnFull { get; init; }

    /// <summary>Two equal things have gone to the table.</summary>
    public required Action OnServed { get; init; }

    /// <summary>Waits for its equal.</summary>
    public SceneObject? First => pairs.First;

    /// <summary>A tap counts now.</summary>
    public bool IsFree => pairs.IsFree;

    /// <summary>Two different things were taken for a pair.</summary>
    public bool HasErred { get; private set; }

    /// <summary>What a child taps now that knows how it goes: of two equal things the first, then the other. What is missing on the table comes before all else.</summary>
    public SceneObject? Next => First is SceneObject first
        ? Shelf.Cells.FirstOrDefault(cell => cell.Active && cell != first && Shelf.OrderOf(cell) == Shelf.OrderOf(first))
        : Pairs.Select(pair => pair.One).OrderByDescending(one => Table.Misses(Shelf.OrderOf(one))).FirstOrDefault();

    /// <summary>What is equal on the shelf, two of each kind.</summary>
    public IEnumerable<(SceneObject One, SceneObject Other)> Pairs =>
        from cell in Shelf.Cells
        where cell.Active
        group cell by Shelf.OrderOf(cell) into equal
        where equal.Count() > 1
        select (equal.First(), equal.ElementAt(1));

    /// <summary>An empty shelf, and the table as it is at the beginning.</summary>
    public void Prepare(PSP1_LevelSettings settings)
    {
        StopRoutines();
        isServing = HasErred = false;
        pairs.Clear();
        Shelf.Clear();
        Table.Expect(settings.Things);
        level = settings;
    }

    public void SetLevel()
    {
        orders.Clear();
        oldOrders.Clear();
        orders.AddRange(level.pieceOrder);
        Run(Fill());
    }

    protected override void OnCreated()
    {
        Object.Add(pairs);
        Object.Add(move);
    }

    /// <summary>First all pairs, then a single one of each pair, as long as somebody plays.</summary>
    IEnumerator<Wait> Fill()
    {
        for (float wait = BeforeFirst; orders.Count + oldOrders.Count > 0; wait = Every)
        {
            yield return Wait.Seconds(wait);
            if (oldOrders.Count >= AtFirst) yield return Wait.Until(() => move.IsMade);
            yield return Wait.Until(() => !Led.Now || (Led.Level > 0 && Led.HasLost && HasErred) || Shelf.Cells.Count(cell => cell.Active) < Crowded);
            yield return Wait.Until(() => !isServing);                // two equal things have been found: there will be room
            if (!isPlaying()) yield break;
            if (Shelf.IsFull)
            {
                OnFull();
                yield break;
            }
            if (orders.Count > 0) PlacePair();
            else Place(Take(oldOrders), FreeFrom(Chance.Whole(0, Shelf.Places)));
            comes.Play(0.4f);
        }
    }

    void PlacePair()
    {
        int order = Take(orders), first = FreeFrom(Chance.Whole(0, Shelf.Places));
        oldOrders.Add(order);
        Place(order, first);
        Place(order, FreeFrom(Chance.Whole(0, Shelf.Places)));
    }

    void Place(int order, int cell) => Shelf.Put(Shelf.Cells[cell], level.Things[order - 1], order);

    static int Take(List<int> from)
    {
        int index = Chance.Whole(0, from.Count), order = from[index];
        from.RemoveAt(index);
        return order;
    }

    /// <summary>This place, or the next one that holds nothing.</summary>
    int FreeFrom(int cell)
    {
        while (Shelf.Cells[cell].Active) cell = (cell + 1) % Shelf.Places;
        return cell;
    }

    /// <summary>The next tap counts at once.</summary>
    Wait? Lift(SceneObject cell)
    {
        picked.Play();
        cell.ToFront();
        cell.ScaleTo(Risen, Rise);
        return null;
    }

    IEnumerator<Wait> Serve(SceneObject one, SceneObject other)
    {
        isServing = true;
        yield return Wait.Seconds(Rise);
        Object.Add(Bond.Between(one, other, Judging));
        yield return Judge(one, other, isRight: true);
        Table.Serve(Shelf.OrderOf(one), one.WorldPosition, other.WorldPosition);
        Shelf.Free(one);
        Shelf.Free(other);
        isServing = false;
        OnServed();
    }

    /// <summary>A wrong pair costs nothing but the time.</summary>
    IEnumerator<Wait> PutBack(SceneObject one, SceneObject other)
    {
        yield return Wait.Seconds(Rise);
        HasErred = true;
        yield return Judge(one, other, isRight: false);
        one.Scale = other.Scale = Vector2.One;
    }

    Wait Judge(SceneObject one, SceneObject other, bool isRight)
    {
        (isRight ? rightPair : wrongPair).Play();
        foreach (SceneObject cell in new[] { one, other }) cell.Mark(isRight, Shelf.Corner, Judging);
        return Wait.Seconds(Judging);
    }
}
