using System.Text.RegularExpressions;

namespace Sound;

/// <summary>
/// What the free speech program says wrongly, in its own signs for sounds. It takes them between double brackets, which no text
/// of a game can bring along: <see cref="Narrator"/> takes brackets out first.
/// </summary>
public static partial class Pronunciation
{
    static readonly Dictionary<string, string> names = new()
    {
        ["Ananias"] = ",an@n'aI@s", ["Arimathea"] = ",arIm@T'i:@", ["Bartimaeus"] = "b,A@tIm'i:@s", ["Cana"] = "k'eIn@",
        ["Capernaum"] = "k@p'3:ni@m", ["Damaris"] = "d'am@rIs", ["Elisha"] = "Il'aIS@", ["Esau"] = "'i:sO:",
        ["Job"] = "dZ'oUb", ["Levite"] = "l'i:vaIt", ["Magdalene"] = "m'agd@l,i:n", ["Naaman"] = "n'eI@m@n",
        ["Pilate"] = "p'aIl@t", ["Rahab"] = "r'eIhab", ["Silas"] = "s'aIl@s", ["Zacchaeus"] = "zak'i:@s",
    };

    static readonly Regex name = new($@"\b({string.Join('|', names.Keys)})(['’]?s)?\b");

    /// <summary>The text as the program should get it.</summary>
    public static string Of(string text, Tongue tongue)
    {
        // A space before the brackets, or a "¡" that stands there swallows them.
        text = Noise().Replace(text, found => $" [[{SoundOf(char.ToLowerInvariant(found.Value[0]))}]]");
        return tongue != Tongue.English ? text : name.Replace(text, found => $"[[{names[found.Groups[1].Value]}{(found.Groups[2].Success ? EndingAfter(found.Groups[1].Value[^1]) : "")}]]");
    }

    /// <summary>Words without a vowel are spelled, letter by letter.</summary>
    [GeneratedRegex(@"\b(sh{2,}|hm{2,}|m{3,}|ps{1,}t)\b", RegexOptions.IgnoreCase)] private static partial Regex Noise();

    static string SoundOf(char first) => first switch { 's' => "SSSS", 'p' => "pssst", _ => "mmmmmm" };

    static string EndingAfter(char last) => last switch { 's' => "I2z", 'e' => "s", _ => "z" };
}
