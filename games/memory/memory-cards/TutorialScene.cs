namespace Kelmo.Games.ZOzizozOzAziradev1;

/// <summary>Tap, find the other one, listen.</summary>
static class TutorialScene
{
    public static void Build(Scene scene)
    {
        var tutorial = new SM1_TutorialController();
        MemoryPair[] pairs = GameFiles.Here.Json<Dictionary<string, MemoryBoard>>("boards.json")["Game1"].Pairs;
        Picture dove = pairs[0].Face(), lamp = pairs[1].Face();
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("turn"), Row(Cards.Back, Cards.Back, Cards.Back), Hand(0)),
            new TutorialPage(tutorial, Texts.Get("pair"), Row(dove, lamp, dove), Hand(-180, 180)),
            new TutorialPage(tutorial, Texts.Get("listen"), Row(dove, dove),
                new SceneObject("Jesus", at: (230, -90), scale: 1.05f) { new FigureView(Cast.Jesus) { FacesLeft = true, TalksWhile = () => true } }),
        ];
        scene.Add(new Prop(Pictures.Grass), new Canvas { tutorial, tutorial.m_panels });
    }

    static SceneObject Row(params Picture[] cards) => new("Cards") { cards.Select((card, i) => new Prop(card, at: ((i - 1) * 180, 0))) };

    static SceneObject Hand(params float[] stops) => new("Hand") { new PointingHand([.. stops.Select(x => new Vector2(x, -10))]) };
}
