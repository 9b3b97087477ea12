namespace Kelmo.Games.DanielNaCova;

/// <summary>The king's garden, where the pictures are looked at. The king and Kiro watch what the child does.</summary>
static class Garden
{
    public static SceneObject Build() => new("Garden") { new Prop(Scenery.PalaceGarden), new Prop(Lawn) };

    public static readonly Picture Lawn = Pen.Draw(pen =>
    {
        pen.Gradient(Shape.Svg($"M-660 100Q0 60 660 100V380H-660Z"), 80, 360, Mix(Meadow, Mint, 0.3f), Mix(Meadow, Olive, 0.15f));
        foreach (var (x, y, colour) in new[] { (-440f, 230f, Coral), (-330f, 320f, Sun), (-250f, 250f, Milk), (270f, 310f, Milk), (350f, 240f, Sun), (440f, 320f, Rose), (-600f, 200f, Milk), (600f, 210f, Sun) }) pen.At(x, y, 0.6f, () => Things.Flower(pen, colour));
    });

    /// <summary>A piece of it, for small windows into the game.</summary>
    public static readonly Picture Piece = Pen.Draw(pen => pen.Gradient(Shape.Box(-390, -140, 780, 280, 0), -140, 140, Mix(Sky, Milk, 0.3f), Mix(Meadow, Mint, 0.4f)));
}
