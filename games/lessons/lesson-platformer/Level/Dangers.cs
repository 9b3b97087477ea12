using EnemyScripts;
using Gameplay;
using Projectile;
using Scenario;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>What flies, rolls, hangs or stands in the way, and where it will be in a moment.</summary>
sealed class Dangers
{
    const float Near = 16, Fastest = 10;

    /// <summary>Half of Kiro and half of a danger, with some room.</summary>
    static readonly Vector2 room = new(0.97f, 1.47f);

    Dictionary<SceneObject, (Vector2 Place, Vector2 Speed)> known = [];
    double seenAt;

    public void Watch(Vector2 kiro)
    {
        float passed = (float)(Time.Now - seenAt);
        seenAt = Time.Now;
        var now = new Dictionary<SceneObject, (Vector2, Vector2)>();
        IEnumerable<Component> drops = Scenes.FindAll<ProjectileScript>().Where(it => it.damagesPlayer);
        IEnumerable<Component> all = [.. Scenes.FindAll<Trap>(), .. Scenes.FindAll<EnemyCollider>(), .. drops];
        foreach (Component it in all)
        {
            Vector2 place = it.Object.WorldPosition + (it is EnemyCollider ? new Vector2(0, 0.6f) : default);
            if (it.Object.Name == "Prickles" || MathF.Abs(place.X - kiro.X) > Near) continue;
            Vector2 speed = passed > 0 && known.TryGetValue(it.Object, out var before) ? (place - before.Place) / passed : default;
            now[it.Object] = (place, speed.Length() > Fastest ? default : speed);
        }
        known = now;
    }

    public bool Hit(Vector2 soles, float inSeconds)
    {
        foreach (var (it, (place, speed)) in known)
        {
            Vector2 later = place + speed * inSeconds;
            if (it.Find<PropsMovement>() is { patrols: true } flyer) later.X = flyer.TurnedAt(later.X);
            if (it.Find<SpiderTrap>() is SpiderTrap hanging) later.Y = hanging.StoppedAt(later.Y);
            Vector2 apart = Vector2.Abs(later - soles - new Vector2(0, 0.95f));
            if (apart.X < room.X && apart.Y < room.Y) return true;
        }
        return false;
    }
}
