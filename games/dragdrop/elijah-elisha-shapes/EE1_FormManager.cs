namespace Kelmo.Games.EliasEliseu1;

/// <summary>
/// A shape floats over the river until a finger takes it. Let go beside the road it stays there; let go on a wrong outline, it
/// floats back, so that it covers nothing.
/// </summary>
/// <param name="share">Where it floats, from 0, on the left, to 1.</param>
public sealed class EE1_FormManager(DragPiece piece, float share) : Component
{
    const float ShakeSeconds = 0.4f, BackSeconds = 1.5f;

    /// <summary>Over the river: its left end, how wide it is, and how high shapes float. No two are equally high, and no two rock in time.</summary>
    const float Left = -190, Wide = 590, High = 172, Uneven = 34;

    Vector2 from;
    float back = 1;
    bool isOut;

    /// <summary>Where it floats, or would float.</summary>
    Vector2 OriginalPosition
    {
        get
        {
            float now = (float)Time.Now;
            Vector2 rocks = new(9 * MathF.Sin(0.9f * now + 7 * share), 11 * MathF.Sin(1.4f * now + 11 * share));
            return new Vector2(Left + Wide * share, High + Uneven * MathF.Sin(29 * share)) + rocks;
        }
    }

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
