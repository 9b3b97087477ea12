using Painting;

namespace Kelmo.Games.GreetingCards;

/// <summary>A square card. What hangs over its edge is cut off.</summary>
public sealed class CardPaper : SceneObject
{
    /// <param name="ground">The game's own kind of background.</param>
    public CardPaper(float side, float radius, CardBackground ground) : base("Paper")
    {
        Add(new Clip(side, side, radius));
        Add(new SceneObject("BG") { new PaintedShape(Shape.Box(-side / 2, -side / 2, side, side, 0), Milk), ground });
        Size = new Vector2(side);
    }
}
