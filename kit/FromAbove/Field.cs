using System.Collections.Concurrent;
using Engine.Physics;

namespace Kelmo.Games.Generics;

/// <summary>
/// A land seen from above, as a text shows it: a letter is a place, one unit wide and high. What stands lower hides what is
/// behind it. All letters that aren't named here are the game's own, on the path.
/// <code>
/// var map = new LevelMap(GameFiles.Here.Lines("maze.txt"));
/// var field = new Field(map) { Walls = { ['#'] = joined => Above.Wall(Fabric.Hedge, joined) }, Trees = { ['t'] = [Above.Tree, Above.Bush] } };
/// scene.Add(field.Land(), hero, new SceneObject("Camera") { new FollowCamera(hero) { Limits = field.Area, Offset = Field.ToHisMiddle } });
/// </code>
/// A game that keeps its fields in a static map begins without a stop: what was painted ahead is the same ground then.
/// </summary>
public sealed class Field(LevelMap map)
{
    /// <summary>The art kit's drawings in a world whose units are places. People are shown at 0.65 of it.</summary>
    public const float Pixel = 1 / Above.Cell;

    /// <summary>What stops people lies on this layer.</summary>
    public const int Layer = 8;

    /// <summary>So many places side by side, and as many rows, make one picture of the ground.</summary>
    const int Chunk = 8;

    /// <summary>From the middle of such a picture to who begins at the land's edge, if that picture is on the screen.</summary>
    static readonly Vector2 inView = new(16, 11);

    /// <summary>The order of what lies flat on the ground: a hole, a rug.</summary>
    public const int Flat = -4000;

    /// <summary>
    /// From somebody's place to the middle of him, for the <see cref="FollowCamera.Offset"/>: a view that follows his feet has his head
    /// behind the counters.
    /// </summary>
    public static readonly Vector2 ToHisMiddle = new(0, 0.8f);

    /// <summary>So many places the land goes on above, so that a head at the upper edge isn't behind the counters.</summary>
    const int Overhead = 2;

    const int Standing = -1000, Ground = -5000, Fineness = 8;

    readonly ConcurrentDictionary<(int Left, int Foot), Picture> grounds = new();

    public LevelMap Map => map;

    /// <summary>Walls and fences, drawn as they go on in the places beside them.</summary>
    public Dictionary<char, Func<Sides, Picture>> Walls { get; init; } = [];

    /// <summary>What stands alone and can't be passed, by turns.</summary>
    public Dictionary<char, Picture[]> Trees { get; init; } = [];

    /// <summary>What one walks on there; where no letter says it, it is the <see cref="Path"/>.</summary>
    public Dictionary<char, Soil> Floors { get; init; } = [];

    /// <summary>Letters of floors that nobody can enter: water, a pit.</summary>
    public string Barred { get; init; } = "";

    public Soil Path { get; init; } = Soil.Sand;

    /// <summary>Under walls and trees.</summary>
    public Soil Under { get; init; } = Soil.Grass;

    /// <summary>For a land of several regions: the soil of all places that no letter says, in place of path and under.</summary>
    public Func<int, int, Soil>? Region { get; init; }

    /// <summary>By this word others know what can't be passed.</summary>
    public string Tag { get; init; } = "Wall";

    /// <summary>So many places the land goes on to the left and below, so that nobody walks under the buttons there.</summary>
    public int Beyond { get; init; } = 3;

    /// <summary>What a camera may show.</summary>
    public Area Area => new(new Vector2(-Beyond), new Vector2(map.Width + 1, map.Rows + Overhead));

    /// <summary>The middle of a place.</summary>
    public static Vector2 Middle(int x, int y) => new(x + 0.5f, y + 0.5f);

    /// <summary>The middle of the only place with that letter.</summary>
    public Vector2 PlaceOf(char sign) => map.PlaceOf(sign) + new Vector2(0, 0.5f);

    public IEnumerable<Vector2> PlacesOf(char sign) => map.Signs.Where(it => it.Sign == sign).Select(it => Middle(it.X, it.Y));

    /// <summary>The order of what stands at that height. Who moves has <see cref="ByHeight"/>.</summary>
    public static int OrderAt(float y) => Standing - (int)MathF.Round(y * Fineness);

    /// <summary>Whether nobody can stand there.</summary>
    public bool IsSolid(int x, int y) => Stands(map[x, y]) || Barred.Contains(map[x, y]);

