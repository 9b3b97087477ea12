namespace Kelmo.Games.SauloJesus2;

/// <summary>
/// In Straight Street a lamp maker fills his lantern with panes of glass that fall in threes. Three of one colour in a line light
/// up, and their beam shows a part of the story on a wall.
/// </summary>
public sealed class ColourTriples : GameCard
{
    public override string Key => "colour-triples";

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
