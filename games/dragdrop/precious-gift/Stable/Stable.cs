using SkiaSharp;

namespace Kelmo.Games.PreciosoPresente;

/// <summary>The stable at night. One lantern on a hook swings, and the light and the shadows with it.</summary>
static class Stable
{
    const float Size = 1.28f;

    static readonly Vector2 hook = new(-499, 450), lantern = new(0, -252);

    static readonly Picture
        /// <summary>Its light is painted: only what is close to the lantern moves, or every frame would be a new picture of the whole screen.</summary>
        Lit = Pen.Draw(pen =>
        {
            const float Far = 1180;
            pen.At(0, -80, Size, () => Scenery.Stable.Draw(pen.Canvas));
            pen.Inside(Shape.Box(-900, -500, 592, 1000, 0), () => pen.At(0, -80, Size, () => Scenery.Stable.Draw(pen.Canvas), flip: true));       // without its own lamp
            foreach (int side in new[] { -1, 1 }) pen.At(side * 560, 176, side < 0 ? 1.9f : 2.2f, () => Furniture.Hay(pen, Straw));
            pen.Line = 5;
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Box(side * 262 - 17, -420, 34, 566, 6), Mix(Chestnut, Clay, 0.35f), 6);
            using SKShader shader = SKShader.CreateRadialGradient(new(hook.X, -hook.Y - lantern.Y), Far,
                [Clear(Sun, 0.34f), Clear(Apricot, 0.16f), Clear(Brick, 0.16f), Clear(Plum, 0.3f)], [0, 0.3f, 0.6f, 1], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = shader };
            pen.Canvas.DrawRect(-900, -500, 1800, 1000, paint);
        }, SKRect.Create(-800, -460, 1600, 920)),
        Shadows = Pen.Draw(pen =>
        {
            foreach (int turn in new[] { 28, 72, 112, 154 })
                pen.At(0, 0, 1, () => pen.Gradient(Shape.Round(2, 44, -5, 270, -24, 270, 24, 44, 5), -20, 20, Clear(Night, 0.13f), Clear(Night, 0.08f)), turn);
        }),
        Lantern = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Stroke(Shape.Svg($"M0 -250V-44"), Cocoa, 6);
            pen.Piece(() =>
            {
                pen.Fill(Shape.Round(8, -36, -14, 36, -14, 28, 56, -28, 56), Mix(Sun, Milk, 0.35f), 5);
                pen.Fill(Shape.Round(6, -10, -48, 10, -48, 46, -10, -46, -10), Clay, 6);
                pen.Fill(Shape.Box(-36, 52, 72, 15, 6), Clay, 4);
            });
            pen.Mark(Shape.Drop(0, 26, 17), Apricot);
            foreach (int side in new[] { -1, 1 }) pen.Stroke(Shape.Svg($"M{side * 20} -10L{side * 16} 52"), Clay, 4);
        });

    public static SceneObject Room() => new("Room")
    {
        new Prop(Lit, order: -2),
        new SceneObject("Hook", at: hook) { new Sway(4, 3.4f), new Prop(Shadows, at: lantern), new Prop(Lantern, at: lantern) },
    };

    /// <summary>A large animal beside the present, which it looks at.</summary>
    public static SceneObject Stands(Animal animal, float x, float y, float size) => new("Stands", at: (x, y), scale: size) { animal.View(flip: x > 0) };

    /// <summary>Only the head of an animal, behind something that hides the rest.</summary>
    public static SceneObject LeansIn(Animal animal, float x, float y, float size) => new("Leans in", at: (x, y), scale: size)
    {
        new Prop(animal.Head), new Sway(3, 2.2f),
    };
}
