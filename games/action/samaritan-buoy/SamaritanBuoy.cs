namespace Kelmo.Games.OBomSamaritano;

/// <summary>
/// The river has risen after the rain. Kiro walks over it on a rope bridge and lets down a lifebuoy: first to three sheep, then
/// to three wolves, since they need help too. With each animal that is safe the sky grows lighter.
/// </summary>
public sealed class SamaritanBuoy : GameCard
{
    public override string Key => "samaritan-buoy";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Story", StoryScene.Build },
        { "Tutorial", TutorialScene.Build },
        { "Level1", GameScene.Build },
        { "HUD", HudScene.Build },
        { "GameEnd", GameEndScene.Build },
        { "GameOver", GameOverScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
