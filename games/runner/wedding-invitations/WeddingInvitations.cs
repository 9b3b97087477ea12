namespace Kelmo.Games.Casamento1;

/// <summary>
/// The king's son is getting married. Kiro skates along the street; the child taps the people at the windows, and he throws
/// them their invitations. Goats and Grumo only eat them, and what lies on the road wants to be jumped over.
/// </summary>
public sealed class WeddingInvitations : GameCard
{
    public const string Tutorial = "Tutorial", Hud = "HUD", Final = "Final";

    public override string Key => "wedding-invitations";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { Tutorial, TutorialScene.Build },
        { PBC1_GameManager.SceneOf(0), scene => GameScene.Build(scene, 0) },
        { PBC1_GameManager.SceneOf(1), scene => GameScene.Build(scene, 1) },
        { PBC1_GameManager.SceneOf(2), scene => GameScene.Build(scene, 2) },
        { Hud, HudScene.Build },
        { Final, FinalScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
