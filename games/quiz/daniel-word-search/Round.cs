namespace Kelmo.Games.DanielCovaDosLeoes2;

/// <summary>What is seen of a level: its sentence along the upper edge, a card for each of its words, and the wall.</summary>
sealed class Round
{
    const string Wanted = "#FFC93F", Found = "#00C800";

    static readonly TextStyle writing = new(31, Milk, Weight.SemiBold) { Width = 650, Lines = 2 };

    readonly SceneObject wall;
    readonly Label words = new("", writing);

    /// <param name="wall">Behind the letters, as it looks at this hour; other rounds may have the same.</param>
    public Round(Level level, DCL_GameManager game, SceneObject wall)
    {
        this.wall = wall;
        Board = new DCL_WordHuntBoard(level.Now, game, at: (270, -14));
        int count = level.Pictures.Length, columns = count == 2 || count == 4 ? 2 : 3;
        float size = count == 2 ? 1.4f : 1;                                   // few cards are larger
        Cards = [.. level.Now.Words.Select((word, i) => new WordCard(word, Pictures.Of(level.Pictures[i]), at: (-372 + (i % columns - (columns - 1) / 2f) * 170 * size, 244 - (i / columns + 0.5f) * 154 * size), size))];
        var voice = new SpokenText(level.Now.Spoken) { Delay = 0.8f };
        Sentence = new SceneObject("Sentence", active: false)
        {
            voice,
            new SceneObject("Say again", at: Place.TopLeft(158, 58)) { voice.Button(40) },
            new Prop(Pictures.Shade, at: Place.Top(56, -74)),
            new SceneObject("Words", at: Place.Top(56, -74)) { words },
            Cards,
        };
        Write();
    }

    public DCL_WordHuntBoard Board { get; }

    public IReadOnlyList<WordCard> Cards { get; }

    /// <summary>Goes into the canvas; the wall lies in the scene.</summary>
    public SceneObject Sentence { get; }

    public void Show(bool isSeen) => Sentence.Active = Board.Active = wall.Active = isSeen;

    public void Find(int word)
    {
        Cards[word].Tick();
        Write();
    }

    void Write() => words.Text = Ui.InEvenLines(Board.Puzzle.Coloured(word => Board.alreadyFindWordsList[word] ? Found : Wanted), writing);
}
