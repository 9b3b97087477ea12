namespace Kelmo.Games.SermaoDaMontanha;

/// <summary>
/// Evening over a town on a mountain. Each of its nine dark lamps leads to a house that asks for a word: every letter lights a window,
/// and at last the lamp and the houses around it.
/// </summary>
public sealed class SermonCodedWords : GameCard
{
    public override string Key => "sermon-coded-words";

    public override ScreenOrientation Orientation => ScreenOrientation.Portrait;

    public override Picture Beside(string scene) => Pictures.Beside;

    public override Picture Icon => Pictures.GameIcon;

    public override bool LeavesBehindLoading => true;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
        { "Victory", VictoryScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override bool CountsEachTap => true;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
