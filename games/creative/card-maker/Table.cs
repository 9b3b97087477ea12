using SkiaSharp;

namespace Varnik.Kelmo.Games.VadudirOzEzizide;

/// <summary>
/// The table on a mild morning. The shadows of leaves wander over its wood, never over the card; thick crayons and scraps
/// lie around, and from below a kitten's paw reaches up for them.
/// </summary>
static class Table
{
    static readonly SKColor wood = Mix(Sand, Linen, 0.35f), fur = Mix(Apricot, Honey, 0.35f);

    static readonly Picture
        Boards = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Box(-640, -360, 1280, 720, 0), wood);
            for (int i = 0; i < 6; i++)
            {
                float y = -360 + i * 120;
                pen.Mark(Shape.Box(-640, y, 1280, 116, 0), Mix(wood, i % 2 == 0 ? Straw : Linen, 0.16f));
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
                float along = i / 10f, x = 30 + 225 * MathF.Sqrt(along), y = 20 + 390 * along;
                int side = i % 2 == 0 ? 1 : -1;
                twig = twig.Plus(Shape.Blob(x, y, x + side * 44, y - 34 + side * 14, x + side * 104, y + 6, x + side * 46, y + 30));
            }
            pen.Mark(twig, shade);
        }),
        LiesThere = Pen.Draw(pen =>
        {
            pen.Line = 4;
            pen.At(-486, -266, 0.85f, () => Things.Shell(pen));
            pen.At(-420, -250, 0.9f, () => Things.Feather(pen, Lake), 58);
            pen.At(-344, -240, 0.85f, () => Things.Wheat(pen), 12);
            pen.At(376, -262, 1.15f, () => Things.Scissors(pen), 24);
            Crayon(pen, Coral, -452, 300, -7);
            Crayon(pen, Lake, -436, 337, 4);
            Crayon(pen, Meadow, 436, -334, 6);
            foreach (var (x, y, degrees, colour) in new[] { (334f, 338f, 20f, Rose), (450f, 344f, -30f, Sky), (338f, 178f, 70f, Mint) }) pen.At(x, y, 1, () => Curl(pen, colour), degrees);
        }),

        /// <summary>The card's thickness and its shadow on the wood.</summary>
        Edge = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Box(-298, -290, 612, 612, 26), Clear(Plum, 0.28f));
            pen.Mark(Shape.Box(-306, -306, 612, 612, 24), Cocoa);
        }),
        Scrap = Pen.Draw(pen => Curl(pen, Sun)),
        Paw = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Piece(() =>
            {
                pen.Fill(Shape.Box(-21, -6, 42, 250, 18), fur, 6);
                pen.Fill(Shape.Oval(0, -8, 33, 29), Mix(fur, Linen, 0.5f), 6);
            });
            foreach (int x in new[] { -11, 11 }) pen.Stroke(Shape.Curve(x, -34, x * 0.9f, -22, x, -14), Cocoa, 4);
            for (int i = 0; i < 3; i++) pen.Stroke(Shape.Curve(-18, 46 + i * 34, 0, 52 + i * 34, 18, 46 + i * 34), Mix(fur, Brick, 0.5f), 8);
        });

    public static SceneObject Laid(string name) => new Prop(Boards, name: name)
    {
        new Prop(Leaves, at: (-640, 370)) { new Sway(2.4f, 5.2f) },
        new Prop(Leaves, at: (250, 420)) { new Sway(2, 6.1f) },
        new Prop(LiesThere),
        new SceneObject("Kitten", at: (-343, -242)) { new SceneObject("Scrap") { new Image(Scrap) }, new SceneObject("Paw", at: (0, -190)) { new Image(Paw) }, new Thief() },
        new Prop(Edge),
    };

    /// <summary>A quarter of the screen long.</summary>
    static void Crayon(Pen pen, SKColor colour, float x, float y, float degrees) => pen.At(x, y, 1, () =>
    {
        pen.Piece(() =>
        {
            pen.Fill(Shape.Round(6, 60, -16, 98, -4, 98, 4, 60, 16), colour, 3);
            pen.Fill(Shape.Box(-84, -19, 148, 38, 8), colour, 6);
        });
        pen.Mark(Shape.Box(-56, -16, 88, 30, 0), Clear(Milk, 0.4f));
    }, degrees);

    /// <summary>A strip of paper that the scissors have left.</summary>
    static void Curl(Pen pen, SKColor colour)
    {
        pen.Mark(Shape.Oval(2, 18, 30, 7), Clear(Plum, 0.2f));
        pen.Fill(Shape.Tube(Shape.Svg($"M-26 8C-22 -20 4 -22 4 -4C4 10 -14 8 -10 -4C-4 -22 28 -14 26 10"), 10), colour, 2);
    }

    /// <summary>Now and then the paw comes up, feels for the scrap and takes it down. Later another one lies there.</summary>
    sealed class Thief : Component
    {
        static readonly Vector2 below = new(0, -190), there = new(0, -12);

        protected override void OnEnabled() => Run(Steal());

        IEnumerator<Wait> Steal()
        {
            SceneObject scrap = Object.Child("Scrap")!, paw = Object.Child("Paw")!;
            while (true)
            {
                (paw.Position, scrap.Position) = (below, Vector2.Zero);
                yield return scrap.ScaleTo(1, 0.3f, Ease.OutBack);
                yield return Wait.Seconds(5);
                yield return paw.SlideTo(new Vector2(0, -60), 0.8f, Ease.OutBack);
                yield return Wait.Seconds(0.7f);
                yield return paw.SlideTo(there, 0.25f, Ease.OutQuad);
                scrap.SlideTo(below, 0.6f, Ease.InQuad);
                yield return paw.SlideTo(below + there, 0.6f, Ease.InQuad);
                scrap.Scale = Vector2.Zero;
                yield return Wait.Seconds(3);
            }
        }
    }
}
