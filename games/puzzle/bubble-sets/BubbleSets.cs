namespace Kelmo.Games.SauloJesus1;

/// <summary>
/// Kiro bathes beside a wall. Bubbles wait in the water, three at a time; the child moves and turns them and lets them rise, until
/// something stops them. Three of one colour in a line burst, and their splash washes the foam off a part of a picture. Nobody hurries.
/// </summary>
public sealed class BubbleSets : GameCard
{
    public override string Key => "bubble-sets";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Tutorial", Tutorial.Build },
        { "Game", GameScene.Build },
        { "Victory", LastPicture.BeforeParty },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override bool CountsEachTap => true;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
