namespace Dravon.Mechanics;

/// <summary>Is as it was, or changed: a tile that was turned over, a lamp that burns.</summary>
public sealed class PieceBehaviour : Component
{
    bool didChange;

    public Action? onAwake;
    public Action<bool>? onChange;

    public bool DidChange => didChange;

    public void Change() => Set(true);

    public void Reset() => Set(false);

    protected override void OnCreated() => onAwake?.Invoke();

    void Set(bool changed)
    {
        didChange = changed;
        onChange?.Invoke(changed);
    }
}

/// <summary>Knows whether all its pieces have changed.</summary>
public sealed class PieceController : Component
{
    public List<PieceBehaviour> pieces = [];

    public void ChangePiece(int index) => pieces[index].Change();

    public PieceBehaviour GetPiece(int index) => pieces[index];

    public void ResetAllPieces() => pieces.ForEach(piece => piece.Reset());

    public bool VerifyAllPieces() => pieces.TrueForAll(piece => piece.DidChange);
}
