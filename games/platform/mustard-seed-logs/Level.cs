namespace Kelmo.Games.GraoMostarda2;

/// <summary>A log as levels.txt tells it.</summary>
public sealed record LogPlan(int Side, int Leaves, bool Moves, bool HasSnake, bool HasBird)
{
    public static LogPlan Read(string line)
    {
        string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return new(words[0] == "left" ? -1 : 1, int.Parse(words[1]), words.Contains("moves"), words.Contains("snake"), words.Contains("bird"));
    }
}

static class Level
{
    /// <summary>Who lives on the logs is drawn so large.</summary>
    const float Large = 1.25f * Gorge.Pixel;

    /// <summary>Who comes out must be seen, also where a bird sleeps.</summary>
    const int BeforeNests = 2;

    public static LogPlan[][] All()
    {
        IEnumerable<string> lines = GameFiles.Here.Lines("levels.txt").Where(line => !line.StartsWith('#') && line.Trim() != "");
        string[] levels = string.Join('\n', lines).Split("level", StringSplitOptions.RemoveEmptyEntries);
        return [.. levels.Select(level => level.Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(LogPlan.Read).ToArray())];
    }

    /// <summary>All logs of a level, with who lives on them.</summary>
    /// <param name="firstBird">Its number in the song.</param>
    public static SceneObject Build(string name, LogPlan[] plans, int firstBird)
    {
        var level = new SceneObject(name);
        float height = Gorge.Lowest;
        foreach (LogPlan plan in plans)
        {
            height += Gorge.Step(plan.Leaves);
            SceneObject look = new Prop(Pictures.Log, scale: Gorge.Pixel, flip: plan.Side < 0);
            SceneObject log = new("Log", at: (plan.Side * Gorge.LogMiddle, height))
            {
                new GM2_LogScript { Plan = plan, Look = look, m_move = plan.Moves }, look,
            };
            if (plan.HasSnake) log.Add(Snake(plan.Side));
            if (plan.HasBird) log.Add(Bird(plan.Side, firstBird++, snores: !plan.HasSnake));
            level.Add(log);
        }
        return level;
    }

    static SceneObject Snake(int side)
    {
        SceneObject body = new("Snake", active: false, order: BeforeNests) { new Prop(Pictures.Snake, scale: Large, flip: side > 0) };
        SceneObject eyes = new Prop(Pictures.SnakeEyes, scale: Large, name: "Eyes");
        return new SceneObject("Snake hole", at: (side * (Gorge.Wall - Gorge.LogMiddle), 0.1f))
        {
            new GM2_SnakeScript { m_snake = body, Eyes = eyes }, new Prop(Pictures.Hole, scale: Large, flip: side > 0), eyes, body,
        };
    }

    /// <param name="snores">Not under a snake: it would look as if that slept.</param>
    static SceneObject Bird(int side, int number, bool snores)
    {
        var look = new SceneObject("Look", at: (0, 0.4f), scale: 1.25f * Large) { Pictures.Asleep(number).View(flip: side > 0) };
        if (snores) look.Add(Pictures.Snoring(at: (-side * 50, 62)));
        return new("Bird", at: (side * 1.05f, 0)) { new GM2_BirdScript { Number = number }, new Prop(Pictures.Nest, scale: 1.15f * Large), look };
    }
}
