namespace Kelmo.Games.TransfiguracaoJesus1;

/// <summary>
/// A window of coloured glass lies in 47 panes. It is mended from close by, one person after the other, and each pane throws
/// its colour into the hall; at the end Jesus shines there between Moses and Elijah.
/// </summary>
public sealed class TransfigurationPicture : GameCard
{
    public override string Key => "transfiguration-picture";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
        { ClosingStory.Name, LastPicture.WithStory },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
