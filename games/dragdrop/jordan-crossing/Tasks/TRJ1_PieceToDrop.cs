namespace Kelmo.Games.TravessiaDoJordao1;

/// <summary>A box with a hollow for each thing that belongs in it. It takes others too, until the check tells.</summary>
public sealed class TRJ1_PieceToDrop : Component
{
    /// <summary>What belongs here, in the order of the hollows.</summary>
    public required IReadOnlyList<int> myPieceMatch;

    /// <summary>From one hollow to the next.</summary>
    public required float apart;

    /// <summary>From 1 to 4 where each box counts its stones.</summary>
    public int myCountID;

    readonly AudioClip pressButtonAudio = Sounds.Effect("stone-drop");

    public DropPlace Place => Object.Get<DropPlace>();

    public IEnumerable<TRJ1_DragNDrop> Pieces => Place.Held.Select(piece => piece.Object.Get<TRJ1_DragNDrop>());

    public bool Matches(TRJ1_DragNDrop piece) => myPieceMatch.Contains(piece.id);

    public void OnDrop(DragPiece dropped)
    {
        TRJ1_DragNDrop piece = dropped.Object.Get<TRJ1_DragNDrop>();
        bool isRight = Matches(piece);
        pressButtonAudio.Play();
        if (isRight) dropped.canClick = false;
        Arrange();
        if (myCountID == 0) return;
        TRJ1_Fase4Manager counts = TRJ1_Fase4Manager.instance;
        piece.inBox = true;
        piece.level4ListId = myCountID;
        counts.AddToCount(myCountID, isRight);
        if (isRight) counts.RightPiece(piece.id, piece.look, myCountID);
        else counts.IncorrectPiece(piece.id, piece.look, myCountID);
    }

    public void OnLeft(DragPiece taken)
    {
        TRJ1_DragNDrop piece = taken.Object.Get<TRJ1_DragNDrop>();
        if (piece.level4ListId == 0) return;
        TRJ1_Fase4Manager.instance.ClearListWhenReturnedToOriginalPosition(piece.level4ListId);
        TRJ1_Fase4Manager.instance.CleanPiece(piece.id, piece.look);
        piece.level4ListId = 0;
    }

    /// <summary>What is right lies in its own hollow, the rest where there is room.</summary>
    void Arrange()
    {
        List<int> free = [.. Enumerable.Range(0, myPieceMatch.Count)];
        foreach (TRJ1_DragNDrop piece in Pieces.OrderByDescending(Matches))
        {
            int hollow = Matches(piece) ? myPieceMatch.ToList().IndexOf(piece.id) : free[0];
            free.Remove(hollow);
            piece.SlideTo(Object.Position + Pictures.Hollow(hollow, myPieceMatch.Count, apart));
        }
    }
}
