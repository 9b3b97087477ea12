namespace Kelmo.Games.GraoMostarda2;

/// <summary>Where to go on a log, and when to jump: for the hand that helps and for the fair player.</summary>
static class Lookout
{
    /// <summary>From here a bird is in reach, but no snake reaches him from its hole before he has it.</summary>
    const float Bird = 0.95f, Safe = 0.55f, Needs = 1;

    /// <summary>From the middle of his log to its inner end, from where the next one is above him as long as possible.</summary>
    const float Inwards = 2;

    /// <summary>He doesn't come down on its very edge.</summary>
    const float Spare = 0.1f;

    /// <summary>How far aside he has to go on his log; 0 where he may jump or has to wait.</summary>
    public static float Way => Goal is float goal && Kiro is { Log: GM2_LogScript log } kiro && MathF.Abs(goal - kiro.Object.X) > (HasBird(log) ? 0.14f : 0.4f) ? goal - kiro.Object.X : 0;

    /// <summary>So many leaves the next jump takes; 0 while he has something else to do.</summary>
    public static int Leaves => Way == 0 && Kiro?.Log is GM2_LogScript log && !HasBird(log) && Above(log) is GM2_LogScript above ? above.Plan.Leaves : 0;

    /// <summary>Sleeps on a log that he has jumped past.</summary>
    public static GM2_BirdScript? BirdBelow => Kiro?.Log is not GM2_LogScript log ? null :
        GM2_GameController.instance.m_logs.TakeWhile(it => it != log).Select(it => it.Object.Find<GM2_BirdScript>()).FirstOrDefault(it => it is not null);

    static GM2_PlayerScript? Kiro => GM2_GameController.Found is { m_playable: true, m_player: { m_onGround: true } kiro } ? kiro : null;

    static float? Goal
    {
        get
        {
            if (Kiro?.Log is not GM2_LogScript log) return null;
            if (!HasBird(log)) return BirdBelow is null ? log.Object.X - log.Plan.Side * Inwards : -2 * log.Plan.Side;      // over the end of the log, onto the one below
            return log.Plan.Side * (log.Object.Find<GM2_SnakeScript>() is { ComesIn: < Needs } ? Safe : Bird);
        }
    }

    /// <summary>Whether the next log will be below him when he comes down, if he jumps in so many seconds.</summary>
    public static bool IsCaught(float seconds = 0)
    {
        if (Kiro is not { Log: GM2_LogScript log } kiro || Above(log) is not GM2_LogScript above) return false;
        float takesOff = kiro.Object.X + log.In(seconds) - log.Object.X;
        return MathF.Abs(takesOff - above.In(seconds + GM2_PlayerScript.Flight(above.Plan.Leaves))) < GM2_LogScript.Half - Spare;
    }

    static bool HasBird(GM2_LogScript log) => log.Object.Find<GM2_BirdScript>() is not null;

    static GM2_LogScript? Above(GM2_LogScript log)
    {
        var logs = GM2_GameController.instance.m_logs;
        return logs.ElementAtOrDefault(logs.IndexOf(log) + 1);
    }
}
