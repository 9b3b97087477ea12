using System.Globalization;

namespace Brotevo;

/// <summary>
/// Kiro in a level: runs with some weight, jumps, swims, and stands still while somebody talks with him. His numbers count
/// in units, of which thirteen are the height of the screen.
/// </summary>
public sealed class KiroController : Component, IContactListener
{
    public enum PlayerStates { Free, Talking, Swimming }

    const float JumpLock = 0.5f, FloatSeconds = 2;

    /// <summary>Who runs over an edge can still jump for a moment: small fingers are often a little late.</summary>
    const float LateJump = 0.08f;

    /// <summary>So near the place to which the water has carried him he still stands on it.</summary>
    const float OnBank = 0.4f;

    /// <summary>Units a second.</summary>
    const float Slow = 1;

    const int Blinks = 3;
    const float BlinkSeconds = 0.2f, BlinkAlpha = 0.6f;

    /// <summary>Told when he meets somebody who hasn't talked yet.</summary>
    public Action<NpcBehaviour>? OnNpcCollisionCallback;

    public Action? OnObstacleCollision;

    /// <summary>Units a second.</summary>
    public float m_groundSpeed = 6, m_waterSpeed = 4;

    /// <summary>How high he jumps, and in how many seconds he is up there.</summary>
    public required float m_jumpHeight, m_timeToJumpApex;

    public float m_accelerationTimeGrounded = 0.2f, m_accelerationTimeAir = 0.1f;

    public AudioClip? m_running, m_jumping, m_breakSound;

    /// <summary>From one footstep to the next, in hundredths of a unit.</summary>
    public float SoundDisplacement = 130;

    /// <summary>Units a second. Things in the level push him by changing it.</summary>
    public Vector2 m_velocity;

    public PlayerStates m_playerState;

    Controller2D m_controller = null!;
    FigureView m_sprt = null!;
    float m_jumpForce, m_waterJumpForce, m_gravity, m_waterGravity;
    float m_dir, m_velXSmoothing, m_soundDisplacement, m_jumpSoundDisplacement = JumpLock, m_waterJumpCooldown = FloatSeconds, m_sinceGround;
    float? m_bank;
    NpcBehaviour? m_listensTo;
    int m_blinkCount, m_waters;
    bool m_shouldJump, m_isBlinking;

    public bool m_grounded { get; set; }

    /// <summary>The way of the last step, in hundredths of a unit.</summary>
    public Vector2 DeltaPosition { get; private set; }

    public bool OnTrampolin { get; set; }

    /// <summary>He has just caught a vine.</summary>
    public bool OnCipo { get; set; }

    public bool OnLadder { get; set; }

    public bool OnSwimming { get; set; }

    /// <summary>He has fallen into wild water, and will stand on the bank in a moment.</summary>
    public bool IsCarriedBack { get; set; }

    /// <summary>He neither runs nor flies: nothing hurts him now.</summary>
    public bool Stands => m_grounded && MathF.Abs(m_velocity.X) < Slow;

    /// <summary>Where the water has carried him: it lies to his right, wherever he struggled to in it.</summary>
    public bool IsOnBank => m_bank is float bank && MathF.Abs(Object.WorldPosition.X - bank) < OnBank;

    /// <summary>A jump helps now.</summary>
    public bool StandsBeforeWater => m_grounded && IsOnBank;

    /// <summary>Somebody sad tells him something.</summary>
    public bool FeelsSorry => m_playerState == PlayerStates.Talking && m_listensTo is not null && Moment.MoodOf(m_listensTo) == Mood.Sad;

    /// <summary>He does this in a talk, in place of standing there. Null lets him move by himself again.</summary>
    public void Holds(Gesture? gesture)
    {
        Object.Find<Animator>()!.Enabled = gesture is null;
        if (gesture is not null) Object.Find<FigureView>()!.Do(gesture);
    }

