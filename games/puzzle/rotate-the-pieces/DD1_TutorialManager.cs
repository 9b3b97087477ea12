using Dravon.Mekto;

namespace Kelmo.Games.DeusDesconhecido1;

/// <summary>A face that stands on its head. Two taps, then the tick, and it laughs.</summary>
public sealed class DD1_TutorialManager : Component
{
    const float Quarter = 0.25f, Admired = 1.6f, GoesOnAfter = 1;

    readonly AudioClip click = Sounds.Effect("tap");
    readonly FirstOnly leaving = new();
    readonly QuarterTurn turn = new() { Turns = 2, Runs = () => false };
    readonly SceneObject face, tick = new("Tick", at: (200, 0)) { new Prop(RoundButton.Look(Icon.Check, Olive, radius: 66)) };
    readonly SceneObject laughs = new("Laughs", active: false)
    {
        new Prop(Pictures.LaughingFace), new Prop(Ui.Right, at: (96, 88), scale: 1.3f) { new PopIn() },
    };

    DD1_TutorialManager() => face = new SceneObject("Face", at: (-130, 0)) { new SceneObject("Square") { turn, new Image(Pictures.Face) }, laughs };

    public static void Build(Scene scene)
    {
        var tutorial = new DD1_TutorialManager();
        scene.Add(new Canvas { tutorial, tutorial.Page(tutorial.ClickGoToGameplay) });
    }

    /// <summary>The page with its moving picture, over a game that goes on when it is closed.</summary>
    public static SceneObject OverGame()
    {
        var tutorial = new DD1_TutorialManager();
        var help = new SceneObject("Help page", active: false, order: 20) { tutorial, Ui.Dimmed(0.3f) };
        TutorialPage page = tutorial.Page(Close);
        page.LeadBack(Close);
        help.Add(page);
        help.IsFarOff = true;
        return help;

        void Close() => help.Active = false;
    }

    public void ClickGoToGameplay()
    {
        if (leaving.Take()) Object.Later(GoesOnAfter, MinigameManager.instance!.PlayNext);
    }

    TutorialPage Page(Action next) => new(Texts.Get("turn"), next, say: null, TutorialPage.Window(new Prop(Pictures.Bare), face, tick, new GuidedHand(Show)));

    IEnumerator<Wait> Show(GuidedHand hand)
    {
        laughs.Active = false;
        if (turn.IsUpright) turn.Spin(2, 0);
        yield return Wait.RealSeconds(0.5f);
        for (int tap = 0; tap < 2; tap++) yield return hand.Tap(face, Turn);
        yield return hand.Tap(tick, () => laughs.Active = true);
        yield return Wait.RealSeconds(Admired);
    }

    void Turn()
    {
        click.Play(0.4f);
        turn.Spin(1, Quarter).InRealTime();
    }
}
