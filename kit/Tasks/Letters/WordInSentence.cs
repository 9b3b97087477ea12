namespace Kelmo.Games.Generics;

/// <summary>A sentence with the word to spell between stars, as data files have it: "I help my *friend*."</summary>
public readonly record struct WordInSentence(string Marked)
{
    string[] Parts => Marked.Split('*') is { Length: 3 } parts ? parts : throw new FormatException($"One word stands between stars, not as in \"{Marked}\"");

    public string Word => Parts[1];

    /// <summary>To be said.</summary>
    public string Whole => string.Concat(Parts);

    /// <summary>To be read: the word is still to be found.</summary>
    public string WithGap => $"{Parts[0]}____{Parts[2]}";
}
