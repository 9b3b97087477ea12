namespace Kelmo.Games.DanielNaCova;

/// <summary>
/// A lion of glazed bricks, walking in the wall. The body is part of the wall; the head turns to whatever the child
/// carries to a picture.
/// </summary>
static class BrickLion
{
    /// <summary>Where the head sits, from the feet, of a lion that walks to the right.</summary>
    static readonly Vector2 neck = new(56, 98);

    /// <summary>Pale as the glaze around them, so that they don't outshine the pictures.</summary>
    static readonly SKColor gold = Mix(Sun, Linen, 0.4f), mane = Mix(Apricot, Straw, 0.45f);

    /// <summary>From looking to the left to looking to the right.</summary>
    static readonly Picture[] heads = [.. new[] { -1f, -0.5f, 0, 0.5f, 1 }.Select(turn => Material.Bricks.Of(Pen.Draw(pen => DrawHead(pen, turn))))];

    /// <summary>The head alone, an object of the scene.</summary>
    /// <param name="watched">What there is to see just now.</param>
    public static SceneObject Head(Vector2 feet, float scale, bool flip, Func<Vector2?> watched) =>
        new("Lion", at: feet + scale * (flip ? neck with { X = -neck.X } : neck), scale) { heads.Select((head, i) => new Prop(head, active: i == heads.Length / 2)), new Watching(watched) };

    public static void DrawBody(Pen pen)
    {
        pen.Stroke(Shape.Curve(-72, -74, -104, -82, -112, -112, -98, -132), gold, 11);
        pen.Fill(Shape.Oval(-97, -136, 15, 18), mane, 4);
        foreach (float x in new[] { -38f, 52 }) Leg(pen, x, Shade(gold));
        pen.Piece(() =>
        {
            pen.Fill(Shape.Blob(-80, -66, -66, -96, -10, -98, 50, -108, 76, -80, 66, -48, 0, -42, -62, -40), gold, 8);
            foreach (float x in new[] { -64f, 26 }) Leg(pen, x, gold);
        });
        pen.Fill(Shape.Fluff(50, -82, 38, 40, 11), mane, 8);
    }

    static void Leg(Pen pen, float x, SKColor colour)
    {
        pen.Fill(Shape.Box(x - 12, -62, 24, 60, 10), colour, 5);
        pen.Fill(Shape.Box(x - 13, -15, 34, 16, 8), colour, 4);
    }

    /// <param name="turn">-1 looks to the left, 0 to the child, 1 to the right.</param>
    public static void DrawHead(Pen pen, float turn)
    {
        pen.Fill(Shape.Fluff(0, 0, 50, 48, 12), mane, 8);
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Oval(side * 30 - turn * 8, -30, 12, 12), gold, 4);
        pen.Fill(Shape.Oval(turn * 12, 3, 34, 33), gold, 7);
        pen.Fill(Shape.Oval(turn * 30, 16, 20 - 2 * MathF.Abs(turn), 15), Linen, 4);
        pen.Mark(Shape.Oval(turn * 36, 9, 7.5f, 5.5f), Cocoa);
        foreach (int side in new[] { -1, 1 })
            if (side * turn > -0.9f) pen.Mark(Shape.Oval(turn * 20 + side * 15 * (1 - 0.25f * MathF.Abs(turn)), -6, 5.4f, 7), Cocoa);
        pen.Stroke(Shape.Curve(turn * 34 - 8, 21, turn * 34, 25, turn * 34 + 8, 21), Cocoa, 3.6f);
    }

    sealed class Watching(Func<Vector2?> watched) : Component
    {
        const float Quick = 9, Aside = 240;

        float turn;

        protected override void OnFrame()
        {
            float wanted = watched() is Vector2 thing ? Math.Clamp((thing.X - Object.WorldPosition.X) / Aside, -1, 1) : 0;
            turn += (wanted - turn) * MathF.Min(1, Quick * Time.Delta);
            for (int i = 0; i < heads.Length; i++) Object.Children[i].Active = i == (int)MathF.Round((turn + 1) * 2);       // all are painted before
        }
    }
}
