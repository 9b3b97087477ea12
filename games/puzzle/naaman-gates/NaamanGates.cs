namespace Kelmo.Games.HistoriaNaama2;

/// <summary>
/// Captain Naaman walks through a hill to the Jordan. Gates bar his way, and each shows through its lattice what waits behind it:
/// who looks first opens the right one.
/// </summary>
public sealed class NaamanGates : GameCard
{
    public override string Key => "naaman-gates";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Tutorial", TutorialScene.Build },
        { "Game", GameScene.Build },
        { "Victory", VictoryScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
