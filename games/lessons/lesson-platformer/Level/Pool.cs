using Collectables;
using Events;
using Gameplay;
using ObjectPool;
using Projectile;
using Scenario;
using Standalone;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>What comes and goes all the time: light, drops, puffs, and whatever rolls.</summary>
static class Pool
{
    const float Pixel = Looks.Pixel, GoesHome = 2.4f;

    /// <summary>More than a third of the screen high, cloud and all: any larger, and he would touch the ceiling of a storey.</summary>
    public const float GrumoSize = 1.26f * Pixel;

    public static readonly Grumo Glad = Animals.Grumos[4] with { Mischief = Mischief.Cheer };

    /// <summary>Under his cloud he has lost his colour; light gives it back.</summary>
    public static readonly Grumo Grumo = Animals.Grumos[4] with { Fur = Mix(Sky, Heather, 0.45f), Temper = Temper.Sad };

    static readonly AudioClip bump = Sounds.Effect("knock");

    /// <param name="word">Hangs on the way.</param>
    public static ObjectPooler Of(Looks looks, string word) => new()
    {
        Pools =
        [
            Some(6, () => Shot("Light", Looks.Light, 0.3f, new ProjectileScript())),
            Some(3, () => Shot("Great light", Looks.GreatLight, 0.6f, new ProjectileScript { specialProjectile = true })),
            Some(24, Drop),
            Some(3, () => Burst("Smoke Kill", Bursts.Smoke(Pixel))),
            Some(6, () => Burst("Splash Kill", Bursts.Water(Pixel))),
            Some(6, GoodMood),
            Some(24, () => Rolling(looks)),
            Some(6, () => Burst("Sparkle", Bursts.Stars(Pixel), high: 0)),
            .. word.CountBy(letter => letter).Select(it => Some(it.Value, () => Letter(it.Key))),
        ],
    };

    static ObjectPooler.Pool Some(int size, Func<SceneObject> build) => new("", new Template(build), size);

    static SceneObject Shot(string name, Picture look, float radius, ProjectileScript script) => new(name, layer: Layers.Still, order: 4)
    {
        new CircleCollider(radius), script, new SceneObject("Look", scale: Pixel) { new Image(look) },
    };

    /// <summary>It goes when Kiro does, else it would still meet him beside his lamp.</summary>
    static SceneObject Drop()
    {
        var script = new ProjectileScript { projectilePower = 200, damagesPlayer = true, vanishTime = 2.2f };
        SceneObject drop = Shot("Drop", Looks.Drop, 0.2f, script);
        drop.Add(new GameEventListener { Event = LessonEvents.PlayerDied, Response = script.Vanish });
        return drop;
    }

    static SceneObject Letter(char letter) => new($"{letter} Coin", layer: Layers.Still, order: 1)
    {
        new CircleCollider(0.5f), new BT_CoinsCollider(),
        new SceneObject("Look", scale: Pixel * 1.3f) { new Image(Pen.Draw(pen => Things.LetterCoin(pen, $"{letter}"))) },
    };

    static SceneObject Burst(string name, Template burst, float high = 1) => new(name) { new Puff(burst, high), new DeactivateOnTime(1) };

    /// <summary>Somebody whose cloud has burst goes home, with a light where it was. From afar nobody takes him for one who still has his.</summary>
    static SceneObject GoodMood()
    {
        var body = new AnimalView(Glad);
        var light = new SceneObject("Light", at: (0, body.Bounds.Height + 34)) { new Image(Looks.Light), new Swing { Vertical = 6, Frequency = 1.2f } };
        var it = new SceneObject("Good mood", order: -2)
        {
            new Puff(Bursts.Smoke(Pixel * 0.7f)), new DeactivateOnTime(GoesHome), new PropsMovement { velocity = 1.6f }, new StaysAshore(),
            new SceneObject("Look", scale: GrumoSize)
            {
                new SceneObject("Day", scale: 0.7f, order: -1) { new Image(Looks.Glow), new PopIn(seconds: 0.35f) }, body, light,
            },
        };
        it.Add(new GameEventListener { Event = LessonEvents.PlayerDied, Response = () => it.Active = false });           // he is under his cloud again
        return it;
    }

    static SceneObject Rolling(Looks looks)
    {
        SceneObject look = looks.Of("roll", 1, isCentred: true);
        return new SceneObject("Rolling thing", tag: "Obstacle", layer: Layers.Still, order: 3)
        {
            new CircleCollider(0.45f), new PropsMovement { velocity = -5 }, new Trap { killOnTrigger = false, trapSfx = bump },
            new Sinks(), new DeactivateOnTime(6),
            look, new EachFrame(() => look.Angle += 500 * Time.Delta),
        };
    }
}

/// <summary>Lets something fly up each time it is handed out.</summary>
sealed class Puff(Template burst, float high = 1) : Component, IPooledObjects
{
    public void OnObjectSpawn() => burst.Copy(at: Object.WorldPosition + new Vector2(0, high));
}
