namespace Kelmo.Games.JesusAcalmaATempestade2;

/// <summary>Kiro runs over the deck of a ship that rolls in the storm, and jumps over whatever slides towards him, until Jesus comes.</summary>
public sealed class ShipJump : GameCard
{
    public const string Main = "JesusAcalmaATempestade2Main";

    public override string Key => "ship-jump";

    public override Picture Icon => Pictures.GameIcon;

    public override bool LeavesBehindLoading => true;

    public override SceneList Scenes => new(Key)
    {
        { Main, MenuScene.Build },
        { "Game", GameScene.Build },
        { "HUD", HudScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
