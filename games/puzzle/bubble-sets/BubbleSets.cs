namespace Kelmo.Games.SauloJesus1;

/// <summary>
/// A bath house under a dome. Bubbles rise from the water in threes and stick where something stops them. Three of one colour in a
/// line burst, the steam over a picture clears a little, and Kiro's foam gets a new shape. Nobody hurries.
/// </summary>
public sealed class BubbleSets : GameCard
{
    public override string Key => "bubble-sets";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
        { "Victory", LastPicture.BeforeParty },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
