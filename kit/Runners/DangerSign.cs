namespace Kelmo.Games.Generics;

/// <summary>
/// The lost heart that hops over whatever would cost one: so who can't read sees from afar what to keep away from. It stays upright
/// over what turns, and goes when there is nothing left to decide: beside the hero it would look like a hit.
/// <code>new SceneObject("Barrel") { new Prop(barrel), DangerSign.Over(height: 140, hero: () => kiro.WorldPosition.X) }</code>
/// </summary>
public static class DangerSign
{
    static readonly Picture sign = Pen.Draw(pen => pen.At(0, 0, 1.45f, () =>
    {
        pen.Mark(Shape.Oval(0, 0, 34, 34), Clear(Coral, 0.35f));
        Ui.LostHeart.Draw(pen.Canvas);
    }));

    /// <param name="height">Of the sign's middle over the thing's place.</param>
    /// <param name="hero">How far to the right the hero stands now; left out, the sign stays.</param>
    public static SceneObject Over(float height, Func<float>? hero = null) => new Prop(sign, at: (0, height), name: "Danger sign") { new Hangs(height, hero) };

    sealed class Hangs(float height, Func<float>? hero) : Component
    {
        const float Hop = 12, Beat = 4.5f, Near = 170, Fading = 0.2f;

        float time;

        protected override void OnAfterFrame()
        {
            time += Time.Delta;
            SceneObject thing = Object.Parent!;
            Object.Angle = -thing.Angle;
            Object.WorldPosition = thing.WorldPosition + new Vector2(0, (height + Hop * MathF.Abs(MathF.Sin(time * Beat))) * thing.WorldScale);
            bool isLate = thing.WorldPosition.X - hero?.Invoke() < Near * thing.WorldScale;
            Object.Alpha = Smooth.Towards(Object.Alpha, isLate ? 0 : 1, Time.Delta / Fading);
        }
    }
}
