namespace Kelmo.Games.ParabolaJoioTrigo;

/// <summary>They fly to the hole that will light up next, so that a child can be there in time, and dance over it until it is decided.</summary>
sealed class GlowWorms : SceneObject
{
    const int Count = 7;
    const float Ahead = 1.8f, Haste = 3;

    readonly Vector2[] homes = [.. Enumerable.Range(0, Count).Select(i => new Vector2(-420 + i * 150, 130 + i * 53 % 70))];
    float time;

    public GlowWorms() : base("Glow-worms", order: -10)
    {
        Add(homes.Select(home => new Prop(Pictures.GlowWorm, at: (home.X, home.Y))));
        Add(new EachFrame(Fly));
    }

    void Fly()
    {
        time += Time.Delta;
        SceneObject? hole = PJT1_GameManager.Found?.ComingHole(Ahead)?.Object;
        for (int i = 0; i < Count; i++)
        {
            float turn = time * (hole is null ? 0.7f : 2.2f) + i * MathF.Tau / Count;
            Vector2 middle = hole is null ? homes[i] : hole.Position + new Vector2(0, 66), reach = hole is null ? new(40, 18) : new(74, 30);
            Vector2 goal = middle + reach * new Vector2(MathF.Cos(turn), MathF.Sin(turn));
            Children[i].Position = Vector2.Lerp(Children[i].Position, goal, 1 - MathF.Exp(-Haste * Time.Delta));
        }
    }
}
