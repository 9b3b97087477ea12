namespace Kelmo.Games.NascimentoDeMoises1;

/// <summary>Who comes into her way: most sit on the ground, and a third of them fly as high as only a jump reaches.</summary>
static class Comers
{
    const float StorkHeight = 3.1f;

    static readonly Vector2 low = new(0.6f, 0.5f), high = new(0.9f, 1);

    public static Template[] All(NM_PlayerMovement player)
    {
        Template stork = new(() => new SceneObject("Stork")
        {
            new NM_EnemyBehaviour(player, Sounds.Effect("bird")) { IsHigh = true }, new BoxCollider(high, new Vector2(0, StorkHeight)) { IsSolid = false },
            new SceneObject("Look", at: (0, StorkHeight - 0.95f), scale: 1.1f * Bank.Pixel) { Pictures.Stork.Moving(flip: true, seconds: 0.6f) },
        });
        return
        [
            Low("Frog", "frog", 1, () => Animals.Frog.View(flip: true)), stork,
            Low("Tortoise", "knock", 1, () => Animals.Tortoise.Moving(flip: true, seconds: 1.6f)), stork,
            Low("Washing stone", "drip", 0.9f, () => new Image(Pictures.Stone)),
            Low("Crab", "tick", 1, () => Animals.Crab.Moving()),
            Low("Duck", "bubbles", 1, () => Animals.Duck.View(flip: true)),
        ];

        Template Low(string name, string sound, float size, Func<Component> look) => new(() => new SceneObject(name)
        {
            new NM_EnemyBehaviour(player, Sounds.Effect(sound)), new BoxCollider(low, new Vector2(0, low.Y / 2)) { IsSolid = false },
            new SceneObject("Look", scale: size * Bank.Pixel) { look() },
        });
    }
}
