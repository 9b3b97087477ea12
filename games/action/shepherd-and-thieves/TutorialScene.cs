/*
 * Builds a three-page tutorial out of still figures. Build creates the manager first, because each
 * page takes it, then hands it the pages and puts both on a canvas. When opened as help, each page
 * also gets a way back that closes the tutorial.
 */
using Kelmo.Games.Generics;

namespace Kelmo.Games.OBomPastor2;

/// <summary>Look, find the one who wasn't there, and leave the others alone.</summary>
static class TutorialScene
{
    const float Ground = -112;

    /// <summary>
    /// The index is the "who" of Stand, so one number keeps the same looks on all pages.
    /// </summary>
    static readonly Picture[] people = [Costumes.Whole(0, 0, 0), Costumes.Whole(1, 1, 1), Costumes.Whole(2, 2, 2)];

    public static void Build(Scene scene)
    {
        var tutorial = new OBP2_TutorialManager();
        // On page two, 0 and 1 stand left of the arrow; right of it 2 has joined them, and the
        // hand at 172 must stay with him at 170.
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("page.1"), TutorialPage.Window(
                Land(), Stand(0, 20), Stand(1, 220), new Prop(RoundButton.Look(Icon.Eye, Sun), at: (-230, 0), scale: 1.5f))),
            new TutorialPage(tutorial, Texts.Get("page.2"), TutorialPage.Window(
                Land(), Stand(0, -315, 0.85f), Stand(1, -205, 0.85f), TutorialPage.LeadsTo((-115, 0), 0.8f),
                Stand(1, 40, 0.85f), Stand(2, 170, 0.85f), Stand(0, 300, 0.85f), new SceneObject("Hand") { new PointingHand(new Vector2(172, -60)) })),
            new TutorialPage(tutorial, Texts.Get("page.3"), TutorialPage.Window(
                Land(), Stand(0, -220), new Prop(Ui.Wrong, at: (-150, -84), scale: 1.3f), TutorialPage.LeadsTo((-30, 0)), new Prop(Ui.LostHeart, at: (200, 6), scale: 2.4f))),
        ];
        if (OBP2_TutorialManager.IsHelp)
            foreach (TutorialPage page in tutorial.m_panels) page.LeadBack(tutorial.Close);
        scene.Add(new Canvas("Tutorial", order: 2000) { new SceneObject("Land") { new Curtain(Linen) }, new Prop(Fold.AtDawn), tutorial, tutorial.m_panels });
    }

    static Prop Land() => new(Fold.AtDawn, at: (0, 60), scale: 0.7f);

    static Prop Stand(int who, float x, float size = 1) => new(people[who], at: (x, Ground), scale: size);
}
