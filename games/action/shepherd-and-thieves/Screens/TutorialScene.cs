namespace Kelmo.Games.OBomPastor2;

/// <summary>Two shepherds in the morning sun; then a third one stands between them, who wasn't there before.</summary>
static class TutorialScene
{
    const float Ground = -112, Wall = -93, Size = 0.86f;

    static readonly (int Head, int Torso, int Legs)[] people = [(0, 0, 0), (6, 1, 1), (2, 2, 2)];

    public static void Build(Scene scene)
    {
        var tutorial = new OBP2_TutorialManager();
        tutorial.m_panels = [new TutorialPage(tutorial, Texts.Get("find"), Before(), TutorialPage.LeadsTo((-88, 0), 0.5f), After())];
        if (OBP2_TutorialManager.IsHelp)
            foreach (TutorialPage page in tutorial.m_panels) page.LeadBack(tutorial.Close);
        scene.Add(new Canvas("Tutorial", order: 2000) { new SceneObject("Land") { new Curtain(Linen) }, new Prop(Fold.Land), tutorial, tutorial.m_panels });
    }

    static SceneObject Before() => new("Before", at: (-248, 0))
    {
        new SceneWindow(264, TutorialPage.WindowHeight, Land(), Shade(0, -41), Shade(1, 85), Stand(0, -70), Stand(1, 56)),
    };

    /// <summary>The two shepherds at other places, with the new one between them and a hand on him.</summary>
    static SceneObject After() => new("After", at: (160, 0))
    {
        new SceneWindow(440, TutorialPage.WindowHeight, Land(), Stand(1, -150), Stand(2, 0), Stand(0, 136)),
        new SceneObject("Hand") { new PointingHand(new Vector2(14, -28)) },
    };

    static Prop Land() => new(Fold.Land, at: (0, 24), scale: 0.44f);

    static Prop Stand(int who, float x) => new(Costumes.Whole(people[who]), at: (x, Ground), scale: Size);

    static SceneObject Shade(int who, float x) => Shadow.Of(people[who], new(x, Wall), Size);
}
