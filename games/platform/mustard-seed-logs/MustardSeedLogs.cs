namespace Kelmo.Games.GraoMostarda2;

/// <summary>
/// Kiro climbs a gorge from log to log, and wakes the birds that shall sing in the mustard tree. The longer the button is held, the
/// higher he jumps: until the flower that grows beside him is as high as the next log.
/// </summary>
public sealed class MustardSeedLogs : GameCard
{
    public override string Key => "mustard-seed-logs";

    public override Picture Icon => Pictures.GameIcon;

    public override bool LeavesBehindLoading => true;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Tutorial", TutorialScene.Build },
        { "Game", GameScene.Build },
        { "Victory", VictoryScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
