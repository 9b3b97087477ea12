namespace Kelmo.Games.DeusDesconhecido2;

/// <summary>
/// Paul's days in Athens, painted on the wall of a colonnade. Heads and bodies have got mixed up; two taps let two pieces
/// change places, and who is whole again comes alive.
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

    public override bool TellsAgain => true;

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
