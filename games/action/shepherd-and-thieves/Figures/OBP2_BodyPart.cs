namespace Kelmo.Games.OBomPastor2;

/// <summary>A head, a torso or legs, with the pictures of its movement, twelve a second.</summary>
public sealed class OBP2_BodyPart(OBP2_BodyPart.BodyPartType type, IReadOnlyList<Picture> sprites)
{
    public enum BodyPartType { Head, Torso, Legs }

    public BodyPartType Type { get; } = type;

    public IReadOnlyList<Picture> Sprites { get; } = sprites;
}
