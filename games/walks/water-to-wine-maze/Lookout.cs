namespace Labirinto;

/// <summary>Knows the maze that is played: where the wolves will look, and when it is safe to go.</summary>
sealed class Lookout(GameManager game, FirstMove move) : Component
{
    /// <summary>Kiro needs half a second from place to place. Further ahead than this nobody plans.</summary>
    const float Step = 0.5f;

    /// <summary>The same for who is shown each step.</summary>
    const float ShownStep = 1.7f;

    const int Furthest = 80;

    static readonly (int X, int Y)[] moves = [(0, 0), (1, 0), (-1, 0), (0, 1), (0, -1)];

    /// <summary>
    /// The next step to the jar, for a hand that shows it; none while a wolf might see Kiro there. Where nobody gets through step by step it
    /// is a whole stretch.
    /// </summary>
    public Vector2 NextStep()
    {
        if (!game.IsPlaying) return default;
        Vector2 kiro = game.m_player.WorldPosition;
        (int X, int Y) at = Ways.PlaceOf(kiro);
        IReadOnlyList<(int X, int Y)> slow = Plan(ShownStep), way = slow.Count > 0 ? slow : Plan();
        if (!HasBegun) way = [.. way.SkipWhile(place => place == at)];
        return way.Count == 0 || way[0] == at ? default : Ways.Straight(kiro, way, most: slow.Count > 0 ? 1 : way.Count);
    }

    /// <summary>The wolves stand until then.</summary>
    public bool HasBegun => move.IsMade;

    /// <summary>For a fair player: the next steps to the jar that no wolf sees. Waiting is one too; nothing if there is no such way.</summary>
    /// <param name="step">Seconds from place to place.</param>
    public IReadOnlyList<(int X, int Y)> Plan(float step = Step)
    {
        Field field = game.m_currentLevel!.Maze.Field;
        EnemyBehaviour[] wolves = [.. Scenes.FindAll<EnemyBehaviour>()];
        (int X, int Y) start = Ways.PlaceOf(game.m_player.WorldPosition), jar = Ways.PlaceOf(field.PlaceOf('J'));
        (int X, int Y, int Time)[] way = Search.Way((start.X, start.Y, Time: 0), at => (at.X, at.Y) == jar, Next) ?? [];
        return [.. way.Select(at => (at.X, at.Y))];

        IEnumerable<(int X, int Y, int Time)> Next((int X, int Y, int Time) at) => at.Time == Furthest ? [] : moves
            .Select(move => (X: at.X + move.X, Y: at.Y + move.Y, Time: at.Time + 1))
            .Where(to => !field.IsSolid(to.X, to.Y) && !Array.Exists(wolves, wolf => MaySee(wolf, field, (at.X, at.Y), to, step)));
    }

    /// <summary>Whether it looks there, or is so near that no child would go, while Kiro goes from one place to the next.</summary>
    static bool MaySee(EnemyBehaviour wolf, Field field, (int X, int Y) from, (int X, int Y, int Time) to, float step)
    {
        const float Careful = 0.3f, TooNear = 1.3f;
        float start = (to.Time - 1) * step, end = to.Time * step;
        foreach (float time in new[] { start, end })
            if (Vector2.Distance(wolf.PlaceIn(time), Field.Middle(to.X, to.Y)) < TooNear) return true;
        float look = wolf.UntilLook;
        while (look < start - Careful) look += EnemyBehaviour.Every;
        return look <= end + Careful && (IsInLight(wolf, field, from, look) || IsInLight(wolf, field, (to.X, to.Y), look));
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
