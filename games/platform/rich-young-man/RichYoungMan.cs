namespace Kelmo.Games.JovemRico;

/// <summary>
/// Over the roof gardens of a rich house Kiro runs to Jesus. His money bag grows with each coin, until it is larger than he. At the
/// end he is asked whether he gives it away. Snakes and pits cost one of four lives. The way stands in level.txt.
/// </summary>
public sealed class RichYoungMan : GameCard
{
    public override string Key => "rich-young-man";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "JovemRicoMain", MenuScene.Build },
        { "Game", GameScene.Build },
        { "Tutorial", TutorialScene.Build },
        { "HUD", HudScene.Build },
        { "Question", QuestionScene.Build },
        { "HappyKiro", ClosingScenes.Happy },
        { "SadKiro", ClosingScenes.Sad },
    };

    public override bool TellsAgain => true;

    public override Action<Scene> Last => ClosingScenes.BesideJesus;

    /// <summary>One long way without a panel: its second half is the first one again by evening light, and harder.</summary>
    public override float EasySeconds => 75;

    public override SceneObject? Runner => Engine.Scenes.Find<SteeredRunner>()?.Object;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
