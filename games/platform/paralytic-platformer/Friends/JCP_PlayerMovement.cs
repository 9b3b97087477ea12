namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>The four friends with their friend on the mat: they run, jump, bump into things and arrive.</summary>
public sealed class JCP_PlayerMovement : PlatformerMovement, IContactListener
{
    const int Blinks = 3;
    const float BlinkTime = 0.2f;

    static readonly SKColor grey = new(128, 128, 128);
    static readonly PerRun<int> life = new(3);

    public AudioClip? m_running, m_jumping, m_crashing;

    /// <summary>So far they run between two sounds of their steps; it counts like <see cref="DeltaPosition"/>.</summary>
    public float SoundDisplacement = 300;

    public float m_soundDisplacement;

    public int m_blinkCount;

    public Visual m_sprt = null!;

    /// <summary>The way of the last frame, in 150ths of a unit.</summary>
    public Vector2 DeltaPosition;

    /// <summary>Hearts that are left.</summary>
    public static ref int Life => ref life.Value;

    public void Inputs(float x, float y)
    {
        m_input = new Vector2(x, y);
        if (x != 0) Object.Scale = new Vector2(x < 0 ? -1 : 1, 1);
    }

    public void DeactivateMovement()
    {
        m_input = Vector2.Zero;
        Enabled = false;
    }

    public void BlinkEffect() => Run(Blink());

    public void OnContactBegin(Collider other)
    {
        if (!other.IsSolid) return;
        if (other.Object.Tag == "Obstacle") Crash();
        if (other.Object.Tag == "Enemy") JCP_GameController.Instance?.CallUpdateAndShowRank();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_sprt = Object.Find<Visual>()!;
        JCP_GameController.Instance?.SetPlayer(this);
        Life = 3;
    }

    /// <summary>Whoever runs over an edge can still jump, once.</summary>
    protected override void OnFrame()
    {
        StopFalling();
        if (JumpIfAsked()) m_jumping.Play();
        else if (m_controller.m_collisions.m_below) m_grounded = true;
        Vector2 before = Object.Position;
        Advance();
        DeltaPosition = (Object.Position - before) * 150;
        if (m_grounded) SoundSteps();
        m_input = Vector2.Zero;                                       // who holds a button says so in every frame
    }

    void SoundSteps()
    {
        m_soundDisplacement += MathF.Abs(DeltaPosition.X);
        if (m_soundDisplacement <= SoundDisplacement) return;
        m_soundDisplacement = 0;
        m_running.Play();
    }

    /// <summary>After the end of the way nothing is lost any more, and after the last heart nothing is heard behind the panel.</summary>
    void Crash()
    {
        if (JCP_GameController.Instance is { GameFinish: true } || Life <= 0) return;
        Life--;
        m_crashing.Play();
        BlinkEffect();
    }

    IEnumerator<Wait> Blink()
    {
        for (m_blinkCount = 0; m_blinkCount < Blinks; m_blinkCount++)
        {
            yield return Object.Animate(BlinkTime, t => m_sprt.Tint = Mix(SkiaSharp.SKColors.White, grey, t));
            yield return Object.Animate(BlinkTime, t => m_sprt.Tint = Mix(grey, SkiaSharp.SKColors.White, t));
        }
        m_blinkCount = 0;
    }
}
