/*
 * Builds the two told scenes around the walk: two pages that load "Game" when they end, and a
 * party over the closing picture. The menu's own clip plays before the walk, and the same tune,
 * pitched higher, after it.
 */
namespace Kelmo.Games.FilhoProdigo1;

/// <summary>What is told before the walk and after it.</summary>
static class StoryScenes
{
    static readonly AppConstants.Theme theme = (AppConstants.Theme)12;

    public static void Before(Scene scene) => scene.Add(
        new SceneObject("Music") { new BackgroundMusic(MenuScene.Music) },
        new Canvas
        {
            new StoryPages(Texts.Story("before"), [StoryPages.Shot(ThemeBook.Of(theme).Still(3)), LookOut()],
                atEnd: () => Scenes.Load("Game"), Icon.Play, isTyped: true),
        });

    /// <summary>From close by, before the sun that goes down.</summary>
    static SceneObject LookOut() => new("Look out")
    {
        new Prop(Scenery.WheatField.In(Daylight.Evening)), MenuScene.House(at: (0, -330), scale: 1.1f),
    };

    public static void After(Scene scene)
    {
        // The picture goes in first and the canvas with the party after it. It is the same builder
        // that the game card gives as its last picture, so a change there shows in both.
        LastPicture.Build(scene);
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Sounds.Music("happy-walk", new Dress(Shift: 2, Lead: "ney"))) },
            new Canvas { new PartyAfter(seconds: 12, words: Texts.Get("after")) });
    }
}
