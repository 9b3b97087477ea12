namespace Art;

/// <summary>
/// Small things that fly to all sides and are gone: something was won, hit or fell into the water.
/// <code>
/// static readonly Template splash = Bursts.Water();
/// splash.Copy(at: place);
/// </code>
/// </summary>
public static class Bursts
{
    const int InFront = 20;

    /// <summary>What flies in a burst, and in a sparkle that goes on: <c>Particles.Sparkle(room, rate, Bursts.Star)</c></summary>
    public static readonly Picture
        Star = Pen.Draw(pen => Ui.DrawStar(pen, 14)),
        Drop = Pen.Draw(pen => pen.Mark(Shape.Drop(0, 0, 9), Mix(Sky, Milk, 0.4f)));

    static readonly Picture[] clouds = [.. new[] { 0.5f, 0.75f, 1f }.Select(size => Pen.Draw(pen => pen.At(0, 0, size, () => Things.Smoke(pen))))];

    /// <param name="scale">For games that count in larger units than the screen's.</param>
    public static Template Stars(float scale = 1) => Of(12, 260, scale, Star);

    public static Template Water(float scale = 1) => Of(16, 400, scale, Drop);

    /// <summary>A puff as large as a person, in which somebody vanishes.</summary>
    public static Template Smoke(float scale = 1) => new(() => new SceneObject("Burst", scale: scale, order: InFront)
    {
        new Particles(clouds) { First = 16, Room = new Vector2(50, 110), Speed = 150, Spread = 360, Gravity = new Vector2(0, 60), Seconds = 0.8f, EndsObject = true },
    });

    /// <param name="speed">Units of the screen a second.</param>
    /// <param name="pictures">Each flying thing is one of these.</param>
    public static Template Of(int count, float speed, float scale, params Picture[] pictures) =>
        new(() => new SceneObject("Burst", scale: scale, order: InFront) { Particles.Burst(count, speed, pictures) });
}
