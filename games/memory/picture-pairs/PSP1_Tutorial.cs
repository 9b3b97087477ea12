/*
 * Builds the lesson of the game from the first level's own things and a Supper table. Make lays
 * out six things and hands two pairs of them to a PairLesson, together with Prepare, which sets
 * everything back, and Serve, which plays what follows when a pair is joined.
 */
namespace Kelmo.Games.MesaPosta;

/// <summary>Two loaves lie far apart among other things: a hand taps both, and they fly to where bread is missing.</summary>
static class PSP1_Tutorial
{
    const float Size = 1.5f, Joined = 1.2f, Across = 290, Down = 150;

    public static SceneObject Make(Action begin)
    {
        IReadOnlyList<Picture> things = PSP1_LevelSettings.All[0].Things;
        var grid = new SceneObject("Grid");
        var table = new Supper();
        // The orders are 1, 2, 3, 3, 2, 1 in two rows of three, so the pairs 0 and 5, and 3 and 2,
        // lie in opposite corners. The first level needs at least three things for this.
        SceneObject[] shown = [.. new[] { 0, 1, 2, 2, 1, 0 }.Select(thing => new SceneObject("Thing") { new PSP1_PieceInfo { pieceOrder = thing + 1 }, new Image(things[thing]) })];
        grid.Add(shown.Select((thing, i) => new SceneObject("Place", at: Shelf.Middle + new Vector2((i % 3 - 1) * Across, (0.5f - i / 3) * Down), scale: Size) { thing }));
        SceneObject lesson = new PairLesson(Texts.Get("tutorial"), begin, grid, (shown[0], shown[5]), (shown[3], shown[2]))
        {
            Prepare = () =>
            {
                // Expect makes the places on the table, all of them empty. Serve needs them, and
                // hides the things that are made active again here.
                table.Expect(things);
                foreach (SceneObject it in shown) (it.Active, it.Scale) = (true, Vector2.One);
            },
            Join = Serve,
        };
        var shelf = new Prop(Pictures.LowShelf, Shelf.Middle);
        lesson.Add([shelf, table]);
        (table.Index, shelf.Index) = (0, 0);
        return lesson;

        IEnumerator<Wait> Serve(SceneObject one, SceneObject other)
        {
            grid.Add(Bond.Between(one, other, Joined));
            foreach (SceneObject it in new[] { one, other }) it.Mark(isRight: true, Shelf.Corner, Joined);
            yield return Wait.Seconds(Joined);
            // The positions are read while the things still lie there. The flight of 0.45 seconds
            // and the bounce of 0.4 fit into the second that follows.
            table.Serve(one.Get<PSP1_PieceInfo>().pieceOrder, one.WorldPosition, other.WorldPosition);
            one.Active = other.Active = false;
            yield return Wait.Seconds(1);
        }
    }
}
