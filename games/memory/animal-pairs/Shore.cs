namespace Kelmo.Games.ParesDeAnimais;

/// <summary>The edge of the water: a hollow in the sand waits for each couple, and who has come drinks there, over its mirror image.</summary>
sealed class Shore : SceneObject
{
    /// <summary>Where the feet stand, and how wide the row is.</summary>
    public const float Ground = -260, Width = 1130;

    const float Walk = 1.2f, Behind = 36;

    /// <summary>More couples stand in two rows.</summary>
    const int InOneRow = 4;

    static readonly Template sparkle = Bursts.Stars();

    readonly SceneObject hollows = new("Hollows"), back = new("Back"), front = new("Front");
    Drinkers[] expected = [];

    public Shore() : base("Shore") => Add([hollows, back, front]);

    /// <summary>Nobody is there yet. Each couple has its own place, and is painted while the child still looks for it.</summary>
    public void Expect(IReadOnlyList<(Animal, Animal)> couples)
    {
        foreach (SceneObject it in Children.SelectMany(row => row.Children).ToArray()) it.Destroy();
        bool inTwoRows = couples.Count > InOneRow;
        float room = Width / couples.Count, wide = room * (inTwoRows ? 1.7f : 1.12f);
        float step = (Width - wide) / (couples.Count - 1);           // nobody is cut off at the edges
        hollows.Add(couples.Select((_, i) => new Prop(Pictures.Hollow, at: (XOf(i), Ground), scale: MathF.Min(1, 5f / couples.Count), name: "Hollow")));
        expected = [.. couples.Select((couple, i) => inTwoRows && i % 2 == 1
            ? new Drinkers(couple, wide, height: 108, drinks: false)
            : new Drinkers(couple, wide, height: 146))];
        foreach (Drinkers couple in expected) Scenes.PaintAhead(couple);

        float XOf(int place) => (place + 0.5f - couples.Count / 2f) * step;
    }

    /// <summary>Two have found each other and walk down to their place.</summary>
    public void Welcome(int id, Vector2 from)
    {
        SceneObject hollow = hollows.Children[id];
        Drinkers couple = expected[id];
        couple.Position = from;
        (couple.Drinks ? front : back).Add(couple);
        sparkle.Copy(at: from);
        couple.MoveTo(hollow.Position + new Vector2(0, couple.Drinks ? 0 : Behind), Walk, Ease.InOutSine).Then(() =>
        {
            hollow.Alpha = 0;
            couple.Arrive();
        });
    }
}
