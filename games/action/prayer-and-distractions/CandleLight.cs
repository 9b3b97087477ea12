namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>
/// The candle's light lies around the girl while it is quiet. Noise drives it back, away from whoever is loud, until only the wick
/// glows; then the room is dim.
/// </summary>
sealed class CandleLight : SceneObject
{
    /// <summary>Of the smallest light, around the flame.</summary>
    const float Least = 0.14f;

    const float Dimmest = 0.5f, Lean = 34;

    /// <summary>Too small to be seen, so that not all of the screen is drawn anew in every frame.</summary>
    const float Step = 0.005f, DimStep = 0.02f;

    /// <summary>From the outside in: the colours of one light.</summary>
    static readonly Picture[] bands =
    [
        Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 0, 372, 350), Clear(Coral, 0.34f));
            pen.Mark(Shape.Oval(0, 0, 338, 316), Mix(Apricot, Coral, 0.3f));
        }),
        Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 298, 278), Mix(Sun, Apricot, 0.25f))),
        Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 0, 252, 234), Mix(Sun, Milk, 0.5f));
            pen.Mark(Shape.Oval(0, 20, 180, 164), Mix(Sun, Milk, 0.66f));
        }),
    ];

    /// <param name="noise">From 0, when all is quiet, to 1.</param>
    /// <param name="wick">Seen from the middle of the whole light.</param>
    /// <param name="from">Where it is loud: below 0 on the left, above on the right.</param>
    public CandleLight(Place at, Vector2 wick, Func<float>? noise = null, Func<float>? from = null, float scale = 1, int order = 0)
        : base("Light", at, scale, order: order)
    {
        var dim = new Curtain(Mix(Night, Plum, 0.3f)) { Touchable = false };
        SceneObject dark = new("Dark") { dim }, glow = new("Glow");
        SceneObject[] parts = [.. bands.Select(it => new Prop(it))];
        glow.Add(parts);
        Add([dark, glow]);
        float lean = 0;
        Add(new EachFrame(() =>
        {
            float loud = Math.Clamp(noise?.Invoke() ?? 0, 0, 1), side = Math.Clamp(from?.Invoke() ?? 0, -1, 1);
            lean = Smooth.Towards(lean, side, Time.Delta * 4);
            loud = MathF.Round(loud / Step) * Step;
            dark.Alpha = MathF.Round(loud * loud * Dimmest / DimStep) * DimStep;
            glow.Position = Vector2.Lerp(default, wick, loud * loud);
            glow.Scale = new Vector2(float.Lerp(1, Least, loud));
            for (int i = 0; i < parts.Length; i++) parts[i].X = -lean * Lean * (parts.Length - 1 - i) / 2;
        }));
    }
}
