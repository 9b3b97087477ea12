namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>How high the waves go: a swell comes and goes.</summary>
public sealed class JAA2_GenerateOceanController : Component
{
    const float Swell = 0.2f;

    /// <summary>How quickly the swell comes again, and the height of the waves.</summary>
    public float m_frequency = 1, m_scale = 1;

    public float Height => m_scale * (1 - Swell + Swell * (float)Math.Sin(Time.Now * m_frequency));
}

/// <summary>Clouds heave a little, each in its own time.</summary>
public sealed class JAA2_CloudsController : Component
{
    public float m_vRadius = 0.12f, m_speed = 0.7f;

    float m_startPos, m_random;

    protected override void OnCreated() => (m_startPos, m_random) = (Object.Y, Chance.Between(0.2f, 0.8f));

    protected override void OnFrame() => Object.Y = m_startPos + m_vRadius * (float)Math.Cos(Time.Now * m_speed + m_random);
}

/// <summary>Far lightning, now here and now there.</summary>
public sealed class JAA2_ThunderController : Component
{
    const float Width = 6, Height = 1.16f;

    public float m_timeDisappear = 5, m_timeAppear = 0.35f;

    public void ChangeRenderer(bool p_value) => Get<Image>().Enabled = p_value;

    protected override void OnFirstFrame()
    {
        ChangeRenderer(false);
        Run(Strike());
    }

    IEnumerator<Wait> Strike()
    {
        while (true)
        {
            yield return Wait.Seconds(Chance.Between(m_timeDisappear, m_timeDisappear + 2));
            Object.Position = new Vector2(Chance.Between(-Width, Width), Height);
            Get<Image>().Flip = Chance.Between(0, 1) > 0.5f;
            ChangeRenderer(true);
            Get<AudioSource>().Play();
            yield return Wait.Seconds(m_timeAppear);
            ChangeRenderer(false);
        }
    }
}

/// <summary>A white flash that fades, and is gone until it is shown again.</summary>
public sealed class JAA2_DestroyItself : Component
{
    const float Strength = 0.6f, Seconds = 0.5f;

    public void Disable() => Object.Active = false;

    protected override void OnEnabled()
    {
        Object.Alpha = Strength;
        Object.FadeTo(0, Seconds).InRealTime().Then(Disable);         // the last one lights up a game that stands still
    }
}
