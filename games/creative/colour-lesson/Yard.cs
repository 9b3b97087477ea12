namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>The dyer's yard at noon: wet cloths hang on lines and move in the wind.</summary>
static class Yard
{
    static readonly Picture rope = Pen.Draw(pen => pen.Stroke(Shape.Curve(-680, 30, 0, -14, 680, 30), Mix(Clay, Linen, 0.4f), 5));

    static readonly int[] line = [Dye.Yellow, Dye.Purple, Dye.Orange, Dye.Blue, Dye.White, Dye.Green, Dye.Red];

    static readonly Picture[] wet = [.. line.Select(dye => Pen.Draw(pen => Pictures.DrawCloth(pen, Mix(Dye.All[dye].Colour, Milk, 0.15f))))];

    public static SceneObject Land() => new("Yard")
    {
        new Prop(Pictures.Yard),
        new SceneObject("Line", at: (0, 214))
        {
            new Prop(rope),
            wet.Select((cloth, i) => new Prop(cloth, at: ((i - 3) * 186, 14 + MathF.Abs(i - 3) * 8), scale: 1.15f) { new Sway(3, 2.4f) }),
        },
    };

    /// <summary>Large and close in front.</summary>
    public static SceneObject Jars() => new("Jars")
    {
        new Foreground(Front.Jars, Corner.Left, size: 0.6f), new Foreground(Front.Jars, Corner.Right, size: 0.6f),
    };
}
