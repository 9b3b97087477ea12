namespace Engine;

/// <summary>An upright box in the world.</summary>
/// <param name="Least">Its lower left corner.</param>
/// <param name="Most">Its upper right corner.</param>
public readonly record struct Area(Vector2 Least, Vector2 Most)
{
    public static Area Of(Vector2 size, Vector2 middle = default) => new(middle - size / 2, middle + size / 2);

    public Vector2 Middle => (Least + Most) / 2;

    public Vector2 Size => Most - Least;

    public bool Contains(Vector2 point) => point == Vector2.Clamp(point, Least, Most);

    internal bool Touches(Area other, float gap) =>
        Least.X - gap <= other.Most.X && other.Least.X - gap <= Most.X && Least.Y - gap <= other.Most.Y && other.Least.Y - gap <= Most.Y;

    /// <summary>Where the middle of a view of that size must be so that nothing outside is seen; what is too small is shown in the middle.</summary>
    public Vector2 Hold(Vector2 middle, Vector2 view)
    {
        Vector2 room = Vector2.Max(Vector2.Zero, (Size - view) / 2);
        return Vector2.Clamp(middle, Middle - room, Middle + room);
    }
}
