namespace Kelmo.Games.SnakeHit;

/// <summary>The badge shows a colour, and its snake is tapped; another one costs a heart.</summary>
static class TutorialScene
{
    const float Foot = -100;                                          // nothing red here: its sign is a heart, and hearts are lives

    public static void Build(Scene scene)
    {
        var tutorial = new PageTurner { AtEnd = () => Scenes.Load("Game") };
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("page.1"), TutorialPage.Window(
                Land(), new Prop(Pictures.Badge(SignedColour.Yellow), at: (-280, 0), scale: 0.9f), TutorialPage.LeadsTo((-166, 0), 0.8f),
                Snake(SignedColour.Yellow, 60, Face.Glad), new Prop(Ui.Right, at: (-16, 84), scale: 1.2f),
                new SceneObject("Hand") { new PointingHand(new Vector2(104, -14)) }, Snake(SignedColour.Blue, 270))),
            new TutorialPage(tutorial, Texts.Get("page.2"), TutorialPage.Window(
                Land(), new Prop(Pictures.Badge(SignedColour.Yellow), at: (-280, 0), scale: 0.9f), Snake(SignedColour.Blue, -40, Face.Dizzy),
                new Prop(Ui.Wrong, at: (-118, 84), scale: 1.2f), TutorialPage.LeadsTo((110, 0)), new Prop(Why.Heart, at: (280, 0), scale: 1.1f))),
        ];
        scene.Add(new Prop(Ground.Now.Land), new Canvas { tutorial, tutorial.m_panels });
    }

    static Prop Land() => new(Ground.Now.Land, at: (0, 40), scale: 0.7f);

    static SceneObject Snake(SignedColour colour, float x, Face face = Face.Awake) => Ground.Now.With(colour, (x, Foot, 0.86f), face);
}
