/*
 * Builds the canvas over the run: two explanation pages, the round with its bar and buttons, and
 * the end panels. The pages and the round hang on the MPP_Timer, which shows one after the other;
 * the round stays inactive until the second page is closed. The Hud object itself is not in the
 * scene, but its callbacks go on using its kiro and timer.
 */
namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>Hearts, clock, how many are fed, and one large button under the thumb.</summary>
sealed class Hud
{
    /// <summary>Side by side: who only hammers on one of them doesn't get far.</summary>
    static readonly Place toJump = Place.Bottom(118), toRunOn = Place.Bottom(122, 222);

    readonly Label time = new("", Plate.Style);
    readonly HeartRow hearts = TopRow.Hearts(MPP_GameManager.Lives);
    readonly MPP_KiroController kiro;
    readonly MPP_Timer timer;

    Hud(MPP_KiroController kiro, StarBar bar)
    {
        this.kiro = kiro;
        // Must stand between the lines around it: RunOn reads the kiro field, and Round below puts
        // kiro.botao on the canvas and watches it.
        kiro.botao = RunOn();
        // The pages are made while the timer field is still null. Their callbacks look it up only
        // when they are pressed, which is why they are lambdas and not method groups.
        timer = new()
        {
            text = time, vidasDisplay = hearts, kiro = kiro, play = Round(bar),
            Tutorial1 = new("Tutorial 1") { new TutorialPage(Texts.Get("jump"), () => timer!.OnClickFirstTutorial(), say: null, Explanations.Jump()) },
            Tutorial2 = new("Tutorial 2", active: false) { new TutorialPage(Texts.Get("feed"), () => timer!.Segundo(), say: null, Explanations.Feed()) },
        };
    }

    public static Canvas Build(MPP_KiroController kiro, StarBar bar, params SceneObject[] ends)
    {
        MPP_Timer timer = new Hud(kiro, bar).timer;
        return new("Hud") { timer, timer.play, timer.Tutorial1, timer.Tutorial2, ends };
    }

    SceneObject Round(StarBar bar)
    {
        var runsOn = new PressHere { IsOnlyWay = true };
        runsOn.Add(kiro.botao, Waits);
        var help = new PressHere(patience: 0.5f);
        // The jump button goes through shown.Press, so the help hears of it; JumpAnywhere calls
        // kiro.doJump directly.
        var shown = new ShownJump(help, () => Lookout.IsRight, kiro.doJump);
        SceneObject jump = new("Jump", toJump)
        {
            new RoundButton(Icon.Jump, Denim, shown.Press, radius: 98) { Key = Key.Space, AtOnce = true, Sound = null },
        };
        // Help points at the button only while Kiro runs and the lookout says that something is
        // near; when he stands, runsOn points at the other button.
        help.Add(jump, () => kiro.isMoving && Lookout.IsSoon);
        return new("Round", active: false)
        {
            new JumpAnywhere(kiro.doJump), TopRow.Pause("Game"), hearts, TopRow.Clock(time), bar, jump, kiro.botao,
            new SceneObject("Help") { help, shown },
            new SceneObject("Help on") { runsOn },
        };
    }

    /// <summary>Kiro was put back, and stands there. The child may go on tapping the other button.</summary>
    bool Waits() => !kiro.isMoving && !MPP_GameManager.Instance.verifyDead();

    SceneObject RunOn()
    {
        var resume = new MPP_Movement(kiro);
        return new("Run on", toRunOn, active: false)
        {
            resume, new Beckon(),
            new RoundButton(Icon.Next, Olive, resume.MoveDireita, radius: 108) { Key = Key.Right, OtherKey = Key.Enter },
        };
    }
}
