/*
 * Lays the HUD over the game and joins its parts to one JAA1_HudController. All that has to vanish
 * at the end sits inside Round; the flash, the white hit and Kiro's speech bubble stay outside it.
 */
namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>Hearts, clock and the one large button.</summary>
sealed class HudScene
{
    readonly HeartRow hearts = TopRow.Hearts(3);
    readonly Label timer = new("", Plate.Style);
    readonly Flash flash = new();
    readonly JAA1_HudController hud;

    HudScene() => hud = new()
    {
        m_hearts = hearts, m_timerText = timer, m_whiteHit = new(flash, "GameOverModal"),
        m_nonWhiteImage = Round(), m_kiroText = new(Texts.Get("met"), at: (-60, 190), Tail.DownLeft, width: 420),
    };

    public static void Build(Scene scene) => scene.Add(new HudScene().All());

    Canvas All() => new("Hud") { hud, hud.m_whiteHit, hud.m_nonWhiteImage, hud.m_kiroText, flash };

    /// <summary>
    /// Runs while the controller is still being made, so nothing in here may read hud at once.
    /// </summary>
    SceneObject Round()
    {
        SceneObject jump = new("Jump", at: Place.BottomLeft(124, 124))
        {
            new RoundButton(Icon.Jump, Denim, Jump, radius: 90) { AtOnce = true, Sound = null },
        };
        return new("Round")
        {
            new JumpAnywhere(Jump), TopRow.Pause("Game"), hearts, TopRow.Clock(timer), jump,
            new SceneObject("Help") { new PressHere { { jump, () => Lookout.IsSoon } } },
        };
    }

    /// <summary>
    /// The buttons take this method and not hud.Jump, because hud is still null when Round binds
    /// them; it is read only at the press.
    /// </summary>
    void Jump() => hud.Jump();
}
