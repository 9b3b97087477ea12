namespace Kelmo.Games.SeparandoJoioTrigo;

/// <summary>
/// What a level shows before it begins: whose harvest it is, how one sorts it, and how much is wanted. The pictures change by
/// themselves as soon as they are read aloud; only the last one waits for the child.
/// </summary>
static class Pages
{
    /// <summary>The feet of what stands in a page's window.</summary>
    const float Ground = -112;

    static bool IsFirst => SPJT1_GameController.Level == 1;

    /// <summary>The owner comes, or Kiro, and there is wheat beside weeds.</summary>
    public static void Preview(Scene scene)
    {
        var turner = new PageTurner { AtEnd = () => Follow("LevelPreview", next: "Tutorial") };
        Show(scene, turner, Page(turner, IsFirst ? "preview.1" : "preview.2",
            new SceneObject("Field", at: (0, 44), scale: 0.62f) { Yard.Land(isEvening: !IsFirst) },
            Sheaf(Pictures.Wheat, -225), Sheaf(Pictures.Weeds, 225),
            new Person(IsFirst ? Yard.Owner : Cast.Kiro, at: (0, Ground), scale: 1.05f, Gesture.Wave)));
    }

    public static void Tutorial(Scene scene)
    {
        var turner = new SPJT1_TutorialController();
        if (IsFirst) Show(scene, turner, Wheat(turner), Weeds(turner), Mixed(turner));
        else Show(scene, turner, Called(turner));
    }

    public static void Objective(Scene scene)
    {
        scene.Add(new Canvas
        {
            new TutorialPage(Texts.Get("objective"), Begin, say: null, TutorialPage.Window(
                new Prop(Pictures.Board),
                new Prop(Pictures.Basket, at: (-245, Ground), scale: 0.66f), new Prop(Pictures.Oven, at: (25, Ground), scale: 0.52f),
                new Prop(Why.Time, at: (270, -6)),
                Wanted(Pictures.Wheat, -245), Wanted(Pictures.Weeds, 25))) { new WakesUp() },
        });

        static void Begin()
        {
            Scenes.Remove("Objective");
            SPJT1_GameController.instance.Begin();
        }
    }

    public static void Follow(string page, string next)
    {
        Scenes.Remove(page);
        Scenes.Add(next);
    }

    static TutorialPage Wheat(PageTurner turner) => Page(turner, "wheat.goes",
        new Prop(Pictures.Board), Place(Pictures.Basket), TutorialPage.Carry(Sheaf(Pictures.Wheat, -230), new(200, 0)));

    static TutorialPage Weeds(PageTurner turner) => Page(turner, "weeds.go",
        new Prop(Pictures.Board), Place(Pictures.Oven), TutorialPage.Carry(Sheaf(Pictures.Weeds, -230), new(200, -40)));

    /// <summary>The oven got wheat. No hand does that.</summary>
    static TutorialPage Mixed(PageTurner turner) => Page(turner, "mixed",
        new Prop(Pictures.Board), Sheaf(Pictures.Wheat, -230), TutorialPage.LeadsTo((-90, -50)), new Prop(Ui.Wrong, at: (-46, 36), scale: 1.5f),
        Place(Pictures.BrokenOven), new Prop(Pictures.RepairClock, at: (200, -10)), new Prop(Pictures.Hammer, at: (200, -10)) { new Sway(14, 0.5f) });

    static TutorialPage Called(PageTurner turner) => Page(turner, "kiro",
        new Prop(Pictures.Board), new Person(Cast.Kiro, at: (-315, Ground), scale: 0.9f, Gesture.Wave),
        new Prop(CalledSign.Board, at: (-196, 50), scale: 0.8f), new Prop(Pictures.SmallWheat, at: (-196, 50), scale: 1.3f),
        Place(Pictures.Basket, 240), TutorialPage.Carry(Sheaf(Pictures.Wheat, -12), new(240, 0)));

    static void Show(Scene scene, PageTurner turner, params TutorialPage[] pages)
    {
        turner.m_panels = [.. pages];
        scene.Add(new Canvas { turner, pages });
    }

    static TutorialPage Page(PageTurner turner, string term, params SceneObject[] things) =>
        new(turner, Texts.Get(term), TutorialPage.Window(things)) { new WakesUp(), new TurnsByItself(turner.NextPanel) };

    static Prop Sheaf(Picture look, float x) => new(look, at: (x, Ground));

    static Prop Place(Picture look, float x = 200) => new(look, at: (x, Ground), scale: 0.85f);

    /// <summary>So many sheaves, over the place where they go.</summary>
    static SceneObject Wanted(Picture sheaf, float x) => new("Wanted", at: (x, 82)) { new Tally(sheaf, at: default) { Count = SPJT1_HudController.Goal } };
}
