namespace Kelmo.Games.SauloJesus1;

/// <summary>Soap bubbles that fly from one place to another: Kiro's breath, and the splash that washes a part of the wall.</summary>
sealed class Spray() : SceneObject("Spray")
{
    const int Count = 9;

    public void Fly(Vector2 from, Vector2 to, float spread)
    {
        for (int i = 0; i < Count; i++)
        {
            var (aside, up) = MathF.SinCos(i * 2.4f);
            var puff = new Prop(Pictures.Puff, at: ToOwn(from), scale: 0.6f + i % 3 * 0.35f, name: "Puff");
            Add(puff);
            puff.SlideTo(ToOwn(to + new Vector2(aside, up) * spread * (i + 1) / Count), 0.3f + i * 0.05f, Ease.OutQuad).Then(() => puff.FadeTo(0, 0.35f).Then(puff.Destroy));
        }
    }
}
