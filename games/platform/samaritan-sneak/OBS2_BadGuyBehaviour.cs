namespace Kelmo.Games.OBomSamaritano2;

/// <summary>
/// A robber goes a few steps, stands, turns round and goes back. Whom he has before him and isn't hidden, he catches, however
/// far it is; behind his back anybody may run.
/// </summary>
sealed class OBS2_BadGuyBehaviour : Component
{
    /// <summary>So high above the road.</summary>
    public const float Eyes = 1.7f;

    /// <summary>He watches only while his part of the road is on the screen.</summary>
    const float OnScreen = 7, Arrives = 1;

    const float HalfScreen = 9.2f;

    readonly float m_walkTime = 2;
    readonly int m_distanceToWalk = 4, m_waitTime = 3;
    readonly int[] m_CanSee;
    readonly float late;

    public required FigureView m_animator;
    public required Func<bool> Runs;

    float m_targetPosition, start, waited;
    bool waits;

    /// <param name="m_CanSee">The screens in which he watches.</param>
    /// <param name="late">So many seconds after the first one he sets out.</param>
    public OBS2_BadGuyBehaviour(int[] m_CanSee, float late)
    {
        (this.m_CanSee, this.late) = (m_CanSee, late);
        Gaze = new(() => new Vector2(m_HorizontalDirection, 0), length: 20, width: 6, strength: 0.85f)
        {
            Position = new Vector2(0, Eyes), Order = GameScene.Light,
        };
    }

    /// <summary>The light where he looks.</summary>
    public Gaze Gaze { get; }

    public bool IsOnScreen => MathF.Abs(Camera.Position.X - Object.X) < HalfScreen;

    public int m_HorizontalDirection { get; private set; } = -1;

    /// <summary>Until he turns round, if nobody stops him.</summary>
    public float UntilTurn => waits ? m_waitTime - waited : MathF.Log(MathF.Abs(m_targetPosition - Object.X) / Arrives) / m_walkTime + m_waitTime;

    public bool Watches(int challenge) => m_CanSee.Contains(challenge) && MathF.Abs(Camera.Position.X - Object.X) < OnScreen;

    public bool Faces(float x) => m_HorizontalDirection > 0 ? x > Object.X : x < Object.X;

    /// <summary>From the right end of his way, to the left; of two the second one starts later.</summary>
    public void Begin()
    {
        (Object.X, m_HorizontalDirection, Gaze.HasFound) = (start, -1, false);
        (waits, waited) = (late > 0, m_waitTime - late);
        if (waits) m_HorizontalDirection = 1;
        else SetOut();
        Look();
    }

    protected override void OnFirstFrame()
    {
        start = Object.X;
        Begin();
    }

    protected override void OnFrame()
    {
        OBS2_GameController game = OBS2_GameController.Instance;
        if (!Runs()) return;
        if (waits) WaitCycle();
        else WalkCycle();
        Look();
        CheckForPlayer(game);
    }

    /// <summary>Whom he has found he points at, also if he was walking until then.</summary>
    protected override void OnAfterFrame()
    {
        if (Gaze.HasFound) m_animator.Do(Gesture.Point);
    }

    void SetOut() => m_targetPosition = Object.X + m_distanceToWalk * m_HorizontalDirection;

    void WalkCycle()
    {
        Object.X = float.Lerp(Object.X, m_targetPosition, Math.Clamp(m_walkTime * Time.Delta, 0, 1));
        if (MathF.Abs(Object.X - m_targetPosition) < Arrives) (waits, waited) = (true, 0);
    }

    void WaitCycle()
    {
        waited += Time.Delta;
        if (waited < m_waitTime) return;
        waits = false;
        m_HorizontalDirection = -m_HorizontalDirection;
        SetOut();
    }

    void Look()
    {
        m_animator.FacesLeft = m_HorizontalDirection < 0;
        Gaze.Active = m_CanSee.Contains(OBS2_GameController.Instance.m_ChallengeNumber);
    }

    void CheckForPlayer(OBS2_GameController game)
    {
        if (game.m_hidden || game.m_caught || game.IsTimeOver || !Watches(game.m_ChallengeNumber) || !Faces(game.m_samaritan.X)) return;
        Gaze.HasFound = true;
        game.FindSamaritan();
    }
}
