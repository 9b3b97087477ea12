/*
 * Builds the second half and wires its parts together: a tower of wall stretches, a random row of
 * grapes and dry branches along it, Kiro, and the controls on a canvas. The two tool buttons only
 * emit events; the manager, which holds the items, the camera, the display and the sounds share
 * one dispatcher. The item Kiro touches, asked through the manager, also decides when the camera
 * waits and when help appears. Build must set the camera's height and add the finished objects to
 * the scene.
 */
namespace Kelmo.Games.Videira1.Game2;

/// <summary>The second half: up to the top of the tower, in full sun.</summary>
sealed class ClimbScene
{
    const int VineCount = 10;

    /// <summary>
    /// Heights in world units, from the first item up to the parapet; three items share one stretch
    /// of wall.
    /// </summary>
    const float FirstItem = 4.5f, LastItem = 93, Distance = Tower.Stretch / 3, Top = 99;

    readonly VR1_GameManager game = new();
    readonly EventDispatcher events;
    readonly VR1_KiroManager manager;
    readonly VR1_Item[] items;
    readonly SceneObject kiro = Tower.Kiro(feet: -2.5f, size: 2.05f), top = AtTop();

    /// <summary>Each counter is on its button: above they would hide what comes.</summary>
    readonly Tally grapes = new(Pictures.Grapes, Place.Bottom(236, x: 170)), dry = new(Pictures.DryBranch, Place.Bottom(236, x: -170));

    readonly HeartRow hearts = TopRow.Hearts(VR1_KiroManager.Lives);
    readonly Label time = new("", Plate.Style);
    readonly SceneObject cut, pick;

    ClimbScene()
    {
        // Taken before the items are made, because each keeps this dispatcher to report that it
        // was left behind.
        events = game.Dispatcher;
        // The count is cut down to a whole number, so the uppermost item lies at least one
        // Distance below LastItem.
        items = [.. Enumerable.Range(0, (int)((LastItem - FirstItem) / Distance)).Select(_ => NewItem())];
        manager = new VR1_KiroManager(events, items);
        cut = Tool("Cut", x: -170, Pictures.Scissors, Sky, Key.Left, () => events.Emit(new OnClickCut()));
        pick = Tool("Pick", x: 170, Pictures.Basket, Olive, Key.Right, () => events.Emit(new OnClickChest()));
        // The climbing Kiro gives way to the group at the top, which has a Kiro of its own;
        // without the swap he would be seen twice.
        events.Subscribe<OnGameEnd>(_ => (kiro.Active, top.Active) = (false, true));
    }

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = Tower.Stretch / 2;
        scene.Add(new ClimbScene().All());
    }

    SceneObject[] All() =>
    [
        Tower.Sky(Scenery.TallHeaven),
        top,
        new Prop(Pictures.LastStretch, at: (0, VineCount * Tower.Stretch), scale: Tower.Pixel) { Order = -11 },
        new Prop(Pictures.Parapet, at: (0, Top), scale: Tower.Pixel) { Order = -11 },
        .. Enumerable.Range(0, VineCount).Select(i => Tower.Part(i * Tower.Stretch, Pictures.SunnyWall, i, windowY: -0.4f)),
        LastWindows(),
        .. items.Select((item, i) => Placed(item, FirstItem + i * Distance)),
        kiro,
        Controls(),
    ];

    Canvas Controls()
    {
        var timer = new Timer { TextSink = time };
        // One object is shared by the display and the camera: until its move is made, the climb
        // halts whenever an item is touched.
        var move = new FirstMove(IsAtBranch);
        var ui = new VR1_UIManager(events, timer, move) { Hearts = hearts, Grapes = grapes, Branches = dry, Display = Display() };
        var camera = new VR1_CameraManager(events, kiro, move, IsAtBranch);
        return new Canvas
        {
            new SceneObject("Game") { game, manager, timer, ui, camera, move, new VR1_AudioManager(events) },
            ui.Display,
            new SceneObject("Help", order: 5)
            {
                IdleHelp.HowToChoose([cut, pick], () => IsAtBranch() && !Led.HasLost, first: 1, patience: 1),
                new PressHere(patience: 0.4f) { { cut, () => Needs(isGrape: false) }, { pick, () => Needs(isGrape: true) } },
            },
            ui.DeathMenu, ui.TimeMenu,
        };
    }

    /// <summary>Whoever has lost, and hesitates again, is shown the right tool: every branch passes soon.</summary>
    bool Needs(bool isGrape) => Led.HasLost && manager.Touched?.IsGrape == isGrape;

    SceneObject Display() => new("Display")
    {
        new Prop(Pictures.Haze, at: Place.Top(0)), TopRow.Pause(VR1_GameManager.SceneToRestart),
        SlideIn(from: 200, hearts, TopRow.Clock(time)),
        SlideIn(from: -320, cut, pick, grapes, dry),
    };

    /// <summary>
    /// Gives each object its own slide and returns the same array, so the call can stand inside an
    /// object's list of children. A positive start comes from above, a negative one from below.
    /// </summary>
    static SceneObject[] SlideIn(float from, params SceneObject[] several)
    {
        foreach (SceneObject it in several) it.Add(new SlidesIn(new(0, from), delay: 1));
        return several;
    }

    bool IsAtBranch() => manager.Touched is not null;

    /// <summary>
    /// The name does double duty: in lower case it is also the key of the button's text, so "Cut"
    /// looks up "cut".
    /// </summary>
    static SceneObject Tool(string name, float x, Picture sign, SKColor colour, Key key, Action use) => new(name, Place.Bottom(118, x))
    {
        new CardButton(sign, Texts.Get(name.ToLowerInvariant()), colour, use, width: 290, height: 190) { Key = key, AtOnce = true, Sound = null },
    };

    /// <summary>
    /// Inactive until the game ends. Its order of -12 puts it behind the parapet at -11.
    /// </summary>
    static SceneObject AtTop() => new("At the top", at: (0, Top), scale: Tower.Pixel, active: false, order: -12)
    {
        new Person(Cast.Peter, at: (-215, -60), scale: 1.8f, Gesture.Cheer),
        new Person(Cast.Grandmother, at: (215, -60), scale: 1.8f, Gesture.Wave),
        new Person(Cast.Kiro, at: (0, -40), scale: 2, Gesture.Cheer),
    };

    /// <summary>Where the climb ends, below the parapet.</summary>
    static SceneObject LastWindows() => new("Last windows", at: (0, Top - 3.2f), scale: Tower.Pixel, order: -10)
    {
        Tower.Window(1, new(-190, 0), 1.15f), Tower.Window(3, new(190, 0), 1.15f),
    };

    /// <summary>
    /// A draw of 49 makes grapes, 50 a dry branch. The counter's position is passed as a function,
    /// since the bunch asks for it anew at each step of its flight.
    /// </summary>
    VR1_Item NewItem() => Chance.Whole(0, 100) < 50 ? new VR1_Grape(events, () => grapes.WorldPosition) : new VR1_Branch(events);

    static SceneObject Placed(VR1_Item item, float y)
    {
        // A draw of 0 gives -1 and 1 gives 1; the sign picks the side of the trunk and, as a
        // negative width, mirrors the item.
        float side = Chance.Whole(0, 2) * 2 - 1;
        SceneObject placed = item.At(new Vector2(side * 1.5f, y));
        placed.Scale = new Vector2(side, 1) * Tower.Pixel;
        return placed;
    }
}
