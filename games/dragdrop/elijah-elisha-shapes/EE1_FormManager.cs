namespace Kelmo.Games.EliasEliseu1;

/// <summary>
/// A shape circles in the whirlwind until a finger takes it. Let go beside the road it stays there; let go on a wrong outline,
/// the wind takes it back, so that it covers nothing.
/// </summary>
/// <param name="share">Where on its way round it begins, from 0 to 1.</param>
public sealed class EE1_FormManager(DragPiece piece, float share) : Component
{
    const float RoundSeconds = 44, ShakeSeconds = 0.4f, BackSeconds = 1.5f;

    static readonly Spline round = new([.. Enumerable.Range(0, 12).Select(i => new Vector2(130 + 350 * MathF.Cos(i * MathF.Tau / 12), 105 + 88 * MathF.Sin(i * MathF.Tau / 12)))], closed: true);

    Vector2 from;
    float back = 1;
    bool isOut;

    /// <summary>Where the wind has it, or would have it.</summary>
    Vector2 OriginalPosition => round.At(share);

    public void ReturnToOriginalPosition() => Object.Later(ShakeSeconds, () =>
    {
        if (piece.IsHeld) return;
        (from, back, isOut) = (Object.Position, 0, false);
    });

    protected override void OnCreated() => Object.Position = OriginalPosition;

    protected override void OnFrame()
    {
        share = (share + Time.Delta / RoundSeconds) % 1;
        if (piece.IsHeld) isOut = true;
        if (isOut) return;
        back = MathF.Min(1, back + Time.Delta / BackSeconds);
        Object.Position = back < 1 ? Vector2.Lerp(from, OriginalPosition, Ease.InOutQuad(back)) : OriginalPosition;
    }
}
