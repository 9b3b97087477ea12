using Engine.Physics;

namespace Kelmo.Games.Generics;

/// <summary>
/// The eyes of who plays a platform game well: runs, jumps over whatever is in the way, and at an edge waits until there is something to
/// land on. <code>hand.Keep(FairRunner.Steer(hero, coin.WorldPosition))</code>
/// </summary>
public static class FairRunner
{
    const float Near = 0.4f, Step = 0.05f, Haste = 0.25f;             // who stands still flies less far
    const int Careful = 3;                                            // from an edge, in units
    const float Waits = 1;                                            // so much further from a danger

    /// <param name="goal">Also behind the hero: then he goes back. Without one he runs to the right.</param>
    /// <param name="lowest">Whoever falls deeper is lost.</param>
    /// <param name="rests">Stops well before each edge and each danger and jumps from there, as a small child does.</param>
    /// <param name="late">Seconds that a jump takes him from seeing a danger: he looks so much further.</param>
    /// <returns>The keys to hold now.</returns>
    public static Key[] Steer(PlatformerMovement hero, Vector2? goal = null, float lowest = 1, bool rests = false, float late = 0)
    {
        Area body = hero.Get<BoxCollider>().Bounds;
        float way = goal is Vector2 place ? place.X - body.Middle.X : 1, side = way < 0 ? -1 : 1;
        Key run = way < 0 ? Key.Left : Key.Right;
        if (goal is Vector2 above && MathF.Abs(way) < Near) return above.Y > body.Most.Y ? [Key.Space] : [];
        var it = new Runner(hero, side, lowest);
        Vector2 toe = new(side > 0 ? body.Most.X : body.Least.X, body.Least.Y), middle = new(body.Middle.X, body.Least.Y);
        if (!hero.m_controller.m_collisions.m_below)
        {
            if (goal is null || it.Lands(middle, hero.m_velocity.Y)) return [run];
            return it.Lands(middle, hero.m_velocity.Y, steers: 0) ? [] : [way < 0 ? Key.Right : Key.Left];
        }
        float sees = MathF.Max(MathF.Abs(hero.m_velocity.X) * late, rests ? Waits : 0);
        if (it.IsWall(toe) || it.IsDanger(toe, sees)) return [run, Key.Space];
        if (it.IsTooHigh(toe) && it.IsEdge(toe)) return [];
        if (it.IsEdge(toe)) return it.Lands(middle, hero.m_jumpForce) ? [run, Key.Space] : it.Lands(toe, 0) ? [run] : [];
        bool isFast = MathF.Abs(hero.m_velocity.X) > 3;               // not who has only just begun to jump
        bool isNearEdge = rests && Enumerable.Range(1, Careful).Any(far => it.IsEdge(toe + new Vector2(side * far, 0)));
        if (isNearEdge) return isFast ? [] : it.Lands(middle, hero.m_jumpForce) ? [run, Key.Space] : [run];
        Vector2 slide = new(hero.m_velocity.X * hero.m_accelerationTimeGrounded * 1.3f, 0);
        return isFast && it.IsEdge(toe + slide) && !it.Lands(middle + slide, hero.m_jumpForce) && !it.Lands(toe + slide, 0) ? [] : [run];
    }

    readonly record struct Runner(PlatformerMovement Hero, float Side, float Lowest)
    {
        LayerMask Ground => Hero.m_controller.m_layerMask;

        /// <summary>One that he can get onto; before a higher one he waits.</summary>
        public bool IsWall(Vector2 toe) => IsBlocked(toe, 0.3f) && !IsTooHigh(toe);

        public bool IsTooHigh(Vector2 toe) => IsBlocked(toe, Hero.m_jumpHeight);

        /// <param name="further">He looks so much further than he must.</param>
        public bool IsDanger(Vector2 toe, float further)
        {
            const float Near = 2, High = 2.2f;
            Vector2 size = new(Near + further, High);
            return Colliders.InBox(toe + new Vector2(Side * size.X / 2, High / 4), size).Any(it => it.Object.Tag == "Obstacle");
        }

        public bool IsEdge(Vector2 toe) => Colliders.Ray(toe + new Vector2(0.3f * Side, 0.2f), -Vector2.UnitY, 1.6f, Ground) is null;

        bool IsBlocked(Vector2 toe, float up) => Colliders.Ray(toe + new Vector2(0, up), new Vector2(Side, 0), 1.2f, Ground) is not null;

        /// <summary>Looks along the way through the air whether it ends on something firm; what moves will have moved by then.</summary>
        /// <param name="steers">0 if he lets go in the air.</param>
        public bool Lands(Vector2 from, float up, float steers = 1)
        {
            PlatformerController[] moving = [.. Scenes.FindAll<PlatformerController>().Where(it => it.Velocity != Vector2.Zero)];
            Vector2 speed = new(Hero.m_velocity.X, up);
            from.Y += 0.2f;
            for (float time = Step; from.Y > Lowest; time += Step)
            {
                speed += new Vector2((steers * Side * Hero.m_speed - speed.X) * Haste, Hero.m_gravity * Step);
                Vector2 way = speed * Step;
                if (speed.Y < 0 && Colliders.Ray(from, Vector2.Normalize(way), way.Length(), Ground) is Hit hit)
                {
                    bool isOnTop = hit.Normal.Y > 0.5f;
                    if (hit.Collider.Object.Find<PlatformerController>() is not PlatformerController it) return isOnTop;
                    if (it.Velocity == Vector2.Zero) return isOnTop && (it.IsFirm || !Hero.m_controller.m_collisions.m_below);          // in the air he doesn't turn round for that
                }
                from += way;
                if (speed.Y < 0 && moving.Any(it => Bears(it, from - it.Velocity * time, -way.Y))) return true;
            }
            return false;
        }

        /// <summary>With some room to both sides.</summary>
        static bool Bears(PlatformerController it, Vector2 foot, float fall)
        {
            const float Edge = 0.6f;
            Area bounds = it.Get<BoxCollider>().Bounds;
            return foot.X > bounds.Least.X + Edge && foot.X < bounds.Most.X - Edge && foot.Y <= bounds.Most.Y + 0.1f && foot.Y > bounds.Most.Y - fall - 0.3f;
        }
    }
}
