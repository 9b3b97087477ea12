namespace Kelmo.Games.TrabalhadorVinha2;

/// <summary>Two pages: the wanted grapes, and the spoiled ones.</summary>
static class TutorialScene
{
    const float Low = -112;

    /// <summary>Of a page's funnel.</summary>
    static readonly Vector2 mouth = new(262, 44);

    public static void Build(Scene scene)
    {
        var turner = new PageTurner { AtEnd = () => Scenes.Load("TV2_Game") };
        Kind purple = Kind.All[0];
        turner.m_panels =
        [
            Page("wanted", new Prop(CalledSign.Board, at: (-292, 44), scale: 0.72f), new Prop(purple.Called, at: (-292, 44), scale: 0.72f), new Prop(Pictures.Funnel, at: (262, -36), scale: 0.8f), TutorialPage.Carry(new Prop(purple.Good, at: (-122, -80)), mouth)),
            Page("spoiled", new Prop(Pictures.Bin, at: (210, Low), scale: 0.95f), TutorialPage.Carry(new Prop(purple.Spoiled, at: (-200, -80), scale: 1), new(210, -10))),
        ];
        scene.Add(new SceneObject("Music") { new BackgroundMusic(Yard.Music) }, Yard.Land(), Yard.Vat(at: (-300, Yard.Ground), () => 0, () => Plum), new Canvas { turner, turner.m_panels });

        TutorialPage Page(string term, params SceneObject[] things) => new(turner, Texts.Get(term), TutorialPage.Window([new Prop(Pictures.Board), .. things]));
    }
}
