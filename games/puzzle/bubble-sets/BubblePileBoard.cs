using Dravon.Mekto;

namespace Kelmo.Games.SauloJesus1;

/// <summary>Steers three bubbles to the sides, lets them rise, and bursts what is alike. One thing after the other: while something moves, the buttons rest.</summary>
sealed class BubblePileBoard : Component
{
    public const int Columns = 7, Rows = 12;
    const float Bursting = 0.3f, Rising = 0.45f;

    /// <summary>The middle one of three new bubbles.</summary>
    public static readonly (int X, int Y) Start = (3, 1);

    static readonly Template splash = Bursts.Of(9, 240, 0.8f, Bursts.Drop);

    readonly AudioClip moves = Sounds.Effect("tick"), rises = Sounds.Effect("whoosh"), bursts = Sounds.Effect("pop");

    public required IReadOnlyList<SignedColour> bubbleColors;

    public required ActorGrid grid;

    /// <summary>The three that the child steers.</summary>
    public required ActorSet controlledSet;

    /// <summary>The three that come next, the lowest first.</summary>
    public required Image[] preview;

    /// <summary>There is no room for new bubbles.</summary>
    public required Action boardOver;

    /// <summary>Some have burst, around this place in the world.</summary>
    public required Action<Vector2> onBoardMatch;

    /// <summary>The three rise.</summary>
    public required Action onLetGo;

    public required Func<bool> runs;

    SignedColour[] next = [];

    public BubblePileBoard() => Advice = new(this);

    /// <summary>Knows where the three belong.</summary>
    public Advice Advice { get; }

    /// <summary>The child can steer.</summary>
    public bool IsReady { get; private set; }

    public IReadOnlyList<SignedColour> Next => next;

    /// <summary>Some three have been let go.</summary>
    public bool HasRisen { get; private set; }

    /// <summary>That of the middle one.</summary>
    public int Column => Cell.X;

    /// <summary>Where the three are that the child steers.</summary>
    public (int X, int Y)[] Cells => [.. controlledSet.actors.Select(bubble => grid.GetNearGridIndex(bubble.Object.WorldPosition))];

    /// <summary>What lies fast, by its colour.</summary>
    public SignedColour?[,] Table
    {
        get
        {
            ActorGridPiece?[,] pieces = grid.GetGrid();
            var table = new SignedColour?[Columns, Rows];
            for (int x = 0; x < Columns; x++)
                for (int y = 0; y < Rows; y++) table[x, y] = ColourOf(pieces[x, y]);
            return table;
        }
    }

    public static SignedColour? ColourOf(Actor? actor) => actor.Alive() ? actor.Object.Get<Bubble>().Colour : null;

    /// <summary>Two bubbles at the top wait for the uppermost of the first three: who only lets them go sees three alike burst.</summary>
    public void Prepare()
    {
        for (int y = Rows - 2; y < Rows; y++) grid.AddToCell(Create(next[^1], Start.X, y), Start.X, y);
    }

    /// <summary>The three join the foam, what is alike bursts, and the next three come.</summary>
    public void NextSet()
    {
        IsReady = false;
        Run(Bring());
    }

    /// <param name="way">1 is to the right.</param>
    public bool HasRoom(int way) => controlledSet.actors.All(bubble => grid.GetNearGridIndex(bubble.Object.WorldPosition) is var (x, y) && grid.CanMoveToCell(x + way, y, bubble));

    public void MoveControlledSetX(int increment)
    {
        if (!IsReady || !runs()) return;
        moves.Play();
        Run(Steer(() =>
        {
            var (x, y) = Cell;
            return grid.TryMoveToCell(controlledSet, x + increment, y);
        }));
    }

    public void TryTurnSet()
    {
        if (IsReady && runs()) Run(Steer(() => grid.TryRotateCellTowards(controlledSet, antiClockwise: true)));
    }

    /// <summary>Up, until something stops them.</summary>
    public void LetGo()
    {
        if (!IsReady || !runs()) return;
        IsReady = false;
        HasRisen = true;
        rises.Play(0.5f);
        onLetGo();
        Run(Rise());
    }

