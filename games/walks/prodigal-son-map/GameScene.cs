/*
 * Builds the walk from the letters of the map: the constructor looks up the places and makes the
 * bridge, the two people, the logs and the lookouts, and All then sets them into the scene with
 * the rest. Logs and lookouts are paired by index along Lands.Way, which ShowWayOn relies on in
 * each frame. Exits between neighbouring screens tell FP1_GameController which land is shown, and
 * the contact behind the bridge belongs to BridgeController. Sunset only reads the clock of the
 * HUD and colours the light by it.
 */
namespace Kelmo.Games.FilhoProdigo1;

/// <summary>The six lands as map.txt shows them, by day, until the sun goes down.</summary>
sealed class GameScene
{
    const float Pixel = Field.Pixel, Person = 0.95f * Pixel;

    const int OverTrees = -30;

    static readonly SKColor[] doors = [Coral, Lake, Olive, Sun];

    readonly Lands lands = new();
    readonly BrokenBridge bridge;
    readonly SceneObject son, father;
    readonly SceneObject[] logs, ways;

    GameScene()
    {
        Camera.HalfHeight = Lands.View;
        // One 'F' for each land, in the order of the way home. Single throws if a land has none or
        // more than one, so the map must keep exactly one in each.
        Vector2[] lookouts = [.. Lands.Way.Select(land => Field.PlacesOf('F').Single(at => Lands.At(at) == land))];
        // The bridge starts at the leftmost '='. Each find lays one plank and counts one log, so
        // the five here go with FP1_HudController.Logs.
        bridge = new(Field.PlacesOf('=').MinBy(at => at.X), planks: 5);
        son = Son(Field.PlaceOf('@'));
        father = Father(lookouts[^1]);
        // Sorted by the land's position in Lands.Way, not by its number: a log in land 2 comes
        // first, one in land 0 third. ShowWayOn takes logs[step] to lie in Lands.Way[step], which
        // holds only while the lands have one log each, from the first on without a gap.
        logs = [.. Field.PlacesOf('P').OrderBy(at => Array.IndexOf(Lands.Way, Lands.At(at))).Select(Log)];
        // One lookout for each log, at the 'F' of the same step. With five logs the sizes run from
        // 0.75 to 0.95, and the last 'F' gets none, as the father himself stands there.
        ways = [.. logs.Select((_, step) => Lookout(lookouts[step], size: 0.75f + 0.05f * step))];
    }

    /// <summary>
    /// It has the name of its type, so Field.Pixel and Field.OrderAt still reach the static
    /// members, while PlacesOf and Land go to the field of this map.
    /// </summary>
    Field Field => lands.Field;

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All() =>
    [
        new SceneObject("Music") { new BackgroundMusic(MenuScene.Music) },
        new SceneObject("Game") { new FP1_GameController { ways = new Ways(Field) } },
        Field.Land(),
        new SceneObject("Houses") { lands.Map.Blocks('H').Select(House) },
        new SceneObject("Pigs") { Field.PlacesOf('p').Select(Pig) },
        new SceneObject("Bridges") { Field.PlacesOf('_').Select(at => new Prop(Above.Bridge(), at, Pixel, order: Field.Flat)) },
        bridge, new Prop(Above.Plank, at: bridge.Position + new Vector2(1.33f, 0), scale: Pixel, order: Field.Flat),
        new SceneObject("Logs") { logs },
        new SceneObject("Exits") { lands.Borders().SelectMany(it => new[] { Exit(it.From, it.To), Exit(it.To, it.From) }) },
        new SceneObject("Meeting", at: bridge.Position + new Vector2(2.6f, 0))
        {
            new BoxCollider(new Vector2(0.4f, 3)) { IsSolid = false }, new BridgeController(bridge, son, father),
        },
        son, father,
        new SceneObject("Ways on") { ways, new EachFrame(ShowWayOn) },
        new SceneObject("Evening", order: -20) { new Sunset() },
        Weather.Wind(() => 0.3f, Carried.Leaves, scale: Lands.View / 360),
    ];

    /// <summary>Only once the wood of this land is found: before, it would lead away from it.</summary>
    void ShowWayOn()
    {
        // Asked anew in each frame, so a lookout hides when he leaves its land and is there again
        // when he comes back.
        for (int step = 0; step < ways.Length; step++) ways[step].Active = !logs[step].Alive() && Lands.Way[step] == FP1_GameController.instance.m_indexMap;
    }

    /// <summary>
    /// The HUD, the lookouts and FairPlayer find him by the name "Player", so it can't be changed
    /// here alone.
    /// </summary>
    static SceneObject Son(Vector2 at)
    {
        var view = new FigureView(Pictures.Son) { Also = Strides.All };
        return new("Player", at, tag: "Player")
        {
            new FP1_PlayerScript(), new ByHeight(), new Footprints(Footprints.Sandal),
            new SceneObject("Look", at: (0, -0.25f), scale: Person) { view, new Strides(view) },
        };
    }

