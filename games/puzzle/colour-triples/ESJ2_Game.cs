namespace Kelmo.Games.SauloJesus2;

/// <summary>
/// The lantern: 7 cells wide and 11 high. Three panes in a line fall into it, row by row. The child moves and turns them around
/// the middle one, and swaps the outer two.
/// </summary>
sealed class ESJ2_Game : Component
{
    public const int gridWidth = 7, gridHeigth = 11;
    const int Middle = gridWidth / 2, Top = gridHeigth - 1;

    /// <summary>Where the first and the third pane go with each turn, seen from the second one.</summary>
    static readonly (int X, int Y)[] firstGoes = [(1, 0), (0, -1), (-1, 0), (0, 1)];

    /// <summary>How many colours there are is how hard it is.</summary>
    public required IReadOnlyList<SignedColour> colors;

    /// <summary>The three that come next, from the bottom.</summary>
    public required Image fPieceEx, sPieceEx, tPieceEx;

    /// <summary>Until the child has moved something, nothing falls.</summary>
    public required FirstMove move;

    /// <summary>A hand shows what to do with the three: they fall slowly, so that there is time for it.</summary>
    public Func<bool> isLed = () => false;

    public Action<Triple> onTriple = _ => { };

    public AudioClip? moveSound, makePoint;

    /// <summary>One in so many threes has three different colours.</summary>
    public int chancesPiece = 6;

    /// <summary>Seconds from row to row.</summary>
    public float fallSpeed = 1;

    /// <summary>What lies in each cell, x from the left and y from the bottom.</summary>
    public readonly ESJ2_PieceInfo?[,] gridPositions = new ESJ2_PieceInfo?[gridWidth, gridHeigth];

    /// <summary>They fall together. The second is the one around which the others turn.</summary>
    public ESJ2_PieceInfo? fPiece, sPiece, tPiece;

    /// <summary>How often they have been turned, from 0 to 3.</summary>
    public int rotateDir;

    /// <summary>The colours of the next three.</summary>
    int aux1, aux2 = 1, aux3;
    float fall;

    public ESJ2_Game() => Advice = new(this);

    /// <summary>Knows where the three belong.</summary>
    public Advice Advice { get; }

    static ESJ2_GameManager Game => ESJ2_GameManager.instance;

    /// <summary>Where the first pane will be, seen from the middle one.</summary>
    public (int X, int Y) FirstAfterTurn => firstGoes[rotateDir];

    public IReadOnlyList<int> NextColours => [aux1, aux2, aux3];

    /// <summary>
    /// Where the first three of the game belong: two panes lie there that are like their lowest one. None any more as soon as these
    /// three lie.
    /// </summary>
    public int? FirstColumn { get; private set; }

    /// <summary>The first three of a level. In the first one the lamp maker has begun already, so that a child soon sees three light up.</summary>
    public void Begin()
    {
        if (Game.levelIndex == 0)
        {
            FirstColumn = Middle - 1;
            for (int y = 0; y < 2; y++) Create(aux1, Middle - 1, y);
        }
        SpawnPiece();
    }

    public void SpawnPiece()
    {
        rotateDir = 0;
        if (Game.levelIndex == 0) chancesPiece = 8;
        else if (Game.levelIndex == 1) chancesPiece = 6;
        else fallSpeed = 0.75f;
        if (Enumerable.Range(Top - 2, 3).Any(y => gridPositions[Middle, y] is not null))
        {
            if (Game.isPlaying) Lose();                               // there is no room; but first the points that were made are counted
            return;
        }
        fPiece = Create(aux1, Middle, Top - 2);
        sPiece = Create(aux2, Middle, Top - 1);
        tPiece = Create(aux3, Middle, Top);
        DrawNext();
    }

    public void MoveToTheLeft() => Shift(-1);

    public void MoveToTheRight() => Shift(1);

    public void RotatePiece()
    {
        if (!Game.isPlaying || fPiece is null || sPiece is null || tPiece is null) return;
        var (x, y) = FirstAfterTurn;
        int firstX = sPiece.x + x, firstY = sPiece.y + y, thirdX = sPiece.x - x, thirdY = sPiece.y - y;
        if (!IsFree(firstX, firstY) || !IsFree(thirdX, thirdY))
        {
            Shake(fPiece, sPiece, tPiece);
            return;
        }
        rotateDir = (rotateDir + 1) % firstGoes.Length;
        Take(fPiece, tPiece);
        Put(fPiece, firstX, firstY);
        Put(tPiece, thirdX, thirdY);
    }

    /// <summary>The outer two change places, also while a point is being shown.</summary>
    public void SwitchPieces()
    {
        if (fPiece is null || tPiece is null) return;
        var (x, y) = (fPiece.x, fPiece.y);
        Put(fPiece, tPiece.x, tPiece.y);
        Put(tPiece, x, y);
    }

