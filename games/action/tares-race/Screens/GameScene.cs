/*
 * Builds the playing field once for all levels. Holes and sowers are made first, because the scene
 * objects and the manager must hold the very same ones: what the manager lights or sends off is
 * what the child sees.
 */
namespace Kelmo.Games.ParabolaJoioTrigo;

/// <summary>The field, which stays from level to level; cards, counts and results come over it.</summary>
static class GameScene
{
    public static void Build(Scene scene)
    {
        // The manager draws its turns from the indexes 0 to 10, so Field.Holes needs at least the
        // 11 places that PJT1_GameManager.Holes counts.
        PJT1_HoleBehavior[] holes = [.. Field.Holes.Select(_ => new PJT1_HoleBehavior())];
        PJT1_EnemyBehavior[] sowers = Sowers.New();
        scene.Add(
            Field.Brightens(() => PJT1_GameManager.Found?.m_playerPoints / (float)PJT1_GameManager.Holes ?? 0),
            new SceneObject("Field") { holes.Zip(Field.Holes, Hole), sowers.Select(Sowers.View) },
            Field.Watchdog(),
            new SceneObject("Game") { new PJT1_GameManager { m_holes = holes, m_enemies = sowers } });
    }

    static SceneObject Hole(PJT1_HoleBehavior hole, (float X, float Y, float Size) at) => new("Hole", at: (at.X, at.Y), scale: at.Size, order: Field.OrderAt(at.Y))
    {
        hole,
        new Prop(Pictures.Hole, name: "Normal"),
        new SceneObject("Highlighted", active: false)
        {
            new Image(Pictures.LitHole) { Touchable = true }, new TapArea(200, 200), new Press(hole.Tap), new PJT1_SineLoop(), Wish(),
        },
        Grown("Trigo", Pictures.Wheat, new Prop(Pictures.Sunny)), Grown("Joio", Pictures.Weeds),
    };

    /// <summary>What can grow here.</summary>
    static SceneObject Wish()
    {
        var wish = new Prop(Pictures.Wish, at: (0, 22));
        wish.Alpha = 0.62f;
        return wish;
    }

    /// <summary>
    /// Only the stalks sway; the heap stands outside of them and comes last, so the earth keeps
    /// still and covers their feet.
    /// </summary>
    static SceneObject Grown(string name, Picture plant, params SceneObject[] around) => new(name, active: false)
    {
        around, new SceneObject("Stalks", at: (0, 8)) { new Prop(plant) { new Sway(2) } }, new Prop(Pictures.Heap),
    };
}
