namespace Kelmo.Games.TorreDeBabel1;

/// <summary>
/// Bricks of all shapes fall onto the tower. The child moves and turns them until they fill as many whole rows as the level asks
/// for (<see cref="Levels"/>): more each time, and each time faster. When the pile reaches the clouds, the level is lost.
/// </summary>
public sealed class TowerOfBabel : GameCard
{
    public override string Key => "tower-of-babel";

    public override ScreenOrientation Orientation => ScreenOrientation.Portrait;

    public override Picture Beside(string scene) => Site.Beside;

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "TorreDeBabelMain", MenuScene.Build },
        { "TorreDeBabel_Gameplay", GameplayScene.Build },
        { "TorreDeBabel_Victory", VictoryScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override bool CountsEachTap => true;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
