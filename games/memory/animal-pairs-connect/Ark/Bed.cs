namespace Kelmo.Games.ParesNaArca;

/// <summary>The large bed beside the stalls: who has found each other sleeps there side by side, and snores.</summary>
sealed class Bed : SceneObject
{
    /// <summary>More than there ever are.</summary>
    const int Rows = 9;

    const float Left = -628, Edge = -250, Falls = 0.7f, BlanketWidth = 600;

    static readonly Template sparkle = Bursts.Stars();

    readonly SceneObject sleepers = new("Sleepers"), blanket = new Prop(Pictures.Blanket, name: "Blanket", order: Rows + 1),
        stead = new Prop(Pictures.Bedstead, name: "Bedstead");
    SceneObject[] couples = [];
    float middle, head;
    int perRow, count;

    public Bed() : base("Bed")
    {
        Add([stead, sleepers, blanket]);
        Add(new SoundWhile(Sounds.Effect("purr"), () => count > 0) { Volume = 0.35f, Pitch = () => 0.55f });
    }

    /// <summary>Nobody sleeps yet. Every couple is painted while it is still awake.</summary>
    /// <param name="right">So far there is room for it.</param>
    public void Make(IReadOnlyList<(Animal He, Animal She)> guests, float right)
    {
        foreach (SceneObject it in sleepers.Children.ToArray()) it.Destroy();
        float width = right - Left;
        (middle, perRow, count) = (Left + width / 2, width > 400 ? 3 : 2, 0);
        head = MathF.Min(112, width / perRow / 2.05f);
        foreach (SceneObject part in new[] { stead, blanket }) (part.Position, part.Scale) = (new Vector2(middle, -360), new Vector2(width / BlanketWidth, 1));
        couples = [.. guests.Select(couple => new SceneObject("Couple")
        {
            Sleeper(couple.He, -1), Sleeper(couple.She, 1),
            new SceneObject("Snore", at: (head * 0.4f, head * 0.4f)) { Particles.Sparkle(new(10, 4), 0.4f, Pictures.Snore) },
        })];
        foreach (SceneObject couple in couples) Scenes.PaintAhead(couple);
    }

    /// <summary>Two come from their stalls and fall asleep side by side, the first ones in front.</summary>
    public void Take(int id, Vector2 from)
    {
        int row = count / perRow, place = count++ % perRow;
        SceneObject couple = couples[id];
        couple.Position = from;
        couple.Order = Rows - row;
        sleepers.Add(couple);
        sparkle.Copy(at: from);
        couple.JumpTo(new Vector2(middle + (place - (perRow - 1) / 2f) * head * 2.02f, Edge + head * (0.42f + row * 0.7f)), 60, Falls, Ease.InQuad);
    }

    SceneObject Sleeper(Animal animal, int side) => new("Head", at: (side * head * 0.48f, 0)) { new HeadView(animal, head) { Sleeps = true }, new Sway(3, 3) };
}
