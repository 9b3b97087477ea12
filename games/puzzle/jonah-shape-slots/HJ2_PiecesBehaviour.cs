namespace Kelmo.Games.JonasFormas;

/// <summary>An arrow that a finger carries into a slot, from the market or from another slot. There it leaves a copy, and goes back.</summary>
sealed class HJ2_PiecesBehaviour(Piece piece) : Component
{
    /// <summary>In the hand, compared with the market.</summary>
    const float Smaller = 0.86f, Reach = 50;

    public Piece Piece { get; } = piece;

    public static SceneObject Build(Piece piece, IReadOnlyList<SceneObject> slots, Func<bool> runs, bool isLaid = false) =>
        new("Piece", scale: isLaid ? Smaller : 1)
        {
            new Image(Pictures.Of(piece)) { Touchable = true }, new HJ2_PiecesBehaviour(piece),
            new DragPiece { targets = slots, returns = true, remembers = true, reach = Reach, homeSeconds = 0.2f, size = isLaid ? 1 : Smaller, runs = runs },
        };
}

/// <summary>Waits for the arrow of the leg on which it lies.</summary>
sealed class Slot : Component
{
    public required int Number { get; init; }

    public required SceneObject Empty { get; init; }

    public required Leg Leg { get; init; }

    public SceneObject? Held { get; private set; }

    public Piece? Piece => Held?.Get<HJ2_PiecesBehaviour>().Piece;

    public void Lay(SceneObject piece)
    {
        Clear();
        Held = piece;
        Object.Add(piece);
        Empty.Active = false;
    }

    public void Clear()
    {
        Held?.Destroy();
        Held = null;
        Empty.Active = true;
    }
}
