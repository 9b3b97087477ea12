namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>Samson sleeps above the loom, and his seven braids hang down over the edge of the bed: they go up and down as he breathes.</summary>
sealed class Sleeper : SceneObject
{
    const float Breath = 4.2f, Rises = 15, Apart = 38, Rests = 34;

    static readonly int[] braids = [1, 2, 0, 1, 2, 0, 1];

    readonly SceneObject head = new Prop(Pictures.SleepingHead, at: (-34, Rests), scale: 1.6f, name: "Samson"), hair = new("Braids");
    float time;

    public Sleeper(Place at, float scale = 1) : base("Sleeper", at, scale)
    {
        foreach (var (i, length) in braids.Index()) hair.Add(new SceneObject("Braid", at: ((i - 3) * Apart, -60), scale: 0.6f) { new Sway(0.9f, 3.1f), new Image(Pictures.Braids[length]) });
        Add([new Prop(Pictures.Bed, at: (0, -52)), hair, head]);
        Add(new EachFrame(Breathe));
    }

    /// <summary>He sleeps on.</summary>
    public void Stir() => head.ShakeAngle(6, 0.8f, vibrato: 4);

    void Breathe()
    {
        time = (time + Time.Delta) % Breath;
        float up = MathF.Sin(time / Breath * MathF.Tau);
        hair.Y = up * Rises;
        head.Y = Rests + up * 4;
    }
}
