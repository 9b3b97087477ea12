namespace Kelmo.Games.TransfiguracaoJesus1;

/// <summary>
/// The window of a shepherd's dark hut lies in 47 pieces. Each piece of coloured glass that is back in its place lets its
/// colour in; at the end Jesus shines there between Moses and Elijah.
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
