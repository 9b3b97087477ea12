/*
 * Draws the stable with a swinging lantern. Room hangs the glow and the lamp from one swaying
 * hook, so both turn about the same point. The hook sits 220 above the given place and its
 * pictures 220 below the hook: for (100, 50) the hook is at (100, 270) and the lamp back at (100,
 * 50). LeansIn is separate and gives an animal's head a sway of its own.
 */
using SkiaSharp;

namespace Kelmo.Games.PreciosoPresente;

/// <summary>The stable at night. One lantern on a hook swings, and the light and the shadows with it.</summary>
static class Stable
{
    /// <summary>
    /// Radius of the glow and reach of its shadows.
    /// </summary>
    const float Far = 1100;

    static readonly Picture
        Light = Pen.Draw(pen =>
        {
            using SKShader shader = SKShader.CreateRadialGradient(default, Far, [Clear(Sun, 0.3f), Clear(Apricot, 0.1f), Clear(Night, 0.3f), Clear(Night, 0.62f)], [0, 0.24f, 0.5f, 1], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = shader };
            // Reaches to 1760, beyond the gradient's 1100; Clamp fills the rest with the darkest,
            // last colour.
            pen.Canvas.DrawCircle(0, 0, 1.6f * Far, paint);
            // Four wedges that start near the lamp, 6 wide, and widen to 92 at Far.
            foreach (int turn in new[] { 24, 62, 118, 156 })
                pen.At(0, 0, 1, () => pen.Mark(Shape.Round(2, 20, -3, Far, -46, Far, 46, 20, 3), Clear(Night, 0.13f)), turn);
        }),
        Lantern = Pen.Draw(pen =>
        {
            pen.Line = 5;
            // In a picture y runs downwards, so the cord's upper end at -220 meets the hook.
            pen.Stroke(Shape.Svg($"M0 -220V-44"), Cocoa, 6);
            pen.Piece(() =>
            {
                pen.Fill(Shape.Round(8, -36, -14, 36, -14, 28, 56, -28, 56), Mix(Sun, Milk, 0.35f), 5);
                pen.Fill(Shape.Round(6, -10, -48, 10, -48, 46, -10, -46, -10), Clay, 6);
                pen.Fill(Shape.Box(-36, 52, 72, 15, 6), Clay, 4);
            });
            // Drawn after the glass, which would cover it otherwise; the side bars follow last.
            pen.Mark(Shape.Drop(0, 26, 17), Apricot);
            foreach (int side in new[] { -1, 1 }) pen.Stroke(Shape.Svg($"M{side * 20} -10L{side * 16} 52"), Clay, 4);
        });

    /// <param name="lantern">Where it hangs, from the middle.</param>
    public static SceneObject Room(Vector2 lantern) => new("Room")
    {
        new Prop(Scenery.Stable, at: (0, 60), scale: 1.17f),
        new SceneObject("Hook", at: lantern + new Vector2(0, 220))
        {
            new Sway(4, 3.4f),
            new Prop(Light, at: (0, -220)), new Prop(Lantern, at: (0, -220)),
        },
    };

    /// <summary>An animal that leans in from the side, as large as the present.</summary>
    public static SceneObject LeansIn(Animal animal, float x, float y, float size) => new("Leans in", at: (x, y), scale: size) { new Prop(animal.Head), new Sway(3, 2.2f) };
}
