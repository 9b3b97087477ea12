namespace Brotevo;

/// <summary>
/// Kiro in the week of the sower: he runs by himself. He stops at every brook, and after a bump, a strike or behind his shield;
/// the jump button sends him on.
/// </summary>
public sealed class BrotevoPlayer : Component, IContactListener
{
    public enum PlayerStates { None, Running, Jumping, Talking, Attacking, Defending }

    const float AttackSeconds = 0.2f, AttackLength = 4, DefenceSeconds = 0.75f, KnockBack = 1.5f, KnockSeconds = 0.3f, StepLength = 1.5f;

    /// <summary>The button acts for a moment after it was pressed. The press that lets him run must not make him jump as well.</summary>
    const float SamePress = 0.15f;

    static readonly Vector2 chest = new(0, 0.9f);

    /// <summary>Units a second.</summary>
    public float RunningSpeed = 1;

    /// <summary>Works for one step of the physics.</summary>
    public float JumpPower = 1;

    /// <summary>Flies as far as his strike reaches.</summary>
    public Template? Gust;

    public AudioClip? m_jumpSound, m_breakSound, m_runningSound, m_attackSound, m_defendSound;

    /// <summary>Told when he meets somebody who hasn't talked yet.</summary>
    public Action<NpcBehaviour>? OnNpcCollisionCallback;

    public Action? OnObstacleCollision;

    public PlayerStates m_playerState;

    Body m_playerRigdbody = null!;
    Tween? m_routine;
    bool m_onPrecipice, m_isBeforeObstacle, m_wantsOn;
    int m_edges;
    float m_knocked, m_way, m_sinceStart;

    /// <summary>At the edge of a brook, which he jumps over from a stand.</summary>
    public bool IsAtEdge => m_onPrecipice;

    /// <summary>
    /// Also who has just bumped into something jumps from a stand: running on, he would have a tenth of a second for it.
    /// A press during the bump came a little too late, and counts when it is over.
    /// </summary>
    public void OnJump()
    {
        m_wantsOn = m_knocked > 0;
        if (m_wantsOn || m_playerState == PlayerStates.Talking) return;
        if (m_onPrecipice || m_isBeforeObstacle || (m_playerState == PlayerStates.Running && m_sinceStart > SamePress)) HandleJumping();
        else if (m_playerState == PlayerStates.None)
        {
            m_sinceStart = 0;
            HandleRunning();
        }
    }

    /// <summary>Drives away whoever stands close before him.</summary>
    public void OnAttack()
    {
        if (m_playerState is not (PlayerStates.None or PlayerStates.Running)) return;
        AudioController.Instance.Play(m_attackSound, AudioController.SoundType.SoundEffect2D, pitch: Chance.Between(0.9f, 1.1f));
        if (Gust?.Copy(at: Object.WorldPosition + chest) is SceneObject gust)
            gust.MoveTo(gust.WorldPosition + new Vector2(AttackLength, 0), 2 * AttackSeconds).Then(gust.Get<DestroyAfterFinished>().FinishAndDestroy);
        m_playerState = PlayerStates.Attacking;
        After(AttackSeconds, () =>
        {
            Hit? hit = Colliders.Ray(Object.WorldPosition + chest, Vector2.UnitX, AttackLength, LayerMask.Of(RunnerScene.Enemies));
            if (hit?.Collider.Object is { Tag: Tags.ENEMY_TAG } enemy) enemy.Find<BaseEnemyBehaviour>()?.Damage();
        });
    }

    public void OnDefend()
    {
        if (m_playerState is not (PlayerStates.None or PlayerStates.Running)) return;
        m_playerState = PlayerStates.Defending;
        After(DefenceSeconds, () => { });
    }

    /// <summary>Something flies or swings at him. The shield keeps it off, and nobody is hit while he talks.</summary>
    public void Damage()
    {
        if (m_playerState == PlayerStates.Defending) m_defendSound.Play();
        else if (m_playerState != PlayerStates.Talking) HitObstacle();
    }

