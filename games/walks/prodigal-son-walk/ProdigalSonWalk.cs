namespace Kelmo.Games.OFilhoProdigo;

/// <summary>
/// The son sets out for home, with a piglet behind him. Thieves, a bear, fences and whirlwinds cross his way through
/// five lands. Each is lighter than the last, and at the farm his father sees him.
/// </summary>
public sealed class ProdigalSonWalk : GameCard
{
    public override string Key => "prodigal-son-walk";

    public override Picture Icon => Pictures.GameIcon;

    public override Action<Scene> Last => LastPicture.Build;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build }, { "FP2_Game", GameScene.Build }, { "Again", GameScene.BuildAgain }, { "FP2_HUD", HudScene.Build },
        { "Story", StoryScenes.Before },
        { "Level 1", scene => LevelScene.Build(scene, 1) }, { "Level 2", scene => LevelScene.Build(scene, 2) },
        { "Level 3", scene => LevelScene.Build(scene, 3) }, { "Level 4", scene => LevelScene.Build(scene, 4) },
        { "Level 5", scene => LevelScene.Build(scene, 5) },
        { "Victory", StoryScenes.After },
    };

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
