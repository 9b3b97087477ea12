namespace Kelmo.Games.Videira2;

/// <summary>
/// A trellis with thirsty grapes, a basin full of water above it and a mole in a dry tub below: the child lays tubes, so that water runs
/// past every bunch down to the tub. Where it runs, leaves turn green.
/// </summary>
public sealed class VineTubes : GameCard
{
    public override string Key => "vine-tubes";

    public override ScreenOrientation Orientation => ScreenOrientation.Portrait;

    public override Picture Beside(string scene) => Pictures.VineyardBeside;

    public override Picture Icon => Pictures.GameIcon;

    public override bool LeavesBehindLoading => true;

    public override SceneList Scenes => new(Key)
    {
        { "Videira2Main", MenuScene.Build },
        { V2_GameManager.SceneOf(0), scene => GameScene.Build(scene, 0) },
        { V2_GameManager.SceneOf(1), scene => GameScene.Build(scene, 1) },
        { V2_TutorialManager.SceneName, V2_TutorialManager.Build },
        { "Final", LastPicture.BeforeParty },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
