namespace Kelmo.Games.SeparandoJoioTrigo;

/// <summary>
/// What a level shows before it begins: a page for each of the two places, then how many are wanted. Their pictures change by
/// themselves as soon as they are read aloud; only the last one waits for the child. The second level has a single page.
/// </summary>
static class Pages
{
    /// <summary>The feet of what stands in a page's window.</summary>
    const float Ground = -112;

    public static void Preview(Scene scene)
    {
        var left = new FirstOnly();                                   // by itself, or by the child's press
        void GoOn()
        {
            if (!left.Take()) return;
            Scenes.Remove("LevelPreview");
            Scenes.Add("Tutorial");
        }
        if (SPJT1_GameController.Level == 1) Show(scene, "wheat.goes", GoOn, turns: true, Small(Pictures.Basket), TutorialPage.Carry(Sheaf(Pictures.Wheat, -230), new(200, 0)));
        else Show(scene, "kiro", () => Begin("LevelPreview"), turns: false,
            new Person(Cast.Kiro, at: (-315, Ground), scale: 0.9f, Gesture.Wave), new Prop(CalledSign.Board, at: (-196, 50), scale: 0.8f), new Prop(Pictures.SmallWheat, at: (-196, 50), scale: 1.3f),
            Small(Pictures.Basket, 240), TutorialPage.Carry(Sheaf(Pictures.Wheat, -12), new(240, 0)));
    }

    public static void Tutorial(Scene scene)
    {
        var turner = new SPJT1_TutorialController();
        TutorialPage page = new(turner, Texts.Get("weeds.go"), Window(Small(Pictures.Oven), TutorialPage.Carry(Sheaf(Pictures.Weeds, -230), new(200, -40)))) { new WakesUp(), new TurnsByItself(turner.NextPanel) };
        turner.m_panels = [page];
        scene.Add(new Canvas { turner, page });
    }

    public static void Objective(Scene scene) => Show(scene, "objective", () => Begin("Objective"), turns: false,
        new Prop(Pictures.Basket, at: (-245, Ground), scale: 0.66f), new Prop(Pictures.Oven, at: (25, Ground), scale: 0.52f), new Prop(Why.Time, at: (270, -6)),
        Wanted(Pictures.Wheat, -245), Wanted(Pictures.Weeds, 25));

    static void Begin(string scene)
    {
        Scenes.Remove(scene);
        SPJT1_GameController.instance.Begin();
    }

    /// <summary>So many sheaves, over the place where they go.</summary>
    static SceneObject Wanted(Picture sheaf, float x) => new("Wanted", at: (x, 82)) { new Tally(sheaf, at: default) { Count = SPJT1_HudController.Goal } };

    static void Show(Scene scene, string term, Action goOn, bool turns, params SceneObject[] things)
    {
        var page = new TutorialPage(Texts.Get(term), goOn, say: null, Window(things)) { new WakesUp() };
        if (turns) page.Add(new TurnsByItself(goOn));
        scene.Add(new Canvas { page });
    }

    static SceneObject Window(params SceneObject[] things) => TutorialPage.Window([new Prop(Pictures.Board), .. things]);

    static Prop Sheaf(Picture look, float x) => new(look, at: (x, Ground));

    static Prop Small(Picture place, float x = 200) => new(place, at: (x, Ground), scale: 0.85f);
}
