namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>Paul hops over the planks of the broken ship to the beach, between sharks. From high above they spell a name.</summary>
public sealed class ShipwreckPlanks : GameCard
{
    public override string Key => "shipwreck-planks";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "NewGameplay", GameScene.Build },
        { "Victory", VictoryScene.Build },
    };

    public override bool TellsAgain => true;

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
