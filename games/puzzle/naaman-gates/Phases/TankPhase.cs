/*
 * Builds the third phase: two pipelines from one basin, each with its own slanted gate. A gate
 * that has moved gives its pipes to a WaterWay, and when that water is at rest the end of the line
 * calls HN2_Fase3Manager, to put out the fire or to lose the phase. The manager heeds only the
 * first arrival.
 */
namespace Kelmo.Games.HistoriaNaama2;

/// <summary>A basin full of water with two pipes: one ends above the fire, the other above Naaman's head. They may cross.</summary>
static class TankPhase
{
    const float Left = 5 * Canals.Cell, Right = Left + 2 * Canals.Cell, Fire = Left + 5 * Canals.Cell, Top = 132;

    public static SceneObject Build()
    {
        bool cross = Chance.Whole(0, 2) == 1;
        SceneObject fire = Fires.Build(Fire);
        var water = new HN2_Fase3Manager { fire = fire };
        var phase = new SceneObject("Phase 3")
        {
            new HN2_FaseManager(3) { pathToVictory = [576, Hill.Phase] },
            water, new Prop(Pictures.Basin, at: ((Left + Right) / 2, Hill.Grass - 6), order: 3), fire,
        };
        SceneObject lower = new("Pipes"), upper = new("Pipes above them", order: 1);
        phase.Add([lower, upper]);
        // Both ways must end above Fire at 720: 360 + 5 * 72 when crossed, 504 + 3 * 72 when not.
        // The second d takes the crossed line one row lower, so that the two share only the cell
        // at (360, 60), where the upper one covers it.
        var toFire = Canals.Lay(lower, new(cross ? Left : Right, Top), cross ? "ddrrrrrd" : "drrrd", Apricot);
        // This one ends above 0 either way: 504 - 7 * 72 or 360 - 5 * 72.
        var toNaaman = Canals.Lay(upper, new(cross ? Right : Left, Top), cross ? "dllllllld" : "dllllld", Lilac);
        (Gate one, Gate other) = (Sluice(phase, "Gate to the fire", toFire, water.WaterToFire), Sluice(phase, "Gate to Naaman", toNaaman, water.WaterToPlayer));
        water.gateDiagonalDragBehaviours = [one, other];
        return phase;
    }

    static Gate Sluice(SceneObject phase, string name, List<(Pipe Pipe, Sides From)> pipes, Action arrives)
    {
        Vector2 top = pipes[0].Pipe.Position, end = pipes[^1].Pipe.Position - new Vector2(0, Canals.Cell / 2);
        SceneObject fall = new("Fall", at: (end.X, end.Y), scale: (end.Y - Hill.Ground) / Pictures.FallHeight, active: false, order: 25) { new Image(Pictures.Fall) };
        var run = new WaterWay { Seconds = 0.2f };
        var gate = new HN2_GateDiagonalDragBehaviour(Pictures.Slant.Width) { OnMoved = () => run.Way = pipes };
        bool hasArrived = false;
        SceneObject drop = new("Drop", at: (end.X, end.Y - 22), order: 24) { new Image(Pictures.Drop), new Bounces(9) };
        phase.Add([fall, drop]);
        phase.Add(new SceneObject("Water")
        {
            run,
            new EachFrame(() =>
            {
                // Before the gate has moved the way is empty, and that must not count as an
                // arrival. hasArrived lets the rest happen once, though this runs in every frame.
                if (hasArrived || run.Way.Count == 0 || !run.IsAtRest) return;
                hasArrived = fall.Active = true;
                drop.Destroy();
                arrives();
                phase.Later(2.2f, () => fall.FadeTo(0, 0.5f));
            }),
        });
        phase.Add(Gates.Of(name, Pictures.Slant, at: (top.X, top.Y + 10), gate, angle: 50));
        return gate;
    }
}
