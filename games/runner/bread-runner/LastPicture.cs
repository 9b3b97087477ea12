/*
 * Puts together the pictures for both endings. Build fills the final scene with the evening land,
 * two lit rows and Jesus between them; Row joins Terrace and HillRow stretches for it. Lost makes
 * the end panel, whose small scene InTheHole sets up from track tiles.
 */
namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>How the game ends: everybody eats. Or Kiro sits in a hole and holds up his breads.</summary>
static class LastPicture
{
    static readonly Picture land = Scenery.Galilee.In(Daylight.Evening);

    public static void Build(Scene scene) => scene.Add(
        new Prop(land),
        Row(1, -120),
        new Person(Cast.Jesus, at: (0, -226), scale: 1.36f, Gesture.Welcome),
        Row(0, -300));

    /// <summary>From edge to edge, with its meadow. Nobody sits in the middle: there one sees Jesus.</summary>
    static SceneObject Row(int number, float y)
    {
        // First throws if a row has no gap, so a row used here needs at least one.
        int gap = Enumerable.Range(0, HillRow.All[number].People).First(place => HillRow.IsGap(number, place));
        // Shifting the row by the gap's place brings that gap to x = 0. The stretches to the left
        // and right fill what the shift uncovers.
        return new("Row", at: (-HillRow.PlaceOf(number, gap), y)) { Stretch(-1), Stretch(0), Stretch(1) };

        SceneObject Stretch(int side) => new("Stretch", at: (side * HillRow.Width(number), 0))
        {
            new Terrace(number, isLit: true), new SceneObject("People") { new HillRow(number, Meal.Eaten) },
        };
    }

    public static EndPanel Lost(string term, Picture reason) =>
        new(Texts.Get("over"), Texts.Get(term), MPP_Buttons.restartGame, MPP_Buttons.exitGame, why: InTheHole(reason));

    /// <summary>
    /// Nine places from -4 to 4, with place 1 left out for the hole. Hole and Kiro share x = 110.4
    /// + 30 = 140.4 and have to be moved together.
    /// </summary>
    static Why InTheHole(Picture reason) => new(reason,
    [
        .. Enumerable.Range(-4, 9).Where(i => i != 1).Select(i => new Prop(Pictures.Ground, at: (i * Track.TileWidth + 30, -30))),
        new Prop(Pictures.Hole, at: (Track.TileWidth + 30, -30)),
        new Person(Cast.Children[0], at: (238, -30), scale: 0.72f, Gesture.Point, facesLeft: true),
        new Person(Cast.Kiro with { Mood = Mood.Sad, Stance = Pose.Cheer, InRight = Loaf, InLeft = Loaf }, at: (Track.TileWidth + 30, -116), scale: 1),
    ]);

    static void Loaf(Pen pen) => pen.At(0, 4, 0.7f, () => Things.Loaf(pen));
}
