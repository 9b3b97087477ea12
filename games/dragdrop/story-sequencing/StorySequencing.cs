namespace Kelmo.Games.DanielNaCova;

/// <summary>
/// The story of Daniel and the lions in three times three pictures, mixed up in the king's garden. The child
/// gives each picture its number; the sky in it tells the hour.
/// </summary>
public sealed class StorySequencing : GameCard
{
    public override string Key => "story-sequencing";

    public override Picture Icon => Pictures.GameIcon;

    public override bool LeavesBehindLoading => true;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
        { "Victory", VictoryScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
