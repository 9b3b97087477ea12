/*
 * Builds what lies over the land and ties it to the game's dispatcher. The constructor makes the
 * parts and hands them to OP2_HudManager, which changes them as events come; All puts them on one
 * canvas. The other way, the cross and the end panel send the player's wishes as events.
 * OP2_HudManager.Show must have set the dispatcher before this is built.
 */
namespace Kelmo.Games.OvelhaPerdida2;

/// <summary>Lies over the land.</summary>
sealed class HudScene
{
    /// <summary>
    /// The same as the manager's 300 seconds, so nothing jumps at the first OnUpdateTime.
    /// </summary>
    readonly Label clock = new("5:00", Plate.Style);
    readonly SceneObject again = new("Again", at: Place.TopLeft(166, 58), active: false);
    readonly OP2_HudManager hud;

    HudScene()
    {
        hud = new()
        {
            m_timerText = clock, m_restartPuzzleButton = again, m_whiteTransition = new Cover(), notice = new Notice(Place.Bottom(84, 40)),
            planks = new FoundRow(Enumerable.Repeat(Above.Plank, 3), at: Place.Top(52, -56), apart: 46), m_gameLosePanel = Lost(),
        };
        // Filled only now, as the button calls the manager, and the manager had to be given this
        // object first.
        again.Add(new RoundButton(Icon.Replay, Lake, hud.OnRestartPuzzleClicked, radius: 44));
    }

    public static void Build(Scene scene) => scene.Add(new HudScene().All());

    SceneObject All()
    {
        SceneObject steering = Steering();
        var anew = new PressHere { IsOnlyWay = true };
        anew.Add(again, IsStuck);
        return new Canvas("Hud")
        {
            steering, new ShownWay(steering, WayToGo) { Walker = Shepherd }, new SceneObject("Lost way") { new LostWay(Shepherd) },
            new Prop(Pictures.Quest, at: Place.Top(52)), hud.planks, hud.notice,
            again, new SceneObject("Stuck") { anew },
            TopRow.Pause("Game"), TopRow.Clock(clock), hud.m_gameLosePanel, hud.m_whiteTransition,
            new SceneObject("Manager") { hud },
        };
    }

    static SceneObject Steering()
    {
        // Emits in each frame while a way is held, because the shepherd forgets what he was told
        // once he has taken it.
        var cross = new SteerCross(Steers.EightWays);
        return new("Cross", at: SteerCross.Corner)
        {
            cross, new EachFrame(() => { if (cross.Way != default) OP2_HudManager.Events.Emit(new OnDirectionalInput { Direction = cross.Way }); }),
        };
    }

    static EndPanel Lost() => new(Texts.Get("lost"), Texts.Get("lost.text"),
        again: () => OP2_HudManager.Events.Emit(new OnGameRestart()), leave: () => OP2_HudManager.Events.Emit(new OnGameExit()),
        why: new Why(Why.Time, LastPicture.InTheMud()));

    /// <summary>
    /// Only an open yard counts; a stuck box elsewhere asks for nothing.
    /// </summary>
    static bool IsStuck() => Scenes.FindAll<OP2_Puzzle>().Any(puzzle => puzzle.IsOpen && puzzle.Yard.IsStuck);

    /// <summary>
    /// Null while a plank flies or the search is over, so no way is shown then.
    /// </summary>
    static SceneObject? Shepherd() => Scenes.Find<OP2_GameManager>() is { MayWalk: true } ? Scenes.Find("Shepherd") : null;

    /// <summary>Who is stuck must begin the yard anew, whatever else he could do.</summary>
    static Vector2 WayToGo() => Shepherd() is SceneObject shepherd && !IsStuck() ? NextGoal.WayFrom(shepherd.Position) : default;
}
