/*
 * Turns the letters of a LevelMap into scene objects. Things first yields the large blocks (earth,
 * houses, boxes, jetties, full house, lakes), then goes through the single signs, where two signs
 * together make a raft or a lift and OneOf handles the rest. Solid things hang down from their
 * upper left corner and lie on the Ground layer, which LakeRescue also probes. The sequence is
 * lazy, so an object is created only when the caller asks for the next one.
 */
using Engine.Physics;

namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>Builds what level.txt shows. One unit of the world is one step; ten of them are the height of the screen.</summary>
sealed class Level(LevelMap map, SceneObject friends)
{
    /// <summary>What the friends stand on, and they themselves.</summary>
    public const int Ground = 8, Friends = 1;

    /// <summary>
    /// Pictures are drawn with Pictures.Step pixels to a step, and this scale brings them back to
    /// world units. The lake does both: its width is multiplied by Step, then scaled by Pixel.
    /// </summary>
    public const float Pixel = 1 / Pictures.Step;

    /// <summary>
    /// InFront lies above the scenery at order -1 and below the splash of LakeRescue at 20.
    /// </summary>
    const int InFront = 10, LongestPiece = 8;

    public IEnumerable<SceneObject> Things()
    {
        foreach (Block it in map.Blocks('#')) yield return Earth(it);
        foreach (Block it in map.Blocks('H')) yield return Solid("House", it, Pictures.House(it.Width, it.Height, it.X));
        foreach (Block it in map.Blocks('X')) yield return Boxes(it);
        // Only the top row of the block is kept: Y = 2 and Height = 3 become Y = 4 and Height = 1,
        // with the top still at 5. The body is thinner still, 0.4 of a step.
        foreach (Block it in map.Blocks('=')) yield return Solid("Jetty", it with { Y = it.Top - 1, Height = 1 }, Pictures.Jetty(it.Width), thick: 0.4f);
        foreach (Block it in map.Blocks('J')) yield return FullHouse(it);
        // Only blocks that reach down to the lowest row become a lake.
        foreach (Block it in map.Blocks('~').Where(it => it.Y == 0)) yield return Lake(it);
        foreach (var (x, y, letter) in map.Signs)
        {
            // The left end looks for its right end in the same row. First throws if there is none,
            // so every '<' needs a '>' to its right, and every 'v' a '^' above it.
            if (letter == '<') yield return Raft(x, map.Signs.First(it => it.Sign == '>' && it.Y == y && it.X > x).X, y);
            else if (letter == 'v') yield return Lift(x, y, map.Signs.First(it => it.Sign == '^' && it.X == x && it.Y > y).Y);
            else if (OneOf(letter, new Vector2(x + 0.5f, y), x) is SceneObject thing) yield return thing;
        }
    }

    SceneObject? OneOf(char letter, Vector2 at, int number) => letter switch
    {
        '*' => new SceneObject("Star", at + new Vector2(0, 0.5f))
        {
            new CircleCollider(0.45f) { IsSolid = false }, new Treasure(), new Prop(Pictures.Star, scale: Pixel),
        },
        >= '1' and <= '4' => new SceneObject("Tool", at + new Vector2(0, 0.7f))
        {
            new CircleCollider(0.7f) { IsSolid = false }, new Treasure { Tool = letter - '0' },
            new Prop(Pictures.Tools[letter - '1'], at: (0, -0.5f), scale: Pixel * 1.3f) { new Beckon() },
        },
        't' => Obstacle("Thorns", at, new BoxCollider(new(0.7f, 0.7f), new(0, 0.4f)), new Prop(Pictures.Thorns, scale: Pixel)),
        'g' => Obstacle("Goat", at, new BoxCollider(new(0.9f, 0.8f), new(0, 0.45f)), Walking(Animals.Goat, 0.62f), new JCP_Oscilate { Horizontal = 2.5f, Frequency = 0.7f }),
        'h' => Obstacle("Hen", at, new BoxCollider(new(0.5f, 0.5f), new(0, 0.35f)), Walking(Animals.Hen, 0.62f), new JCP_Oscilate { Horizontal = 1.8f, Frequency = 0.9f }),
        'b' => Obstacle("Bee", at + new Vector2(0, 0.5f), new CircleCollider(0.35f), new Prop(Pictures.Bee, scale: Pixel), new JCP_Oscilate { Horizontal = 1.3f, Vertical = 1.3f, Frequency = 1.5f }, new JCP_FlipSprite()),
        _ => Pictures.Scenery.TryGetValue(letter, out Picture[]? looks) ? new Prop(looks[number % looks.Length], at, Pixel, order: -1) : null,
    };

    static SceneObject Walking(Animal animal, float size) => new("Look", scale: Pixel * size) { new AnimalView(animal) };

