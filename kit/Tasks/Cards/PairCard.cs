namespace Kelmo.Games.Generics;

/// <summary>A card of a <see cref="PairTable"/>. Its partner has the same id, and nobody else.</summary>
public class PairCard(int id) : Component
{
    public int Id => id;

    /// <summary>It still waits for its partner.</summary>
    public bool IsThere { get; set; } = true;

    /// <summary>It was tapped, and nobody has judged it yet.</summary>
    public bool IsPicked { get; internal set; }
}
