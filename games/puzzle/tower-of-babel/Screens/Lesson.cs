/*
 * Plays a lesson without words in a small window, in rounds of 5 seconds. The stones of row are
 * kept and put back at the start of each round, while rows holds the storey that takes their place
 * and is made anew.
 */
namespace Kelmo.Games.TorreDeBabel1;

/// <summary>What is to be done, without words: two bricks fill the gap in a row, and the whole row is a storey into which people move.</summary>
sealed class Lesson : SceneObject
{
    const float Small = 1.1f, Step = Pictures.Stone * Small, Lowest = -34;

    static readonly int[] gap = [3, 4];

    readonly SceneObject[] row = [.. Enumerable.Range(0, Pictures.Columns).Select(x =>
        new Prop(Pictures.Stones[gap.Contains(x) ? 1 : x < 3 ? 3 : 2], PlaceOf(x, 0), Small))];
    readonly SceneObject rows = new("Rows");

    public Lesson() : base("Lesson")
    {
        Add(new SceneWindow(540, 300,
            new Prop(Scenery.Desert, at: (0, 40), scale: 0.6f),
            new Storey(0, lit: true, Small) { Position = PlaceOf(3, -1) },
            new SceneObject("Row") { row }, rows));
        Add(new Retold(Tell));
    }

    IEnumerator<Wait> Tell()
    {
        while (true)
        {
            // ToArray copies the list first, so that destroying a storey can't disturb the loop
            // over Children.
            foreach (SceneObject old in rows.Children.ToArray()) old.Destroy();
            for (int x = 0; x < row.Length; x++) (row[x].Position, row[x].Alpha) = (PlaceOf(x, gap.Contains(x) ? 3 : 0), 1);
            yield return Wait.Seconds(0.8f);
            foreach (int x in gap) row[x].SlideTo(PlaceOf(x, 0), 0.8f, Ease.InQuad);
            // Outlasts the slide of 0.8 seconds, so both bricks have landed before the row jumps.
            yield return Wait.Seconds(0.9f);
            foreach (SceneObject brick in row) brick.PunchScale(new Vector2(0.12f), 0.5f);
            yield return Wait.Seconds(0.5f);
            // Hidden, not destroyed, because the next round uses the same stones again.
            foreach (SceneObject brick in row) brick.Alpha = 0;
            rows.Add(new Storey(1, lit: false, Small) { Position = PlaceOf(3, 0) });
            yield return Wait.Seconds(2.8f);
        }
    }

    /// <summary>
    /// Column 3 is at x 0, so column 0 lies at -204.6; row -1 is the lit storey underneath.
    /// </summary>
    static Vector2 PlaceOf(int x, int y) => new((x - 3) * Step, Lowest + y * Step);
}
