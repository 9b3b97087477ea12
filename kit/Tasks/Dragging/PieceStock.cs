namespace Kelmo.Games.Generics;

/// <summary>
/// Equal pieces to take from. A press gives one into the hand, an empty stock is pale, and what finds no place comes back:
/// <code>
/// new SceneObject("Tubes", at: Place.Bottom(80)) { new PieceStock(tube, count: 4, hand), new Image(Pictures.Box) { Touchable = true } }
/// </code>
/// </summary>
/// <param name="piece">Has a <see cref="DragPiece"/> and a touchable picture.</param>
/// <param name="count">-1 never runs out.</param>
/// <param name="hand">Where new pieces come, in front of all that they are carried over.</param>
public class PieceStock(Template piece, int count, SceneObject? hand = null) : Component, IPressable
{
    const float Pale = 0.45f;

    SceneObject? sample;

    public Template Piece => piece;

    /// <summary>One of its pieces, which nobody sees: a helping hand asks it how a piece looks and where it belongs.</summary>
    public SceneObject Sample
    {
        get
        {
            if (sample is not null) return sample;
            var hidden = new SceneObject("Sample", active: false);
            Object.Add(hidden);
            return sample = piece.Copy(hidden);
        }
    }

    /// <summary>How many there were at first, and how many are left.</summary>
    public int Count { get; private set; } = count;

    public int Left { get; private set; } = count;

    public bool IsEmpty => Left == 0;

    /// <summary>Told when a piece was taken or has come back: for a number on the stock.</summary>
    public Action? OnChange { get; set; }

    /// <summary>At once, so that the finger takes the piece along.</summary>
    public void OnPress(Pointer pointer)
    {
        if (IsEmpty) return;
        Change(-1);
        Give(pointer);
    }

    public void TakeBack() => Change(1);

    /// <summary>For a new round; -1 never runs out.</summary>
    public void Refill(int count)
    {
        Count = Left = count;
        Change(0);
    }

    protected virtual void Give(Pointer pointer)
    {
        SceneObject given = piece.Copy(hand, Object.WorldPosition);
        DragPiece drag = given.Get<DragPiece>();
        drag.onHome += () =>
        {
            given.Destroy();
            TakeBack();
        };
        drag.Take(pointer);
    }

    protected override void OnFirstFrame() => Change(0);

    void Change(int by)
    {
        if (Count >= 0) Left += by;
        Object.Alpha = IsEmpty ? Pale : 1;
        OnChange?.Invoke();
    }
}
