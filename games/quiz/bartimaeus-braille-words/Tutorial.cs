namespace Kelmo.Games.ACuraDoCegoBartimeu2;

/// <summary>Equal dots belong together. What a finger touches lights its letter in the chart.</summary>
static class Tutorial
{
    /// <summary>In none of the words that are asked for.</summary>
    const string Letters = "BFT";

    const float Left = 40, Apart = 135, ChartAt = 78, Row = -52, Size = 1.15f;

    public static void Build(Scene scene)
    {
        var pages = new PageTurner { AtEnd = () => Scenes.Load("Game") };
        pages.m_panels = [new TutorialPage(pages, Texts.Get("spell"), TutorialPage.Window(Lesson()))];
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(GameScene.Music) },
            new Prop(Pictures.Town), new Prop(Pictures.Carpet, at: Place.Bottom(-104)),
            new Canvas { Ui.Dimmed(), new SceneObject("Tutorial") { pages }, pages.m_panels });
    }

    /// <summary>The blind man holds out a tablet; a hand lays it into the hole with the same dots.</summary>
    static SceneObject[] Lesson()
    {
        char letter = Letters[0];
        Vector2 home = new(-190, Row);
        Prop tablet = new(Pictures.Tablet(letter, Seen.Dark), home, Size), lit = new(Pictures.Lit(letter), at: (Left, ChartAt), scale: 1.3f);
        return
        [
            new Prop(Pictures.Town, at: (0, 110)), new Prop(Pictures.Carpet, at: (0, -434)),
            new Person(Cast.Bartimaeus with { InRight = null }, at: (-305, -112), scale: 1.05f, Gesture.Sit),
            .. Letters.Select((it, i) => new Prop(Pictures.InChart(it), at: (Left + i * Apart, ChartAt), scale: 1.15f)), lit,
            .. Letters.Select((it, i) => new Prop(Pictures.Hollow, at: (Left + i * Apart, Row), Size) { new Prop(Pictures.Wanted(it, alone: true)) }),
            new SceneObject("Light") { new EachFrame(Touch) }, TutorialPage.Carry(tablet, to: new(Left, Row)),
        ];

        void Touch()
        {
            lit.Active = tablet.Position != home;
            tablet.Get<Image>().Picture = Pictures.Tablet(letter, lit.Active ? Seen.Touched : Seen.Dark);
        }
    }
}
