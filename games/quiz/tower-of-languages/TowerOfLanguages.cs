namespace Kelmo.Games.TorreDeBabel2;

/// <summary>
/// On top of the tower, high above the clouds, nobody understands anybody any more. Only who speaks the same language, and so
/// wears the same clothes, brings what somebody asks for. The others only wonder what was said.
/// </summary>
public sealed class TowerOfLanguages : GameCard
{
    public override string Key => "tower-of-languages";

    public override ScreenOrientation Orientation => ScreenOrientation.Portrait;

    public override Picture Beside(string scene) => Heights.Beside;

    public override Picture Icon => Pictures.GameIcon;

    public override bool LeavesBehindLoading => true;

    /// <summary>How to play is shown with each try, the story only once.</summary>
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
