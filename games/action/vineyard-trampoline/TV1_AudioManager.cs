namespace Kelmo.Games.TrabalhadoresVinha1;

public sealed class TV1_AudioManager : Component
{
    public AudioClip m_themeMusic = Pergola.Music, m_jumpClip = Sounds.Effect("jump"),
        m_colorChangeClip = Sounds.Effect("bell"), m_wrongGrapeClip = Sounds.Effect("boing");

    /// <summary>One after the other: a full basket is a tune that climbs.</summary>
    public AudioClip[] m_correctGrapeClip = [.. new[] { "do", "re", "mi", "fa", "sol", "la", "si" }.Select(note => Sounds.Effect($"note-{note}"))];

    int caught;

    protected override void OnCreated()
    {
        EventDispatcher events = TV1_GameManager.Instance.Dispatcher;
        events.Subscribe<OnBounceEnd>(_ => m_jumpClip.Play(0.25f));
        events.Subscribe<OnGrapeColorChanged>(_ => m_colorChangeClip.Play(0.3f));
        events.Subscribe<OnGrapeCollectedEvaluated>(grape =>
            (grape.Correct ? m_correctGrapeClip[caught++ % m_correctGrapeClip.Length] : m_wrongGrapeClip).Play());
    }

    protected override void OnFirstFrame() => AudioController.Instance.Play(m_themeMusic, AudioController.SoundType.Music);
}
