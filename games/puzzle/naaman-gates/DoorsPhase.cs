namespace Kelmo.Games.HistoriaNaama2;

/// <summary>Three gates: behind one is daylight, behind one a pit, behind one a wasps' nest.</summary>
static class DoorsPhase
{
    const float Middle = Hill.Ground + 112;

    static readonly float[] places = [340, 580, 820];

    public static SceneObject Build()
    {
        List<int> order = [0, 1, 2];
        order.Shuffle();
        float way = places[order[0]];
        var phase = new SceneObject("Phase 2") { new HN2_FaseManager(2) { pathToVictory = [way, Hill.Phase], comesOutAt = Hill.Phase - 60 } };
        for (int i = 0; i < places.Length; i++)
        {
            float x = places[order[i]];
            SceneObject[] wasps = i == 2 ? [Wasp(x - 44, 0.62f), Wasp(x + 40, 0.7f), Wasp(x + 4, 0.55f)] : [];
            phase.Add(new Prop(i == 0 ? Pictures.Daylight : i == 1 ? Pictures.Pit : Pictures.Nest, at: (x, Middle)));
            phase.Add(wasps);
            phase.Add(Gates.Of($"Gate {i}", Pictures.Door, at: (x - 78, Middle + 104), new HN2_GateClickBehaviour { imRightMove = i == 0, OnMoving = () => Sting(wasps) }));
        }
        phase.Add(HN2_HeartManager.Build(200));
        return phase;
    }

    static SceneObject Wasp(float x, float scale) => new("Wasp", at: (x, Middle - 40 + scale * 60)) { new Swing { Horizontal = 14, Vertical = 10, Frequency = 5 * scale }, new SceneObject("Look", scale: scale) { new AnimalView(Animals.Bee) } };

    static void Sting(SceneObject[] wasps)
    {
        foreach (SceneObject wasp in wasps)
        {
            wasp.Order = 30;
            wasp.Find<Swing>()!.Enabled = false;
            wasp.MoveTo(new Vector2(wasp.X % 90 - 30, Hill.Ground + 190), 1.2f);
        }
    }
}
