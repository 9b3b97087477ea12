namespace Kelmo.Games.MurosDeJerico;

/// <summary>
/// Seven priests blow their trumpets before the wall of Jericho, and the child plays the same notes after them. Each right
/// answer cracks the wall a little more, until it falls.
/// </summary>
public sealed class JerichoTrumpets : GameCard
{
    public override string Key => "jericho-trumpets";

    public override Picture Icon => Pictures.GameIcon;

    public override bool LeavesBehindLoading => true;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
        { "Victory", VictoryScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
