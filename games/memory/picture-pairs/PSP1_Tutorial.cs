namespace Kelmo.Games.MesaPosta;

/// <summary>Two loaves among other things: a hand taps both, and they fly to where bread is missing.</summary>
static class PSP1_Tutorial
{
    const float Size = 1.55f;

    public static SceneObject Make(Action begin)
    {
        IReadOnlyList<Picture> things = PSP1_LevelSettings.All[0].Things;
        var grid = new SceneObject("Grid");
        var table = new Supper();
        SceneObject[] shown = [.. new[] { 0, 1, 2, 0, 2, 1 }.Select(thing => new SceneObject("Thing") { new PSP1_PieceInfo { pieceOrder = thing + 1 }, new Image(things[thing]) })];
        grid.Add(shown.Select((thing, i) => new SceneObject("Place", at: (Shelf.Middle.X + (i % 3 - 1) * 280, i < 3 ? 154 : 4), scale: Size) { thing }));
        SceneObject lesson = new PairLesson(Texts.Get("tutorial"), begin, grid, (shown[0], shown[3]), (shown[2], shown[4]))
        {
            Prepare = () =>
            {
                table.Expect(things);
                foreach (SceneObject it in shown) (it.Active, it.Scale) = (true, Vector2.One);
            },
            Join = Serve,
        };
        lesson.Add(table);
        table.Index = 0;
        return lesson;

        IEnumerator<Wait> Serve(SceneObject one, SceneObject other)
        {
            foreach (SceneObject it in new[] { one, other }) it.Mark(isRight: true, seconds: 0.6f);
            yield return Wait.Seconds(0.7f);
            table.Serve(one.Get<PSP1_PieceInfo>().pieceOrder, one.WorldPosition, other.WorldPosition);
            one.Active = other.Active = false;
            yield return Wait.Seconds(1);
        }
    }
}
