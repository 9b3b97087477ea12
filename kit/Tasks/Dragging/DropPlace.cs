namespace Kelmo.Games.Generics;

/// <summary>
/// A place for what a finger carries: <c>new SceneObject("Manger", at) { new DropPlace(piece => piece.Name == "Child"), picture }</c>.
/// It knows what it holds. Left alone it takes one thing, and only what belongs there.
/// </summary>
/// <param name="belongs">Whether a thing belongs here; left out, everything does.</param>
public sealed class DropPlace(Func<SceneObject, bool>? belongs = null) : Component
{
    readonly List<DragPiece> held = [];

    /// <summary>
    /// For so many things there is room. With room for several, each lies where it was let go. What the game removes after it was
    /// taken still counts.
    /// </summary>
    public int room = 1;

    /// <summary>Takes also what doesn't belong here: for games that judge everything at the end, by <see cref="IsRight"/>.</summary>
    public bool takesAll;

    /// <summary>What comes to a full place sends home what lay there first.</summary>
    public bool changes;

    /// <summary>Something came, was refused, was taken out again or sent home.</summary>
    public Action<DragPiece>? onTaken, onRefused, onLeft;

    /// <summary>What lies here, the oldest first.</summary>
    public IReadOnlyList<DragPiece> Held => held;

    public bool IsFull => held.Count >= room;

    /// <summary>Something lies here, and all of it belongs here.</summary>
    public bool IsRight => held.Count > 0 && held.TrueForAll(piece => Suits(piece.Object));

    /// <summary>It would take this thing now.</summary>
    public bool Wants(SceneObject piece) => (takesAll || Suits(piece)) && (changes || !IsFull);

    /// <summary>Sends home what lies here.</summary>
    public void Clear()
    {
        foreach (DragPiece piece in held.ToArray()) piece.GoHome();
    }

    internal void Take(DragPiece piece)
    {
        if (IsFull) held[0].GoHome();
        held.Add(piece);
        onTaken?.Invoke(piece);
    }

    internal void Lose(DragPiece piece)
    {
        if (held.Remove(piece)) onLeft?.Invoke(piece);
    }

    internal void Refuse(DragPiece piece) => onRefused?.Invoke(piece);

    /// <summary>Whether a thing that was let go there was meant for this place: near its middle, or anywhere on it.</summary>
    internal bool IsNear(Vector2 point, float reach) => Vector2.Distance(Object.WorldPosition, point) <= reach || Room.Of(Object).Contains(point);

    /// <summary>It belongs here, whether there is room or not.</summary>
    public bool Suits(SceneObject piece) => belongs?.Invoke(piece) ?? true;
}
