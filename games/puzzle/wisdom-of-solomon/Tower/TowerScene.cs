/*
 * Builds the scene for one round of the disc puzzle and links its parts. Build creates a
 * TowerScene, whose field initializers read the round's start string and make the pegs; the
 * constructor then makes the discs, stacks them on the pegs and hands both to the
 * SS2_HanoiManager, and All puts everything into the scene. The instance lives on in the callbacks
 * for undo, restart and the idle help, which work on the game as it is when they are called.
 */
namespace Kelmo.Games.SabedoriaRavevod2;

/// <summary>Three golden pegs before the throne. The tower stands on the left one, its shadow waits on the right one.</summary>
sealed class TowerScene
{
    const float Distance = 386, Foot = -300;

    readonly string start = SS2_HanoiManager.Start;
    readonly SS2_DroperBehaviour[] pegs = [.. Enumerable.Range(0, Tower.Pegs).Select(Peg)];
    readonly SS2_PieceBehaviour[] discs;
    readonly Person solomon = ThroneRoom.Solomon();
    readonly SS2_HanoiManager game;

    /// <summary>
    /// Disc reads start and pegs, so the discs are made here, after the field initializers have
    /// run.
    /// </summary>
    TowerScene()
    {
        discs = [.. Enumerable.Range(0, start.Length).Select(Disc)];
        // Disc 0 is the smallest, so going backwards adds the largest first and each peg's list
        // runs from bottom to top.
        foreach (SS2_PieceBehaviour disc in discs.Reverse()) disc.Peg.Discs.Add(disc);
        game = new()
        {
            pegs = pegs, discs = discs, initialTimer = 300, timerText = new Label("", Plate.Style), onWon = () => solomon.View.Do(Gesture.Cheer),
            moveCounterText = new Label($"0/{SS2_HanoiManager.Steps}", Plate.Style), rewindButton = new RoundButton(Icon.Undo, Olive, Undo, radius: 44),
            tutorialCanvas = TutorialPages.Discs, youWinPanel = Won(),
            youLosePanel = Hud.Lost("lost", Why.Time, Again), noMovesPanel = Hud.Lost("steps", Pictures.NoSteps, Again),
        };
        game.panels.Add(game.noMovesPanel);
    }

    public static void Build(Scene scene) => scene.Add(new TowerScene().All());

    SceneObject[] All() =>
    [
        new("Game") { game },
        ThroneRoom.Build(lions: 2), ThroneRoom.Curtains(), solomon,
        new("Pegs") { pegs.Select(peg => peg.Object) },
        new Prop(Pictures.GoalTowers[start.Length], at: (Distance, Foot + SS2_DroperBehaviour.Foot), name: "Goal"),
        new("Discs") { discs.Select(disc => disc.Object) },
        new("Help", order: 5) { IdleHelp.HowToDrag(Free(), pegs.Select(peg => peg.Object), () => game.IsPlaying, fits: IsNext, leads: true) },
        new Canvas("Hud")
        {
            Hud.Common(game, SS2_HanoiManager.SceneName, Hud.Again(game, Again), isNew: !SS2_HanoiManager.shouldDestroyTutorialCanvas),
            new SceneObject("Undo", at: Place.TopLeft(378, 58)) { game.rewindButton },
            new SceneObject("Moves", at: Place.BottomRight(66, 32)) { new Prop(Pictures.Tag), new SceneObject("Number") { game.moveCounterText } },
        },
    ];

    static SS2_DroperBehaviour Peg(int number)
    {
        var peg = new SS2_DroperBehaviour();
        _ = new SceneObject($"Peg {number}", at: ((number - 1) * Distance, Foot)) { peg, peg.NewPlace(), new Image(Pictures.Peg) };
        return peg;
    }

    SS2_PieceBehaviour Disc(int number)
    {
        int peg = start[number] - '0';
        var disc = new SS2_PieceBehaviour { sizeID = number + 1, Peg = pegs[peg] };
        // With the start "002" disc 0 has one disc under it and lies one DiscHeight up; discs 1
        // and 2 have none and lie at the foot.
        float under = SS2_DroperBehaviour.Foot + Tower.Under(start, number) * Pictures.DiscHeight;
        _ = new SceneObject($"Disc {disc.sizeID}", at: ((peg - 1) * Distance, Foot + under))
        {
            disc, disc.Drag, new Image(Pictures.Discs[number]) { Touchable = true },
        };
        return disc;
    }

    /// <summary>
    /// The query runs anew whenever it is enumerated, so it follows the discs as they move.
    /// </summary>
    IEnumerable<SceneObject> Free() => discs.Where(disc => disc.Peg.Top == disc).Select(disc => disc.Object);

    /// <summary>
    /// Compares with the first step of the way from the current position: from "002" that is "102",
    /// so the disc with sizeID 1 fits pegs[1]. Without the first test a disc that stays where it is
    /// would match its own peg. An empty way gives false.
    /// </summary>
    bool IsNext(SceneObject disc, SceneObject peg)
    {
        SS2_PieceBehaviour piece = disc.Get<SS2_PieceBehaviour>();
        return piece.Peg.Object != peg && Tower.Way(game.Discs) is [string next, ..] && pegs[next[piece.sizeID - 1] - '0'].Object == peg;
    }

    /// <summary>
    /// Chosen while the scene is built. The start of the following round is looked up only in the
    /// second branch, because Tower.Starts has no entry after the last round.
    /// </summary>
    EndPanel Won() => SS2_HanoiManager.IsLastRound
        ? new(Texts.Get("won.2"), Texts.Get("won.2.text"), next: () => Scenes.Load("SabedoriaRavevod2_Victory"), shows: LastPicture.TwoWomen())
        : new(Texts.Get("won.1"), Texts.Get("tower"), next: () => game.NextRound(), shows: TutorialPages.TowerAhead(Tower.Starts[SS2_HanoiManager.Round + 1]));

    /// <summary>Whoever has to begin again is led.</summary>
    void Again()
    {
        Led.Loses();
        game.RestartGame();
    }

    void Undo() => game.GetBackOneMove();
}
