namespace Engine;

/// <summary>
/// Sets the children of its object in rows, in their order: <c>new SceneObject("Cards") { new Grid(4, 160, 200), cards }</c>.
/// It does so when a child comes, goes, is hidden or changes its number; in between they may be moved.
/// </summary>
/// <param name="columns">How many stand side by side; 1 makes a list, a large number one row.</param>
/// <param name="width">From the middle of one to the middle of the next.</param>
public sealed class Grid(int columns, float width, float height) : Component
{
    readonly List<SceneObject> placed = [];

    /// <summary>Children that stand where they want.</summary>
    public HashSet<SceneObject> Free { get; } = [];

    /// <summary>Sets them now, for who needs their places at once.</summary>
    public void Arrange()
    {
        placed.Clear();
        foreach (SceneObject child in Object.Children)
            if (Counts(child)) placed.Add(child);
        int wide = Math.Clamp(columns, 1, Math.Max(1, placed.Count)), rows = (placed.Count + wide - 1) / wide;
        Vector2 first = new Vector2(-(wide - 1) * width, (rows - 1) * height) / 2;
        for (int i = 0; i < placed.Count; i++) placed[i].Position = first + new Vector2(i % wide * width, -(i / wide) * height);
    }

    protected override void OnCreated() => Arrange();

    protected override void OnFirstFrame() => Arrange();

    protected override void OnAfterFrame()
    {
        int number = 0;
        bool isSame = true;
        foreach (SceneObject child in Object.Children)
            if (Counts(child)) isSame &= number < placed.Count && placed[number++] == child;
        if (!isSame || number != placed.Count) Arrange();
    }

    /// <summary>What is about to be removed leaves its cell at once.</summary>
    bool Counts(SceneObject child) => child.Active && !child.IsDoomed && !Free.Contains(child);
}
