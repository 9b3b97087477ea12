namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>
/// Four friends let a man on his mat down through the roof, floor by floor, to Jesus. The child steers him past all that flies,
/// swings and squeezes on the way.
/// </summary>
public sealed class RoofDescent : GameCard
{
    public const string Main = "JesusCuraParalitico2Main";

    public override string Key => "roof-descent";

    public override Picture Icon => Pictures.GameIcon;

    public override bool LeavesBehindLoading => true;

    public override SceneList Scenes => new(Key)
    {
        { Main, MenuScene.Build },
        { "Game", GameScene.Build },
        { "HUD", HudScene.Build },
        { "Popups", PopupsScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
