namespace Kelmo.Games.GraoMostarda2;

/// <summary>Where to go on a log, and when to jump: for the hand that helps and for the fair player.</summary>
static class Lookout
{
    /// <summary>From here a bird is in reach, but no snake reaches him from its hole before he has it.</summary>
    const float Bird = 0.95f, Safe = 0.55f, Needs = 1;

    /// <summary>So near his goal he is there. In the first level no log slides, and he may jump from anywhere below the next one.</summary>
    static float Close => GM2_GameController.instance.m_level == 1 && Kiro?.Log is GM2_LogScript log && !HasBird(log) ? 0.4f : 0.14f;

    /// <summary>How far aside he has to go on his log; 0 where he may jump or has to wait.</summary>
    public static float Way => Goal is float goal && Kiro is { } kiro && MathF.Abs(goal - kiro.Object.X) > Close ? goal - kiro.Object.X : 0;

    /// <summary>So many leaves the next jump takes; 0 while it isn't time for one.</summary>
    public static int Leaves => Way == 0 ? Soon : 0;

    /// <summary>The same, also while he only has to wait until a log has slid back.</summary>
    public static int Soon =>
        Kiro is { Log: GM2_LogScript log } && !HasBird(log) && Above(log) is GM2_LogScript above && (Way == 0 || log.m_move || above.m_move) ? above.Plan.Leaves : 0;

    /// <summary>Sleeps on a log that he has jumped past.</summary>
    public static GM2_BirdScript? BirdBelow => Kiro?.Log is not GM2_LogScript log ? null :
        GM2_GameController.instance.m_logs.TakeWhile(it => it != log).Select(it => it.Object.Find<GM2_BirdScript>()).FirstOrDefault(it => it is not null);

    static GM2_PlayerScript? Kiro => GM2_GameController.Found is { m_playable: true, m_player: { m_onGround: true } kiro } ? kiro : null;

    static float? Goal
    {
        get
        {
            if (Kiro?.Log is not GM2_LogScript log) return null;
            if (!HasBird(log) && BirdBelow is not null) return -2 * log.Plan.Side;                  // over the end of the log, onto the one below
            if (!HasBird(log)) return Above(log) is GM2_LogScript above ? (log.Object.X + above.Object.X) / 2 : null;
            return log.Plan.Side * (log.Object.Find<GM2_SnakeScript>() is { ComesIn: < Needs } ? Safe : Bird);
        }
    }

    static bool HasBird(GM2_LogScript log) => log.Object.Find<GM2_BirdScript>() is not null;

    static GM2_LogScript? Above(GM2_LogScript log)
    {
        var logs = GM2_GameController.instance.m_logs;
        return logs.ElementAtOrDefault(logs.IndexOf(log) + 1);
    }
}
