namespace Kelmo.Games.FiguraMaluca;

/// <summary>
/// Wooden toys out in the sun. They come from the week's story, and each is cut into head, middle and feet. The child
/// stops three rows when they make one whole figure.
/// </summary>
public sealed class CrazyFigure : GameCard
{
    public override string Key => "crazy-figure";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { MenuScene.Name, MenuScene.Build },
        { FIGURA_Tutorial.Name, FIGURA_Tutorial.Build },
        { BoardScene.Name, BoardScene.Build },
        { PartyScene.Name, PartyScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
