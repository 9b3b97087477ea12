namespace Kelmo.Games.TravessiaDoJordao1;

/// <summary>A box with a hollow for each thing that belongs in it. It takes others too, until the check tells.</summary>
public sealed class TRJ1_PieceToDrop : Component
{
    /// <summary>What belongs here, in the order of the hollows.</summary>
    public required IReadOnlyList<int> myPieceMatch;

    /// <summary>From one hollow to the next.</summary>
    public required float apart;

    /// <summary>All hollows are alike: a thing lies in the one that it was brought to.</summary>
    public bool isInAnyOrder;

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
        piece.hollow = -1;                                            // it may still know one of its last box
        if (isRight) dropped.canClick = false;
        if (isInAnyOrder) LayInto(piece, Free().MinBy(hollow => Vector2.Distance(At(hollow), piece.Object.Position)));
        else Arrange();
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
        foreach (TRJ1_DragNDrop piece in Pieces) piece.hollow = -1;
        foreach (TRJ1_DragNDrop piece in Pieces.OrderByDescending(Matches).ToArray())
            LayInto(piece, Matches(piece) ? myPieceMatch.ToList().IndexOf(piece.id) : Free().First());
    }

    IEnumerable<int> Free() => Enumerable.Range(0, myPieceMatch.Count).Except(Pieces.Select(piece => piece.hollow));

    void LayInto(TRJ1_DragNDrop piece, int hollow)
    {
        piece.hollow = hollow;
        piece.SlideTo(At(hollow));
    }

    Vector2 At(int hollow) => Object.Position + Pictures.Hollow(hollow, myPieceMatch.Count, apart);
}
