/*
 * Places one flower and one seed at each x position and shows only one of the two kinds at first.
 * Bloom then swaps them from left to right, with count as the next place.
 */
namespace Kelmo.Games.AcerteAsCores;

/// <summary>Holds a seed for each outline. With each picture one of them blooms.</summary>
sealed class FlowerPot : SceneObject
{
    const float FlowerSize = 0.62f, Earth = 73;

    /// <summary>
    /// Five colours, so a pot can't have more than five seeds.
    /// </summary>
    static readonly Picture[] looks = [.. new[] { Sun, Rose, Lilac, Apricot, Milk }.Select(colour => Pen.Draw(pen => Things.Flower(pen, colour)))];

    readonly SceneObject[] flowers, seeds;
    int count;

    public FlowerPot(int seeds, Place at, bool inBloom = false) : base("Pot", at, scale: 2)
    {
        // Centres the row: three seeds are 73 / 3 = 24.3 apart, at -24.3, 0 and 24.3.
        float Aside(int number) => (number - (seeds - 1) / 2f) * Earth / seeds;
        flowers = [.. Enumerable.Range(0, seeds).Select(i => new Prop(looks[i], at: (Aside(i), 56 + i % 2 * 12), FlowerSize, active: inBloom)
        {
            new Sway(4, 2 + i * 0.3f),
        })];
        this.seeds = [.. Enumerable.Range(0, seeds).Select(i => new Prop(Pictures.Seed, at: (Aside(i), 66), scale: 0.24f, active: !inBloom))];
        Add(flowers);
        Add(new Prop(Pictures.Pot));
        Add(this.seeds);
    }

    /// <summary>The next seed becomes a flower.</summary>
    public void Bloom()
    {
        // Throws once all seeds have bloomed.
        seeds[count].Active = false;
        SceneObject flower = flowers[count++];
        flower.Active = true;
        flower.Scale = default;
        flower.ScaleTo(new Vector2(FlowerSize), 1.2f, Ease.OutBack);
    }
}
