/*
 * Composes the pictures with which the game ends. Build sets the feast without sound or words and
 * serves as the card's last picture; WithWords calls it for the Victory scene and adds the music
 * and the party. StillLooking is handed to the story as the picture for a lost level.
 */
namespace Kelmo.Games.RuvivUvuzarovavOzozer2;

/// <summary>Lazarus eats for three among all that was found. Or nobody has found anything: Martha stands beside the table and is at a loss.</summary>
static class LastPicture
{
    static readonly Picture table = Indoors.Counter(Clay, 190);

    static readonly Picture laid = Pen.Draw(Things.FeastTable);

    /// <summary>
    /// The things share one height, so only X and size are given. Between the egg at -160 and the
    /// fish at 170 the table stays free for Lazarus, who is at 0, and for the cat at 60.
    /// </summary>
    static readonly (string Thing, float X, float Size)[] found =
    [
        ("Loaf", -560, 1.7f), ("Cheese", -455, 1.3f), ("Jar Plum", -350, 1), ("Grapes", -245, 1.2f), ("Egg", -160, 1.2f),
        ("Fish on plate", 170, 1.5f), ("Honey pot", 290, 1.2f), ("Dates", 385, 1.2f), ("Cake", 480, 1.2f), ("Pomegranates", 585, 1.2f),
    ];

    /// <summary>
    /// The people stand before the table in this list and the found things after it; keep that
    /// order, since it layers them from back to front.
    /// </summary>
    public static void Build(Scene scene) => scene.Add(
        new Prop(Bethany.Kitchen),
        new Person(Cast.Martha with { Mood = Mood.Laugh }, at: (-400, -300), scale: 1.9f),
        new Person(Cast.MaryOfBethany, at: (400, -300), scale: 1.9f, Gesture.Cheer),
        new Person(Cast.Lazarus with { Mood = Mood.Laugh, InRight = Held.Bread, InLeft = Held.Bread, Stance = Pose.Cheer }, at: (0, -310), scale: 2),
        new Prop(table),
        new SceneObject("Found") { found.Select(it => new Prop(Kelmo.Films.Wardrobe.Picture(it.Thing), at: (it.X, -252), scale: it.Size)) },
        new SceneObject("Cat", at: (60, -268), scale: 1.4f) { (Animals.Cat with { Does = Doing.Lie }).View() });

    public static void WithWords(Scene scene)
    {
        Build(scene);
        scene.Add(new SceneObject("Music") { new BackgroundMusic(Songs.Kitchen) }, new Canvas { new PartyAfter(seconds: 12, words: Texts.Get("final")) });
    }

    public static Why StillLooking() => new(Why.Time,
        new Prop(Bethany.Kitchen, at: (0, 60), scale: 0.7f),
        new Prop(laid, at: (66, Why.Ground + 24), scale: 0.66f),
        new Person(Cast.Martha with { Mood = Mood.Sad }, at: (214, Why.Ground), scale: 0.95f, Gesture.Think));
}
