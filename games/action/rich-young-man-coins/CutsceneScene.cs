namespace Kelmo.Games.OJovemRico;

/// <summary>What the rich young man asked Jesus, and why he went away sad.</summary>
static class CutsceneScene
{
    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Music") { new PausedMusic() },
        new Canvas
        {
            new StoryPages(Texts.Story("story"), AppController.SELECTED_WEEK == AppConstants.Theme.obomsamaritano ? Samaritan() : RichYoungMan(),
                atEnd: () => Scenes.Load("Tutorial"), canGoBack: false, isTyped: true),
        });

    static SceneObject[] RichYoungMan() =>
    [
        Page(new Person(Cast.Jesus, at: (170, -300), scale: 1.6f, Gesture.Welcome), new Person(Cast.RichYoungMan, at: (-170, -300), scale: 1.5f, Gesture.Kneel)),
        Page(new Person(Cast.Jesus, at: (-60, -300), scale: 1.6f, Gesture.Point, facesLeft: false), new Person(Cast.RichYoungMan, at: (-330, -300), scale: 1.5f, Gesture.Think), new Person(Cast.PoorWoman, at: (270, -300), scale: 1.5f)),
        Page(new Person(Cast.RichYoungMan with { Mood = Mood.Sad }, at: (-300, -300), scale: 1.5f, Gesture.Sad, facesLeft: true), new Prop(Pen.Draw(Things.MoneyBag), at: (-150, -310), scale: 1.5f), new Person(Cast.Jesus, at: (260, -300), scale: 1.6f, Gesture.Idle)),
    ];

    /// <summary>In his own week he is the one who pays for somebody else, as the film shows it.</summary>
    static SceneObject[] Samaritan() => [.. new[] { 4, 6, 7 }.Select(shot => new SceneObject("Page") { new Prop(ThemeBook.Now.Still(shot)) })];

    static SceneObject Page(params SceneObject[] people) => new("Page") { new Prop(Scenery.RoadWithWell), people };
}
