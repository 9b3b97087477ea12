namespace Varnik.Kelmo.Games.VadudirOzEzizide;

/// <summary>
/// The child makes a greeting card: chooses drawings, messages and stickers, colours and stamps them, and gives the card to
/// the family as a picture. Nobody can win or lose.
/// </summary>
public sealed class CardMaker : GameCard
{
    public override string Key => "card-maker";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key) { { "Card", CardScene.Build } };

    public override bool LetsAlone => true;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
