namespace Kelmo.Games.SauloJesus2;

/// <summary>
/// Night in Straight Street. A lamp maker fills his lantern with panes of glass that fall in threes. Three of one colour in a line
/// light up: their colour falls over the whole street, and a part of a hidden picture opens.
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
