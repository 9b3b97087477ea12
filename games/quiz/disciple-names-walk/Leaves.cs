/*
 * Keeps one drawn picture for each friend and makes a gently swaying prop of it on demand. The
 * pictures are found by the friend's number alone, so their order must follow that of the friends.
 */
namespace Kelmo.Games.DiscipulosDeJesusEigthNine;

/// <summary>What each friend leaves behind at the shore.</summary>
static class Leaves
{
    static readonly Picture[] things =
    [
        Pen.Draw(Things.FishBasket), Pen.Draw(Things.Boat), Pen.Draw(Things.Anchor), Pen.Draw(Things.Boat),
        Pen.Draw(Things.BreadBasket), Pen.Draw(Things.FigTree), Pen.Draw(Customs), Pen.Draw(Things.Well),
        Pen.Draw(Things.Cart), Pen.Draw(Things.OliveTree), Pen.Draw(Things.Tent), Pen.Draw(Things.MoneyBag),
    ];

    public static SceneObject Of(int friend, Vector2 at) => new Prop(things[friend], at, scale: 1.25f, order: -1, name: "Left behind") { new Sway(1.5f, 3) };

    /// <summary>Where taxes were paid.</summary>
    static void Customs(Pen pen)
    {
        Things.Table(pen);
        // The table is drawn a second time only to measure it: its top edge tells where the coins
        // rest.
        pen.At(-20, Pen.Draw(Things.Table).Bounds.Top + 6, 0.7f, () => Things.PileOfCoins(pen));
    }
}
