namespace Kelmo.Games.SonhosDeJose1;

/// <summary>A maze as its text shows it: the stripes of the sleeper's coat wind through his sunny dream.</summary>
static class MazeLevel
{
    const float Pixel = Field.Pixel;

    /// <summary>The upper edge belongs to hearts and clock.</summary>
    const float RoomAbove = 1.5f;

    /// <summary>Of the sky, which goes on beyond the stripes.</summary>
    static readonly Vector2 skySize = new(1280, 720);

    public static readonly SignedColour[] Colours = [SignedColour.Red, SignedColour.Blue, SignedColour.Yellow, SignedColour.Green];

    static readonly AudioClip chosen = Sounds.Effect("harp-up"), arrived = Sounds.Effect("heart-won");

    public static Field ReadField(int level) => new(new LevelMap(GameFiles.Here.Lines($"maze-{level}.txt"))) { Barred = "~" };

    public static SceneObject Build(int level, VJ_GameManager game, VJ_ControllerManager steering, FollowCamera view)
    {
        Field field = ReadField(level);
        LevelMap map = field.Map;
        VJ_LabirintoButton[] buttons = [.. "1234".Where(sign => field.PlacesOf(sign).Any()).Select(sign => new VJ_LabirintoButton(sign - '0', chosen))];
        Vector2[] starts = [.. buttons.Select((_, i) => field.PlaceOf((char)('1' + i)))];
        var middle = new SceneObject("Middle", at: (map.Width / 2f, (map.Rows + RoomAbove) / 2));
        Vector2 sky = skySize * ((map.Rows + RoomAbove) / skySize.Y * 1.08f);
        var maze = new VJ_LabirintoManager(game, steering)
        {
            allButtons = buttons, view = view, middle = middle, whole = (map.Rows + RoomAbove) / 2,
            sky = new Area(middle.Position - sky / 2, middle.Position + sky / 2),
            kiroPersonagem = number => Joseph(game, steering, starts[number - 1], shown: level == 1 ? Beginning(WaysOf(map, number - 1)[0]) : []),
        };
        foreach (VJ_LabirintoButton button in buttons) button.myLabirintoManager = maze;
        return new SceneObject($"Dream {level}", active: false)
        {
            middle,
            new Prop(Scenery.Heaven, at: (middle.X, middle.Y), scale: sky.X / skySize.X, name: "Sky", order: Field.Flat - 2000),
            map.Blocks(field.IsSolid).Select(it => new SceneObject("Edge", it.Middle, tag: "Wall", layer: Field.Layer)
            {
                new BoxCollider(new Vector2(it.Width, it.Height)), new Body(Moved.ByHand) { Friction = 0 },
            }),
            new Prop(Pictures.Stripes(map), at: (map.Width / 2f, map.Rows / 2f), scale: Pixel, name: "Stripes", order: Field.Flat),
            Sleeper(buttons.Length),
            field.PlacesOf('x').Select(at => End("Thin cow", "Enemy", at, Cow())), field.PlacesOf('E').Select(at => End("Tent", "Finish", at, Tent())),
            new SceneObject("Starts") { buttons.Select((button, i) => Start(button, i, starts[i])) },
            new SceneObject("Choose", scale: Pixel) { IdleHelp.HowToChoose(buttons.Select(button => button.Object), runs: () => game.shouldStartTimer) },
            maze,
        };
    }

    static SceneObject Start(VJ_LabirintoButton button, int number, Vector2 at) => new($"Start {number + 1}", at, scale: Pixel, order: -20)
    {
        new Image(Pictures.Starts[number]) { Touchable = true }, button,
    };

    static SceneObject End(string name, string tag, Vector2 at, params SceneObject[] looks) => new(name, at, tag: tag, order: Field.OrderAt(at.Y))
    {
        new CircleCollider(0.4f) { IsSolid = false }, looks,
    };

    static SceneObject Cow() => new("Look", at: (0, -0.35f), scale: 1.1f * Pixel) { new Prop(Pictures.Cloud, at: (0, 0), scale: 0.9f), new AnimalView(Animals.ThinCow) };

    static SceneObject[] Tent() =>
    [
        new Prop(Pictures.Glow, scale: 1.5f * Pixel), new Prop(Above.Tent, at: (0, 0.3f), scale: 2.3f * Pixel),
        new SceneObject("Father", at: (0.5f, -0.75f), scale: 0.9f * Pixel) { new FigureView(Cast.Jacob, Gesture.Welcome) },
    ];

    static SceneObject Joseph(VJ_GameManager game, VJ_ControllerManager steering, Vector2 at, (int X, int Y)[] shown)
    {
        var view = new FigureView(Cast.Joseph) { Also = Strides.All };
        return new SceneObject("Joseph", at, tag: "Player")
        {
            new Stroll(() => steering.Way) { Speed = 3 }, new VJ_PlayerMovement(game, arrived) { Shown = shown }, new ByHeight(),
            new SceneObject("Look", at: (0, -0.2f), scale: 0.8f * Pixel) { view, new Strides(view), new PopIn() },
        };
    }

    /// <summary>He dreams all of it, and the stripes come from his coat.</summary>
    static SceneObject Sleeper(int stripes) => new("Sleeper", at: (stripes - 0.7f, 1.25f), scale: (0.7f + stripes * 0.1f) * Pixel, order: Field.Flat + 10)
    {
        new Prop(Pictures.SleepersNight), new Person(Cast.Joseph with { Mood = Mood.Asleep }, at: (146, 4), scale: 1.35f, facesLeft: false) { Angle = 90 },
    };

    /// <summary>The places of a stripe from its start to an end; then those of each branch, which begins with the place before its fork.</summary>
    public static IReadOnlyList<IReadOnlyList<(int X, int Y)>> WaysOf(LevelMap map, int colour)
    {
        var ways = new List<List<(int X, int Y)>>(map.Signs.Where(it => it.Sign == '1' + colour).Select(it => new List<(int, int)> { (it.X, it.Y) }));
        for (int i = 0; i < ways.Count; i++)
            while (Ahead(ways[i][^1]) is [var next, .. var others])
            {
                ways.AddRange(others.Select(other => ways[i].TakeLast(2).Append(other).ToList()));
                ways[i].Add(next);
            }
        return ways;

        (int X, int Y)[] Ahead((int X, int Y) at)
        {
            (int X, int Y)[] beside = [(at.X + 1, at.Y), (at.X - 1, at.Y), (at.X, at.Y + 1), (at.X, at.Y - 1)];
            return [.. beside.Where(place => map[place.X, place.Y] != '~' && !ways.Any(way => way.Contains(place)))];
        }
    }

    public static bool IsCorner((int X, int Y) before, (int X, int Y) after) => before.X != after.X && before.Y != after.Y;

    /// <summary>Round its first corner, where a child learns to steer.</summary>
    static (int X, int Y)[] Beginning(IReadOnlyList<(int X, int Y)> way)
    {
        int corner = Enumerable.Range(1, way.Count - 2).First(i => IsCorner(way[i - 1], way[i + 1]));
        return [.. way.Take(corner + 2)];
    }
}
