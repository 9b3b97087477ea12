namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>What happened on the road: the first level asks for it.</summary>
static class StoryScene
{
    const int FilmScenes = 7;

    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Music") { new BackgroundMusic(Wall.Music, volume: 0.5f) },
        new Canvas { new StoryPages(Texts.Story("before"), [.. Enumerable.Range(0, 3).Select(i => StoryPages.Shot(ThemeBook.Of(AppConstants.Theme.saulo).StillAt(i / (FilmScenes - 1f))))], atEnd: () => Scenes.Load("Tutorial")) });
}
