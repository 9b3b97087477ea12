namespace Kelmo.Games.SeparandoJoioTrigo;

/// <summary>
/// Harvest beside the field. Sheaves ride in on a belt of planks: the child puts the wheat into the basket and feeds the weeds to
/// the oven. In the second level Kiro calls each time for one of the two.
/// </summary>
public sealed class WheatAndTares : GameCard
{
    public override string Key => "wheat-and-tares";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "SeparandoJoioTrigoMain", MenuScene.Build },
        { "Game", scene => LevelScene.Build(scene, 1) },
        { "Game 2", scene => LevelScene.Build(scene, 2) },
        { "LevelPreview", SPJT1_LevelPreview.Build },
        { "Tutorial", SPJT1_TutorialController.Build },
        { "Objective", SPJT1_ObjectiveController.Build },
        { "HUD", HudScene.Build },
        { "GameWin", SPJT1_GameAfterController.Won },
        { "GameOverModal", SPJT1_GameAfterController.Lost },
        { "Frase", LastPicture.WithPhrase },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