    protected override void OnCreated() => UpdatePreviewColors();

    (int X, int Y) Cell => grid.GetNearGridIndex(controlledSet.Object.WorldPosition);

    /// <summary>The bubbles follow their set at the end of the frame; until then nothing else may move them.</summary>
    IEnumerator<Wait> Steer(Func<bool> move)
    {
        IsReady = false;
        if (!move())
            foreach (Actor bubble in controlledSet.actors) bubble.Object.Get<Bubble>().Bump();
        yield return Wait.EndOfFrame;
        IsReady = true;
    }

    IEnumerator<Wait> Rise()
    {
        var (x, y) = Cell;
        grid.TryMoveToCell(controlledSet, x, y + (Foam.Flight(Table, Cells) ?? 0));
        yield return Wait.EndOfFrame;
        NextSet();
    }

    IEnumerator<Wait> Bring()
    {
        PlaceCurrentBubbles();
        while (runs())
        {
            yield return Wait.Seconds(Rising);
            List<(int X, int Y)> matches = Foam.Matches(Table);
            if (matches.Count == 0) break;
            RemovePieces(matches);
            yield return Wait.Seconds(Bursting);
            if (!TryRearrangeBoard()) break;
        }
        if (!runs()) yield break;
        controlledSet.Object.Angle = 0;
        controlledSet.Object.WorldPosition = grid.GetCellPosition(Start.X, Start.Y);
        if (!Enumerable.Range(Start.Y - 1, 3).All(y => grid.CanMoveToCell(Start.X, y, null)))
        {
            boardOver();
            yield break;
        }
        AddBubblesToSet();
        UpdatePreviewColors();
        yield return Wait.EndOfFrame;
        IsReady = true;
    }

    void PlaceCurrentBubbles()
    {
        foreach (Actor bubble in controlledSet.actors.ToArray())
        {
            var (x, y) = grid.GetNearGridIndex(bubble.Object.WorldPosition);
            bubble.RemoveFromSet(controlledSet);
            grid.AddToCell((ActorGridPiece)bubble, x, y);
        }
    }

    void AddBubblesToSet()
    {
        for (int i = 0; i < next.Length; i++) Create(next[i], Start.X, Start.Y - 1 + i).AddToSet(controlledSet);
    }

    ActorGridPiece Create(SignedColour colour, int x, int y)
    {
        var piece = new ActorGridPiece();
        Object.Add(new SceneObject("Bubble", at: Object.ToOwn(grid.GetCellPosition(x, y))) { piece, new Bubble(colour), new CircleCollider(Pictures.Cell * 0.3f) });
        piece.SetGrid(grid);
        return piece;
    }

    void RemovePieces(List<(int X, int Y)> cells)
    {
        ActorGridPiece?[,] pieces = grid.GetGrid();
        Vector2 middle = cells.Aggregate(Vector2.Zero, (sum, cell) => sum + grid.GetCellPosition(cell.X, cell.Y)) / cells.Count;
        bursts.Play();
        foreach (var (x, y) in cells)
        {
            ActorGridPiece piece = pieces[x, y]!;
            splash.Copy(at: piece.Object.WorldPosition);
            grid.actorHideHandle(piece);
            piece.Object.Destroy();
        }
        onBoardMatch(middle);
    }

    bool TryRearrangeBoard()
    {
        ActorGridPiece?[,] pieces = grid.GetGrid();
        List<(int X, int From, int To)> moved = Foam.Rise(Table);
        foreach (var (x, from, to) in moved)
        {
            pieces[x, from]!.UpdateGridCell(x, to);
            (pieces[x, to], pieces[x, from]) = (pieces[x, from], null);
        }
        return moved.Count > 0;
    }

    void UpdatePreviewColors()
    {
        next = [.. preview.Select(_ => bubbleColors[Chance.Whole(0, bubbleColors.Count)])];
        for (int i = 0; i < next.Length; i++) preview[i].Picture = Pictures.Bubbles[next[i]];
    }
}
