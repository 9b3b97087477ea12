namespace Kelmo.Games.DiscipulosDeJesusEigthNine;

/// <summary>What each friend leaves behind at the shore: it goes on swinging.</summary>
static class Leaves
{
    const float BarHeight = 168;

    /// <summary>Two posts with a bar between them.</summary>
    static readonly Picture rack = Pen.Draw(pen =>
    {
        pen.Shadow(0, 2, 74);
        pen.Piece(() =>
        {
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Box(side * 66 - 7, -BarHeight - 18, 14, BarHeight + 20, 6), Chestnut, 4);
            pen.Fill(Shape.Box(-88, -BarHeight - 8, 176, 13, 6), Clay, 4);
        });
    });

    static readonly (Picture Stands, Picture? Hangs)[] things =
    [
        (rack, Pen.Draw(Things.FullNet)), (Pen.Draw(Things.Boat), null), (rack, Pen.Draw(pen => Things.Robe(pen, Lake))), (Pen.Draw(Things.Boat), null),
        (rack, Pen.Draw(Things.BreadBasket)), (Pen.Draw(Things.FigTree), null), (Pen.Draw(Customs), null), (rack, Pen.Draw(pen => Things.Cloak(pen, Plum))),
        (rack, Pen.Draw(Things.Sandals)), (Pen.Draw(Things.OliveTree), null), (Pen.Draw(Things.Tent), null), (rack, Pen.Draw(Things.MoneyBag)),
    ];

    public static SceneObject Of(int friend, Vector2 at)
    {
        var (stands, hangs) = things[friend];
        var it = new SceneObject("Left behind", at, scale: 1.25f, order: -1) { new Prop(stands) };
        if (hangs is null) it.Add(new Sway(1.5f, 3));
        else it.Add(new SceneObject("Hook", at: (0, BarHeight)) { new Sway(7, 2.2f), new Prop(hangs, at: (0, hangs.Bounds.Top)) });
        return it;
    }

    /// <summary>Where taxes were paid.</summary>
    static void Customs(Pen pen)
    {
        Things.Table(pen);
        pen.At(-20, Pen.Draw(Things.Table).Bounds.Top + 6, 0.7f, () => Things.PileOfCoins(pen));
    }
}
