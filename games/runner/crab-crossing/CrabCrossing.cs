namespace Kelmo.Games.RiverCrossing;

/// <summary>
/// The river stands aside, and Kiro walks over its dry bed. He goes as long as the button is held; crabs and others come out
/// of their holes and sink again. Whoever lets go in time and waits reaches the priests in the middle, then the far bank.
/// </summary>
public sealed class CrabCrossing : GameCard
{
    public override string Key => "crab-crossing";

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
