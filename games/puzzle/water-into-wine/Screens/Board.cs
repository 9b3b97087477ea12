namespace TransformaAguaEmVinho;

/// <summary>A board on the wall: its places, the fixed pipes that bring the water from the left, and those that lead it down into the jar.</summary>
sealed class Board(PipePlan plan, int number, Action changed)
{
    /// <summary>The pipe over the jar; each board ends beside it, and begins below the window.</summary>
    public const float JarX = 214;

    const float Length = Things.PipeLength, Top = 236, Wide = 570, High = 400, LargestCell = 190, LeftEdge = -660, Mouth = -170;

    readonly float cell = MathF.Min(LargestCell, MathF.Min(Wide / plan.Columns, High / plan.Rows));

    public AV_PuzzlePiecePlaces OnWall()
    {
        AV_PuzzlePiecePlace[] places = [.. plan.Places.Where(at => plan[at] != '#').Select(Place)];           // a stone is simply wall
        Pipe[] inlet = [.. Inlet(places.Single(place => place.IsInitial))], outlet = [.. Outlet(places.Single(place => place.IsEnd))];
        var board = new AV_PuzzlePiecePlaces(plan) { m_piecesPlaces = places, InitialPiece = inlet[0], LastPiece = outlet[0], Outlet = outlet };
        _ = new SceneObject($"Board {number + 1}", at: (JarX, Top - cell / 2), scale: cell / Length, active: false)
        {
            places.Select(place => place.Object), inlet, outlet, board,
        };
        return board;
    }

    AV_PuzzlePiecePlace Place((int X, int Y) at)
    {
        var drop = new DropPlace { takesAll = true, onLeft = _ => changed() };
        var place = new AV_PuzzlePiecePlace(at.Y, at.X, drop) { IsInitial = plan[at] == 'S', IsEnd = plan[at] == 'E' };
        _ = new SceneObject(place.Name, at: (at.X * Length - plan.Columns * Length, -at.Y * Length)) { place, drop, new Image(Pictures.Place) };
        return place;
    }

    IEnumerable<Pipe> Inlet(AV_PuzzlePiecePlace first)
    {
        Vector2 at = first.Object.Position;
        for (float x = at.X - Length; OnScreen(x + Length / 2) + JarX > LeftEdge; x -= Length)
            yield return new(Sides.Left | Sides.Right, Pictures.Lead, at: (x, at.Y)) { Water = 1 };
    }

    IEnumerable<Pipe> Outlet(AV_PuzzlePiecePlace last)
    {
        float top = last.Object.Y;
        for (float y = top; OnScreen(y) + Top - cell / 2 > Mouth; y -= Length)
            yield return new((y == top ? Sides.Left : Sides.Up) | Sides.Down, Pictures.Lead, at: (0, y));
    }

    float OnScreen(float length) => length * cell / Length;
}
