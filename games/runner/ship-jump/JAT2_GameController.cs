/*
 * Runs one try after another, from the end of the tutorial to a lost game or the final scene.
 * TutorialFinished and ResetGame both go through Begin, which starts the spawners, the lightning
 * and the Timer routine. Timer waits for the first jump, counts down, raises the speed in two
 * stages and at last lets Jesus in; OnFrame watches how near he has come and then plays the
 * cutscene. The deck, the obstacles and the spawners read m_pause, m_gameSpeed and m_jesusCutscene
 * from here, so these fields steer the whole scene.
 */
namespace Kelmo.Games.JesusAcalmaATempestade2;

/// <summary>
/// Lives, clock and pace, and Jesus at the end. A lost game begins again without loading its scene, so whatever still runs is stopped
/// here by hand.
/// </summary>
public sealed class JAT2_GameController : FoundSingleton<JAT2_GameController>
{
    /// <summary>Until Jesus comes.</summary>
    public const int Seconds = 90;

    const int Lives = 3;
    const float FirstSpeed = 5, MediumSpeed = 7.5f, HardSpeed = 10, SpeedStep = 0.01f, Meeting = 7.4f, FadeStep = 0.01f, SunRise = 1.5f;

    readonly AudioSource voice = new();

    /// <summary>Halted: before the tutorial ends, and after the last life.</summary>
    public bool m_pause = true;

    public int m_lives = Lives, m_timer = Seconds;

    /// <summary>At least 1, so that the clock never reads 0:00 while somebody plays.</summary>
    public int m_timerMed = 60, m_timerHard = 30, m_timerEnd = 1;

    public float m_gameSpeed = FirstSpeed;

    public required JAT2_KiroBehavior m_player;
    public required Template m_jesusTemplate;
    public required SceneObject m_background, m_backgroundFinal, m_sun, m_jesusFinal;
    public required JAT2_SpawnerBehavior m_spawner, m_cloudSpawner;
    public required JAT2_LightningBehavior Lightning { get; init; }
    public required AudioClip m_soundtrack, m_finalClip, m_gameOverClip, m_playerHit;

    public SceneObject? m_jesusObj;
    public bool m_jesusCutscene;

    /// <summary>The first jump. The clock runs, and dangers come, from there on.</summary>
    public FirstMove Move { get; }

    public JAT2_GameController() => Move = new FirstMove(() => !m_pause);

    public bool GetPause() => m_pause;

    public float GetGameSpeed() => m_gameSpeed;

    public int GetTimer() => m_timer;

    public void JumpPlayer() => m_player.Jump();

    public void TutorialFinished() => Begin();

    /// <summary>
    /// Hits count only while the game runs and before the final scene. With 3 lives the first two
    /// hits make Kiro invulnerable for a while; the third goes straight to GameOver, without the
    /// hit sound.
    /// </summary>
    public void DeathPlayer()
    {
        if (m_jesusCutscene || m_pause) return;
        m_lives--;
        if (m_lives <= 0)
        {
            GameOver();
            return;
        }
        m_player.Invul();
        JAT2_HUDController.instance.SetHealth(m_lives);
        voice.Play(m_playerHit);
    }

    public void ResetGame()
    {
        // Must come before Begin starts another Timer: an old one still waiting would find m_pause
        // false again and count the same clock down twice as fast.
        StopRoutines();
        voice.Stop();
        AudioController.Instance.Play(m_soundtrack, AudioController.SoundType.Music);
        JAT2_HUDController.instance.SetHUDVisibility(true);
        JAT2_HUDController.instance.m_gameOver.Active = false;
        (m_timer, m_lives, m_gameSpeed) = (Seconds, Lives, FirstSpeed);
        JAT2_HUDController.instance.SetHealth(m_lives);
        if (m_jesusObj.Alive()) m_jesusObj!.Destroy();
        m_jesusObj = null;
        m_spawner.SetDoubleSpawn(false);
        // Destroying a thing may take it out of Children, so the loop goes over a copy.
        foreach (SceneObject thing in m_spawner.Along.Children.ToArray()) thing.Destroy();
        m_player.BeSeen(true);
        Begin();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(voice);
        Object.Add(Move);
    }

    protected override void OnFirstFrame()
    {
        Scenes.Add("HUD");
        AudioController.Instance.Play(m_soundtrack, AudioController.SoundType.Music);
    }

