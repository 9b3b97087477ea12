namespace Kelmo.Games.SabedoriaRavevod2;

/// <summary>Three golden pegs before the throne. The tower stands on the left one, its shadow waits on the right one.</summary>
static class TowerScene
{
    const float Distance = 386, Foot = -300;

    public static void Build(Scene scene)
    {
        string start = SS2_HanoiManager.Start;
        SS2_DroperBehaviour[] pegs = [.. Enumerable.Range(0, Tower.Pegs).Select(_ => new SS2_DroperBehaviour())];
        SS2_PieceBehaviour[] discs = [.. Enumerable.Range(1, Tower.Discs).Select(size => new SS2_PieceBehaviour { sizeID = size, Peg = pegs[start[size - 1] - '0'] })];
        foreach (SS2_PieceBehaviour disc in discs.Reverse()) disc.Peg.Discs.Add(disc);
        Person solomon = ThroneRoom.Solomon();
        var game = new SS2_HanoiManager
        {
            pegs = pegs, discs = discs, initialTimer = 300, moveCounterText = new Label($"0/{SS2_HanoiManager.Steps}", Plate.Style), onWon = () => solomon.View.Do(Gesture.Cheer),
        };
        scene.Add(
            new SceneObject("Game") { game },
            ThroneRoom.Build(lions: 2), ThroneRoom.Curtains(), solomon,
            new SceneObject("Pegs") { pegs.Select((peg, i) => new SceneObject($"Peg {i}", at: ((i - 1) * Distance, Foot)) { peg, peg.NewPlace(), new Image(Pictures.Peg) }) },
            new Prop(Pictures.GoalTower, at: (Distance, Foot + 36), name: "Goal"),
            new SceneObject("Discs")
            {
                discs.Select(disc => new SceneObject($"Disc {disc.sizeID}", at: ((start[disc.sizeID - 1] - '1') * Distance, Foot + 36 + Tower.Under(start, disc.sizeID - 1) * Pictures.DiscHeight))
                {
                    disc, disc.Drag, new Image(Pictures.Discs[disc.sizeID - 1]) { Touchable = true },
                }),
            },
            new SceneObject("Help", order: 5)
            {
                IdleHelp.HowToDrag(discs.Where(disc => disc.Peg.Top == disc).Select(disc => disc.Object), pegs.Select(peg => peg.Object), () => game.IsPlaying, fits: IsNext),
            },
            Hud.OfTower(game));

        bool IsNext(SceneObject disc, SceneObject peg) =>
            Tower.Way(game.Discs) is [string next, ..] && next[disc.Get<SS2_PieceBehaviour>().sizeID - 1] - '0' == Array.IndexOf(pegs, peg.Get<SS2_DroperBehaviour>()) && disc.Get<SS2_PieceBehaviour>().Peg.Object != peg;
    }
}
