/*
 * Builds the fifth phase, where a canal of ten pipes ends above the fire. In each frame the two
 * sluice flags in HN2_Fase5Manager decide how many pipes may fill. Once the whole canal is full
 * and at rest, WaterToFire puts the fire out and makes right moves of all three gates.
 * HN2_FaseManager then wants at least three counted moves and both sluices shut.
 */
namespace Kelmo.Games.HistoriaNaama2;

/// <summary>A fire before the door, and a river above it with two sluices. Water must come in, and then be kept out again.</summary>
static class RiverPhase
{
    /// <summary>
    /// Fire is 90 + 8 * 72 = 666, right under the last pipe, because the way laid below has eight
    /// letters r; change both together. OneAt and OtherAt each serve twice: as a number of pipes
    /// and as the place of a sluice.
    /// </summary>
    const float Spring = 90, Top = 132, Fire = Spring + 8 * Canals.Cell, Door = 798, OneAt = 3, OtherAt = 6;

    public static SceneObject Build()
    {
        SceneObject fire = Fires.Build(Fire);
        var river = new HN2_Fase5Manager { fire = fire };
        var phase = new SceneObject("Phase 5")
        {
            new HN2_FaseManager(5) { numberOfObstacles = 3, pathToVictory = [576, Hill.Phase] },
            river, new Prop(Pictures.Basin, at: (Spring, Hill.Grass - 6), order: 3), fire,
        };
        var pipes = Canals.Lay(phase, new(Spring, Top), "drrrrrrrrd", Lilac);
        float canal = pipes[1].Pipe.Y;
        var first = new HN2_GateClickBehaviour { zRotation = 0 };
        var second = new HN2_GateClickBehaviour();
        var door = new HN2_GateClickBehaviour { imRightMove = true };
        river.gateClickBehaviours = [first, second, door];
        var run = new WaterWay { Seconds = 0.16f };
        Vector2 end = pipes[^1].Pipe.Position - new Vector2(0, Canals.Cell / 2);
        float size = (end.Y - Hill.Ground) / Pictures.FallHeight;
        SceneObject fall = new("Fall", at: (end.X, end.Y), scale: size, order: 25) { new Image(Pictures.Fall) };
        phase.Add(
        [
            fall,
            new SceneObject("River")
            {
                run,
                new EachFrame(() =>
                {
                    // With the first sluice shut, pipes 0 to 2 fill; with just the second shut, 0
                    // to 5, as at the start; with both open, all ten.
                    int far = river.waterIsClose1 ? (int)OneAt : river.waterIsClose2 ? (int)OtherAt : pipes.Count;
                    if (run.Way.Count != far) run.Way = pipes[..far];
                    bool falls = far == pipes.Count && run.IsAtRest;
                    if (falls) river.WaterToFire();
                    // it drips until both are shut, so that one sees what is left to do
                    float wide = falls ? 1 : river.fireIsGone && !(river.waterIsClose1 && river.waterIsClose2) ? 0.25f : 0;
                    // Only the width changes. The height stays at size, so the foot of the water
                    // stays on the ground.
                    fall.Scale = new Vector2(Smooth.Towards(fall.Scale.X, size * wide, 3 * Time.Delta), size);
                }),
            },
            Gates.Of("First sluice", Pictures.Sluice, at: (Spring + OneAt * Canals.Cell - 22, canal + 56), first, angle: 90, tag: HN2_GateClickBehaviour.First),
            Gates.Of("Second sluice", Pictures.Sluice, at: (Spring + OtherAt * Canals.Cell - 22, canal + 56), second, tag: HN2_GateClickBehaviour.Second),
            Gates.Of("Door", Pictures.Barrier, at: (Door, Hill.Ground + 248), door),
        ]);
        return phase;
    }
}
