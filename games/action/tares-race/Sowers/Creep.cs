namespace Kelmo.Games.ParabolaJoioTrigo;

/// <summary>
/// How a sower goes: he sets out slowly, dashes, and stops softly. At the rate of 0.1 he needs 1.2 s for 2 units, 1.75 s for
/// 4 and 2.5 s for 8, on slow machines too.
/// </summary>
static class Creep
{
    /// <summary>Of the screen, in one unit of the field.</summary>
    public const float Unit = 72;

    const float Step = 1 / 60f, Nearly = 0.001f;

    /// <param name="percent">How far he is, from 0 to 1. In each step he goes this part of what is left.</param>
    /// <returns>True when he is there.</returns>
    public static bool Towards(SceneObject who, Vector2 goal, ref float percent, float rate)
    {
        for (float left = Time.Delta; left > 0 && percent < 1; left -= Step)
        {
            float step = MathF.Min(left, Step);
            Vector2 way = goal - who.Position;
            percent = MathF.Min(1, percent + step * rate / MathF.Max(way.Length() / Unit, Nearly));
            who.Position += way * (1 - MathF.Pow(1 - percent, step / Step));
        }
        return percent >= 1;
    }
}
