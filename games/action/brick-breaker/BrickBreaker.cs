namespace Kelmo.Games.NaufragioDePaulo1;

/// <summary>
/// Paul's ship is too heavy for the storm. Two sailors run to and fro with a plank, from which a round cheese flies up and
/// knocks the cargo overboard. With each crate the ship floats higher.
/// </summary>
public sealed class BrickBreaker : GameCard
{
    public override string Key => "brick-breaker";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
        { "Victory", LastPicture.WithWords },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
