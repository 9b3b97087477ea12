namespace Kelmo.Games.TransfiguracaoJesus1;

/// <summary>The opening in the wall: a slot for each pane, and the loose pieces, which lie in their places until they are laid out.</summary>
sealed class Window : SceneObject
{
    /// <summary>Half of Jesus' face is there already.</summary>
    const int Given = 19;

    const float SecondsToLook = 1.3f, FlySeconds = 0.6f, Later = 0.012f;

    readonly Dictionary<int, SceneObject> pieces;

    /// <param name="onLit">Told which part of the window lets its light in.</param>
    public Window(Action<int> onLit) : base("Window", at: (0, Pictures.WindowY))
    {
        SceneObject[] slots = [.. PictureParts.Places(StainedGlass.Whole, StainedGlass.Columns, StainedGlass.Rows).Select((place, i) => Slot(i, new(place.MidX, -place.MidY), () => onLit(i)))];
        pieces = Enumerable.Range(0, slots.Length).Where(i => i != Given).ToDictionary(i => i, i => new SceneObject($"Loose {i}", at: slots[i].Position)
        {
            new Image(Pictures.Pieces[i]) { Touchable = true }, TJ1_PieceScript.Hand(slots), new TJ1_PieceScript(i),
        });
        Slots = slots;
        Whole = new SceneObject("Whole", active: false, order: 1) { new Image(StainedGlass.Whole) { Touchable = true } };
        Add(new Prop(Pictures.Plan));
        Add(slots);
        Add(Whole);
        Add(new SceneObject("Pieces", order: 2) { pieces.Values });
        slots[Given].Child($"Piece {Given}")!.Active = true;
    }

    public SceneObject Whole { get; }

    public IEnumerable<SceneObject> Pieces => pieces.Values;

    /// <summary>A place for each piece.</summary>
    public IReadOnlyList<SceneObject> Slots { get; }

    /// <summary>The child sees the whole window for a moment; then its pieces fly to the shelves.</summary>
    public IEnumerator<Wait> LayOut(Action begin)
    {
        yield return Wait.Seconds(SecondsToLook);
        int number = 0;
        foreach (var (part, place) in Shelves.Lay(pieces.Keys))
        {
            SceneObject piece = pieces[part];
            piece.Later(number++ * Later, () =>
            {
                piece.SlideTo(place - Position, FlySeconds);
                piece.ScaleTo(TJ1_PieceScript.m_oldScale, FlySeconds);
            });
        }
        yield return Wait.Seconds(FlySeconds + number * Later + 0.1f);
        begin();
    }

    static SceneObject Slot(int index, Vector2 at, Action onLit)
    {
        var pane = new SceneObject($"Piece {index}", active: false) { new Image(Pictures.Pieces[index]) };
        return new($"Slot {index}", at: at)
        {
            new TapArea(StainedGlass.Side, StainedGlass.Side) { Touchable = false },
            new DropPlace(piece => piece.Get<TJ1_PieceScript>().m_index == index),
            new TJ1_SlotScript(index) { m_answeredPiece = [pane], OnLit = onLit },
            pane,
        };
    }
}
