using Managers;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>
/// The lesson platformer: at dusk Kiro runs through the back of the week's story, lights lamps, and bursts the clouds of bad mood with light.
/// README.md tells how a lesson is written.
/// </summary>
public sealed class LessonPlatformer : GameCard
{
    public const string Folder = "lesson-platformer";

    public override string Key => Folder;

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes
    {
        get
        {
            var scenes = new SceneList(Key) { { "Laboratory", MenuScene.Build }, { UiHandler.Scene, UiScene.Build } };
            foreach (int number in Lesson.Ready) scenes.Add(MainMenuHandler.SceneOf(number), scene => LessonScene.Build(scene, number));
            return scenes;
        }
    }

    public override bool IsReadyFor(AppConstants.Theme theme) => Lesson.Ready.Contains((int)theme);

    public override Action<Scene> Last => LastPicture.Build;

    public override SceneObject? Runner => Engine.Scenes.Find<PlayerScripts.PlayerCollider>()?.Object;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
