namespace Kelmo.Games.HistoriaNaama2;

/// <summary>The handle of a gate that can be moved shows how: one to tap swings, one to slide tugs the way it wants to go.</summary>
sealed class Beckoning(Gate gate) : Component
{
    const float Seconds = 1.5f, Swings = 13, Tugs = 9;

    protected override void OnFrame()
    {
        float now = gate.CanMove ? MathF.Sin((float)(Time.Now / Seconds % 1) * MathF.Tau) : 0;
        if (gate is HN2_GateClickBehaviour) Object.Angle = now * Swings;
        else Object.Nudge = (gate is HN2_GateDragBehaviour ? -Vector2.UnitX : Vector2.UnitY) * (MathF.Max(0, now) * Tugs);
    }
}
