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
    readonly bool leadsUp;
    readonly int planks;

    /// <param name="from">The middle of its first place.</param>
    /// <param name="leadsUp">It leads up instead of to the right.</param>
    public BrokenBridge(Vector2 from, int planks, bool leadsUp = false) : base("Bridge", from, order: Field.Flat)
    {
        (this.planks, this.leadsUp) = (planks, leadsUp);
        Vector2 way = leadsUp ? Vector2.UnitY : Vector2.UnitX, across = Vector2.One - way;
        places = [.. Enumerable.Range(0, (planks + InPlace - 1) / InPlace).Select(_ => new Image())];
        for (int i = 0; i < places.Length; i++) Add(new SceneObject("Place", at: way * i, scale: Field.Pixel) { places[i] });
        for (int i = 0; i < planks; i++)
            gaps.Add(new SceneObject("Gap", at: way * ((i + 0.5f) / InPlace - 0.5f), tag: "Wall", layer: Field.Layer) { new BoxCollider(way / InPlace + across), new Body(Moved.ByHand) { Friction = 0 } });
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
        for (int i = 0; i < places.Length; i++)
        {
            int there = Math.Clamp(Laid - i * InPlace, 0, InPlace);
            places[i].Picture = leadsUp ? Above.BridgeUp(there) : Above.Bridge(there);
        }
    }
}
