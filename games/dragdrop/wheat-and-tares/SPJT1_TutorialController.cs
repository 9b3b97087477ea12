namespace Kelmo.Games.SeparandoJoioTrigo;

/// <summary>How one sorts, level by level; past the last page comes what is to be reached.</summary>
public sealed class SPJT1_TutorialController : PageTurner
{
    internal static void Build(Scene scene)
    {
        var turner = new SPJT1_TutorialController();
        if (Pages.IsFirst) Pages.Show(scene, turner, turner.Wheat(), turner.Weeds(), turner.Mixed());
        else Pages.Show(scene, turner, turner.Called());
    }

    protected override void OnLastPanelDone() => Pages.Follow("Tutorial", next: "Objective");

    TutorialPage Wheat() => Page("wheat.goes", Place(Pictures.Basket), TutorialPage.Carry(Pages.Sheaf(Pictures.Wheat, -230), new(200, 0)));

    TutorialPage Weeds() => Page("weeds.go", Place(Pictures.Oven), TutorialPage.Carry(Pages.Sheaf(Pictures.Weeds, -230), new(200, -40)));

    /// <summary>The oven got wheat. No hand does that.</summary>
    TutorialPage Mixed() => Page("mixed",
        Pages.Sheaf(Pictures.Wheat, -230), TutorialPage.LeadsTo((-90, -50)), new Prop(Ui.Wrong, at: (-46, 36), scale: 1.5f),
        Place(Pictures.BrokenOven), new Prop(Pictures.RepairClock, at: (200, -10)), new Prop(Pictures.Hammer, at: (200, -10)) { new Sway(14, 0.5f) });

    TutorialPage Called() => Page("kiro",
        new Person(Cast.Kiro, at: (-315, Pages.Ground), scale: 0.9f, Gesture.Wave),
        new Prop(CalledSign.Board, at: (-196, 50), scale: 0.8f), new Prop(Pictures.SmallWheat, at: (-196, 50), scale: 1.3f),
        Place(Pictures.Basket, 240), TutorialPage.Carry(Pages.Sheaf(Pictures.Wheat, -12), new(240, 0)));

    TutorialPage Page(string term, params SceneObject[] things) => new(this, Texts.Get(term), TutorialPage.Window([new Prop(Pictures.Board), .. things]));

    static Prop Place(Picture look, float x = 200) => new(look, at: (x, Pages.Ground), scale: 0.85f);
}
