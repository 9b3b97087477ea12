namespace Kelmo.Games.OFilhoProdigo;

/// <summary>A whirlwind that goes round in a ring; in its middle and outside it is calm.</summary>
public sealed class FP2_HurricaneBehavior(LevelClock clock, Vector2 middle) : Component, IDanger
{
    public const float Radius = 0.6f, Ring = 2.2f;

    /// <summary>Places and degrees a second; together they make the ring.</summary>
    const float moveSpeed = 2.5f, rotateSpeed = moveSpeed / Ring * 180 / MathF.PI;

    public Vector2 At(float later)
    {
        var (up, aside) = MathF.SinCos((180 + rotateSpeed * (clock.Seconds + later)) * MathF.PI / 180);
        return middle + new Vector2(aside, up) * Ring;
    }

    public bool Hurts(Vector2 place, float later) => Vector2.Distance(At(later), place) < Radius + FP2_PlayerBehavior.Radius + IDanger.Close;

    protected override void OnFrame() => Object.Position = At(0);
}
