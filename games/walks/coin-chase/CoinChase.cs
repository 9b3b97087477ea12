namespace Kelmo.Games.ServoImpiedoso;

/// <summary>
/// A king's sunny treasury. Kiro gathers coins from the carpets, which don't lie there for long, and keeps clear of the
/// Grumos on the golden hems. When both bags beside them are full, everybody gets a bag, even Grumo.
/// </summary>
public sealed class CoinChase : GameCard
{
    public override string Key => "coin-chase";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
