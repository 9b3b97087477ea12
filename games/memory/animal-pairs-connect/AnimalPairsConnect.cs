namespace Kelmo.Games.ParesNaArca;

/// <summary>Night in the ark, and nobody sleeps: two who belong together want to lie down side by side, but others are in their way.</summary>
public sealed class AnimalPairsConnect : GameCard
{
    public override string Key => "animal-pairs-connect";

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
