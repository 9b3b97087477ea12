namespace Kelmo.Games.ParabolaDoSemeador;

/// <summary>
/// A hill farm on a clear day. The child aims a cannon, pulls a lever, and a seed with a helmet flies
/// over hay, hives and scarecrows. In ten levels it has to come down on good soil.
/// </summary>
public sealed class SowerSeedCannon : GameCard
{
    public override string Key => "sower-seed-cannon";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Tutorial", TutorialScene.Build },
        { "Level1", GameScene.Build },
        { "Victory", LastPicture.WithTheWayOn },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
