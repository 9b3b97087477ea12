namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>The hill full of people up to the sky, with Jesus on top. Row by row it begins to eat.</summary>
sealed class Hill : SceneObject
{
    readonly List<HillRow>[] rows = [.. HillRow.All.Select(_ => new List<HillRow>())];

    /// <param name="passes">Told of each row, to let it glide past; the nearest is 0.</param>
    public Hill(Action<SceneObject, int>? passes = null, bool hasJesus = true) : base("Hill", order: -20)
    {
        Add(new Prop(Pictures.Evening));
        if (hasJesus) Add(new Person(Cast.Jesus, at: (0, 322), scale: 0.62f, Gesture.Welcome, name: "Jesus"));
        for (int i = rows.Length - 1; i >= 0; i--)
        {
            float width = HillRow.Width(i);
            var row = new SceneObject($"Row {i}", at: (0, HillRow.All[i].Y)) { new EndlessRow(width) };
            for (int side = 0; side < 2; side++)
            {
                var people = new HillRow(i);
                rows[i].Add(people);
                row.Add(new SceneObject("People", at: (side * width, 0)) { people });
            }
            passes?.Invoke(row, i);
            Add(row);
        }
    }

    /// <summary>From 0 to 1: so much of the hill has something to eat.</summary>
    public void Feed(float part)
    {
        for (int i = 0; i < rows.Length; i++)
            if (part >= (i + 1f) / rows.Length - 0.001f)
                foreach (HillRow row in rows[i]) row.IsFed = true;
    }
}
