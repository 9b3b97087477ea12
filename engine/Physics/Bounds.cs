namespace Engine.Physics;

/// <summary>An upright box in the world.</summary>
/// <param name="Least">Its lower left corner.</param>
/// <param name="Most">Its upper right corner.</param>
public readonly record struct Bounds(Vector2 Least, Vector2 Most)
{
    public Vector2 Middle => (Least + Most) / 2;

    public Vector2 Size => Most - Least;

    internal bool Touches(Bounds other, float gap) =>
        Least.X - gap <= other.Most.X && other.Least.X - gap <= Most.X && Least.Y - gap <= other.Most.Y && other.Least.Y - gap <= Most.Y;
}
