/*
 * Holds the drawings that several scenes share. Mist and the icon are made once, letter stones
 * once for each letter, while bubbles and frames are drawn anew on each call because they depend
 * on the size or picture handed in.
 */
using System.Collections.Concurrent;
using SkiaSharp;

namespace Kelmo.Games.DiscipulosDeJesusEigthNine;

static class Pictures
{
    /// <summary>
    /// One picture for each letter. If two threads ask for a new letter at once it may be drawn
    /// twice, but both get the same one back.
    /// </summary>
    static readonly ConcurrentDictionary<char, Picture> stones = [];

    public static readonly Picture
        Mist = Pen.Draw(pen =>
        {
            foreach (var (x, y, wide) in new[] { (-230f, 0f, 340f), (60f, 26f, 440f), (330f, -20f, 300f) })
                pen.At(x, y, 1, () =>
                {
                    using SKShader shader = SKShader.CreateRadialGradient(
                        default, wide, [Clear(Milk, 0.95f), Clear(Milk, 0.7f), Clear(Milk, 0)], [0, 0.5f, 1],
                        SKShaderTileMode.Clamp, SKMatrix.CreateScale(1, 0.22f));
                    // The gradient is flattened by the same 0.22 as the oval, so it has faded to
                    // nothing exactly at the rim and no edge shows.
                    using var paint = new SKPaint { Shader = shader };
                    pen.Canvas.DrawOval(0, 0, wide, wide * 0.22f, paint);
                });
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(-52, 92, 0.92f, () => Cast.Peter.Draw(pen, Pose.Walk(0.1f)));
            pen.At(48, 96, 1.05f, () => Cast.Jesus.Draw(pen, Pose.Walk(0.6f)));
        });

    public static Picture Stone(char letter) => stones.GetOrAdd(letter, _ => Pen.Draw(pen => Things.LetterStone(pen, $"{letter}")));

    /// <summary>What a friend says: paper, with room for boxes, whose tail points down to him.</summary>
    public static Picture Bubble(float width, float height, float tail) => Pen.Draw(pen =>
    {
        pen.Line = 5;
        // A width of 460 keeps the foot between -160 and 160. Below a width of 140 the limits
        // cross and Math.Clamp throws.
        float foot = Math.Clamp(tail, 70 - width / 2, width / 2 - 70);              // not out of a round corner
        // The tail starts 8 inside the paper, so that the two join into one outline. Its tip
        // follows the unclamped tail and may lean out beyond the foot.
        SKPath paper = Shape.Box(-width / 2, -height / 2, width, height, 34).Plus(
            Shape.Round(4, foot - 26, height / 2 - 8, tail + 8, height / 2 + 44, foot + 26, height / 2 - 8));
        pen.Mark(paper.Move(4, 9), Clear(Plum, 0.22f));
        pen.Fill(paper, Milk, 0);
    });

    /// <summary>On paper like that of a bubble.</summary>
    public static Picture Framed(Picture shown) => Pen.Draw(pen =>
    {
        // A margin of 9 on each side: a picture of 200 by 136 gets paper of 218 by 154.
        SKPath paper = Shape.Box(shown.Bounds.Left - 9, shown.Bounds.Top - 9, shown.Bounds.Width + 18, shown.Bounds.Height + 18, 30);
        pen.Mark(paper.Move(2, 5), Clear(Plum, 0.22f));
        pen.Fill(paper, Milk, 0);
        shown.Draw(pen.Canvas);
    });
}
