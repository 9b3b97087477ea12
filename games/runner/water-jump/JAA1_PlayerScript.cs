/*
 * Turns the space key into leaps and contacts into lost hearts. The leap lands on the swell as it
 * is at that moment, and calls Land, which puts the figure back to walking.
 */
namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>Kiro on the waves. He jumps equally high and long on each of them, whether it rises or sinks.</summary>
public sealed class JAA1_PlayerScript : FoundSingleton<JAA1_PlayerScript>, IContactListener
{
    const float Gravity = 9.81f;

    readonly AudioClip m_collisionSfx = Sounds.Effect("boing"), m_jumpSfx = Sounds.Effect("jump"),
        landSfx = Sounds.Effect("drip"), splashSfx = Sounds.Effect("splash");

    readonly Leap leap = new() { Floor = () => Swell.Now };

    public float m_jumpForce = 8;

    public required FigureView View { get; init; }

    public required Template Splash { get; init; }

    public bool m_jumping => leap.IsUp;

    public void Jump()
    {
        if (m_jumping) return;
        // Asked before the leap starts: only a jump made 0.3 to 1.35 seconds ahead of a danger
        // counts as managed.
        if (Lookout.IsInTime) Led.Manages();
        m_jumpSfx.Play();
        leap.Jump(m_jumpForce, Gravity);
        View.Do(Gesture.Jump);
    }

    public void OnContactBegin(Collider other)
    {
        SceneObject it = other.Object;
        // Obstacles take this name in their first frame. One already destroyed costs no second
        // heart, and once the ending has begun hits no longer count.
        if (it.Name != "Obstacle" || !it.Alive() || !JAA1_GameController.instance.GetPlayable()) return;
        m_collisionSfx.Play();
        splashSfx.Play(0.6f);
        Splash.Copy(at: it.WorldPosition);
        JAA1_HudController.instance.BreakHeart();
        it.Destroy();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        leap.Landed = Land;
        Object.Add(leap);
    }

    protected override void OnFrame()
    {
        if (Time.Delta == 0) return;
        // Without a display the pattern fails too, so nobody jumps before the play has begun.
        if (Input.Pressed(Key.Space) && JAA1_HudController.Found is { m_finalShowing: false }) Jump();
        if (TestKeys.Pressed(Key.B)) JAA1_HudController.instance.BreakHeart();
    }

    void Land()
    {
        landSfx.Play();
        View.Do(Gesture.Walk);
    }
}
