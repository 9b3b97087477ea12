namespace Kelmo.Games.DanielCovaDosLeoes2;

/// <summary>The letters of a level in the wall. It knows which of its words were found.</summary>
sealed class DCL_WordHuntBoard : SceneObject
{
    /// <summary>From one letter's middle to the next one's, where the wall has few of them.</summary>
    public const float LargestCell = 100;

    /// <summary>For all letters.</summary>
    const float Width = 720, Height = 506;

    /// <summary>Around the letters, for a finger that begins beside them.</summary>
    const float Edge = 40;

    /// <summary>From the finger to a letter's middle, in cells: a slip beside the line touches no other letter.</summary>
    const float Reach = 1 / 3f;

    readonly DCL_GameManager myGameManager;
    readonly List<SceneObject> open;

    public DCL_WordHuntBoard(Puzzle puzzle, DCL_GameManager game, Place at) : base("Board", at, active: false)
    {
        (Puzzle, myGameManager) = (puzzle, game);
        int columns = puzzle.Columns, rows = puzzle.Board.Length;
        float cell = MathF.Min(LargestCell, MathF.Min(Width / columns, Height / rows));
        Vector2 PlaceOf(int x, int y) => new Vector2(x - (columns - 1) / 2f, (rows - 1) / 2f - y) * cell;

        Letter[][] wall = [.. puzzle.Board.Select((row, y) => row.Select((sign, x) => new Letter(sign, PlaceOf(x, y), cell / LargestCell)).ToArray())];
        open = [.. wall.SelectMany(row => row)];
        Words = [.. puzzle.Words.Select((word, i) => new DCL_AnswerComponent(this, i, [.. puzzle.PlacesOf(word).First().Select(it => wall[it.Y][it.X])]))];
        alreadyFindWordsList = new bool[Words.Count];

        Add(new Image(Pictures.Slab(columns * cell, rows * cell)));
        Add(new TapArea(columns * cell + 2 * Edge, rows * cell + 2 * Edge));
        foreach (DCL_AnswerComponent word in Words)
        {
            foreach (Letter letter in word.Letters) letter.Word = word;
            Add(new SceneObject("Word") { word });
        }
        Add(open);
        Add(new DCL_DrawLine(open, cell * Reach, () => game.IsPlaying));
    }

    public Puzzle Puzzle { get; }

    public IReadOnlyList<DCL_AnswerComponent> Words { get; }

    public bool[] alreadyFindWordsList { get; }

    public int numberOfWordsFound { get; private set; }

    /// <summary>The first word that is still hidden.</summary>
    public DCL_AnswerComponent? Next => Words.FirstOrDefault(word => !alreadyFindWordsList[word.ID]);

    /// <summary>Its letters can't be touched any more, so it counts once.</summary>
    public void Take(DCL_AnswerComponent word)
    {
        open.RemoveAll(word.Letters.Contains);
        numberOfWordsFound++;
        alreadyFindWordsList[word.ID] = true;
        myGameManager.FoundWord(word);
    }

    public bool HasFoundAllWords => alreadyFindWordsList.All(found => found);
}
