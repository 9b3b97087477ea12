namespace Kelmo.Games.Generics;

/// <summary>Lays cards in rows around a middle, all with the same gap and as large as the room allows.</summary>
public static class CardRows
{
    /// <param name="rows">How many lie in each row, the upper one first.</param>
    /// <param name="card">The size of one card as it is drawn, with the gap to the next.</param>
    public static (Vector2[] Places, float Size) Lay(IReadOnlyList<int> rows, Vector2 card, Vector2 room)
    {
        float size = MathF.Min(room.X / (rows.Max() * card.X), room.Y / (rows.Count * card.Y));
        Vector2 step = new Vector2(card.X, -card.Y) * size;
        IEnumerable<Vector2> places = rows.SelectMany((count, row) =>
            Enumerable.Range(0, count).Select(column => new Vector2(column - (count - 1) / 2f, row - (rows.Count - 1) / 2f) * step));
        return ([.. places], size);
    }

    /// <summary>In as many rows as make the cards largest.</summary>
    /// <param name="most">No card becomes larger than this.</param>
    public static (Vector2[] Places, float Size) Lay(int count, Vector2 card, Vector2 room, float most = 1)
    {
        int[] rows = Enumerable.Range(1, count).Select(number => Split(count, number)).MaxBy(split => Lay(split, card, room).Size)!;
        (Vector2[] places, float size) = Lay(rows, card, room);
        if (size > most) (places, size) = Lay(rows, card, room * (most / size));
        return (places, size);
    }

    /// <summary>Into rows that differ by one card at most, the fuller ones above.</summary>
    static int[] Split(int count, int rows) => [.. Enumerable.Range(0, rows).Select(row => (count + rows - 1 - row) / rows)];
}
