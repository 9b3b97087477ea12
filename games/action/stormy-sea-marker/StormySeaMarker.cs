namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>
/// Kiro walks over the stormy sea to Jesus. A moon sweeps over a row of pictures: who stops it on Jesus lets Kiro go a step further, who
/// stops it on a fright sinks a little.
/// </summary>
public sealed class StormySeaMarker : GameCard
{
    public override string Key => "stormy-sea-marker";

    public override Picture Icon => Pictures.GameIcon;

    public override bool LeavesBehindLoading => true;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
        { "Again", GameScene.BuildAgain },
        { GameScene.Tutorial, TutorialScene.Build },
        { GameScene.Crossing, CrossingScene.Build },
        { GameScene.Victory, VictoryScene.Build },
        { JAA2_GameOverController.SceneName, GameOverScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
