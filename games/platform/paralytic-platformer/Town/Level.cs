/*
 * Makes the objects of a level from its map. Things yields the ground, then blocks of equal signs,
 * the borders, and last the single signs. There '<' and 'v' look for their partners '>' and '^' to
 * become a raft or a lift; other signs go to OneOf, which asks Inhabitants before the scenery.
 * Rafts and lifts get the friends as target, to carry them along.
 */
namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>Builds what level.txt shows. One unit of the world is one step; ten of them are the height of the screen.</summary>
sealed class Level(LevelMap map, SceneObject friends)
{
    /// <summary>What the friends stand on, and they themselves.</summary>
    public const int Ground = 8, Friends = 1;

    public const float Pixel = 1 / Pictures.Step;

    const int InFront = 10;

    /// <summary>What stops them or hurts them is seen whole, though they are wide.</summary>
    public const int BeforeFriends = 6;

    static readonly AudioClip splash = Sounds.Effect("splash");
    static readonly Template drops = Bursts.Water(Pixel);

    /// <summary>
    /// Runs lazily: each object is made when the caller asks for the next one, and going through it
    /// twice would build everything twice.
    /// </summary>
    public IEnumerable<SceneObject> Things()
    {
        foreach (SceneObject it in LevelGround.Of(map, solid: "#")) yield return it;
        foreach (Block it in map.Blocks('H')) yield return Solid("House", it, Pictures.House(it.Width, it.Height, it.X));
        foreach (Block it in map.Blocks('X')) yield return Boxes(it);
        // Only the top row of the block becomes boards, and only 0.4 of it is solid. The picture
        // still gets the height from the whole block's lower edge down to what Below finds in its
        // first column; Last throws if there is neither ground nor water.
        foreach (Block it in map.Blocks('='))
            yield return Solid("Jetty", it with { Y = it.Top - 1, Height = 1 }, Pictures.Jetty(it.Width, it.Y - Below(it)), thick: 0.4f);
        foreach (Block it in map.Blocks('J')) yield return FullHouse(it);
        // Only water in the lowest row makes a lake.
        foreach (Block it in map.Blocks((x, y) => y == 0 && map[x, 0] == '~')) yield return Lake(it);
        // The walls are 2 wide around their middle, so this one covers -2 to 0 and the other
        // begins exactly at the map's width.
        yield return Border(-1);
        yield return Border(map.Width + 1);
        foreach (var (x, y, sign) in map.Signs)
        {
            // The partner is the first '>' in the same row further right. First throws if there is
            // none, so each '<' needs one; the same holds for 'v' and a '^' above it.
            if (sign == '<') yield return Raft(x, map.Signs.First(it => it.Sign == '>' && it.Y == y && it.X > x).X, y);
            else if (sign == 'v') yield return Lift(x, y, map.Signs.First(it => it.Sign == '^' && it.X == x && it.Y > y).Y);
            else if (OneOf(sign, new Vector2(x + 0.5f, y), x) is SceneObject thing) yield return thing;
        }
    }

    /// <summary>Somebody has fallen into the lake.</summary>
    public static void Splash(Vector2 at)
    {
        splash.Play();
        drops.Copy(at: at + new Vector2(0, 1));
    }

    /// <summary>
    /// Null means that nobody knows the sign, and Things leaves it out. Inhabitants go first, so a
    /// scenery picture with one of their signs would not be seen.
    /// </summary>
    static SceneObject? OneOf(char sign, Vector2 at, int number) => sign switch
    {
        'T' => new SceneObject("Temple", at, order: -2) { new Prop(Pictures.Temple, scale: Pixel), Goal(new Vector2(0, 0.1f)) },
        'i' => new Prop(LookOf(sign, number), at, Pixel, order: -6),
        'f' or 'r' => Growing(sign, at, number),
        _ => Inhabitants.Make(sign, at, number) ?? (Pictures.Scenery.ContainsKey(sign) ? new Prop(LookOf(sign, number), at, Pixel, order: -2) : null),
    };

    /// <summary>
    /// The number is the sign's column, so a map looks the same each time: of three pictures,
    /// column 7 takes index 1.
    /// </summary>
    static Picture LookOf(char sign, int number) => Pictures.Scenery[sign][number % Pictures.Scenery[sign].Length];

