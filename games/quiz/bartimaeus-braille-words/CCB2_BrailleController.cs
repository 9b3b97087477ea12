namespace Kelmo.Games.ACuraDoCegoBartimeu2;

/// <summary>
/// The chart below the question: which dots are which letter, in the child's language. It lies there quietly until a finger
/// touches a tablet: then the same letter lights up here. Letters that were found go on shining.
/// </summary>
sealed class CCB2_BrailleController : SceneObject
{
    const float Row = 82, Edge = 10, Width = 1236;

    public static readonly SKColor Slate = Mix(Night, Cocoa, 0.45f);

    /// <summary>Of the letters with accents only those that a word has: the others would make all dots small.</summary>
    static readonly Term rows = new("ABCDEFGHIJKLMN OÓPQRSTUVWXYZ", "ABCDEFGHIJKLM NOPQRSTUVWXYZ", "ABCDEFGHIJKLMN ÑOÓPQRSTUVWXYZ");

    static readonly Picture BR = Draw(rows.Pt), US = Draw(rows.En), ES = Draw(rows.Es, spanish: true);

    readonly SceneObject found = new("Found"), touched = new("Touched", scale: 1.5f, active: false) { new Image(Pictures.Lit('A')), new PopIn(seconds: 0.15f) };

    char? shown;

    public CCB2_BrailleController() : base("Chart", Place.Top(106))
    {
        Add(new Image(LocalizationSprite2021.GetCorrectSpriteLocalized(BR, US, ES)!));
        Add(found);
        Add(touched);
    }

    /// <summary>The letter that lies under a finger; none when it is lifted.</summary>
    public void Touch(char? letter)
    {
        if (letter == shown) return;
        shown = letter;
        touched.Active = false;
        if (letter is not char lit || PlaceOf(lit) is not Vector2 place) return;
        touched.Get<Image>().Picture = Pictures.Lit(lit);
        touched.Position = place;
        touched.Active = true;
    }

    /// <summary>It was brought to its place: from now on it shines.</summary>
    public void Keep(char letter)
    {
        if (found.Child($"{letter}") is null && PlaceOf(letter) is Vector2 place) found.Add(new Prop(Pictures.Lit(letter), at: place, name: $"{letter}") { new PopIn() });
    }

    /// <summary>One letter with its dots, around 0. Lit, its dots are on a tablet like those of the mat.</summary>
    public static void DrawLetter(Pen pen, char letter, bool spanish = false, bool isLit = false)
    {
        pen.Mark(Shape.Box(-41, -39, 82, 78, 12), isLit ? Sun : Mix(Slate, Lilac, 0.22f));
        pen.Line = 2.6f;
        if (isLit) pen.Fill(Shape.Box(-36, -34, 40, 68, 10), Pictures.Earth, 3);
        Braille.Draw(pen, letter, -16, 0, 20, isLit ? Milk : Mix(Apricot, Linen, 0.4f), spanish);
        new TextBlock($"{letter}", new TextStyle(34, isLit ? Cocoa : Linen, Weight.Bold)).Draw(pen.Canvas, 23, 0);
    }

    /// <summary>Where a letter stands, from the middle of the chart's upper edge.</summary>
    static Vector2? PlaceOf(char letter)
    {
        string[] lines = rows.Now.Split(' ');
        int y = Array.FindIndex(lines, line => line.Contains(letter));
        return y < 0 ? null : PlaceOf(lines, lines[y].IndexOf(letter), y);
    }

    static Vector2 PlaceOf(string[] lines, int x, int y) =>
        new((x - (lines[y].Length - 1) / 2f) * (Width - 2 * Edge) / lines.Max(line => line.Length), -Edge - (y + 0.5f) * Row);

    static Picture Draw(string letters, bool spanish = false) => Pen.Draw(pen =>
    {
        string[] lines = letters.Split(' ');
        pen.Line = 5;
        pen.Fill(Shape.Box(-Width / 2, 0, Width, lines.Length * Row + 2 * Edge, 22), Slate, 5);
        foreach (var (y, line) in lines.Index())
            foreach (var (x, letter) in line.Index())
            {
                Vector2 place = PlaceOf(lines, x, y);
                pen.At(place.X, -place.Y, 1, () => DrawLetter(pen, letter, spanish));
            }
    });
}
