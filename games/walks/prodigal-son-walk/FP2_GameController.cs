/*
 * Keeps the hearts and the level number while levels come and go, and decides what follows a
 * fright, a found heart or a level's end. A danger calls PlayerDeath, which runs Die: a heart is
 * lost, the son vanishes, and after a pause he comes back or the game is over. GameOver only shows
 * its panel; RestartLevel takes it from there. The son is looked up anew for each call, as he may
 * be missing.
 */
using Dravon.Mekto;

namespace Kelmo.Games.OFilhoProdigo;

/// <summary>Hearts, frights and new beginnings, on all levels.</summary>
public sealed class FP2_GameController : FoundSingleton<FP2_GameController>
{
    const float Gone = 2.5f;

    readonly AudioClip m_gameMusic = MenuScene.Music, m_gameOverMusic = Sounds.Music("lullaby", new Dress(Shift: 3, Lead: "guitar"));
    readonly AudioClip frightened = Sounds.Effect("heart-lost");

    Vector2 m_respawnPosition;
    /// <summary>
    /// Set when his father sees him and not set back here. From then on frights, level ends and a
    /// second cutscene are ignored.
    /// </summary>
    bool isArriving;

    public int m_hearts { get; private set; } = 1;

    public int m_currentLevel { get; private set; } = 1;

    /// <summary>There is none while a story is told.</summary>
    public FP2_PlayerBehavior? GetPlayer() => Scenes.Find<FP2_PlayerBehavior>();

    public void MovePlayer(Vector2 direction) => GetPlayer()?.Move(direction);

    public void StopPlayer() => GetPlayer()?.Stop();

    public void SetRespawnPosition(Vector2 position) => m_respawnPosition = position;

    /// <summary>
    /// With one heart found he has two, so the next fright leaves one and he comes back. Without it
    /// the first fright ends the game.
    /// </summary>
    public void HeartCollected() => FP2_HUDController.instance.SetHealthText(++m_hearts);

    /// <summary>Who is gone already can't be frightened again.</summary>
    public void PlayerDeath()
    {
        if (!isArriving && GetPlayer() is { IsGone: false } son) Run(Die(son));
    }

    /// <summary>
    /// SetRespawnPosition must have been called on this level, or he returns to an older place, or
    /// to (0, 0).
    /// </summary>
    public void PlayerRespawn()
    {
        if (GetPlayer() is not FP2_PlayerBehavior son) return;
        son.Object.WorldPosition = m_respawnPosition;
        son.ComeBack();
    }

    /// <summary>
    /// The hearts were already set back to 1 in GameOver, and the level number stays as it was.
    /// </summary>
    public void RestartLevel()
    {
        MinigameManager.instance?.Reload();
        PlayMusic(m_gameMusic);
        FP2_HUDController.instance.SetGameOverVisibility(false);
    }

    /// <summary>He has left a level through its end.</summary>
    public void NextLevel()
    {
        if (isArriving) return;
        m_currentLevel++;
        // Fences, thieves and whirlwinds go by this clock, so they stand still once he is through.
        Scenes.Find<LevelClock>()?.Stop();
        MinigameManager.instance?.PlayNext();
    }

    /// <summary>His father has seen him: nothing harms him any more.</summary>
    public void PlayDadCutscene()
    {
        if (isArriving) return;
        isArriving = true;
        // The scene must hold a DadCutscene here. What comes next is handed to it as a callback
        // and not started at once.
        Scenes.Find<DadCutscene>()!.Play(() => MinigameManager.instance?.PlayNext());
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // The HUD is added at the very beginning, because the methods above reach for its instance
        // without asking whether it is there.
        Scenes.Add("FP2_HUD");
        Scenes.PaintAhead("Level 1");                                 // while the story is told
        PlayMusic(m_gameMusic);
    }

    IEnumerator<Wait> Die(FP2_PlayerBehavior son)
    {
        FP2_HUDController.instance.SetHealthText(--m_hearts);
        frightened.Play();
        // He must vanish before the wait: PlayerDeath refuses a son who is gone, which keeps a
        // second danger from taking another heart during the pause.
        son.Vanish();
        yield return Wait.Seconds(Gone);
        if (m_hearts > 0) PlayerRespawn();
        else GameOver();
    }

    void GameOver()
    {
        m_hearts = 1;
        PlayMusic(m_gameOverMusic);
        FP2_HUDController.instance.SetGameOverVisibility(true);
    }

    static void PlayMusic(AudioClip tune) => AudioController.Instance.Play(tune, AudioController.SoundType.Music, loop: true);
}
