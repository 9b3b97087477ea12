using Art;

namespace Kelmo.Tests.Games;

/// <summary>
/// Knows one thing: to hold the arrow until he stands, and then to jump. He has only a mouse. Whoever talks with him gets the answers of
/// the game's fair player.
/// </summary>
sealed class SimpleChild(Play play, IFairPlayer talks)
{
    /// <summary>Seconds without a step after which he stands, with the way to the button: now less, now more.</summary>
    const float Stands = 1, Hesitates = 0.15f;

    /// <summary>At most so long he waits for the end of a jump: in water there is none.</summary>
    const float Flies = 3;

    readonly OneFinger hand = new(play, talks);
    float last;
    double movedAt;
    int jumps;

    public void Play()
    {
        if (!Steered.IsFree(play))
        {
            hand.Play();
            movedAt = Time.RealNow;
            return;
        }
        float now = Steered.Steps;
        if (MathF.Abs(now - last) > 0.02f) movedAt = Time.RealNow;
        last = now;
        if (Time.RealNow - movedAt < Stands + jumps % 5 * Hesitates) hand.Keep(Key.Right);
        else
        {
            jumps++;
            if (Asked is SceneObject other) hand.Hold(other, 0.2f);
            else hand.Press(Key.Space);
            WaitForLanding();
            movedAt = Time.RealNow;
        }
    }

    /// <summary>Where the hand shows something else than to run or to jump, he does that: throws light, or holds his shield.</summary>
    static SceneObject? Asked => Scenes.FindAll<PressHere>().FirstOrDefault(it => it.Shown is { Name: "Attack" or "Defend" })?.Shown;

    void WaitForLanding()
    {
        float high = 0;
        int still = 0;
        for (double until = Time.RealNow + Flies; still < 10 && Time.RealNow < until && Steered.Hero is SceneObject hero; play.Frame())
        {
            still = MathF.Abs(hero.WorldPosition.Y - high) < 0.01f ? still + 1 : 0;
            high = hero.WorldPosition.Y;
        }
    }
}

/// <summary>
/// Does in play only what the helping hand shows: presses where it presses and as long as it does, a little later, and else waits.
/// </summary>
sealed class ObedientRunner(Play play, IFairPlayer talks)
{
    const float Late = 0.7f;

    readonly OneFinger hand = new(play, talks);
    readonly Queue<(Vector2 Place, double At)> seen = new();
    bool wasDown;
    double until;

    /// <summary>When he did last what he had seen.</summary>
    public double ObeyedAt { get; private set; } = double.MinValue;

    public void Play()
    {
        const float Holds = 1;
        PointingHand? shown = Scenes.FindAll<PointingHand>().FirstOrDefault(it => it.VisibleAlpha > 0.3f && it.IsDown);
        if (shown is not null && !wasDown) seen.Enqueue((Camera.ToScreen(shown.Object.WorldPosition), Time.RealNow + Late));
        wasDown = shown is not null;
        if (until > 0)
        {
            if (Time.RealNow < until) return;
            play.Up();
            until = 0;
        }
        else if (seen.TryPeek(out var next) && Time.RealNow >= next.At)
        {
            seen.Clear();
            play.Down(next.Place);
            (ObeyedAt, until) = (Time.RealNow, Time.RealNow + Holds);
        }
        else if (seen.Count == 0 && !Steered.IsFree(play)) hand.Play();
    }
}

/// <summary>Whom one steers in a game seen from the side.</summary>
static class Steered
{
    public static SceneObject? Hero =>
        Scenes.Find<PlatformerMovement>()?.Object ?? Scenes.Find<Brotevo.KiroController>()?.Object ?? Scenes.Find<PlayerScripts.PlayerCollider>()?.Object;

    /// <summary>What he can lose: it gets less when something hurts him or he falls in.</summary>
    public static int Hearts => Hero switch
    {
        _ when Scenes.Find<Kelmo.Games.JovemRico.OJR_GameController>() is { } run => run.m_life,
        _ when Scenes.Find<Kelmo.Games.ACriacao2.AC2_GameController>() is { } day => day.IsDone || day.m_player.Enabled ? 1 : 0,
        { } hero when hero.Find<Kelmo.Games.JesusCuraParalitico1.JCP_PlayerMovement>() is not null => Kelmo.Games.JesusCuraParalitico1.JCP_PlayerMovement.Life,
        { } hero when hero.Find<PlayerScripts.PlayerCollider>() is { } kiro => kiro.isDead ? 0 : kiro.currentHealth,
        { } hero when hero.Find<Brotevo.KiroController>() is { IsCarriedBack: true } => 0,
        _ => 1,
    };

    /// <summary>The way is over, or leads back to what was left behind.</summary>
    public static bool HasArrived => Scenes.Find<CongratulationsController>() is not null
        || Scenes.Find<Kelmo.Games.ACriacao2.AC2_GameController>() is { MissesOne: true, m_coinCount: > 0 } or { IsDone: true };

    /// <summary>Where he is, as his own feet have brought him there: not what carries him.</summary>
    public static float Steps => Hero!.WorldPosition.X - (Hero.Find<Controller2D>()?.m_ground is { Object: SceneObject ground } && ground.Alive() ? ground.WorldPosition.X : 0);

    /// <summary>Nobody talks with him, and nothing else is to be done.</summary>
    public static bool IsFree(Play play) => Hero is SceneObject hero && play.CanTap("Jump")
        && hero.Find<Brotevo.KiroController>() is not { m_playerState: Brotevo.KiroController.PlayerStates.Talking }
        && !Scenes.FindAll<Brotevo.Moment>().Any(it => it.Wanted is not null || it.WantsJump);
}
