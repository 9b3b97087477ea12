namespace Kelmo.Games.SeparandoJoioTrigo;

/// <summary>
/// What a level shows before it begins. It is one board in the barn, whose pictures change by themselves as soon as they are
/// read aloud; only the last one waits for the child.
/// </summary>
static class Pages
{
    /// <summary>The feet of what stands in a page's window.</summary>
    const float Ground = -112;

    static bool IsFirst => SPJT1_GameController.Level == 1;

    public static void Preview(Scene scene)
    {
        var left = new FirstOnly();                                   // by itself, or by the child's press
        void GoOn()
        {
            if (!left.Take()) return;
            Scenes.Remove("LevelPreview");
            Scenes.Add("Tutorial");
        }
        Person host = new(IsFirst ? Barn.Owner : Cast.Kiro, at: (0, Ground - 6), scale: 1.15f, Gesture.Wave);
        scene.Add(new Canvas { Alone(IsFirst ? "preview.1" : "preview.2", GoOn, host, Sheaf(Pictures.Wheat, -220), Sheaf(Pictures.Weeds, 235)) });
    }

    public static void Tutorial(Scene scene)
    {
        var turner = new SPJT1_TutorialController();
        turner.m_panels = IsFirst
            ?
            [
                Page(turner, "wheat.goes", Small(Pictures.Basket), TutorialPage.Carry(Sheaf(Pictures.Wheat, -230), new(200, 0))),
                Page(turner, "weeds.go", Small(Pictures.Oven), TutorialPage.Carry(Sheaf(Pictures.Weeds, -230), new(200, -40))),
                Page(turner, "mixed", Sheaf(Pictures.Wheat, -230), TutorialPage.LeadsTo((-60, 0)), Small(Pictures.BrokenOven), new Prop(Ui.Wrong, at: (-230, 70), scale: 1.3f)),
            ]
            : [Page(turner, "kiro", new Person(Cast.Kiro, at: (-315, Ground), scale: 0.9f, Gesture.Wave), new Prop(CalledSign.Board, at: (-196, 50), scale: 0.8f), new Prop(Pictures.SmallWheat, at: (-196, 50), scale: 1.3f), Small(Pictures.Basket, 240), TutorialPage.Carry(Sheaf(Pictures.Wheat, -12), new(240, 0)))];
        scene.Add(new Canvas { turner, turner.m_panels });
    }

    public static void Objective(Scene scene)
    {
        void Begin()
        {
            Scenes.Remove("Objective");
            SPJT1_GameController.instance.Begin();
        }
        var page = new TutorialPage(Texts.Get("objective"), Begin, say: null, TutorialPage.Window(
            Background(), new Prop(Pictures.Basket, at: (-245, Ground), scale: 0.66f), new Prop(Pictures.Oven, at: (25, Ground), scale: 0.52f), new Prop(Why.Time, at: (270, -6)),
            Wanted(Pictures.Wheat, -245), Wanted(Pictures.Weeds, 25)));
        page.Add(new WakesUp());
        scene.Add(new Canvas { page });
    }

    /// <summary>So many sheaves, over the place where they go.</summary>
    static SceneObject Wanted(Picture sheaf, float x) => new("Wanted", at: (x, 82)) { new Tally(sheaf, at: default) { Count = SPJT1_HudController.Goal } };

    static SceneObject Alone(string term, Action goOn, params SceneObject[] things)
    {
        var page = new TutorialPage(Texts.Get(term), goOn, say: null, TutorialPage.Window([Background(), .. things]));
        page.Add(new WakesUp());
        page.Add(new TurnsByItself(goOn));
        return page;
    }

    static SceneObject Page(PageTurner turner, string term, params SceneObject[] things)
    {
        var page = new TutorialPage(turner, Texts.Get(term), TutorialPage.Window([Background(), .. things]));
        page.Add(new WakesUp());
        page.Add(new TurnsByItself(turner.NextPanel));
        return page;
    }

    static Prop Background() => new(Pictures.Board);

    static Prop Sheaf(Picture look, float x) => new(look, at: (x, Ground));

    static Prop Small(Picture place, float x = 200) => new(place, at: (x, Ground), scale: 0.85f);
}
