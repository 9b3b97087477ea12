namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>
/// Saul's way to Jesus, asked in three levels. For each right answer Kiro climbs the wall of Damascus, where the light is so
/// bright that only outlines are left, and fetches the flag with the picture that was chosen.
/// </summary>
public sealed class SaulFlagClimb : GameCard
{
    public override string Key => "saul-flag-climb";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Story", StoryScene.Build },
        { "Tutorial", TutorialScene.Build },
        { "SelectLevel", SelectScene.Build },
        { "Gameplay_1", scene => GameScene.Build(scene, 1) },
        { "Gameplay_2", scene => GameScene.Build(scene, 2) },
        { "Gameplay_3", scene => GameScene.Build(scene, 3) },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
