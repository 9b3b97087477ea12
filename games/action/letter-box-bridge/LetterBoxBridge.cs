namespace Kelmo.Games.RessurreicaoDeJesus;

/// <summary>
/// A river lies between the grey bank and the sunny one. Boxes with letters come down on parachutes; Kiro takes the next letter
/// of what Jesus said to the end of the bridge, where it becomes a plank. Two such bridges lead to an open cave.
/// </summary>
public sealed class LetterBoxBridge : GameCard
{
    public override string Key => "letter-box-bridge";

    public override Picture Icon => Pictures.GameIcon;

    public override bool LeavesBehindLoading => true;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
        { "Victory", VictoryScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
