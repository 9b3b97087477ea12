namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>Runs on, jumps over whatever is in the way, and at the water waits for something to land on. Who is slow stops before it.</summary>
sealed class FairPlayer : IFairPlayer
{
    JCP_PlayerMovement? runner;

    public void Play(IHand hand)
    {
        if (hand.Scene is "Game" or "EndGame" && Runner() is JCP_PlayerMovement runner)
            hand.Keep(FairRunner.Steer(runner, rests: hand.Late > 0, late: hand.Late / 2));
        else hand.Keep();
    }

    JCP_PlayerMovement? Runner()
    {
        if (!runner.Alive()) runner = Scenes.Find<JCP_PlayerMovement>();
        return runner is { Enabled: true, m_controller: not null } && JCP_GameController.Instance is null or { GameFinish: false } ? runner : null;
    }
}
