using Kelmo.Films;

namespace Kelmo.Games.Biblia;

/// <summary>The week's story as a pencil drawing, over which a patch of colour wanders.</summary>
static class MenuScene
{
    public static void Build(Scene scene)
    {
        ThemeBook book = ThemeBook.Now;
        Task.Run(() => Levels.Scenes(book));                          // the drawings are ready when the child wants to begin
        Picture story = book.Still(book.Film.Scenes.Count / 2);
        scene.Add(
            new SceneObject("Drawing", scale: 720 / Still.Size.Y)
            {
                new Prop(Pictures.Page(story)),
                new SceneObject("Colours") { new Wandering(), new Prop(story) },
            },
            new Person(Cast.Kiro, at: (-470, -340), scale: 1.6f, Gesture.Wave),
            new StartMenu(new MenuController { m_nextScene = "Intro", m_soundTrack = Levels.Music }));
    }
}
