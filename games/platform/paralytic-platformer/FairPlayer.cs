namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>Runs on, jumps over whatever is in the way, and at the water waits for something to land on.</summary>
sealed class FairPlayer : IFairPlayer
{
    static readonly LayerMask ground = LayerMask.Of(Level.Ground);

    JCP_PlayerMovement? runner;

    public void Play(IHand hand)
    {
        if (hand.Scene is "Game" or "EndGame" && Runner() is JCP_PlayerMovement runner) hand.Keep(Steer(runner));
        else hand.Keep();
    }

    JCP_PlayerMovement? Runner()
    {
        if (!runner.Alive()) runner = Scenes.Find<JCP_PlayerMovement>();
        return runner is { Enabled: true, m_controller: not null } && JCP_GameController.Instance is null or { GameFinish: false } ? runner : null;
    }

    internal static Key[] Steer(JCP_PlayerMovement friends)
    {
        Area body = friends.Get<BoxCollider>().Bounds;
        Vector2 toe = new(body.Most.X, body.Least.Y), middle = new(body.Middle.X, body.Least.Y);
        if (!friends.m_controller.m_collisions.m_below) return [Key.Right];
        if (IsWall(toe) || IsDanger(toe)) return [Key.Right, Key.Space];
        if (!IsEdge(toe)) return [Key.Right];
        if (Lands(friends, middle, friends.m_jumpForce)) return [Key.Right, Key.Space];
        return Lands(friends, toe, 0) ? [Key.Right] : [];
    }

    static bool IsWall(Vector2 toe) => Colliders.Ray(toe + new Vector2(0, 0.3f), Vector2.UnitX, 1.2f, ground) is not null;

    static bool IsDanger(Vector2 toe) => Colliders.InCircle(toe + new Vector2(0.9f, 0.6f), 1.1f).Any(it => it.Object.Tag == "Obstacle");

    static bool IsEdge(Vector2 toe) => Colliders.Ray(toe + new Vector2(0.3f, 0.2f), -Vector2.UnitY, 1.6f, ground) is null;

    /// <summary>Looks along the way through the air whether it ends on something firm or in the water.</summary>
    static bool Lands(JCP_PlayerMovement friends, Vector2 from, float up)
    {
        const float Step = 0.05f, Haste = 0.25f;                      // who stands still flies less far
        var speed = new Vector2(friends.m_velocity.X, up);
        from.Y += 0.2f;
        while (from.Y > 1)
        {
            speed += new Vector2((friends.m_speed - speed.X) * Haste, friends.m_gravity * Step);
            Vector2 way = speed * Step;
            if (speed.Y < 0 && Colliders.Ray(from, Vector2.Normalize(way), way.Length(), ground) is not null) return true;
            from += way;
        }
        return false;
    }
}
