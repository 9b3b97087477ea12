namespace Dravon.Mekto;

/// <summary>Knows its cell on a board.</summary>
public sealed class ActorGridPiece : Actor
{
    ActorGrid? _grid;
    int? x, y;

    /// <summary>-1 until it has a cell.</summary>
    public int X => x ?? -1;

    public int Y => y ?? -1;

    public void SetGrid(ActorGrid grid)
    {
        _grid = grid;
        Object.Active = true;
    }

    public void UpdateGridCell(int x, int y)
    {
        (this.x, this.y) = (x, y);
        if (_grid is not null) Object.WorldPosition = _grid.GetCellPosition(x, y);
    }

    /// <summary>All that move when this actor does.</summary>
    internal static IReadOnlyList<ActorGridPiece> GetPieces(Actor actor)
    {
        var pieces = actor.Object.Tree().Where(it => it.IsActive).SelectMany(it => it.Components).OfType<ActorGridPiece>().ToList();
        if (actor is ActorSet set) pieces.AddRange(set.actors.Select(PieceOf));
        return pieces;
    }

    /// <summary>The actor itself, or the piece that it carries.</summary>
    internal static ActorGridPiece PieceOf(Actor actor) =>
        actor as ActorGridPiece ?? actor.Object.Find<ActorGridPiece>() ?? throw new InvalidOperationException($"{actor} is no piece of a board");
}
