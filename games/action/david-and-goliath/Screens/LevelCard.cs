/*
 * Builds the card for a level: a dimmed background and a tutorial page whose window holds a
 * picture chosen by level number. PictureOf assembles that picture from the small helpers at the
 * end, which fix height and scale so that callers mostly choose a sideways place. Lesson and
 * GiantLesson use the same helpers, so a change to one of them alters the still pictures and the
 * moving ones alike.
 */
namespace Kelmo.Games.DaviEGolias;

/// <summary>What is new in a level, and what happens in the story meanwhile.</summary>
static class LevelCard
{
    const float Ground = -118;

    public static SceneObject Make(int level, string text, Action begin, Action say)
    {
        SceneObject card = new($"Card {level}") { Ui.Dimmed(0.35f), new TutorialPage(text, begin, say, TutorialPage.Window(PictureOf(level))) };
        card.IsFarOff = level > 0;
        return card;
    }

    /// <summary>
    /// Levels 0 to 2 have pictures of their own; 3 and any other number, even a negative one, get
    /// the moving GiantLesson.
    /// </summary>
    static SceneObject[] PictureOf(int level) => level switch
    {
        0 =>
        [
            Land(Pictures.Pasture, 0), Wall(),
            OnWall(Pictures.Jar, 60), OnWall(Pictures.Jar, 230), Ringed(Aim.Round.GoldenRing, 230),
            new Person(Cast.David, at: (-100, Ground), scale: 1.12f, Gesture.SlingThrow),
            new SceneObject("Sheep", at: (-270, Ground), scale: 1.05f) { Animals.Sheep.View(), new Sway(1.5f) },
        ],
        1 =>
        [
            Land(Pictures.Brook, 0), Wall(),
            OnWall(Pictures.Jar, -130), Ringed(Aim.Round.GoldenRing, -130), Button(Aim.Round, -290),
            new SceneObject("Left hand") { new PointingHand(new Vector2(-290, -60)) },
            OnWall(Pictures.Jar, 130), Ringed(Aim.Square.GoldenRing, 130), Button(Aim.Square, 290),
            new SceneObject("Right hand") { new PointingHand(new Vector2(290, -60)) },
        ],
        2 =>
        [
            Land(Pictures.Camp, 0), Wall(),
            OnWall(Pictures.Jar, -270), Ringed(Aim.Round.GoldenRing, -270), new Prop(Ui.Right, at: (-270, -74), scale: 1.5f),
            new Prop(Pictures.WaterJar, at: (-30, 26), scale: 1.15f), new Prop(Ui.Wrong, at: (-30, -74), scale: 1.5f),
            new Prop(Ui.LostHeart, at: (100, 30), scale: 1.7f),
            new Person(Cast.FrightenedSoldier, at: (265, Ground), scale: 1.12f),
        ],
        _ =>
        [
            new GiantLesson(),
        ],
    };

    public static Prop Land(Picture land, float y) => new(land, at: (0, y), scale: 0.62f);

    public static Prop Wall() => new(Pictures.Wall, at: (0, -36), scale: 0.8f);

    /// <summary>
    /// Shows the golden, raised look at all times, as the cards teach the moment to press.
    /// </summary>
    public static Prop Button(Aim aim, float x) => new(aim.GoldenButton.Up, at: (x, -40), scale: 0.5f);

    static Prop OnWall(Picture jar, float x) => new(jar, at: (x, 20), scale: 0.9f);

    /// <summary>
    /// Same height and scale as OnWall, so a ring and a jar given the same x lie exactly over each
    /// other.
    /// </summary>
    static Prop Ringed(Picture ring, float x) => new(ring, at: (x, 20), scale: 0.9f);
}
