using ObjectPool;
using Painting;

namespace Figures;

/// <summary>
/// A sticker on the wall. While it is selected it lies in front of everything, is moved and scaled, and its areas take no colour;
/// once it sticks they do.
/// </summary>
/// <param name="build">Its look, made when it is first needed: a catalogue holds many that nobody takes.</param>
public sealed class FigureObject(Func<SceneObject> build) : Component, IPooledObjects
{
    const int InFront = 100;

    SceneObject? look;

    /// <summary>The areas that can be coloured.</summary>
    Paintable[] coloringColliders = [];

    public bool canColor => coloringColliders.Length > 0;

    /// <summary>It was on the wall before the child came, and nobody has taken it since.</summary>
    public bool IsSketch { get; set; }

    /// <summary>The child has put it there, or coloured it.</summary>
    public bool IsWork => Object.Active && (!IsSketch || coloringColliders.Any(area => area.Colour != Paintable.White));

    /// <summary>Where a finger can colour it: its largest area.</summary>
    public Vector2 Middle => coloringColliders.Where(area => area.IsFree).MaxBy(area => area.Bounds.Height)?.Middle ?? Object.WorldPosition;

    /// <summary>Whether a finger at this place lies on it.</summary>
    public bool IsAt(Vector2 place) => Object.Active && Room.Of(Object).Contains(place);

    public void Unselect() => HandleColoring(true);

    public void HandleColoring(bool Coloring)
    {
        foreach (Paintable area in coloringColliders) area.Touchable = Coloring;
    }

    public void ChangeSpriteLayer(bool Emphasize) => Object.Order = Emphasize ? InFront : 0;

    public void MirrorFigure() => Object.Scale *= new Vector2(-1, 1);

    void IPooledObjects.OnObjectSpawn()
    {
        if (look is null)
        {
            Object.Add(look = build());
            coloringColliders = [.. look.Tree().SelectMany(it => it.Components).OfType<Paintable>()];
        }
        foreach (Paintable area in coloringColliders) area.Paint(Paintable.White, null);
        Object.Scale = Vector2.One;
        Object.ToFront();
    }
}

/// <summary>The buttons below the selected sticker, or above one that lies too low. They go with it, always as large as a finger needs them.</summary>
public sealed class FixedScale : Component
{
    const float Away = 48, Lowest = -200, Highest = 250;

    /// <summary>The sticker.</summary>
    public SceneObject? myParent;

    public void SetParent(SceneObject? New) => myParent = New;

    protected override void OnAfterFrame()
    {
        if (!myParent.Alive()) return;
        var room = Room.Of(myParent);
        float x = Camera.ToScreen(myParent.WorldPosition).X, below = Camera.ToScreen(room.Least).Y - Away, above = Camera.ToScreen(room.Most).Y + Away;
        Object.Position = new(Math.Clamp(x, -400, 400), Math.Clamp(below < Lowest && above <= Highest ? above : below, Lowest, Highest));
    }
}
