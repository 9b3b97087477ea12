namespace Kelmo.Games.FilhoProdigo1;

/// <summary>What lies over the lands once the tutorial is closed.</summary>
static class HudScene
{
    static readonly Picture brook = Pen.Draw(pen =>
    {
        SKPath water = Shape.Box(-230, -66, 460, 132, 26);
        pen.Mark(water, Mix(Lake, Sky, 0.45f));
        foreach (var (x, y) in new[] { (-190f, -46f), (-60f, 50f), (90f, -50f), (170f, 48f) }) pen.Stroke(Shape.Curve(x, y, x + 18, y - 6, x + 36, y, x + 54, y - 5), Clear(Milk, 0.6f), 5, water);
        foreach (int side in new[] { -1, 1 }) pen.Stroke(Shape.Curve(-225, side * 34, 225, side * 34), Clear(Straw, 0.9f), 8);
    });

    static readonly Picture plate = Pen.Draw(pen => Wood.Box(pen, 330, 78, 36, Milk, 6, gleam: false)), face = Portraits.Round(Cast.Father, Lilac, 36);

    public static void Build(Scene scene)
    {
        FP1_HudController hud = null!;
        var clock = new Label("05:00", Plate.Style);
        var cross = new SteerCross(Steers.EightWays);
        Vector2 way = default;
        var steering = new SceneObject("Cross", at: SteerCross.Corner) { cross };
        Label text = new("", Ui.Reading(720, 34) with { Colour = Brick, Lines = 2 }), text2 = new("", Ui.Reading(720, 34));
        SpokenText voice = new();
        FoundRow found = new(Enumerable.Repeat(Above.Plank, FP1_HudController.Logs), Place.Top(52, -38), apart: 46), inBridge = new(Enumerable.Repeat(Pictures.Board, FP1_HudController.Logs), at: (0, 50), apart: 82);
        var buttons = new SceneObject("Buttons")
        {
            steering, Arrows.HowTo(steering, () => WayToGo(hud)),
            new SceneObject("Planks") { new Prop(plate, at: Place.Top(52)), found, new Prop(face, at: Place.Top(52, 120)) },
            TopRow.Pause("Game"), TopRow.Clock(clock),
            new SceneObject("Map", at: Place.TopLeft(166, 58)) { new RoundButton(Icon.Map, Olive, () => hud.ShowMinimap(), radius: 44) { Key = Key.M } },
        };
        foreach (SceneObject it in buttons.Children.Where(it => it != steering)) it.Add(new ClearsFor(() => Scenes.Find("Player")));
        var progress = new SceneObject("Progress", active: false)
        {
            Ui.Dimmed(0.3f), new SceneObject("Paper") { new Panel(860, 420), new Tap(() => hud.HideProgress()), new PopIn() }, voice,
            new Prop(brook, at: (0, 50), scale: 1.1f), inBridge,
            new Person(Pictures.Son, at: (-335, -30), scale: 1.05f), new Person(Cast.Father, at: (335, -30), scale: 1.05f, Gesture.Wave),
            new SceneObject("Text", at: (0, -92)) { text }, new SceneObject("Text 2", at: (0, -154)) { text2 },
        };
        SceneObject map = MapPanel.Build(() => hud.HideMinimap());
        hud = new FP1_HudController { m_hud = buttons, m_minimap = map, m_progress = progress, m_logs = found, m_logsProgress = inBridge, m_logText = text, m_logText2 = text2, m_timerText = clock, voice = voice };
        scene.Add(new Canvas("Hud")
        {
            buttons, map, progress,
            new SceneObject("Manager")
            {
                hud, new EachFrame(() =>
                {
                    if (cross.Way == way) return;
                    way = cross.Way;
                    hud.MovePlayerHorizontal(MathF.Sign(way.X));
                    hud.MovePlayerVertical(MathF.Sign(way.Y));
                }),
            },
        });
    }

    /// <summary>Along the way to the first piece of wood, which lies in sight.</summary>
    static Vector2 WayToGo(FP1_HudController hud)
    {
        if (hud.m_logCounter > 0 || FP1_GameController.Found is not { IsPlaying: true } game || Scenes.Find("Log") is not SceneObject log) return default;
        Vector2 here = Scenes.Find("Player")!.WorldPosition;
        return game.ways.Find(here, log.WorldPosition) is [var next, ..] ? Field.Middle(next.X, next.Y) - here : default;
    }
}
