namespace Kelmo.Games.ACuraDoCegoBartimeu2;

/// <summary>
/// The chart below the question: which dots are which letter. It has only the letters that lie on the mat, and lies there quietly
/// until a finger touches a tablet: then the same letter lights up here. Letters that were found go on shining.
/// </summary>
sealed class CCB2_BrailleController : SceneObject
{
    const float Cell = 86, Edge = 10, Width = 1236, Largest = 1.3f;

    readonly SceneObject found = new("Found"), touched = new("Touched", active: false) { new Image(Pictures.Lit('A')), new PopIn(seconds: 0.15f) };

    readonly Image plate = new();

    string letters = "";
    char? shown;

    public CCB2_BrailleController() : base("Chart", Place.Top(106))
    {
        Add(plate);
        Add(found);
        Add(touched);
    }

    float Zoom => MathF.Min(Largest, (Width - 2 * Edge) / (letters.Length * Cell));

    /// <summary>Those of the next word, in the order of the alphabet.</summary>
    public void Show(IEnumerable<char> next)
    {
        foreach (SceneObject old in found.Children.ToArray()) old.Destroy();
        letters = string.Concat(next.Distinct().Order());
        plate.Picture = Draw(letters, Zoom);
        touched.Scale = new Vector2(Zoom * 1.25f);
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
        if (found.Child($"{letter}") is null && PlaceOf(letter) is Vector2 place) found.Add(new Prop(Pictures.Lit(letter), at: place, scale: Zoom, name: $"{letter}") { new PopIn() });
    }

    /// <summary>One letter with its dots, around 0. Lit, its dots are on a tablet like those of the mat.</summary>
    public static void DrawLetter(Pen pen, char letter, bool spanish, bool isLit = false)
    {
        pen.Mark(Shape.Box(-41, -39, 82, 78, 12), isLit ? Sun : Mix(Sky, Milk, 0.45f));
        pen.Line = 2.6f;
        if (isLit) pen.Fill(Shape.Box(-36, -34, 40, 68, 10), Pictures.Earth, 3);
        Braille.Draw(pen, letter, -16, 0, 20, isLit ? Milk : Denim, spanish);
        new TextBlock($"{letter}", new TextStyle(34, Cocoa, Weight.Bold)).Draw(pen.Canvas, 23, 0);
    }

    /// <summary>Where a letter stands, from the middle of the chart's upper edge.</summary>
    Vector2? PlaceOf(char letter) => letters.Contains(letter) ? new(PlaceOf(letters, letters.IndexOf(letter)) * Zoom, -Edge - Cell / 2 * Zoom) : null;

    static float PlaceOf(string letters, int i) => (i - (letters.Length - 1) / 2f) * Cell;

    static Picture Draw(string letters, float size)
    {
        bool spanish = Pictures.IsSpanish;                            // who paints beside the game knows no language
        return Pen.Draw(pen =>
        {
            float wide = letters.Length * Cell * size + 2 * Edge;
            pen.Line = 5;
            pen.Fill(Shape.Box(-wide / 2, 0, wide, Cell * size + 2 * Edge, 22), Milk, 5);
            foreach (var (i, letter) in letters.Index()) pen.At(PlaceOf(letters, i) * size, Edge + Cell / 2 * size, size, () => DrawLetter(pen, letter, spanish));
        });
    }
}
