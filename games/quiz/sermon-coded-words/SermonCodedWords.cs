namespace Kelmo.Games.SermaoDaMontanha;

/// <summary>
/// Night over a town on a mountain. Each of its nine dark lamps asks for a word: the child reads the clue, spells the word on
/// stones, and the lamp lights up with the houses around it.
/// </summary>
public sealed class SermonCodedWords : GameCard
{
    public override string Key => "sermon-coded-words";

    public override ScreenOrientation Orientation => ScreenOrientation.Portrait;

    public override Picture Beside(string scene) => Pictures.Beside;

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
        { Tutorial.SceneName, Tutorial.Build },
        { "Victory", VictoryScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
