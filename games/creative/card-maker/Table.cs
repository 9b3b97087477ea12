/*
 * Draws the table top, the leaf shadows and the card's edge once as static pictures, and Laid
 * stacks them into a scene object. The edge is added after the leaves, which keeps their swaying
 * shadows beneath the card.
 */
using SkiaSharp;

namespace Varnik.Kelmo.Games.VadudirOzEzizide;

/// <summary>
/// The table on a mild morning. The shadows of leaves wander over its wood, never over the card.
/// </summary>
static class Table
{
    static readonly SKColor wood = Mix(Sand, Linen, 0.35f);

    static readonly Picture
        Boards = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Box(-640, -360, 1280, 720, 0), wood);
            for (int i = 0; i < 6; i++)
            {
                float y = -360 + i * 120;
                pen.Mark(Shape.Box(-640, y, 1280, 116, 0), Mix(wood, i % 2 == 0 ? Straw : Linen, 0.16f));
                // The joint covers the board's last 2 and the gap of 4 below it.
                pen.Mark(Shape.Box(-640, y + 114, 1280, 6, 0), Mix(wood, Clay, 0.35f));
                pen.Stroke(Shape.Curve(-600 + i * 170, y + 46, -480 + i * 170, y + 40, -330 + i * 170, y + 50), Mix(wood, Clay, 0.16f), 5);
            }
        }, SKRect.Create(-640, -360, 1280, 720)),
        Leaves = Pen.Draw(pen =>
        {
            SKColor shade = Clear(Mix(Cypress, Plum, 0.5f), 0.2f);
            SKPath twig = Shape.Tube(Shape.Curve(0, 0, 120, 90, 220, 230, 260, 420), 9);
            for (int i = 0; i < 11; i++)
            {
                // The root bends the row of leaves like the twig: half way it is at about 189,
                // 215, at the tip at 255, 410.
                float along = i / 10f, x = 30 + 225 * MathF.Sqrt(along), y = 20 + 390 * along;
                int side = i % 2 == 0 ? 1 : -1;
                twig = twig.Plus(Shape.Blob(x, y, x + side * 44, y - 34 + side * 14, x + side * 104, y + 6, x + side * 46, y + 30));
            }
            // Twig and leaves are one path, since a shade this clear would darken where separate
            // ones overlap.
            pen.Mark(twig, shade);
        }),

        /// <summary>The card's thickness and its shadow on the wood.</summary>
        Edge = Pen.Draw(pen =>
        {
            // Set off from the edge, so that 8 of it show on the right and 16 below.
            pen.Mark(Shape.Box(-298, -290, 612, 612, 26), Clear(Plum, 0.28f));
            pen.Mark(Shape.Box(-306, -306, 612, 612, 24), Cocoa);
        });

    public static SceneObject Laid(string name) => new Prop(Boards, name: name)
    {
        new Prop(Leaves, at: (-640, 370)) { new Sway(2.4f, 5.2f) },
        new Prop(Leaves, at: (250, 420)) { new Sway(2, 6.1f) },
        new Prop(Edge),
    };
}
