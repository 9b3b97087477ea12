namespace Kelmo.Games.OBomPastor2;

/// <summary>Where the people of a round stand before the wall, and where the shadows of the shepherds fall: behind them, a little aside.</summary>
/// <param name="people">Thieves too.</param>
sealed class LineUp(int people, int shepherds)
{
    const float Foot = -334, Largest = 1.9f;

    /// <summary>More than so many need a second row, or they would be tiny.</summary>
    const int InOneRow = 4;

    /// <summary>The fewer they are, the larger.</summary>
    public float Size => people <= InOneRow ? MathF.Min(Largest, 7f / people) : 1.76f - 0.05f * people;

    public List<Vector2> Places =>
    [
        .. Row(people, 1150f / people).Select((x, i) => new Vector2(x, people > InOneRow && i % 2 == 1 ? Foot + 40 + 26 * (people - InOneRow) : Foot)),
    ];

    /// <summary>While one looks at them, before the thieves come.</summary>
    public List<Vector2> Alone => [.. Row(shepherds, 1000f / shepherds).Select(x => new Vector2(x - 40, Foot))];

    public Vector2 ShadowOf(Vector2 place) => place + new Vector2(34, 22) * Size;

    static IEnumerable<float> Row(int count, float apart) => Enumerable.Range(0, count).Select(i => (i - (count - 1) / 2f) * MathF.Min(apart, 430));
}
