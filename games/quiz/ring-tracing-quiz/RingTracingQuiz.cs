namespace Kelmo.Games.SonhosDeJose2;

/// <summary>
/// Evening over the Nile. The answer to each question hangs in the sky, a letter in every star; the child runs a finger from one
/// to the next, and what it has drawn gets up and walks across the sky.
/// </summary>
public sealed class RingTracingQuiz : GameCard
{
    public override string Key => "ring-tracing-quiz";

    public override Picture Icon => Pictures.GameIcon;

    public override bool LeavesBehindLoading => true;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
