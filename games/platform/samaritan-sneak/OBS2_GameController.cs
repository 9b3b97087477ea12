namespace Kelmo.Games.OBomSamaritano2;

/// <summary>Moves the Samaritan, knows whether he is hidden, and which of the screens lies over the road.</summary>
sealed class OBS2_GameController : Component
{
    public const string Tutorial = "OBS2_Tutorial", Hud = "OBS2_HUD", Caught = "OBS2_Caught", TimeOver = "OBS2_TimeOver", Final = "OBS2_Final";

    /// <summary>What plays on the road, beside the hurt man, and at the inn.</summary>
    public readonly AudioClip[] m_allSounds = [MenuScene.Music, Sounds.Music("lullaby"), Sounds.Music("praise")];

    /// <summary>The child sees who has found him before the screen comes.</summary>
    const float Looks = 0.6f;

    readonly HashSet<string> screens = [];

    public int m_speed = 5;
    public bool m_hidden, m_OnBattle, m_caught, m_finished;
    public int m_ChallengeNumber = 1;

    public required SceneObject m_samaritan;
    public required FigureView m_samaritanAnimator;
    public required SceneObject m_lastCheckPoint;

    /// <summary>How far he may go back, and on.</summary>
    public float Leftmost, Rightmost;

    /// <summary>The clock has run out: robbers walk on, but catch nobody.</summary>
    public bool IsTimeOver { get; private set; }

    public bool IsWalking { get; private set; }

    public static OBS2_GameController Instance => Scenes.Find<OBS2_GameController>()!;

    /// <summary>Lays one of the screens over the road, unless it is there already, or the road is being left: it would lie over the next one.</summary>
    public void Add(string screen)
    {
        if (!World.Current.Scenes.IsLeaving && screens.Add(screen)) Scenes.Add(screen);
    }

    public void Remove(string screen)
    {
        if (screens.Remove(screen)) Scenes.Remove(screen);
    }

    /// <param name="direction">1 to the right, -1 to the left.</param>
    public void MoveSamaritan(int direction)
    {
        if (IsTimeOver) return;
        m_samaritan.X = Math.Clamp(m_samaritan.X + Time.Delta * direction * m_speed, Leftmost, Rightmost);
        m_samaritanAnimator.FacesLeft = direction < 0;
        if (!IsWalking) m_samaritanAnimator.Do(Gesture.Run);
        IsWalking = true;
    }

    public void StopWalkAnimation()
    {
        if (IsWalking) m_samaritanAnimator.Do(Gesture.Idle);
        IsWalking = false;
    }

    public void CheckPointSamaritan() => m_samaritan.X = m_lastCheckPoint.X;

    public void SetFinished()
    {
        PlayOST(2);
        (m_OnBattle, m_finished) = (false, true);
        StopWalkAnimation();
    }

    public void PlayOST(int number) => AudioController.Instance.Play(m_allSounds[number], AudioController.SoundType.Music);

    /// <summary>Nobody steers, and the robbers stand: somebody speaks, or a screen is there.</summary>
    public void Halt()
    {
        m_OnBattle = false;
        StopWalkAnimation();
        Remove(Hud);
    }

    public void GoOn()
    {
        m_OnBattle = true;
        Add(Hud);
    }

    /// <summary>Whatever robbers were doing, they begin it anew: who watches learns when they turn round.</summary>
    public void BeginLegs()
    {
        foreach (OBS2_BadGuyBehaviour robber in Scenes.FindAll<OBS2_BadGuyBehaviour>()) robber.Begin();
    }

    public void FindSamaritan()
    {
        m_caught = true;
        Led.Loses();
        Halt();
        Object.Later(Looks, () => Add(Caught));
    }

    public void EndTime()
    {
        IsTimeOver = true;
        Led.LosesAll();                                               // the road begins anew
        StopWalkAnimation();
        Remove(Hud);
        Add(TimeOver);
    }

    protected override void OnFirstFrame()
    {
        PlayOST(0);
        Add(Tutorial);
    }
}
