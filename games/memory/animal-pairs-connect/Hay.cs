namespace Kelmo.Games.ParesNaArca;

/// <summary>Soft hay below all floors: who has found each other sleeps there, and snores.</summary>
sealed class Hay : SceneObject
{
    const float Head = 72, Behind = 26, Ground = -308, Falls = 0.7f, Width = 900;

    static readonly Template sparkle = Bursts.Stars();

    readonly SceneObject back = new("Back"), front = new("Front");
    int beds = 1, asleep;

    public Hay() : base("Hay")
    {
        Add([back, front, new Prop(Pictures.Hay, at: (0, -372))]);
        Add(new SoundWhile(Sounds.Effect("purr"), () => asleep > 0) { Volume = 0.35f, Pitch = () => 0.55f });
    }

    /// <summary>Nobody sleeps yet, and there are so many beds.</summary>
    public void Make(int couples)
    {
        (beds, asleep) = (couples, 0);
        foreach (SceneObject it in back.Children.Concat(front.Children).ToArray()) it.Destroy();
    }

    /// <summary>Two come from their stalls and fall asleep side by side.</summary>
    public void Take((Animal He, Animal She) couple, Vector2 from)
    {
        bool isBehind = asleep % 2 == 1;
        float x = ((asleep++ + 0.5f) / beds - 0.5f) * Width;
        var pair = new SceneObject("Couple", at: (from.X, from.Y), scale: Math.Clamp(10f / beds, 1, 1.7f)) { Sleeper(couple.He, -1), Sleeper(couple.She, 1), new SceneObject("Snore", at: (34, 30)) { Particles.Sparkle(new(10, 4), 0.5f, Pictures.Snore) } };
        (isBehind ? back : front).Add(pair);
        sparkle.Copy(at: from);
        pair.JumpTo(new Vector2(x, Ground + (isBehind ? Behind : 0)), 60, Falls, Ease.InQuad);
    }

    static SceneObject Sleeper(Animal animal, int side) => new("Head", at: (side * Head * 0.42f, 0)) { new HeadView(animal, Head) { Sleeps = true }, new Sway(3, 3) };
}
