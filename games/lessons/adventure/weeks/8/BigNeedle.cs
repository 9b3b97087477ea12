namespace Brotevo;

/// <summary>A needle as high as a house, stuck in the sand. Kiro runs through its eye; no camel does.</summary>
static class BigNeedle
{
    static readonly Picture whole = Pen.Draw(pen =>
    {
        Draw(pen);
        pen.Stroke(Shape.Curve(4, -262, 60, -300, 120, -250, 190, -282, 250, -240), Coral, 9);
    }),
    near = Pen.Draw(pen => pen.Inside(Shape.Box(0, -400, 200, 400, 0), () => Draw(pen)));

    /// <summary>One side of the eye is behind Kiro and the other one before him.</summary>
    public static void Stick(Scene scene, Vector2 at) =>
        scene.Add(new Prop(whole, at, LevelScene.Pixel, name: "Needle", order: -4), new Prop(near, at, LevelScene.Pixel, name: "Near side", order: 4));

    static void Draw(Pen pen) => pen.Piece(() =>
    {
        SKColor steel = Mix(Sky, Milk, 0.45f);
        pen.Fill(Shape.Round(6, -24, 0, 24, 0, 0, 205), steel, 6);
        pen.Fill(Shape.Tube(Shape.Oval(0, -138, 54, 140), 26), steel, 6);
    });
}
