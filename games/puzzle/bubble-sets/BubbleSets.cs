namespace Kelmo.Games.SauloJesus1;

/// <summary>
/// Kiro bathes beside a dusty garden wall and blows bubbles along it, three at a time; they stick where something stops them. Three
/// of one colour in a line burst, and their splash washes one part of the wall's picture clean. Nobody hurries.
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
