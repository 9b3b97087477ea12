namespace TransformaAguaEmVinho;

/// <summary>The board of a level: which pipes the water reaches, and whether it comes out at the end.</summary>
public sealed class AV_PuzzlePiecePlaces(PipePlan plan) : Component
{
    public required IReadOnlyList<AV_PuzzlePiecePlace> m_piecesPlaces { get; init; }

    /// <summary>The fixed pipes on the left of the first place and on the right of the last one.</summary>
    public required Pipe InitialPiece { get; init; }

    public required Pipe LastPiece { get; init; }

    /// <summary>From there down into the jar.</summary>
    public required IReadOnlyList<Pipe> Outlet { get; init; }

    /// <summary>What belongs where, and so what the level must give.</summary>
    public PipePlan Plan => plan;

    /// <summary>The first free place on the shortest way.</summary>
    public AV_PuzzlePiecePlace? Next => Way.FirstOrDefault(place => place.CurrentPiece is null);

    /// <summary>Where the water can't go on, if a pipe lies there.</summary>
    public AV_PuzzlePiecePlace? Wrong => Way.FirstOrDefault(place => place.CurrentPiece?.Pipe.Open.HasFlag(Plan.Needs(place.At)) != true) is { CurrentPiece: not null } wrong ? wrong : null;

    IEnumerable<AV_PuzzlePiecePlace> Way => Plan.Way.Select(at => m_piecesPlaces.First(place => place.At == at));

    /// <summary>Whether two pipes could be joined at all: one has an open side that faces one of the other's.</summary>
    public static bool ValidatePieces(Pipe a, Pipe b) => (a.Open & Pipe.Opposite(b.Open)) != 0;

    /// <summary>All places that the water reaches, the nearest first, and the side at which it comes into each.</summary>
    public List<(AV_PuzzlePiecePlace Place, Sides From)> BreadthFirstSearch()
    {
        var reached = new List<(AV_PuzzlePiecePlace Place, Sides From)>();
        AV_PuzzlePiecePlace start = m_piecesPlaces.First(place => place.IsInitial);
        if (start.CurrentPiece is AV_PuzzlePiece first && Joins(InitialPiece, Sides.Right, first.Pipe)) reached.Add((start, Sides.Left));
        for (int i = 0; i < reached.Count; i++)
            foreach (AV_PuzzlePiecePlace next in reached[i].Place.Nodes)
            {
                AV_PuzzlePiecePlace here = reached[i].Place;
                Sides side = PipePlan.Towards(here.At, next.At);
                bool isNew = !reached.Exists(it => it.Place == next);
                if (isNew && next.CurrentPiece is AV_PuzzlePiece piece && Joins(here.CurrentPiece!.Pipe, side, piece.Pipe))
                    reached.Add((next, Pipe.Opposite(side)));
            }
        return reached;
    }

    public bool Win() => BreadthFirstSearch().Exists(it => it.Place.IsEnd && Joins(it.Place.CurrentPiece!.Pipe, Sides.Right, LastPiece));

    /// <summary>Where water comes to an opening that joins nothing, so that it runs out there.</summary>
    public IEnumerable<(Pipe Pipe, Sides Side)> OpenEnds()
    {
        var reached = BreadthFirstSearch();
        if (reached.Count == 0) yield return (InitialPiece, Sides.Right);
        foreach (var (place, from) in reached)
            foreach (Sides side in new[] { Sides.Left, Sides.Up, Sides.Right, Sides.Down })
            {
                Pipe pipe = place.CurrentPiece!.Pipe;
                if (side == from || (pipe.Open & side) == 0) continue;
                Pipe? next = place.IsEnd && side == Sides.Right
                    ? LastPiece
                    : place.Nodes.Find(it => PipePlan.Towards(place.At, it.At) == side)?.CurrentPiece?.Pipe;
                if (next is null || !Joins(pipe, side, next)) yield return (pipe, side);
            }
    }

    protected override void OnCreated()
    {
        foreach (AV_PuzzlePiecePlace place in m_piecesPlaces)
            foreach (var (row, column) in new[] { (-1, 0), (1, 0), (0, -1), (0, 1) })
                place.Nodes.AddRange(m_piecesPlaces.Where(it => it.At == (place.At.X + column, place.At.Y + row)));
    }

    /// <summary>Water goes from one pipe to another one that lies on that side of it: both must be open there.</summary>
    static bool Joins(Pipe from, Sides side, Pipe to) => ValidatePieces(from, to) && (from.Open & side) != 0 && (to.Open & Pipe.Opposite(side)) != 0;
}
