using Managers;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>A whole lesson: the level, and around it what is said before and after.</summary>
static class LessonScene
{
    static readonly AudioClip run = Sounds.Music("run", new Dress(Shift: -4, Pace: 0.92, Lead: "horn"));

    public static void Build(Scene scene, int number)
    {
        Lesson lesson = Lesson.Read(number);
        LevelScene.Build(scene, lesson, Course.Of(lesson, Stock.Read()));
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(run) },
            new SceneObject("Interface") { new UiHandler() },
            new SceneObject("Opening") { new Opening() },
            new SceneObject("Ending") { new Ending() });
    }
}
