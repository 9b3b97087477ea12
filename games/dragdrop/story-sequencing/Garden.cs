namespace Kelmo.Games.DanielNaCova;

/// <summary>The king's garden, where the pictures are looked at.</summary>
static class Garden
{
    public static SceneObject Build() => new("Garden") { new Prop(Scenery.PalaceGarden), new Prop(Lawn) };

    public static readonly Picture Lawn = Pen.Draw(pen =>
    {
        pen.Gradient(Shape.Svg($"M-660 100Q0 60 660 100V380H-660Z"), 80, 360, Mix(Meadow, Mint, 0.3f), Mix(Meadow, Olive, 0.15f));
        foreach (var (x, y, colour) in new[] { (-570f, 316f, Coral), (-450f, 334f, Milk), (-340f, 310f, Sun), (330f, 322f, Milk), (450f, 304f, Rose), (580f, 330f, Sun) })
            pen.At(x, y, 0.6f, () => Things.Flower(pen, colour));
    });

    /// <summary>A piece of it, for small windows into the game.</summary>
    public static readonly Picture Piece = Pen.Draw(pen => pen.Gradient(Shape.Box(-390, -140, 780, 280, 0), -140, 140, Mix(Sky, Milk, 0.3f), Mix(Meadow, Mint, 0.4f)));
}
