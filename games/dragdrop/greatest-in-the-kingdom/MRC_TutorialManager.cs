/*
 * Builds the tutorial scene and its two pages, then loads the Game scene when the last page is
 * done. The constructor fills the page list, each page made by Page from a board and the things on
 * it, and Build puts the page turner and its pages on one canvas in front of the workshop.
 */
using static Kelmo.Games.MaiorNoReinoDoCeu.MRC_PeopleSettings;

namespace Kelmo.Games.MaiorNoReinoDoCeu;

/// <summary>Two pages: the plan shows who is wanted, and three parts make one person.</summary>
sealed class MRC_TutorialManager : PageTurner
{
    /// <summary>
    /// Small scales the parts on the second page and also the heights between them; with only one
    /// of the two scaled, the parts would no longer meet.
    /// </summary>
    const float Small = 0.55f, Built = 180, Feet = -116;

    static readonly Figurine king = Peoples[0].Figurine;

    MRC_TutorialManager() => m_panels = [BoxMessage(), DragNDropMessage()];

    public static void Build(Scene scene)
    {
        var tutorial = new MRC_TutorialManager();
        scene.Add(new SceneObject("Music") { new BackgroundMusic(Workshop.Music) }, Workshop.Room(), Workshop.Front(), new Canvas { tutorial, tutorial.m_panels });
    }

    protected override void OnLastPanelDone() => Scenes.Load("Game");

    /// <summary>
    /// The plan shows the king, so his head gets the tick, and the heads of the baker (index 2) and
    /// the child (the last) get the cross.
    /// </summary>
    TutorialPage BoxMessage() => Page("wanted",
        new Prop(Pictures.PlanPaper, at: (-262, 0), scale: 0.7f), new Prop(king.Whole, at: (-262, -92), scale: 0.85f),
        Choice(king.Head, -70, isRight: true), Choice(Peoples[2].Figurine.Head, 100, isRight: false),
        Choice(Peoples[^1].Figurine.Head, 270, isRight: false));

    /// <summary>
    /// Legs and torso already stand in place and the head's slot is empty. The carried head ends at
    /// the same height as that slot, by the same sum that Part uses.
    /// </summary>
    TutorialPage DragNDropMessage() => Page("drag",
        Part(king.Legs, Figurine.LegsAt), Part(king.Torso, Figurine.TorsoAt), Part(Pictures.Slot(MRC_Item.BodyPart.Head), Figurine.HeadAt),
        TutorialPage.Carry(new Prop(king.Head, at: (-250, 0), scale: Small), new(Built, Feet + Figurine.HeadAt * Figurine.Scale * Small)));

    TutorialPage Page(string term, params SceneObject[] things) => new(this, Texts.Get(term), TutorialPage.Window([new Prop(Pictures.Board), .. things]));

    /// <summary>Of the figure that is built on the page.</summary>
    static Prop Part(Picture look, float height) => new(look, at: (Built, Feet + height * Figurine.Scale * Small), scale: Small);

    static SceneObject Choice(Picture head, float x, bool isRight) => new("Choice", at: (x, 10))
    {
        new Prop(head, scale: 0.6f), new Prop(isRight ? Ui.Right : Ui.Wrong, at: (52, -58)),
    };
}
