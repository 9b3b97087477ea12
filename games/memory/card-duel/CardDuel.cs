namespace Kelmo.Games.DaveDozeza2;

/// <summary>
/// David needs smooth stones from the brook. They lie open for a moment, turn over and swim about; the child picks three. Each
/// smooth stone hits Goliath, each wave gets David wet.
/// </summary>
public sealed class CardDuel : GameCard
{
    public override string Key => "card-duel";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
        { "EndScene", EndScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
