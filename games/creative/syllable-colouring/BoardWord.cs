using Kelmo.Films;

namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>A word of a board: what it names, and its syllables.</summary>
sealed record BoardWord(string Drawing, IReadOnlyList<string> Syllables)
{
    const string Nobody = "Grumo";

    static readonly string[] classes = ["monossilaba", "dissilaba", "trissilaba", "polissilaba"];

    /// <summary>Grumo has made it up, and no colour suits it.</summary>
    public bool IsNonsense => Drawing == Nobody;

    public string Whole => string.Concat(Syllables);

    public string SyllableClass => IsNonsense ? "inventada" : classes[Math.Min(Syllables.Count, classes.Length) - 1];

    public Picture Picture => (Wardrobe.Knows(Drawing) ? Wardrobe.Role(Drawing, 0) : null) switch
    {
        Figure person => person.Portrait(),
        Animal animal when Syllables.Count < 3 => animal.Head,          // a long word has room for all of it
        _ => Wardrobe.Picture(Drawing),
    };

    /// <summary>The boards of the language that is spoken now; an empty line parts them.</summary>
    public static BoardWord[][] ReadBoards(string[] lines)
    {
        var boards = new List<List<BoardWord>>();
        bool isNew = true;
        foreach (string line in lines.Where(line => !line.StartsWith('#')))
        {
            if (Term.Read(line) is Term word)
            {
                if (isNew) boards.Add([]);
                boards[^1].Add(Read(word.Now));
            }
            isNew = line.Trim() == "";
        }
        return [.. boards.Select(board => board.ToArray())];
    }

    /// <summary>"HoneyPot hon-ey"</summary>
    public static BoardWord Read(string text) => text.Split(' ') is [var drawing, var syllables]
        ? new BoardWord(drawing, syllables.Split('-'))
        : throw new FormatException($"\"{text}\" isn't a picture and its syllables");
}
