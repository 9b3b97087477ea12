using System.Globalization;

namespace Kelmo.Games.RessurreicaoDeJesus;

/// <summary>Words that are built letter by letter, in the child's language.</summary>
public sealed class Quote(string words)
{
    public string Words => words;

    /// <summary>One for each box, in the order of reading.</summary>
    public IReadOnlyList<string> Letters { get; } = [.. words.Where(char.IsLetter).Select(Capital)];

    /// <summary>How many words have begun before each letter.</summary>
    public IReadOnlyList<int> Gaps { get; } =
    [
        .. words.Select((sign, i) => (sign, Gaps: words[..i].Count(char.IsWhiteSpace))).Where(it => char.IsLetter(it.sign)).Select(it => it.Gaps),
    ];

    /// <summary>Both, in the order in which they are built.</summary>
    public static Quote[] All => [.. Texts.Story("quote").Select(text => new Quote(text.Now))];

    /// <summary>The letter without its accent.</summary>
    public static string Plain(string letter) =>
        "ÁÂÃÀÉÊÍÓÔÕÚÜÇÑ".IndexOf(letter, StringComparison.Ordinal) is >= 0 and int place ? "AAAAEEIOOOUUCN"[place..(place + 1)] : letter;

    static string Capital(char letter) => char.ToUpper(letter, CultureInfo.InvariantCulture).ToString();
}
