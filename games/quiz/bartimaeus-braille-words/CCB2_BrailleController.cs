namespace Kelmo.Games.ACuraDoCegoBartimeu2;

/// <summary>
/// The chart below the question: which dots are which letter. It has the whole alphabet, in which the letters that lie on the mat
/// stand out. When a finger touches a tablet, the same letter lights up here. Letters that were found go on shining.
/// </summary>
sealed class CCB2_BrailleController : SceneObject
{
    const float AllWide = 1222, High = 75, Edge = 9, LetterWide = 86;

    const int Rows = 2;

    static readonly Term alphabet = new("ABCDEFGHIJKLMNOPQRSTUVWXYZ", "ABCDEFGHIJKLMNOPQRSTUVWXYZ", "ABCDEFGHIJKLMNÑOPQRSTUVWXYZ");

    readonly SceneObject found = new("Found"), touched = new("Touched", active: false, scale: 1.35f) { new Image(Pictures.Lit('A')), new PopIn(seconds: 0.15f) };

    readonly Image plate = new();

    string letters = "";
    char? shown;

    public CCB2_BrailleController() : base("Chart", Place.Top(104))
    {
        Add(plate);
        Add(found);
        Add(touched);
    }

    /// <summary>Letters with accents come last, and only when a word needs them.</summary>
    /// <param name="onMat">Those of the next word.</param>
    public void Show(IEnumerable<char> onMat)
    {
        foreach (SceneObject old in found.Children.ToArray()) old.Destroy();
        string needed = string.Concat(onMat.Distinct());
        letters = alphabet.Now + string.Concat(needed.Except(alphabet.Now));
        plate.Picture = Draw(letters, needed);
    }

    /// <summary>The letter that lies under a finger; none when it is lifted.</summary>
    public void Touch(char? letter)
    {
        if (letter == shown) return;
        shown = letter;
        touched.Active = false;
        if (letter is not char lit || !letters.Contains(lit)) return;
        touched.Get<Image>().Picture = Pictures.Lit(lit);
        touched.Position = PlaceOf(letters, lit);
        touched.Active = true;
    }

    /// <summary>Where a hand can point at it.</summary>
    public Vector2 MiddleOf(char letter) => ToWorld(PlaceOf(letters, letter));

    /// <summary>It was brought to its place: from now on it shines.</summary>
    public void Keep(char letter)
    {
        if (found.Child($"{letter}") is not null) return;
        found.Add(new Prop(Pictures.Lit(letter), at: PlaceOf(letters, letter), SizeOf(letters), name: $"{letter}") { new PopIn() });
    }

    /// <summary>One letter with its dots, around 0. Lit, its dots are on a tablet like those of the mat.</summary>
    public static void DrawLetter(Pen pen, char letter, bool spanish, bool isLit = false)
    {
        pen.Mark(Shape.Box(-41, -31, 82, 62, 12), isLit ? Sun : Mix(Sky, Milk, 0.3f));
        pen.Line = 2.6f;
        if (isLit) pen.Fill(Shape.Box(-38, -30, 42, 60, 9), Pictures.Earth, 3);
        Braille.Draw(pen, letter, -17, 0, 20, isLit ? Milk : Denim, spanish);
        new TextBlock($"{letter}", new TextStyle(34, Cocoa, Weight.Bold)).Draw(pen.Canvas, 23, 0);
    }

    static int PerRow(string letters) => (letters.Length + Rows - 1) / Rows;

    /// <summary>With Ñ and accents there are more in a row.</summary>
    static float SizeOf(string letters) => AllWide / PerRow(letters) / LetterWide;

    /// <summary>Where a letter stands, from the middle of the chart's upper edge.</summary>
    static Vector2 PlaceOf(string letters, char letter)
    {
        int perRow = PerRow(letters), at = letters.IndexOf(letter), row = at / perRow;
        int inRow = row == 0 ? perRow : letters.Length - perRow;
        return new((at % perRow - (inRow - 1) / 2f) * AllWide / perRow, -Edge - (row + 0.5f) * High);
    }

    static Picture Draw(string letters, string needed)
    {
        bool spanish = Pictures.IsSpanish;                            // who paints beside the game knows no language
        return Pen.Draw(pen =>
        {
            const float wide = AllWide + 2 * Edge;
            pen.Line = 5;
            pen.Fill(Shape.Box(-wide / 2, 0, wide, Rows * High + 2 * Edge, 22), Milk, 5);
            foreach (char letter in letters)
            {
                Vector2 at = PlaceOf(letters, letter);
                pen.At(at.X, -at.Y, SizeOf(letters), () =>
                {
                    DrawLetter(pen, letter, spanish);
                    if (!needed.Contains(letter)) pen.Mark(Shape.Box(-43, -33, 86, 66, 0), Clear(Milk, 0.74f));
                });
            }
        });
    }
}
