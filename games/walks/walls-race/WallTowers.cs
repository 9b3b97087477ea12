namespace MuralhasDeJerico2;

/// <summary>Three towers beside the line. With each round the next one falls into the city, like a card.</summary>
public sealed class WallTowers : SceneObject
{
    const float Pixel = Field.Pixel, Side = 7.1f, Apart = 2.2f, Lying = -84;

    /// <summary>They stand in front of the wall that goes on below them.</summary>
    const float Forward = 1.5f;

    static readonly Template dust = Bursts.Smoke(Pixel);

    readonly SceneObject[] towers = new SceneObject[3];

    /// <param name="lowest">Where the first one stands.</param>
    public WallTowers(float lowest) : base("Towers")
    {
        for (int i = 0; i < towers.Length; i++)
        {
            float y = lowest + i * Apart;
            towers[i] = new Prop(Pictures.Tower, at: (Side, y), scale: 0.95f * Pixel, name: "Tower", order: Field.OrderAt(y - Forward));
        }
        Add(towers);
    }

    /// <param name="number">From 1.</param>
    public void Fall(int number)
    {
        SceneObject tower = towers[number - 1];
        tower.ShakePosition(0.08f, 0.4f).Then(() => tower.TurnTo(Lying, 0.5f, Ease.InQuad).Then(Land));

        void Land() => dust.Copy(at: tower.WorldPosition + new Vector2(1.2f, 0.4f));
    }
}
