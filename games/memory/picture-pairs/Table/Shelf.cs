namespace Kelmo.Games.MesaPosta;

/// <summary>Thirty places in three rows, carried by Kiro. It lies straight until it gets too heavy for him; then it leans more and more, and a full one tips.</summary>
sealed class Shelf : SceneObject
{
    public const int Places = 30;

    /// <summary>From so many things on it shakes whenever something comes.</summary>
    const int Heavy = 20;

    const int Columns = 10;
    const float Across = 117, Down = 108, Appears = 0.3f;

    /// <summary>So far it leans when it is nearly full: nothing may slip from under a finger.</summary>
    const float Leans = 3.4f;

    /// <summary>How it hangs once it was too full.</summary>
    public const float Tipped = -6;

    public static readonly Vector2 Middle = new(0, 90);

    /// <summary>Where a thing gets its tick: it must still be seen what was equal.</summary>
    public static readonly Vector2 Corner = new(29, 26);

    readonly SceneObject boards = new("Boards");
    readonly Porter porter = new();

    public Shelf(Action<SceneObject> tap) : base("Shelf")
    {
        Cells = [.. Enumerable.Range(0, Places).Select(i => new SceneObject($"Piece {i + 1}", PlaceOf(i), active: false)
        {
            new PSP1_PieceInfo(), new Image(Pictures.Nothing), new TapArea(Across - 4, Down - 4),
        })];
        foreach (SceneObject cell in Cells) cell.Add(new Tap(() => tap(cell)));
        boards.Add(new Prop(Pictures.Shelf));
        boards.Add(Cells);
        var leaning = new SceneObject("Leaning", Middle) { boards };
        float load = 0;
        leaning.Add(new EachFrame(() =>
        {
            load = Smooth.Approach(load, Cells.Count(cell => cell.Active) / (float)Places, perSecond: 2);
            leaning.Angle = -Leans * MathF.Max(0, load - Porter.Heavy) / (1 - Porter.Heavy);
            leaning.Y = Middle.Y - Porter.Sinks * load;
            porter.Bears(load);
        }));
        Add([porter, leaning]);
    }

    /// <summary>In their order from the upper left; only those that hold something are active.</summary>
    public IReadOnlyList<SceneObject> Cells { get; }

    public bool IsFull => Cells.All(cell => cell.Active);

    public static Vector2 PlaceOf(int cell) => new((cell % Columns - (Columns - 1) / 2f) * Across, (1 - cell / Columns) * Down);

    public static int OrderOf(SceneObject cell) => cell.Get<PSP1_PieceInfo>().pieceOrder;

    public void Put(SceneObject cell, Picture picture, int order)
    {
        cell.Get<PSP1_PieceInfo>().pieceOrder = order;
        cell.Get<Image>().Picture = picture;
        (cell.Active, cell.Alpha, cell.Scale) = (true, 0, Vector2.One);
        cell.FadeTo(1, Appears);
        if (Cells.Count(it => it.Active) >= Heavy) boards.ShakeAngle(1.2f, Appears);
    }

    public static void Free(SceneObject cell)
    {
        cell.Get<PSP1_PieceInfo>().pieceOrder = 0;
        cell.Active = false;
    }

    public void Clear()
    {
        foreach (SceneObject cell in Cells) Free(cell);
        boards.StopTweens();
        boards.Angle = 0;
    }

    public void Tip() => boards.TurnTo(Tipped, 0.5f, Ease.OutBounce);
}
