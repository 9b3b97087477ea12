using Painting;

namespace Kelmo.Games.GreetingCards;

/// <summary>A square card. What hangs over its edge is cut off.</summary>
public sealed class CardPaper : SceneObject
{
    HashSet<(Visual, SKColor, Picture?)> kept = [];

    /// <param name="ground">The game's own kind of background.</param>
    public CardPaper(float side, float radius, CardBackground ground) : base("Paper")
    {
        Add(new Clip(side, side, radius));
        Add(new SceneObject("BG") { new PaintedShape(Shape.Box(-side / 2, -side / 2, side, side, 0), Milk), ground });
        Size = new Vector2(side);
    }

    /// <summary>Something lies on it, or it is painted itself, and nobody has it yet: it isn't thrown away without a question.</summary>
    public bool HasWork => (Children.Count > 1 || Children[0].Components.OfType<Paintable>().Any(ground => ground.IsPainted)) && !Work().SetEquals(kept);

    /// <summary>The family has the card as it is now.</summary>
    public void Keep() => kept = Work();

    /// <summary>All things on it with their colours, wherever they lie.</summary>
    HashSet<(Visual, SKColor, Picture?)> Work() => [.. this.Tree().SelectMany(it => it.Components).OfType<Visual>()
        .Select(it => it is Paintable painted ? (it, painted.Colour, painted.Pattern) : (it, default, null))];
}
