namespace Kelmo.Games.Generics;

/// <summary>
/// How a theme's story ends, after a game that has shown its middle: the last scenes of the film, then the game's own last
/// picture with the words to take home, then the party.
/// <code>{ ClosingStory.Name, scene => ClosingStory.Build(scene, AppConstants.Theme.transfiguracaojesus, LastPicture.Room()) }</code>
/// </summary>
public static class ClosingStory
{
    public const string Name = "History2";

    /// <summary>So many scenes of the film are told.</summary>
    const int Told = 3;

    public static void Build(Scene scene, AppConstants.Theme theme, SceneObject last)
    {
        ThemeBook book = ThemeBook.Of(theme);
        int count = book.Film.Scenes.Count;
        int[] told = [.. Enumerable.Range(count - Told, Told)];
        SceneObject[] pages = [.. told.Select(number => StoryPages.Shot(book.Still(number)))];
        foreach (SceneObject page in pages.Skip(1)) page.IsFarOff = true;
        scene.Add(new Canvas
        {
            new StoryPages(
                [.. told.Select(number => book.Film.Scenes[number].Moments.First(moment => moment.Words is not null).Words!), book.Film.TakeHome],
                [.. pages, last],
                atEnd: () => CongratulationsController.Show("GameSelection")),
        });
    }
}