    protected override void OnFrame()
    {
        // He enters at x 13 and walks 2.2 units a second, so he is here after about 5.6 / 2.2 =
        // 2.5 seconds. The flag set in JesusCutscene keeps later frames from starting it again.
        if (m_jesusObj.Alive() && !m_jesusCutscene && m_jesusObj!.WorldPosition.X <= Meeting) Run(JesusCutscene());
    }

    void Begin()
    {
        m_pause = false;
        m_spawner.StartTimer();
        m_cloudSpawner.StartTimer();
        Lightning.Strikes = true;
        m_player.Run(true);
        Run(Timer());
    }

    /// <summary>
    /// Routines are not stopped here. Obstacles and planks stand still because they ask for
    /// m_pause, and Timer ends itself at its next check.
    /// </summary>
    void GameOver()
    {
        m_pause = true;
        JAT2_HUDController.instance.m_hud.Active = false;
        JAT2_HUDController.instance.m_gameOver.Active = true;
        m_player.BeSeen(false);
        AudioController.Instance.Stop(AudioController.SoundType.Music);
        voice.Play(m_gameOverClip);
    }

    IEnumerator<Wait> Timer()
    {
        yield return Wait.Until(() => Move.IsMade);
        while (true)
        {
            yield return Wait.Seconds(1);
            // Asked after the wait, so that a game lost during this second does not lose another
            // second from its clock.
            if (m_pause) yield break;
            if (m_timer > 0) m_timer--;
            if (m_timer <= m_timerEnd)
            {
                SpawnJesus();
                yield break;
            }
            // The harder stage is asked first, because 30 seconds or less is also 60 or less. Both
            // stages come round again each second, but once the speed is reached SpeedUp ends at
            // once.
            if (m_timer <= m_timerHard)
            {
                m_spawner.SetDoubleSpawn(true);
                yield return Run(SpeedUp(HardSpeed));
                m_spawner.SetTimerRange(2, 3);
            }
            else if (m_timer <= m_timerMed)
            {
                yield return Run(SpeedUp(MediumSpeed));
                m_spawner.SetTimerRange(2, 3.5f);
            }
        }
    }

    /// <summary>The clock stands meanwhile.</summary>
    IEnumerator<Wait> SpeedUp(float goal)
    {
        // Adds 0.01 a frame and stops just short of the goal: from 5 to 7.5 takes about 250
        // frames, some four seconds at 60 frames a second. A lost game ends it early.
        while (m_gameSpeed + SpeedStep < goal && !m_pause)
        {
            // Frames in which no time passes must not make the game faster.
            if (Time.Delta > 0) m_gameSpeed += SpeedStep;
            yield return Wait.Frame;
        }
    }

    /// <summary>
    /// Only new dangers stop. Those already on deck still come, and can cost a life until the
    /// cutscene begins.
    /// </summary>
    void SpawnJesus()
    {
        m_jesusObj = m_jesusTemplate.Copy();
        m_spawner.StopTimer();
        m_cloudSpawner.StopTimer();
        Lightning.Strikes = false;
    }

    IEnumerator<Wait> JesusCutscene()
    {
        JAT2_HUDController hud = JAT2_HUDController.instance;
        // Set first: from here on hits no longer count, the planks stop, and the deck, the sea and
        // the rain calm down.
        m_jesusCutscene = true;
        AudioController.Instance.Stop(AudioController.SoundType.Music);
        hud.m_hud.Active = false;
        voice.Play(m_finalClip);
        m_player.Stop();
        m_backgroundFinal.Active = m_sun.Active = true;
        m_backgroundFinal.Alpha = 0;
        hud.WhiteFlash();
        yield return Wait.Seconds(0.25f);
        m_jesusFinal.Alpha = 1;
        // The walking figure is only hidden, and the one waiting at the bow takes its place.
        m_jesusObj!.Alpha = 0;
        hud.SetPauseVisibility(false);
        hud.ShowFinal();
        // The fade goes by frames, about 100 of them, while the sun rises by time.
        for (float i = 0; i < 1; i += FadeStep)
        {
            m_backgroundFinal.Alpha = i;
            m_background.Alpha = 1 - i;
            m_sun.Y += SunRise * Time.Delta;
            yield return Wait.Frame;
        }
        // The loop ends before its value reaches 1, so the last step is made by hand.
        m_backgroundFinal.Alpha = 1;
        m_background.Active = false;
        yield return Wait.Seconds(10);
        CongratulationsController.Show("GameSelection");
    }
}
