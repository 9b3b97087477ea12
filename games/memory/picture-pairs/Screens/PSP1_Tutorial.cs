namespace Kelmo.Games.MesaPosta;

/// <summary>
/// Two loaves lie far apart among other things: a hand taps both, and they fly to where two loaves are missing. Then more and more
/// comes, nobody taps, Kiro can't hold the full shelf any longer, and all slides off: that costs a heart.
/// </summary>
static class PSP1_Tutorial
{
    const float Size = 1.5f, Joined = 1.2f, Across = 290, Down = 150, Close = 1.15f;

    /// <summary>So many things fill one board.</summary>
    const int Crowd = 8;

    /// <param name="hidden">The game's own shelf, which would be seen behind the one that tips.</param>
    public static SceneObject Make(SceneObject hidden, Action begin)
    {
        hidden.Active = false;
        IReadOnlyList<Picture> things = PSP1_LevelSettings.All[0].Things;
        var grid = new SceneObject("Grid");
        var table = new Supper();
        SceneObject[] shown = [.. new[] { 0, 1, 2, 2, 1, 0 }.Select(thing => new SceneObject("Thing") { new PSP1_PieceInfo { pieceOrder = thing + 1 }, new Image(things[thing]) })];
        grid.Add(shown.Select((thing, i) => new SceneObject("Place", at: Shelf.Middle + new Vector2((i % 3 - 1) * Across, (0.5f - i / 3) * Down), scale: Size) { thing }));
        var shelf = new Prop(Pictures.LowShelf, Shelf.Middle);
        var porter = new Porter();
        SceneObject[] many = [.. Enumerable.Range(0, 2 * Crowd).Select(i => new Prop(things[(i * 2 + i / Crowd) % things.Count], at: ((i % Crowd - (Crowd - 1) / 2f) * Across * 3 / Crowd, (0.5f - i / Crowd) * Down), scale: Close))];
        Vector2[] places = [.. many.Select(it => it.Position)];
        SceneObject full = new("Full", Shelf.Middle) { new Prop(Pictures.LowShelf), many }, heart = new Prop(Why.Heart, Shelf.Middle, scale: 1.7f);
        SceneObject lesson = new PairLesson(Texts.Get("tutorial"), Begin, grid, (shown[0], shown[5]), (shown[3], shown[2]))
        {
            Prepare = () =>
            {
                table.Expect(things);
                porter.Bears(0);
                (shelf.Active, grid.Active, full.Active, heart.Active, full.Angle) = (true, true, false, false, 0);
                foreach (SceneObject it in shown) (it.Active, it.Scale) = (true, Vector2.One);
            },
            Join = Serve,
            AtEnd = Overfill,
        };
        lesson.Add([porter, shelf, full, table, heart]);
        (table.Index, full.Index, shelf.Index, porter.Index) = (0, 0, 0, 0);
        return lesson;

        void Begin()
        {
            hidden.Active = true;
            begin();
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
            for (int i = 0; i < many.Length; i++) (many[i].Active, many[i].Position, many[i].Angle) = (false, places[i], 0);
            (shelf.Active, grid.Active, full.Active) = (false, false, true);
            for (int i = 0; i < many.Length; i++)
            {
                many[i].Active = true;
                many[i].PunchScale(new Vector2(0.2f), 0.2f);
                porter.Bears((i + 1f) / many.Length);
                yield return Wait.Seconds(0.14f);
            }
            yield return Wait.Seconds(0.4f);
            heart.Active = true;                                      // while one still sees that nothing more fits
            heart.PunchScale(new Vector2(0.3f), 0.4f);
            yield return Wait.Seconds(1.4f);
            Shelf.Tip(full, many);
            yield return Wait.Seconds(1);
        }
    }
}
