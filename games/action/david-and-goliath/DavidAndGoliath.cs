namespace Kelmo.Games.DaviEGolias;

/// <summary>
/// David practices with his sling. Rings glide from jar to jar, and the child throws when a ring is on one: first a
/// minute for fun, then a ring and a square at once, then between jars that must stay whole. At last Goliath comes up the valley.
/// </summary>
public sealed class DavidAndGoliath : GameCard
{
    public override string Key => "david-and-goliath";

    public override Picture Icon => Pictures.GameIcon;

    public override bool LeavesBehindLoading => true;

    /// <summary>The card of the level comes each time; the manager knows who has seen the tutorial.</summary>
    public override bool TellsAgain => true;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
        { "Victory", VictoryScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
