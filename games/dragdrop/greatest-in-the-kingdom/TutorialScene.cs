/*
 * Builds the tutorial as two pages under one PageTurner, which loads the Game scene at its end.
 * The first page sets the king's head, marked right, beside two heads marked wrong. On the second
 * his head is carried to its slot above legs and torso that are already in place.
 */
using static Kelmo.Games.MaiorNoReinoDoCeu.MRC_PeopleSettings;

namespace Kelmo.Games.MaiorNoReinoDoCeu;

/// <summary>Two pages: the plan shows who is wanted, and three parts make one person.</summary>
static class TutorialScene
{
    /// <summary>
    /// Built and Feet fix the foot point of the figure. Part and Carry both add the part's height
    /// times Figurine.Scale and Small, so the carried head ends exactly on its slot.
    /// </summary>
    const float Small = 0.55f, Built = 180, Feet = -116;

    public static void Build(Scene scene)
    {
        var turner = new PageTurner { AtEnd = () => Scenes.Load("Game") };
        Figurine king = Peoples[0].Figurine;
        // Page hands turner to each page, so turner has to exist before its panels are made.
        turner.m_panels =
        [
            Page("wanted", new Prop(Pictures.PlanPaper, at: (-262, 0), scale: 0.7f), new Prop(king.Whole, at: (-262, -92), scale: 0.85f),
                Choice(king.Head, -70, isRight: true), Choice(Peoples[2].Figurine.Head, 100, isRight: false),
                Choice(Peoples[^1].Figurine.Head, 270, isRight: false)),
            Page("drag", Part(king.Legs, Figurine.LegsAt), Part(king.Torso, Figurine.TorsoAt), Part(Pictures.Slot(MRC_Item.BodyPart.Head), Figurine.HeadAt),
                TutorialPage.Carry(new Prop(king.Head, at: (-250, 0), scale: Small), new(Built, Feet + Figurine.HeadAt * Figurine.Scale * Small))),
        ];
        scene.Add(new SceneObject("Music") { new BackgroundMusic(Workshop.Music) }, Workshop.Room(), Workshop.Front(), new Canvas { turner, turner.m_panels });

        TutorialPage Page(string term, params SceneObject[] things) => new(turner, Texts.Get(term), TutorialPage.Window([new Prop(Pictures.Board), .. things]));
    }

    /// <summary>Of the figure that is built on the page.</summary>
    static Prop Part(Picture look, float height) => new(look, at: (Built, Feet + height * Figurine.Scale * Small), scale: Small);

    static SceneObject Choice(Picture head, float x, bool isRight) => new("Choice", at: (x, 10))
    {
        new Prop(head, scale: 0.6f), new Prop(isRight ? Ui.Right : Ui.Wrong, at: (52, -58)),
    };
}
