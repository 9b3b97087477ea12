/*
 * Lays out the buttons, the map and the page shown after a find, and wires them to one
 * FP1_HudController, which switches between the three. The constructor makes the rows and labels
 * once and gives the same objects to the controller and to the panels, so what the controller
 * writes is what is seen. In each frame Steer hands a changed direction of the cross to the
 * controller, which passes it to the son. The hints about the way ask Son and WayToGo, which give
 * nothing while the buttons are hidden or the game isn't running.
 */
namespace Kelmo.Games.FilhoProdigo1;

/// <summary>What lies over the lands once the tutorial is closed.</summary>
sealed class HudScene
{
    static readonly Picture brook = Pen.Draw(pen =>
    {
        SKPath water = Shape.Box(-230, -66, 460, 132, 26);
        pen.Mark(water, Mix(Lake, Sky, 0.45f));
        foreach (var (x, y) in new[] { (-190f, -46f), (-60f, 50f), (90f, -50f), (170f, 48f) })
            pen.Stroke(Shape.Curve(x, y, x + 18, y - 6, x + 36, y, x + 54, y - 5), Clear(Milk, 0.6f), 5, water);
        foreach (int side in new[] { -1, 1 }) pen.Stroke(Shape.Curve(-225, side * 34, 225, side * 34), Clear(Straw, 0.9f), 8);
    });

    static readonly Picture plate = Pen.Draw(pen => Wood.Box(pen, 330, 78, 36, Milk, 6, gleam: false)), face = Portraits.Round(Cast.Father, Lilac, 36);

    readonly SteerCross cross = new(Steers.EightWays);
    readonly SpokenText voice = new();
    readonly FP1_HudController hud;
    readonly SceneObject steering;
    /// <summary>
    /// The direction that was last handed on, to tell a change by.
    /// </summary>
    Vector2 way;

    HudScene()
    {
        steering = new("Cross", at: SteerCross.Corner) { cross };
        // Both rows have one place for each log, as the controller's AddLog fills one in each at
        // the same time.
        FoundRow found = new(Enumerable.Repeat(Above.Plank, FP1_HudController.Logs), Place.Top(52, -38), apart: 46),
            inBridge = new(Enumerable.Repeat(Pictures.Board, FP1_HudController.Logs), at: (0, 50), apart: 82);
        Label clock = new("05:00", Plate.Style), text = new("", Ui.Reading(720, 34) with { Colour = Brick, Lines = 2 }), text2 = new("", Ui.Reading(720, 34));
        hud = new()
        {
            m_hud = Buttons(found, clock), m_minimap = Map(), m_progress = Progress(inBridge, text, text2),
            m_logs = found, m_logsProgress = inBridge, m_logText = text, m_logText2 = text2, m_timerText = clock, voice = voice,
        };
    }

    public static void Build(Scene scene) => scene.Add(new HudScene().All());

    /// <summary>
    /// The controller and Steer live in an object beside the three panels, not inside one, so
    /// hiding a panel doesn't switch them off.
    /// </summary>
    SceneObject All() => new Canvas("Hud")
    {
        hud.m_hud, hud.m_minimap, hud.m_progress, new SceneObject("Manager") { hud, new EachFrame(Steer) },
    };

    SceneObject Buttons(FoundRow found, Label clock)
    {
        SceneObject[] counters =
        [
            new("Planks") { new Prop(plate, at: Place.Top(52)), found, new Prop(face, at: Place.Top(52, 120)) },
            TopRow.Pause("Game"), TopRow.Clock(clock),
            new("Map", at: Place.TopLeft(166, 58)) { new RoundButton(Icon.Map, Olive, () => hud.ShowMinimap(), radius: 44) { Key = Key.M } },
        ];
        // The cross is not among the counters, so it gets no ClearsFor.
        foreach (SceneObject it in counters) it.Add(new ClearsFor(() => Scenes.Find("Player")));
        return new("Buttons") { steering, new ShownWay(steering, WayToGo) { Walker = Son }, new LostWay(Son), counters };
    }

    /// <summary>
    /// Called while the controller is still being made, when the field hud is null. The lambda
    /// reads it only at the press; hud.HideMinimap handed over directly would fail here.
    /// </summary>
    SceneObject Map() => MapPanel.Build(() => hud.HideMinimap());

    /// <summary>After each find: the bridge with one board more.</summary>
    SceneObject Progress(FoundRow inBridge, Label text, Label text2) => new("Progress", active: false)
    {
        Ui.Dimmed(0.3f), new SceneObject("Paper") { new Panel(860, 420), new PopIn() }, voice,
        new Prop(brook, at: (0, 50), scale: 1.1f), inBridge,
        new Person(Pictures.Son, at: (-335, -30), scale: 1.05f), new Person(Cast.Father, at: (335, -30), scale: 1.05f, Gesture.Wave),
        new SceneObject("Text", at: (0, -92)) { text }, new SceneObject("Text 2", at: (0, -154)) { text2 },
    };

    void Steer()
    {
        // Only changes are handed on, since the son keeps his direction until told otherwise;
        // letting go counts as one and sends 0. After a find he has stopped by himself, and stands
        // until the cross shows another way than before.
        if (cross.Way == way) return;
        way = cross.Way;
        // Only the sign counts: (0.7, -0.7) becomes 1 and -1.
        hud.MovePlayerHorizontal(MathF.Sign(way.X));
        hud.MovePlayerVertical(MathF.Sign(way.Y));
    }

    /// <summary>Not while the map or a find is looked at.</summary>
    SceneObject? Son() => hud.m_hud.Active && FP1_GameController.Found is { IsPlaying: true } ? Scenes.Find("Player") : null;

    /// <summary>
    /// The way from where he stands to the nearest log, or past the bridge when none is left.
    /// Without a son to guide it is zero.
    /// </summary>
    Vector2 WayToGo() => Son()?.WorldPosition is Vector2 here ? FP1_GameController.instance.ways.Straight(here, FP1_GameController.instance.GoalFrom(here)) : default;
}
