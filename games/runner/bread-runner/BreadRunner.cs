namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>
/// The whole hill is hungry. Kiro runs along its foot; the child lets him jump over the ground that breaks away, and what he
/// catches up there feeds the people, row by row. Sixteen breads are enough for all.
/// </summary>
public sealed class BreadRunner : GameCard
{
    public override string Key => "bread-runner";

    public override ScreenOrientation Orientation => ScreenOrientation.Portrait;

    public override Picture Beside(string scene) => Pictures.Beside;

    public override Picture Icon => Pictures.GameIcon;

    public override bool LeavesBehindLoading => true;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
        { "Final", FinalScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override bool TellsAgain => true;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