    public void HandleJumping()
    {
        m_jumpSound.Play();
        m_playerState = PlayerStates.Jumping;
        m_onPrecipice = m_isBeforeObstacle = false;
        m_playerRigdbody.Push(new Vector2(0, JumpPower * Clock.PhysicsSeconds));
    }

    public void HandleRunning() => m_playerState = PlayerStates.Running;

    public void StopPlayer()
    {
        m_routine?.Stop();
        m_playerState = PlayerStates.None;
    }

    public void OnContactBegin(Collider other)
    {
        switch (other.Object.Tag)
        {
            case Tags.OBSTACLE_TAG when m_playerState != PlayerStates.Talking:
                HitObstacle();
                m_isBeforeObstacle = true;
                break;
            case Tags.NPC_TAG:
                Meet(other.Object);
                break;
            case Tags.PRECIPICE_TAG:
                m_edges++;
                if (m_playerState == PlayerStates.Running) StopAtEdge();
                break;
            case Tags.GROUND_TAG when m_playerState == PlayerStates.Jumping && m_playerRigdbody.Velocity.Y < 1:
                if (m_edges > 0) StopAtEdge();                        // he has come down just before the water
                else HandleRunning();
                break;
        }
    }

    public void OnContactEnd(Collider other)
    {
        if (other.Object.Tag == Tags.PRECIPICE_TAG && --m_edges == 0) m_onPrecipice = false;
    }

    protected override void OnCreated() => m_playerRigdbody = Get<Body>();

    protected override void OnPhysicsStep()
    {
        float step = Clock.PhysicsSeconds;
        m_sinceStart += step;
        if (m_knocked > 0)
        {
            m_knocked -= step;
            Object.X -= KnockBack / KnockSeconds * step;
            if (m_knocked <= 0 && m_wantsOn) OnJump();
        }
        else if (m_playerState is PlayerStates.Running or PlayerStates.Jumping) Object.X += RunningSpeed * step;
        if (m_playerState != PlayerStates.Running || (m_way += RunningSpeed * step) < StepLength) return;
        m_way = 0;
        m_runningSound.Play();
    }

    void StopAtEdge()
    {
        StopPlayer();
        m_onPrecipice = true;
    }

    /// <summary>Afterwards he stands, unless something else has happened meanwhile.</summary>
    void After(float seconds, Action act)
    {
        m_isBeforeObstacle = false;
        m_routine?.Stop();
        m_routine = Object.Later(seconds, () =>
        {
            act();
            m_playerState = PlayerStates.None;
        });
    }

    void HitObstacle()
    {
        m_breakSound.Play();
        StopPlayer();
        m_knocked = KnockSeconds;
        OnObstacleCollision?.Invoke();
    }

    void Meet(SceneObject somebody)
    {
        if (somebody.FindAbove<NpcBehaviour>() is not NpcBehaviour npc || npc.PlayerAlreadyTalk) return;
        StopPlayer();
        m_playerState = PlayerStates.Talking;
        OnNpcCollisionCallback?.Invoke(npc);
    }
}

/// <summary>Shows what he does.</summary>
sealed class RunnerLook(FigureView body) : Component
{
    BrotevoPlayer player = null!;

    protected override void OnFirstFrame() => player = Object.FindAbove<BrotevoPlayer>()!;

    protected override void OnFrame() => body.Do(player.m_playerState switch
    {
        BrotevoPlayer.PlayerStates.Running => Gesture.Run,
        BrotevoPlayer.PlayerStates.Jumping => player.Get<Body>().Velocity.Y > 0 ? Gesture.Jump : Gesture.Fall,
        BrotevoPlayer.PlayerStates.Attacking => Gesture.Push,
        BrotevoPlayer.PlayerStates.Defending => Gesture.Guard,
        _ => player.Get<Body>().Velocity.Y < -1 ? Gesture.Fall : Gesture.Idle,
    });
}
