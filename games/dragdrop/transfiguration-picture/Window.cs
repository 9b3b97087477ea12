namespace Kelmo.Games.TransfiguracaoJesus1;

/// <summary>
/// The window from close by, one person after the other. Two friends hold up the next panes; when all are in, one steps back
/// and sees it whole.
/// </summary>
sealed class Window : SceneObject
{
    /// <summary>Over the heads of the friends.</summary>
    static readonly Vector2[] hands = [new(-Hall.FriendX, -18), new(Hall.FriendX, -18)];

    const float SecondsToLook = 1.4f, DarkSeconds = 0.7f;

    readonly ColouredLight light;
    readonly SceneObject[] pieces;
    readonly Part[] parts;
    readonly Queue<SceneObject> waiting = [];
    int current;

    /// <param name="light">What comes in through it.</param>
    public Window(ColouredLight light) : base("Window")
    {
        this.light = light;
        int number = 0;
        parts = [.. GlassPanel.All.Select((panel, i) => new Part(panel, i == 0, [.. panel.Panes.Select(pane => Slot(pane, number++))]))];
        Slots = [.. parts.SelectMany(part => part.Slots)];
        pieces = [.. GlassPanel.All.SelectMany(panel => panel.Panes).Select((pane, i) => new SceneObject($"Loose {i}", scale: TJ1_PieceScript.m_oldScale, active: false)
        {
            new Image(pane.Look) { Touchable = true }, TJ1_PieceScript.Hand(Slots), new TJ1_PieceScript(i),
        })];
        Whole = new SceneObject("Whole", scale: 1.1f, active: false, order: 1) { new Image(Pictures.Finished) { Touchable = true } };
        Add([new Prop(Pictures.CloseFrame), .. parts, Whole, new SceneObject("Pieces", order: 2) { pieces }]);
    }

    public SceneObject Whole { get; }

    public IEnumerable<SceneObject> Pieces => pieces;

    /// <summary>A place for each piece.</summary>
    public IReadOnlyList<SceneObject> Slots { get; }

    /// <summary>The child sees for a moment who it is; then the light goes out, and the friends have the first panes.</summary>
    public IEnumerator<Wait> LayOut(Action begin)
    {
        yield return Wait.Seconds(SecondsToLook);
        parts[current].Look.FadeTo(0, DarkSeconds);
        yield return Wait.Seconds(DarkSeconds);
        int first = parts.Take(current).Sum(part => part.Slots.Length);
        SceneObject[] own = pieces[first..(first + parts[current].Slots.Length)];
        SceneObject face = own[GlassPanel.Face];
        SceneObject[] others = [.. own.Where(piece => piece != face)];
        others.Shuffle();
        foreach (SceneObject piece in others.Prepend(face)) waiting.Enqueue(piece);
        foreach (Vector2 hand in hands) Offer(hand);
        begin();
    }

    void Offer(Vector2 hand)
    {
        if (!waiting.TryDequeue(out SceneObject? piece)) return;
        piece.Position = hand;
        piece.Active = true;
    }

    void Fill(int number)
    {
        light.Let(Slots[number].Y, isLeft: Slots[number].X < 0);
        Offer(hands[pieces[number].Get<DragPiece>().Home.X < 0 ? 0 : 1]);
        if (parts[current].Slots.Any(slot => !slot.Get<DropPlace>().IsFull) || current == parts.Length - 1) return;
        this.Later(SecondsToLook, () =>
        {
            parts[current].Active = false;
            parts[++current].Active = true;
            light.GoOut();
            TJ1_GameController.instance.Run(LayOut(() => { }));
        });
    }

    SceneObject Slot(GlassPanel.Pane pane, int number)
    {
        var glass = new SceneObject($"Piece {number}", active: false) { new Image(pane.Look) };
        return new($"Slot {number}", at: pane.Middle)
        {
            new TapArea(pane.Edge.Bounds.Width, pane.Edge.Bounds.Height) { Touchable = false },
            new DropPlace(piece => piece.Get<TJ1_PieceScript>().m_index == number),
            new TJ1_SlotScript(number) { m_answeredPiece = [glass], OnLit = () => Fill(number) },
            glass,
        };
    }

    /// <summary>One person with his places.</summary>
    sealed class Part : SceneObject
    {
        public Part(GlassPanel panel, bool isFirst, SceneObject[] slots) : base("Panel", active: isFirst)
        {
            Slots = slots;
            Look = new Prop(panel.Whole);
            Add([new Prop(panel.Dark), .. slots, Look]);
        }

        public SceneObject[] Slots { get; }

        /// <summary>Him in the light.</summary>
        public SceneObject Look { get; }
    }
}
