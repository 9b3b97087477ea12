namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>The prayer in the child's language, and a second after its end the party.</summary>
public sealed class JEO1_VictoryController : Component
{
    const float Silence = 1;

    readonly AudioClip prayer = Texts.Speech(Texts.Get("prayer"));

    double end;

    public float m_time => prayer.Seconds;

    public bool IsPraying => Time.Now < end;

    public void PlayPrayer()
    {
        prayer.Play();
        end = Time.Now + m_time;
        Object.Add(new PartyAfter(m_time + Silence, arrow: 5));
    }

    protected override void OnCreated() => AudioController.Instance.Stop(AudioController.SoundType.Music);
}
