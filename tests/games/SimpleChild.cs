namespace Kelmo.Tests.Games;

/// <summary>
/// Knows one thing: to hold the arrow until he stands, and then to jump. He has only a mouse. Whoever talks with him gets the answers of
/// the game's fair player.
/// </summary>
sealed class SimpleChild(Play play, GameCard game)
{
    /// <summary>Seconds without a step after which he stands, with the way to the button: now less, now more.</summary>
    const float Stands = 1, Hesitates = 0.15f;

    /// <summary>At most so long he waits for the end of a jump: in water there is none.</summary>
    const float Flies = 3;

    readonly OneFinger hand = new(play, game.NewPlayer()!);
    float last;
    double movedAt;
    int jumps;

    public void Play()
    {
        if (game.Runner is not SceneObject hero || !play.CanTap("Jump"))
        {
            hand.Play();
            movedAt = Time.RealNow;
            return;
        }
        float now = StepsOf(hero);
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

    /// <summary>Where his own feet have brought him: not what carries him.</summary>
    static float StepsOf(SceneObject hero) =>
        hero.WorldPosition.X - (hero.Find<Controller2D>()?.m_ground is { Object: SceneObject ground } && ground.Alive() ? ground.WorldPosition.X : 0);

    void WaitForLanding()
    {
        float high = 0;
        int still = 0;
        for (double until = Time.RealNow + Flies; still < 10 && Time.RealNow < until && game.Runner is SceneObject hero; play.Frame())
        {
            still = MathF.Abs(hero.WorldPosition.Y - high) < 0.01f ? still + 1 : 0;
            high = hero.WorldPosition.Y;
        }
    }
}
