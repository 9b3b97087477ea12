namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>Waits in a free lane between the lower grapes, leans over to a wanted one beside it, and jumps for a wanted one above.</summary>
/// <param name="reaction">Seconds until he has seen what has become ripe.</param>
sealed class FairPlayer(float reaction = 0.2f) : IFairPlayer
{
    const float Lane = 270, Beside = 140, Near = 56, Precise = 9;

    readonly Dictionary<TV1_Grape, double> ripeSince = [];

    /// <summary>A wrong bunch, or a basket that didn't get full: the party comes all the same.</summary>
    public bool? HasErred => Scenes.Find<TV1_GameManager>() is { m_currentLifes: > 0 and < TV1_GameManager.Lives }
        || (Scenes.Find<TV1_FinalManager>() is not null && TV1_FinalManager.s_score < TV1_GameManager.Goal);

    public void Play(IHand hand)
    {
        if (hand.Scene != "Game" || Scenes.Find<TV1_GrapeManager>() is not { IsRunning: true } grapes) return;
        float x = Scenes.Find("Worker")!.X, lane = Math.Clamp(MathF.Round(x / Lane), -1, 1) * Lane, goal = lane;
        bool isAbove = false;
        foreach (TV1_Grape grape in grapes.m_grapes)
        {
            if (!grape.IsRipe) ripeSince.Remove(grape);
            else if (ripeSince.TryAdd(grape, Time.Now) || Time.Now < ripeSince[grape] + reaction || grape.CurrentColor != grapes.Wanted) continue;
            else
            {
                float way = grape.Object.WorldPosition.X - lane;
                if (MathF.Abs(way) < 1) isAbove = true;
                else if (MathF.Abs(way) < Beside) goal = lane + way - MathF.Sign(way) * Near;
            }
        }
        if (isAbove) hand.Press(Key.Space);
        if (MathF.Abs(goal - x) > Precise) hand.Press(goal < x ? Key.Left : Key.Right);
    }
}
