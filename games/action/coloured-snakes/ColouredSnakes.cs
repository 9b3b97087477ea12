namespace Kelmo.Games.SnakeHit;

/// <summary>
/// Snakes of many colours come up from their holes, under Eden's tree or by the campfire on Malta. A badge shows a colour for a
/// moment, and the child taps the snakes that have it. Those that were found knot themselves into one long rainbow snake.
/// </summary>
public sealed class ColouredSnakes : GameCard
{
    public override string Key => "coloured-snakes";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Tutorial", TutorialScene.Build },
        { "Game", GameScene.Build },
        { "Victory", LastPicture.WithWords },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
