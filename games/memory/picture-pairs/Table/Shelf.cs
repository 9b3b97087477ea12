namespace Kelmo.Games.MesaPosta;

/// <summary>Thirty places in three rows, carried by Kiro. Whatever comes weighs it down a little; a full one tips, and all slides off.</summary>
sealed class Shelf : SceneObject
{
    public const int Places = 30;

    const int Columns = 10;
    const float Across = 117, Down = 108, Appears = 0.3f;

    /// <summary>So far it gives way under something new: nothing may slip from under a finger.</summary>
    const float Dips = 7;

    /// <summary>How it hangs once it was too full, and how far all things fall then.</summary>
    const float Tipped = -9, Falls = 640;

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
        foreach (SceneObject cell in Cells) cell.Add(new Press(() => tap(cell)) { OnRelease = () => Drop(cell, tap) });
        boards.Add(new Prop(Pictures.Shelf));
        boards.Add(Cells);
        var carried = new SceneObject("Carried", Middle) { boards };
        float load = 0;
        carried.Add(new EachFrame(() =>
        {
            load = Smooth.Approach(load, Cells.Count(cell => cell.Active) / (float)Places, perSecond: 2);
            carried.Y = Middle.Y - Porter.Sinks * load;
            porter.Bears(load);
        }));
        Add([porter, carried]);
    }

    /// <summary>Who pulls one thing to another one means these two.</summary>
    void Drop(SceneObject from, Action<SceneObject> tap)
    {
        Vector2 finger = Input.Pointer.Position;
        if (!from.Active || Room.Of(from).Contains(finger)) return;
        if (Cells.FirstOrDefault(cell => cell.Active && cell != from && Room.Of(cell).Contains(finger)) is SceneObject other) tap(other);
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
        boards.Change(-Dips, 0, Appears, y => boards.Y = y, Ease.OutBack);
    }

    public static void Free(SceneObject cell)
    {
        cell.Get<PSP1_PieceInfo>().pieceOrder = 0;
        cell.Active = false;
    }

    public void Clear()
    {
        for (int i = 0; i < Places; i++)
        {
            Free(Cells[i]);
            Cells[i].StopTweens();
            (Cells[i].Position, Cells[i].Angle) = (PlaceOf(i), 0);
        }
        boards.StopTweens();
        (boards.Y, boards.Angle) = (0, 0);
    }

    public void Tip() => Tip(boards, Cells);

    /// <summary>One sees why it costs a heart: nothing stays on it.</summary>
    public static void Tip(SceneObject boards, IEnumerable<SceneObject> things)
    {
        boards.TurnTo(Tipped, 0.4f, Ease.OutBounce);
        foreach (SceneObject thing in things)
        {
            float late = 0.15f + (600 - thing.X) / 4000;              // the lowest end first
            thing.MoveTo(thing.Position + new Vector2(90, -Falls), 0.8f, Ease.InQuad).After(late);
            thing.TurnTo(-120, 0.8f).After(late);
        }
    }
}
