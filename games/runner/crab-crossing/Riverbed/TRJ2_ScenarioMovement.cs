namespace Kelmo.Games.RiverCrossing;

/// <summary>He walks as long as the button is held, and the riverbed passes by.</summary>
public sealed class TRJ2_ScenarioMovement : Component
{
    /// <summary>Units a second.</summary>
    public float speed = 190;

    static TRJ2_GameManager Game => TRJ2_GameManager.instance;

    /// <summary>Only while the child plays: behind a panel nobody walks on.</summary>
    public void Walk()
    {
        if (Game.GetGameState()) Game.SetMoveState(true);
    }

    public void Stop() => Game.SetMoveState(false);

    protected override void OnCreated() => Object.Add(new Ride(() => Game.GetMoveState() ? speed : 0));
}
