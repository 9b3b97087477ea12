namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>Marks what Mary can meet on her way. What isn't solved yet stops her.</summary>
public sealed class RJ2_ObjectsID : Component
{
    public const int Clock = 10, Goal = 50;

    public int id;

    public bool solved;
}
