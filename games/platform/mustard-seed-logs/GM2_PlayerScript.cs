namespace Kelmo.Games.GraoMostarda2;

/// <summary>Kiro tiptoes on wet logs and flies from one to the next. His feet are at his object's place.</summary>
public sealed class GM2_PlayerScript(FigureView m_animator) : Component
{
    const float Gravity = 9.81f, Walk = 1.5f, InAir = 5, Startled = 0.5f, PushAside = 2.2f, PushUp = 2.5f;

    static readonly AudioClip jump = Sounds.Effect("jump"), land = Sounds.Effect("land"), bump = Sounds.Effect("boing");

    public bool m_onGround = true;

    Vector2 velocity, m_startPos;
    float startled;

    /// <summary>On which he stands.</summary>
    public GM2_LogScript? Log { get; private set; }

    /// <summary>Not for a moment after a snake has pushed him.</summary>
    public bool CatchesBirds => startled <= 0;

    public Vector2 GetSpeed() => velocity;

    /// <summary>Seconds from a jump of so many leaves to the log for which it is made.</summary>
    public static float Flight(int leaves)
    {
        float speed = GM2_GameController.Impulse(leaves), scrolls = 1 + 0.5f * leaves;
        return (speed + MathF.Sqrt(speed * speed - 2 * Gravity * Gorge.Step(leaves) / scrolls)) / Gravity;
    }

    /// <summary>An impulse up is a jump; anything else pushes him aside, in the air less than on the ground.</summary>
    public void AddForceOnRB(Vector2 force)
    {
        if (force.Y > 0)
        {
            velocity = new Vector2(0, force.Y);
            Leave(Gesture.Jump);
            jump.Play();
        }
        else if (force.X != 0)
        {
            m_animator.FacesLeft = force.X < 0;
            velocity.X = m_onGround ? force.X * Walk : velocity.X + force.X * InAir * Time.Delta;
        }
    }

    /// <summary>Off his feet, by a snake.</summary>
    public void Push(int side)
    {
        if (startled > 0) return;
        startled = Startled;
        velocity = new Vector2(side * PushAside, PushUp);
        Leave(Gesture.Fall);
        bump.Play();
    }

    public void ResetPosition()
    {
        (Object.Position, velocity, m_onGround, Log) = (m_startPos, default, true, null);
        m_animator.Do(Gesture.Idle);
    }

    protected override void OnCreated() => m_startPos = Object.Position;

    /// <summary>A frame of play: on the ground as far as he was pushed in it, in the air as he flies.</summary>
    /// <param name="scroll">Moves the gorge against him.</param>
    public void Go(SceneObject gorge, IReadOnlyList<GM2_LogScript> logs, Action scroll)
    {
        startled -= Time.Delta;
        if (m_onGround)
        {
            Log ??= logs.First(log => log.IsUnder(Object.X));
            bool walks = velocity.X != 0;
            Aside(velocity.X * Time.Delta + Log.Moved);
            velocity = default;
            m_animator.Do(walks ? Gesture.Walk : Gesture.Idle);
            if (!Log.IsUnder(Object.X)) Leave(Gesture.Fall);
            return;
        }
        float before = Object.Y - gorge.Y;
        velocity.Y -= Gravity * Time.Delta;
        Object.Y += velocity.Y * Time.Delta;
        Aside(velocity.X * Time.Delta);
        scroll();
        if (velocity.Y > 0) return;
        m_animator.Do(Gesture.Fall);
        float now = Object.Y - gorge.Y;
        if (logs.FirstOrDefault(log => log.Object.Y <= before && log.Object.Y >= now && log.IsUnder(Object.X)) is not GM2_LogScript caught) return;
        (Log, m_onGround, velocity) = (caught, true, default);
        Object.Y = caught.Object.Y + gorge.Y;
        land.Play();
        caught.Look.PunchPosition(new Vector2(0, -0.12f), 0.4f);
    }

    void Leave(Gesture gesture)
    {
        (m_onGround, Log) = (false, null);
        m_animator.Do(gesture);
    }

    void Aside(float way)
    {
        Object.X = Math.Clamp(Object.X + way, -Gorge.Narrow, Gorge.Narrow);
        if (MathF.Abs(Object.X) >= Gorge.Narrow) velocity.X = 0;
    }
}
