namespace Kelmo.Games.SansaoEDalila;

/// <summary>
/// Samson stands between the two pillars of the feast hall. Rings close around places on them; whoever taps when a ring
/// has closed lets him push, and the crack runs up to the roof. Three levels, ever faster, then the stones fall.
/// </summary>
public sealed class LitButtonColumns : GameCard
{
    public override string Key => "lit-button-columns";

    public override Picture Icon => Pictures.GameIcon;

    public override bool LeavesBehindLoading => true;

    public override bool TellsAgain => true;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
        { "Victory", VictoryScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
