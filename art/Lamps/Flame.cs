/*
 * Draws a small looping flame from pictures painted once and shared by all flames. Look paints
 * each picture for one pair of bend and lick when the type is first used, and Draw only picks one
 * of them in each frame. The wind chooses the row, the flame's own clock chooses the place in the
 * row. That clock starts from the flame's position and grows in OnFrame, so only the clock and the
 * wind function belong to a single flame.
 */
namespace Art;

/// <summary>A flame that flickers and bends in the wind, 70 high. Its wick is at 0.</summary>
/// <param name="wind">From 0 to 1, asked in every frame; left out, the air is still.</param>
public sealed class Flame(Func<float>? wind = null) : Visual
{
    /// <summary>
    /// Draw finds a picture as bend * Licks + lick, so the table below has to be filled in the same
    /// order. Both counts can change without touching Draw, but more bends also lean further, since
    /// each adds 15 in the table.
    /// </summary>
    const int Licks = 4, Bends = 4;

    /// <summary>
    /// Sixteen pictures in rows of four: i / Licks is a whole-number division and gives the bend 0,
    /// 15, 30 or 45, i % Licks the lick. For example i = 6 is bend 15, lick 2.
    /// </summary>
    static readonly Picture[] looks = [.. Enumerable.Range(0, Licks * Bends).Select(i => Look(i / Licks * 15, i % Licks))];

    /// <summary>
    /// Must not fall below 0: the remainder in Draw would turn negative and point outside the row.
    /// </summary>
    float time;

    public override IEnumerable<Picture> Pictures => looks;

    public override SKRect Bounds => looks[0].Bounds;

    public override void Draw(Painter painter)
    {
        // Adding 0.5 before the cut rounds to the nearest bend, and the sine sways it by at most
        // 0.3. Without wind the sum stays between 0.2 and 0.8, so the flame stands upright; at
        // wind 0.5 it runs from 1.7 to 2.3 and the flame swings between bends 1 and 2.
        int bend = (int)(Math.Clamp(wind?.Invoke() ?? 0, 0, 1) * (Bends - 1) + 0.5f + 0.3f * MathF.Sin(time * 3));
        // The lick changes nine times while the clock grows by 1 and starts over after four.
        painter.Draw(looks[Math.Clamp(bend, 0, Bends - 1) * Licks + (int)(time * 9) % Licks], Object, RestScale);
    }

    /// <summary>No two burn alike.</summary>
    protected override void OnCreated() => time = MathF.Abs(Object.WorldPosition.X) * 0.013f;

    protected override void OnFrame() => time += Time.Delta;

    static Picture Look(float bend, int lick) => Pen.Draw(pen => pen.Piece(() =>
    {
        // Even licks are 66 high, odd ones 73. The tip goes from -6 to 6 to the side over the four
        // licks, and the bend is added to that: lick 3 at bend 45 gives 6 + 67.5 = 73.5.
        float high = 66 + lick % 2 * 7, side = (lick - 1.5f) * 4 + bend * 1.5f;
        // The side counts more the higher a point lies, 0.2, 0.5 and 0.8 of it on the left edge
        // and all of it at the tip, so the flame curves instead of tilting. Up is negative. The
        // foot stays at 2 for every size, which keeps the tongues together at the wick.
        SKPath Tongue(float size) => Shape.Svg($"""
            M0 2C{-26 * size} 2 {-27 * size} {-22 * size} {-14 * size + side * 0.2f * size} {-38 * size}
            C{-4 * size + side * 0.5f * size} {-50 * size} {side * 0.8f * size} {-58 * size} {side * size} {-high * size}
            C{(side * 0.7f + 16) * size} {-50 * size} {27 * size} {-28 * size} {24 * size} {-14 * size}
            C{21 * size} 0 {10 * size} 2 0 2Z
            """);
        // From the largest to the smallest: each tongue covers the middle of the one before, so in
        // another order the inner ones would vanish.
        pen.Fill(Tongue(1), Apricot, 5);
        pen.Mark(Tongue(0.68f), Sun);
        pen.Mark(Tongue(0.36f), Milk);
    }));
}