    static SceneObject House(Block place, int number)
    {
        // A house 4 wide has the plum door; the others take the four colours in turn by their
        // number in the list, so number 5 gets doors[1].
        SKColor door = place.Width == 4 ? Plum : doors[number % doors.Length];
        return new Prop(Above.House(door, place.Width, place.Height), place.Middle, Pixel, order: Field.OrderAt(place.Y + 0.5f));
    }

    static SceneObject Pig(Vector2 at) => new("Pig", at - new Vector2(0, 0.3f), 0.8f * Pixel, order: Field.OrderAt(at.Y))
    {
        new AnimalView(Animals.Pig) { FacesLeft = at.X > 38 },
    };

    /// <summary>It lies high in its place, so that no tree below hides it.</summary>
    static SceneObject Log(Vector2 at) => new("Log", at, order: Field.OrderAt(at.Y))
    {
        new CircleCollider(0.4f) { IsSolid = false },
        new SceneObject("Look", at: (0, 0.25f), scale: 1.2f * Pixel)
        {
            new SceneObject("Plank") { new Image(Pictures.Log), new Bounces(height: 8) },
        },
    };

    static SceneObject Father(Vector2 at)
    {
        var view = new FigureView(Cast.Father, Gesture.Wave) { Also = Strides.All };
        return new SceneObject("Father", at)
        {
            new ByHeight(), new SceneObject("Look", at: (0, -0.25f), scale: 1.1f * Pixel) { view, new Strides(view) },
        };
    }

    /// <summary>This way to the father; with each land he is larger.</summary>
    static SceneObject Lookout(Vector2 at, float size)
    {
        Vector2 aside = at - Lands.MiddleOf(Lands.At(at));
        // Tells whether the place lies nearer to a side edge or to the upper or lower one,
        // measured by the screen's own proportions. For (-5, 0.5) from the middle, 5 * 6 = 30 is
        // more than 0.5 * 11 = 5.5, so it is level and the pointer turns to the left, 180.
        bool isLevel = MathF.Abs(aside.X) * Lands.High > MathF.Abs(aside.Y) * Lands.Wide;
        // Moves the sign 0.8 back towards the middle of the land, away from the edge it points to.
        Vector2 inward = -0.8f * (isLevel ? new Vector2(MathF.Sign(aside.X), 0) : new Vector2(0, MathF.Sign(aside.Y)));
        return new SceneObject("Lookout", at + inward, size * Pixel, order: OverTrees)
        {
            new Prop(Pictures.Halo), new Prop(Pictures.Pointer) { Angle = isLevel ? aside.X > 0 ? 0 : 180 : aside.Y > 0 ? 90 : -90 }, new Prop(Pictures.Face),
            new ClearsFor(() => Scenes.Find("Player")),
        };
    }

    /// <summary>A little before the edge of a screen; behind it he is on the next one.</summary>
    static SceneObject Exit(Vector2 from, Vector2 to)
    {
        // One step long, along x or y. From x 10.5 to 11.5 the exit stands at 10.9, 0.2 deep and
        // 0.9 across, and the doorway leads to 11.55. The exit back stands at 11.1, so he arrives
        // 0.45 beyond it and not on it.
        Vector2 way = to - from;
        return new SceneObject("Exit", at: from + way * 0.4f)
        {
            new BoxCollider(Vector2.Abs(way) * 0.2f + new Vector2(MathF.Abs(way.Y), MathF.Abs(way.X)) * 0.9f) { IsSolid = false },
            new Doorway(to + way * 0.05f) { OnPassed = () => FP1_GameController.instance.SetCameraIndex(Lands.At(to)) },
        };
    }

    /// <summary>The light tells the time: at last it is nearly night.</summary>
    sealed class Sunset : Component
    {
        readonly Curtain light = new(default) { Touchable = false };

        protected override void OnCreated() => Object.Add(light);

        protected override void OnFrame()
        {
            if (FP1_HudController.Found is not { Late: float late }) return;               // it stays evening when the buttons are gone
            // Below 0 until 60% of the time is over, then up to 1 at the end; with 300 seconds it
            // starts at 180.
            float dusk = (late - 0.6f) / 0.4f;
            // Clear until 30% of the time, then coral up to 0.18 at 60%. From there it turns to
            // night and thickens to 0.18 + 0.6 * 0.4 = 0.42. Both branches give the same coral at
            // 0.18 where they meet, so the light doesn't jump.
            light.Colour = dusk < 0 ? Clear(Coral, 0.18f * MathF.Max(0, late - 0.3f) / 0.3f) : Clear(Mix(Coral, Night, dusk), 0.18f + 0.6f * (late - 0.6f));
        }
    }
}
