namespace Kelmo.Games.ZOzizozOzAziradev1;

/// <summary>
/// Pictures that Jesus spoke of on the mountain lie face down. The child turns them two at a time; each pair that is
/// found tells what he said about it. Three minutes for a board, and two boards.
/// </summary>
public sealed class MemoryCards : GameCard
{
    public override string Key => "memory-cards";

    public override Picture Icon => Pictures.GameIcon;

    public override bool LeavesBehindLoading => true;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", TutorialScene.Build },
        { "Game1", scene => BoardScene.Build(scene, "Game1") },
        { "Game2", scene => BoardScene.Build(scene, "Game2") },
        { "GameOver", ResultScenes.BuildLost },
        { "GameWin", ResultScenes.BuildWon },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
