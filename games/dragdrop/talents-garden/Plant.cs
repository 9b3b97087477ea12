/*
 * One number, age, drives the whole plant: -1 is a sprout, from 0 it blooms, and from Gone on it
 * rests. BeSprout sets it back, Water starts it, and Grow advances it each frame and calls OnGrown
 * at the end.
 */
namespace Kelmo.Games.ParabolaDosTalentos1;

/// <summary>What grows in a vase: a sprout, then a flower in which a bee wakes up, rubs its eyes and flies off.</summary>
sealed class Plant : SceneObject
{
    const float Opens = 0.8f, Wakes = 1.9f, Gone = 2.9f;

    readonly SceneObject sprout, flower, bee, paws, thirst;

    float age = -1;

    public Plant(Kind kind, bool asksForWater) : base("Plant", at: (0, Pictures.VaseHeight - 12), active: false)
    {
        sprout = new Prop(Pictures.Sprout, name: "Sprout");
        thirst = new Prop(Pictures.Thirst, at: (0, 96), name: "Thirst", active: asksForWater) { new Sway(7) };
        flower = new Prop(kind.Flower, name: "Flower", active: false);
        paws = new Prop(Pictures.Paws);
        bee = new SceneObject("Bee", at: (0, Pictures.StemHeight), scale: 0.8f, active: false) { new AnimalView(Animals.Bee), paws };
        sprout.Add(thirst);
        Add(sprout);
        Add(flower);
        Add(bee);
        Add(new EachFrame(Grow));
    }

    /// <summary>Told once when the flower has opened and its bee has left.</summary>
    public Action OnGrown { get; set; } = () => { };

    public void BeSprout()
    {
        age = -1;
        (sprout.Active, flower.Active, bee.Active) = (true, false, false);
    }

    public void Water()
    {
        // Water counts once; only BeSprout makes the plant ready for it again.
        if (age >= 0) return;
        age = 0;
        (sprout.Active, flower.Active) = (false, true);
    }

    void Grow()
    {
        if (age < 0 || age >= Gone) return;
        age += Time.Delta;
        // Starts at a quarter of the size and reaches the end of the easing at age 0.6, as 0.25 +
        // 0.6 / 0.8 = 1.
        flower.Scale = new Vector2(Ease.OutBack(Math.Clamp(0.25f + age / Opens, 0, 1)));
        bee.Active = age is > Opens and < Gone;
        paws.Active = age < Wakes;
        paws.Position = new Vector2(0, 5 * MathF.Sin(age * 22));
        float away = MathF.Max(0, age - Wakes);
        // The square makes the bee speed up: half a second after waking it is 105 higher, after
        // one second 420.
        bee.Position = new Vector2(90 * away, Pictures.StemHeight + 8 + 420 * away * away);
        // The check at the top stops later frames, so this is reached once per bloom.
        if (age >= Gone) OnGrown();
    }
}
