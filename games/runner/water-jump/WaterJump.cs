namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>
/// Kiro has left the boat and walks over the lake to Jesus. For two minutes the child lets him jump over what floats by, a shark among it.
/// Then Jesus comes to meet him.
/// </summary>
public sealed class WaterJump : GameCard
{
    public const string Main = "JesusAndaSobreAguasMain";

    public override string Key => "water-jump";

    public override Picture Icon => Pictures.GameIcon;

    /// <summary>The start panel belongs to the game: it comes with each new try.</summary>
    public override bool TellsAgain => true;

    public override SceneList Scenes => new(Key)
    {
        { Main, MenuScene.Build },
        { "Tutorial", TutorialScene.Build },
        { "Game", GameScene.Build },
        { "HUD", HudScene.Build },
        { "GameOverModal", GameOverScene.Build },
        { "Drowning", DrowningScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
