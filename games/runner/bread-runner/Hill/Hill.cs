namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>The hill full of people up to the sky, with Jesus on top. Row by row it begins to eat.</summary>
sealed class Hill : SceneObject
{
    readonly List<HillRow>[] rows = [.. HillRow.All.Select(_ => new List<HillRow>())];
    readonly List<Terrace>[] terraces = [.. HillRow.All.Select(_ => new List<Terrace>())];

    /// <param name="passes">Told of each row, to let it glide past; the nearest is 0.</param>
    public Hill(Action<SceneObject, int>? passes = null, bool hasJesus = true, params Meal[] meals) : base("Hill", order: -20)
    {
        Add(new Prop(Pictures.Day));
        if (hasJesus) Add(new Person(Cast.Jesus, at: (0, 284), scale: 0.84f, Gesture.Welcome, name: "Jesus"));
        for (int i = rows.Length - 1; i >= 0; i--)
        {
            float width = HillRow.Width(i);
            SceneObject Row(string name) => new($"{name} {i}", at: (0, HillRow.All[i].Y)) { new EndlessRow(width) };
            SceneObject meadow = Row("Meadow"), seated = Row("Row");  // in front of the whole meadow: some lean over the end of their stretch
            for (int side = 0; side < 2; side++)
            {
                var people = new HillRow(i, meals);
                rows[i].Add(people);
                var terrace = new Terrace(i, isLit: meals[0] != Meal.Awaited);
                terraces[i].Add(terrace);
                meadow.Add(new SceneObject("Stretch", at: (side * width, 0)) { terrace });
                seated.Add(new SceneObject("Stretch", at: (side * width, 0)) { new SceneObject("People") { people } });
            }
            foreach (SceneObject row in new[] { meadow, seated })
            {
                passes?.Invoke(row, i);
                Add(row);
            }
        }
    }

    public static int Rows => HillRow.All.Length;

    /// <summary>From 0 to 1: so much of the hill has something to eat. The first row begins with the first bread.</summary>
    public void Feed(float part)
    {
        for (int i = 0; i < MathF.Ceiling(part * Rows); i++) Show(i, Meal.Eaten);
    }

    /// <summary>A whole row, with a hop of joy.</summary>
    public void Show(int number, Meal meal)
    {
        foreach (Terrace terrace in terraces[number]) terrace.LightUp();
        foreach (HillRow row in rows[number])
        {
            if (row.Meal == meal) continue;
            row.Meal = meal;
            row.Object.JumpTo(row.Object.WorldPosition, 26 * HillRow.All[number].Scale, 0.4f);
        }
    }
}