    /// <summary>Holds for one step, so a button that is held says it in every frame.</summary>
    public void FlipDirection(bool left)
    {
        m_sprt.FacesLeft = left;
        m_dir = left ? -1 : 1;
    }

    public Vector2 GetInputs() => new(m_dir, 0);

    public void JumpMovement()
    {
        bool stands = m_grounded && m_controller.m_collisions.m_below, isLate = m_sinceGround < LateJump && m_velocity.Y <= 0;
        if (!((stands || isLate) && !OnTrampolin) && !(OnSwimming && m_jumpSoundDisplacement <= 0)) return;
        m_grounded = false;
        m_sinceGround = LateJump;
        m_shouldJump = true;
        m_jumpSoundDisplacement = JumpLock;
        m_jumping.Play();
    }

    /// <summary>A push: changes his speed at once.</summary>
    public void AddForce(Vector2 force) => m_velocity += force;

    /// <summary>Wild water has carried him back.</summary>
    public void StandOn(Vector2 bank)
    {
        m_controller.BringBack(bank);
        m_bank = bank.X;
        m_velocity = default;
        m_playerState = PlayerStates.Free;
        IsCarriedBack = false;
    }

    /// <summary>The height of the ground or water to which he flies, unless that is too far.</summary>
    internal float? SeesLanding(Func<Vector2, bool> isWater)
    {
        const float Step = 0.1f, Furthest = 1.6f;
        if (m_grounded || OnSwimming || OnLadder || OnCipo || m_playerState != PlayerStates.Free) return null;
        Vector2 at = Object.WorldPosition + new Vector2(0, 0.1f), speed = m_velocity;
        for (float time = 0; time < Furthest; time += Step)
        {
            speed.Y += m_gravity * Step;
            Vector2 way = speed * Step;
            if (way.Y < 0 && Colliders.Ray(at, way, way.Length(), LayerMask.Of(Layers.Ground)) is Hit hit) return hit.Point.Y;
            at += way;
            if (!isWater(at)) continue;
            float surface = MathF.Floor(at.Y) + 1;
            while (isWater(at with { Y = surface })) surface++;
            return surface;
        }
        return null;
    }

    public void OnNPCStartTalk() => m_playerState = PlayerStates.Talking;

