/*
 * Puts together the three pages that explain the game. Build takes the cards from the board Game1,
 * gives the pages to an SM1_TutorialController and adds both to one canvas. The controller then
 * turns the pages and loads Game1 after the last one.
 */
namespace Kelmo.Games.ZOzizozOzAziradev1;

/// <summary>Tap, find the other one, listen.</summary>
static class TutorialScene
{
    const float Size = 1.22f;

    public static void Build(Scene scene)
    {
        var tutorial = new SM1_TutorialController();
        // Game1 must have at least two pairs: the first gives the card that is found twice, the
        // second the one that doesn't match.
        MemoryPair[] pairs = GameFiles.Here.Json<Dictionary<string, MemoryBoard>>("boards.json")["Game1"].Pairs;
        Picture dove = pairs[0].Face(), lamp = pairs[1].Face();
        tutorial.m_panels =
        [
            Page("turn", [Card(Pictures.Back, -230), Turning(dove), Card(Pictures.Back, 230)], Hand(0)),
            Page("pair", [Card(dove, -230), Card(lamp, 0), Card(dove, 230)], Right(-230), Right(230), Hand(-230, 230)),
            Page("listen", [Card(dove, -290), Card(dove, -180), new Prop(Pictures.Saying, at: (50, 20)), Jesus()]),
        ];
        scene.Add(Mountainside.View(), new Canvas { tutorial, tutorial.m_panels });

        // What is in shown goes into the page's window, with a mountainside of its own behind it;
        // what is in above is laid outside that window.
        TutorialPage Page(string term, SceneObject[] shown, params SceneObject[] above) =>
            new(tutorial, Texts.Get(term), [TutorialPage.Window([Mountainside.View(), .. shown]), .. above]);
    }

    static SceneObject Jesus() => new("Jesus", at: (265, -124), scale: 1.25f)
    {
        new FigureView(Cast.Jesus) { FacesLeft = true, TalksWhile = () => true },
    };

    static Prop Card(Picture picture, float x) => new(picture, at: (x, 8), scale: Size);

    /// <summary>Turns up and down again, as if the hand did it.</summary>
    static SceneObject Turning(Picture face)
    {
        // The card itself knows which side is up. The timer only asks it every 1.7 seconds and
        // turns it to the other.
        var card = new TurningCard(face, Pictures.Back);
        var it = new SceneObject("Turning", at: (0, 8), scale: Size) { card };
        it.Every(1.7f, () => card.Turn(!card.IsUp));
        return it;
    }

    static Prop Right(float x) => new(Ui.Right, at: (x + 74, 108), scale: 1.2f);

    static SceneObject Hand(params float[] stops) => new("Hand") { new PointingHand([.. stops.Select(x => new Vector2(x, -10))]) };
}
