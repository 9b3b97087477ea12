namespace Kelmo.Games.ACuraDoCegoBartimeu2;

/// <summary>First what to do: equal dots belong together. Then what helps: a tablet that is touched lights its letter in the chart.</summary>
static class Tutorial
{
    public static void Build(Scene scene)
    {
        var pages = new PageTurner { AtEnd = () => Scenes.Load("Game") };
        pages.m_panels =
        [
            new TutorialPage(pages, Texts.Get("spell"), TutorialPage.Window(
                new Prop(Pictures.Cloth), Tablet('L', -300, Seen.Dark), Wanted('B', 60), Wanted('A', 180), Wanted('C', 300),
                TutorialPage.Carry(Tablet('B', -180, Seen.Dark), new(60, 0)))),
            new TutorialPage(pages, Texts.Get("read"), TutorialPage.Window(
                new Prop(Pictures.Cloth), new Prop(Pictures.Tablet('B', Seen.Touched), at: (-270, 0), scale: 1.6f), TutorialPage.LeadsTo((-150, 0)), new Prop(Pictures.FewLetters, at: (130, 0)),
                new SceneObject("Hand") { new PointingHand(new Vector2(-262, -50)) })),
        ];
        scene.Add(new Prop(Pictures.Town), new Prop(Pictures.Carpet, at: Place.Bottom(0)), new Canvas { Ui.Dimmed(0.6f), new SceneObject("Tutorial") { pages }, pages.m_panels });
    }

    static Prop Tablet(char letter, float x, Seen seen) => new(Pictures.Tablet(letter, seen), at: (x, 0), scale: 1.3f);

    static Prop Wanted(char letter, float x) => new(Pictures.Hollow, at: (x, 0), scale: 1.3f) { new Prop(Pictures.Wanted(letter)) };
}
