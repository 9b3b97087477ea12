namespace Kelmo.Games.GraoMostarda1;

/// <summary>
/// Nuva climbs the tree that was once a tiny seed, from the evening into the night. The child sends her from branch to branch,
/// out of the way of snakes, and Grumo follows in her tracks.
/// </summary>
public sealed class MustardSeedClimber : GameCard
{
    public override string Key => "mustard-seed-climber";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Tutorial", TutorialScene.Build },
        { "Game", GameScene.Build },
        { "HUD", HudScene.Build },
        { "Victory", VictoryScene.Build },
        { "GameOver", GameOverScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
