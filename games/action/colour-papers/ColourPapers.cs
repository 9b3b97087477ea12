namespace Kelmo.Games.ServoImpiedoso;

/// <summary>
/// The king has forgiven a mountain of debts, but the wind blows the bills out of his palace before he can tear them up. The
/// child taps those in the colours that are asked for, one colour more in each of five levels, and lets the butterflies fly.
/// </summary>
public sealed class ColourPapers : GameCard
{
    public override string Key => "colour-papers";

    public override Picture Icon => Pictures.GameIcon;

    public override bool TellsAgain => true;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
        { "Final", FinalScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
