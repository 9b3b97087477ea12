/*
 * Composes the pictures that tell how the story goes: a full scene for the end of the game, and
 * small ones for the panels after a lost level, a won level and the fallen giant. Build adds its
 * figures straight to the scene, while the other methods return a new window or reason that the
 * end panels take in. Scene positions grow upwards, but inside a Pen drawing y grows downwards, so
 * signs differ between the two.
 */
namespace Kelmo.Games.DaviEGolias;

/// <summary>How the game ends: the giant's helmet is a trough for David's sheep. And what the panels on the way there show.</summary>
static class LastPicture
{
    /// <summary>
    /// The height that figures in the last scene are placed from. A larger offset stands higher up
    /// and so farther back: David at +70 is behind the trough at -20.
    /// </summary>
    const float Ground = -320;

    /// <summary>
    /// The foot of the trough is at y 0 and its rim at -120, so placing the prop sets where it
    /// stands.
    /// </summary>
    static readonly Picture
        Trough = Pen.Draw(pen =>
        {
            pen.Line = 6;
            pen.Shadow(0, 2, 150);
            pen.Piece(() =>
            {
                SKPath bowl = Shape.Svg($"M-150 -120C-150 -30 -90 0 0 0C90 0 150 -30 150 -120Z");
                pen.Fill(bowl, Straw, 14);
                pen.Fill(Shape.Box(-14, -112, 28, 112, 6), Mix(Straw, Clay, 0.5f), 5);
                pen.Fill(Shape.Oval(0, -120, 158, 26), Mix(Straw, Sun, 0.4f), 5);
            });
            // The water is smaller than the rim, 136 against 158 across and 17 against 26 in
            // height, so a band of straw stays visible all round.
            pen.Fill(Shape.Oval(0, -119, 136, 17), Mix(Sky, Lake, 0.35f), 0);
            pen.Stroke(Shape.Curve(-80, -120, -30, -124, 20, -119), Clear(Milk, 0.8f), 5);
            // The step of 2 skips 0, so there are two rivets, at x -92 and 92.
            for (int i = -1; i <= 1; i += 2) pen.Fill(Shape.Oval(i * 92, -70, 9, 9), Clay, 3);
        });

    /// <summary>
    /// The order of the list goes from back to front: the valley first, then the people, and the
    /// trough and the sheep before them.
    /// </summary>
    public static void Build(Scene scene) => scene.Add(
        new Prop(Pictures.Valley),
        new Person(Cast.FrightenedSoldier with { Mood = Mood.Laugh }, at: (-480, Ground + 30), scale: 1.45f, Gesture.Cheer),
        new Person(Cast.Saul with { Mood = Mood.Laugh }, at: (-290, Ground + 50), scale: 1.5f, Gesture.Welcome),
        new Person(Cast.Eliab, at: (310, Ground + 50), scale: 1.5f, Gesture.Cheer),
        new Person(Cast.David, at: (20, Ground + 70), scale: 1.75f, Gesture.Cheer),
        new Prop(Trough, at: (10, Ground - 20), scale: 1.15f),
        Drinks(-215, isLeft: true), Drinks(235, isLeft: false));

    /// <summary>All jars are still whole; a lamb comforts him.</summary>
    public static Why Missed(Picture reason) => new(reason,
        new Prop(Pictures.Pasture, at: (0, 70), scale: 0.7f),
        new Prop(Pictures.Jar, at: (40, 44), scale: 0.55f), new Prop(Pictures.Jar, at: (250, 44), scale: 0.55f),
        new Prop(Pictures.Wall, at: (0, 12), scale: 0.6f),
        new Person(Cast.David with { InRight = null, Mood = Mood.Sad }, at: (130, Why.Ground), scale: 1.25f, Gesture.Sit),
        new SceneObject("Lamb", at: (232, Why.Ground), scale: 0.85f) { Animals.Lamb.View(), new Sway(4, 1.4f) });

    /// <summary>Between two levels: one jar less.</summary>
    public static SceneWindow Practised() => EndPanel.Window(
        new Prop(Pictures.Pasture, at: (0, 60), scale: 0.6f),
        new Prop(Pictures.Jar, at: (-190, 32), scale: 0.7f),
        new Prop(Pictures.Wall, at: (0, -8), scale: 0.7f),
        new Prop(Pictures.Shards[0], at: (106, -70), scale: 1.3f), new Prop(Pictures.Shards[1], at: (156, -76), scale: 1.3f),
        new Prop(Pictures.Shards[3], at: (210, -68), scale: 1.3f),
        new Person(Cast.David, at: (0, -92), scale: 0.9f, Gesture.Cheer),
        new SceneObject("Sheep", at: (-130, -92), scale: 0.85f) { Animals.Sheep.View(), new Sway(4, 1.3f) });

    /// <summary>The large one sleeps, and the small one is glad.</summary>
    public static SceneWindow Fallen() => EndPanel.Window(
        new Prop(Pictures.Valley, at: (0, 60), scale: 0.5f),
        new Person(Cast.Goliath, at: (-70, -84), scale: 1.15f, Gesture.Sleep),
        new Person(Cast.David, at: (190, -92), scale: 0.85f, Gesture.Cheer));

    /// <summary>
    /// The sheep on the right is mirrored, so the two stand turned towards the trough from both
    /// sides.
    /// </summary>
    static SceneObject Drinks(float x, bool isLeft) => new("Sheep", at: (x, Ground - 24), scale: 1.25f)
    {
        Animals.Sheep.View(flip: !isLeft), new Sway(4, 1.3f),
    };
}
