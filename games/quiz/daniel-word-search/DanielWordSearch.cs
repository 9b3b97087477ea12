namespace Kelmo.Games.DanielCovaDosLeoes2;

/// <summary>
/// The lions' den at night. Words are hidden among the letters that are scratched into its wall; the child runs a finger over
/// them, and in the gap that each word leaves sleep as many lions as fit.
/// </summary>
public sealed class DanielWordSearch : GameCard
{
    public override string Key => "daniel-word-search";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "DanielNaCovaDosLeoes2Main", MenuScene.Build },
        { "Gameplay", GameScene.Build },
        { "EndGame", LastPicture.WithWords },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
