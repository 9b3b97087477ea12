namespace Kelmo.Games.Generics;

/// <summary>
/// A picture cut into equal tiles, each of which knows its cell and the one where it belongs:
/// <code>
/// var board = new TileBoard(picture, columns: 3, rows: 3);
/// board.Lay(order);
/// board.Exchange(board.Tiles[0], board.At(4));
/// if (!board.Wrong.Any()) Win();
/// </code>
/// Tiles that look alike can stand for each other: nobody is told that a picture which looks right is wrong.
/// </summary>
public sealed class TileBoard : SceneObject
{
    readonly Vector2[] places;
    readonly Lazy<Task<int[]>> looks;

    /// <param name="rim">Width of a light edge around each tile.</param>
    /// <param name="edge">Painted over every tile in its place.</param>
    public TileBoard(Picture picture, int columns, int rows, Place at = default, float rim = 0, Picture? edge = null) : base("Board", at)
    {
        Whole = picture;
        places = [.. PictureParts.Places(picture, columns, rows).Select(place => new Vector2(place.MidX, -place.MidY))];
        Tiles = [.. places.Select((_, part) => new Tile(this, part))];
        looks = new(() => Task.Run(() => PictureParts.Numbers(picture, columns, rows)));
        Add(new WhenShown(() => _ = looks.Value));                    // comparing takes a while: it is done beside the game
        Add(PictureParts.Cut(picture, columns, rows, rim).Select((part, i) => new SceneObject($"Tile {i}", at: places[i])
        {
            Tiles[i], new Image(edge is null ? part : Within(part, edge)) { Touchable = true },
        }));
    }

    /// <summary>The picture without joints.</summary>
    public Picture Whole { get; }

    /// <summary>In the order of the whole picture, row by row, wherever they lie.</summary>
    public IReadOnlyList<Tile> Tiles { get; }

    public IEnumerable<Tile> Wrong => Tiles.Where(tile => !tile.IsRight);

    public Tile At(int cell) => Tiles.First(tile => tile.Cell == cell);

    public Vector2 PlaceOf(int cell) => places[cell];

    /// <summary>Lays out all tiles anew.</summary>
    /// <param name="parts">Which one comes into each cell.</param>
    public void Lay(IReadOnlyList<int> parts)
    {
        for (int cell = 0; cell < parts.Count; cell++) Put(Tiles[parts[cell]], cell, seconds: 0);
    }

    /// <summary>The two change places.</summary>
    /// <param name="seconds">In which they slide there; they count as being there at once.</param>
    public void Exchange(Tile one, Tile other, float seconds = 0)
    {
        int cell = one.Cell;
        Put(one, other.Cell, seconds);
        Put(other, cell, seconds);
    }

    internal bool IsAlike(int one, int other) => one == other || looks.Value.Result[one] == looks.Value.Result[other];

    static Picture Within(Picture part, Picture edge) => Pen.Draw(pen =>
    {
        part.Draw(pen.Canvas);
        edge.Draw(pen.Canvas);
    }, part.Bounds);

    void Put(Tile tile, int cell, float seconds)
    {
        tile.Cell = cell;
        if (seconds > 0) tile.Object.SlideTo(places[cell], seconds);
        else tile.Object.Position = places[cell];
    }
}

/// <summary>A part of the picture on a <see cref="TileBoard"/>.</summary>
public sealed class Tile : Component
{
    readonly TileBoard board;

    internal Tile(TileBoard board, int part)
    {
        this.board = board;
        Part = Cell = part;
    }

    /// <summary>The cell where it belongs.</summary>
    public int Part { get; }

    /// <summary>The cell where it lies.</summary>
    public int Cell { get; internal set; }

    /// <summary>It belongs here, or looks as if it did.</summary>
    public bool IsRight => board.IsAlike(Part, Cell);
}
