namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>Hearts, clock and the one large button.</summary>
static class HudScene
{
    public static void Build(Scene scene)
    {
        var timer = new Label("", Plate.Style);
        HeartRow hearts = TopRow.Hearts(3);
        var flash = new Flash();
        var hit = new JAA1_DestroyItself(flash, "GameOverModal");
        var play = new SceneObject("Round");
        var bubble = new SpeechBubble(Texts.Get("met"), at: (-60, 190), Tail.DownLeft, width: 420);
        var hud = new JAA1_HudController { m_hearts = hearts, m_whiteHit = hit, m_timerText = timer, m_nonWhiteImage = play, m_kiroText = bubble };
        var jump = new SceneObject("Jump", at: Place.BottomLeft(124, 124)) { new RoundButton(Icon.Jump, Denim, hud.Jump, radius: 90) { AtOnce = true, Sound = null } };
        play.Add([new JumpAnywhere(hud.Jump), TopRow.Pause("Game"), hearts, TopRow.Clock(timer), jump, new SceneObject("Help") { new PressHere { { jump, () => Lookout.IsSoon } } }]);
        scene.Add(new Canvas("Hud") { hud, hit, play, bubble, flash });
    }
}
