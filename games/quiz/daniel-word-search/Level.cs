using System.Text.RegularExpressions;

namespace Kelmo.Games.DanielCovaDosLeoes2;

/// <summary>A level of levels.json.</summary>
/// <param name="Pictures">One for each word of the sentence, in its order: a drawing of the art kit.</param>
sealed record Level(float Seconds, string[] Pictures, Puzzle Pt, Puzzle En, Puzzle Es)
{
    public Puzzle Now => Picker.Pick(Pt, En, Es);
}

/// <summary>A sentence, and the wall in which its words are hidden.</summary>
/// <param name="Sentence">Each word to be found stands between two stars.</param>
/// <param name="Board">One row of letters after the other.</param>
sealed partial record Puzzle(string Sentence, string[] Board)
{
    static readonly (int X, int Y)[] ways = [(1, 0), (1, 1), (0, 1), (-1, 1), (-1, 0), (-1, -1), (0, -1), (1, -1)];

    public IReadOnlyList<string> Words { get; } = [.. Marked().Matches(Sentence).Select(it => it.Groups[1].Value.ToUpperInvariant())];

    public string Spoken => Sentence.Replace("*", "");

    public int Columns => Board[0].Length;

    /// <summary>The sentence with its words in large letters, each in the colour that the wall's owner gives it.</summary>
    public string Coloured(Func<int, string> colourOf)
    {
        int word = 0;
        return Marked().Replace(Sentence, it => $"<b><color={colourOf(word++)}>{it.Groups[1].Value.ToUpperInvariant()}</color></b>");
    }

    /// <summary>Wherever a word stands: the column and row of each of its letters.</summary>
    public IEnumerable<(int X, int Y)[]> PlacesOf(string word) =>
        from y in Enumerable.Range(0, Board.Length)
        from x in Enumerable.Range(0, Columns)
        from way in ways
        let places = word.Select((_, i) => (X: x + i * way.X, Y: y + i * way.Y)).ToArray()
        where places.Select((at, i) => at.Y >= 0 && at.Y < Board.Length && at.X >= 0 && at.X < Columns && Board[at.Y][at.X] == word[i]).All(fits => fits)
        select places;

    [GeneratedRegex(@"\*(.+?)\*")]
    private static partial Regex Marked();
}
