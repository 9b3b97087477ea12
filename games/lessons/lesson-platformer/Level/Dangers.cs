using EnemyScripts;
using Gameplay;
using Projectile;
using Scenario;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>What flies, rolls, hangs or stands in the way, and where it will be in a moment.</summary>
sealed class Dangers
{
    const float Near = 16, High = 24;

    /// <summary>Half of Kiro and half of a danger, with some room.</summary>
    static readonly Vector2 room = new(0.97f, 1.47f);

    readonly List<(Component It, Vector2 Middle)> known = [];
    double seenAt = -1;

    /// <summary>Looks around; once in a frame is enough.</summary>
    public void Watch(Vector2 kiro)
    {
        if (Time.Now == seenAt) return;
        seenAt = Time.Now;
        known.Clear();
        foreach (Collider near in Colliders.InBox(kiro, new(2 * Near, High)))
        {
            SceneObject it = near.Object;
            if (it.Find<Trap>() is Trap trap && it.Name != "Prickles") known.Add(((Component?)it.Find<PropsMovement>() ?? it.Find<SpiderTrap>() ?? (Component)trap, default));
            else if (it.Find<EnemyCollider>() is EnemyCollider helper) known.Add((helper, new(0, 0.6f)));
            else if (it.Find<ProjectileScript>() is { damagesPlayer: true } drop) known.Add((drop, default));
        }
    }

    /// <summary>Something is near on that side, wherever it goes.</summary>
    public bool IsAhead(Vector2 soles, int side)
    {
        const float Far = 5, High = 4;
        foreach (var (it, _) in known)
            if ((it.Object.WorldPosition.X - soles.X) * side is > -1 and < Far && MathF.Abs(it.Object.WorldPosition.Y - soles.Y) < High) return true;
        return false;
    }

    public bool Hit(Vector2 soles, float inSeconds)
    {
        foreach (var (it, middle) in known)
        {
            Vector2 apart = Vector2.Abs(PlaceOf(it, inSeconds) + middle - soles - new Vector2(0, 0.95f));
            if (apart.X < room.X && apart.Y < room.Y) return true;
        }
        return false;
    }

    static Vector2 PlaceOf(Component it, float inSeconds) => it switch
    {
        PropsMovement flyer => it.Object.WorldPosition with { X = flyer.PlaceIn(inSeconds) },
        SpiderTrap hanging => it.Object.WorldPosition with { Y = hanging.HeightIn(inSeconds) },
        ProjectileScript drop => it.Object.WorldPosition + drop.Speed * inSeconds,
        EnemyCollider helper => it.Object.WorldPosition + new Vector2(helper.Get<Body>().Velocity.X * inSeconds, 0),
        _ => it.Object.WorldPosition,
    };
}
