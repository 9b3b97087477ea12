namespace Kelmo.Games.HistoriaJonas2;

/// <summary>What lies over a land: arrows, clock, the way to begin it again, the tutorial and the panels of both ends.</summary>
static class Hud
{
    /// <summary>Jonah only stops so far after the end of a step that is shown, and must not lean on a box that is to stay.</summary>
    const float Late = 0.2f;

    /// <param name="level">The scene that the pause can begin again.</param>
    public static Canvas Over(HJ2_GameManager game, string level)
    {
        var cross = new SteerCross();
        var steering = new SceneObject("Cross", at: SteerCross.Corner) { cross, new HJ2_ButtonsManager(cross) };
        SceneObject again = new("Again", at: Place.TopLeft(166, 58))
        {
            new RoundButton(Icon.Replay, Lake, game.ClickRestartButton, radius: 44) { Once = true },
        };
        var stuck = new PressHere { IsOnlyWay = true };
        stuck.Add(again, () => !Led.Now && IsStuck());                // who is led is shown it with the arrows
        var hud = new Canvas("Hud")
        {
            steering, again, new ShownWay(steering, WayToGo) { Walker = () => Scenes.Find<HJ2_PlayerBehaviour>()?.Object, Act = (again, IsStuck) },
            new SceneObject("Stuck") { stuck }, TopRow.Pause(level), TopRow.Clock(game.timerText!),
            new FirstSight(Texts.Get("stuck"), RoundButton.Look(Icon.Replay, Lake), IsStuck, at: Place.Bottom(62)),
        };
        if (game.tutorialCanvas is not null) hud.Add(game.tutorialCanvas);
        hud.Add(game.stateCanvas);
        return hud;
    }

    public static EndPanel Won(Action next) => new(Texts.Get("won"), Texts.Get("won.text"), next: next, shows: Pictures.Arrived());

    public static EndPanel Lost(Action again, Action leave) =>
        new(Texts.Get("lost"), Texts.Get("lost.text"), again, leave, why: new Why(Why.Time, Pictures.Asleep()));

    public static SceneObject Tutorial(Action close)
    {
        var tutorial = new PageTurner { AtEnd = close };
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("push"), TutorialPictures.Push()),
            new TutorialPage(tutorial, Texts.Get("gate"), TutorialPictures.Gate()),
        ];
        return new("Tutorial") { Ui.Dimmed(), tutorial, tutorial.m_panels };
    }

    static bool IsStuck() => Scenes.Find<BoxYard>()!.IsStuck;

    /// <summary>Behind the box that is next, then against it; when all holes are full, to the way out.</summary>
    static Vector2 WayToGo()
    {
        BoxYard yard = Scenes.Find<BoxYard>()!;
        Vector2 jonah = Scenes.Find<HJ2_PlayerBehaviour>()!.Object.WorldPosition;
        if (yard.IsSolved) return yard.Ways.Straight(jonah, Scenes.Find("Way out")!.WorldPosition);
        if (yard.Ahead is not [BoxPush next, ..]) return default;
        Vector2 way = Ways.PlaceOf(jonah) == next.From
            ? new Vector2(next.AsideX, next.Up)
            : yard.Ways.Straight(jonah, Field.Middle(next.From.X, next.From.Y));
        return way == default ? default : way - Vector2.Normalize(way) * Late;
    }
}
