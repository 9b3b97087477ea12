namespace Kelmo.Games.Generics;

/// <summary>Can be carried to a place of its number. Its object holds a touchable picture, drawn around its middle.</summary>
public sealed class PuzzlePiece : Component, IPressable
{
    public int PieceID = 1;

    /// <summary>How large it is in the hand, compared with where it lies.</summary>
    public float size = 1.15f;

    public Action? OnPointerDownEvent, OnPonterUpEvent;

    /// <summary>Where it was picked up last.</summary>
    public Vector2 Home { get; internal set; }

    /// <summary>It came out of a stock, and so it has no place of its own to go back to.</summary>
    internal bool IsNew { get; set; }

    internal Pointer? Finger { get; private set; }

    /// <summary>It has found its place for good: it lies behind the others and can't be touched any more.</summary>
    public void StopDrag()
    {
        Object.Parent?.Components.OfType<Grid>().FirstOrDefault()?.Free.Add(Object);      // else the row would take it back
        Object.Index = 0;
        Get<Image>().Touchable = false;
    }

    public void OnPress(Pointer pointer)
    {
        Finger = pointer;
        OnPointerDownEvent?.Invoke();
    }

    public void OnRelease(Pointer pointer) => OnPonterUpEvent?.Invoke();
}

/// <summary>Takes pieces of its number. Its object holds something touchable, as large as small fingers need.</summary>
public sealed class PuzzlePiecePlace : Component
{
    public int PieceID = 1;

    /// <summary>There is room for one piece only.</summary>
    public bool IsJustOne;

    public bool AlreadyHadAPieceDropped;

    /// <summary>Its own picture, if it has one.</summary>
    public Image? CurrentImage => Object.Find<Image>();
}
