namespace Kelmo.Games.DeusDesconhecido2;

/// <summary>Deals a painting's pieces, lets two of them change places, and knows which lie wrong.</summary>
public sealed class DD2_LevelController : Component
{
    const float Larger = 1.1f, ChoosingSeconds = 0.3f, FlipSeconds = 0.2f;

    /// <summary>One for each painting.</summary>
    public required IReadOnlyList<TileBoard> levels;

    /// <summary>Lies around the piece that waits for its partner.</summary>
    public required SceneObject chosen;

    readonly AudioClip click = Sounds.Effect("tap"), swap = Sounds.Effect("whoosh");

    Tile? firstPiece, secondPiece;

    public static DD2_LevelController instance => Scenes.Find<DD2_LevelController>()!;

    public TileBoard Board => levels[Manager.GetLevelIndex()];

    /// <summary>No piece is chosen or on its way.</summary>
    public bool CanVerify => Manager.isPlaying && firstPiece is null;

    /// <summary>A tap on a piece counts: no two are on their way.</summary>
    public bool CanChoose => Manager.isPlaying && secondPiece is null;

    /// <summary>The next piece to be tapped on the shortest way; none when the painting is whole.</summary>
    public Tile? Next => firstPiece is null ? Solver.Next(Board)?.Lost : Board.Tiles.Where(it => it != firstPiece).MaxBy(it => it.Cell == firstPiece.Part);

    /// <summary>It waits for its partner.</summary>
    public bool IsChosen(Tile piece) => piece == firstPiece && secondPiece is null;

    /// <summary>Checks that found something wrong.</summary>
    public int Mistakes { get; private set; }

    static DD2_GameManager Manager => DD2_GameManager.instance;

    public void CreateLevel()
    {
        foreach (TileBoard board in levels) board.Active = board == Board;
        List<int> order = [.. Enumerable.Range(0, Board.Tiles.Count)];
        order.Shuffle();
        Board.Lay(order);
        Manager.isPlaying = true;
        Led.Level = Manager.GetLevelIndex();
    }

    public void PressedPiece(Tile piece)
    {
        if (!Manager.isPlaying || piece == firstPiece || secondPiece is not null) return;
        click.Play();
        piece.Object.ToFront();
        Tween grown = piece.Object.ScaleTo(Larger, ChoosingSeconds);
        if (firstPiece is null)
        {
            firstPiece = piece;
            chosen.MoveUnder(piece.Object);
            chosen.Position = default;
            chosen.Scale = new(1, 2f / (Board.Tiles.Count / Painting.Columns));                 // it is drawn for two rows
            chosen.Active = true;
        }
        else
        {
            secondPiece = piece;
            grown.Then(() => Run(changePieces()));
        }
    }

    /// <summary>A check has found wrong pieces: they are marked, and nothing moves meanwhile.</summary>
    public void ShowMistakes()
    {
        Mistakes++;
        Led.Loses();                                                  // nothing else can be lost here
        Manager.isPlaying = false;
    }

    public void PlayOn() => Manager.isPlaying = true;

    protected override void OnFirstFrame() => CreateLevel();

    IEnumerator<Wait> changePieces()
    {
        chosen.Active = false;
        swap.Play(0.5f);
        firstPiece!.Object.ScaleTo(0, FlipSeconds);
        yield return secondPiece!.Object.ScaleTo(0, FlipSeconds);
        Board.Exchange(firstPiece, secondPiece);
        firstPiece.Object.ScaleTo(1, FlipSeconds);
        yield return secondPiece.Object.ScaleTo(1, FlipSeconds);
        firstPiece = secondPiece = null;
    }
}
