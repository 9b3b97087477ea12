namespace Kelmo.Games.SonhosDeJose1;

/// <summary>A maze as its text shows it: the coat's stripes wind through clouds, sheaves and stars.</summary>
static class MazeLevel
{
    const float Pixel = Field.Pixel;

    /// <summary>The upper edge belongs to hearts and clock.</summary>
    const float RoomAbove = 1.5f;

    /// <summary>The sky goes on beyond the stripes.</summary>
    const int Around = 5;

    public static readonly SignedColour[] Colours = [SignedColour.Red, SignedColour.Blue, SignedColour.Yellow, SignedColour.Green];

    static readonly AudioClip chosen = Sounds.Effect("harp-up"), arrived = Sounds.Effect("heart-won");

    public static Field ReadField(int level) => new(new LevelMap(GameFiles.Here.Lines($"maze-{level}.txt"))) { Barred = "~s*" };

    public static SceneObject Build(int level, VJ_GameManager game, VJ_ControllerManager steering, FollowCamera view)
    {
        Field field = ReadField(level);
        LevelMap map = field.Map;
        VJ_LabirintoButton[] buttons = [.. "1234".Where(sign => field.PlacesOf(sign).Any()).Select(sign => new VJ_LabirintoButton(sign - '0', chosen))];
        Vector2[] starts = [.. buttons.Select((_, i) => field.PlaceOf((char)('1' + i)))];
        var middle = new SceneObject("Middle", at: (map.Width / 2f, (map.Rows + RoomAbove) / 2));
        var maze = new VJ_LabirintoManager(game, steering)
        {
            allButtons = buttons, view = view, middle = middle, whole = (map.Rows + RoomAbove) / 2,
            sky = new Area(new Vector2(-Around), new Vector2(map.Width + Around, map.Rows + Around)),
            kiroPersonagem = number => Joseph(game, steering, starts[number - 1], FirstStep(field, starts[number - 1])),
        };
        foreach (VJ_LabirintoButton button in buttons) button.myLabirintoManager = maze;
        return new SceneObject($"Dream {level}", active: false)
        {
            middle,
            new SceneObject("Sky", order: Field.Flat - 2000) { new Curtain(Mix(Milk, level % 4 == 1 ? Rose : Lilac, 0.55f)) { Touchable = false } },
            new SceneObject("Clouds", order: Field.Flat - 1000) { Puffs(map) },
            map.Blocks(field.IsSolid).Select(it => new SceneObject("Edge", it.Middle, tag: "Wall", layer: Field.Layer) { new BoxCollider(new Vector2(it.Width, it.Height)), new Body(Moved.ByHand) { Friction = 0 } }),
            Light(Pictures.Sun, -4.1f, map.Rows - 2.4f), Light(Pictures.Moon, map.Width + 4.1f, map.Rows - 0.8f),
            new Prop(Pictures.Stripes(map), at: (map.Width / 2f, map.Rows / 2f), scale: Pixel, name: "Stripes", order: Field.Flat),
            field.PlacesOf('s').Select(at => Bowing(Pictures.Sheaf, at, steering)), field.PlacesOf('*').Select(at => Bowing(Pictures.Star, at, steering)),
            field.PlacesOf('x').Select(at => End("Thin cow", "Enemy", at, Cow())), field.PlacesOf('E').Select(at => End("Tents", "Finish", at, Tents())),
            Floating(Animals.FatCow, -2.4f, 2.2f, 0), Floating(Animals.ThinCow, map.Width + 2.6f, map.Rows - 4, 1),
            Floating(Animals.FatCow, map.Width + 2.2f, 0.6f, 2), Floating(Animals.ThinCow, map.Width / 2f, -2.6f, 3),
            new SceneObject("Starts") { buttons.Select((button, i) => Start(button, i, starts[i])) },
            new SceneObject("Choose", scale: Pixel) { IdleHelp.HowToChoose(buttons.Select(button => button.Object), runs: () => game.shouldStartTimer) },
            maze,
        };

        static SceneObject Light(Picture light, float x, float y) => new Prop(light, at: (x, y), scale: 1.6f * Pixel, order: Field.Flat - 400);
    }

