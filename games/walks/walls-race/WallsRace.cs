namespace MuralhasDeJerico2;

/// <summary>
/// A race around Jericho. Kiro's car keeps going where it was last told; snakes lie on the road, and
/// with each round another tower falls.
/// </summary>
public sealed class WallsRace : GameCard
{
    public override string Key => "walls-race";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "MuralhasDeJerico2Main", MenuScene.Build },
        { "Gameplay", RaceScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
