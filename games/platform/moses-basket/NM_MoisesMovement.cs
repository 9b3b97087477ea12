namespace Kelmo.Games.NascimentoDeMoises1;

/// <summary>The basket keeps pace with who runs beside it, lets itself be caught up with, and drifts on alone from anybody who stands.</summary>
public sealed class NM_MoisesMovement(NM_PlayerMovement playerMovement) : Component
{
    const float Near = 7, Slower = 0.3f, Drift = 0.8f;

    /// <summary>Who has only a mouse stands before each jump while it is on its way to the button: the jump itself makes up for it.</summary>
    const float SlowerInLeap = 1.6f;

    /// <summary>Who is led, and has only a mouse, stands after each step until the hand shows the next one.</summary>
    const float SlowerWhileLed = 3;

    /// <summary>It waits for the first step.</summary>
    public bool Runs { get; set; }

    protected override void OnFrame()
    {
        if (!Runs) return;
        float slower = Led.Now && Input.IsByFinger ? SlowerWhileLed : playerMovement.Leap.Way > 0 ? SlowerInLeap : Slower;
        float run = playerMovement.Pace, apart = MathF.Abs(playerMovement.Object.X - Object.X);
        Object.X += Time.Delta * (run > 0 && apart > Near ? run - slower : run > 0 && apart < Near ? run : Drift);
    }
}
