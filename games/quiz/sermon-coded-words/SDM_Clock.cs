namespace Kelmo.Games.SermaoDaMontanha;

/// <summary>Runs down from the child's first move on. The last word that is solved stops it.</summary>
sealed class SDM_Clock(SDM_GameController game) : StoryClock<SDM_Clock>
{
    readonly FirstMove move = new(() => game.IsPlaying);

    protected override bool Runs => move.IsMade;

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(move);
    }

    protected override void EndGame() => game.EndGame();
}
