namespace Kelmo.Games.Semeador1;

/// <summary>Three levels, each a little faster than the one before. Sends the birds.</summary>
public sealed class OS1_GameController : FoundSingleton<OS1_GameController>
{
    /// <summary>Of the music, when a level is played and while a lost one lies behind its panel.</summary>
    const float Loud = 0.4f, Quiet = 0.2f;

    /// <summary>Who begins a level anew from the pause comes back to it.</summary>
    static readonly PerRun<int> reached = new(0);

    readonly AudioClip grown = Sounds.Effect("level-up");

    public required Level[] All { get; init; }

    public required OS1_NuvaMovement Nuva { get; init; }

    /// <summary>What lies below in each level; only one of them is there.</summary>
    public required SceneObject[] Grounds { get; init; }

    /// <summary>Birds, seeds and flowers: gone when a level begins.</summary>
    public required SceneObject Loose { get; init; }

    public required SceneObject[] Objectives { get; init; }

    /// <summary>There while something runs that can be paused; the objectives have a way home in its place.</summary>
    public required SceneObject Pause { get; init; }

    /// <summary>Two to the left of the field, whose birds fly to the right, and two to the right, by turns.</summary>
    public required OS1_BirdSpawner[] m_birdSpawners;

    public required AudioSource m_music;

    public int m_birdCount;
    public float m_timer;

    /// <summary>Nuva flies and birds come. It goes on behind the panel of a lost level.</summary>
    public bool m_canSpawn;

    readonly FirstMove move;
    bool m_once;
    Rounds rounds = null!;

    public OS1_GameController() => move = new FirstMove(() => IsPlaying);

    /// <summary>From 1 on.</summary>
    public int m_level => rounds.Index + 1;

    public Level Level => All[rounds.Index];

    /// <summary>What happens now counts.</summary>
    public bool IsPlaying => rounds.IsPlaying;

    /// <summary>Before the child's first move the clock stands still and no birds come.</summary>
    public bool HasBegun => move.IsMade;

    /// <summary>For somebody who enters the game anew.</summary>
    public static void Forget() => reached.Value = 0;

    /// <summary>The objective has been read.</summary>
    public void LoadGame() => rounds.Play();

    /// <summary>All the flowers have grown.</summary>
    public void AddLevel()
    {
        if (!rounds.End(rounds.Next)) return;
        grown.Play(0.6f);
        Nuva.Cheer();
    }

    public void Lose(SceneObject panel)
    {
        if (rounds.End(panel)) ChangeVolumeMusic(Quiet);
    }

    /// <summary>Begins the level anew.</summary>
    public void ReloadGame() => rounds.Again();

    public void LeaveGame() => Scenes.Load("Menu");

    static void EndGame() => Scenes.Load("OS1_Conclusion");

    public void ChangeVolumeMusic(float volume) => m_music.Volume = volume;

    protected override void OnCreated()
    {
        base.OnCreated();
        m_timer = (float)Time.Now;
        Object.Add(move);
        Object.Add(rounds = new Rounds(All.Length)
        {
            Index = reached.Value, Cards = Objectives, Prepare = LayOut, Begin = _ => Pause.Active = m_canSpawn = true, AtEnd = EndGame, Pause = 1,
        });
    }

    protected override void OnFirstFrame()
    {
        AudioController.Instance.Stop();
        m_music.Play();
    }

    protected override void OnFrame()
    {
        if (!HasBegun) return;
        m_timer += Time.Delta;
        int second = (int)m_timer % Level.BirdEvery;
        if (second == 1) m_once = false;
        if (second != 0 || m_once || !m_canSpawn || m_birdCount >= Level.Birds) return;
        m_once = true;
        int side = Chance.Whole(0, m_birdSpawners.Length);
        m_birdSpawners[side].SpawnNewBirb(side % 2 == 0 ? 1 : -1);
        m_birdCount++;
    }

    void LayOut(int level)
    {
        reached.Value = level;
        for (int i = 0; i < Grounds.Length; i++) Grounds[i].Active = i == level;
        foreach (SceneObject it in Loose.Children.ToArray()) it.Destroy();
        (m_birdCount, m_canSpawn, Pause.Active) = (0, false, false);
        Nuva.ResetPlayer();
        Nuva.m_hSpeed = OS1_NuvaMovement.Speed + level;
        foreach (OS1_BirdSpawner spawner in m_birdSpawners) spawner.m_speed = level == All.Length - 1 ? 0.5f : 0;
        m_music.Pitch = 1 + 0.1f * level;
        ChangeVolumeMusic(Loud);
        OS1_HudController.instance.Begin(Level);
    }
}
