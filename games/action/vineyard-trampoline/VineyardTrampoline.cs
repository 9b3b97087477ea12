namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>
/// A worker bounces on a trampoline under a pergola. Grapes of four colours ripen above him, and the child steers him to those
/// of the colour that is called. With a strong jump he reaches the upper ones, and his head breaks through the leaves.
/// </summary>
public sealed class VineyardTrampoline : GameCard
{
    public override string Key => "vineyard-trampoline";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Tutorial", TutorialScene.Build },
        { "Game", GameScene.Build },
        { "Final", FinalScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
