using static Kelmo.Games.MaiorNoReinoDoCeu.MRC_PeopleSettings;

namespace Kelmo.Games.MaiorNoReinoDoCeu;

/// <summary>Two pages: the plan shows who is wanted, and three parts make one person.</summary>
static class TutorialScene
{
    public static void Build(Scene scene)
    {
        var turner = new PageTurner { AtEnd = () => Scenes.Load("Game") };
        Figurine king = Peoples[0].Figurine;
        turner.m_panels =
        [
            Page("wanted", new Prop(Pictures.PlanPaper, at: (-262, 0), scale: 0.7f), new Prop(king.Whole, at: (-262, -92), scale: 0.85f),
                Choice(king.Head, -70, isRight: true), Choice(Peoples[2].Figurine.Head, 100, isRight: false), Choice(Peoples[^1].Figurine.Head, 270, isRight: false)),
            Page("drag", new Prop(king.Head, at: (-312, 0), scale: 0.55f), new Prop(king.Torso, at: (-184, 0), scale: 0.55f), new Prop(king.Legs, at: (-62, 0), scale: 0.55f),
                TutorialPage.LeadsTo((60, 0)), new Person(king.Person, at: (255, -112), scale: 1.05f, Gesture.Cheer)),
        ];
        scene.Add(new SceneObject("Music") { new BackgroundMusic(Workshop.Music) }, Workshop.Room(), Workshop.Front(), new Canvas { turner, turner.m_panels });

        TutorialPage Page(string term, params SceneObject[] things) => new(turner, Texts.Get(term), TutorialPage.Window([new Prop(Pictures.Board), .. things]));
    }

    static SceneObject Choice(Picture head, float x, bool isRight) => new("Choice", at: (x, 10))
    {
        new Prop(head, scale: 0.6f), new Prop(isRight ? Ui.Right : Ui.Wrong, at: (52, -58)),
    };
}
