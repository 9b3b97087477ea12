namespace Kelmo.Games.DanielNaCova;

/// <summary>
/// A number that is carried to a picture. It stays in the first ring that it touches, and needn't be let go there; let go
/// anywhere on a picture it counts as well. Until it is judged it can be taken out again.
/// </summary>
public sealed class DCL1_DragButtons : Component
{
    /// <summary>So near a ring's middle it has been touched. The ways between two rings stay free.</summary>
    public const float Touch = 34;

    /// <summary>From its middle to its lower edge.</summary>
    const float Radius = 56;

    /// <summary>From 1 to 9: each part has numbers of its own, though all show 1 to 3.</summary>
    public required int id;

    public required IReadOnlyList<DCL1_ObjectInformation> places;

    public required Image look;

    /// <summary>The number in green, with a tick: seen once it has found its picture.</summary>
    public required SceneObject green;

    /// <summary>The ring out of which it was taken, until it has gone away from there.</summary>
    DCL1_ObjectInformation? left;

    public DragPiece Piece => Object.Get<DragPiece>();

    /// <summary>It has found its picture for good.</summary>
    public void TurnGreen()
    {
        green.Active = true;
        Piece.canClick = false;
    }

    public void Leave(DCL1_ObjectInformation ring) => left = ring;

    /// <summary>Upwards: below the numbers the screen ends.</summary>
    public void Grow(float size, float seconds)
    {
        look.Object.ScaleTo(size, seconds);
        look.Object.SlideTo(new Vector2(0, Piece.Place is null ? Radius * (size - 1) : 0), seconds);
    }

    /// <summary>In the hand it is as large as its ring again.</summary>
    public void Shrink()
    {
        look.Object.FinishTweens();
        Grow(1, 0.1f);
    }

    protected override void OnFrame()
    {
        DCL1_ObjectInformation? touched = places.FirstOrDefault(place => Vector2.Distance(place.Object.WorldPosition, Object.WorldPosition) < Touch);
        if (touched != left) left = null;
        if (!Piece.IsHeld || touched is null || touched == left) return;
        Piece.GoHome();
        if (!touched.placed) Piece.PutInto(touched.Place);
    }
}
