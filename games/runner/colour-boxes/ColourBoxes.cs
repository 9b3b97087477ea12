namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>
/// In the prison yard of Philippi Nuva hops from box to box, always onto the colour that is called, as long as Paul and Silas
/// sing. Letters of the name JESUS lie on some boxes, and for each of them one more prisoner sings along.
/// </summary>
public sealed class ColourBoxes : GameCard
{
    public const string Main = "PauloESilaoNaPrisao2Main";

    public override string Key => "colour-boxes";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { Main, MenuScene.Build },
        { "Tutorial", TutorialScene.Build },
        { "Game", GameScene.Build },
        { "Victory", VictoryScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
