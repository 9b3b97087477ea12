/*
 * Draws the small signs that tell a task without words, and the larger things a turn is set up
 * with: cloth, spotlight, podium and empty frames. The signs are built around 0 and made once,
 * while Podium, Wanted and Place draw anew for the words or sizes they are given. Several signs
 * show one animal twice, in colour and as a silhouette in Ink, so that both have the same outline.
 */
namespace Kelmo.Games.GiraGira;

/// <summary>What is to be done, without words: on the fields of the wheel, and before each turn. About 100 wide.</summary>
static class Signs
{
    public static readonly SKColor Ink = Mix(Cocoa, Night, 0.4f);

    public static readonly Picture
        Questions = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Box(-46, -44, 92, 70, 24).Plus(Shape.Round(3, -18, 18, -30, 48, 12, 20)), Milk, 5);
            new TextBlock("?", new TextStyle(62, Pomegranate, Weight.Bold)).Draw(pen.Canvas, 0, -10);
        }),
        Picture = Pen.Draw(pen =>
        {
            // Fans three cards by 10 degrees each, with the middle one higher. The right card
            // covers part of the middle one, so the star has to come after the loop.
            for (int i = -1; i <= 1; i++) pen.At(i * 30, i == 0 ? -8 : 2, 1, () => pen.Fill(Shape.Box(-24, -34, 48, 62, 8), i == 0 ? Sun : Milk, 4), i * 10);
            pen.At(0, -10, 0.4f, () => Ui.DrawStar(pen, 46));
        }),
        Shadow = Pen.Draw(pen =>
        {
            // Both sheep come from this one picture; the shadow is drawn first and a little
            // larger, so it shows behind the animal.
            Picture sheep = Ui.Centred(Animals.Sheep.Standing, 66);
            pen.At(20, -12, 1.15f, () => Ui.Silhouette(sheep, Ink, rim: 3).Draw(pen.Canvas));
            pen.At(-20, 12, 1, () => sheep.Draw(pen.Canvas));
        }),
        Letters = Pen.Draw(pen =>
        {
            foreach (var (letter, x, y, colour, turn) in new[] { ("A", -30f, -8f, Coral, -8f), ("B", 16f, -18f, Lake, 6f), ("C", 6f, 28f, Olive, 4f) })
                pen.At(x, y, 1, () => Tiles.Of(letter, colour, 46).Draw(pen.Canvas), turn);
        }),
        Sequence = Pen.Draw(pen =>
        {
            for (int i = 0; i < 3; i++)
                pen.At((i - 1) * 36, 16 - i * 16, 1, () =>
                {
                    // The cards climb like steps: 1 at (-36, 16), 2 at (0, 0), 3 at (36, -16).
                    // They are 40 wide but 36 apart, so each lies a little over the one before.
                    pen.Fill(Shape.Box(-20, -24, 40, 48, 8), Milk, 4);
                    new TextBlock($"{i + 1}", new TextStyle(36, Denim, Weight.Bold)).Draw(pen.Canvas, 0, -1);
                });
        }),
        Scene = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Box(-48, -38, 96, 70, 10), Straw, 5);
            // The window is cut at full size and then made small: 1240 by 880 becomes about 77 by
            // 55, which leaves a straw border inside the 96 by 70 card.
            pen.At(0, -3, 0.062f, () => pen.Inside(Shape.Box(-620, -440, 1240, 880, 60), () => pen.At(0, 0, 1.25f, () => Scenery.Galilee.Draw(pen.Canvas))));
            pen.At(0, 34, 0.62f, () => Ui.Seal(Icon.Up, Lake, 30).Draw(pen.Canvas));
        }),
        Fits = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Oval(0, 0, 46, 44), Milk, 5);
            Picture fish = Ui.Centred(Animals.OrangeFish.Standing, 62);
            // The dark fish is the gap and the coloured one the piece that belongs there, so the
            // gap is drawn first.
            pen.At(0, -14, 1, () => Ui.Silhouette(fish, Ink).Draw(pen.Canvas));
            pen.At(12, 20, 1, () => fish.Draw(pen.Canvas), -8);
        });

    /// <summary>A white cloth with a lamp behind it, for shadows.</summary>
    public static readonly Picture Cloth = Pen.Draw(pen =>
    {
        pen.Line = 6;
        pen.Fill(Shape.Box(-392, -168, 784, 20, 8), Clay, 5);
        SKPath cloth = Shape.Round(14, -372, -152, 372, -152, 366, 150, 180, 158, 0, 150, -180, 158, -366, 150);
        pen.Fill(cloth, Mix(Linen, Milk, 0.5f), 6);
        // The ovals lie on each other, so the light gathers in the middle: one layer covers 0.13,
        // all three together about 0.34.
        for (int ring = 3; ring > 0; ring--) pen.Mark(Shape.Oval(0, 6, 110 * ring, 46 * ring), Clear(Sun, 0.13f), cloth);
    });

    /// <summary>Light that falls on something from above.</summary>
    public static readonly Picture Spot = Pen.Draw(pen =>
    {
        pen.Gradient(Shape.Round(4, -34, -420, 34, -420, 150, 120, -150, 120), -420, 130, Clear(Milk, 0.1f), Clear(Sun, 0.42f));
        // The pool is as wide as the foot of the beam, 150 to each side; change both together.
        pen.Mark(Shape.Oval(0, 122, 150, 26), Clear(Mix(Sun, Milk, 0.5f), 0.6f));
    });

    /// <summary>Whoever can be chosen stands on one; its top is at 0. In front it says who that is.</summary>
    public static Picture Podium(string words) => Pen.Draw(pen =>
    {
        pen.Line = 5;
        pen.Mark(Shape.Oval(6, 74, 146, 22), Clear(Cocoa, 0.35f));
        pen.Piece(() =>
        {
            pen.Fill(Shape.Svg($"M-138 0V56C-138 84 138 84 138 56V0Z"), Pomegranate, 8);
            pen.Fill(Shape.Oval(0, 0, 138, 20), Mix(Sun, Straw, 0.3f), 0);
        });
        // A paler oval within the top, so the place to stand on looks lit.
        pen.Mark(Shape.Oval(0, 0, 118, 13), Clear(Milk, 0.5f));
        new TextBlock(words, new TextStyle(32, Milk, Weight.SemiBold) { Width = 250, Lines = 1 }).Draw(pen.Canvas, 0, 46);
    });

    /// <summary>Here a picture is missing in which somebody can be seen.</summary>
    public static Picture Wanted(float width, float height, Picture who) => Pen.Draw(pen =>
    {
        // Takes its frame from Place, then lays the figure and the question mark over it. Both go
        // by the height alone: at 200 the figure gets 144 and the mark 72, so a narrow frame may
        // be too small for a broad figure.
        Place(width, height, "").Draw(pen.Canvas);
        Ui.Silhouette(Ui.Centred(who, height * 0.72f), Clear(Linen, 0.55f)).Draw(pen.Canvas);
        new TextBlock("?", new TextStyle(height * 0.36f, Cocoa, Weight.Bold)).Draw(pen.Canvas, 0, 0);
    });

    /// <summary>Here a picture is missing.</summary>
    public static Picture Place(float width, float height, string sign) => Pen.Draw(pen =>
    {
        pen.Line = 5;
        pen.Fill(Shape.Box(-width / 2, -height / 2, width, height, 20), Mix(Straw, Linen, 0.3f), 6);
        // Leaves a border of 12 on each side, so width and height must both be more than 24.
        pen.Mark(Shape.Box(12 - width / 2, 12 - height / 2, width - 24, height - 24, 12), Mix(Plum, Cocoa, 0.35f));
        new TextBlock(sign, new TextStyle(height * 0.5f, Linen, Weight.Bold)).Draw(pen.Canvas, 0, 0);
    });
}
