namespace Kelmo.Games.Semeador1;

/// <summary>Counts seeds, flowers and seconds, and says when a level is won or lost.</summary>
public sealed class OS1_HudController : FoundSingleton<OS1_HudController>
{
    readonly AudioClip drop = Sounds.Effect("drop"), bell = Sounds.Effect("time-up"), sad = Sounds.Effect("harp-down");

    /// <summary>One after the other: a field that blooms is a tune that climbs.</summary>
    readonly AudioClip[] notes = [.. new[] { "do", "re", "mi", "fa", "sol", "la", "si" }.Select(note => Sounds.Effect($"note-{note}"))];

    public required Label m_timerText;

    public required Tally m_seedsInBag, m_seedsPlanted;

    public required Template m_seedObject;

    public required SceneObject m_outOfTime, m_outOfSeeds, m_outOfBalloons;

    /// <summary>Seconds for each level.</summary>
    public float m_beginningTime = 90;

    public float m_timer;

    /// <summary>Seconds until the next seed can fall: who hammers the button sows no faster.</summary>
    const float Reloads = 0.25f;

    /// <summary>After so many flowers a child knows how.</summary>
    const int KnowsHow = 3;

    bool m_gameFailed;
    double loaded;

    static OS1_GameController Game => OS1_GameController.instance;

    /// <summary>The buttons: 1 lets Nuva rise, -1 lets her sink.</summary>
    public void SetMovement(int p_direction) => Game.Nuva.Inputs(p_direction);

    /// <summary>The button that lets a seed fall.</summary>
    public void CreateSeed()
    {
        if (!Game.IsPlaying || m_seedsInBag.Count == 0 || Time.Now < loaded) return;
        loaded = Time.Now + Reloads;
        m_seedsInBag.Count--;
        drop.Play(0.6f);
        m_seedObject.Copy(Game.Loose, at: Game.Nuva.GetSeedSpawnPos()).Get<OS1_SeedCollider>().Fall();
    }

    /// <summary>A flower has grown.</summary>
    public void PlantSeed()
    {
        if (!Game.IsPlaying) return;
        notes[m_seedsPlanted.Count++ % notes.Length].Play(0.7f);
        if (m_seedsPlanted.Count == KnowsHow) Led.Manages();
    }

    /// <summary>The last balloon has popped.</summary>
    public void SetGameFailed() => m_gameFailed = true;

    internal void Begin(Level level)
    {
        (m_gameFailed, m_timer) = (false, m_beginningTime);
        (m_seedsInBag.Count, m_seedsPlanted.Count, m_seedsPlanted.Goal) = (level.Seeds, 0, level.Flowers);
        m_timerText.Text = ClockText.Long(m_timer);
    }

    protected override void OnFrame()
    {
        if (!Game.IsPlaying) return;
        if (m_seedsPlanted.IsFull) Game.AddLevel();
        else if (m_gameFailed) Lose(m_outOfBalloons, sad);
        else if (m_seedsInBag.Count == 0) Lose(m_outOfSeeds, sad);
        else if (m_timer < 1) Lose(m_outOfTime, bell);
        else if (Game.HasBegun) m_timerText.Text = ClockText.Long(m_timer -= Time.Delta);
    }

    static void Lose(SceneObject panel, AudioClip sound)
    {
        sound.Play(0.7f);
        Game.Lose(panel);
    }
}
