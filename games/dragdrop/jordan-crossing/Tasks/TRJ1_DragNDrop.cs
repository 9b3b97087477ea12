namespace Kelmo.Games.TravessiaDoJordao1;

/// <summary>A thing or a stone that is carried into a box. What is right there stays; what is wrong can be taken out again.</summary>
public sealed class TRJ1_DragNDrop : Component
{
    /// <summary>So long a stone that was sent home by a touch can't be picked up.</summary>
    const float RestSeconds = 1;

    public required int id;

    public required Image look;

    /// <summary>It lies in a box where each stone is judged at once.</summary>
    public bool inBox;

    /// <summary>Where it lies in its box, from 0 on.</summary>
    public int hollow;

    /// <summary>The row of stones in which it is counted; 0 when in none.</summary>
    public int level4ListId;

    Tween? way;

    public DragPiece Piece => Object.Get<DragPiece>();

    /// <summary>Picked up, it follows the finger; a judged stone goes home by itself.</summary>
    public void OnPick()
    {
        way?.Stop();
        if (!inBox) return;
        ReturnToOriginalPosition();
        Piece.canClick = false;
        Object.Later(RestSeconds, () => Piece.canClick = true);
    }

    public void ReturnToOriginalPosition()
    {
        way?.Stop();
        inBox = false;
        Piece.GoHome();
    }

    public void SlideTo(Vector2 slot)
    {
        way?.Stop();
        way = Object.SlideTo(slot, 0.15f);
    }
}
