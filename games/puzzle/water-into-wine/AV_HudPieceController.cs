namespace TransformaAguaEmVinho;

/// <summary>The stock of a level: a crate for each kind of pipe.</summary>
public sealed class AV_HudPieceController : Component
{
    public required IReadOnlyList<AV_PieceHudBehaviour> m_pieces { get; init; }

    /// <summary>From this level on, counted from 0, there are pipes with several openings, too: earlier they would only be more to look at.</summary>
    const int ManyOpenings = 2;

    /// <summary>What the board's shortest way needs, and later two pipes with several openings.</summary>
    public void GivePieces(PipePlan plan)
    {
        foreach (AV_PieceHudBehaviour crate in m_pieces)
            crate.Refill(crate.ID switch
            {
                PieceType.LR => plan.Way.Count(IsStraight),
                PieceType.TR => plan.Way.Count(place => !IsStraight(place)),
                _ => 1,
            });

        bool IsStraight((int, int) place) => plan.Needs(place) is (Sides.Left | Sides.Right) or (Sides.Up | Sides.Down);
    }

    public void ResetPieces()
    {
        foreach (AV_PieceHudBehaviour crate in m_pieces)
        {
            crate.Refill(0);
            crate.Object.Active = crate.ID is PieceType.LR or PieceType.TR || AV_Manager.LevelToPlay >= ManyOpenings;
        }
    }
}

/// <summary>Pipes of one kind, and a sample that shows how the next one comes out. A button turns it.</summary>
public sealed class AV_PieceHudBehaviour(PieceType id, Template piece, SceneObject hand) : PieceStock(piece, 0, hand)
{
    const float Seconds = 0.2f;

    readonly AudioClip m_clickSFX = Sounds.Effect("tap");

    bool isRotating;

    public PieceType ID => id;

    public required Pipe m_pieceToRotate { get; init; }

    public required SceneObject TurnButton { get; init; }

    /// <summary>Whether its pipes open so once they are turned.</summary>
    public bool CanBecome(Sides open) => Enumerable.Range(0, 4).Any(quarters => Pipe.Turned(AV_PuzzlePiece.OpenSidesOf(ID), quarters) == open);

    public void OnRotatePieceClicked()
    {
        if (isRotating) return;
        isRotating = true;
        m_clickSFX.Play();
        m_pieceToRotate.Turn(Seconds);
        Object.Later(Seconds, () => isRotating = false);
    }

    /// <summary>Here it can be turned: for a child who tries it with a pipe that lies on the wall.</summary>
    public void ShowHowToTurn() => TurnButton.PunchScale(new Vector2(0.4f), 0.6f);
}
