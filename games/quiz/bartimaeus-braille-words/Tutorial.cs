namespace Kelmo.Games.ACuraDoCegoBartimeu2;

/// <summary>First how to read a tablet: its twin in the chart has the letter. Then where it goes.</summary>
static class Tutorial
{
    public static void Build(Scene scene)
    {
        var pages = new PageTurner { AtEnd = () => Scenes.Load("Game") };
        pages.m_panels =
        [
            new TutorialPage(pages, Texts.Get("read"), TutorialPage.Window(
                new Prop(Pictures.Cloth), new Prop(Pictures.Tablet('B', Seen.Touched), at: (-270, 0), scale: 1.6f), TutorialPage.LeadsTo((-150, 0)), new Prop(Pictures.FewLetters, at: (130, 0)))),
            new TutorialPage(pages, Texts.Get("spell"), TutorialPage.Window(
                new Prop(Pictures.Cloth), new Prop(Pictures.Tablet('A', Seen.Read), at: (-50, 0), scale: 1.5f), new Prop(Pictures.Hollow, at: (105, 0), scale: 1.5f) { new Prop(Pictures.Wanted('B')) }, new Prop(Pictures.Tablet('C', Seen.Read), at: (260, 0), scale: 1.5f),
                TutorialPage.Carry(new Prop(Pictures.Tablet('B', Seen.Touched), at: (-260, 0), scale: 1.5f), new(105, 0)))),
        ];
        scene.Add(new Prop(Pictures.Town), new Prop(Pictures.Carpet, at: Place.Bottom(0)), new Canvas { Ui.Dimmed(0.6f), new SceneObject("Tutorial") { pages }, pages.m_panels });
    }
}
