namespace Kelmo.Games.DoisFundamentos2;

/// <summary>The words of a week, in words.json, the land where they are set into stone, and who leads there.</summary>
sealed record Words(string Land, string Guide, Word[] All)
{
    public static Words Now => GameFiles.Here.Json<Words>("words.json");
}

/// <summary>What a picture says.</summary>
sealed record Word(string Picture, Term Says)
{
    public WordInSentence Sentence => new(Says.Now);

    public string ToSpell => Sentence.Word;
}
