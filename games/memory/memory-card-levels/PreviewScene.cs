/*
 * Builds the pages shown before a board opens. Build makes the controller first, because each page
 * is given it, then picks the pages by the current level and adds both to one canvas. The small
 * methods below supply what stands in a page's window. When the last page is done, the controller
 * removes this scene and opens the board.
 */
namespace Kelmo.Games.RuvivUvuzarovavOzozer;

/// <summary>Before each level: its number, and in pictures what the child does there and what is new.</summary>
static class PreviewScene
{
    const float CardY = 8, Size = 1.05f;

    public static void Build(Scene scene)
    {
        // The label starts empty; the controller writes the level number into it when it is
        // created, so the same label must also be placed in the scene.
        var preview = new JRL1_LevPrevController { m_text = new Label("", new TextStyle(30, Milk, Weight.Bold)) };
        // Each special card is explained in the level where it first lies on the board. Level 3
        // brings no new one, so its page only shows that there are many cards.
        preview.m_panels = JRL1_GameController.m_level switch
        {
            1 => [Pairs(preview), Special("clock", Pictures.ClockCard, MoreTime())],
            2 => [Special("kiro", Pictures.KiroCard, FoundPair()), Special("grumo", Pictures.GrumoCard, Thrown())],
            _ => [new TutorialPage(preview, Texts.Get("many"), TutorialPage.Window([Land(), .. Many()]))],
        };
        scene.Add(new Canvas
        {
            preview, preview.m_panels,
            new SceneObject("Level", at: (-366, 251)) { new Prop(Pictures.Tag), new SceneObject("Number") { preview.m_text } },
        });

        // Reads from left to right: the card at -270 with the hand on it, the arrow at -135, then
        // what the card brings about. Results should therefore stay right of the arrow.
        TutorialPage Special(string text, Picture card, params SceneObject[] result) => new(preview, Texts.Get(text), TutorialPage.Window(
            [Land(), Card(card, -270, 1.2f), TutorialPage.LeadsTo((-135, CardY)), .. result, Hand(-262)]));
    }

    static TutorialPage Pairs(JRL1_LevPrevController preview) => new(preview, Texts.Get("pairs"), new RollsWithPair());

    static SceneObject[] MoreTime() =>
        [new Prop(Pictures.MoreTime, at: (70, 4)), new SceneObject("More", at: (240, 4)) { new Label("+10", Ui.Title(84)), new Sway(4) }];

    static SceneObject[] FoundPair()
    {
        // One face, used for both cards below, so that they are plainly a pair.
        Picture face = Cards.Face(ThemeBook.Now.Things[0].Picture, colour: Sky);
        return [Card(face, 6), Card(face, 150), Right(6), Right(150), new Person(Cast.Kiro, at: (294, -120), scale: 1.3f, Gesture.Cheer)];
    }

    static SceneObject[] Thrown() =>
    [
        new SceneObject("Grumo", at: (130, -118), scale: 1.5f) { (Animals.Grumo with { Mischief = Mischief.Lift }).Moving(seconds: 1) },
        .. new[] { (-10f, 60f, 20f), (60, 84, -14), (206, 88, 12), (276, 54, -24), (310, -50, 34), (-36, -46, -30) }
            .Select(at => new Prop(Pictures.Back, at: (at.Item1, at.Item2), scale: 0.4f) { new Sway(at.Item3, 0.8f) }),
    ];

    /// <summary>Three rows of cards, and Grumo looks out from among them.</summary>
    static IEnumerable<SceneObject> Many() => Enumerable.Range(0, 21).Select(i =>
    {
        // Seven columns and three rows around the middle: i = 0 lies at (-288, 80), i = 20 at
        // (288, -80). Number 10 comes out at (0, 0), which is why Grumo is put there.
        Vector2 place = new((i % 7 - 3) * 96, (1 - i / 7) * 80);
        // Grumo's card is larger than its neighbours, and its higher order keeps it from being
        // covered by those added later.
        return i == 10 ? new Prop(Pictures.GrumoCard, place, scale: 0.62f, order: 1) : new Prop(Pictures.Back, place, scale: 0.36f);
    });

    internal static Prop Land() => new(Garden.Morning, at: (120, -70), scale: 0.85f);

    /// <summary>
    /// One height for all cards keeps them in line with the arrow. The usual size gives a scale of
    /// 1.05 * 0.9 = 0.945.
    /// </summary>
    static Prop Card(Picture picture, float x, float size = Size) => new(picture, at: (x, CardY), scale: size * 0.9f);

    /// <summary>
    /// Takes the x of the card it belongs to and moves 48 to the right of it: the card at 150 gets
    /// its sign at 198.
    /// </summary>
    internal static Prop Right(float x) => new(Ui.Right, at: (x + 48, 86), scale: 1.1f);

    static SceneObject Hand(params float[] stops) => new("Hand") { new PointingHand([.. stops.Select(x => new Vector2(x, -14))]) };
}
