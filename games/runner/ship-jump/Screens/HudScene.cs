namespace Kelmo.Games.JesusAcalmaATempestade2;

/// <summary>Two pages that show how it goes, then hearts, clock and the one large button.</summary>
sealed class HudScene
{
    readonly Label timer = new("", Plate.Style);
    readonly HeartRow hearts = TopRow.Hearts(3);
    readonly SpokenText voice = new();
    readonly SceneObject pause = TopRow.Pause("Game"), flash = new("White flash", active: false) { new Curtain(Milk) { Touchable = false } }, calm = Calm();
    readonly SceneObject play, first, second, tutorial, final, over;
    readonly JAT2_HUDController hud;

    HudScene()
    {
        play = Play();
        first = TutorialPages.HowToJump(TurnPage);
        second = TutorialPages.WhatHurts(TurnPage);
        (second.Active, second.IsFarOff) = (false, true);
        tutorial = new("Tutorial") { first, second };
        final = new("Final", active: false) { calm, TopRow.Home() };
        over = Over();
        hud = new()
        {
            m_hud = play, m_gameOver = over, m_tutorial = tutorial, m_tutorial1 = first, m_tutorial2 = second, m_whiteFlash = flash,
            m_final = final, m_finalText = calm, m_pause = pause, m_timerText = timer, m_hearts = hearts, Voice = voice,
        };
    }

    public static void Build(Scene scene) => scene.Add(new HudScene().All());

    Canvas All() => new("Hud") { hud, voice, play, final, flash, tutorial, over };

    SceneObject Play()
    {
        var button = new RoundButton(Icon.Jump, Denim, Jump, radius: 90) { AtOnce = true, Sound = null, Key = Key.Space, OtherKey = Key.Up };
        var jump = new SceneObject("Jump", at: Place.BottomLeft(124, 124))
        {
            button, new JAT2_HoldDownButton(button, () => JAT2_GameController.instance.JumpPlayer()),
        };
        return new("Round", active: false)
        {
            new JumpAnywhere(Jump), pause, hearts, TopRow.Clock(timer), jump,
            new SceneObject("Help") { new PressHere(patience: 0.3f) { { jump, () => Lookout.IsSoon } } },
        };
    }

    void Jump() => hud.OnJumpButtonPressed();

    void TurnPage() => hud.ForwardTutorial();

    EndPanel Over() => new(Texts.Get("over"), Texts.Get("over.text"),
        again: () => hud.GameOverRestart(), leave: () => Scenes.Load(ShipJump.Main), why: InTheBarrel());

    static PaperRoll Calm() => new(Place.Top(128))
    {
        new SceneObject("Words") { new Label(Texts.Get("calm"), Ui.Reading(PaperRoll.Width - 80, 40) with { Height = 104 }) },
    };

    /// <summary>Kiro has fallen into one of the barrels.</summary>
    static Why InTheBarrel() => new(Why.Hearts,
        new Prop(Pictures.StormSky, at: (0, -20), scale: 0.5f), new Prop(Pictures.Planks, at: (0, -30)), new Prop(Pictures.KiroInBarrel, at: (150, -92)));
}
