namespace Kelmo.Games.JardimDeSalomao;

/// <summary>Three bees fly about the garden, and look in wherever something is in flower. They rest outside, where nobody has to tap.</summary>
sealed class Bees : SceneObject
{
    const float Flies = 1.3f, Rests = 3.4f;

    static readonly Vector2[] homes = [new(-346, -290), new(70, -338), new(-346, 250)];

    readonly Func<IReadOnlyList<SS1_Quad>> beds;
    int visits;

    public Bees(Func<IReadOnlyList<SS1_Quad>> beds, Place at) : base("Bees", at)
    {
        this.beds = beds;
        foreach (var (i, home) in homes.Index())
        {
            SceneObject bee = new("Bee", home, scale: 0.62f) { new AnimalView(Animals.Bee) };
            Add(bee);
            Add(new WhenShown(() => bee.Every(Flies + Rests + i * 0.5f, () => Visit(bee, i), first: 1 + i)));
        }
    }

    /// <summary>Each time another one, and home again.</summary>
    void Visit(SceneObject bee, int number)
    {
        SS1_Quad[] flowers = [.. beds().Where(bed => bed.colorInfo != "0")];
        visits++;
        if (flowers.Length == 0) return;
        bee.SlideTo(ToOwn(flowers[(visits * 7 + number * 3) % flowers.Length].Object.WorldPosition) + new Vector2(0, 22), Flies, Ease.InOutSine)
            .Then(() => bee.SlideTo(homes[number], Flies, Ease.InOutSine));
    }
}
