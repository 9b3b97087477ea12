using Managers;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>A whole lesson: the level, and around it what is said before and after.</summary>
static class LessonScene
{
    public static void Build(Scene scene, int number)
    {
        Lesson lesson = Lesson.Read(number);
        LevelScene.Build(scene, lesson, Course.Of(lesson, Stock.Read()));
        scene.Add(new SceneObject("Interface") { new UiHandler(), new ReportCard(), new MusicHandler() });
    }
}