    static SceneObject Start(VJ_LabirintoButton button, int number, Vector2 at) => new($"Start {number + 1}", at, scale: Pixel, order: -20) { new Image(Pictures.Starts[number]) { Touchable = true }, button };

    static SceneObject End(string name, string tag, Vector2 at, params SceneObject[] looks) => new(name, at, tag: tag, order: Field.OrderAt(at.Y)) { new CircleCollider(0.4f) { IsSolid = false }, looks };

    static SceneObject Cow() => new("Look", at: (0, -0.3f), scale: 0.8f * Pixel) { new AnimalView(Animals.ThinCow) };

    static SceneObject[] Tents() =>
    [
        new Prop(Pictures.Glow, scale: Pixel), new Prop(Above.Tent, at: (0, 0.1f), scale: 1.85f * Pixel),
        new SceneObject("Brother", at: (0.85f, -0.6f), scale: 0.6f * Pixel) { new FigureView(Cast.Brothers[1], Gesture.Wave) },
    ];

    /// <summary>Off a start only one way leads on.</summary>
    static Vector2 FirstStep(Field field, Vector2 start) => new[] { Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY }
        .First(way => Ways.PlaceOf(start + way) is var (x, y) && !field.IsSolid(x, y));

    static SceneObject Joseph(VJ_GameManager game, VJ_ControllerManager steering, Vector2 at, Vector2 firstStep)
    {
        var view = new FigureView(Cast.Joseph) { Also = Strides.All };
        return new SceneObject("Joseph", at, tag: "Player")
        {
            new Stroll(() => steering.Way) { Speed = 3 }, new VJ_PlayerMovement(game, arrived) { FirstStep = firstStep }, new ByHeight(),
            new SceneObject("Look", at: (0, -0.2f), scale: 0.65f * Pixel) { view, new Strides(view), new PopIn() },
        };
    }

    /// <summary>The sky is that of all mazes; only small clouds lie in it.</summary>
    static IEnumerable<Prop> Puffs(LevelMap map) =>
        from x in Enumerable.Range(-Around / 2, map.Width / 2 + Around)
        from y in Enumerable.Range(-Around / 2, map.Rows / 2 + Around)
        where (x * 7 + y * 5) % 3 == 0
        select new Prop(Pictures.Puff, at: (2 * x + y % 2 * 0.8f, 2 * y), scale: Pixel, name: "Puff");

    /// <summary>Large cows on clouds drift by in front.</summary>
    static SceneObject Floating(Animal cow, float x, float y, float offset) => new("Floating", at: (x, y), order: -15)
    {
        new Swing { Horizontal = 0.7f, Vertical = 0.2f, Frequency = 0.5f, Offset = offset },
        new SceneObject("Look", scale: 1.35f * Pixel) { new Prop(Pictures.Cloud, at: (0, -4), scale: 1.6f), new SceneObject("Cow") { cow.View(flip: x > 0) } },
    };

    /// <summary>As in his dreams: sheaves and stars bow to Joseph when he comes by.</summary>
    static SceneObject Bowing(Picture thing, Vector2 at, VJ_ControllerManager steering)
    {
        const float Near = 1.9f, Low = 62, PerSecond = 260;
        SceneObject look = new Prop(thing, scale: 0.5f * Pixel);
        return new SceneObject("Bowing", at - new Vector2(0, 0.45f), order: Field.OrderAt(at.Y))
        {
            look,
            new EachFrame(() =>
            {
                Vector2? way = steering.currentPlayer?.Object.WorldPosition - at;
                float goal = way is Vector2 to && to.Length() < Near ? to.X > 0 ? -Low : Low : 0;
                look.Angle = Smooth.Towards(look.Angle, goal, PerSecond * Time.Delta);
            }),
        };
    }
}
