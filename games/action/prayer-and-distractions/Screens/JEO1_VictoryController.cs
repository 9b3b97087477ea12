namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>The prayer in the child's language, and a second after its end the party.</summary>
public sealed class JEO1_VictoryController : Component
{
    const float Silence = 1;

    readonly AudioClip prayer = Texts.Speech(Texts.Get("prayer"));

    double end;

    public float m_time => prayer.Seconds;

    public bool IsPraying => Time.Now < end;

    /// <summary>How much of the prayer has been said, from 0 to 1.</summary>
    public float Said => end == 0 ? 0 : Math.Clamp(1 - (float)(end - Time.Now) / m_time, 0, 1);

    public void PlayPrayer()
    {
        prayer.Play();
        end = Time.Now + m_time;
        Object.Add(new PartyAfter(m_time + Silence, arrow: 5));
    }

    protected override void OnCreated() => AudioController.Instance.Stop(AudioController.SoundType.Music);
}
