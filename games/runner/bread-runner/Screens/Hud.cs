namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>Hearts, clock, how many are fed, and one large button under the thumb.</summary>
static class Hud
{
    /// <summary>Side by side: who only hammers on one of them doesn't get far.</summary>
    static readonly Place toJump = Place.Bottom(118), toRunOn = Place.Bottom(122, 222);

    public static Canvas Build(MPP_KiroController kiro, StarBar bar, params SceneObject[] ends)
    {
        var time = new Label("", Plate.Style);
        HeartRow hearts = TopRow.Hearts(MPP_GameManager.Lives);
        var jump = new SceneObject("Jump", toJump) { new RoundButton(Icon.Jump, Denim, kiro.doJump, radius: 98) { Key = Key.Space, AtOnce = true, Sound = null } };
        var resume = new MPP_Movement(kiro);
        kiro.botao = new SceneObject("Run on", toRunOn, active: false) { resume, new Beckon(), new RoundButton(Icon.Next, Olive, resume.MoveDireita, radius: 108) { Key = Key.Right, OtherKey = Key.Enter } };
        var play = new SceneObject("Round", active: false)
        {
            new JumpAnywhere(kiro.doJump), TopRow.Pause("Game"), hearts, TopRow.Clock(time), bar, jump, kiro.botao,
            new SceneObject("Help") { new PressHere(patience: 0.15f) { { jump, () => kiro.isMoving && Lookout.IsSoon } } },
            new SceneObject("Help on") { new PressHere(patience: 0.5f) { { kiro.botao, () => !kiro.isMoving && !MPP_GameManager.Instance.verifyDead() } } },   // also for who goes on tapping the other button
        };
        var timer = new MPP_Timer { text = time, vidasDisplay = hearts, kiro = kiro, play = play };
        timer.Tutorial1 = new SceneObject("Tutorial 1") { new TutorialPage(Texts.Get("jump"), timer.OnClickFirstTutorial, say: null, Explanations.Jump()) };
        timer.Tutorial2 = new SceneObject("Tutorial 2", active: false) { new TutorialPage(Texts.Get("feed"), timer.Segundo, say: null, Explanations.Feed()) };
        return new Canvas("Hud") { timer, play, timer.Tutorial1, timer.Tutorial2, ends };
    }
}
