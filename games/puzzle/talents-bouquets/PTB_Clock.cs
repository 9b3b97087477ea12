namespace Kelmo.Games.ParabolaTalentosKiro;

/// <summary>Empties while the bouquet is made, from the child's first move on.</summary>
sealed class PTB_Clock : StoryClock<PTB_Clock>
{
    readonly FirstMove move = new(() => PTB_GamePlayController.IsPlaying) { WaitsAgain = true };

    public required Action OnTimeOver { get; init; }

    protected override bool Runs => move.IsMade;

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(move);
    }

    protected override void EndGame() => OnTimeOver();
}
