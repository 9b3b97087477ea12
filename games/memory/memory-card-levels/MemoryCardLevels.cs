namespace Kelmo.Games.RuvivUvuzarovavOzozer;

/// <summary>
/// Cards lie in the garden beside a tomb that is shut. With every pair a flower on its round stone gets its colour, and the
/// stone rolls a little. Some cards do things: a clock gives time, Kiro finds a pair, Grumo throws all of them about.
/// </summary>
public sealed class MemoryCardLevels : GameCard
{
    public override string Key => "memory-card-levels";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
        { "LevelPreview", PreviewScene.Build },
        { "Level1", scene => LevelScene.Build(scene, 1) },
        { "Level2", scene => LevelScene.Build(scene, 2) },
        { "Level3", scene => LevelScene.Build(scene, 3) },
        { "GameResult", ResultScene.Build },
    };

    public override bool TellsAgain => true;

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
