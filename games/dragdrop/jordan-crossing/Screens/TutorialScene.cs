/*
 * Builds the two pages from pictures alone, with no draggable stone or judging box among them. The
 * PageTurner gets the manager's GoToScene as its end action, which loads Level1. The manager also
 * joins the canvas, where its first frame resets HasErred before the levels begin.
 */
namespace Kelmo.Games.TravessiaDoJordao1;

/// <summary>Two pages: a stone goes where its sign is, and then the green button judges.</summary>
static class TutorialScene
{
    /// <summary>Of trays and stones on the first page: both rows are seen whole.</summary>
    const float Small = 0.88f;

    public static void Build(Scene scene)
    {
        var manager = new TRJ1_TutorialManager { sceneToGo = "Level1" };
        var tutorial = new PageTurner { AtEnd = manager.GoToScene };
        Picture fish = Pictures.Stone(Pictures.Sign(Animals.BlueFish.Standing)), bird = Pictures.Stone(Pictures.Sign(Animals.Dove.Standing));
        Picture fishTray = Pictures.Tray([Pictures.Sign(Animals.BlueFish.Standing)]), birdTray = Pictures.Tray([Pictures.Sign(Animals.Dove.Standing)]);
        // Set after construction because each page takes the turner itself. The end point given to
        // Carry repeats the place of the fish tray, (-140, 56), so move both together.
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("drag"), TutorialPage.Window(
                new Prop(Camp.Still), new Prop(fishTray, at: (-140, 56), Small), new Prop(birdTray, at: (140, 56), Small),
                new Prop(bird, at: (-140, -68), Small), TutorialPage.Carry(new Prop(fish, at: (140, -68), Small), new(-140, 56)))),
            new TutorialPage(tutorial, Texts.Get("check"), TutorialPage.Window(
                new Prop(Camp.Still), new Prop(RoundButton.Look(Icon.Check, Olive, radius: 60), at: (-280, 0)), TutorialPage.LeadsTo((-190, 0), 0.8f),
                Done(fishTray, fish, -50), Done(birdTray, bird, 110),
                new Person(Cast.Joshua with { InRight = null }, at: (285, -116), scale: 1.15f, Gesture.Cheer))),
        ];
        scene.Add(new Camp(() => 0), new Canvas { manager, new SceneObject("Tutorial") { tutorial, tutorial.m_panels } });
    }

    /// <summary>
    /// A tray with its stone already in it and a mark at its upper right; x shifts all three
    /// together.
    /// </summary>
    static SceneObject Done(Picture tray, Picture stone, float x) => new("Done", at: (x, 0))
    {
        new Prop(tray), new Prop(stone), new Prop(Ui.Right, at: (46, 44)),
    };
}
