namespace Kelmo.Games.ParesNaArca;

/// <summary>Soft hay below all floors: who has found each other sleeps there under one blanket, and snores.</summary>
sealed class Hay : SceneObject
{
    const float Head = 72, Behind = 26, Ground = -282, Falls = 0.7f, Width = 900;

    static readonly Template sparkle = Bursts.Stars();

    readonly SceneObject back = new("Back"), front = new("Front");
    SceneObject[] couples = [];

    public Hay() : base("Hay")
    {
        Add([back, front, new Prop(Pictures.Hay, at: (0, -372))]);
        Add(new SoundWhile(Sounds.Effect("purr"), () => back.Children.Count + front.Children.Count > 0) { Volume = 0.35f, Pitch = () => 0.55f });
    }

    /// <summary>Nobody sleeps yet. Each couple has its own bed, and is painted while it is still awake.</summary>
    public void Make(IReadOnlyList<(Animal He, Animal She)> guests)
    {
        foreach (SceneObject it in back.Children.Concat(front.Children).ToArray()) it.Destroy();
        couples = [.. guests.Select(couple => new SceneObject("Couple", scale: Math.Clamp(10f / guests.Count, 1, 1.7f))
        {
            Sleeper(couple.He, -1), Sleeper(couple.She, 1), new Prop(Pictures.Blankets[OD_UIController.CoupleOf(couple.He)], at: (0, -8), name: "Blanket"),
            new SceneObject("Snore", at: (34, 30)) { Particles.Sparkle(new(10, 4), 0.5f, Pictures.Snore) },
        })];
        foreach (SceneObject couple in couples) Scenes.PaintAhead(couple);
    }

    /// <summary>Two come from their stalls and fall asleep side by side.</summary>
    public void Take(int id, Vector2 from)
    {
        bool isBehind = id % 2 == 1 && couples.Length > 2;               // two have room side by side
        SceneObject couple = couples[id];
        couple.Position = from;
        (isBehind ? back : front).Add(couple);
        sparkle.Copy(at: from);
        couple.JumpTo(new Vector2(((id + 0.5f) / couples.Length - 0.5f) * Width, Ground + (couple.Scale.Y - 1) * Head / 3 + (isBehind ? Behind : 0)), 60, Falls, Ease.InQuad);
    }

    static SceneObject Sleeper(Animal animal, int side) => new("Head", at: (side * Head * 0.42f, 0)) { new HeadView(animal, Head) { Sleeps = true }, new Sway(3, 3) };
}
