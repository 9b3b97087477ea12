namespace Kelmo.Games.ACuraDoCegoBartimeu2;

/// <summary>People on the road. One sees nothing of them but their feet and the hems of their robes.</summary>
sealed class Crowd : SceneObject
{
    const float Edge = 780, Speed = 95, Stride = 120, Lift = 26;

    public Crowd() : base("Crowd", at: (0, 84))
    {
        SKColor[] robes = [Coral, Lake, Sun, Lilac, Olive];
        for (int i = 0; i < robes.Length; i++) Add(Walker(robes[i], (i - 2) * 2 * Edge / robes.Length + i % 2 * 50));
    }

    static SceneObject Walker(SKColor robe, float x)
    {
        Prop far = new(Pictures.Foot), near = new(Pictures.Foot), hem = new(Pictures.Hem(robe));
        var walker = new SceneObject("Walker", at: (x, 0)) { far, hem, near };
        walker.Add(new EachFrame(() =>
        {
            walker.X += Speed * Time.Delta;
            if (walker.X > Edge) walker.X -= 2 * Edge;
            near.Position = Step(walker.X / Stride) + new Vector2(-12, -6);
            far.Position = Step(walker.X / Stride + 0.5f) + new Vector2(12, 4);
            hem.Y = 3 * MathF.Cos(walker.X / Stride * 2 * MathF.Tau);
        }));
        return walker;
    }

    /// <summary>Half of the time a foot stands on the ground, and the body passes over it; then it goes forward through the air.</summary>
    static Vector2 Step(float phase)
    {
        phase -= MathF.Floor(phase);
        float reach = Stride / 4;
        return phase < 0.5f ? new(reach - phase * 4 * reach, 0) : new(-reach + (phase - 0.5f) * 4 * reach, Lift * MathF.Sin((phase - 0.5f) * MathF.Tau));
    }
}
