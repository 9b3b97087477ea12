namespace Kelmo.Games.FilhoProdigo1;

/// <summary>
/// The son walks home through six lands. In five of them lies wood for the bridge before his father's farm,
/// and once he has it, his father's face shows him the edge that leads on.
/// </summary>
public sealed class ProdigalSonMap : GameCard
{
    public override string Key => "prodigal-son-map";

    public override Picture Icon => Pictures.GameIcon;

    public override Action<Scene> Last => LastPicture.Build;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build }, { "Story", StoryScenes.Before }, { "Game", GameScene.Build }, { "Tutorial", TutorialScene.Build },
        { "HUD", HudScene.Build }, { "Victory", StoryScenes.After },
    };

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
