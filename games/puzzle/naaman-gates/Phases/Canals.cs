namespace Kelmo.Games.HistoriaNaama2;

/// <summary>Pipes through the rock, drawn cell by cell from where water comes in.</summary>
static class Canals
{
    /// <summary>From one pipe's middle to the next one's.</summary>
    public const float Cell = 72;

    const float Whole = 160;

    /// <param name="from">The middle of the first pipe.</param>
    /// <param name="way">A letter for each step: d, l, r. The last one leads out.</param>
    /// <returns>Each pipe and where the water comes into it.</returns>
    public static List<(Pipe Pipe, Sides From)> Lay(SceneObject into, Vector2 from, string way, SkiaSharp.SKColor colour)
    {
        var pipes = new List<(Pipe, Sides)>();
        Sides side = Sides.Up;
        foreach (char step in way)
        {
            (Sides next, Vector2 move) = step switch { 'l' => (Sides.Left, -Vector2.UnitX), 'r' => (Sides.Right, Vector2.UnitX), _ => (Sides.Down, -Vector2.UnitY) };
            var pipe = new Pipe(side | next, colour, at: (from.X, from.Y), scale: Cell / Whole);
            pipe.Find<Image>()!.Touchable = false;
            into.Add(pipe);
            pipes.Add((pipe, side));
            from += move * Cell;
            side = Pipe.Opposite(next);
        }
        return pipes;
    }
}
