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

    /// <summary>
    /// Breaks off its way and makes for another letter, and not straight under whoever has just landed there: nobody could have seen that
    /// coming. Before it has started, it only remembers it.
    /// </summary>
    public void SetupPositionsVector(string letter)
    {
        myVector = NP2_PositionsManager.ChooseRandomTransformBasesOnLetter(letter);
        nextPosition = 0;
        if (firstTime) return;
        nextPosition = Math.Max(0, Array.FindIndex(myVector, to => Paul.boardImIn is not NP2_TabuaBehaviour plank || !IsOnTheWay(plank, to)));
        StopRoutines();
        Run(Circle());
    }

    bool IsOnTheWay(NP2_TabuaBehaviour plank, Vector2 to)
    {
        const int Parts = 20;
        Area near = Area.Of(plank.Size * 1.3f, plank.Middle);
        return Enumerable.Range(0, Parts + 1).Any(part => near.Contains(Vector2.Lerp(Object.WorldPosition, to, part / (float)Parts)));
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
