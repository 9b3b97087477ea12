namespace Kelmo.Games.SabedoriaRavevod2;

/// <summary>
/// Two riddles before Solomon's throne. Six animals must pass each other on one row of stands; then a tower of cushions has to
/// be moved, one cushion at a time. Who thinks ahead, as he did, gets through.
/// </summary>
public sealed class WisdomOfSolomon : GameCard
{
    public override string Key => "wisdom-of-solomon";

    public override Picture Icon => Pictures.GameIcon;

    public override Action<Scene> Last => LastPicture.Build;

    public override SceneList Scenes => new(Key)
    {
        { "SabedoriaRavevod2Main", MenuScene.Build },
        { SS2_CharacterManager.SceneName, AnimalScene.Build },
        { SS2_HanoiManager.SceneName, TowerScene.Build },
        { "SabedoriaRavevod2_Victory", VictoryScene.Build },
    };

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
