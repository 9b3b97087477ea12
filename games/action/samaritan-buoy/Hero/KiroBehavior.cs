namespace Kelmo.Games.OBomSamaritano;

/// <summary>
/// Walks over the bridge, lets the buoy down and pulls it up. Whoever he has caught he carries to the bank. One thing at a
/// time moves him: a throw holds him, a way of his own takes him from the child, and a new way ends the old one.
/// </summary>
public sealed class KiroBehavior : Component, IContactListener
{
    /// <summary>Heights of the rope, seen from Kiro.</summary>
    const float Top = -0.75f, Bottom = -2.2f, FromBottom = -2.25f, Up = -0.5f;

    const float RopeStep = 0.1f, Rests = 0.5f, Ashore = 2;

    /// <summary>From the ring's middle to its edge.</summary>
    const float Ring = 1;

    /// <summary>Of the frog's leap.</summary>
    const float BelowClock = 0.95f, LeapHeight = 0.8f, LeapSeconds = 0.6f, SitsSeconds = 0.7f;

    /// <summary>The layer of all who can be rescued.</summary>
    public const int Animals = 8;

    readonly AudioClip m_ropeClip = Sounds.Effect("whoosh"), splashes = Sounds.Effect("splash"), croaks = Sounds.Effect("frog");

    Routine? way;
    double walkedAt = -1;

    /// <summary>Units a second.</summary>
    public float m_moveSpeed = 4;

    /// <summary>A throw is under way.</summary>
    public bool m_shootRoutine;

    /// <summary>Whoever touches the buoy now is rescued.</summary>
    public bool m_canCollide;

    public required SceneObject m_rope;

    public required Buoy m_buoyAnim;

    /// <summary>Shown for a moment where somebody was caught.</summary>
    public required Template m_catchTemplate;

    public required Template Splash { get; init; }

    public required Template Stars { get; init; }

    public required Bank Bank { get; init; }

    /// <summary>Comes up where nobody was anywhere near, and takes time away.</summary>
    public required Template Frog { get; init; }

    public bool IsWalking => Time.Now - walkedAt < 0.1f;

    /// <summary>The ring lies against somebody: that was well meant, even if it comes up empty.</summary>
    bool IsBesideSomebody => GameController.instance.River.Children.Select(it => it.Find<FloatBehavior>()).OfType<FloatBehavior>()
        .Any(it => it.IsUp && MathF.Abs(it.Object.X - Object.X) < it.HalfLength + Ring);

    /// <summary>One frame's step.</summary>
    /// <param name="p_direction">-1 is left, 1 is right.</param>
    public void Move(int p_direction, bool p_canLeaveScreen)
    {
        if (m_shootRoutine) return;
        walkedAt = Time.Now;
        Object.X += m_moveSpeed * p_direction * Time.Delta;
        if (!p_canLeaveScreen) Object.X = Math.Clamp(Object.X, Steps.XAt(0.05f), Steps.XAt(0.95f));
    }

    public void Shoot()
    {
        if (m_shootRoutine) return;
        m_shootRoutine = m_canCollide = true;
        m_ropeClip.Play();
        Run(Throw());
    }

    /// <summary>He goes until he is there, as soon as his rope is up. What he was about to do he forgets.</summary>
    /// <param name="across">0 is the screen's left edge, 1 the right one.</param>
    public Routine Go(float across) => Begin(Walk(across));

    public void OnContactBegin(Collider other)
    {
        if (!m_canCollide || other.Object.Layer != Animals) return;
        m_canCollide = false;
        SceneObject animal = other.Object;
        m_buoyAnim.SetTrigger(animal.Get<FloatBehavior>().typeNPC);
        GameController.instance.PlayerScored();
        SceneObject sign = m_catchTemplate.Copy(at: animal.WorldPosition);
        sign.Later(0.5f, sign.Destroy);
        Stars.Copy(at: animal.WorldPosition);
        other.Enabled = false;
        animal.Later(0.25f, animal.Destroy);
        if (GameController.instance.m_charToRescue > 0) Begin(CarryAshore());
    }

    Routine Begin(IEnumerator<Wait> next)
    {
        way?.Stop();
        return way = Run(next);
    }

    IEnumerator<Wait> Throw()
    {
        m_rope.Y = Top;
        yield return Wait.Frame;
        for (; m_rope.Y - Steps.Of(RopeStep) > Bottom; m_rope.Y -= Steps.Of(RopeStep)) yield return Wait.Frame;
        splashes.Play(0.5f);
        Splash.Copy(at: m_buoyAnim.Object.WorldPosition);
        yield return Wait.Seconds(Rests);
        m_rope.Y = FromBottom;
        if (m_buoyAnim.Guest is null && !IsBesideSomebody) m_buoyAnim.SetTrigger(Pictures.Frog);
        yield return Wait.Frame;
        for (; m_rope.Y + Steps.Of(RopeStep) < Up; m_rope.Y += Steps.Of(RopeStep)) yield return Wait.Frame;
        yield return Wait.Seconds(Rests);
        if (m_buoyAnim.Guest == Pictures.Frog) LetFrogGo();
        m_shootRoutine = false;
        m_canCollide = true;
    }

    /// <summary>Whom he has carried stands on the bank from now on.</summary>
    public void SetDown()
    {
        if (m_buoyAnim.Guest is string guest) Bank.Welcome(guest, Steps.Across(Object.X) > 0.5f);
        m_buoyAnim.Empty();
    }

    /// <summary>It leaps at the clock: so it is seen where the time goes.</summary>
    void LetFrogGo()
    {
        m_buoyAnim.Empty();
        croaks.Play();
        SceneObject frog = Frog.Copy(at: m_buoyAnim.Object.WorldPosition);
        if (HUDController.Found is not HUDController hud) frog.Destroy();
        else
            frog.JumpTo(hud.m_timerText.Object.WorldPosition - new Vector2(0, BelowClock), LeapHeight, LeapSeconds).Then(() =>
            {
                hud.LoseTime();
                frog.Later(SitsSeconds, frog.Destroy);
            });
    }

    IEnumerator<Wait> Walk(float across)
    {
        int direction = Steps.Across(Object.X) < across ? 1 : -1;
        for (; (across - Steps.Across(Object.X)) * direction > 0; Move(direction, true)) yield return Wait.Frame;
    }

    /// <summary>To the nearer bank and back.</summary>
    IEnumerator<Wait> CarryAshore()
    {
        HUDController.Found?.SetCanTouch(false);
        bool right = Steps.Across(Object.X) >= 0.5f;
        for (IEnumerator<Wait> walk = Walk(right ? 1.25f : -0.25f); walk.MoveNext();) yield return walk.Current;
        SetDown();
        yield return Wait.Seconds(Ashore);
        for (IEnumerator<Wait> walk = Walk(right ? 0.75f : 0.25f); walk.MoveNext();) yield return walk.Current;
        HUDController.Found?.SetCanTouch(true);
    }
}
