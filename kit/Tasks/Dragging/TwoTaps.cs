namespace Kelmo.Games.Generics;

/// <summary>
/// The smallest can't hold a mouse's button while they move it: they tap a <see cref="DragPiece"/>, then its place. Where only one place is
/// free, the first tap is enough.
/// </summary>
sealed class TwoTaps(DragPiece piece) : Component
{
    /// <summary>The next tap says where the thing goes.</summary>
    public bool IsWaiting { get; set; }

    /// <summary>Whether a finger that went from here to there has only tapped the thing, and that is enough at this age.</summary>
    public static bool IsFirst(Vector2 from, Vector2 to) => AppController.IsOneOfTheSmallest && Vector2.Distance(from, to) < DragPiece.OnlyTapped;

    public void Begin()
    {
        DropPlace[] free = [.. piece.Places.Where(place => place.changes || !place.IsFull)];
        if (free.Length == 1)
        {
            piece.GoOrBeRefused(free[0]);
            return;
        }
        IsWaiting = true;
        piece.WaitAtHome();
    }

    protected override void OnFrame()
    {
        if (IsWaiting && piece.Enabled && piece.IsOn && Input.Pointer.WentDown) GoWhereTapped(Input.Pointer.Position);
    }

    /// <summary>A tap beside all places changes nothing, and one on a thing means that thing.</summary>
    void GoWhereTapped(Vector2 tip)
    {
        if (World.Current.Input.HitAt(tip)?.FindAbove<DragPiece>() is { canClick: true }) return;
        DropPlace[] near = [.. piece.Places.Where(place => place.IsNear(tip, piece.reach)).OrderBy(place => Vector2.Distance(place.Object.WorldPosition, tip))];
        if (near.Length == 0) return;
        IsWaiting = false;
        piece.GoOrBeRefused(Array.Find(near, place => place.Wants(Object)) ?? near[0]);
    }
}
