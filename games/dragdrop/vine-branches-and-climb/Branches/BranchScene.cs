namespace Kelmo.Games.Videira1.Game1;

/// <summary>The first half: four stretches of the vine above each other. From a window in each a friend waits for its grapes.</summary>
sealed class BranchScene
{
    /// <summary>In pixels from the middle of a stretch.</summary>
    const float Trunk = -235, Window = 392;

    /// <summary>Between the first vine and the last one each is drawn by lot: another branch over the one with the grapes.</summary>
    static readonly int[][] templates = [[1, 0], [2, 0], [3, 0]];

    /// <summary>How high the loose branches lie: whatever is above, the grapes have room to hang.</summary>
    static readonly float[][] loose = [[-262, -455], [-550, -270]];

    readonly VR1_GameManager game = new();
    readonly EventDispatcher events;
    readonly VR1_VineManager manager;
    readonly List<VR1_Vine> vines = [];
    readonly List<SceneObject> slots = [], branches = [];
    readonly SceneObject kiro = Tower.Kiro(feet: -4.75f, size: 1.7f);

    BranchScene()
    {
        events = game.Dispatcher;
        manager = new VR1_VineManager(events, vines);
        kiro.X = Trunk * Tower.Pixel;
        AddVine([0], size: 1.55f, places: [60], lie: [-440]);           // so large and alone, it shows what is to be done
        while (vines.Count < VR1_VineManager.VineCount) AddVine(templates.GetRandomItem(), size: 1.12f, places: [205, 0], lie: loose.GetRandomItem());
        AddVine([1, 3, 0], size: 0.95f, places: [330, 150, -30], lie: [-400, -550, -225]);
    }

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = Tower.Stretch / 2;
        scene.Add(new BranchScene().All());
    }

    SceneObject[] All() =>
    [
        Tower.Sky(Scenery.TallHills),
        Wall(),
        .. slots.Select(Light), .. slots,
        kiro,
        .. branches,
        new SceneObject("Help", scale: Tower.Pixel, order: 5) { IdleHelp.HowToDrag(Loose(), slots.Where(IsSeen), () => manager.IsPlaying, leads: true) },
        Display(),
    ];

    /// <summary>Those of the vine in view.</summary>
    IEnumerable<SceneObject> Loose()
    {
        foreach (VR1_Branch branch in manager.Vine.Loose) yield return branch.Object;
    }

    SceneObject Wall() => new("Tower", scale: Tower.Pixel, order: -10)
    {
        Enumerable.Range(0, vines.Count + 1).Select(i => new Prop(i < 2 ? Pictures.CoolWall : Pictures.SunnyWall, at: (0, i * Pictures.WallHeight))),
        Enumerable.Range(0, vines.Count + 1).Select(i => new Prop(Pictures.Trunk, at: (Trunk, i * Pictures.WallHeight))),
        new Prop(Pictures.Grass, at: (0, -Pictures.WallHeight / 2)),
        vines.Select(vine => vine.Friend),
    };

    Canvas Display()
    {
        var time = new Label("", Plate.Style);
        var timer = new Timer { TextSink = time };
        HeartRow hearts = TopRow.Hearts(VR1_VineManager.Lives);
        SceneObject clock = TopRow.Clock(time);
        clock.Add(new SlidesIn(new(0, 200), delay: 2.5f));
        var ui = new VR1_UIManager(events, timer, hearts, () => manager.IsPlaying);
        return new Canvas
        {
            new Prop(Pictures.Haze, at: Place.Top(0)),
            new SceneObject("Game") { game, manager, timer, ui, new VR1_CameraController(events, kiro), new VR1_AudioManager(events) },
            TopRow.Pause(VR1_GameManager.SceneToRestart), hearts, clock, ui.DeathMenu,
        };
    }

    void AddVine(int[] kinds, float size, float[] places, float[] lie)
    {
        int number = vines.Count;
        SceneObject[] own = [.. kinds.Select((kind, i) => Slot(kind, Placed(Trunk + Pictures.HalfBranch * size, places[i]), size))];
        var vine = new VR1_Vine(number * Tower.Stretch, own, new HungryFriend(number, new Vector2(190, Window + number * Pictures.WallHeight)));
        for (int i = 0; i < kinds.Length; i++)
        {
            var branch = new VR1_Branch(events, vine, kinds[i], own[i]);
            vine.Branches.Add(branch);
            branches.Add(branch.At(Placed(90, lie[i]), size * Tower.Pixel));
        }
        vines.Add(vine);
        slots.AddRange(own);

        Vector2 Placed(float x, float y) => new(x * Tower.Pixel, y * Tower.Pixel + number * Tower.Stretch);
    }

    static SceneObject Slot(int kind, Vector2 at, float size) => new("Slot", at, size * Tower.Pixel)
    {
        new DropPlace(piece => piece.Get<VR1_Branch>().Id == kind), new Image(Pictures.Shapes[kind]),
    };

    /// <summary>Behind a place that still waits. It isn't part of it: a branch laid down in the light hasn't been given to it.</summary>
    static SceneObject Light(SceneObject slot)
    {
        var light = new Prop(Pictures.Halo, at: slot.Position, scale: slot.Scale.X);
        light.Add(new EachFrame(() => light.Alpha = slot.Alpha * (0.75f + 0.25f * MathF.Sin((float)Time.Now * 3))));
        return light;
    }

    static bool IsSeen(SceneObject slot) => MathF.Abs(slot.Y - Camera.Position.Y) < Tower.Stretch / 2;
}
