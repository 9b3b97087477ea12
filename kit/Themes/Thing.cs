using Kelmo.Films;

namespace Kelmo;

/// <summary>A person, an animal, a thing or a place of a story, with its word and a sentence to say.</summary>
public sealed record Thing(string Drawn, Term Word, Term Sentence)
{
    public Picture Picture { get; } = Wardrobe.Picture(Drawn);

    internal static List<Thing> Read(IEnumerable<string> lines, Action<ThemeFault> tell) => ThemeText.Read(lines, block =>
    {
        if (block is not [var drawn, var word, var sentence]) throw block[0].Fault("a thing has three lines: drawing, word, sentence");
        return Wardrobe.Draws(drawn.Text) ? new Thing(drawn.Text, word.Words(), sentence.Words()) : throw drawn.Fault("there is no such drawing");
    }, tell);
}
