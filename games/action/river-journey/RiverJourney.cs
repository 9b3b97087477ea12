namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>
/// Mary Magdalene hurries along the river to tell the friends in the city what she has seen. Six things bar her way, and each
/// wants another gesture.
/// </summary>
public sealed class RiverJourney : GameCard
{
    public override string Key => "river-journey";

    public override Picture Icon => Pictures.GameIcon;

    public override bool LeavesBehindLoading => true;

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
