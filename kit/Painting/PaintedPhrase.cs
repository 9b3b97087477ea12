namespace Painting;

/// <summary>A phrase in one line, whose letters are coloured one by one: their outline, and the letters within.</summary>
public sealed class PaintedPhrase : SceneObject
{
    readonly TextBlock outline;

    /// <param name="width">As large as fits into this, but not larger than the size.</param>
    public PaintedPhrase(string phrase, float width, float size) : base("Phrase")
    {
        TextStyle style = Ui.Title(size);
        style = Ui.Title(size * MathF.Min(1, width / WidthOf(phrase, style)));
        float whole = WidthOf(phrase, style), high = style.Size * 1.3f;
        outline = new TextBlock(phrase, style with { Colour = Paintable.White });
        Add(new SceneObject("Outline") { new Label(phrase, style with { Colour = Paintable.White }) });
        for (int i = 0; i < phrase.Length; i++)
        {
            if (char.IsWhiteSpace(phrase[i])) continue;
            string letter = phrase[i].ToString();
            float wide = WidthOf(letter, style), end = WidthOf(phrase[..(i + 1)], style);
            Add(new SceneObject("Letter", at: (end - wide / 2 - whole / 2, 0)) { new PaintedLetter(letter, style, wide, high) });
        }
    }

    public IEnumerable<PaintedLetter> Letters => Children.SelectMany(child => child.Components).OfType<PaintedLetter>();

    /// <summary>As it is coloured by now.</summary>
    public Picture Picture => Pen.Draw(pen =>
    {
        outline.Draw(pen.Canvas, 0, 0);
        foreach (PaintedLetter letter in Letters) pen.At(letter.Object.X, 0, 1, () => letter.Pictures.First().Draw(pen.Canvas));
    });

    static float WidthOf(string text, TextStyle style) => new TextBlock(text, style).Width;
}
