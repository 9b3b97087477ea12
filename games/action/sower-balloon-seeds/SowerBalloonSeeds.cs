namespace Kelmo.Games.Semeador1;

/// <summary>
/// Nuva hangs under three balloons and flies to and fro over the fields. The child lets seeds fall, and where the soil is good
/// a sunflower grows. Birds come and pop the balloons of who doesn't fly over or under them.
/// </summary>
public sealed class SowerBalloonSeeds : GameCard
{
    public override string Key => "sower-balloon-seeds";

    public override Picture Icon => Pictures.GameIcon;

    public override bool LeavesBehindLoading => true;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "OS1_Tutorial", TutorialScene.Build },
        { "Game", GameScene.Build },
        { "OS1_Conclusion", ConclusionScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
