/*
 * Tells the story before the tutorial, in three pages with typed words. The week chosen in
 * AppController decides which set of pictures goes with them: the Samaritan in his own week, the
 * rich young man in all others. After the last page the scene "Tutorial" is loaded.
 */
namespace Kelmo.Games.OJovemRico;

/// <summary>What the rich young man asked Jesus, and why he went away sad.</summary>
static class CutsceneScene
{
    /// <summary>
    /// The text key is the same for either week and both sets have three pages. Who adds a page to
    /// one must look at the other and at the texts.
    /// </summary>
    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Music") { new PausedMusic() },
        new Canvas
        {
            new StoryPages(Texts.Story("story"), AppController.SELECTED_WEEK == AppConstants.Theme.obomsamaritano ? Samaritan() : RichYoungMan(),
                atEnd: () => Scenes.Load("Tutorial"), canGoBack: false, isTyped: true),
        });

    /// <summary>
    /// Where they look tells the story: on the second page Jesus points right, to the poor woman,
    /// and on the third the young man faces left, away from Jesus.
    /// </summary>
    static SceneObject[] RichYoungMan() =>
    [
        Page(
            new Person(Cast.Jesus, at: (170, -300), scale: 1.6f, Gesture.Welcome),
            new Person(Cast.RichYoungMan, at: (-170, -300), scale: 1.5f, Gesture.Kneel)),
        Page(
            new Person(Cast.Jesus, at: (-60, -300), scale: 1.6f, Gesture.Point, facesLeft: false),
            new Person(Cast.RichYoungMan, at: (-330, -300), scale: 1.5f, Gesture.Think),
            new Person(Cast.PoorWoman, at: (270, -300), scale: 1.5f)),
        Page(
            new Person(Cast.RichYoungMan with { Mood = Mood.Sad }, at: (-300, -300), scale: 1.5f, Gesture.Sad, facesLeft: true),
            new Prop(Pen.Draw(Things.MoneyBag), at: (-150, -310), scale: 1.5f),
            new Person(Cast.Jesus, at: (260, -300), scale: 1.6f, Gesture.Idle)),
    ];

    /// <summary>In his own week he is the one who pays for somebody else.</summary>
    static SceneObject[] Samaritan() =>
    [
        Page(new Person(Cast.Samaritan, at: (-130, -300), scale: 1.6f, Gesture.Glad), new Person(Cast.HurtMan, at: (130, -300), scale: 1.5f, Gesture.Sit)),
        new("Page")
        {
            new Prop(Scenery.House),
            new Person(Cast.Samaritan with { InRight = pen => pen.At(0, -30, 0.62f, () => Things.SilverCoin(pen)) }, at: (-60, -300), scale: 1.6f, Gesture.Glad),
            new Person(Cast.Innkeeper, at: (190, -300), scale: 1.5f),
            new Person(Cast.HurtMan with { Mood = Mood.Laugh }, at: (-330, -300), scale: 1.5f, Gesture.Sit),
        },
        Page(
            new Person(Cast.Jesus, at: (-130, -300), scale: 1.6f, Gesture.Point, facesLeft: false),
            new Person(Cast.Kiro, at: (140, -300), scale: 1.6f, Gesture.Cheer),
            new Person(Cast.Nuva, at: (330, -300), scale: 1.6f, Gesture.Cheer)),
    ];

    /// <summary>
    /// For pages on the road; the one at the inn has another background and is put together by
    /// hand.
    /// </summary>
    static SceneObject Page(params SceneObject[] people) => new("Page") { new Prop(Scenery.RoadWithWell), people };
}
