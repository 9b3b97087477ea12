namespace Labirinto;

/// <summary>Knows the maze that is played: where the wolves will look, and when it is safe to go.</summary>
sealed class Lookout(GameManager game, FirstMove move) : Component
{
    /// <summary>Kiro needs half a second from place to place. Further ahead than this nobody plans.</summary>
    const float Step = 0.5f;

    const int Furthest = 80;

    /// <summary>So many such steps somebody stands who waits for the hand to show the next stretch.</summary>
    const int Stands = 3;

    static readonly (int X, int Y)[] sides = [(1, 0), (-1, 0), (0, 1), (0, -1)];

    /// <summary>The wolves stand until then.</summary>
    public bool HasBegun => move.IsMade;

    /// <summary>The next straight stretch to the jar, for a hand that shows it; nothing while he had better wait.</summary>
    public Vector2 NextStep() => game.IsPlaying ? Next(Stands) : default;

    /// <param name="stands">So many steps he stands at its end, where no wolf may see him.</param>
    public Vector2 Next(int stands = 0)
    {
        Vector2 kiro = game.m_player.WorldPosition;
        (int X, int Y) at = Ways.PlaceOf(kiro);
        IEnumerable<(int X, int Y)> way = Plan(stands);
        if (!HasBegun) way = way.SkipWhile(place => place == at);
        (int X, int Y) to = way.FirstOrDefault(at);
        if (to == at) return default;
        Vector2 left = Field.Middle(to.X, to.Y) - kiro;
        return to.X == at.X ? left with { X = 0 } : left with { Y = 0 };
    }

    /// <summary>The ends of all stretches to the jar on which no wolf sees him. Waiting is one too; nothing if there is no such way.</summary>
    public IReadOnlyList<(int X, int Y)> Plan(int stands = 0)
    {
        Field field = game.m_currentLevel!.Maze.Field;
        EnemyBehaviour[] wolves = [.. Scenes.FindAll<EnemyBehaviour>()];
        var known = new Dictionary<(int X, int Y, int Time), bool>();
        (int X, int Y) start = Ways.PlaceOf(game.m_player.WorldPosition), jar = Ways.PlaceOf(field.PlaceOf('J'));
        (int X, int Y, int Time)[] way = Search.Way((start.X, start.Y, Time: 0), at => (at.X, at.Y) == jar, Stretches) ?? [];
        return [.. way.Select(at => (at.X, at.Y))];

        IEnumerable<(int X, int Y, int Time)> Stretches((int X, int Y, int Time) at)
        {
            if (at.Time >= Furthest || !IsSafe(at)) yield break;
            yield return at with { Time = at.Time + 1 };
            foreach (var (x, y) in sides)
                for (var to = at; ;)
                {
                    var next = (X: to.X + x, Y: to.Y + y, Time: to.Time + 1);
                    if (field.IsSolid(next.X, next.Y) || !IsSafe(to) || !IsSafe(next with { Time = to.Time })) break;
                    to = next;
                    if ((to.X, to.Y) == jar) yield return to;
                    else if (Enumerable.Range(to.Time, stands).All(time => IsSafe(to with { Time = time }))) yield return to with { Time = to.Time + stands };
                }
        }

        bool IsSafe((int X, int Y, int Time) at)
        {
            if (!known.TryGetValue(at, out bool isSafe)) known[at] = isSafe = !Array.Exists(wolves, wolf => MaySee(wolf, field, (at.X, at.Y), at.Time * Step));
            return isSafe;
        }
    }

    /// <summary>Whether it looks there, or is so near that no child would go, in the step that begins then.</summary>
    static bool MaySee(EnemyBehaviour wolf, Field field, (int X, int Y) place, float start)
    {
        const float Careful = 0.3f, TooNear = 0.9f;
        float end = start + Step;
        foreach (float time in new[] { start, end })
            if (Vector2.Distance(wolf.PlaceIn(time), Field.Middle(place.X, place.Y)) < TooNear) return true;
        float look = wolf.UntilLook;
        while (look < start - Careful) look += EnemyBehaviour.Every;
        return look <= end + Careful && IsInLight(wolf, field, place, look);
    }

    /// <summary>Whether a place lies in a wolf's light then.</summary>
    public static bool IsInLight(EnemyBehaviour wolf, Field field, (int X, int Y) place, float time)
    {
        Vector2 eyes = wolf.PlaceIn(time), way = Field.Middle(place.X, place.Y) - eyes, heading = wolf.HeadingIn(time);
        float ahead = Vector2.Dot(way, heading), aside = MathF.Abs(way.X * heading.Y - way.Y * heading.X);
        if (ahead < 0 || ahead > EnemyBehaviour.Sees + 0.5f || aside > 0.6f) return false;
        for (float far = 0; far < ahead; far += 0.5f)
            if (Ways.PlaceOf(eyes + heading * far) is var (x, y) && field.IsSolid(x, y)) return false;
        return true;
    }
}
