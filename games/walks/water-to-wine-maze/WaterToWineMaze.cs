namespace Labirinto;

/// <summary>
/// The wedding in Cana has run out of wine. Kiro carries drops of water through the lanes to the big stone jars, past
/// a wolf that looks ahead of itself now and then. At each jar a question waits; when all jars are full, the water becomes wine.
/// </summary>
public sealed class WaterToWineMaze : GameCard
{
    public override string Key => "water-to-wine-maze";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "LabirintoMenu", MenuScene.Build },
        { "Intro", IntroScene.Build },
        { "Game", GameScene.Build },
        { "Quiz", QuizScene.Build },
        { "GameTutorialScene", GameTutorialScene.Build },
        { "EndScene", EndScene.Build },
    };

    public override Action<Scene> Last => Banquet.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
