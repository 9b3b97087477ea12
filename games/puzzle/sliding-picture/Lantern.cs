/*
 * Turns one number, asked for in every frame, into a candle: it sets the wax's height, puts flame
 * and glow on top, and swaps them for smoke at 0.
 */
namespace Kelmo.Games.CaminhoVerdadeVida1;

/// <summary>A large lantern, in which the candle shows how much time is left.</summary>
sealed class Lantern : SceneObject
{
    const float Wax = 190, Foot = 62;

    readonly SceneObject wax = new Prop(Pictures.Wax, at: (0, Foot), name: "Wax"),
        flame = new("Flame", at: (0, Foot + Wax)) { new Flame() },
        glow = new Prop(Pictures.Glow, at: (0, Foot + Wax), name: "Glow"),
        smoke = new Prop(Pictures.Smoke, at: (0, Foot + 30), name: "Smoke", active: false);

    /// <param name="left">From 1 to 0, asked in every frame.</param>
    public Lantern(Func<float> left, Vector2 at, float scale = 1) : base("Candle", at, scale)
    {
        Add([new Prop(Pictures.LanternBack), glow, wax, smoke, flame, new Prop(Pictures.LanternFront)]);
        Add(new EachFrame(() =>
        {
            // At 0 a stub of 0.07 remains, about 13 of 190. At one half the wax is 0.535 high, and
            // the flame stands at 62 + 190 * 0.535, about 164.
            float now = left(), high = float.Lerp(0.07f, 1, now);
            wax.Scale = new Vector2(1, high);
            flame.Y = glow.Y = Foot + Wax * high;
            flame.Active = glow.Active = now > 0;
            smoke.Active = now <= 0;
        }));
    }
}
