namespace TransformaAguaEmVinho;

/// <summary>What happened before: the wine ran out, and Jesus asked for water. It is Cana's story in whichever week the game is played.</summary>
static class StoryScene
{
    public static void Build(Scene scene)
    {
        ThemeBook cana = ThemeBook.Of(AppConstants.Theme.transformacao);
        SceneObject[] pictures = [.. new[] { 1, 2, 3 }.Select(shot => StoryPages.Shot(cana.Still(shot))), Courtyard.WithEmptyJars()];
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(MenuScene.Music) },
            new Canvas { new StoryPages(Texts.Story("story"), pictures, () => Scenes.Load("AV_Game"), Icon.Play) });
    }
}
