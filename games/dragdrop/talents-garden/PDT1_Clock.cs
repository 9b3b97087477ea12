namespace Kelmo.Games.ParabolaDosTalentos1;

/// <summary>Runs while a level is played. At its end the level is lost.</summary>
sealed class PDT1_Clock : StoryClock<PDT1_Clock>
{
    readonly FirstMove move = new(() => PDT1_GameController.IsPlaying) { WaitsAgain = true };

    protected override bool Runs => move.IsMade;

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(move);
    }

    protected override void EndGame() => PDT1_GameController.instance.End(won: false);
}
