namespace Kelmo.Games.OJovemRico;

/// <summary>
/// The child has what the rich young man kept: a bowl full of coins. People with empty bowls come up a market lane, and a tap
/// on one of them throws a coin. Grumo wants them all for himself.
/// </summary>
public sealed class RichYoungManCoins : GameCard
{
    public override string Key => "rich-young-man-coins";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Cutscene", CutsceneScene.Build },
        { "Tutorial", TutorialScene.Build },
        { "Game", GameScene.Build },
        { "GameEnd", GameEndScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
