using Engine.Physics;

namespace Kelmo.Games.Generics;

/// <summary>
/// A bridge whose planks are still to be found, three to a place. Each missing one bars the way.
/// <code>
/// var bridge = new BrokenBridge(field.PlaceOf('='), planks: 5);       // from there to the right
/// bridge.Lay();
/// </code>
/// </summary>
public sealed class BrokenBridge : SceneObject
{
    const int InPlace = 3;

    readonly List<SceneObject> gaps = [];
    readonly Image[] places;
    readonly int planks;

    /// <param name="from">The middle of its first place.</param>
    public BrokenBridge(Vector2 from, int planks) : base("Bridge", from, order: Field.Flat)
    {
        this.planks = planks;
        places = [.. Enumerable.Range(0, (planks + InPlace - 1) / InPlace).Select(_ => new Image())];
        for (int i = 0; i < places.Length; i++) Add(new SceneObject("Place", at: (i, 0), scale: Field.Pixel) { places[i] });
        for (int i = 0; i < planks; i++)
            gaps.Add(new SceneObject("Gap", at: ((i + 0.5f) / InPlace - 0.5f, 0), tag: "Wall", layer: Field.Layer)
            {
                new BoxCollider(new Vector2(1f / InPlace, 1)), new Body(Moved.ByHand) { Friction = 0 },
            });
        Add(gaps);
        Show();
    }

    /// <summary>How many lie there already.</summary>
    public int Laid { get; private set; }

    public bool IsWhole => Laid == planks;

    /// <summary>One more plank, from the near side on.</summary>
    public void Lay()
    {
        if (IsWhole) return;
        gaps[Laid++].Active = false;
        Show();
        places[(Laid - 1) / InPlace].Object.PunchScale(new Vector2(0.1f * Field.Pixel), 0.3f);
    }

    void Show()
    {
        for (int i = 0; i < places.Length; i++) places[i].Picture = Above.Bridge(Math.Clamp(Laid - i * InPlace, 0, InPlace));
    }
}
