using Kelmo.Films;

namespace Kelmo;

/// <summary>A person, an animal, a thing or a place of a story, with its word and a sentence to say.</summary>
public sealed record Thing(string Drawn, Term Word, Term Sentence)
{
    public Picture Picture { get; } = Wardrobe.Picture(Drawn);

    /// <summary>Its picture alive: people breathe, animals blink. What is only a thing stands still.</summary>
    /// <param name="scale">How large it is shown. The outline of a thing doesn't grow with it.</param>
    public Visual NewView(float scale = 1) =>
        Wardrobe.Knows(Drawn) && Wardrobe.Role(Drawn, 0) is (Figure or Animal) and var role ? Stage.Look(role, [])
        : Wardrobe.Pen(Drawn) is Action<Pen> draw ? new Image(Pen.Draw(Wardrobe.Finer(draw, scale)))
        : new Image(Picture);

    /// <summary>Nothing for animals, things, and several at once.</summary>
    public Figure? Person => Wardrobe.Knows(Drawn) ? Wardrobe.Role(Drawn, 0) as Figure : null;

    public bool IsAnimal => Wardrobe.Knows(Drawn) && Wardrobe.Role(Drawn, 0) is Animal;

    /// <summary>Not yet coloured, on white paper. Of what isn't made of strokes there is only the shape.</summary>
    /// <param name="scale">How large it is shown.</param>
    public Picture LineDrawing(float scale = 1) => Wardrobe.LineDrawing(Drawn, scale);

    internal static List<Thing> Read(IEnumerable<string> lines, Action<ThemeFault> tell) => ThemeText.Read(lines, block =>
    {
        if (block is not [var drawn, var word, var sentence]) throw block[0].Fault("a thing has three lines: drawing, word, sentence");
        return Wardrobe.Draws(drawn.Text) ? new Thing(drawn.Text, word.Words(), sentence.Words()) : throw drawn.Fault("there is no such drawing");
    }, tell);
}
