namespace Kelmo.Games.TorreDeBabel1;

/// <summary>What is to be done, without words: two bricks fill the gap in a row, the whole row flies to the tower, and it is a floor higher.</summary>
sealed class Lesson : SceneObject
{
    const float Small = 0.64f, Step = Pictures.Stone * Small, Left = -232, Lowest = -106, Floors = 5;
    const int Columns = 7;

    static readonly int[] gap = [3, 4], above = [0, 1, 5, 6];

    static readonly Picture
        wall = Pen.Draw(pen => pen.Fill(Shape.Box(-8 - Step / 2, -290, Columns * Step + 16, 290 + Step / 2 + 4, 8), Mix(Linen, Milk, 0.5f), 5)),
        /// <summary>It is the whole row that counts.</summary>
        frame = Pen.Draw(pen => pen.Stroke(Shape.Box(-6 - Step / 2, -6 - Step / 2, Columns * Step + 12, Step + 12, 10), Sun, 8)),
        glow = Pen.Draw(pen => pen.Mark(Shape.Box(-Step / 2, -Step / 2, Columns * Step, Step, 8), Clear(Milk, 0.75f)));

    readonly SceneObject[] row = [.. Enumerable.Range(0, Columns).Select(x => Brick(x, 0, gap.Contains(x) ? 1 : x < 3 ? 3 : 2))], rest = [.. above.Select(x => Brick(x, 1, x < 3 ? 4 : 5))];
    readonly SceneObject light = new Prop(glow, at: (Left, Lowest)), tower;
    readonly Image built = new(Pictures.Towers[(int)Floors].Built) { From = FillFrom.Bottom };

    public Lesson() : base("Lesson")
    {
        tower = new SceneObject("Tower", at: (172, -128), scale: 0.5f) { new Prop(Pictures.Towers[(int)Floors].Plan), new SceneObject("Built") { built } };
        Add(new SceneWindow(540, 300, new Prop(Scenery.Desert, at: (0, 40), scale: 0.6f), new Prop(wall, at: (Left, Lowest)), tower, new SceneObject("Rest") { rest }, new SceneObject("Row") { row }, new Prop(frame, at: (Left, Lowest)), light));
        Add(new Retold(Tell));
    }

    IEnumerator<Wait> Tell()
    {
        while (true)
        {
            for (int x = 0; x < Columns; x++) (row[x].Position, row[x].Scale, row[x].Alpha) = (PlaceOf(x, gap.Contains(x) ? 5 : 0), new Vector2(Small), 1);
            for (int i = 0; i < rest.Length; i++) rest[i].Position = PlaceOf(above[i], 1);
            (light.Alpha, built.Fill) = (0, 2 / Floors);
            yield return Wait.Seconds(0.8f);
            foreach (int x in gap) row[x].SlideTo(PlaceOf(x, 0), 0.8f, Ease.InQuad);
            yield return Wait.Seconds(0.8f);
            light.Alpha = 1;
            light.FadeTo(0, 0.5f);
            foreach (SceneObject brick in row) brick.PunchScale(new Vector2(0.12f), 0.5f);
            yield return Wait.Seconds(0.9f);
            for (int x = 0; x < Columns; x++)
            {
                row[x].SlideTo(tower.Position + new Vector2((x - 3) * 11, 2.5f / Floors * Pictures.TowerHeight * tower.Scale.Y), 0.7f, Ease.InOutQuad);
                row[x].ScaleTo(Small * 0.35f, 0.7f);
            }
            yield return Wait.Seconds(0.75f);
            foreach (SceneObject brick in row) brick.Alpha = 0;
            built.Fill = 3 / Floors;
            tower.PunchScale(new Vector2(0.05f), 0.4f);
            for (int i = 0; i < rest.Length; i++) rest[i].SlideTo(PlaceOf(above[i], 0), 0.35f, Ease.OutBounce);
            yield return Wait.Seconds(1.8f);
        }
    }

    static Vector2 PlaceOf(int x, int y) => new(Left + x * Step, Lowest + y * Step);

    static SceneObject Brick(int x, int y, int look) => new Prop(Pictures.Stones[look], PlaceOf(x, y), Small);
}
