/*
 * Scales a flame and fades its glow in each frame by the share of time that left returns. Flare
 * and Blow just start timers; OnFrame counts them down and works them into the height, and Burn
 * clears both.
 */
namespace Kelmo.Games.CardGridPairs;

/// <summary>Burns as high as there is time left.</summary>
/// <param name="left">From 1 to 0.</param>
public sealed class Torch(Func<float> left) : Component
{
    const float Lowest = 0.45f, Highest = 1.7f, Moment = 2.2f;

    static readonly Picture glow = Pen.Draw(pen => pen.Glow(0, 0, 190, Clear(Mix(Sun, Apricot, 0.4f), 0.6f)));

    readonly SceneObject flame = new("Flame"), light = new Prop(glow, at: (0, 40));
    float flare, wind;

    /// <summary>Higher for a moment.</summary>
    public void Flare() => flare = Moment;

    /// <summary>A gust nearly takes it.</summary>
    public void Blow() => wind = Moment;

    public void Burn() => flare = wind = 0;

    protected override void OnCreated()
    {
        flame.Add(new Flame(() => MathF.Min(1, wind)));
        Object.Add(light);
        Object.Add(new Prop(Pictures.Holder));
        Object.Add(flame);
    }

    protected override void OnFrame()
    {
        flare = MathF.Max(0, flare - Time.Delta);
        wind = MathF.Max(0, wind - Time.Delta);
        // The timers start at 2.2 but count as 1 at most, so a gust holds for 1.2 seconds and
        // fades in the last one. With half the time left the height is 1.075, in a full gust
        // 0.645.
        float high = left() <= 0 ? 0 : float.Lerp(Lowest, Highest, left()) * (1 + 0.6f * MathF.Min(1, flare)) * (1 - 0.4f * MathF.Min(1, wind));
        flame.Scale = new Vector2(Smooth.Towards(flame.Scale.X, high, 2 * Time.Delta));
        light.Alpha = MathF.Min(1, flame.Scale.X / Highest);
    }
}
