/*
 * Builds the canvas over the river and wires its parts together. The constructor makes every panel
 * and hands them to one NM2_UIController, which later switches them on and off; All then puts the
 * controller and its panels into one canvas. Round and tutorial start inactive and wait for the
 * controller to open them. The steering buttons call the basket that is passed in, so the same
 * basket must also stand in the scene.
 */
namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>What lies over the river, one after the other: the story, the tutorial, hearts and clock and the buttons that steer, and the panels.</summary>
sealed class Hud
{
    /// <summary>
    /// Three here must agree with the starting lives in NM2_UIController, which calls Show only
    /// when the number changes.
    /// </summary>
    readonly HeartRow hearts = TopRow.Hearts(3);
    readonly Label timer = new("", Plate.Style);
    readonly NM2_UIController ui;

    /// <summary>
    /// The fields above are set before this runs, and Round needs them. It may use ui only inside
    /// lambdas, as ui is still null while the panels are made.
    /// </summary>
    Hud(NM2_MoisesManager basket) => ui = new()
    {
        intro = new NM2_PapirusIntro(), tutorial = Tutorial(), gameplay = Round(basket), defeat = Defeat(),
        lifeDisplay = hearts, timer = timer, endgame = Sounds.Effect("harp-up"),
    };

    public static Canvas Build(NM2_MoisesManager basket) => new Hud(basket).All();

    Canvas All() => new("Hud") { ui, ui.gameplay, ui.intro, ui.tutorial, ui.defeat, ui.MakePausePanel() };

    /// <summary>
    /// The way to go is the share of 180 seconds that has passed: 0 at 3:00, 0.5 at 1:30 and 1 at
    /// 0:00. The hint about bumps waits until the child has made a move.
    /// </summary>
    SceneObject Round(NM2_MoisesManager basket)
    {
        HeldButton left = new("Left", Place.BottomLeft(100, 100), Icon.Left, basket.MoveToTheLeft, Key.Left, Key.A),
            right = new("Right", Place.BottomRight(100, 100), Icon.Right, basket.MoveToTheRigth, Key.Right, Key.D);
        return new("Round", active: false)
        {
            TopRow.Pause(() => ui.PauseGame()), hearts, TopRow.Clock(timer),
            new WayToGo(Cast.BabyMoses, Cast.PharaohsDaughter, () => 1 - (60 * ui.min + ui.sec) / 180f),
            left, right,
            new FirstSight(Texts.Get("lotus"), Pictures.Lotus, isThere: IsInSight<NM2_GetLife>, at: Place.Bottom(58)),
            new FirstSight(Texts.Get("avoid"), Pictures.Hippo, isThere: () => ui.Move.IsMade && IsInSight<NM2_LooseLife>(), at: Place.Bottom(58)),
            new SceneObject("Help") { new PressHere(notices: 0.8f) { { left, () => Lookout.WayAround() < 0 }, { right, () => Lookout.WayAround() > 0 } } },
        };
    }

    /// <summary>
    /// Only the middle of a thing counts: one whose edge alone shows is not yet in sight.
    /// </summary>
    static bool IsInSight<T>() where T : Component => Scenes.FindAll<T>().Any(it => Camera.Area.Contains(it.Object.WorldPosition));

    /// <summary>
    /// The managers are looked up when a button is pressed, but the reason from LastPicture is
    /// fetched already when the panel is built.
    /// </summary>
    static EndPanel Defeat() => new(Texts.Get("over"), Texts.Get("over.text"),
        again: () => NM2_GameManager.instance.RestartGame(), leave: () => NM2_GameManager.instance.GoToMenu(), why: LastPicture.BroughtBack());

    static SceneObject Tutorial()
    {
        var tutorial = new NM2_Tutorial();
        // Set afterwards, because the page needs the tutorial it belongs to. In its picture the
        // basket rests at x -10 for the first tenth of the motion, stands at 140 around the half,
        // and returns.
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("steer"), TutorialPage.Window(
                River(),
                new Prop(Pictures.Hippo, at: (-10, 34), scale: 1.1f),
                new Prop(Pictures.Basket, at: (-10, -72), scale: 1.3f) { new Animator("aside") { { "aside", new Motion(2.6f, GoAside).Again() } } },
                new Prop(RoundButton.Look(Icon.Left, Denim, radius: 56), at: (-300, -50)),
                new Prop(RoundButton.Look(Icon.Right, Denim, radius: 56), at: (300, -50)),
                new SceneObject("Hand") { new PointingHand(new Vector2(300, -60)) })),
        ];
        return new SceneObject("Tutorial", active: false) { tutorial, tutorial.m_panels };
    }

    static SceneObject River() => new("River", scale: 0.7f) { new Prop(Pictures.Water), new Prop(Pictures.Ripples), new Prop(Pictures.Banks) };

    /// <summary>Around the hippo, a rest, and back again.</summary>
    static void GoAside(SceneObject basket, float t) => basket.X = 150 * Ease.InOutSine(Math.Clamp(MathF.Min(t, 1 - t) * 4 - 0.4f, 0, 1)) - 10;
}
