namespace Kelmo.Games.ParesNaArca;

/// <summary>Fills the stalls, and joins two of a couple as soon as the way between them is free.</summary>
sealed class OD_UIController() : PairTable(LastPicture.Next, LastPicture.NobodySleeps())
{
    /// <summary>Some differ from each other, some only by her flower; a couple's place here is its id. The giraffe is too tall for a stall.</summary>
    public static readonly (Animal He, Animal She)[] Couples =
        [.. Animals.Couples.Where(couple => couple.He != Animals.BillyGoat && couple.He != Animals.Dove && couple.He != Animals.Giraffe)];

    const float Large = 1.06f;

    public required SceneObject grid;
    public required Bed bed;

    /// <summary>So many couples sleep already.</summary>
    public int indexCard;

    /// <summary>Couples whose way is shown to who hesitates: one side by side, and one that has to go round the others.</summary>
    const int Shown = 2;

    Floors floors = null!;
    SceneObject? shownWay;

    public bool IsNew => Level == 0 && indexCard < Shown;

    /// <summary>Everybody whose way to the other one is free; looked through anew each time.</summary>
    public IEnumerable<SceneObject> Free
    {
        get
        {
            foreach (SceneObject one in Left)
                if (PartnerOf(one) is Stall other && WayOf((Stall)one, other) is not null) yield return one;
        }
    }

    /// <summary>Also when couples went to bed before their turn.</summary>
    public override SceneObject? Next => First is null ? Free.FirstOrDefault() : base.Next;

    /// <summary>The couple's place in <see cref="Couples"/>.</summary>
    public static int CoupleOf(Animal animal) => Array.FindIndex(Couples, couple => couple.He == animal || couple.She == animal);

    /// <summary>A hand taps two, and one sees the way between them. It stays until two are joined.</summary>
    public PointingHand? ShowFirstWay()
    {
        shownWay?.Destroy();
        if (NextPair() is not var (one, other) || WayOf((Stall)one, (Stall)other) is not Way way) return null;
        shownWay = floors.ShowFreeWay((Stall)one, (Stall)other, way);
        return new PointingHand(Beside(one), Beside(other));
    }

    /// <summary>Its face has to be seen.</summary>
    static Vector2 Beside(SceneObject stall) => stall.WorldPosition + new Vector2(34, -24);

    protected override IEnumerable<SceneObject> Deal(int level)
    {
        Deck deck = Deck.All[level];
        foreach (SceneObject old in grid.Children.ToArray()) old.Destroy();
        grid.Add(floors = new Floors(deck.Width, Deck.Height, scale: Large));
        float left = 632 - Pictures.WidthOf(deck.Width) * Large;
        grid.Position = new Vector2((632 + left) / 2, -44);
        bed.Make(Couples[..deck.Couples], right: left - 12);
        indexCard = 0;
        var stalls = new List<Stall>();
        for (int row = 0; row < Deck.Height; row++)
            for (int column = 0; column < deck.Width; column++)
            {
                int id = deck.IdAt(column, row);
                bool isSecond = stalls.Any(stall => Card(stall).Id == id);
                stalls.Add(new Stall(id, isSecond ? Couples[id].She : Couples[id].He, new(column, Deck.Height - 1 - row), ClickCard));
            }
        foreach (Stall stall in stalls)
        {
            stall.Obstacles = [.. deck.ObstaclesOf(Card(stall).Id).Select(id => id == Card(stall).Id ? stall : stalls.First(other => Card(other).Id == id))];
            floors.Put(stall);
        }
        return stalls;
    }

    protected override IEnumerator<Wait> Join(SceneObject one, SceneObject other)
    {
        Stall first = (Stall)one, second = (Stall)other;
        Way? way = WayOf(first, second);
        shownWay?.Destroy();
        first.Open(true);
        second.Open(true);
        if (way is null)
        {
            floors.ShowWhoIsInTheWay(first, second);
            first.Open(false);
            second.Open(false);
            yield return Refuse(one, other);
            yield break;
        }
        Vector2 meeting = floors.DrawLine(way(floors.Between(first, second)), first, second);
        first.Leave();
        yield return second.Leave();
        indexCard++;
        bed.Take(Card(one).Id, from: meeting);
    }

    /// <summary>Noah's own order: the couple whose number is next. If it went to bed before its turn, he has nothing to say.</summary>
    protected override (SceneObject One, SceneObject Other)? NextPair() =>
        Left.FirstOrDefault(card => Card(card).Id == indexCard) is SceneObject one && PartnerOf(one) is SceneObject other ? (one, other) : null;

    Way? WayOf(Stall one, Stall other) => WayTable.Find(Level, Card(one).Id, indexCard, i => one.Obstacles[i].IsGone, i => one.Obstacles[i].IsThere);
}
