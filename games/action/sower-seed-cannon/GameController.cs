namespace Kelmo.Games.ParabolaDoSemeador;

/// <summary>Ten levels with five seeds each. A seed on good soil wins a level; when all five are lost, the same one begins again.</summary>
public sealed class GameController : FoundSingleton<GameController>
{
    public const int Seeds = 5;

    /// <summary>The barrel, whenever a seed has come down.</summary>
    public const float Rest = 30;

    const float SeesIt = 0.6f, Praise = 2.5f, Breath = 1;

    /// <summary>Who begins a level anew from the pause comes back to it.</summary>
    static readonly PerRun<int> reached = new(0);

    readonly AudioClip m_shotClip = Sounds.Effect("drum"), m_scoreClip = Sounds.Effect("level-up"), m_missedClip = Sounds.Effect("land"),
        m_obstacleClip = Sounds.Effect("boing"), m_gameOverClip = Sounds.Effect("harp-down");

    public required CannonMovement m_cannonScript;

    /// <summary>Cannon and tractor jump when they shoot.</summary>
    public required SceneObject m_cannon, m_tractor;

    public required Template m_seedObj;

    /// <summary>The fields of each level; only one of them is there.</summary>
    public required SceneObject[] Farms { get; init; }

    /// <summary>What flies and what grows: gone when a level begins.</summary>
    public required SceneObject Loose { get; init; }

    public int m_seeds;

    /// <summary>No seed is in the air.</summary>
    public bool m_canShoot;

    public bool m_pause = true;

    /// <summary>A seed grows here.</summary>
    public bool IsSown { get; private set; }

    Rounds rounds = null!;

    static HUDController Hud => HUDController.instance;

    /// <summary>From 1 on.</summary>
    public int m_currentLevel => rounds.Index + 1;

    /// <summary>The cannon can be turned, and it has a seed.</summary>
    public bool IsReady => m_canShoot && m_seeds > 0 && !m_pause && Time.Scale > 0;

    /// <summary>The tractor hums, except while a lost level waits.</summary>
    public bool IsRunning => !Hud.m_gameOver.Active;

    /// <summary>For somebody who enters the game anew.</summary>
    public static void Forget() => reached.Value = 0;

    public void ShootSeed()
    {
        if (!IsReady) return;
        Hud.PullLever();
        m_canShoot = false;
        Hud.SetText(--m_seeds);
        m_shotClip.Play();
        float degrees = m_cannonScript.GetAngle();
        m_seedObj.Copy(Loose, at: m_cannonScript.Muzzle(degrees)).Angle = degrees;
        m_cannon.Restart("Shot");
        m_tractor.Restart("Shot");
    }

    /// <summary>A seed lies on good soil.</summary>
    public void PlayerScored()
    {
        if (!rounds.End(() => Object.Later(Praise - SeesIt, rounds.Next))) return;
        m_pause = IsSown = true;
        m_scoreClip.Play();
        if (m_currentLevel < Farms.Length) Hud.Congratulate();
    }

    /// <param name="layer">What it has hit, 0 if it fell out of the land.</param>
    public void PlayerMissed(int layer)
    {
        if (!rounds.IsPlaying) return;
        m_cannonScript.SetAngle(Rest);
        m_canShoot = true;
        (layer == Farm.Obstacle ? m_obstacleClip : m_missedClip).Play();
        if (m_seeds <= 0) GameOver();
    }

    public void GameOver()
    {
        if (!rounds.End(Hud.m_gameOver)) return;
        m_pause = true;
        AudioController.Instance.Pause();
        m_gameOverClip.Play();
    }

    /// <summary>Begins the level anew, with five seeds.</summary>
    public void RestartGame()
    {
        rounds.Again();
        if (!AudioController.Instance.IsMusicMuted) AudioController.Instance.Resume();
        m_pause = true;
        Object.Later(Breath, () => m_pause = false);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(rounds = new Rounds(Farms.Length)
        {
            Index = reached.Value, CardsComeAgain = false, Pause = SeesIt, Prepare = LayOut, Begin = _ => m_pause = false, AtEnd = () => Scenes.Load("Victory"),
            Cards = Hud.LevelCards(Farms.Length, () => rounds.Play()),
        });
    }

    protected override void OnFrame()
    {
        if (TestKeys.Pressed(Key.Space)) PlayerScored();
    }

    void LayOut(int level)
    {
        reached.Value = level;
        for (int i = 0; i < Farms.Length; i++) Farms[i].Active = i == level;
        foreach (SceneObject it in Loose.Children.ToArray()) it.Destroy();
        m_cannonScript.SetAngle(Rest);
        (m_canShoot, m_seeds, IsSown) = (true, Seeds, false);
        Hud.SetText(Seeds);
        Hud.ShowLevel(level + 1);
    }
}
