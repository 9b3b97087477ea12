/*
 * Keeps one splash of drops at each open pipe end that water has reached. Each frame it compares
 * the ends reported by the board with the splashes it holds, destroys those no longer needed and
 * adds the missing ones, so a lasting leak keeps its particles.
 */
namespace TransformaAguaEmVinho;

/// <summary>Water splashes out wherever a pipe ends in nothing: there the next one belongs.</summary>
public sealed class Leaks(Func<AV_PuzzlePiecePlaces?> board) : Component
{
    readonly Dictionary<(Pipe Pipe, Sides Side), SceneObject> leaks = [];

    protected override void OnFrame()
    {
        // Without a board the set is empty, so the splashes go.
        HashSet<(Pipe Pipe, Sides Side)> open = [.. board()?.OpenEnds().Where(end => end.Pipe.Water >= 1) ?? []];
        // Copied to an array first, since the loop removes entries from the dictionary it reads.
        foreach (var end in leaks.Keys.Where(end => !open.Contains(end)).ToArray())
        {
            leaks[end].Destroy();
            leaks.Remove(end);
        }
        foreach (var end in open)
            if (!leaks.ContainsKey(end)) Object.Add(leaks[end] = Leak(end.Pipe, end.Side));
    }

    static SceneObject Leak(Pipe pipe, Sides side)
    {
        var (x, y, degrees) = side switch
        {
            Sides.Left => (-1, 0, 180),
            Sides.Up => (0, 1, 90),
            Sides.Right => (1, 0, 0),
            _ => (0, -1, -90),
        };
        float size = pipe.WorldScale;
        // Half a pipe from its middle, in world size, is the open end. It is worked out once, when
        // the leak begins.
        Vector2 end = pipe.WorldPosition + new Vector2(x, y) * Things.PipeLength / 2 * size;
        return new SceneObject("Leak", at: (end.X, end.Y), scale: size)
        {
            new Particles(Bursts.Drop)
            {
                Rate = 26, Room = new Vector2(20), Speed = 190, Direction = degrees, Spread = 50,
                Gravity = new Vector2(0, -700), Seconds = 0.6f, IsUnderWay = true,
            },
        };
    }
}
