/*
 * Shows the time left as the height of a flame, and lets cards raise or press it down for a while.
 * Take sends a picture over from the card, and its landing sets one of two countdowns, flare or
 * wind. OnFrame runs both down, works out the height from them and from left, and lets flame and
 * glow follow. Burn clears both.
 */
namespace Kelmo.Games.CardGridPairs;

/// <summary>Burns as high as there is time left.</summary>
/// <param name="left">From 1 to 0.</param>
public sealed class Torch(Func<float> left) : Component
{
    const float Lowest = 0.45f, Highest = 1.7f, Moment = 2.2f;

    static readonly Picture
        glow = Pen.Draw(pen => pen.Glow(0, 0, 190, Clear(Mix(Sun, Apricot, 0.4f), 0.6f))),
        fire = Pen.Draw(Things.Flames),
        gust = Pen.Draw(pen =>
        {
            foreach (var (y, wide) in new[] { (-24f, 70f), (0, 96), (24, 64) })
                pen.Fill(Shape.Tube(Shape.Curve(-wide / 2, y, 0, y - 14, wide / 2, y), 12), Mix(Sky, Milk, 0.5f), 2);
        });

    readonly SceneObject flame = new("Flame"), light = new Prop(glow, at: (0, 40));
    float flare, wind;

    /// <summary>A flame flies over from the card and makes it higher for a moment, or a gust that nearly takes it.</summary>
    public void Take(bool isFire, SceneObject from)
    {
        var flies = new Prop(isFire ? fire : gust, order: 1);
        Object.Add(flies);
        flies.WorldPosition = from.WorldPosition;
        // The effect starts on landing, after 0.8 seconds. It sets the countdown and doesn't add
        // to it, so a second card of the same kind starts the moment again.
        flies.MoveTo(Object.WorldPosition + new Vector2(0, 40), 0.8f, Ease.InOutQuad).Then(() =>
        {
            flies.Destroy();
            if (isFire) flare = Moment;
            else wind = Moment;
        });
    }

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
        // With half the time left the height is 1.075; a fresh flare makes it 1.34, a fresh wind
        // 0.645. Capped at 1, an effect holds its full strength for 1.2 seconds and fades during
        // the last one. At no time left it is 0, not Lowest, so the flame goes out.
        float high = left() <= 0 ? 0 : float.Lerp(Lowest, Highest, left()) * (1 + 0.25f * MathF.Min(1, flare)) * (1 - 0.4f * MathF.Min(1, wind));
        flame.Scale = new Vector2(Smooth.Towards(flame.Scale.X, high, 2 * Time.Delta));
        // Follows the flame as it is now, not its goal. A flare can pass Highest, hence the limit.
        light.Alpha = MathF.Min(1, flame.Scale.X / Highest);
    }
}