    /// <summary>
    /// Ground, walls and trees, and what stops people there. Ground that isn't seen yet from the '@', where the walker begins, is
    /// painted later.
    /// </summary>
    public SceneObject Land()
    {
        var land = new SceneObject("Land");
        Vector2[] start = [.. PlacesOf('@').Take(1)];
        int bottom = -Beyond, right = map.Width + 1, top = map.Rows + Overhead;
        for (int left = -Beyond; left < right; left += Chunk)
            for (int foot = bottom; foot < top; foot += Chunk)
            {
                int wide = Math.Min(Chunk, right - left), high = Math.Min(Chunk, top - foot);
                var middle = new Vector2(left + wide / 2f, foot + high / 2f);
                Picture ground = grounds.GetOrAdd((left, foot), at => Above.Ground(wide, high, SoilAt, at.Left, at.Foot));
                land.Add(new Prop(ground, middle, Pixel, name: "Ground", order: Ground)
                {
                    IsFarOff = start.Any(at => MathF.Abs(at.X - middle.X) > inView.X || MathF.Abs(at.Y - middle.Y) > inView.Y),
                });
            }
        for (int y = map.Rows + Overhead - 1; y >= bottom; y--)
            if (RowOf(y) is { Length: > 0 } row) land.Add(new SceneObject("Row", at: (0, y + 0.5f), scale: Pixel, order: OrderAt(y + 0.5f)) { new Row(row) });
        foreach (Block it in map.Blocks(IsSolid))
            land.Add(new SceneObject("Wall", it.Middle, tag: Tag, layer: Layer)
            {
                new BoxCollider(new Vector2(it.Width, it.Height)), new Body(Moved.ByHand) { Friction = 0 },
            });
        return land;
    }

    bool Stands(char sign) => Walls.ContainsKey(sign) || Trees.ContainsKey(sign);

    /// <summary>What stands at the edge goes on beyond it.</summary>
    char SignAt(int x, int y) => map[Math.Clamp(x, 0, map.Width - 1), Math.Clamp(y, 0, map.Rows - 1)];

    Soil SoilAt(int x, int y)
    {
        char sign = SignAt(x, y);
        return Floors.TryGetValue(sign, out Soil soil) ? soil : Region?.Invoke(x, y) ?? (Stands(sign) ? Under : Path);
    }

    (Picture, float X)[] RowOf(int y) =>
    [
        .. from x in Enumerable.Range(-Beyond, map.Width + Beyond + 1)
           let look = LookAt(x, y)
           where look is not null
           select (look, (x + 0.5f) / Pixel),
    ];

    Picture? LookAt(int x, int y)
    {
        char sign = SignAt(x, y);
        if (Trees.TryGetValue(sign, out Picture[]? trees)) return trees[(int)((uint)(x * 73856093 ^ y * 19349663) / 7 % trees.Length)];
        if (!Walls.TryGetValue(sign, out Func<Sides, Picture>? wall)) return null;
        Sides joined = Sides.None;
        if (SignAt(x, y + 1) == sign) joined |= Sides.Up;
        if (SignAt(x + 1, y) == sign) joined |= Sides.Right;
        if (SignAt(x, y - 1) == sign) joined |= Sides.Down;
        if (SignAt(x - 1, y) == sign) joined |= Sides.Left;
        return wall(joined);
    }

    /// <summary>All that stands side by side: a single thing to keep in order, however long the wall.</summary>
    sealed class Row((Picture Picture, float X)[] things) : Visual
    {
        readonly SkiaSharp.SKRect bounds = things.Select(it => SkiaSharp.SKRect.Create(it.Picture.Bounds.Left + it.X, it.Picture.Bounds.Top, it.Picture.Bounds.Width, it.Picture.Bounds.Height))
            .Aggregate(SkiaSharp.SKRect.Union);

        public override IEnumerable<Picture> Pictures => things.Select(it => it.Picture).Distinct();

        public override SkiaSharp.SKRect Bounds => bounds;

        public override void Draw(Painter painter)
        {
            foreach (var (picture, x) in things) painter.Draw(picture, Object, RestScale, shift: new Vector2(x, 0));
        }
    }
}

/// <summary>In a land seen from above: hides what is further up, and is hidden by what is further down, wherever it goes.</summary>
public sealed class ByHeight : Component
{
    protected override void OnCreated() => OnAfterFrame();

    protected override void OnAfterFrame() => Object.Order = Field.OrderAt(Object.WorldPosition.Y);
}
