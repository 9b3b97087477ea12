namespace Kelmo.Games.DoisFundamentos;

/// <summary>
/// Two men build by the sea, and a storm is coming. The child builds the house from twelve parts, on the sand or on the rock,
/// and sees what the waves make of it; then the other one.
/// </summary>
public sealed class HouseOnSandOrRock : GameCard
{
    public override string Key => "house-on-sand-or-rock";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
        { "Storm", StormScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
