/*
 * Lets Kiro run, jump and take hits while the ship moves past him. Jump starts the Leap, whose end
 * calls Land, and the running flag decides which gesture he lands in. OnContactBegin reports a hit
 * to the game controller, which takes a life and calls back Invul, so that further hits are
 * ignored for a while.
 */
namespace Kelmo.Games.JesusAcalmaATempestade2;

/// <summary>Kiro runs on the spot. He jumps equally high and long wherever the deck is just tilting to.</summary>
public sealed class JAT2_KiroBehavior : Component, IContactListener
{
    /// <summary>
    /// 200 / 60 is about 3.3 seconds.
    /// </summary>
    const float Gravity = 19, BlinkSeconds = 200 / 60f;

    readonly AudioClip jumps = Sounds.Effect("jump"), lands = Sounds.Effect("land");
    readonly Leap leap;
    readonly Spared spared = new(BlinkSeconds);

    bool running;

    /// <summary>
    /// The floor is a function and not a number, because the deck's height changes with its tilt.
    /// </summary>
    public JAT2_KiroBehavior(Func<float> floor) => leap = new Leap { Floor = floor };

    public float m_jumpForce = 0.95f;

    public required FigureView View { get; init; }

    public bool m_canJump => !leap.IsUp;

    public bool m_isInvul => spared.IsSpared;

    /// <summary>His feet are heard.</summary>
    public bool IsOnHisWay => running && m_canJump && !JAT2_GameController.instance.GetPause();

    public void Jump()
    {
        if (!m_canJump || !running) return;
        if (Lookout.IsInTime) Led.Manages();
        leap.Jump(m_jumpForce * 13, Gravity);
        jumps.Play();
        View.Do(Gesture.Jump);
    }

    public void Run(bool runs)
    {
        running = runs;
        // In the air his gesture stays as it is; Land picks the right one from running.
        if (m_canJump) View.Do(running ? Gesture.Run : Gesture.Idle);
    }

    public void Stop() => Run(false);

    public void Invul() => spared.Take();

    public void BeSeen(bool seen)
    {
        leap.Break();
        Object.Alpha = seen ? 1 : 0;
    }

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag == "Enemy" && !m_isInvul) JAT2_GameController.instance.DeathPlayer();
    }

    protected override void OnCreated()
    {
        leap.Landed = Land;
        Object.Add(leap);
        Object.Add(spared);
    }

    void Land()
    {
        lands.Play(0.6f);
        View.Do(running ? Gesture.Run : Gesture.Idle);
    }
}
