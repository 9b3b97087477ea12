namespace Kelmo.Games.MesaPosta;

/// <summary>
/// Two loaves lie far apart on two boards: a hand taps both, and they fly to where two loaves are missing. Then more and more comes,
/// nobody taps, Kiro can't hold the full shelf any longer, and all slides off: that costs a heart.
/// </summary>
sealed class PSP1_Tutorial
{
    const float Size = 1.5f, Joined = 1.2f, Across = 870, Down = 150, Close = 1.15f;

    /// <summary>So many things fill one board.</summary>
    const int Crowd = 8;

    readonly IReadOnlyList<Picture> things = PSP1_LevelSettings.All[0].Things;
    readonly Porter porter = new();
    readonly Supper table = new();
    readonly SceneObject shelf = new Prop(Pictures.LowShelf, Shelf.Middle), heart = new Prop(Why.Heart, at: (170, -140), scale: 1.15f), grid, full;
    readonly SceneObject[] shown, many;

    PSP1_Tutorial()
    {
        shown = [.. new[] { 2, 1, 0, 0, 1, 2 }.Select(thing => new SceneObject("Thing")
        {
            new PSP1_PieceInfo { pieceOrder = thing + 1 }, new Image(things[thing]),
        })];
        grid = new("Grid") { shown.Select((thing, i) => new SceneObject("Place", Shelf.Middle + PlaceOf(i, columns: 3), Size) { thing }) };
        many = [.. Enumerable.Range(0, 2 * Crowd).Select(i => new Prop(things[(i * 2 + i / Crowd) % things.Count], PlaceOf(i, Crowd), Close))];
        full = new("Full", Shelf.Middle) { new Prop(Pictures.LowShelf), many };
    }

    /// <param name="hidden">The game's own shelf, which would be seen behind the one that tips.</param>
    public static SceneObject Make(SceneObject hidden, Action begin)
    {
        hidden.Active = false;
        return new PSP1_Tutorial().All(() =>
        {
            hidden.Active = true;
            begin();
        });
    }

    PairLesson All(Action begin)
    {
        var behind = new SceneObject("Behind the things") { porter, shelf, full, table };
        var lesson = new PairLesson(Texts.Get("tutorial"), begin, grid, (shown[3], shown[2]), (shown[0], shown[5]))
        {
            Prepare = Prepare, Join = Serve, AtEnd = Overfill,
        };
        lesson.Add([behind, heart]);
        behind.Index = 0;
        return lesson;
    }

    /// <summary>In two rows.</summary>
    static Vector2 PlaceOf(int thing, int columns) => new((thing % columns - (columns - 1) / 2f) * Across / columns, (0.5f - thing / columns) * Down);

    void Prepare()
    {
        table.Expect(things);
        porter.Bears(0);
        (shelf.Active, grid.Active, full.Active, heart.Active, full.Angle) = (true, true, false, false, 0);
        foreach (SceneObject it in shown) (it.Active, it.Scale) = (true, Vector2.One);
    }

    IEnumerator<Wait> Serve(SceneObject one, SceneObject other)
    {
        grid.Add(Bond.Between(one, other, Joined));
        foreach (SceneObject it in new[] { one, other }) it.Mark(isRight: true, Shelf.Corner, Joined);
        yield return Wait.Seconds(Joined);
        table.Serve(one.Get<PSP1_PieceInfo>().pieceOrder, one.WorldPosition, other.WorldPosition);
        one.Active = other.Active = false;
        yield return Wait.Seconds(1);
    }

    IEnumerator<Wait> Overfill()
    {
        for (int i = 0; i < many.Length; i++) (many[i].Active, many[i].Position, many[i].Angle) = (false, PlaceOf(i, Crowd), 0);
        (shelf.Active, grid.Active, full.Active) = (false, false, true);
        for (int i = 0; i < many.Length; i++)
        {
            many[i].Active = true;
            many[i].PunchScale(new Vector2(0.2f), 0.2f);
            porter.Bears((i + 1f) / many.Length);
            yield return Wait.Seconds(0.14f);
        }
        yield return Wait.Seconds(0.4f);
        heart.Active = true;                                          // while one still sees that nothing more fits
        heart.PunchScale(new Vector2(0.3f), 0.4f);
        yield return Wait.Seconds(1.4f);
        Shelf.Tip(full, many);
        yield return Wait.Seconds(1);
    }
}
