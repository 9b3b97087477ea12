/*
 * Builds the three pages that explain the game, each a text with a window of pictures set on the
 * common ground of the panels. The pages turn through the tutorial manager, which must therefore
 * exist before them; it gets them back as its panels, and after the last one it opens the field.
 */
namespace Kelmo.Games.ParabolaJoioTrigo;

/// <summary>Three pages: tap the light, be there before Grumo, have more wheat than weeds.</summary>
static class TutorialScene
{
    public static void Build(Scene scene)
    {
        var tutorial = new PJT1_TutorialManager();
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("light"), TutorialPage.Window(
                Panels.Land(), Panels.Stand(Pictures.LitHole, -200, 1.15f), TutorialPage.LeadsTo((-30, 0)), Panels.Grown(Pictures.Wheat, 200, 1.15f),
                new SceneObject("Hand") { new PointingHand(new Vector2(-190, -66)) })),
            new TutorialPage(tutorial, Texts.Get("sower"), TutorialPage.Window(
                Panels.Land(), Panels.Stand(Pictures.LitHole, -110, 1), Panels.Alive(Pictures.Thief(Animals.Grumo), -256, 1.15f),
                TutorialPage.LeadsTo((20, 0)), Panels.Grown(Pictures.Weeds, 220, 1.15f), new Prop(Ui.Wrong, at: (310, 60), scale: 1.3f))),
            new TutorialPage(tutorial, Texts.Get("more"), TutorialPage.Window(
                Panels.Land(),
                new SceneObject("Wheat") { Enumerable.Range(0, 5).Select(i => Panels.Grown(Pictures.Wheat, i * 74 - 200, 1.05f)) },
                new Person(Cast.Farmer with { Mood = Mood.Laugh }, at: (-308, -108), scale: 1.05f, Gesture.Cheer),
                new SceneObject("Weeds") { Panels.Grown(Pictures.Weeds, 214, 0.7f) },
                Panels.Alive(Animals.Grumo with { Temper = Temper.Angry }, 310, 0.82f))),
        ];
        scene.Add(Field.Night(), new Canvas { tutorial, tutorial.m_panels });
    }
}

/// <summary>Past the last page the first level begins with its card.</summary>
public sealed class PJT1_TutorialManager : PageTurner
{
    /// <summary>
    /// The field is loaded, not the card: the game manager's rounds bring the card over it when the
    /// level lies ready.
    /// </summary>
    public void LoadLevelPreview() => Scenes.Load("Game");

    protected override void OnLastPanelDone() => LoadLevelPreview();
}
