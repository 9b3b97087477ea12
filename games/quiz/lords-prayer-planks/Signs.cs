using Kelmo.Films;

namespace Kelmo.Games.JesusEnsinaOrar2;

/// <summary>The small picture that stands for a word of the prayer, on its plank and in its gap.</summary>
static class Signs
{
    const string Face = " Face";

    public static readonly IReadOnlyDictionary<string, Picture> All = new GameFiles("lords-prayer-planks").Lines("signs.txt")
        .Where(line => !line.StartsWith('#') && line.Contains(':'))
        .Select(line => line.Split(':', StringSplitOptions.TrimEntries))
        .SelectMany(parts => parts[1].Split(' ').Distinct().Select(word => (word, Sign: Draw(parts[0]))))
        .ToDictionary(it => it.word, it => it.Sign);

    public static Picture? Of(string word) => All.GetValueOrDefault(word);

    static Picture Draw(string name) => Ui.Centred(name.EndsWith(Face) ? Head(name[..^Face.Length]) : Wardrobe.Picture(name), size: 100);

    static Picture Head(string who) => Wardrobe.Head(who) ?? ((Animal)Wardrobe.Somebody(who)).Head;
}

/// <summary>Changes the sign of a plank. It holds all of them, so that they are painted before the game begins.</summary>
sealed class ChangingSign(Image shown) : Component
{
    readonly IReadOnlyDictionary<string, Picture> signs = Signs.All;

    public void Show(string word) => shown.Picture = signs[word];
}