    public void OnNPCFinishTalk() => m_playerState = PlayerStates.Free;

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag == Tags.OBSTACLE_TAG) HitObstacle();
        else if (other.Object.Tag == Tags.NPC_TAG) Meet(other.Object);
        else if (other.Object.Tag == Tags.SOL_TAG && m_waters++ == 0)
        {
            m_velocity.Y = 0;
            OnSwimming = true;
            m_playerState = PlayerStates.Swimming;
        }
    }

    /// <summary>Water may be made of several areas: he is out when he has left the last one.</summary>
    public void OnContactEnd(Collider other)
    {
        if (other.Object.Tag != Tags.SOL_TAG || --m_waters > 0) return;
        OnSwimming = false;
        m_playerState = PlayerStates.Free;
    }

    protected override void OnCreated()
    {
        m_controller = Get<Controller2D>();
        m_sprt = Object.Find<FigureView>()!;
        m_gravity = -2 * m_jumpHeight / (m_timeToJumpApex * m_timeToJumpApex);
        m_jumpForce = m_timeToJumpApex * MathF.Abs(m_gravity);
        m_waterGravity = -2 * m_jumpHeight / m_timeToJumpApex;
        m_waterJumpForce = m_timeToJumpApex * MathF.Abs(m_waterGravity);
        World.Current.Log.Write(string.Create(CultureInfo.InvariantCulture, $"gravity: {m_gravity}water gravity: {m_waterGravity}"));
    }

    protected override void OnFrame()
    {
        if (m_listensTo is { SpeaksHimself: false } or { State: > NpcBehaviour.NPCstates.Conversation }) m_listensTo = null;   // to say something helps
        switch (m_playerState)
        {
            case PlayerStates.Free or PlayerStates.Swimming:
                FollowInput();
                Step();
                break;
            case PlayerStates.Talking when IsCarriedBack:             // under water; the view stays above
                m_dir = 0;
                break;
            case PlayerStates.Talking:
                Step();
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(m_playerState));
        }
    }

    void FollowInput()
    {
        if (!m_shouldJump) return;
        m_shouldJump = false;
        if (m_playerState == PlayerStates.Swimming) m_waterJumpCooldown = FloatSeconds;
        m_velocity.Y = m_playerState == PlayerStates.Swimming ? m_waterJumpForce : m_jumpForce;
    }

    void Step()
    {
        m_grounded = m_controller.m_collisions.m_below;
        m_sinceGround = m_grounded ? 0 : m_sinceGround + Time.Delta;
        m_jumpSoundDisplacement -= Time.Delta;
        m_waterJumpCooldown -= Time.Delta;
        if (!OnCipo || m_grounded)
        {
            Steer(m_groundSpeed * m_dir);
            OnCipo = false;
        }
        if (!m_grounded) m_velocity.Y += m_gravity * Time.Delta;
        StopAtGroundAndCeiling();
        Vector2 before = Object.Position;
        m_controller.Move(m_velocity * Time.Delta);
        DeltaPosition = (Object.Position - before) * 100;
        if (m_grounded && !OnSwimming) CountSteps();
        float held = m_dir;
        m_dir = 0;
        if (OnSwimming && !m_grounded) Swim(held);
    }

    void Swim(float held)
    {
        Steer(m_waterSpeed * held);
        World.Current.Log.Write(string.Create(CultureInfo.InvariantCulture, $"tempo pulo agua: {m_waterJumpCooldown}"));
        if (m_waterJumpCooldown > 0) return;
        m_velocity.Y += m_waterGravity * Time.Delta;
        StopAtGroundAndCeiling();
        m_controller.Move(m_velocity * Time.Delta);
    }

    void Steer(float speed)
    {
        float seconds = m_controller.m_collisions.m_below ? m_accelerationTimeGrounded : m_accelerationTimeAir;
        m_velocity.X = Smooth.Damp(m_velocity.X, speed, ref m_velXSmoothing, seconds);
    }

    /// <summary>A small speed downwards stays, so that he goes on feeling the ground.</summary>
    void StopAtGroundAndCeiling()
    {
        if ((m_velocity.Y > 0 && m_controller.m_collisions.m_above) || (m_velocity.Y < -1 && m_controller.m_collisions.m_below)) m_velocity.Y = 0;
    }

    void CountSteps()
    {
        m_soundDisplacement += MathF.Abs(DeltaPosition.X);
        if (m_soundDisplacement <= SoundDisplacement) return;
        m_soundDisplacement = 0;
        m_running.Play();
    }

    void Meet(SceneObject somebody)
    {
        m_sprt.FacesLeft = false;
        if (somebody.FindAbove<NpcBehaviour>() is not NpcBehaviour npc || npc.PlayerAlreadyTalk) return;
        m_listensTo = npc;
        m_playerState = PlayerStates.Talking;
        AudioController.Instance.StopSound(m_running, exclusive: true);
        OnNpcCollisionCallback?.Invoke(npc);
    }

    void HitObstacle()
    {
        m_breakSound.Play();
        if (!m_isBlinking) Blink();
        OnObstacleCollision?.Invoke();
    }

    void Blink()
    {
        m_isBlinking = true;
        m_sprt.Object.FadeTo(BlinkAlpha, BlinkSeconds).Then(() => m_sprt.Object.FadeTo(1, BlinkSeconds).Then(() =>
        {
            m_isBlinking = ++m_blinkCount < Blinks;
            if (m_isBlinking) Blink();
            else m_blinkCount = 0;
        }));
    }
}
