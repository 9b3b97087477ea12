namespace Kelmo.Games.OvelhaPerdida2;

/// <summary>Lies over the land.</summary>
static class HudScene
{
    public static void Build(Scene scene)
    {
        OP2_HudManager hud = null!;
        var clock = new Label("5:00", Plate.Style);
        var cross = new SteerCross();
        var steering = new SceneObject("Cross", at: SteerCross.Corner)
        {
            cross, new EachFrame(() => { if (cross.Way != default) OP2_HudManager.Events.Emit(new OnDirectionalInput { Direction = cross.Way }); }),
        };
        SceneObject again = new("Again", at: Place.TopLeft(166, 58), active: false) { new RoundButton(Icon.Replay, Lake, () => hud.OnRestartPuzzleClicked(), radius: 44) };
        hud = new OP2_HudManager
        {
            m_timerText = clock, m_restartPuzzleButton = again, m_whiteTransition = new Cover(), notice = new Notice(Place.Bottom(84, 40)),
            planks = new FoundRow(Enumerable.Repeat(Above.Plank, 3), at: Place.Top(52, -56), apart: 46),
            m_gameLosePanel = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: () => OP2_HudManager.Events.Emit(new OnGameRestart()), leave: () => OP2_HudManager.Events.Emit(new OnGameExit()),
                why: new Why(Why.Time, LastPicture.InTheMud())),
        };
        scene.Add(new Canvas("Hud")
        {
            steering, Arrows.HowTo(steering, WayToGo),
            new Prop(Pictures.Quest, at: Place.Top(52)), hud.planks, hud.notice,
            again, new SceneObject("Stuck") { new PressHere { { again, () => Scenes.FindAll<OP2_Puzzle>().Any(puzzle => puzzle.IsOpen && puzzle.Yard.IsStuck) } } },
            TopRow.Pause("Game"), TopRow.Clock(clock), hud.m_gameLosePanel, hud.m_whiteTransition,
            new SceneObject("Manager") { hud },
        });
    }

    /// <summary>To the first plank, which lies in sight; then to a box, until one has moved.</summary>
    static Vector2 WayToGo()
    {
        if (Scenes.Find<OP2_PlayerController>() is not OP2_PlayerController shepherd || Scenes.Find<OP2_GameManager>() is not { MayWalk: true }) return default;
        Vector2 here = shepherd.Object.Position;
        if (Scenes.FindAll<OP2_Plank>().Count() < 3)
            return Scenes.FindAll<BoxYard>().All(yard => !yard.IsTouched) ? Scenes.FindAll<BoxYard>().MinBy(yard => Vector2.Distance(yard.Middle, here))!.WayToPush(here) : default;
        return Scenes.FindAll<OP2_Plank>().Select(plank => plank.Object.Position - here).MinBy(way => way.Length());
    }
}
