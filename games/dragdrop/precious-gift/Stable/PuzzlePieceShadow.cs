namespace Kelmo.Games.PreciosoPresente;

/// <summary>The shadow of a piece, shown where it belongs, and what the piece is called.</summary>
public sealed record PuzzlePieceShadow(int Id, SceneObject Shadow, string Name);
