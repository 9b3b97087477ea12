using Engine.Physics;

namespace Dravon.Mekto;

/// <summary>
/// A board of cells, x from the left and y from the top. What stands in a cell is found by its collider, so every piece
/// needs one, smaller than a cell.
/// </summary>
public sealed class ActorGrid : ActorGroup
{
    /// <summary>The size of a cell, and where the middle of cell (0, 0) lies from the object, to the right and down.</summary>
    public (float x, float y, float width, float height) gridCell = (0, 0, 1, 1);

    /// <summary>Between two cells.</summary>
    public Vector2 spacing;

    public int rows = 1, columns = 1;

    Vector2 Pitch => new Vector2(gridCell.width, gridCell.height) + spacing;

    /// <summary>The middle of a cell in the world.</summary>
    public Vector2 GetCellPosition(int x, int y) => Object.WorldPosition + new Vector2(gridCell.x + Pitch.X * x, -gridCell.y - Pitch.Y * y);

    /// <summary>How many cells a way is long, to the right and down.</summary>
    public (int X, int Y) ConvertToCells(Vector2 offset) => (Whole(offset.X / Pitch.X), Whole(-offset.Y / Pitch.Y));

    public (int X, int Y) GetNearGridIndex(Vector2 position) => ConvertToCells(position - Object.WorldPosition);

    /// <summary>Whether a cell is free, or holds only the actor's own set.</summary>
    public bool CanMoveToCell(int x, int y, Actor? actor)
    {
        if (x < 0 || y < 0 || x >= columns || y >= rows) return false;
        Actor[] there = [.. Colliders.AllAt(GetCellPosition(x, y)).Select(it => it.Object.Components.OfType<Actor>().FirstOrDefault()).OfType<Actor>()];
        return there.Length == 0 || (actor.Alive() && there.Any(other => SetOf(other) == SetOf(actor)));
    }

    /// <summary>Moves an actor with all its pieces, if all of them fit.</summary>
    public bool TryMoveToCell(Actor actor, int x, int y)
    {
        foreach (ActorGridPiece piece in ActorGridPiece.GetPieces(actor))
        {
            var (right, down) = ConvertToCells(piece.Object.WorldPosition - actor.Object.WorldPosition);
            if (!CanMoveToCell(x + right, y + down, piece)) return false;
        }
        actor.Object.WorldPosition = GetCellPosition(x, y);
        return true;
    }

    /// <summary>Puts a piece into a cell for good.</summary>
    public void AddToCell(ActorGridPiece piece, int x, int y)
    {
        AddActor(piece);
        TryMoveToCell(piece, x, y);
        piece.UpdateGridCell(x, y);
    }

    /// <summary>A quarter turn of an actor with all its pieces, if all of them fit.</summary>
    public bool TryRotateCellTowards(Actor actor, bool antiClockwise)
    {
        float quarter = antiClockwise ? 90 : -90;
        Vector2 middle = actor.Object.WorldPosition;
        foreach (ActorGridPiece piece in ActorGridPiece.GetPieces(actor))
        {
            Vector2 way = piece.Object.WorldPosition - middle;
            Vector2 turned = middle + (antiClockwise ? new Vector2(-way.Y, way.X) : new Vector2(way.Y, -way.X));
            var (x, y) = GetNearGridIndex(turned);
            if (!CanMoveToCell(x, y, piece)) return false;
        }
        actor.Object.Angle += quarter;
        return true;
    }

    /// <summary>Every piece at its cell: <c>table[x, y]</c></summary>
    public ActorGridPiece?[,] GetGrid()
    {
        var table = new ActorGridPiece?[columns, rows];
        foreach (ActorGridPiece piece in _actors.Select(ActorGridPiece.PieceOf)) table[piece.X, piece.Y] = piece;
        return table;
    }

    /// <summary>A piece may be a part of the actor that is in the set.</summary>
    static ActorSet? SetOf(Actor actor)
    {
        for (SceneObject? it = actor.Object; it is not null; it = it.Parent)
            foreach (Component component in it.Components)
                if (component is Actor { ActorSet: ActorSet set }) return set;
        return null;
    }

    /// <summary>Halves go to the even neighbour.</summary>
    static int Whole(float cells) => (int)MathF.Round(cells, MidpointRounding.ToEven);
}