    /// <summary>
    /// One row down, all three or those that can: what lies across over a gap splits, and its panes fall on by themselves. When none can, they stay.
    /// </summary>
    public void MoveToTheBottom()
    {
        if (!Game.isPlaying) return;
        if (fPiece is not ESJ2_PieceInfo first || sPiece is not ESJ2_PieceInfo second || tPiece is not ESJ2_PieceInfo third)
        {
            SpawnPiece();
            return;
        }
        if (first.y == 0 || second.y == 0 || third.y == 0)
        {
            Settle();
            return;
        }
        if (Below(first) is null || Below(first) == second)
            if (Below(second) is null || Below(second) == first || Below(second) == third)
                if (Below(third) is null || Below(third) == second)
                {
                    Move(0, -1, first, second, third);
                    return;
                }
        ESJ2_PieceInfo[][] parts = [[first, second], [second, third], [first, third], [first], [second], [third]];
        if (parts.FirstOrDefault(part => part.All(pane => Below(pane) is null)) is ESJ2_PieceInfo[] falling) Move(0, -1, falling);
        else Settle();
    }

    public static Vector2 PlaceOf(int x, int y) => new Vector2(x - Middle, y + 0.5f) * Pictures.Cell;

    protected override void OnFrame()
    {
        if (!move.IsMade) return;
        fall += isLed() ? Time.Delta / 5 : Time.Delta;
        if (fall < fallSpeed) return;
        fall = 0;
        MoveToTheBottom();
    }

    void Settle()
    {
        fPiece = sPiece = tPiece = null;
        FirstColumn = null;
        if (!CheckGrid()) return;
        SpawnPiece();
    }

    /// <summary>False when the lantern is full.</summary>
    bool CheckGrid()
    {
        if (Enumerable.Range(0, gridWidth).Any(x => gridPositions[x, Top] is not null))
        {
            Lose();
            return false;
        }
        List<Triple> found = Triples.TakeOut(gridPositions, out HashSet<ESJ2_PieceInfo> gone);
        if (found.Count == 0) return true;
        makePoint.Play();
        foreach (ESJ2_PieceInfo pane in gone) Pictures.LightUp(pane.Object);
        for (int x = 0; x < gridWidth; x++)
            for (int y = 0; y < gridHeigth; y++)
                if (gridPositions[x, y] is ESJ2_PieceInfo pane && pane.y != y) Put(pane, x, y, seconds: 0.35f);
        Game.isPlaying = false;                                       // until the point has been shown
        foreach (Triple triple in found) onTriple(triple);
        return true;
    }

    void Lose()
    {
        Game.isPlaying = false;
        ESJ2_UIController.instance.Defeated();
    }

    void Shift(int side)
    {
        if (!Game.isPlaying || fPiece is null || sPiece is null || tPiece is null) return;
        moveSound.Play();
        ESJ2_PieceInfo[] all = [fPiece, sPiece, tPiece];
        bool HasRoom(ESJ2_PieceInfo pane) =>
            IsInside(pane.x + side, pane.y) && (gridPositions[pane.x + side, pane.y] is not ESJ2_PieceInfo beside || all.Contains(beside));
        if (all.All(HasRoom)) Move(side, 0, all);
        else Shake(all);
    }

    void Move(int right, int up, params ESJ2_PieceInfo[] panes)
    {
        Take(panes);
        foreach (ESJ2_PieceInfo pane in panes) Put(pane, pane.x + right, pane.y + up);
    }

    void Take(params ESJ2_PieceInfo[] panes)
    {
        foreach (ESJ2_PieceInfo pane in panes) gridPositions[pane.x, pane.y] = null;
    }

    void Put(ESJ2_PieceInfo pane, int x, int y, float seconds = 0.09f)
    {
        (pane.x, pane.y) = (x, y);
        gridPositions[x, y] = pane;
        pane.Object.StopTweens();
        pane.Object.SlideTo(PlaceOf(x, y), seconds, Ease.OutQuad);
    }

    /// <summary>There is no room: the button was heard, but they stay.</summary>
    static void Shake(params ESJ2_PieceInfo[] panes)
    {
        foreach (ESJ2_PieceInfo pane in panes)
        {
            pane.Object.StopTweens();
            pane.Object.Position = PlaceOf(pane.x, pane.y);
            pane.Object.ShakePosition(6, 0.25f);
        }
    }

    ESJ2_PieceInfo? Below(ESJ2_PieceInfo pane) => gridPositions[pane.x, pane.y - 1];

    bool IsFree(int x, int y) => IsInside(x, y) && gridPositions[x, y] is null;

    static bool IsInside(int x, int y) => x >= 0 && x < gridWidth && y >= 0 && y < gridHeigth;

    ESJ2_PieceInfo Create(int colour, int x, int y)
    {
        var pane = new ESJ2_PieceInfo { colorInfo = colour, x = x, y = y };
        Object.Add(new Prop(Pictures.Panes[colors[colour]], at: PlaceOf(x, y), name: "Pane") { pane });
        return gridPositions[x, y] = pane;
    }

    /// <summary>Never three alike; mostly the upper two are.</summary>
    void DrawNext()
    {
        aux1 = Chance.Whole(0, colors.Count);
        aux2 = OtherThan(aux1);
        aux3 = Chance.Whole(0, chancesPiece) == 0 ? OtherThan(aux2) : aux2;
        (fPieceEx.Picture, sPieceEx.Picture, tPieceEx.Picture) = (Pictures.Panes[colors[aux1]], Pictures.Panes[colors[aux2]], Pictures.Panes[colors[aux3]]);
    }

    int OtherThan(int colour)
    {
        int drawn = Chance.Whole(0, colors.Count);
        return drawn == colour ? (drawn + 1) % colors.Count : drawn;
    }
}
