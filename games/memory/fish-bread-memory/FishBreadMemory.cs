namespace Kelmo.Games.LoavesAndFishes;

/// <summary>
/// Baskets in the grass by the lake: the child looks into them, remembers them by their numbers, and then opens first those with fish, then those
/// with bread. A wolf has hidden in one of them.
/// </summary>
public sealed class FishBreadMemory : GameCard
{
    public override string Key => "fish-bread-memory";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
        { "Victory", VictoryScene.Build },
    };

    public override bool TellsAgain => true;

    public override Action<Scene> Last => LastPicture.Build;

    public override float LooksFirst => 12;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
