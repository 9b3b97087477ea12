namespace Kelmo.Games.EliasEliseu2;

/// <summary>
/// A mountain is the board. The child reckons with the dice, and Kiro walks as many stones as it has worked out; caves take him
/// down through the mountain, stairs up.
/// </summary>
public sealed class DiceBoard : GameCard
{
    public override string Key => "dice-board";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
        { "Victory", VictoryScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
