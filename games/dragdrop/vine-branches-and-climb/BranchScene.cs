namespace Kelmo.Games.Videira1;

/// <summary>The first half: four stretches of the vine above each other, in the morning shade.</summary>
static class BranchScene
{
    const float Aside = 1.38f;

    /// <summary>Where the places of a stretch are: left is below 0.</summary>
    static readonly Vector2[] places = [new(-Aside, 2.9f), new(Aside, 2.9f), new(-Aside, 1.1f), new(Aside, 1.1f)];

    /// <summary>Which kind of branch belongs to which place; -1 is none.</summary>
    static readonly int[][] templates = [[0, 1, 2, -1], [3, -1, 0, 1], [-1, 2, 1, 3], [2, 0, -1, 3], [1, 3, 0, -1]];

    static readonly int[] last = [0, 3, 2, 1];

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = Tower.Stretch / 2;
        var time = new Label("", Plate.Style);
        HeartRow hearts = TopRow.Hearts(VR1_VineManager.Lives);
        var clock = new Timer { TextSink = time };
        EndPanel lost = LastPicture.Lost("VR1_Game1", "lost.branches", Why.Hearts, LastPicture.DryTwig);
        SceneObject kiro = Tower.Kiro(feet: -4.9f, size: 1.6f);
        var game = new VR1_VineManager { Hearts = hearts, Clock = clock, Lost = lost, Kiro = kiro };
        var branches = new List<SceneObject>();
        var slots = new List<SceneObject>();
        for (int i = 0; i <= VR1_VineManager.VineCount; i++) AddVine(i, i < VR1_VineManager.VineCount ? templates.GetRandomItem() : last);
        SceneObject left = TopRow.Clock(time);
        left.Add(new SlidesIn(new(0, 200), delay: 2.5f));
        scene.Add(
        [
            new SceneObject("Music") { new BackgroundMusic(Tower.Music) },
            Tower.Sky(Scenery.TallHills),
            .. Enumerable.Range(0, VR1_VineManager.VineCount + 2).Select(i => Tower.Part(i * Tower.Stretch, i < 2 ? Pictures.CoolWall : Pictures.SunnyWall, i, windowY: -0.5f)),
            .. slots,
            kiro,
            .. branches,
            new SceneObject("Help", scale: Tower.Pixel, order: 5) { IdleHelp.HowToDrag(branches, slots.Where(slot => MathF.Abs(slot.Y - Camera.Position.Y) < 5), () => game.IsPlaying) },
            new Canvas { new Prop(Pictures.Haze, at: Place.Top(0)), new SceneObject("Game") { game, clock }, TopRow.Pause("VR1_Game1"), hearts, left, lost },
        ]);

        void AddVine(int number, int[] kinds)
        {
            Vector2 middle = new(0, number * Tower.Stretch);
            (SceneObject Slot, int Kind)[] own = [.. kinds.Select((kind, i) => (kind, i)).Where(it => it.kind >= 0).Select(it => (Slot(it.kind, middle + places[it.i]), it.kind))];
            var vine = new VR1_Vine([.. own.Select(it => it.Slot)], []);
            game.Add(vine);
            slots.AddRange(vine.Slots);
            var free = new List<Vector2> { new(1.42f, -1.75f), new(1.5f, -3.75f) };
            foreach (int side in new[] { -1, 1 })
            {
                (SceneObject Slot, int Kind)[] there = [.. own.Where(it => it.Slot.X * side > 0)];
                free.Shuffle();
                for (int i = 0; i < there.Length; i++)
                {
                    var branch = new VR1_Branch(game, there[i].Kind, there[i].Slot);
                    vine.Branches.Add(branch);
                    branches.Add(Facing(branch.At(middle + free[i] * new Vector2(side, 1)), side));
                }
            }
        }
    }

    static SceneObject Slot(int kind, Vector2 at) => Facing(new SceneObject("Slot", at)
    {
        new DropPlace(piece => piece.Get<VR1_Branch>().Id == kind), new Image(Pictures.Shapes[kind]),
    }, MathF.Sign(at.X));

    /// <summary>Away from the trunk.</summary>
    static SceneObject Facing(SceneObject it, float side)
    {
        it.Scale = new Vector2(side, 1) * Tower.Pixel;
        return it;
    }
}
