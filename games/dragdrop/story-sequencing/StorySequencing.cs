namespace Kelmo.Games.DanielNaCova;

/// <summary>
/// The story of Daniel and the lions in three times three pictures, which hang mixed up on a wall of glazed bricks. The child
/// gives each picture its number, and the lions in the wall watch every one of them.
/// </summary>
public sealed class StorySequencing : GameCard
{
    public override string Key => "story-sequencing";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
        { "Victory", VictoryScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
