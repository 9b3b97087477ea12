using Kelmo.Games.Generics;

namespace Kelmo.Games.OBomPastor2;

/// <summary>Find the one who wasn't there, and leave the others alone. To look well is what the card before each round says.</summary>
static class TutorialScene
{
    const float Ground = -112, Small = 0.84f;

    static readonly Picture[] people = [Costumes.Whole(0, 0, 0), Costumes.Whole(1, 1, 1), Costumes.Whole(2, 2, 2)];

    public static void Build(Scene scene)
    {
        var tutorial = new OBP2_TutorialManager();
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("page.1"), Before(), TutorialPage.LeadsTo((-88, 0), 0.5f), After()),
            new TutorialPage(tutorial, Texts.Get("page.2"), TutorialPage.Window(
                Land(), Stand(0, -220, 1.12f), new Prop(Ui.Wrong, at: (-130, -70), scale: 1.3f), TutorialPage.LeadsTo((-30, 0)), new Prop(Ui.LostHeart, at: (200, 6), scale: 2.4f))),
        ];
        if (OBP2_TutorialManager.IsHelp)
            foreach (TutorialPage page in tutorial.m_panels) page.LeadBack(tutorial.Close);
        scene.Add(new Canvas("Tutorial", order: 2000) { new SceneObject("Land") { new Curtain(Linen) }, new Prop(Fold.AtDawn), tutorial, tutorial.m_panels });
    }

    /// <summary>The two who are to be remembered.</summary>
    static SceneObject Before() => new("Before", at: (-248, 0)) { new SceneWindow(264, TutorialPage.WindowHeight, Land(), Stand(1, 66, Small), Stand(0, -62, Small)) };

    /// <summary>The same two at other places, and one more.</summary>
    static SceneObject After() => new("After", at: (160, 0))
    {
        new SceneWindow(440, TutorialPage.WindowHeight, Land(), Stand(0, 124, Small), Stand(1, -152, Small), Stand(2, -14)), new SceneObject("Hand") { new PointingHand(new Vector2(14, -8)) },
    };

    static Prop Land() => new(Fold.AtDawn, at: (0, 60), scale: 0.7f);

    static Prop Stand(int who, float x, float size = 1) => new(people[who], at: (x, Ground), scale: size);
}
