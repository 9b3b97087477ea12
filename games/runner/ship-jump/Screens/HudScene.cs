namespace Kelmo.Games.JesusAcalmaATempestade2;

/// <summary>Two pages that show how it goes, then hearts, clock and the one large button.</summary>
static class HudScene
{
    public static void Build(Scene scene)
    {
        JAT2_HUDController hud = null!;
        var timer = new Label("", Plate.Style);
        HeartRow hearts = TopRow.Hearts(3);
        var button = new RoundButton(Icon.Jump, Denim, () => hud.OnJumpButtonPressed(), radius: 90) { AtOnce = true, Sound = null, Key = Key.Space, OtherKey = Key.Up };
        var jump = new SceneObject("Jump", at: Place.BottomLeft(124, 124)) { button, new JAT2_HoldDownButton(button, () => JAT2_GameController.instance.JumpPlayer()) };
        SceneObject pause = TopRow.Pause("Game"),
            play = new("Round", active: false) { new JumpAnywhere(() => hud.OnJumpButtonPressed()), pause, hearts, TopRow.Clock(timer), jump, new SceneObject("Help") { new PressHere { { jump, () => Lookout.IsSoon } } } },
            first = TutorialPages.HowToJump(() => hud.ForwardTutorial()), second = TutorialPages.WhatHurts(() => hud.ForwardTutorial()),
            tutorial = new("Tutorial") { first, second },
            flash = new("White flash", active: false) { new Curtain(Milk) { Touchable = false } },
            text = new PaperRoll(Place.Top(128)) { new SceneObject("Words") { new Label(Texts.Get("calm"), Ui.Reading(PaperRoll.Width - 80, 40) with { Height = 104 }) } },
            final = new("Final", active: false) { text, TopRow.Home() },
            over = new EndPanel(Texts.Get("over"), Texts.Get("over.text"), again: () => hud.GameOverRestart(), leave: () => Scenes.Load(ShipJump.Main), why: InTheBarrel());
        (second.Active, second.IsFarOff) = (false, true);
        var voice = new SpokenText();
        hud = new JAT2_HUDController
        {
            m_hud = play, m_gameOver = over, m_tutorial = tutorial, m_tutorial1 = first, m_tutorial2 = second, m_whiteFlash = flash, m_final = final, m_finalText = text,
            m_pause = pause, m_timerText = timer, m_hearts = hearts, Voice = voice,
        };
        scene.Add(new Canvas("Hud") { hud, voice, play, final, flash, tutorial, over });
    }

    /// <summary>A barrel rolls by, and Kiro's legs look out of it.</summary>
    static Why InTheBarrel() => new(Why.Hearts,
        new Prop(Pictures.EveningSky, at: (0, -20), scale: 0.5f), new Prop(Pictures.Planks, at: (0, -30)), new Prop(Pictures.KiroInBarrel, at: (150, -92)));
}
