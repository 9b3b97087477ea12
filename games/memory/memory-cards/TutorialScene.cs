namespace Kelmo.Games.ZOzizozOzAziradev1;

/// <summary>Tap, find the other one, listen.</summary>
static class TutorialScene
{
    public static void Build(Scene scene)
    {
        var tutorial = new SM1_TutorialController();
        MemoryPair[] pairs = GameFiles.Here.Json<Dictionary<string, MemoryBoard>>("boards.json")["Game1"].Pairs;
        Picture dove = pairs[0].Face(), lamp = pairs[1].Face();
        SceneObject[] pages = null!;
        void Turn(int from, int to)
        {
            tutorial.UnloadPanel(pages[from]);
            tutorial.LoadPanel(pages[to]);
        }
        pages =
        [
            new TutorialPage(Texts.Get("turn"), () => Turn(0, 1), null, Row(Cards.Back, Cards.Back, Cards.Back), Hand(0)),
            new TutorialPage(Texts.Get("pair"), () => Turn(1, 2), () => Turn(1, 0), Row(dove, lamp, dove), Hand(-180, 180)),
            new TutorialPage(Texts.Get("listen"), tutorial.LoadScene, () => Turn(2, 1), Row(dove, dove),
                new SceneObject("Jesus", at: (230, -90), scale: 1.05f) { new FigureView(Cast.Jesus) { FacesLeft = true, TalksWhile = () => true } }),
        ];
        foreach (SceneObject page in pages[1..]) page.Active = false;
        scene.Add(new Prop(Pictures.Grass), new Canvas { tutorial, pages });
    }

    static SceneObject Row(params Picture[] cards) => new("Cards") { cards.Select((card, i) => new Prop(card, at: ((i - 1) * 180, 0))) };

    static SceneObject Hand(params float[] stops) => new("Hand") { new PointingHand([.. stops.Select(x => new Vector2(x, -10))]) };
}
