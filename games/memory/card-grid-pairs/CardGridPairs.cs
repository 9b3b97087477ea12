namespace Kelmo.Games.CardGridPairs;

/// <summary>
/// The last hour of the night over the roofs: a torch burns down, and the rooster sleeps before the sun, whose rays come with the
/// pairs. The child finds the pairs before it is out. Some cards act by themselves: they feed the torch, blow into it, or let Grumo
/// move the others.
/// </summary>
public sealed class CardGridPairs : GameCard
{
    public override string Key => "card-grid-pairs";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
