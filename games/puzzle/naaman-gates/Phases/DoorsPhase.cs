namespace Kelmo.Games.HistoriaNaama2;

/// <summary>Three gates: behind one is daylight, behind one a fire, behind one a wasps' nest.</summary>
static class DoorsPhase
{
    const float Middle = Hill.Ground + 127;

    /// <summary>Where he comes out of the rock again.</summary>
    const float Out = Hill.Phase - 60;

    static readonly float[] places = [345, 595, 845];

    public static SceneObject Build()
    {
        List<int> order = [0, 1, 2];
        order.Shuffle();
        float way = places[order[0]];
        var phase = new SceneObject("Phase 2") { new HN2_FaseManager(2) { pathToVictory = [way, Hill.Phase], comesOutAt = Out } };
        for (int i = 0; i < places.Length; i++)
        {
            float x = places[order[i]];
            SceneObject[] wasps = i == 2 ? [Wasp(x - 48, 0.85f), Wasp(x + 46, 1), Wasp(x - 4, 0.7f)] : [];
            phase.Add(new Prop(i == 0 ? Pictures.Daylight : i == 1 ? Pictures.Blaze : Pictures.Nest, at: (x, Middle)));
            phase.Add(wasps);
            phase.Add(Gates.Of($"Gate {i}", Pictures.Door, at: (x - 90, Middle + 118), new HN2_GateClickBehaviour { imRightMove = i == 0, OnMoving = () => Sting(wasps) }));
        }
        phase.Add(HN2_HeartManager.Build(Out + 90));                  // past the doors: from the first of them he would be there before the heart is down
        return phase;
    }

    static SceneObject Wasp(float x, float scale) => new("Wasp", at: (x, Middle - 110 + scale * 60))
    {
        new Swing { Horizontal = 14, Vertical = 10, Frequency = 5 * scale }, new SceneObject("Look", scale: scale) { new AnimalView(Animals.Bee) },
    };

    static void Sting(SceneObject[] wasps)
    {
        for (int i = 0; i < wasps.Length; i++)
        {
            SceneObject wasp = wasps[i];
            wasp.Order = 30;
            wasp.Find<Swing>()!.Enabled = false;
            wasp.SlideTo(new Vector2(i * 84 - 84, Hill.Ground + 160 + i % 2 * 80), 1.2f);
        }
    }
}