    static SceneObject Obstacle(string name, Vector2 at, Collider body, SceneObject look, params Component[] ways)
    {
        var it = new SceneObject(name, at, tag: "Obstacle") { body, new Startled(), look };
        foreach (Component way in ways) it.Add(way);
        return it;
    }

    static SceneObject Solid(string name, Block it, Picture picture, float thick = 0) => new(name, at: (it.X, it.Top), layer: Ground)
    {
        Body(it, thick > 0 ? thick : it.Height),
        new Prop(picture, scale: Pixel),
    };

    /// <summary>
    /// The offset hangs the body below the object's position: width 4 and height 2 give the centre
    /// (2, -1), which covers x from 0 to 4 and y from -2 to 0.
    /// </summary>
    static BoxCollider Body(Block it, float high) => new(new Vector2(it.Width, high), new Vector2(it.Width, -high) / 2);

    /// <summary>In pieces, so that only what is near has to be drawn.</summary>
    SceneObject Earth(Block it)
    {
        var earth = new SceneObject("Ground", at: (it.X, it.Top), layer: Ground) { Body(it, it.Height) };
        // A width of 20 gives pieces of 8, 8 and 4, all on the one body above.
        for (int x = 0; x < it.Width; x += LongestPiece)
        {
            int wide = Math.Min(LongestPiece, it.Width - x);
            // Only the outer pieces can have an edge, and only where no earth adjoins in the top
            // row. That row is Top - 1, since Top is the height above it. Outside of the map the
            // indexer gives a blank, which counts as an edge.
            bool endsLeft = x == 0 && map[it.X - 1, it.Top - 1] != '#', endsRight = x + wide == it.Width && map[it.X + it.Width, it.Top - 1] != '#';
            earth.Add(new Prop(Pictures.Ground(wide, it.Height, endsLeft, endsRight), at: (x, 0), scale: Pixel));
        }
        return earth;
    }

    static SceneObject Boxes(Block it) => new("Boxes", at: (it.X, it.Top), layer: Ground)
    {
        Body(it, it.Height),
        from x in Enumerable.Range(0, it.Width)
        from y in Enumerable.Range(0, it.Height)
        select new Prop(Pictures.Crate, at: (x + 0.5f, -it.Height + y), scale: Pixel),
    };

    /// <summary>In front of whoever falls in.</summary>
    static SceneObject Lake(Block it) => new("Lake", at: (it.Middle.X, 0.8f), scale: Pixel, order: InFront)
    {
        new Wallpaper(Pictures.Waves, it.Width * Pictures.Step, 128) { Speed = new Vector2(-24, 0) },
    };

    /// <summary>
    /// The subtracted 3 is the raft's own width. From 4 to 12 the middle is 8.5 and the swing 3, so
    /// the raft's edges stay between 4 and 13, the outer sides of both signs.
    /// </summary>
    SceneObject Raft(int from, int to, int y) => Moving("Raft", new Vector2((from + to + 1) / 2f, y + 1), Pictures.Raft, new JCP_Oscilate { Horizontal = (to - from + 1 - 3) / 2f, Frequency = 0.8f });

    /// <summary>
    /// From 2 to 6 the middle is 5 and the swing 2, so the upper face moves between 3 and 7, the
    /// tops of both signs' cells.
    /// </summary>
    SceneObject Lift(int x, int low, int high) => Moving("Lift", new Vector2(x + 0.5f, (low + high) / 2f + 1), Pictures.Lift, new JCP_Oscilate { Vertical = (high - low) / 2f, Frequency = 0.9f });

    /// <summary>Three steps wide, with room above it in which one belongs to it.</summary>
    SceneObject Moving(string name, Vector2 at, Picture picture, JCP_Oscilate way) => new(name, at, layer: Ground)
    {
        way,
        new BoxCollider(new(3, 0.4f), new(0, -0.2f)),
        new Prop(picture, scale: Pixel),
        new SceneObject("Riders") { new BoxCollider(new(2.8f, 0.5f), new(0, 0.3f)) { IsSolid = false }, new JCP_AttatchToPlatform { Target = friends } },
    };

    /// <summary>
    /// The goal is a child of its own standing on the roof: its box is 1.2 high with its centre at
    /// 0.6, so it begins right at the roof. Its tag sets it apart from the house, which is mere
    /// ground.
    /// </summary>
    static SceneObject FullHouse(Block it) => new("Full house", at: (it.X, it.Top), layer: Ground)
    {
        Body(it, it.Height),
        new Prop(Pictures.FullHouse, scale: Pixel),
        new SceneObject("Open roof", at: (it.Width / 2f, 0.6f), tag: "Enemy")
        {
            new BoxCollider(new(1, 1.2f)),
            new SceneObject("Arrow", at: (0, 2.3f), scale: Pixel) { new PointingArrow() },
        },
    };
}
