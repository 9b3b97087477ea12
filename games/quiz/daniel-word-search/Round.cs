namespace Kelmo.Games.DanielCovaDosLeoes2;

/// <summary>What is seen of a level: its sentence along the upper edge, a card for each of its words, and the wall.</summary>
sealed class Round
{
    const string Wanted = "#FFC93F", Found = "#16FF25";

    /// <summary>For all cards, above the lion; and for one, if there are few.</summary>
    const float Room = 343, RoomForMany = 412, Highest = 128;

    /// <summary>More cards than this would get tiny above the large lion: it lies farther off then.</summary>
    const int Few = 3;

    static readonly TextStyle writing = new(31, Milk, Weight.SemiBold) { Width = 650, Lines = 2 };

    readonly SceneObject wall;
    readonly Label words = new("", writing);

    /// <param name="isFirst">Then the voice also says what to do.</param>
    /// <param name="wall">Behind the letters, as it looks at this hour; other rounds may have the same.</param>
    public Round(Level level, DCL_GameManager game, SceneObject wall, bool isFirst)
    {
        this.wall = wall;
        Board = new DCL_WordHuntBoard(level.Now, game, at: (270, -14));
        float high = MathF.Min(Highest, (HasMany ? RoomForMany : Room) / level.Pictures.Length);
        Cards = [.. level.Now.Words.Select((word, i) => new WordCard(word, Pictures.Of(level.Pictures[i]), at: (-372, 246 - (i + 0.5f) * high), high - 4))];
        var voice = new SpokenText(level.Now.Spoken + (isFirst ? " " + Texts.Get("find") : "")) { Delay = 0.8f };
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

    public bool HasMany => Board.Words.Count > Few;

    public IReadOnlyList<WordCard> Cards { get; }

    /// <summary>Goes into the canvas; the wall lies in the scene.</summary>
    public SceneObject Sentence { get; }

    public void Show(bool isSeen) => Sentence.Active = Board.Active = wall.Active = isSeen;

    public void Find(int word)
    {
        Cards[word].Find();
        Write();
    }

    void Write() => words.Text = Ui.InEvenLines(Board.Puzzle.Coloured(word => Board.alreadyFindWordsList[word] ? Found : Wanted), writing);
}
