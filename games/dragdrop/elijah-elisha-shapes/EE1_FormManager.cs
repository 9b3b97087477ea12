namespace Kelmo.Games.EliasEliseu1;

/// <summary>
/// A shape floats over the river until a finger takes it. Let go beside the road it stays there; let go on a wrong outline, it
/// floats back, so that it covers nothing.
/// </summary>
/// <param name="share">Where it floats, from 0, on the left, to 1.</param>
public sealed class EE1_FormManager(DragPiece piece, float share) : Component
{
    const float ShakeSeconds = 0.4f, BackSeconds = 1.5f;

    Vector2 from;
    float back = 1;
    bool isOut;

    /// <summary>Where it floats, or would float.</summary>
    Vector2 OriginalPosition => new(-190 + 590 * share + 9 * MathF.Sin((float)Time.Now * 0.9f + share * 7), 172 + 34 * MathF.Sin(share * 29) + 11 * MathF.Sin((float)Time.Now * 1.4f + share * 11));

    public void ReturnToOriginalPosition() => Object.Later(ShakeSeconds, () =>
    {
        if (piece.IsHeld) return;
        (from, back, isOut) = (Object.Position, 0, false);
    });

    protected override void OnCreated() => Object.Position = OriginalPosition;

    protected override void OnFrame()
    {
        if (piece.IsHeld) isOut = true;
        if (isOut) return;
        back = MathF.Min(1, back + Time.Delta / BackSeconds);
        Object.Position = back < 1 ? Vector2.Lerp(from, OriginalPosition, Ease.InOutQuad(back)) : OriginalPosition;
    }
}
