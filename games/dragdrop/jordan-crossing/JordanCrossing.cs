namespace Kelmo.Games.TravessiaDoJordao1;

/// <summary>
/// In the camp on the bank of the Jordan the child helps to bring twelve stones together, one for each tribe. With every task
/// that is done the river behind sinks, until its ground can be seen.
/// </summary>
public sealed class JordanCrossing : GameCard
{
    public override string Key => "jordan-crossing";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Tutorial", TutorialScene.Build },
        { "Level1", scene => LevelScene.Build(scene, 1) },
        { "Level2", scene => LevelScene.Build(scene, 2) },
        { "Level3", scene => LevelScene.Build(scene, 3) },
        { "Level4", scene => LevelScene.Build(scene, 4) },
        { "Victory", VictoryScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
