namespace Kelmo.Games.Videira1;

/// <summary>The first half: four stretches of the vine above each other. From a window in each a friend waits for its grapes.</summary>
static class BranchScene
{
    /// <summary>In pixels from the middle of a stretch.</summary>
    const float Trunk = -235, Window = 392;

    /// <summary>The stretches above the first, in any order: each has another branch over the one with the grapes.</summary>
    static readonly int[][] templates = [[1, 0], [2, 0], [3, 0]];

    /// <summary>How high the loose branches lie: whatever is above, the grapes have room to hang.</summary>
    static readonly float[][] loose = [[-262, -455], [-550, -270]];

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = Tower.Stretch / 2;
        var time = new Label("", Plate.Style);
        HeartRow hearts = TopRow.Hearts(VR1_VineManager.Lives);
        var clock = new Timer { TextSink = time };
        EndPanel lost = LastPicture.Lost("VR1_Game1", "lost.branches", Why.Hearts, LastPicture.DryTwig);
        SceneObject kiro = Tower.Kiro(feet: -4.75f, size: 1.7f);
        kiro.X = Trunk * Tower.Pixel;
        var game = new VR1_VineManager { Hearts = hearts, Clock = clock, Lost = lost, Kiro = kiro };
        var branches = new List<SceneObject>();
        var slots = new List<SceneObject>();
        HungryFriend[] friends = [.. Enumerable.Range(0, VR1_VineManager.VineCount + 1).Select(i => new HungryFriend(i, new Vector2(190, Window + i * Pictures.WallHeight)))];
        int[][] later = [.. templates];
        later.Shuffle();
        AddVine(0, [0], size: 1.55f, places: [60], lie: [-440]);        // so large and alone, it shows what is to be done
        for (int i = 0; i < later.Length; i++) AddVine(i + 1, later[i], size: 1.12f, places: [205, 0], lie: loose.GetRandomItem());
        SceneObject left = TopRow.Clock(time);
        left.Add(new SlidesIn(new(0, 200), delay: 2.5f));
        scene.Add(
        [
            new SceneObject("Music") { new BackgroundMusic(Tower.Music) },
            Tower.Sky(Scenery.TallHills),
            new SceneObject("Tower", scale: Tower.Pixel, order: -10)
            {
                Enumerable.Range(0, VR1_VineManager.VineCount + 2).Select(i => new Prop(i < 2 ? Pictures.CoolWall : Pictures.SunnyWall, at: (0, i * Pictures.WallHeight))),
                Enumerable.Range(0, VR1_VineManager.VineCount + 2).Select(i => new Prop(Pictures.Trunk, at: (Trunk, i * Pictures.WallHeight))),
                new Prop(Pictures.Grass, at: (0, -Pictures.WallHeight / 2)),
                friends,
            },
            .. slots.Select(Light),
            .. slots,
            kiro,
            .. branches,
            new SceneObject("Help", scale: Tower.Pixel, order: 5) { IdleHelp.HowToDrag(branches, slots.Where(slot => MathF.Abs(slot.Y - Camera.Position.Y) < 5), () => game.IsPlaying) },
            new Canvas { new Prop(Pictures.Haze, at: Place.Top(0)), new SceneObject("Game") { game, clock }, TopRow.Pause("VR1_Game1"), hearts, left, lost },
        ]);

        void AddVine(int number, int[] kinds, float size, float[] places, float[] lie)
        {
            var vine = new VR1_Vine([.. kinds.Select((kind, i) => Slot(kind, Placed(new(Trunk + Pictures.HalfBranch * size, places[i])), size))], [], friends[number]);
            game.Add(vine);
            slots.AddRange(vine.Slots);
            for (int i = 0; i < kinds.Length; i++)
            {
                var branch = new VR1_Branch(game, kinds[i], vine.Slots[i]);
                vine.Branches.Add(branch);
                branches.Add(branch.At(Placed(new(90, lie[i])), size * Tower.Pixel));
            }

            Vector2 Placed(Vector2 at) => new(at.X * Tower.Pixel, at.Y * Tower.Pixel + number * Tower.Stretch);
        }
    }

    /// <summary>Behind a place that still waits. It isn't part of it: a branch laid down in the light hasn't been given to it.</summary>
    static SceneObject Light(SceneObject slot)
    {
        var light = new Prop(Pictures.Halo, at: slot.Position, scale: slot.Scale.X);
        light.Add(new EachFrame(() => light.Alpha = slot.Alpha * (0.75f + 0.25f * MathF.Sin((float)Time.Now * 3))));
        return light;
    }

    static SceneObject Slot(int kind, Vector2 at, float size) => new("Slot", at, size * Tower.Pixel)
    {
        new DropPlace(piece => piece.Get<VR1_Branch>().Id == kind), new Image(Pictures.Shapes[kind]),
    };
}