    static SceneObject Growing(char sign, Vector2 at, int number) => new Prop(LookOf(sign, number), at, Pixel, order: -1) { new Sway(4, 2.6f) };

    /// <summary>The height of the ground or water under some boards.</summary>
    int Below(Block boards) => Enumerable.Range(0, boards.Y).Last(y => map[boards.X, y] is '#' or '~');

    /// <summary>Nobody runs out of the level.</summary>
    SceneObject Border(int x) => new("Border", at: (x, map.Height / 2f), layer: Ground) { new BoxCollider(new Vector2(2, 2 * map.Height)) };

    static SceneObject Solid(string name, Block it, Picture picture, float thick = 0) => new(name, at: (it.X, it.Top), layer: Ground)
    {
        Body(it, thick > 0 ? thick : it.Height),
        new Prop(picture, scale: Pixel),
    };

    /// <summary>
    /// The object stands at the block's upper left corner, so the body is shifted by half its size
    /// to the right and down: 4 by 2 has its middle at (2, -1).
    /// </summary>
    static BoxCollider Body(Block it, float high) => new(new Vector2(it.Width, high), new Vector2(it.Width, -high) / 2);

    /// <summary>
    /// One body for the whole stack; the crates are only pictures. Two rows stand at -2 and -1,
    /// counted from the top edge.
    /// </summary>
    static SceneObject Boxes(Block it) => new("Boxes", at: (it.X, it.Top), layer: Ground, order: BeforeFriends)
    {
        Body(it, it.Height),
        from x in Enumerable.Range(0, it.Width)
        from y in Enumerable.Range(0, it.Height)
        select new Prop(Pictures.Crate, at: (x + 0.5f, -it.Height + y), scale: Pixel),
    };

    /// <summary>In front of whoever falls in.</summary>
    static SceneObject Lake(Block it) => new("Lake", at: (it.Middle.X, -0.1f), scale: Pixel, order: InFront)
    {
        new Wallpaper(Pictures.Waves, it.Width * Pictures.Step, Pictures.LakeDepth) { Speed = new Vector2(-24, 0) },
    };

    /// <summary>
    /// From 4 to 13 the middle is 9 and the swing (10 - 3) / 2 = 3.5. The raft is 3 wide, so its
    /// edges reach exactly 4 and 14, the outer sides of both signs.
    /// </summary>
    SceneObject Raft(int from, int to, int y) => Moving("Raft", new Vector2((from + to + 1) / 2f, y + 1), Pictures.Raft,
        new JCP_Oscilate { Horizontal = (to - from + 1 - 3) / 2f, Frequency = 0.8f });

    /// <summary>
    /// From 2 to 6 the middle is 5 and the swing 2, so the surface goes between 3 and 7, the upper
    /// edges of both cells. The vertical swing is a cosine, so it begins at the top.
    /// </summary>
    SceneObject Lift(int x, int low, int high) => Moving("Lift", new Vector2(x + 0.5f, (low + high) / 2f + 1), Pictures.Lift,
        new JCP_Oscilate { Vertical = (high - low) / 2f, Frequency = 0.9f });

    /// <summary>Three steps wide, with room above it in which one belongs to it.</summary>
    SceneObject Moving(string name, Vector2 at, Picture picture, JCP_Oscilate way) => new(name, at, layer: Ground)
    {
        way,
        new BoxCollider(new(3, 0.4f), new(0, -0.2f)),
        new Prop(picture, scale: Pixel),
        new SceneObject("Riders") { new BoxCollider(new(2.8f, 0.5f), new(0, 0.3f)) { IsSolid = false }, new JCP_AttatchToPlatform { Target = friends } },
    };

    static SceneObject FullHouse(Block it) => new("Full house", at: (it.X, it.Top), layer: Ground)
    {
        Body(it, it.Height),
        new Prop(Pictures.FullHouse, scale: Pixel),
        Goal(new Vector2(it.Width / 2f, 0)),
    };

    /// <summary>Here the friends have arrived. It reaches so high that nobody jumps over it.</summary>
    static SceneObject Goal(Vector2 at) => new("Goal", at, tag: "Enemy")
    {
        new BoxCollider(new(1.4f, 7), new(0, 3.5f)),
        new SceneObject("Arrow", at: (0, 2.9f), scale: Pixel) { new PointingArrow() },
    };
}
