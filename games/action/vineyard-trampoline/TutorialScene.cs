/*
 * Builds the scene that explains the rules before play: three pages (the called colour, the strong
 * jump, the hearts) on a canvas over the pergola. The manager gets its pages before it joins the
 * scene.
 */
namespace Kelmo.Games.TrabalhadoresVinha1;

static class TutorialScene
{
    public static void Build(Scene scene)
    {
        var tutorial = new TV1_TutorialManager();
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("called"), TutorialPage.Window(new Prop(Pictures.Shade, scale: 0.65f))),
            new TutorialPage(tutorial, Texts.Get("jump"), TutorialPage.Window(new Prop(Pictures.Shade, scale: 0.65f))),
            new TutorialPage(tutorial, Texts.Get("hearts"), TutorialPage.Window(new Prop(Pictures.Shade, scale: 0.65f))),
        ];
        scene.Add(Pergola.Land(), Pergola.Leaves(), new Canvas { tutorial, tutorial.m_panels });
    }
}
