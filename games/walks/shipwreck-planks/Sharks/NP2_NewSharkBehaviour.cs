namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>The main shark: swims round the letter on which Paul is, and shakes each plank that it passes under.</summary>
sealed class NP2_NewSharkBehaviour : Shark
{
    NP2_TabuaBehaviour? under;
    bool firstTime = true;

    protected override float Pace => 2.15f;

    public void StartShark()
    {
        firstTime = false;
        Run(CircleAfterAWhile());
    }

    /// <summary>Breaks off its way and makes for another letter. Before it has started, it only remembers it.</summary>
    public void SetupPositionsVector(string letter)
    {
        myVector = NP2_PositionsManager.ChooseRandomTransformBasesOnLetter(letter);
        nextPosition = 0;
        if (firstTime) return;
        StopRoutines();
        Run(Circle());
    }

    protected override void OnFrame()
    {
        Vector2 here = Object.WorldPosition;
        NP2_TabuaBehaviour? now = Game.AllPlanks.FirstOrDefault(plank => plank.Board.Contains(here));
        if (now == under) return;
        under = now;
        if (now is null) return;
        now.Shake();
        now.shaking = true;
        now.Object.Later(NP2_TabuaBehaviour.ShakeSeconds, () => now.shaking = false);
        if (now == Paul.boardImIn) Paul.Drowning(shouldMove: true);
    }
}
