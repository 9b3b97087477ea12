namespace Kelmo.Games.TorreDeBabel2;

/// <summary>The builders stand in front of a large sheet that none of them can read. The word book can.</summary>
sealed class VictoryScene
{
    /// <summary>God, the people, their tower, how they spoke, what came of it.</summary>
    static readonly int[] told = [0, 2, 3, 6, 9, 10];

    readonly TB2_Victory victory;

    VictoryScene() => victory = new()
    {
        text = new("", new TextStyle(48, Cocoa, Weight.SemiBold) { Width = 560, Height = 352 }),
        buttonDestroy = Book(), button = On(), end = End(),
    };

    public static void Build(Scene scene) => scene.Add(new VictoryScene().All());

    SceneObject[] All() =>
    [
        new SceneObject("Orientation") { new SceneOrientation { screenOrientation = ScreenOrientation.Portrait } },
        Heights.Build(),
        new Prop(Pictures.Section, at: (0, -330 - Pictures.SectionHeight / 3 * 2)),
        new SceneObject("Builders") { Pictures.Builders.Select(Builder) },
        Heights.NearClouds(),
        new Canvas
        {
            new Prop(Pictures.Sheet, at: (0, 225)), new SceneObject("Text", at: (0, 268)) { victory.text },
            new SceneObject("Told in pictures", at: (0, 24)) { told.Select(Sign) },
            victory.buttonDestroy, victory.button, TopRow.Home(),
            new SceneObject("Victory") { victory }, victory.end,
        },
    ];

    /// <summary>All that goes as soon as the sheet can be read: what the builders wonder, and the book with a hand on it.</summary>
    SceneObject Book()
    {
        SceneObject book = new("Translate", at: (0, -500))
        {
            new Beckon(every: 1.2f), new SceneObject("Book") { new Image(Pictures.ClosedBook) { Touchable = true }, new Tap(() => victory.Transic()) },
        };
        return new("Unclear")
        {
            Enumerable.Range(0, Pictures.Builders.Length).Select(i => new Prop(Pictures.Unclear, at: (PlaceOf(i), -74), scale: 0.55f) { new PopIn(0.2f + i * 0.15f) }),
            book, new SceneObject("Help") { new PressHere(first: 0.6f) { { book, () => true } } },
        };
    }

    WayOn On() => new(() => victory.GoEnd(), WayOn.Corner) { Active = false };

    EndPanel End() => new(Texts.Get("title"), Texts.Get("end"), next: () => victory.FinishGame(), shows: EndPanel.Window(LastPicture.Small()));

    static float PlaceOf(int builder) => -255 + builder * 170;

    static SceneObject Builder(Figure builder, int i) => new Person(builder with { InRight = null }, at: (PlaceOf(i), -322), scale: 1.15f, i % 2 == 0 ? Gesture.Think : Gesture.Wave);

    static SceneObject Sign(int word, int i) => new Prop(WordSigns.All[word], at: ((i - (told.Length - 1) / 2f) * 100, 0), scale: 0.82f) { new PopIn(0.3f + i * 0.25f) };
}
