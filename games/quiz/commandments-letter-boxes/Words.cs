namespace Kelmo.Games.DoisFundamentos2;

/// <summary>The words of a week, in words.json, and the land where they are set into stone.</summary>
sealed record Words(string Land, Word[] All)
{
    public static Words Now => GameFiles.Here.Json<Words>("words.json");
}

/// <summary>What a picture says. The word to spell stands between stars: "I help my *friend*."</summary>
sealed record Word(string Picture, Term Says)
{
    string[] Parts => Says.Now.Split('*');

    public string ToSpell => Parts[1];

    public string Spoken => string.Concat(Parts);

    /// <summary>For who can read, or has no sound: the sentence without its word.</summary>
    public string WithGap => $"{Parts[0]}____{Parts[2]}";
}
