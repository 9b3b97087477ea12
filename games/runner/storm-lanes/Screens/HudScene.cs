/*
 * Builds the overlay of the game from parts that its controller and its canvas share. What only
 * the storm needs hangs under "Round", which the controller switches off in favour of Calm; Jesus
 * and his bubble stay outside it, so his last word can still appear.
 */
namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>What lies over the sea: hearts, clock and the buttons that steer; and Jesus with his advice.</summary>
sealed class HudScene
{
    static readonly Picture face = Portraits.Round(Cast.Jesus, Pal.Sky, radius: 84);

    /// <summary>
    /// Three hearts, to agree with the controller's m_life, which also begins at 3.
    /// </summary>
    readonly HeartRow hearts = TopRow.Hearts(3);
    readonly Label timer = new("", Plate.Style);
    readonly Flash flash = new();
    readonly SceneObject jesus = new("Jesus", at: Place.Top(118, -236)) { new Image(face) { Touchable = false } };
    readonly JAT1_HudController hud;

    /// <summary>
    /// Round runs before hud is assigned, so it and its helpers may touch hud only in lambdas that
    /// are called later.
    /// </summary>
    HudScene() => hud = new()
    {
        m_hearts = hearts, m_timerText = timer, m_whiteHit = new(flash),
        m_nonJesus = Round(), Calm = new("Calm", active: false) { TopRow.Home() },
        m_jesusImage = jesus, m_bubbleSpeech = new("", at: Place.Top(112, 104), Tail.Left, width: 420),
    };

    public static void Build(Scene scene) => scene.Add(new HudScene().All());

    Canvas All() => new("Hud") { hud, hud.m_whiteHit, hud.m_nonJesus, hud.Calm, jesus, hud.m_bubbleSpeech, flash };

    SceneObject Round()
    {
        SceneObject up = Steer("Up", 250, Icon.Up, lanes: 1), down = Steer("Down", 94, Icon.Down, lanes: -1);
        return new("Round")
        {
            TopRow.Pause("Game"), hearts, TopRow.Clock(timer), WayToJesus(), up, down,
            new SceneObject("Help") { new PressHere(notices: 0.4f) { { up, () => Lookout.WayAround() > 0 }, { down, () => Lookout.WayAround() < 0 } } },
        };
    }

    /// <summary>His advice comes to the same place, and it makes room.</summary>
    WayToGo WayToJesus()
    {
        // The way shows the share of the storm that is over: 45 of 90 seconds gives 0.5.
        var way = new WayToGo(Cast.Kiro, Cast.Jesus, () => hud.m_time / hud.m_startTime);
        // As Jesus grows from 0 to 1 the way fades: at scale 0.25 its alpha is 0.75.
        way.Add(new EachFrame(() => way.Alpha = 1 - jesus.Scale.X));
        return way;
    }

    SceneObject Steer(string name, float y, Icon icon, int lanes) => new(name, at: Place.BottomLeft(96, y))
    {
        new RoundButton(icon, Denim, () => hud.MovePlayer(lanes), radius: 66) { AtOnce = true, Sound = null },
    };
}
