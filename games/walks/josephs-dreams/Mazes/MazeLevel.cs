/*
 * Turns the text of a maze into the objects of one dream: sky, walls, painted stripes, starts,
 * cows, tent and sleeper. ReadField makes the Field on which all places rest, and one place of the
 * text is one unit of the world. Build returns the dream switched off; when it is switched on, its
 * VJ_LabirintoManager takes over camera and music and later calls Joseph to make the hero at the
 * chosen start. WaysOf follows a stripe through the text and serves the painting, the hints and
 * the tests alike.
 */
namespace Kelmo.Games.SonhosDeJose1;

/// <summary>A maze as its text shows it: the stripes of the sleeper's coat wind through his sunny dream.</summary>
sealed class MazeLevel(int level, VJ_GameManager game, VJ_ControllerManager steering)
{
    const float Pixel = Field.Pixel;

    /// <summary>The upper edge belongs to hearts and clock.</summary>
    const float RoomAbove = 1.5f;

    /// <summary>Of the sky, which goes on beyond the stripes.</summary>
    static readonly Vector2 skySize = new(1280, 720);

    /// <summary>
    /// The order is a rule: index 0 belongs to the start '1', index 1 to '2' and so on, for the
    /// painted stripes as for the pictures of the starts.
    /// </summary>
    public static readonly SignedColour[] Colours = [SignedColour.Red, SignedColour.Blue, SignedColour.Yellow, SignedColour.Green];

    static readonly AudioClip chosen = Sounds.Effect("harp-up"), arrived = Sounds.Effect("heart-won");

    readonly Field land = ReadField(level);

    LevelMap Map => land.Map;

    /// <summary>With the room above it.</summary>
    float High => Map.Rows + RoomAbove;

    Vector2 Middle => new(Map.Width / 2f, High / 2);

    /// <summary>
    /// A little larger than what the camera shows of the whole maze, so that its limits leave some
    /// margin. With 10 rows High is 11.5, and the sky becomes 11.5 * 1.08 = 12.42 high.
    /// </summary>
    float SkyScale => High / skySize.Y * 1.08f;

    public static Field ReadField(int level) => new(new LevelMap(GameFiles.Here.Lines($"maze-{level}.txt"))) { Barred = "~" };

    public static SceneObject Build(int level, VJ_GameManager game, VJ_ControllerManager steering, FollowCamera view) =>
        new MazeLevel(level, game, steering).All(view);

    SceneObject All(FollowCamera view)
    {
        var middle = new SceneObject("Middle", at: (Middle.X, Middle.Y));
        // Only digits that stand in the text get a button, so a maze may have fewer than four
        // stripes.
        VJ_LabirintoButton[] buttons = [.. "1234".Where(sign => land.PlacesOf(sign).Any()).Select(sign => new VJ_LabirintoButton(sign - '0', chosen))];
        var maze = new VJ_LabirintoManager(game, steering)
        {
            allButtons = buttons, kiroPersonagem = Joseph, playSound = MenuScene.Music,
            view = view, middle = middle, whole = High / 2, sky = new Area(Middle - skySize * SkyScale / 2, Middle + skySize * SkyScale / 2),
        };
        // Buttons and maze need each other. The maze requires its buttons when it is made, so they
        // learn of it afterwards, before any of them can be tapped.
        foreach (VJ_LabirintoButton button in buttons) button.myLabirintoManager = maze;
        return new($"Dream {level}", active: false)
        {
            middle, Sky(), Edges(), Stripes(), Sleeper(buttons.Length),
            land.PlacesOf('x').Select(ThinCow), land.PlacesOf('E').Select(Tent),
            new SceneObject("Starts") { buttons.Select(Start) },
            new SceneObject("Choose", scale: Pixel)
            {
                IdleHelp.HowToChoose(
                    buttons.Select(button => button.Object), () => game.shouldStartTimer && !maze.currentKiro.Alive(), right: () => buttons.First(LeadsOut).Object),
            },
            maze,
        };
    }

    Prop Sky() => new(Scenery.Heaven, at: (Middle.X, Middle.Y), scale: SkyScale, name: "Sky", order: Field.Flat - 2000);

    /// <summary>
    /// Neighbouring barred places become one block. Without friction Joseph glides along a wall
    /// instead of sticking to it.
    /// </summary>
    IEnumerable<SceneObject> Edges() => Map.Blocks(land.IsSolid).Select(it => new SceneObject("Edge", it.Middle, tag: "Wall", layer: Field.Layer)
    {
        new BoxCollider(new Vector2(it.Width, it.Height)), new Body(Moved.ByHand) { Friction = 0 },
    });

    /// <summary>
    /// Centred on the map alone, without the room above: with 10 rows at 5, while Middle lies at
    /// 5.75.
    /// </summary>
    Prop Stripes() => new(Pictures.Stripes(Map), at: (Map.Width / 2f, Map.Rows / 2f), scale: Pixel, name: "Stripes", order: Field.Flat);

    Vector2 PlaceOfStart(int number) => land.PlaceOf((char)('0' + number));

