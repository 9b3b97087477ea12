namespace Kelmo.Games.TrabalhadorVinha2;

/// <summary>Three pages: the wanted grapes, the spoiled ones, and what costs a heart.</summary>
static class TutorialScene
{
    const float Low = -112;

    /// <summary>Of a page's funnel.</summary>
    static readonly Vector2 mouth = new(262, 44);

    public static void Build(Scene scene)
    {
        var turner = new PageTurner { AtEnd = () => Scenes.Load("TV2_Game") };
        Kind purple = Kind.All[0], green = Kind.All[1];
        turner.m_panels =
        [
            Page("wanted", new Prop(CalledSign.Board, at: (-292, 44), scale: 0.72f), new Prop(purple.Called, at: (-292, 44), scale: 0.72f), new Prop(Pictures.Funnel, at: (260, Low), scale: 0.9f), TutorialPage.Carry(new Prop(purple.Good, at: (-122, -80)), mouth)),
            Page("spoiled", new Prop(Pictures.Bin, at: (210, Low), scale: 0.95f), TutorialPage.Carry(new Prop(purple.Spoiled, at: (-200, -80), scale: 1.15f), new(210, -10))),
            Page("hearts", new Prop(CalledSign.Board, at: (-292, 44), scale: 0.72f), new Prop(purple.Called, at: (-292, 44), scale: 0.72f), new Prop(green.Good, at: (-140, -92), scale: 0.85f), TutorialPage.LeadsTo((-34, 0), 0.8f),
                new Prop(Pictures.Funnel, at: (130, Low), scale: 0.8f), new Prop(Ui.Wrong, at: (130, 50), scale: 1.6f), new Prop(Why.Heart, at: (300, 0))),
        ];
        scene.Add(new SceneObject("Music") { new BackgroundMusic(Yard.Music) }, Yard.Land(), Yard.Vat(at: (-300, Yard.Ground)), new Canvas { turner, turner.m_panels });

        TutorialPage Page(string term, params SceneObject[] things) => new(turner, Texts.Get(term), TutorialPage.Window([new Prop(Pictures.Board), .. things]));
    }
}
