namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>
/// On Kiro, where three carpets cross: he stays on the one whose beginning he entered last. On it the sides of each crossing
/// are shut for him, and open for who comes along the other carpet.
/// </summary>
/// <param name="doors">Their colours. Each carpet has that of the door to which it leads.</param>
sealed class CVV2_KiroControllerSpc(LevelMap map, IReadOnlyList<SignedColour> doors) : Component
{
    const string Paths = "abc";

    static readonly (int X, int Y)[] sides = [(1, 0), (-1, 0), (0, 1), (0, -1)];

    readonly List<(SceneObject Wall, int Holds)> walls = [];
    readonly Dictionary<(int, int), int> entries = [];

    public int lastPath { get; private set; }

    /// <summary>Three patterns on the ground, and what stands invisible at their crossings.</summary>
    public SceneObject Carpets()
    {
        var carpets = new SceneObject("Carpets");
        SignedColour[] colours = [.. Enumerable.Range(0, Paths.Length).Select(path => doors.Where((_, i) => PathAt(Place((char)('A' + i))) == path).First())];
        foreach (var (x, y, sign) in map.Signs)
        {
            int path = sign == '+' ? Paths.IndexOf(map[x - 1, y]) : Paths.IndexOf(sign);
            if (path < 0) continue;
            bool lies = IsOn(map[x - 1, y], path) || IsOn(map[x + 1, y], path);
            bool stands = sign != '+' && (IsOn(map[x, y - 1], path) || IsOn(map[x, y + 1], path));
            Picture carpet = Pictures.Carpet(colours[path], lies, stands);
            carpets.Add(new Prop(carpet, at: Field.Middle(x, y), scale: Field.Pixel, name: "Carpet", order: Field.Flat + 1));
            foreach (var (aside, up) in sides)
            {
                if (map[x + aside, y + up] == '@') entries[(x, y)] = path;
                if (sign == '+' || map[x + aside, y + up] != '+') continue;
                int other = Paths.IndexOf(aside == 0 ? map[x + 1, y + up] : map[x + aside, y + 1]);      // what comes across
                var wall = new SceneObject("Side", at: Field.Middle(x, y), tag: "Wall", layer: Field.Layer)
                {
                    new BoxCollider(Vector2.One), new Body(Moved.ByHand) { Friction = 0 },
                };
                walls.Add((wall, other));
                carpets.Add(wall);
            }
        }
        Hold();
        return carpets;
    }

    /// <summary>The beginning of the carpet that leads to a door, while he is on another one.</summary>
    public Vector2? Detour(Vector2 door)
    {
        int path = PathAt(Ways.PlaceOf(door));
        return path == lastPath ? null : entries.Where(entry => entry.Value == path).Select(entry => Field.Middle(entry.Key.Item1, entry.Key.Item2)).First();
    }

    protected override void OnFrame()
    {
        if (!entries.TryGetValue(Ways.PlaceOf(Object.WorldPosition), out int path) || path == lastPath) return;
        lastPath = path;
        Hold();
    }

    /// <summary>The carpet that leads to a door.</summary>
    int PathAt((int X, int Y) door) => sides.Max(side => Paths.IndexOf(map[door.X + side.X, door.Y + side.Y]));

    (int X, int Y) Place(char sign) => map.Signs.Where(it => it.Sign == sign).Select(it => (it.X, it.Y)).First();

    void Hold()
    {
        foreach (var (wall, holds) in walls) wall.Active = holds == lastPath;
    }

    static bool IsOn(char sign, int path) => sign == Paths[path] || sign is '+' or '@';
}
