namespace Kelmo.Games.ParabolaDosTalentos1;

/// <summary>
/// A roof garden over the town. Vases ride past: the child plants seeds in the vases of their colour, and Nuva waters where
/// the child taps. In each flower that opens sleeps a bee.
/// </summary>
public sealed class TalentsGarden : GameCard
{
    public override string Key => "talents-garden";

    public override Picture Icon => Pictures.GameIcon;

    public override bool LeavesBehindLoading => true;

    public override SceneList Scenes => new(Key)
    {
        { "ParabolaDosTalentos1Main", MenuScene.Build },
        { "Game0", scene => GameScene.Build(scene, 0) },
        { "Game1", scene => GameScene.Build(scene, 1) },
        { "Game2", scene => GameScene.Build(scene, 2) },
        { "Tutorial0", scene => Tutorials.Build(scene, 0) },
        { "Tutorial1", scene => Tutorials.Build(scene, 1) },
        { "Tutorial2", scene => Tutorials.Build(scene, 2) },
        { "GameResult", PDT1_GameResult.Build },
        { "Victory", LastPicture.WithTitle },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
