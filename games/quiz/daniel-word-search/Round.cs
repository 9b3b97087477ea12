namespace Kelmo.Games.DanielCovaDosLeoes2;

/// <summary>What is seen of a level: its sentence along the upper edge, a card for each of its words, and the wall.</summary>
sealed class Round
{
    const string Wanted = "#FFC93F", Found = "#00C800";

    static readonly TextStyle writing = new(31, Milk, Weight.SemiBold) { Width = 680, Lines = 2 };

    readonly Label words = new("", writing);

    public Round(Level level, DCL_GameManager game)
    {
        Board = new DCL_WordHuntBoard(level.Now, game, at: (270, -14));
        int count = level.Pictures.Length, columns = count > 3 ? 2 : 1;       // few cards are larger
        float size = columns == 2 ? 1 : count == 3 ? 1.15f : 1.35f;
        Cards = [.. level.Now.Words.Select((word, i) => new WordCard(word, Pictures.Of(level.Pictures[i]), at: (-370 + (i % columns - (columns - 1) / 2f) * 252, 240 - (i / columns + 0.5f) * 92 * size), size))];
        var voice = new SpokenText(level.Now.Spoken) { Delay = 0.8f };
        Sentence = new SceneObject("Sentence", active: false)
        {
            voice,
            new SceneObject("Say again", at: Place.TopLeft(158, 58)) { voice.Button(40) },
            new SceneObject("Words", at: Place.Top(56, -74)) { words },
            Cards,
        };
        Write();
    }

    public DCL_WordHuntBoard Board { get; }

    public IReadOnlyList<WordCard> Cards { get; }

    /// <summary>Goes into the canvas; the wall lies in the scene.</summary>
    public SceneObject Sentence { get; }

    public void Show(bool isSeen) => Sentence.Active = Board.Active = isSeen;

    public void Find(int word)
    {
        Cards[word].Tick();
        Write();
    }

    void Write() => words.Text = Ui.InEvenLines(Board.Puzzle.Coloured(word => Board.alreadyFindWordsList[word] ? Found : Wanted), writing);
}
