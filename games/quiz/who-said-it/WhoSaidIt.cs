namespace Kelmo.Games.QuemDisse;

/// <summary>
/// Somebody in the Bible said this, but who? The child hears a line and taps the face of the one who said it: three
/// minutes, three hearts, and now and then a card that tells more about somebody.
/// </summary>
public sealed class WhoSaidIt : GameCard
{
    public override string Key => "who-said-it";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
