/*
 * Takes a lesson, read by its number or handed over with its settings, and fills the scene with
 * sound, level, report card and interface.
 */
using Managers;
using Settings;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>A whole lesson: the level, and around it what is said before and after.</summary>
static class LessonScene
{
    public static void Build(Scene scene, int number) => Build(scene, Lesson.Read(number), new BT_GameSettings());

    public static void Build(Scene scene, Lesson lesson, BT_GameSettings settings)
    {
        // The attributes manager asks for the laboratory tune on its first frame, through both of
        // these; without them it stays silent.
        scene.Add(
            new SceneObject(BT_AudioHandler.Holder) { new BT_AudioHandler() },
            new SceneObject("Music") { new MusicHandler() });
        new LevelScene(new AttributesManager(lesson, settings), Course.Of(lesson, Stock.Read())).Build(scene);
        scene.Add(
            new SceneObject("Report card") { new ReportCard() },
            new SceneObject("Interface") { new UiHandler() });
    }
}
