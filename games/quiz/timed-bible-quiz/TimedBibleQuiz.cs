namespace Kelmo.Games.Tavurin;

/// <summary>
/// Questions about the week's story, as long as the sand runs: in an hourglass as high as the screen it builds a thing of that
/// story, grain by grain, while the sun goes down.
/// </summary>
public sealed class TimedBibleQuiz : GameCard
{
    public override string Key => "timed-bible-quiz";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new SceneList(Key) { { "Tavurin", MenuScene.Build } }.WithWeeks(VN_Menu.Classes, GameScene.Build);

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
