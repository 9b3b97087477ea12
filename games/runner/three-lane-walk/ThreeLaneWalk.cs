namespace Kelmo.Games.CuraDeNaama1;

/// <summary>
/// Kiro walks ahead of captain Naaman, from Damascus to Samaria. Things lie on the three tracks of the road and come nearer;
/// the child steps aside. So many must be passed in two minutes, in an avenue, between orchards and through a rocky pass.
/// </summary>
public sealed class ThreeLaneWalk : GameCard
{
    public override string Key => "three-lane-walk";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
        { "Victory", VictoryScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override bool TellsAgain => true;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
