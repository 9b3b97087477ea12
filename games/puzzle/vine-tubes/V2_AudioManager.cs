/*
 * Ties the events of a game scene to its sounds: once created, it starts the music and subscribes
 * a handler for each event that is heard, so whoever emits one needs no link to the audio.
 */
namespace Kelmo.Games.Videira2;

/// <summary>Everything that is heard in the vineyard.</summary>
public sealed class V2_AudioManager(EventDispatcher events) : Component
{
    public static readonly AudioClip m_gameTheme = Sounds.Music("laboratory", new Dress(Shift: 4, Pace: 0.96f, Lead: "kalimba"));

    readonly AudioClip m_tubeClickAudio = Sounds.Effect("pick-up"), m_tubeRotateAudio = Sounds.Effect("tap"), m_tubeAttachedAudio = Sounds.Effect("fits"),
        m_levelComplete = Sounds.Effect("level-up"), m_cheerish = Sounds.Effect("cheer"), m_gameOverAudio = Sounds.Effect("time-up"),
        bubbles = Sounds.Effect("bubbles");

    protected override void OnCreated()
    {
        Object.Add(new BackgroundMusic(m_gameTheme));
        events.Subscribe<OnTimerEnd>(_ => m_gameOverAudio.Play());
        // A click event that carries no tube stays silent.
        events.Subscribe<OnClickTube>(click => { if (click.Tube is not null) m_tubeClickAudio.Play(0.6f); });
        events.Subscribe<OnTubeAttached>(_ => m_tubeAttachedAudio.Play());
        events.Subscribe<OnRotateTube>(_ => m_tubeRotateAudio.Play());
        // Comes once for each solved board, when the water is at rest.
        events.Subscribe<OnGridComplete>(_ =>
        {
            m_levelComplete.Play();
            m_cheerish.Play(0.6f);
        });
        // Repeats by itself, without an event.
        Object.Every(9, () => bubbles.Play(0.2f));                    // the basin
    }
}