    /// <summary>
    /// Name, place and picture come from the index, but the tap passes on the button's own number.
    /// Both agree only if the digits are used from 1 on without a gap.
    /// </summary>
    SceneObject Start(VJ_LabirintoButton button, int index) => new($"Start {index + 1}", PlaceOfStart(index + 1), scale: Pixel, order: -20)
    {
        new Image(Pictures.Starts[index]) { Touchable = true }, button,
    };

    static SceneObject ThinCow(Vector2 at) => End("Thin cow", "Enemy", at,
        new SceneObject("Look", at: (0, -0.35f), scale: 1.1f * Pixel) { new Prop(Pictures.Cloud, at: (0, 0), scale: 0.9f), new AnimalView(Animals.ThinCow) });

    static SceneObject Tent(Vector2 at) => End("Tent", "Finish", at,
        new Prop(Pictures.Glow, scale: 1.5f * Pixel), new Prop(Above.Tent, at: (0, 0.3f), scale: 2.3f * Pixel),
        new SceneObject("Father", at: (0.5f, -0.75f), scale: 0.9f * Pixel) { new FigureView(Cast.Jacob, Gesture.Welcome) });

    /// <summary>
    /// The circle is not solid: Joseph walks into it, and the contact makes VJ_PlayerMovement read
    /// the tag, "Enemy" or "Finish". Other tags would have no effect there.
    /// </summary>
    static SceneObject End(string name, string tag, Vector2 at, params SceneObject[] looks) => new(name, at, tag: tag, order: Field.OrderAt(at.Y))
    {
        new CircleCollider(0.4f) { IsSolid = false }, looks,
    };

    /// <summary>Where the chosen stripe begins.</summary>
    SceneObject Joseph(int start)
    {
        var view = new FigureView(Cast.Joseph) { Also = Strides.All };
        return new("Joseph", PlaceOfStart(start), tag: "Player")
        {
            new Stroll(() => steering.Way) { Speed = 3 },
            new VJ_PlayerMovement(game, arrived) { Shown = WayToShow(start) },
            new ByHeight(),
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
        // Colour 0 looks for the sign '1'. A colour that is not in the map gives an empty list.
        var ways = new List<List<(int X, int Y)>>(map.Signs.Where(it => it.Sign == '1' + colour).Select(it => new List<(int, int)> { (it.X, it.Y) }));
        // Branches are added to the list while it is gone through, so they are followed in their
        // turn, with forks of their own.
        for (int i = 0; i < ways.Count; i++)
            while (Ahead(ways[i][^1]) is [var next, .. var others])
            {
                // This has to come before the next place is added, as the last two are still the
                // one before the fork and the fork itself. Coming from (4, 1) to a fork at (4, 2)
                // with (5, 2) and (3, 2) free, the way goes on to (5, 2) and a branch (4, 1), (4,
                // 2), (3, 2) begins. Its first place lets the painter round the corner at the
                // fork.
                ways.AddRange(others.Select(other => ways[i].TakeLast(2).Append(other).ToList()));
                ways[i].Add(next);
            }
        return ways;

        (int X, int Y)[] Ahead((int X, int Y) at)
        {
            (int X, int Y)[] beside = [(at.X + 1, at.Y), (at.X - 1, at.Y), (at.X, at.Y + 1), (at.X, at.Y - 1)];
            // Whatever is not '~' counts as stripe, so two stripes side by side need '~' between
            // them. Places already on a way are left out, which keeps it from turning back and
            // ends the loop.
            return [.. beside.Where(place => map[place.X, place.Y] != '~' && !ways.Any(way => way.Contains(place)))];
        }
    }

    /// <summary>
    /// Takes the places before and after the one in question: (2, 3) and (3, 4) make a corner, (2,
    /// 3) and (4, 3) a straight line.
    /// </summary>
    public static bool IsCorner((int X, int Y) before, (int X, int Y) after) => before.X != after.X && before.Y != after.Y;

    /// <summary>All the way to the tent. A stripe that ends at a cow is shown only as far as its first corner: no hand leads there.</summary>
    (int X, int Y)[] WayToShow(int start)
    {
        IReadOnlyList<(int X, int Y)> way = WayOut(start);
        // The start is put in front because NextStep looks up Joseph's own place in this list, and
        // finds no hint if it is missing.
        return way.Count > 0 ? [Ways.PlaceOf(PlaceOfStart(start)), .. way] : Beginning(WaysOf(Map, start - 1)[0]);
    }

    IReadOnlyList<(int X, int Y)> WayOut(int start) => new Ways(land).Find(PlaceOfStart(start), land.PlaceOf('E'));

    bool LeadsOut(VJ_LabirintoButton start) => WayOut(start.Number).Count > 0;

    /// <summary>Round its first corner, where a child learns to steer.</summary>
    static (int X, int Y)[] Beginning(IReadOnlyList<(int X, int Y)> way)
    {
        // The way must have a corner, or First throws. For (1, 0), (1, 1), (1, 2), (2, 2), (3, 2)
        // it is index 2, and four places are kept, up to (2, 2), so that the hint still points
        // onwards at the corner.
        int corner = Enumerable.Range(1, way.Count - 2).First(i => IsCorner(way[i - 1], way[i + 1]));
        return [.. way.Take(corner + 2)];
    }
}
