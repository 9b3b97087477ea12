namespace Kelmo.Games.DeusDesconhecido2;

/// <summary>
/// Paul's days in Athens, painted on the wall of a colonnade. The pieces of the paintings have got mixed up; two taps let two of
/// them change places.
/// </summary>
public sealed class SwapPuzzle : GameCard
{
    public override string Key => "swap-puzzle";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
