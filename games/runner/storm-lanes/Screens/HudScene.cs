namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>What lies over the sea: hearts, clock and the buttons that steer; and Jesus with his advice.</summary>
static class HudScene
{
    static readonly Picture jesus = Portraits.Round(Cast.Jesus, Pal.Sky, radius: 84);

    public static void Build(Scene scene)
    {
        var timer = new Label("", Plate.Style);
        HeartRow hearts = TopRow.Hearts(3);
        var flash = new Flash();
        var hit = new JAT1_DestroyItself(flash);
        SceneObject play = new("Round"), calm = new("Calm", active: false) { TopRow.Home() };
        var bubble = new SpeechBubble("", at: Place.Top(112, 104), Tail.Left, width: 420);
        var picture = new SceneObject("Jesus", at: Place.Top(118, -236)) { new Image(jesus) { Touchable = false } };
        var hud = new JAT1_HudController { m_hearts = hearts, m_whiteHit = hit, m_timerText = timer, m_nonJesus = play, Calm = calm, m_jesusImage = picture, m_bubbleSpeech = bubble };
        SceneObject up = Steer("Up", 250, Icon.Up, () => hud.MovePlayer(1)), down = Steer("Down", 94, Icon.Down, () => hud.MovePlayer(-1));
        var way = new WayToGo(Cast.Kiro, Cast.Jesus, () => hud.m_time / hud.m_startTime);
        way.Add(new EachFrame(() => way.Alpha = 1 - picture.Scale.X));          // his advice comes to the same place
        play.Add(
        [
            TopRow.Pause("Game"), hearts, TopRow.Clock(timer), way, up, down,
            new SceneObject("Help") { new PressHere { { up, () => Lookout.WayAround() > 0 }, { down, () => Lookout.WayAround() < 0 } } },
        ]);
        scene.Add(new Canvas("Hud") { hud, hit, play, calm, picture, bubble, flash });
    }

    static SceneObject Steer(string name, float y, Icon icon, Action go) => new(name, at: Place.BottomLeft(96, y)) { new RoundButton(icon, Denim, go, radius: 66) { AtOnce = true, Sound = null } };
}
