namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>
/// The basket with baby Moses drifts down the river for three minutes. The child steers it past sleepy crocodiles and
/// sandbanks; a bump costs one of three hearts, and lotus flowers give them back.
/// </summary>
public sealed class RiverBasket : GameCard
{
    public override string Key => "river-basket";

    public override Picture Icon => Pictures.GameIcon;

    public override bool LeavesBehindLoading => true;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
        { "Victory", VictoryScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override bool TellsAgain => true;

    public override bool LetsAlone => true;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
